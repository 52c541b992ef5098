#pragma once

#include "framework/HitRegionTable.h"
#include "options/WindowLayout.h"

#include <QRect>

#include <climits>
#include <map>

class AnalyzerDisplayMode;

/// Where the views of a document lie on its page, computed from sizes and options alone. All lengths are logical pixels
/// of the host window.
///
/// From top to bottom there are the analysis area, the waveform and the time line. Spectrogram, waveform and time line
/// begin at the same x; left of it there is room for the scales, the keyboard and the staff view.
class PaneLayoutCalculator
{
public:
    /// What the mouse can drag: the hit ids of the table of dividers.
    enum Divider { TimeRulerDivider = 1, WaveformDivider = 2, SpectrumDivider = 3 };

    /// Room that scales and music views need across their axis: the width of upright ones, the height of others.
    struct Extents {
        int keyboard = 70;
        int staff = 100;
        /// For lying ones, which take height from the analysis.
        int largestKeyboardHeight = INT_MAX;
        int largestStaffHeight = INT_MAX;
        int frequencyScaleWidth = 40;
        int frequencyScaleHeight = 20;
        int intensityScaleWidth = 40;
        int intensityScaleHeight = 20;
        int amplitudeScaleWidth = 40;
        int timeScaleWidth = 40;
        int timeScaleHeight = 20;
    };

    struct Input {
        QRect page;
        Options::WindowLayout layout;
        const AnalyzerDisplayMode *mode = nullptr;
        Extents extents;
        int gap = 3; ///< at the dividers
        /// False for that of two tiled documents which leaves keyboard and staff view to the other.
        bool carriesSharedStrip = true;
        /// What the page is higher than that of the other document for a strip shared with it. Waveform and time line
        /// have no share in it, so that both documents look alike.
        int sharedHeight = 0;
    };

    explicit PaneLayoutCalculator(const Input &input);

    /// Of the page's height that waveform and time line leave to the analysis area.
    static double analysisShare(const Options::WindowLayout &layout);

    /// By ViewId, without those that are not shown. None is empty, however small the page is.
    const std::map<int, QRect> &views() const { return m_views; }
    bool hasView(int viewId) const { return m_views.count(viewId) != 0; }
    /// Null when it is not shown.
    QRect view(int viewId) const;
    /// The Divider at a point, or -1. `sideBySide` tells whether it parts views beside each other.
    int dividerAt(const QPoint &point, bool *sideBySide) const;
    /// Writes the share that follows when a divider is dragged to a point.
    void dragDivider(int divider, const QPoint &point, Options::WindowLayout &layout) const;

    /// What keyboard and staff view take from the analysis area: of its width for documents side by side, else of its
    /// height.
    static int sharedStripExtent(const Input &input, bool sideBySide);

private:
    /// A rectangle that a cut made.
    struct Part {
        int cut = kWholePage;
        bool second = false;
    };
    static constexpr int kWholePage = -1;
    static constexpr int kNothing = -2;
    /// The strip beside a frequency axis. Extents of 0 are not shown.
    struct Strip {
        int staff = 0;
        int keyboard = 0;
        int scale = 0;
        int extent() const { return staff + keyboard + scale; }
    };

    bool isShown(Options::WindowVisibility::Bit scale) const { return m_input.layout.windowVisibility.has(scale); }
    bool showsWaveform() const;
    /// Its frequency axis is upright.
    bool hasUprightSpectrogram() const;
    bool isSpectrumUpright() const { return m_input.layout.spectrumFrequencyVertical; }
    /// The spectrum lies beside the spectrogram.
    bool isSideBySide() const;
    Strip strip(bool secondAxis, bool upright) const;
    int leftMargin() const;
    /// Height of the strip below a lying frequency axis.
    int lyingStripHeight() const;

    // Each takes something away from the part, which must be there.
    Part takeFirst(Part &part, bool alongX, int size, int divider = -1);
    Part takeLast(Part &part, bool alongX, int size, int divider = -1);
    Part split(const Part &part, bool alongX, int size, int divider);
    QRect rectangle(const Part &part) const;
    void place(int viewId, const Part &part);

    void compute();
    void placeTimeRuler(Part band);
    void placeWaveform(Part band);
    void placeAnalysis(Part area);
    /// With a spectrum beside it that shares the frequency axis.
    void placeUprightSpectrogram(Part area, bool withSpectrum);
    void placeUprightSpectrum(Part area);
    void placeLyingSpectrum(Part area, int margin);
    void placeLyingSpectrogram(Part area);
    /// Staff view, keyboard and frequency scale beside an upright axis.
    void placeUprightStrip(Part column);
    /// The same below a lying axis, which begins behind the margin. Takes its room from the area.
    void placeLyingStrip(Part &area, int margin, bool secondAxis);

    Input m_input;
    HitRegionTable m_cuts{0};
    int m_cutCount = 0;
    int m_margin = 0; ///< left of spectrogram, waveform and time line
    int m_spectrogramWidth = 0;
    QRect m_partedArea; ///< by the divider between spectrogram and spectrum, without the left margin
    std::map<int, QRect> m_views;
};
