/*
 * Looks up devices by name in the lists of the device options, makes the recorder for the chosen
 * API and builds the format to record in. Call chooseDevices before makeRecorder, which reads the
 * API that the former stored.
 */
#pragma once

#include "devices/AudioStreamFormat.h"
#include "devices/DeviceOptionsManager.h"
#include "recording/PortAudioRecorder.h"
#include "recording/RtAudioRecorder.h"

#include <memory>

// Chooses devices by name, as the user's settings do.

inline int positionOf(const DeviceOptionsManager::DeviceList &devices, const QString &name)
{
    for (std::size_t i = 0; i < devices.size(); ++i) {
        if (devices[i]->name == name)
            return static_cast<int>(i);
    }
    return -1;
}

/// False when one of them is not listed.
inline bool chooseDevices(DeviceOptionsManager &options, int api, const QString &input, const QString &output,
                          bool restartPortAudio)
{
    options.audioAPI = api;
    // A busy machine loses nothing of what the test hears.
    options.inputLatencyOSX = 400;
    options.enumerateDevices(restartPortAudio);
    // Positions are looked up only now, since they must fit the lists as enumeration left them.
    options.selectInputDevice(positionOf(options.inputDevices, input));
    options.setOutputDevice(positionOf(options.outputDevices, output));
    // A missing name was passed on as position -1, so comparing the names now in the options tells
    // whether both choices took effect.
    return options.getInputDeviceName() == input && options.outputDevice == output;
}

inline std::unique_ptr<RecorderBase> makeRecorder(DeviceOptionsManager &options)
{
    if (options.audioAPI == DeviceOptionsManager::kRtAudio)
        return std::make_unique<RtAudioRecorder>(options);
    return std::make_unique<PortAudioRecorder>(options);
}

inline AudioStreamFormat recordingFormat(int sampleRate, int bitDepthType, int channelFormat)
{
    AudioStreamFormat format;
    format.set(sampleRate, bitDepthType, channelCountForChannelFormat(channelFormat), channelFormat);
    return format;
}
