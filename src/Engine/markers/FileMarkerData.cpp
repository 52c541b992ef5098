/*
 * Keeps the markers in a vector and does the work of adding, merging, stepping through and hitting
 * them. The first marker has a special place: sorting leaves it there, and addMarker() and
 * takeMarkers() pass over it when they compare or append. Markers are addressed by id, because
 * sorting and deleting move them in memory; m_currentId remembers where selectPrevious() and
 * selectNext() step from. A filter decides which kinds are admitted and visible, and the file
 * records give the time scale for texts.
 */
#include "markers/FileMarkerData.h"

#include "colours/ColorHelpers.h"
#include "colours/ColorTable.h"
#include "foundation/Rounding.h"
#include "markers/FileMarkerDBXMLContent.h"
#include "options/SearchHistoryData.h"
#include "ranges/FrameNumberFormatter.h"
#include "system/CDPI.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <iterator>

namespace
{

/// Pixels within which a marker's edge counts as hit, at 96 dpi.
constexpr double kPickTolerance = 3.5;

// Shared by all lists that are made without a counter of their own, so that their ids do not
// collide.
FileMarkerData::IdCounter programCounter;

bool beginsWith(const std::string &text, const char *start)
{
    // Searching backwards from position 0 tests just the start and does not run through the whole
    // text.
    return text.rfind(start, 0) == 0;
}

} // namespace

FileMarkerData::FileMarkerData(IdCounter *counter)
    : m_counter(counter ? counter : &programCounter)
{
}

FileMarkerData::~FileMarkerData()
{
    // The header may live on; it must not reach back into a destroyed list.
    if (m_header)
        m_header->m_list = nullptr;
}

void FileMarkerData::loadFromElement(const AdvXMLParser::Element &element)
{
    if (m_header)
        m_header->loadFromElement(element);
    // The markers replace the old ones in the order of the file, unsorted. They have the id 0 and
    // no owner; takeMarkers() gives ids when another list takes them over.
    m_markers.clear();
    for (const AdvXMLParser::Element *child : element.children("Marker")) {
        FileMarker &marker = m_markers.emplace_back();
        int word = 0;
        readAttribute(word, *child, "color");
        marker.setColorWord(word);
        readAttribute(marker.compare, *child, "compare");
        FrameRange range;
        range.loadFromElement(*child);
        // Range and colour are set before the text, because setText() finds the take number with
        // their help.
        marker.setFrameRange(range);
        marker.setText(child->text());
    }
}

void FileMarkerData::saveToElement(AdvXMLParser::Element &element) const
{
    // The header writes its attributes into the same element that holds the markers.
    if (m_header)
        m_header->saveToElement(element);
    for (const FileMarker &marker : m_markers) {
        AdvXMLParser::Element &child = element.appendChild("Marker");
        child.setText(marker.text());
        setAttributeValue(child, "color", static_cast<int>(marker.colorWord()));
        if (marker.compare)
            setAttributeValue(child, "compare", true);
        marker.getFrameRange().saveToElement(child);
    }
}

std::vector<FileMarkerRecord> FileMarkerData::toRecords() const
{
    std::vector<FileMarkerRecord> records;
    std::transform(m_markers.begin(), m_markers.end(), std::back_inserter(records),
                   [](const FileMarker &marker) { return marker.toRecord(); });
    return records;
}

void FileMarkerData::assignRecords(const std::vector<FileMarkerRecord> &records, const void *owner)
{
    m_markers.assign(records.size(), {});
    for (std::size_t i = 0; i < records.size(); ++i) {
        m_markers[i].assignRecord(records[i]);
        // Has to follow assignRecord(), which sets the owner from the record.
        m_markers[i].owner = owner;
    }
    m_currentId = 0;
}

bool FileMarkerData::equals(const FileMarkerData &other) const
{
    // Lists of different length are unequal, and the order counts.
    return std::equal(m_markers.begin(), m_markers.end(), other.m_markers.begin(), other.m_markers.end(),
                      [](const FileMarker &a, const FileMarker &b) { return a.equals(b); });
}

void FileMarkerData::sortMarkers()
{
    // The first marker keeps its place, so with fewer than three there is nothing to sort.
    if (m_markers.size() < 3)
        return;
    std::sort(m_markers.begin() + 1, m_markers.end(), [](const FileMarker &a, const FileMarker &b) {
        const FrameRange &rangeA = a.getFrameRange();
        const FrameRange &rangeB = b.getFrameRange();
        if (rangeA.start != rangeB.start)
            return rangeA.start < rangeB.start;
        // With the same start the longer range comes first: 0 to 100 stands before 0 to 50.
        if (rangeA.end != rangeB.end)
            return rangeA.end > rangeB.end;
        // For equal ranges the higher kind number goes first, for instance ThumbUp before
        // RangeKind.
        return a.kindAndColor().kind > b.kindAndColor().kind;
    });
}

bool FileMarkerData::admits(std::uint8_t kind) const
{
    // Without a filter, or with it switched off, every kind is admitted.
    return !m_filterEnabled || !m_filter || m_filter->isMarkerTypeVisible(kind);
}

std::int32_t FileMarkerData::chooseColor(std::int32_t request, std::int64_t id, bool isPoint) const
{
    // A definite colour, or a negative colour word, is passed on unchanged.
    if (request != kOrdinaryColor && request != kAutomaticColor)
        return request;
    const bool automatic = request == kAutomaticColor;
    // Ids may be negative, hence the absolute value. Id 1 gives the index 0.
    if (ColorTable::isOptionSet(ColorTable::AutomaticMarkerColors))
        return static_cast<std::int32_t>(makeDistinctColor(static_cast<int>(std::abs(id)) - 1, automatic ? 1 : 0));
    const int entry = automatic ? ColorTable::AutoMarker : isPoint ? ColorTable::PointMarker : ColorTable::RangeMarker;
    // The mask keeps the result from being negative, which setColor() would take for a colour
    // word.
    return static_cast<std::int32_t>(ColorTable::getColor(entry) & 0xFFFFFF);
}

std::int64_t FileMarkerData::addMarker(double startSeconds, double endSeconds, double secondsPerFrame,
                                       const std::string &text, std::int32_t color, const void *owner)
{
    // Seconds become whole frames: 1.5 s at 0.01 s per frame is frame 150. The length of a frame
    // must not be 0.
    const FrameRange range(roundHalfUp(startSeconds / secondsPerFrame), roundHalfUp(endSeconds / secondsPerFrame));
    for (std::size_t i = 1; i < m_markers.size(); ++i) {
        // A range that is already marked is not added twice. Its marker keeps text, colour and
        // selection, and only its id is returned. The first marker is not compared.
        if (m_markers[i].getFrameRange() == range)
            return m_markers[i].id;
    }
    deselectAll();
    // Drawn before the colour is chosen, because automatic colours depend on the id.
    const std::int64_t id = m_counter->next();
    // Point is not needed here: decodeColor() gives that kind to every empty range.
    const std::uint8_t kind = color == kAutomaticColor ? FileMarker::Automatic : FileMarker::RangeKind;
    const FileMarker marker(owner, id, range, text, chooseColor(color, id, startSeconds >= endSeconds), kind, false);
    m_markers.push_back(marker);
    sortMarkers();
    // Remembered by id, since sorting may just have moved the marker.
    m_currentId = id;
    return id;
}

std::int64_t FileMarkerData::addMarkerRecord(const FileMarkerRecord &record)
{
    // A marker with this id stays as it is and the record's contents are dropped, but it becomes
    // the current one either way.
    if (!findMarker(record.id)) {
        m_markers.emplace_back(record);
        sortMarkers();
    }
    m_currentId = record.id;
    return record.id;
}

void FileMarkerData::appendMarker(const void *owner, std::int64_t id, const FrameRange &range, const std::string &text,
                                  std::int32_t colorWord)
{
    auto [kind, color] = FileMarker::decodeColor(colorWord, range.isEmpty());
    // Ordinary ranges whose text starts like that of a take are treated as takes, so "take 3" also
    // gets the take number 3. Upper and lower case matter.
    if (kind == FileMarker::RangeKind && (beginsWith(text, "take") || beginsWith(text, "Aufnahme")))
        kind = FileMarker::Automatic;
    // Tested with the kind found just now, so a filter that hides takes also stops these. Such
    // markers are dropped without notice.
    if (!admits(kind))
        return;
    // A description keeps its whole word, by which the default text is recognised. The others are
    // packed again, because their kind may have changed above.
    if (kind == FileMarker::Description)
        m_markers.emplace_back(owner, id, range, text, colorWord, false);
    else
        m_markers.emplace_back(owner, id, range, text, static_cast<std::int32_t>(color), kind, false);
}

void FileMarkerData::appendMarkers(const void *owner, const FileMarkerData &other)
{
    // Goes through a copy, so that a list can be appended to itself while the vector grows. The
    // result is not sorted.
    for (const FileMarker &marker : std::vector<FileMarker>(other.m_markers)) {
        if (admits(marker.kindAndColor().kind))
            m_markers.emplace_back(marker, owner);
    }
}

void FileMarkerData::takeMarkers(const FileMarkerData &other, bool append)
{
    std::size_t firstNew = 0;
    if (append) {
        // Also keeps begin() + 1 below within the vector.
        if (other.m_markers.empty())
            return;
        firstNew = m_markers.size();
        // The other list's first marker is left out, as this list has its own. The copy is needed
        // if both are the same list.
        const std::vector<FileMarker> taken(other.m_markers.begin() + 1, other.m_markers.end());
        m_markers.insert(m_markers.end(), taken.begin(), taken.end());
    } else {
        m_markers = other.m_markers;
    }
    for (std::size_t i = firstNew; i < m_markers.size(); ++i) {
        m_markers[i].selected = false;
        // Fresh ids keep the taken markers apart from those they were copied from. When appending,
        // the markers that were here before keep theirs.
        m_markers[i].id = m_counter->next();
    }
    sortMarkers();
}

bool FileMarkerData::deleteSelectedMarkers()
{
    // The markers that stay keep their order, so no sorting is needed. The first marker goes too
    // if it is selected.
    const auto end =
        std::remove_if(m_markers.begin(), m_markers.end(), [](const FileMarker &marker) { return marker.selected; });
    if (end == m_markers.end())
        return false;
    m_markers.erase(end, m_markers.end());
    return true;
}

std::pair<bool, std::int64_t> FileMarkerData::mergeSelectedMarkers()
{
    // Merging takes at least two selected markers.
    if (!hasSelection(true))
        return {false, 0};
    const auto target =
        std::find_if(m_markers.begin(), m_markers.end(), [](const FileMarker &marker) { return marker.selected; });
    const std::int64_t id = target->id;
    // The first selected marker takes in the others in list order, which is also the order of
    // their lines in the text.
    for (auto marker = target + 1; marker != m_markers.end(); ++marker) {
        if (marker->selected)
            target->merge(*marker);
    }
    // Only markers behind the target go, so that it keeps its place.
    target->selected = false;
    // Erasing leaves iterators in front of the erased markers valid, so target can still be used.
    deleteSelectedMarkers();
    target->selected = true;
    m_currentId = id;
    return {true, id};
}

bool FileMarkerData::deleteMarker(std::int64_t id)
{
    const FileMarker *marker = findMarker(id);
    if (!marker)
        return false;
    // findMarker() returns a pointer into the vector; its distance from the start is the index to
    // erase.
    m_markers.erase(m_markers.begin() + (marker - m_markers.data()));
    return true;
}

void FileMarkerData::clear()
{
    m_currentId = 0;
    // The counter is not set back, so ids go on from where they were.
    m_fileRecords.clear();
    m_markers.clear();
}

FileMarker *FileMarkerData::findMarker(std::int64_t id)
{
    const auto marker =
        std::find_if(m_markers.begin(), m_markers.end(), [id](const FileMarker &m) { return m.id == id; });
    // The pointer is good only until markers are added, removed or sorted.
    return marker == m_markers.end() ? nullptr : &*marker;
}

// The index must be within the list. Other markers stay selected; the callers have deselected the
// former current one.
FileMarker *FileMarkerData::takeStep(std::size_t index)
{
    FileMarker &marker = m_markers[index];
    marker.selected = true;
    m_currentId = marker.id;
    return &marker;
}

FileMarker *FileMarkerData::selectPrevious(int frame)
{
    FileMarker *current = findMarker(m_currentId);
    if (current)
        current->selected = false;
    // With a frame, the last marker that starts before it is taken; a negative frame means one
    // step back from the current marker.
    if (frame >= 0) {
        for (std::size_t i = m_markers.size(); i > 0; --i) {
            if (m_markers[i - 1].getFrameRange().start < frame)
                return takeStep(i - 1);
        }
    }
    if (!current)
        return nullptr;
    const auto index = static_cast<std::size_t>(current - m_markers.data());
    // If no marker starts before the frame, or the current one is the first, the current one is
    // selected again.
    return takeStep(frame >= 0 || index == 0 ? index : index - 1);
}

FileMarker *FileMarkerData::selectNext(int frame)
{
    FileMarker *current = findMarker(m_currentId);
    if (current)
        current->selected = false;
    if (m_markers.empty())
        return nullptr;
    if (frame >= 0) {
        for (std::size_t i = 0; i < m_markers.size(); ++i) {
            if (m_markers[i].getFrameRange().start > frame)
                return takeStep(i);
        }
        // Unlike selectPrevious(), this does not go back to the current marker, which stays
        // deselected.
        return nullptr;
    }
    const std::size_t next = current ? static_cast<std::size_t>(current - m_markers.data()) + 1 : 0;
    // Stops at the last marker: with three markers and the third current, next is 3 and is limited
    // to 2. Without a current marker the first one is taken.
    return takeStep(std::min(next, m_markers.size() - 1));
}

void FileMarkerData::selectOnly(std::int64_t id)
{
    for (FileMarker &marker : m_markers)
        marker.selected = marker.id == id;
    // Set even if no marker has this id; then all are deselected.
    m_currentId = id;
}

void FileMarkerData::setSelected(std::int64_t id, bool selected)
{
    FileMarker *marker = findMarker(id);
    // A description cannot be selected this way.
    if (marker && marker->colorWord() != FileMarker::kDescriptionWord)
        marker->selected = selected;
}

void FileMarkerData::deselectAll()
{
    for (FileMarker &marker : m_markers)
        marker.selected = false;
}

void FileMarkerData::selectIds(const std::vector<std::int64_t> &ids)
{
    // The ids have to be in ascending order for the binary search.
    for (FileMarker &marker : m_markers)
        marker.selected = std::binary_search(ids.begin(), ids.end(), marker.id);
}

void FileMarkerData::setCompare(std::int64_t id, bool compare)
{
    if (FileMarker *marker = findMarker(id))
        marker->compare = compare;
}

bool FileMarkerData::hasSelection(bool multiple) const
{
    const auto count =
        std::count_if(m_markers.begin(), m_markers.end(), [](const FileMarker &m) { return m.selected; });
    return count > (multiple ? 1 : 0);
}

void FileMarkerData::setMarkerRef(FileMarker &marker, std::int64_t id, const void *owner)
{
    marker.id = id;
    marker.owner = owner;
}

FileMarkerData::Hit FileMarkerData::hitTest(const FrameRange &visibleRange, const LinearMapping &mapping, int &x,
                                            FileMarker *&marker)
{
    marker = nullptr;
    // A list with nothing but its first marker has no hits. x stays unchanged whenever nothing is
    // hit.
    if (m_markers.size() < 2)
        return NoHit;
    // Worked out once, at the first call. The fraction is cut off: an unscaled 3.5 becomes 3, and
    // as the tests use "less than", the mouse may be 2 pixels away.
    static const int tolerance = static_cast<int>(CDPI::getInstance().scaledYF(kPickTolerance));
    const auto pixel = [&mapping](double frame) { return roundHalfUp(mapping.toTarget(frame)); };
    const auto shown = [](const FileMarker &m) { return m.visible && m.colorWord() != FileMarker::kDescriptionWord; };
    const auto hit = [&](FileMarker &found, Hit kind, int position) {
        marker = &found;
        x = position;
        return kind;
    };

    // Points go first. Otherwise a range around a point would catch every click on it.
    for (FileMarker &candidate : m_markers) {
        const FrameRange &range = candidate.getFrameRange();
        if (shown(candidate) && range.start == range.end && visibleRange.start <= range.start &&
            range.start < visibleRange.end && std::abs(x - pixel(range.start)) < tolerance)
            return hit(candidate, PointHit, pixel(range.start));
    }
    // The first match in list order wins. In a sorted list an earlier range thus hides the edges
    // of a later one that lies inside it.
    for (FileMarker &candidate : m_markers) {
        const FrameRange &range = candidate.getFrameRange();
        if (!shown(candidate) || range.intersection(visibleRange).isEmpty())
            continue;
        if (candidate.kindAndColor().kind == FileMarker::Automatic) {
            // The double arithmetic keeps half frames: 10 to 15 has its middle at 12.5.
            const int middle = pixel(range.start + (static_cast<double>(range.end) - range.start) * 0.5);
            // A take is hit only around its middle, with twice the tolerance; its edges cannot be
            // grabbed.
            if (std::abs(x - middle) < 2 * tolerance)
                return hit(candidate, AutomaticHit, middle);
            continue;
        }
        const int left = pixel(range.start);
        const int right = pixel(range.end);
        // The start is tested before the end, so a range a few pixels wide gives its start. On an
        // edge x moves to the exact pixel, inside it stays.
        if (std::abs(x - left) < tolerance)
            return hit(candidate, StartEdge, left);
        if (std::abs(x - right) < tolerance)
            return hit(candidate, EndEdge, right);
        if (left < x && x < right)
            return hit(candidate, Inside, x);
    }
    return NoHit;
}

std::string FileMarkerData::rangeText(const FileMarker &marker, bool withDecimals) const
{
    const FileRecord &file = fileRecord(marker.owner);
    // The formatter is given the length of the whole file in seconds, not that of the marker.
    const FrameNumberFormatter formatter(withDecimals, true, file.frameCount * file.secondsPerFrame);
    return rangeText(marker, withDecimals, file.secondsPerFrame, formatter);
}

std::string FileMarkerData::rangeText(const FileMarker &marker, bool withDecimals, double secondsPerFrame,
                                      const FrameNumberFormatter &formatter)
{
    const auto time = [&](int frame) {
        char text[100];
        formatter.format(text, sizeof text, withDecimals ? 2 : 0, withDecimals, frame * secondsPerFrame);
        return std::string(text);
    };
    const FrameRange &range = marker.getFrameRange();
    // A point gives a single time, a range both with a dash between them.
    return range.start == range.end ? time(range.start) : time(range.start) + " - " + time(range.end);
}

const FileMarkerData::FileRecord &FileMarkerData::fileRecord(const void *owner) const
{
    // Static, because a reference to it is returned for owners without a record.
    static const FileRecord unknownFile;
    const auto record = m_fileRecords.find(owner);
    return record == m_fileRecords.end() ? unknownFile : record->second;
}

void FileMarkerData::setFilter(const SearchHistoryData *filter, bool enabled)
{
    // Only the pointer is kept, so the filter has to live as long as it is set here.
    m_filter = filter;
    m_filterEnabled = enabled;
}

void FileMarkerData::updateVisibility()
{
    // Without a filter the flags stay as they are. Whether the filter is enabled counts in
    // admits() but not here.
    if (!m_filter)
        return;
    for (FileMarker &marker : m_markers)
        marker.visible = m_filter->isMarkerTypeVisible(marker.kindAndColor().kind);
}
