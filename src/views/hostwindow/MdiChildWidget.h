#pragma once

#include <QBasicTimer>
#include <QPointer>
#include <QWidget>

class MultiOpenGLMdiParentWindow;

/// Keeps the place that the host window covers among the widgets of the main window.
class MdiChildWidget final : public QWidget
{
    Q_OBJECT

public:
    using QWidget::QWidget;

    /// A child of the main window's native window, not owned. It appears as soon as this widget is visible.
    void setGLWindow(MultiOpenGLMdiParentWindow *window);
    /// Moves the host window over this widget.
    void syncGeometry();
    /// The same once widgets have come to rest: each new size costs the host new buffers.
    void scheduleSync();
    void updateContents();

protected:
    void showEvent(QShowEvent *) override { activate(); }
    void resizeEvent(QResizeEvent *) override { scheduleSync(); }
    void moveEvent(QMoveEvent *) override { scheduleSync(); }
    void timerEvent(QTimerEvent *) override { syncGeometry(); }
    void paintEvent(QPaintEvent *event) override;

private:
    void activate();

    QPointer<MultiOpenGLMdiParentWindow> m_glWindow;
    QBasicTimer m_geometryTimer;
};
