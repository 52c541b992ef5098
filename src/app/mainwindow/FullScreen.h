#pragma once

class QWidget;

/// Lets a window fill the screen, or gives it its former place back. Unlike the toolkit's own way, a maximized one does
/// not shrink in between.
void setFullScreen(QWidget &window, bool on);
/// For a window that begins in full screen.
void setMaximizedBefore(QWidget &window, bool maximized);
/// As it is, or will be when full screen ends. Some window managers take the state away meanwhile.
bool isMaximizedWithoutFullScreen(const QWidget &window);
