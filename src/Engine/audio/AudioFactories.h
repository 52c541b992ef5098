#pragma once

#include <memory>

class DeviceOptionsManager;
class PlayerBase;
class QMutex;
class RecorderBase;

namespace Options
{
class SorvaneGraphOptions;
}

/// Player numbers: 0 file, 1 tones, 3 sound-font synthesizer, 4 sound-file test, 5 sound generator.
/// The output choice is 0 for the output device and 1 for the signal output. The lock may be null.
std::unique_ptr<PlayerBase> createPlayer(DeviceOptionsManager &options, QMutex *lock, int playerNumber,
                                         int outputChoice);
/// The recorder of the chosen input: an audio device or the tone generator.
std::unique_ptr<RecorderBase> createRecorder(DeviceOptionsManager &options,
                                             Options::SorvaneGraphOptions &programOptions);
