#include "frequency/SpectrumReadout.h"

#include "framework/ViewId.h"
#include "frequency/FrequencyViewSpectrum.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/MultiOpenGLWindow.h"

#include <QContextMenuEvent>
#include <QCoreApplication>
#include <QRegularExpression>

namespace
{
constexpr int kTextLayer = 0;
constexpr int kMargin = 8;
constexpr int kMostLines = 2;
} // namespace

bool SpectrumReadout::hasRoom() const
{
    return host() && height() > kMostLines * host()->textLineSpacing(kTextLayer) + kMargin;
}

void SpectrumReadout::write(OpenGLChildWindow &view, const QStringList &lines, Qt::Corner corner)
{
    if (!view.host())
        return;
    const auto fits = [&view](const QString &text) {
        return view.host()->textWidth(kTextLayer, text) + 2 * kMargin <= view.width();
    };
    const int lineSpacing = view.host()->textLineSpacing(kTextLayer);
    int y = lineSpacing;
    for (const QString &line : lines) {
        for (QString part : fits(line) ? QStringList(line) : line.split(kPartSeparator)) {
            // Without its caption it is still understood. A number that is cut off would be a wrong one.
            if (!fits(part))
                part = part.section(QRegularExpression("[:：]\\s*"), -1);
            if (!fits(part))
                continue;
            const int right = view.width() - kMargin - view.host()->textWidth(kTextLayer, part);
            const int x = corner == Qt::TopRightCorner ? right : kMargin;
            view.host()->addText(kTextLayer, view.geometry().topLeft() + QPoint(x, y), part, &view, false);
            y += lineSpacing;
        }
    }
}

QStringList SpectrumReadout::lines() const
{
    const auto *spectrum = qobject_cast<FrequencyViewSpectrum *>(page()->findChildWindow(ViewId::Spectrum));
    return spectrum && hasRoom() ? spectrum->readout() : QStringList();
}

std::vector<QRect> SpectrumReadout::changedParts()
{
    return lines() == m_drawn ? std::vector<QRect>() : std::vector<QRect>{localRect()};
}

void SpectrumReadout::paintGL()
{
    m_drawn = lines();
    write(*this, m_drawn);
}

/// The spectrum's menu chooses the texts.
void SpectrumReadout::contextMenuEvent(QContextMenuEvent *event)
{
    OpenGLChildWindow *spectrum = page()->findChildWindow(ViewId::Spectrum);
    if (!spectrum)
        return;
    const QPoint offset = geometry().topLeft() - spectrum->geometry().topLeft();
    QContextMenuEvent moved(event->reason(), event->pos() + offset, event->globalPos(), event->modifiers());
    QCoreApplication::sendEvent(spectrum, &moved);
}
