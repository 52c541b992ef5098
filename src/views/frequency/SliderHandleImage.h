#pragma once

#include <QImage>

/// The handles of the overtone sliders in the present colours, laid out as GLPainterParent::handleImage says.
QImage makeSliderHandleImage(double devicePixelRatio, bool highlightBoundaries);
