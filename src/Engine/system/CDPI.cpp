/*
 * Reads the primary screen's density on first use and derives scale factors from it; without a
 * screen the density is 0 and the factors are 1. The screen's size is queried anew on each call.
 */
#include "system/CDPI.h"

#include <QGuiApplication>
#include <QScreen>

#include <algorithm>
#include <cstdlib>

namespace
{
constexpr int kStandardDpi = 96;

/// Virtual screens and projectors report sizes that no real screen has.
int plausibleDpi(double reported)
{
    // NaN fails both comparisons and gives 96 as well.
    return reported >= 50.0 && reported <= 400.0 ? static_cast<int>(reported) : kStandardDpi;
}
} // namespace

CDPI &CDPI::getInstance()
{
    static CDPI instance;
    return instance;
}

void CDPI::setResolution(int dpiX, int dpiY)
{
    m_dpiX = dpiX;
    m_dpiY = dpiY;
    // 144 dpi gives 1.5, while 72 dpi would give 0.75 and is raised to 1.
    m_factorX = std::max(static_cast<double>(dpiX) / kStandardDpi, 1.0);
    m_factorY = std::max(static_cast<double>(dpiY) / kStandardDpi, 1.0);
    m_initialised = true;
}

CDPI &CDPI::ensureInitialized()
{
    if (m_initialised)
        return *this;
    if (const QScreen *screen = QGuiApplication::primaryScreen())
        setResolution(plausibleDpi(screen->physicalDotsPerInchX()), plausibleDpi(screen->physicalDotsPerInchY()));
    else
        setResolution(0, 0);
    return *this;
}

int CDPI::pixelsToPoints(double pixels)
{
    // dpiY() must come first: it fills m_dpiY, and its check prevents a division by 0. At 96 dpi,
    // 192 pixels are 144 points.
    return dpiY() > 0 ? std::abs(roundHalfUp(pixels / (m_dpiY / 72.0))) : 0;
}

int CDPI::screenWidth() const
{
    const QScreen *const screen = QGuiApplication::primaryScreen();
    return screen ? screen->geometry().width() : 0;
}

int CDPI::screenHeight() const
{
    const QScreen *const screen = QGuiApplication::primaryScreen();
    return screen ? screen->geometry().height() : 0;
}
