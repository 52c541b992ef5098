#pragma once

#include <QColor>

/// Colour wheel of smooth sine waves with period 1.
QColor sinebowColor(double t);

/// Sinebow colour of a pitch, the same for all its octaves. Black unless the frequency is positive and finite.
QColor frequencyColor(double frequencyHz);

/// Colour of the light that lies whole octaves above the pitch. Black unless the frequency is positive and finite.
QColor frequencyToLightColor(double frequencyHz);

/// Colour of visible light (380..780 nm), a little dimmer at both ends of the band.
QColor wavelengthToColor(double nanometres, double gamma);
