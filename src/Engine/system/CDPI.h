#pragma once

#include "foundation/Rounding.h"

/// Scales lengths given for 96 dpi to the primary screen, so that handles and margins keep their physical size.
/// The screen is read once, on first use; GUI thread only.
class CDPI
{
public:
    static CDPI &getInstance();

    CDPI() = default;
    /// For a screen of known resolution.
    CDPI(int dpiX, int dpiY) { setResolution(dpiX, dpiY); }

    CDPI &ensureInitialized();

    int dpiX() { return ensureInitialized().m_dpiX; }
    int dpiY() { return ensureInitialized().m_dpiY; }

    /// Factors are never below 1.
    int scaledX(int length) { return roundHalfUp(scaledXF(length)); }
    int scaledY(int length) { return roundHalfUp(scaledYF(length)); }
    double scaledXF(double length) { return ensureInitialized().m_factorX * length; }
    double scaledYF(double length) { return ensureInitialized().m_factorY * length; }

    int pointsToPixels(int points) { return static_cast<int>(points * dpiY() / 72.0); }
    int pixelsToPoints(double pixels);

    /// 0 without a screen.
    int screenWidth() const;
    int screenHeight() const;

private:
    void setResolution(int dpiX, int dpiY);

    bool m_initialised = false;
    double m_factorX = 1.0;
    double m_factorY = 1.0;
    int m_dpiX = 0;
    int m_dpiY = 0;
};
