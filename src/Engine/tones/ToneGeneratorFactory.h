#pragma once

#include <memory>

class DeviceOptionsManager;
class FormantPlayerBase;
class GeneratedSoundSource;
class RecorderBase;

namespace Options
{
class ToneGeneratorOptions;
}

/// Makes the live parts of the tone generator. Without an installed factory there is no tone generator, and it is not
/// offered as an input.
class ToneGeneratorFactory
{
public:
    /// The settings are the engine's live ones; the player may refer to them.
    virtual std::unique_ptr<FormantPlayerBase> createPlayer(DeviceOptionsManager &deviceOptions,
                                                            const Options::ToneGeneratorOptions &settings,
                                                            bool useToneGenerator) = 0;
    /// Records what the players play; it is a PlayerListener too.
    virtual std::unique_ptr<RecorderBase> createRecorder(DeviceOptionsManager &deviceOptions) = 0;
    /// The sound of the settings from its start, for insertion into a document.
    virtual std::unique_ptr<GeneratedSoundSource> createSound(const Options::ToneGeneratorOptions &settings,
                                                              int sampleRate) = 0;

    /// Before the engine is created. Not owned.
    static void install(ToneGeneratorFactory *factory) { s_instance = factory; }
    static ToneGeneratorFactory *instance() { return s_instance; }

protected:
    ~ToneGeneratorFactory() = default;

private:
    static inline ToneGeneratorFactory *s_instance = nullptr;
};
