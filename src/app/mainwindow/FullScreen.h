#pragma once

class QWidget;

/// Lets a window fill the screen, or gives it its former place back. Unlike the toolkit's own way, a maximized one does
/// not shrink in between.
void setFullScreen(QWidget &window, bool on);
