/*
 * Offers the tone generator as a source of sound for a document: the generator computes in double
 * precision, and samples and gain leave as float.
 */
#pragma once

#include "synthesis/SoundGenerator.h"
#include "tones/GeneratedSoundSource.h"

#include <QElapsedTimer>

/// A whole sound of the tone generator, for a document.
class GeneratedSound final : public GeneratedSoundSource
{
public:
    GeneratedSound(const Options::ToneGeneratorOptions &settings, int sampleRate);

    void renderBlock(std::vector<float> &samples, WaveViewLoadListener *progress) override;
    float normalizationGain() const override { return static_cast<float>(m_generator.normalizationGain()); }

private:
    SoundGenerator m_generator;
    QElapsedTimer m_sinceReport;
};
