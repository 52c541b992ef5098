#pragma once

#include <QObject>

class MainWindow;

/// Zooms the view under the mouse by notches of the wheel; around the cursor when there is none.
void zoomAtPointer(MainWindow &window, int notches);

/// The shortcuts of "Zoom In" and "Zoom Out" zoom the view under the mouse; menu and buttons zoom around the cursor.
class ZoomActionProxy : public QObject
{
public:
    explicit ZoomActionProxy(MainWindow &window);

    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    MainWindow &m_window;
};
