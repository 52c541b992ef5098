#pragma once

/// The child views of a document view. Their order is that in which they are drawn, and in which the mouse finds the
/// last one first. Keyboard, staff view and frequency scale may exist twice: for the spectrogram's frequency axis and,
/// with the offset, for that of the spectrum.
namespace ViewId
{

enum Id {
    Filler = -1, ///< behind everything
    Keyboard = 0,
    Ambitus = 1,
    SpectrogramTimeScale = 2,
    TimeRuler = 3,
    WaveTimeScale = 4,
    IntensityScale = 5,
    FrequencyScale = 6,
    Waveform = 7,
    TimeRulerTimeScale = 8,
    AmplitudeScale = 11,
    Spectrogram = 13,
    Spectrum = 14,
    SpectrumReadout = 15,
    SecondAxis = 100
};

} // namespace ViewId
