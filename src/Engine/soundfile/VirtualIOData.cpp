/*
 * Lets libsndfile read and write a block of memory as if it were a file. The callbacks share one
 * position and keep it between 0 and length, and length within capacity, provided that the owner
 * sets them up so.
 */
#include "soundfile/VirtualIOData.h"

#include "foundation/Logger.h"

#include <algorithm>
#include <cstdio>
#include <cstring>

sf_count_t VirtualIOData::vfseek(sf_count_t offset, int whence, void *self)
{
    auto *io = static_cast<VirtualIOData *>(self);
    sf_count_t origin = 0;
    if (whence == SEEK_CUR)
        origin = io->position;
    else if (whence == SEEK_END)
        origin = io->length;
    else if (whence != SEEK_SET)
        return -1;
    // Compared before adding: a broken file may ask for any offset.
    if (offset < -origin || offset > io->length - origin)
        return -1;
    // With a length of 100, -10 from the end leads to 90, while 1 from the end is refused.
    return io->position = origin + offset;
}

sf_count_t VirtualIOData::vfread(void *target, sf_count_t count, void *self)
{
    auto *io = static_cast<VirtualIOData *>(self);
    count = std::clamp<sf_count_t>(count, 0, io->length - io->position);
    std::memcpy(target, io->data + io->position, static_cast<std::size_t>(count));
    io->position += count;
    return count;
}

sf_count_t VirtualIOData::vfwrite(const void *source, sf_count_t count, void *self)
{
    auto *io = static_cast<VirtualIOData *>(self);
    // Writing may go beyond the present length, up to the capacity; what does not fit is dropped
    // and the count answered is smaller.
    const sf_count_t room = io->capacity - io->position;
    if (count > room)
        logWarning("ClipboardManager write exceeded buffer length");
    count = std::clamp<sf_count_t>(count, 0, room);
    std::memcpy(io->data + io->position, source, static_cast<std::size_t>(count));
    io->position += count;
    // Overwriting earlier bytes, such as a header, must not shorten the file.
    io->length = std::max(io->length, io->position);
    return count;
}

SF_VIRTUAL_IO &VirtualIOData::callbacks()
{
    static SF_VIRTUAL_IO table{vfget_filelen, vfseek, vfread, vfwrite, vftell};
    return table;
}
