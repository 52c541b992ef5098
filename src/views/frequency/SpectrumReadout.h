#pragma once

#include "frequency/ReadoutLine.h"
#include "hostwindow/OpenGLChildWindow.h"

#include <vector>

/// Shows what the spectrum beside it has to say of the pitch and the mouse, so that nothing is written over the curve.
class SpectrumReadout final : public OpenGLChildWindow
{
    Q_OBJECT

public:
    using OpenGLChildWindow::OpenGLChildWindow;

    /// Else the spectrum writes on itself.
    bool hasRoom() const { return rows() > 0; }
    /// From within its paintGL: puts the lines into an upper corner of a view. Of a line that is longer than `room`
    /// the last parts are left out; so are lines below the view.
    static void write(OpenGLChildWindow &view, const std::vector<ReadoutLine> &lines, int room,
                      Qt::Corner corner = Qt::TopLeftCorner);

    std::vector<QRect> changedParts() override;
    void paintGL() override;

protected:
    void contextMenuEvent(QContextMenuEvent *event) override;

private:
    int rows() const;
    std::vector<ReadoutLine> lines() const;
    std::vector<ReadoutLine> brokenLines(const std::vector<ReadoutLine> &lines) const;

    std::vector<ReadoutLine> m_drawn;
};
