#include "audio/AudioFactories.h"

#include "audio/DeviceOptionsManager.h"
#include "audio/PortAudioPlayer.h"
#include "foundation/Logger.h"

std::unique_ptr<PlayerBase> createPlayer(DeviceOptionsManager &options, QMutex *lock, int playerNumber,
                                         int outputChoice)
{
    logMessage(QStringLiteral("Creating player for API %1").arg(options.getAudioApiName()));
    return std::make_unique<PortAudioPlayer>(options, lock, playerNumber, outputChoice);
}
