/*
 * Creates recording destinations through one registered creator, so callers of create() need not
 * know the concrete class.
 */
#include "filemanager/RecordingDestination.h"

namespace
{
RecordingDestination::Creator *s_creator = nullptr;
}

void RecordingDestination::setCreator(Creator *creator)
{
    // The first creator stays and later ones are ignored; it must be set before create() is
    // called.
    if (!s_creator)
        s_creator = creator;
}

std::unique_ptr<RecordingDestination> RecordingDestination::create(Options::SorvaneGraphOptions *options,
                                                                   DeviceOptionsManager *deviceOptions,
                                                                   CommandHistory *history)
{
    return s_creator->create(options, deviceOptions, history);
}

bool RecordingDestination::hasFormat(int sampleRate, int channels) const
{
    int rate = 0;
    int channelCount = 0;
    return getFormat(rate, channelCount) && rate == sampleRate && channelCount == channels;
}
