#pragma once

#include "ranges/FrameRange.h"

#include <cstdint>
#include <map>
#include <string>
#include <vector>

/// A marker as edit commands carry it.
struct FileMarkerRecord {
    std::int64_t id = 0;
    const void *owner = nullptr;
    std::string text;
    FrameRange range;
    std::int32_t colorWord = 0;
    bool selected = false;
    bool compare = false;
};

/// Gives the records another owner and their temporary (negative) identifiers new values.
void remapRecords(std::vector<FileMarkerRecord> &records, const std::map<std::int64_t, std::int64_t> &ids,
                  const void *owner);
