#include "frequency/SpectrumReadout.h"

#include "framework/ViewId.h"
#include "frequency/FrequencyViewSpectrum.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/MultiOpenGLWindow.h"

#include <QContextMenuEvent>
#include <QCoreApplication>
#include <QRegularExpression>

#include <algorithm>

namespace
{
constexpr int kTextLayer = 0;
constexpr int kMargin = 8;
constexpr int kMostLines = 2;
/// The line, then what remains of it in less and less room: the first part is understood without its caption, and a
/// note without its cents. No number is cut, as it would be a wrong one.
QStringList shorterLines(const QString &line)
{
    QStringList lines;
    QStringList parts = line.split(SpectrumReadout::kPartSeparator);
    for (; !parts.isEmpty(); parts.removeLast())
        lines << parts.join(SpectrumReadout::kPartSeparator);
    static const QRegularExpression afterCaption("[:：]\\s*"); // compiled once: this runs with every frame
    const QString first = lines.last().section(afterCaption, -1);
    lines << first;
    if (first.endsWith("ct"))
        lines << first.section(' ', 0, 0);
    return lines;
}
} // namespace

bool SpectrumReadout::hasRoom() const
{
    return rows() > 0;
}

int SpectrumReadout::rows() const
{
    const int spacing = host() ? host()->textLineSpacing(kTextLayer) : 0;
    return spacing > 0 ? std::max(height() - kMargin, 0) / spacing : 0;
}

void SpectrumReadout::write(OpenGLChildWindow &view, const QStringList &lines, int room, Qt::Corner corner)
{
    if (!view.host())
        return;
    int y = view.host()->textLineSpacing(kTextLayer);
    for (const QString &line : lines) {
        const auto fits = [&](const QString &text) {
            return view.host()->textWidth(kTextLayer, text) + 2 * kMargin <= room;
        };
        const QStringList shorter = shorterLines(line);
        const auto text = std::find_if(shorter.begin(), shorter.end(), fits);
        if (text == shorter.end())
            continue;
        const int right = view.width() - kMargin - view.host()->textWidth(kTextLayer, *text);
        const int x = corner == Qt::TopRightCorner ? right : kMargin;
        view.host()->addText(kTextLayer, view.geometry().topLeft() + QPoint(x, y), *text, &view, false);
        y += view.host()->textLineSpacing(kTextLayer);
    }
}

QStringList SpectrumReadout::lines() const
{
    const auto *spectrum = qobject_cast<FrequencyViewSpectrum *>(page()->findChildWindow(ViewId::Spectrum));
    return spectrum && hasRoom() ? spectrum->readout() : QStringList();
}

/// Long lines go on below, where the panel has room for that in all of them.
QStringList SpectrumReadout::brokenLines(const QStringList &lines) const
{
    const auto fits = [this](const QString &text) {
        return host()->textWidth(kTextLayer, text) + 2 * kMargin <= width();
    };
    QStringList broken;
    for (const QString &line : lines) {
        QStringList pieces;
        for (const QString &part : line.split(kPartSeparator)) {
            if (!pieces.isEmpty() && fits(pieces.last() + kPartSeparator + part))
                pieces.last() += kPartSeparator + part;
            else
                pieces << part;
        }
        broken << (kMostLines * pieces.size() <= rows() ? pieces : QStringList(line));
    }
    return broken.mid(0, rows());
}

std::vector<QRect> SpectrumReadout::changedParts()
{
    return lines() == m_drawn ? std::vector<QRect>() : std::vector<QRect>{localRect()};
}

void SpectrumReadout::paintGL()
{
    m_drawn = lines();
    write(*this, brokenLines(m_drawn), width());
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
