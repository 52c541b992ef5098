#pragma once

#include "tones/ToneGeneratorFactory.h"

/// The tone generator of the program.
class LiveToneGenerator final : public ToneGeneratorFactory
{
public:
    /// Lets every engine that is created from now on have it.
    static void install();

    std::unique_ptr<FormantPlayerBase> createPlayer(DeviceOptionsManager &deviceOptions,
                                                    const Options::ToneGeneratorOptions &settings,
                                                    bool useToneGenerator) override;
    std::unique_ptr<RecorderBase> createRecorder(DeviceOptionsManager &deviceOptions) override;
    std::unique_ptr<GeneratedSoundSource> createSound(const Options::ToneGeneratorOptions &settings,
                                                      int sampleRate) override;
};
