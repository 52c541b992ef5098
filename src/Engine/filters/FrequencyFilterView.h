#pragma once

class DeviceContext;
class FilterDrawContext;
class LinLogConverter;
struct FilterStrengthSliderGeometry;

/// What drawing and hit tests of frequency filters need to know of the view.
struct FrequencyFilterView {
    FrequencyFilterView();
    /// Takes scale, size, axis and filter context from the view's device context.
    FrequencyFilterView(const DeviceContext &view, const FilterStrengthSliderGeometry *sliderGeometry);

    /// Pixel of a frequency along the frequency axis.
    int pixelOf(double frequency) const;
    int extentAcross() const { return frequencyAxisVertical ? width : height; }

    const LinLogConverter *scale = nullptr;
    int width = 0;
    int height = 0;
    bool frequencyAxisVertical = true;
    FilterDrawContext *context = nullptr; ///< needed for drawing only
    const FilterStrengthSliderGeometry *geometry = nullptr;
    double hitTolerance;       ///< pixels
    bool showsControls = true; ///< of the filters, now
};

/// The part of a filter under the pointer, also stored as its selected part.
enum FilterHit {
    FilterHitNone = 0,
    FilterHitUpperEdge = 1,
    FilterHitLowerEdge = 2,
    FilterHitUpperHandle = 3,
    FilterHitLowerHandle = 4,
    FilterHitLink = 5,
    FilterHitDelete = 6,
    FilterHitKeep = 7,
    FilterHitMute = 8,
    FilterHitEnable = 9,
    FilterHitStrength = 10
};

/// Lengths of the filter controls in screen-scaled pixels.
struct FrequencyFilterMetrics {
    static const FrequencyFilterMetrics &instance();

    double unit; ///< a pixel at 96 dpi
    double frameWidth = 3.5 * unit;
    double thinLine = 0.9 * unit;
    double mediumLine = 1.3 * unit;
    double symbolLine = 1.5 * unit;
    double boldLine = 1.9 * unit;
    double buttonHalfWidth = 5 * unit;
    double symbolInset = 2 * unit;
    double handleHalfLength = 10 * unit;
};
