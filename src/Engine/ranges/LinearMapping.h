#pragma once

/// Maps a source window onto target positions, such as frames onto the columns of a view.
/// Whoever sets scale keeps inverseScale = 1 / scale beside it.
struct LinearMapping {
    double width = 1.0;
    double centre = 0.5;
    double scale = 1.0; ///< target units per source unit
    double inverseScale = 1.0;
    double targetCentre = 0.5;

    double toTarget(double source) const { return (source - centre) * scale + targetCentre; }
    double toSource(double target) const { return (target - targetCentre) * inverseScale + centre; }

    void sourceRange(double &low, double &high) const
    {
        low = centre - width * 0.5;
        high = width * 0.5 + centre;
    }
};
