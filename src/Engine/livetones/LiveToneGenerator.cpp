/*
 * Ties the engine's tone generator interface to the live implementations: install() registers one
 * shared factory, and its create methods then hand each caller a new object that the caller owns.
 */
#include "livetones/LiveToneGenerator.h"

#include "livetones/FormantPlayer.h"
#include "livetones/SoundGeneratorPlayer.h"
#include "livetones/ToneGeneratorRecorder.h"
#include "synthesis/GeneratedSound.h"

void LiveToneGenerator::install()
{
    // Static because the factory is handed on by pointer: it is built at the first call and lives
    // until the program ends, and a second call installs the same object.
    static LiveToneGenerator instance;
    ToneGeneratorFactory::install(&instance);
}

std::unique_ptr<FormantPlayerBase> LiveToneGenerator::createPlayer(DeviceOptionsManager &deviceOptions,
                                                                   const Options::ToneGeneratorOptions &settings,
                                                                   bool useToneGenerator)
{
    if (useToneGenerator)
        return std::make_unique<SoundGeneratorPlayer>(deviceOptions, settings);
    return std::make_unique<FormantPlayer>(deviceOptions);
}

std::unique_ptr<RecorderBase> LiveToneGenerator::createRecorder(DeviceOptionsManager &deviceOptions)
{
    return std::make_unique<ToneGeneratorRecorder>(deviceOptions);
}

std::unique_ptr<GeneratedSoundSource> LiveToneGenerator::createSound(const Options::ToneGeneratorOptions &settings,
                                                                     int sampleRate)
{
    return std::make_unique<GeneratedSound>(settings, sampleRate);
}
