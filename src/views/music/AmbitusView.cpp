/*
 * Paints playing notes and voice ranges on a staff into the view's image, and handles resizing,
 * hovering and the context menu. Drawing counts in upright coordinates: x runs across the staff, y
 * along the frequency axis with high notes at small y. For a lying staff paintBitmap turns the
 * painter once. Its order of steps decides what covers what: ranges, staff lines, range names,
 * then notes with their names. Frequencies find their place by frequencyPlace and staff steps by
 * stepPlace, both from the current scale.
 */
#include "music/AmbitusView.h"

#include "colours/ColorHelpers.h"
#include "colours/ColorTable.h"
#include "colours/FontTable.h"
#include "commands/ContextMenus.h"
#include "core/AppEngine.h"
#include "foundation/Rounding.h"
#include "framework/RangedViewBase.h"
#include "gl/PainterHelpers.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "interfaces/MainApp.h"
#include "interfaces/MainView.h"
#include "music/AmbitusSchemaChooser.h"
#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "system/CDPI.h"

#include <QContextMenuEvent>
#include <QPainter>
#include <QPainterPath>

#include <cmath>

using Options::AmbitusData;

namespace
{
/// Pixels between two lines below which there are only heads and names.
constexpr double kSmallestSpace = 4;
// About half opaque, so that the background and overlapping ranges show through.
constexpr int kRangeAlpha = 128;
// In pixels. Note names are enlarged to this size, while range names that cannot reach it are left
// out.
constexpr int kSmallestText = 8;
// Pixels kept free around a note name, and the width of the background-coloured outline behind its
// letters.
constexpr double kNameGap = 3;
/// Of the view's width, at its keys. Clefs and notes have the rest.
constexpr double kRangesShare = 0.36;
// Of one column, in pixels at 96 dpi.
constexpr double kWidestRange = 24;

/// Files may hold any number.
bool isDrawn(const AmbitusData::Range &range)
{
    // The loops in drawRanges rely on this. An infinite end would not fall below the limit by
    // halving, and a negative start would not pass the highest frequency by doubling. NaN fails
    // the comparison with 0.
    return range.colorMode != AmbitusData::Transparent && range.outerStart > 0 && std::isfinite(range.outerStart) &&
           range.outerEnd > 0 && std::isfinite(range.outerEnd);
}

double octaveBelow(double hz, double limit)
{
    // Example: 440 with a limit of 100 becomes 220, 110 and then 55. A value at or below the limit
    // comes back unchanged.
    while (hz > limit)
        hz /= 2;
    return hz;
}

QFont nameFont()
{
    QFont font = screenFont(FontTable::Scales);
    font.setPixelSize(std::max(kSmallestText, font.pixelSize()));
    return font;
}

QString noteName(int semitone)
{
    return QString::fromStdString(FrequencyConverter::instance().writtenName(semitone));
}

QSizeF nameSize(const QFont &font, const QString &name)
{
    // The height is that of capitals, not of a text line, so that a name centred by it looks level
    // with its note head.
    const QFontMetricsF metrics(font);
    return {metrics.horizontalAdvance(name), metrics.capHeight()};
}
} // namespace

AmbitusView::AmbitusView(FileSession *session, MultiOpenGLWindow *page, int id, int axis)
    : MusicView(session, page, id, axis)
{
}

AmbitusView::~AmbitusView() = default;

// The mouse

bool AmbitusView::isResizable(const QPoint &point) const
{
    // An upright staff is resized at its right edge, a lying one at its top edge.
    return isUpright() ? point.x() >= width() - RangedViewBase::grabDistance()
                       : point.y() < RangedViewBase::grabDistance();
}

void AmbitusView::resizeTo(const QPoint &point)
{
    // The distance from the fixed edge, which is the left one or the bottom one. It is stored in
    // units of 96 dpi: at a scale of 1.5, a drag to x = 149 means 150 pixels and stores 100.
    // Comparing after the setter avoids a layout for mouse moves that leave the stored width as it
    // was.
    const int pixels = isUpright() ? point.x() + 1 : height() - point.y();
    Options::WindowLayout &layout = session()->getOptions()->windowLayout;
    const int before = layout.maxStaffWidth;
    layout.setMaxStaffWidth(roundHalfUp(pixels / CDPI::getInstance().scaledXF(1)));
    if (layout.maxStaffWidth != before)
        session()->getGraphView()->requestLayout();
}

void AmbitusView::finishResizing()
{
    // During the drag only this session's graph view is asked for a layout; the main app hears of
    // the new width here, at the end.
    if (MainApp *app = session()->getAppEngine()->getMainApp())
        app->invalidateViewLayouts("staff view resized", __FILE__, __LINE__);
}

void AmbitusView::hover()
{
    // Made at the first hover. Until then endHover has nothing to hide.
    if (!m_chooser)
        m_chooser = std::make_unique<AmbitusSchemaChooser>();
    m_chooser->show(mapToGlobal({}));
}

void AmbitusView::endHover()
{
    if (m_chooser)
        m_chooser->hideLater();
}

void AmbitusView::contextMenuEvent(QContextMenuEvent *event)
{
    if (MainApp *app = session()->getAppEngine()->getMainApp())
        app->showContextMenu(ContextMenus::Staff, event->pos(), this, false, 0);
}

// Places on an upright staff

double AmbitusView::frequencyPlace(double hz) const
{
    // Mirrors the scale, since y grows downwards. With outputs from 0 to 400, a frequency at step
    // 100 is placed at 300.
    return scale().outputTo - scale().valueToStep(hz) + scale().outputFrom;
}

double AmbitusView::stepPlace(double step) const
{
    // White keys are evenly wide, but for a linear axis.
    const std::vector<int> &centres = FrequencyConverter::instance().whiteKeyCentres;
    const auto place = [&](int index) {
        return FrequencyConverter::instance().keyboardUnitCoordinateFlipped(centres[static_cast<std::size_t>(index)],
                                                                            scale());
    };
    // A fraction lies between two white keys: step 10.25 is three quarters of place 10 plus one
    // quarter of place 11. A whole step does not read the following key, so the last entry of the
    // list can be asked for too. The step must lie within that list.
    const int whole = static_cast<int>(std::floor(step));
    const double rest = step - whole;
    return rest > 0 ? place(whole) * (1 - rest) + place(whole + 1) * rest : place(whole);
}

// Painting

void AmbitusView::paintBitmap(QImage &image)
{
    // The image may still hold the previous painting, so all of it is covered first.
    image.fill(ColorTable::getQColor(ColorTable::StaffViewBackground));
    QPainter painter(&image);
    painter.setRenderHints(QPainter::Antialiasing | QPainter::TextAntialiasing);
    // A lying staff is an upright one turned clockwise.
    if (!isUpright()) {
        // Takes the upright point x, y to width - y, x on the screen. High notes, at small y, thus
        // come to the right.
        painter.translate(width(), 0);
        painter.rotate(90);
    }

    StaffPainter::Frame frame;
    frame.width = staffWidth();
    frame.notesWidth = staffWidth() - rangesWidth();
    frame.pixelRatio = image.devicePixelRatio();
    frame.stepPlace = [this](double step) { return stepPlace(step); };
    StaffPainter staff(painter, frame);
    // Staff lines need the even spacing of a logarithmic scale and enough room between them.
    // Otherwise the notes become plain heads placed by their frequency.
    const bool hasStaff = currentAmbitusData.displayNoteLines && scale().scaleMode == LinLogConverter::Logarithmic &&
                          staff.space() >= kSmallestSpace;

    if (currentAmbitusData.displayVoiceRanges)
        drawRanges(painter, frame.notesWidth);
    const QColor ink = ColorTable::getQColor(ColorTable::StaffViewFont);
    if (hasStaff) {
        staff.drawLines(ink);
        staff.drawClefs(ink);
    }
    if (currentAmbitusData.displayVoiceRanges)
        drawRangeNames(painter, frame.notesWidth);

    std::vector<int> semitones;
    for (int i = 0; i < FrequencyConverter::kSemitoneCount; ++i) {
        // Filtered before the chords are written, so that a note out of view cannot influence how
        // the visible ones are grouped.
        if (isPlaying(i) && isHeadVisible(i, hasStaff))
            semitones.push_back(i);
    }
    const QColor playing = ColorTable::getQColor(ColorTable::Playing);
    const std::vector<StaffNotation::Chord> chords =
        StaffNotation::write(semitones, FrequencyConverter::instance().useSharpAccidental);
    staff.makeRoomFor(chords);
    const bool isCrowded = hasStaff && isCrowdedBetween(chords, staff.headHeight());
    for (const StaffNotation::Chord &chord : chords) {
        if (hasStaff) {
            staff.drawLedgerLines(chord, ink);
            staff.drawChord(chord, playing);
            const double away = chord.stemUp ? staff.headHeight() * 0.8 : -staff.headHeight() * 0.8;
            // A name's first choice is the side of the head opposite the stem. For the last chord
            // with its stem up, or an earlier one with its stem down, that side faces the other
            // chord. When the gap is too small for both names, such a chord puts its name past the
            // end of the stem instead.
            const bool sharesGap = isCrowded && chord.stemUp == (&chord == &chords.back());
            if (!hasRoomForNames(chord))
                continue;
            for (const StaffNotation::Note &note : chord.notes) {
                const QPointF head = staff.headPlace(chord, note);
                NamePlaces places{head, staff.nameOffset(), frame.notesWidth, {}};
                // Beyond head and stem there is room for a single note only.
                const double pastStem = staff.stemEnd(chord) - std::copysign(kNameGap, away);
                if (chord.notes.size() == 1)
                    places.beyond = {sharesGap ? pastStem : head.y() + away, pastStem};
                drawNoteName(painter, note.semitone, places);
            }
            continue;
        }
        // Without a staff there are no stems to avoid, and only the place beside the head is
        // offered for the name.
        const double radius = CDPI::getInstance().scaledXF(4);
        for (const StaffNotation::Note &note : chord.notes) {
            const double hz = FrequencyConverter::instance().semitoneFrequencies[std::size_t(note.semitone)];
            const QPointF place(radius * 2, frequencyPlace(hz));
            painter.setPen(Qt::NoPen);
            painter.setBrush(playing);
            painter.drawEllipse(place, radius, radius * 0.8);
            drawNoteName(painter, note.semitone, {place, radius + kNameGap, frame.notesWidth, {}});
        }
    }
}

double AmbitusView::nameLength(int semitone) const
{
    const QSizeF size = nameSize(nameFont(), noteName(semitone));
    // The extent along the frequency axis. Names stay horizontal on the screen, so on an upright
    // staff their height counts and on a lying one their width.
    return isUpright() ? size.height() : size.width();
}

bool AmbitusView::isCrowdedBetween(const std::vector<StaffNotation::Chord> &chords, double headHeight) const
{
    if (chords.size() < 2)
        return false;
    // The two notes that face each other across the gap between the chords.
    const StaffNotation::Note &lower = chords.front().notes.back();
    const StaffNotation::Note &upper = chords.back().notes.front();
    // Both heads, both names and one gap have to fit. With heads 8 high and names 10 long, the
    // notes must be at least 16 + 20 + 3 = 39 pixels apart.
    return std::abs(stepPlace(upper.step) - stepPlace(lower.step)) <
           2 * headHeight + nameLength(lower.semitone) + nameLength(upper.semitone) + kNameGap;
}

bool AmbitusView::hasRoomForNames(const StaffNotation::Chord &chord) const
{
    // All names of a chord are shown or none. A displaced head rules them out, and so do two
    // neighbours closer than a name and its gap: names 10 long need a distance of 13. A single
    // note passes, as it has no neighbour.
    for (std::size_t i = 1; i < chord.notes.size(); ++i) {
        const StaffNotation::Note &note = chord.notes[i];
        const double distance = std::abs(stepPlace(note.step) - stepPlace(chord.notes[i - 1].step));
        if (note.isDisplaced || chord.notes[i - 1].isDisplaced || distance < nameLength(note.semitone) + kNameGap)
            return false;
    }
    return true;
}

bool AmbitusView::isHeadVisible(int semitone, bool onStaff) const
{
    const FrequencyConverter &notes = FrequencyConverter::instance();
    // On a staff the spelling decides the step, so the semitone is written as a chord of its own
    // to find it. The middle of the head counts, and a head at the border may be cut off.
    const double place =
        onStaff ? stepPlace(StaffNotation::write({semitone}, notes.useSharpAccidental).front().notes.front().step)
                : frequencyPlace(notes.semitoneFrequencies[static_cast<std::size_t>(semitone)]);
    return place >= 0 && place <= axisLength();
}

void AmbitusView::drawNoteName(QPainter &painter, int semitone, const NamePlaces &places)
{
    const QFont font = nameFont();
    const QString name = noteName(semitone);
    const QSizeF size = nameSize(font, name);
    // Along the notes' axis, and across it.
    const double length = isUpright() ? size.height() : size.width();
    const double breadth = isUpright() ? size.width() : size.height();
    QPointF place = places.head;
    // First choice is beside the head. With the right limit at 60, the head at 20 and an offset of
    // 8, there are 32 pixels left: a name 30 broad fits and gets its centre at 20 + 8 + 15 = 43.
    if (breadth <= places.right - places.head.x() - places.besideHead) {
        place.rx() += places.besideHead + breadth / 2;
        // Moves the name into the view near the ends of the axis. The inner maximum keeps the
        // limits in order, as std::clamp requires, when the axis is shorter than the name.
        place.setY(std::clamp(place.y(), length / 2, std::max(length / 2, axisLength() - length / 2)));
    } else {
        // Half a name further from the head than the edge. With the head at 100 and a length of
        // 10, an edge at 108 gives 113 and one at 92 gives 87.
        const auto centre = [&](double edge) { return edge + std::copysign(length / 2, edge - places.head.y()); };
        const auto isVisible = [&](double edge) {
            return centre(edge) >= length / 2 && centre(edge) <= axisLength() - length / 2;
        };
        // Places are tried in the order given. The first where the whole name lies within the axis
        // is taken; if there is none, the note goes without a name.
        const auto found = std::find_if(places.beyond.begin(), places.beyond.end(), isVisible);
        if (found == places.beyond.end())
            return;
        place.setY(centre(*found));
    }
    // On the screen, where a lying staff has its low notes at the left.
    const QPointF centre = painter.worldTransform().map(place);

    QPainterPath text;
    // Text starts at the left end of its base line, which is half a width left of the centre and
    // half a capital's height below it.
    text.addText(centre - QPointF(size.width() / 2, -size.height() / 2), font, name);
    // The centre is already mapped to the screen, so the quarter turn is taken off to keep the
    // letters horizontal. It comes back with restore, for the next note.
    painter.save();
    painter.resetTransform();
    // Staff lines make way, also between the letters. An accidental may stand close to the first one.
    const QColor background = ColorTable::getQColor(ColorTable::StaffViewBackground);
    const QRectF box(centre - QPointF(size.width() / 2, size.height() / 2), size);
    painter.fillRect(box.adjusted(size.height() / 4, -kNameGap / 2, -size.height() / 4, kNameGap / 2), background);
    painter.strokePath(text, QPen(background, kNameGap, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
    painter.setFont(font);
    painter.setPen(ColorTable::getQColor(ColorTable::Playing));
    painter.drawText(centre - QPointF(size.width() / 2, -size.height() / 2), name);
    painter.restore();
}

// Ranges

int AmbitusView::rangeColumns() const
{
    const AmbitusData &data = currentAmbitusData;
    // A positive number of tracks wins over one column for each range. The result is at least 1,
    // because rangeColumn divides by it.
    return std::max(1, data.numTracks > 0 ? data.numTracks : static_cast<int>(data.ranges.size()));
}

double AmbitusView::rangesWidth() const
{
    if (!currentAmbitusData.displayVoiceRanges || currentAmbitusData.ranges.empty())
        return 0;
    // On a staff 200 wide at 96 dpi, two columns take 48 pixels, while five are held to 72, the
    // share of the width.
    return std::min(kRangesShare * staffWidth(), rangeColumns() * CDPI::getInstance().scaledXF(kWidestRange));
}

QRectF AmbitusView::rangeColumn(std::size_t index, double left) const
{
    const AmbitusData &data = currentAmbitusData;
    const int count = rangeColumns();
    const int wanted = data.ranges[index].track;
    // A negative track stands for the range's own index. Numbers past the end share the last
    // column.
    const int track = std::clamp(wanted >= 0 ? wanted : static_cast<int>(index), 0, count - 1);
    const double pitch = (staffWidth() - left) / count;
    // At most a third of the pitch, so that a bar keeps two thirds. Example: 60 pixels for three
    // columns and a border of 4 make a pitch of 20, and the second bar starts 22 pixels from the
    // left limit and is 16 wide.
    const double border = std::min(static_cast<double>(data.rangeBorder), pitch / 3);
    return {left + track * pitch + border / 2, 0, pitch - border, static_cast<double>(axisLength())};
}

void AmbitusView::drawRanges(QPainter &painter, double left)
{
    const double lowest = scale().stepToValue(scale().outputFrom);
    const double highest = scale().stepToValue(scale().outputTo);
    for (std::size_t i = 0; i < currentAmbitusData.ranges.size(); ++i) {
        const AmbitusData::Range &range = currentAmbitusData.ranges[i];
        if (!isDrawn(range))
            continue;
        const QRectF column = rangeColumn(i, left);
        if (!currentAmbitusData.repeatAllOctaves) {
            drawRange(painter, range, 1, column);
            continue;
        }
        // Begins with an octave that ends at or below the lowest visible frequency and doubles
        // from there. A range from 200 to 440 on a scale from 100 to 1000 starts with the factor
        // 0.125, as 25 to 55, and ends with 800 to 1760. The bounds 1 and 0.5 keep the start well
        // above zero, also on a scale that begins at 0. Copies out of view are dropped by
        // drawRange.
        const double lowestEnd = std::max(octaveBelow(range.outerEnd, std::max(lowest, 1.0)), 0.5);
        for (double factor = lowestEnd / range.outerEnd; range.outerStart * factor <= highest; factor *= 2)
            drawRange(painter, range, factor, column);
    }
}

void AmbitusView::drawRange(QPainter &painter, const AmbitusData::Range &range, double octaveFactor,
                            const QRectF &column)
{
    const auto place = [&](double hz) { return frequencyPlace(hz * octaveFactor); };
    const double top = place(range.outerEnd);
    const double bottom = place(range.outerStart);
    if (bottom <= 0 || top >= axisLength())
        return;
    // The minimum length keeps the gradient valid when both ends of the range are the same
    // frequency.
    QLinearGradient gradient(0, top, 0, std::max(bottom, top + 0.01));
    const auto share = [&](double hz) {
        // Position within the gradient, 0 at the high end and 1 at the low one: between 100 and
        // 200, a place of 125 gives 0.25. QGradient accepts stops from 0 to 1, hence the clamp for
        // inner limits outside the outer ones.
        return std::clamp((place(hz) - top) / std::max(bottom - top, 0.01), 0.0, 1.0);
    };
    if (range.colorMode == AmbitusData::Gradient) {
        // The end colour belongs to the high end, the custom colour to the low one.
        gradient.setColorAt(0, withAlpha(unpackColor(range.endColor), kRangeAlpha));
        gradient.setColorAt(1, withAlpha(unpackColor(range.customColor), kRangeAlpha));
    } else {
        // One colour, transparent at the outer limits and strongest between the inner ones.
        const QColor solid = unpackColor(range.color());
        // A single frequency is at its strongest in the middle.
        gradient.setColorAt(0, withAlpha(solid, 0));
        gradient.setColorAt(share(range.innerEnd), withAlpha(solid, kRangeAlpha));
        gradient.setColorAt(share(range.innerStart), withAlpha(solid, kRangeAlpha));
        gradient.setColorAt(1, withAlpha(solid, 0));
    }
    // A narrow one stays visible.
    const double height = std::max(bottom - top, 1.0);
    painter.fillRect(QRectF(column.left(), top, column.width(), height), gradient);
}

void AmbitusView::drawRangeNames(QPainter &painter, double left)
{
    // Names go to the ranges as they are stored, not to their copies in other octaves.
    for (std::size_t i = 0; i < currentAmbitusData.ranges.size(); ++i) {
        const AmbitusData::Range &range = currentAmbitusData.ranges[i];
        if (!isDrawn(range))
            continue;
        const QRectF column = rangeColumn(i, left);
        QFont font = screenFont(FontTable::StaffView);
        // Narrow columns get relatively larger letters: a width of 20 gives 12 pixels, 10 gives
        // 10, and 5 gives 6. The chosen font limits the size, and the lower bound of 1 is there
        // because a pixel size must be positive.
        font.setPixelSize(std::clamp(roundHalfUp(std::max(column.width() * 0.6, std::min(column.width() * 1.2, 10.0))),
                                     1, std::max(kSmallestText, font.pixelSize())));
        // A small name may reach into the gaps between the bars.
        if (font.pixelSize() < kSmallestText && column.width() + currentAmbitusData.rangeBorder >= kSmallestText)
            font.setPixelSize(kSmallestText);
        const QFontMetricsF metrics(font);
        // The name is centred in the visible part of the range, and left out if it is longer than
        // that part.
        const double top = std::max(0.0, frequencyPlace(range.outerEnd));
        const double bottom = std::min<double>(axisLength(), frequencyPlace(range.outerStart));
        const double length = metrics.horizontalAdvance(range.displayName);
        if (font.pixelSize() < kSmallestText || length > bottom - top)
            continue;
        painter.save();
        // The text runs towards small y, so it starts at the lower end: between 100 and 200, a
        // name 40 long goes from 170 to 130. Half a capital's height to the right puts the letters
        // in the middle of the column. On a lying staff this turn cancels that of paintBitmap, and
        // the name reads horizontally.
        painter.translate(column.center().x() + metrics.capHeight() / 2, (top + bottom + length) / 2);
        painter.rotate(-90);
        painter.setFont(font);
        painter.setPen(ColorTable::getQColor(ColorTable::StaffViewFont));
        painter.drawText(QPointF(), range.displayName);
        painter.restore();
    }
}
