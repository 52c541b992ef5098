#pragma once

#include <cstdint>

/// Told when the markers of a file change.
class FileMarkerListener
{
public:
    virtual ~FileMarkerListener() = default;
    /// Any thread: implementations post the update to the GUI thread.
    virtual void onFileMarkersChanged() = 0;
    virtual void onSingleMarkerChanged(std::int64_t argument) = 0;
    virtual void onFileMarkersRedraw() = 0;
};
