#pragma once

#include "notes/TonePlayer.h"

#include <vector>

/// Sounds a group of tones as sine waves with attack, decay, sustain and release.
/// Not locked. render() never allocates; the other operations prepare what it needs.
class SineSynthesizer
{
public:
    static constexpr double kAttackSeconds = 0.2;
    static constexpr double kDecaySeconds = 0.1;
    static constexpr double kReleaseSeconds = 0.3;
    static constexpr double kGlideSeconds = 0.1;
    static constexpr double kSustainLevel = 0.6;

    SineSynthesizer(int sampleRate, bool stereo);

    /// Drops all voices and answers true when something changed.
    bool configure(int sampleRate, bool stereo);

    /// The tones that sound from now on. When only frequencies changed, the tones go on: with glide they slide to
    /// the new pitch, without it they swell again, as all tones do when one comes or goes. Tones from half the
    /// sample rate on stay silent.
    void setTones(const TonePlayer::ToneGroup &group, bool glide);
    void retriggerTone(const TonePlayer::Tone &tone);
    void releaseAll();
    void dropAll();
    bool hasVoices() const { return !m_voices.empty(); }

    /// Interleaved when stereo: each tone on the side that its tag tells.
    void render(float *buffer, int frameCount);

private:
    struct Voice {
        int id = 0;
        double cyclesPerSample = 0;
        double phase = 0; ///< radians
        /// 0..A: in attack and decay, from A on sustained; negative: samples into the release.
        int envelopeIndex = 0;
        int glideSamplesLeft = 0;
        double glideStep = 0; ///< change of cyclesPerSample with every sample
        int side = TonePlayer::Tone::Right;
    };

    void buildTables();
    Voice *findVoice(int id);
    double gainOf(const Voice &voice) const;
    void release(Voice &voice) const;
    void strike(const TonePlayer::Tone &tone);
    void glideTo(const TonePlayer::Tone &tone);
    bool hasSameTones(const TonePlayer::ToneGroup &group) const;
    /// False when the voice has ended.
    bool renderVoice(Voice &voice, float *buffer, int frameCount) const;
    int renderPart(Voice &voice, float *buffer, int frameCount) const;
    /// Makes the sum the mean of the voices. When one comes or goes, the level of the others changes gradually.
    void balance(float *sum, int frameCount, int voices, float &shares) const;
    void renderChunk(float *buffer, int frameCount);

    int m_sampleRate;
    bool m_stereo;
    TonePlayer::ToneGroup m_tones;
    std::vector<Voice> m_voices; ///< sorted by id
    std::vector<float> m_attackDecay;
    std::vector<float> m_release;
    std::vector<float> m_voiceBuffer;
    std::vector<float> m_left;
    std::vector<float> m_right;
    /// By what the sum of a channel is divided: follows the number of its voices.
    float m_leftShares = 0;
    float m_rightShares = 0;
};
