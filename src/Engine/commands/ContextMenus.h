#pragma once

/// The context menus of the program, as MainApp::showContextMenu takes them.
namespace ContextMenus
{

enum Type {
    Spectrum = 1,
    Spectrogram = 2,
    Staff = 3,
    IntensityScale = 4,
    Slider = 5,
    FrequencyScale = 6,
    VowelChart = 7,
    Marker = 8,
    AmplitudeScale = 9,
    Waveform = 10,
    Timeline = 11,
    Egg = 12,
    EggHistory = 13,
    Vibrato = 14,
    HarmonicEditor = 15
};

} // namespace ContextMenus
