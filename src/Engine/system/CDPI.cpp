#include "system/CDPI.h"

#include "foundation/Rounding.h"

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
    return reported >= 50.0 && reported <= 400.0 ? static_cast<int>(reported) : kStandardDpi;
}
} // namespace

CDPI &CDPI::getInstance()
{
    static CDPI instance;
    return instance;
}

CDPI::CDPI(int dpiX, int dpiY)
{
    setResolution(dpiX, dpiY);
}

void CDPI::setResolution(int dpiX, int dpiY)
{
    m_dpiX = dpiX;
    m_dpiY = dpiY;
    m_factorX = std::max(static_cast<double>(dpiX) / kStandardDpi, 1.0);
    m_factorY = std::max(static_cast<double>(dpiY) / kStandardDpi, 1.0);
    m_initialised = true;
}

void CDPI::ensureInitialized()
{
    if (m_initialised)
        return;
    if (const QScreen *screen = QGuiApplication::primaryScreen())
        setResolution(plausibleDpi(screen->physicalDotsPerInchX()), plausibleDpi(screen->physicalDotsPerInchY()));
    else
        setResolution(0, 0);
}

int CDPI::dpiX()
{
    ensureInitialized();
    return m_dpiX;
}

int CDPI::dpiY()
{
    ensureInitialized();
    return m_dpiY;
}

int CDPI::scaledX(int length)
{
    return roundHalfUp(scaledXF(length));
}

int CDPI::scaledY(int length)
{
    return roundHalfUp(scaledYF(length));
}

double CDPI::scaledXF(double length)
{
    ensureInitialized();
    return m_factorX * length;
}

double CDPI::scaledYF(double length)
{
    ensureInitialized();
    return m_factorY * length;
}

int CDPI::pixelsToPoints(double pixels)
{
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
