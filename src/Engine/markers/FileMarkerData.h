#pragma once

#include "markers/FileMarker.h"
#include "ranges/LinearMapping.h"
#include "xml/LoadableFromXML.h"

#include <map>
#include <utility>
#include <vector>

class FileMarkerDBXMLContent;
class FrameNumberFormatter;
class SearchHistoryData;

/// The markers of a sound file, by start frame. The first place is kept for the marker that describes the file.
/// Markers made here take negative identifiers that never repeat during a run. GUI thread only.
class FileMarkerData : public LoadableFromXML
{
public:
    /// Hands out the next identifier: -1, -2, -3 and so on.
    struct IdCounter {
        std::int32_t value = 0;
        std::int32_t next() { return --value; }
    };

    /// What the time texts need to know of a marker's file.
    struct FileRecord {
        std::string fileName;
        double secondsPerFrame = 0;
        std::int32_t frameCount = 0;
    };

    /// Colours that stand for "choose one".
    static constexpr std::int32_t kOrdinaryColor = -1;
    static constexpr std::int32_t kAutomaticColor = -5;

    /// What lies under a point of the time axis.
    enum Hit { NoHit = 0, Inside = 1, StartEdge = 2, EndEdge = 3, PointHit = 5, AutomaticHit = 6 };

    /// Without a counter, all lists share one. Not owned.
    explicit FileMarkerData(IdCounter *counter = nullptr);
    ~FileMarkerData() override;
    FileMarkerData(const FileMarkerData &) = delete;
    FileMarkerData &operator=(const FileMarkerData &) = delete;

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "FileMarkers"; }

    std::vector<FileMarkerRecord> toRecords() const;
    void assignRecords(const std::vector<FileMarkerRecord> &records, const void *owner);
    bool equals(const FileMarkerData &other) const;

    /// Adds a marker and makes it the current one; a marker of the same frames is answered instead.
    std::int64_t addMarker(double startSeconds, double endSeconds, double secondsPerFrame, const std::string &text,
                           std::int32_t color, const void *owner);
    std::int64_t addMarkerRecord(const FileMarkerRecord &record);
    /// The append operations don't sort; a filter may keep markers out.
    void appendMarker(const void *owner, std::int64_t id, const FrameRange &range, const std::string &text,
                      std::int32_t colorWord);
    void appendMarkers(const void *owner, const FileMarkerData &other);
    /// Takes the other list's markers under new identifiers, in place of these or after them.
    void takeMarkers(const FileMarkerData &other, bool append);
    void sortMarkers();
    bool deleteSelectedMarkers();
    /// The selected markers become one. False when fewer than two were selected.
    std::pair<bool, std::int64_t> mergeSelectedMarkers();
    bool deleteMarker(std::int64_t id);
    void clear();

    /// Null when there is none.
    FileMarker *findMarker(std::int64_t id);
    std::int64_t currentId() const { return m_currentId; }
    void setCurrentId(std::int64_t id) { m_currentId = id; }
    /// Step from a frame, or from the current marker with a frame below 0. Null when there is none.
    FileMarker *selectPrevious(int frame);
    FileMarker *selectNext(int frame);
    void selectOnly(std::int64_t id);
    void setSelected(std::int64_t id, bool selected);
    void deselectAll();
    /// In ascending order.
    void selectIds(const std::vector<std::int64_t> &ids);
    void setCompare(std::int64_t id, bool compare);
    /// Whether one marker is selected, or several.
    bool hasSelection(bool multiple) const;
    static void setMarkerRef(FileMarker &marker, std::int64_t id, const void *owner);

    /// The marker at pixel x; x moves onto the edge or point that was hit. The mapping leads from frames to pixels.
    Hit hitTest(const FrameRange &visibleRange, const LinearMapping &mapping, int &x, FileMarker *&marker);

    /// "start - end", or one time for a point.
    std::string rangeText(const FileMarker &marker, bool withDecimals) const;
    static std::string rangeText(const FileMarker &marker, bool withDecimals, double secondsPerFrame,
                                 const FrameNumberFormatter &formatter);
    const FileRecord &fileRecord(const void *owner) const;
    void setFileRecord(const void *owner, const FileRecord &record) { m_fileRecords[owner] = record; }

    /// Decides which kinds the list takes (when enabled) and shows. Not owned.
    void setFilter(const SearchHistoryData *filter, bool enabled);
    void updateVisibility();

    const std::vector<FileMarker> &markers() const { return m_markers; }

private:
    friend class FileMarkerDBXMLContent;

    bool admits(std::uint8_t kind) const;
    FileMarker *takeStep(std::size_t index);
    std::int32_t chooseColor(std::int32_t request, std::int64_t id, bool isPoint) const;

    std::vector<FileMarker> m_markers;
    IdCounter *m_counter;
    FileMarkerDBXMLContent *m_header = nullptr;
    std::map<const void *, FileRecord> m_fileRecords;
    const SearchHistoryData *m_filter = nullptr;
    bool m_filterEnabled = false;
    std::int64_t m_currentId = 0;
};
