/*
 * Turns the device options into a player or recorder that the caller owns. Players use PortAudio
 * whatever the API. For recorders the tone generator is considered first, then RtAudio, and
 * PortAudio serves for everything else.
 */
#include "audio/AudioFactories.h"

#include "audio/PortAudioPlayer.h"
#include "devices/DeviceOptionsManager.h"
#include "foundation/Logger.h"
#include "recording/PortAudioRecorder.h"
#include "recording/RtAudioRecorder.h"
#include "tones/ToneGeneratorFactory.h"

std::unique_ptr<PlayerBase> createPlayer(DeviceOptionsManager &options, QMutex *lock, int playerNumber,
                                         int outputChoice)
{
    logMessage(QStringLiteral("Creating player for API %1").arg(options.getAudioApiName()));
    return std::make_unique<PortAudioPlayer>(options, lock, playerNumber, outputChoice);
}

std::unique_ptr<RecorderBase> createRecorder(DeviceOptionsManager &options, Options::SorvaneGraphOptions &)
{
    // A tone generator input wins over the chosen API. Without a factory instance the setting is
    // passed over and a device recorder is made.
    if (ToneGeneratorFactory *factory = ToneGeneratorFactory::instance(); factory && options.isToneGeneratorInput()) {
        logMessage("Creating ToneGeneratorRecorder");
        return factory->createRecorder(options);
    }
    logMessage(QStringLiteral("Creating recorder for API %1").arg(options.getAudioApiName()));
    if (options.audioAPI == DeviceOptionsManager::kRtAudio)
        return std::make_unique<RtAudioRecorder>(options);
    return std::make_unique<PortAudioRecorder>(options);
}
