#pragma once

#include "xml/XmlValues.h"

#include <cstdint>

namespace Options
{

/// One bit for each view and scale of the document view. Unnamed bits are kept as stored.
class WindowVisibility
{
public:
    enum Bit : std::uint32_t {
        Piano = 0x1,
        AmbitusView = 0x2,
        FrequencyViewScale = 0x4, ///< time scale of the spectrogram
        TimeRuler = 0x8,
        SecondaryTimeScales = 0x10, ///< of waveform, EGG history and vibrato
        IntensityScale = 0x20,
        FrequencyScale = 0x40,
        WaveView = 0x80,
        StatusBar = 0x400,
        Video = 0x800,
        ShortTermAudio = 0x2000,
        ShortTermEgg = 0x4000,
        SpectrogramSideViews = 0x8000, ///< read by the layout, set by no command
        EggHistory = 0x10000,
        MarkersOnSpectrogram = 0x20000,
        MarkersOnTimeline = 0x40000,
        TimelineTimeScale = 0x100000,
        SecondPiano = 0x200000, ///< beside the spectrum when it is turned against the spectrogram
        SecondAmbitusView = 0x400000,
        AllSecondaryTimeScales = 0x800000,
        VibratoView = 0x8000000
    };

    constexpr WindowVisibility() = default;
    constexpr explicit WindowVisibility(std::uint32_t bits)
        : m_bits(bits)
    {
    }

    constexpr std::uint32_t bits() const { return m_bits; }
    /// Whether any of the bits is set.
    constexpr bool has(std::uint32_t bits) const { return (m_bits & bits) != 0; }
    void set(std::uint32_t bits, bool on) { m_bits = on ? m_bits | bits : m_bits & ~bits; }
    void toggle(std::uint32_t bits) { m_bits ^= bits; }

    void setPianoVisible(bool on) { set(Piano, on); }
    void setAmbitusViewVisible(bool on) { set(AmbitusView, on); }
    void setFrequencyViewScaleVisible(bool on) { set(FrequencyViewScale, on); }
    void setTimeRulerVisible(bool on) { set(TimeRuler, on); }
    void setSecondaryTimeScalesVisible(bool on) { set(SecondaryTimeScales, on); }
    void setIntensityScaleVisible(bool on) { set(IntensityScale, on); }
    void setFrequencyScaleVisible(bool on) { set(FrequencyScale, on); }
    void setWaveViewVisible(bool on) { set(WaveView, on); }
    void setStatusBarVisible(bool on) { set(StatusBar, on); }
    void setVideoVisible(bool on) { set(Video, on); }
    void setShortTermAudioVisible(bool on) { set(ShortTermAudio, on); }
    void setShortTermEggVisible(bool on) { set(ShortTermEgg, on); }
    void setShortTermViewsVisible(bool on) { set(ShortTermAudio | ShortTermEgg, on); }
    void setEggHistoryVisible(bool on) { set(EggHistory, on); }
    void setMarkersOnSpectrogramVisible(bool on) { set(MarkersOnSpectrogram, on); }
    void setMarkersOnTimelineVisible(bool on) { set(MarkersOnTimeline, on); }
    void setTimelineTimeScaleVisible(bool on) { set(TimelineTimeScale, on); }
    void setSecondPianoVisible(bool on) { set(SecondPiano, on); }
    void setSecondAmbitusViewVisible(bool on) { set(SecondAmbitusView, on); }
    void setAllSecondaryTimeScalesVisible(bool on) { set(AllSecondaryTimeScales, on); }
    void setVibratoViewVisible(bool on) { set(VibratoView, on); }

    /// The waveform's time scale follows the waveform unless all secondary scales are wanted.
    constexpr bool isWaveTimeScaleVisible() const
    {
        return has(SecondaryTimeScales) && (has(AllSecondaryTimeScales) || has(WaveView));
    }

    // Stored as a signed number.
    friend void readAttribute(WindowVisibility &target, const AdvXMLParser::Attribute &attribute)
    {
        int bits = int(target.m_bits);
        ::readAttribute(bits, attribute);
        target.m_bits = std::uint32_t(bits);
    }
    friend void setAttributeValue(AdvXMLParser::Attribute &attribute, WindowVisibility value)
    {
        ::setAttributeValue(attribute, int(value.m_bits));
    }

private:
    std::uint32_t m_bits = 0;
};

} // namespace Options
