/*
 * Ties the field channelType to the stored attribute of the same name.
 */
#include "soundfile/FileFormatData.h"

#include "devices/AudioStreamFormat.h"

void FileFormatData::visitAttributes(const StoredAttributes &stored)
{
    stored.choice("channelType", channelType, ChannelFormat::AudioRightEggLeft + 1, kNotSet);
}
