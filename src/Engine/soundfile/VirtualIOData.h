#pragma once

#include <sndfile.h>

/// A sound file in memory, as libsndfile's virtual I/O sees it. The bytes are not owned.
struct VirtualIOData {
    sf_count_t position = 0;
    sf_count_t length = 0;
    sf_count_t capacity = 0;
    char *data = nullptr;

    static sf_count_t vfget_filelen(void *self) { return static_cast<VirtualIOData *>(self)->length; }
    /// Positions outside the data are refused with -1.
    static sf_count_t vfseek(sf_count_t offset, int whence, void *self);
    static sf_count_t vfread(void *target, sf_count_t count, void *self);
    static sf_count_t vfwrite(const void *source, sf_count_t count, void *self);
    static sf_count_t vftell(void *self) { return static_cast<VirtualIOData *>(self)->position; }

    static SF_VIRTUAL_IO &callbacks();
};
