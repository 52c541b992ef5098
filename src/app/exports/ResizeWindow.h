#pragma once

#include <QSize>

#include <functional>

class QWidget;

/// The first step: a window that fills the screen would keep its size.
void leaveMaximized(QWidget &mainWindow);

/// Makes the main window so large that a picture of it, or of some of its views, gets the wanted size in logical
/// pixels, or as near as the screen allows. The function measures the picture, whose size changes with the window's.
void resizeForPicture(QWidget &mainWindow, const std::function<QSize()> &measure, const QSize &wanted);
