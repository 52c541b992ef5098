/*
 * Lays out the spectrum's readout lines, in this panel or in another view's corner. Here paintGL()
 * fetches the lines, remembers them for changedParts(), breaks them to the panel's width and hands
 * them to write(), which shortens what is still too long. Widths are taken from the longest text a
 * part can have, not just the present one, so the layout holds still while the values change.
 * Whether rows() is above zero decides if the panel or the spectrum itself shows the text.
 */
#include "frequency/SpectrumReadout.h"

#include "framework/ViewId.h"
#include "frequency/FrequencyViewSpectrum.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/MultiOpenGLWindow.h"

#include <QContextMenuEvent>

#include <algorithm>
#include <utility>

namespace
{
constexpr int kTextLayer = 0;
constexpr int kMargin = 8;
constexpr int kMostLines = 2;
constexpr char kSeparator[] = "  ";

int textWidth(const OpenGLChildWindow &view, const QString &text)
{
    return view.host()->textWidth(kTextLayer, text);
}

int captionWidth(const OpenGLChildWindow &view, const ReadoutLine &line)
{
    return line.caption.isEmpty() ? 0 : textWidth(view, line.caption + ' ');
}

/// At its longest, with the separator behind it.
int partWidth(const OpenGLChildWindow &view, const ReadoutLine::Part &part)
{
    return std::max(textWidth(view, part.text), textWidth(view, part.longest)) + textWidth(view, kSeparator);
}

int lineWidth(const OpenGLChildWindow &view, const ReadoutLine &line)
{
    // The last part has no separator behind it, so one is taken off beforehand. Caption 30, parts
    // 60 and 40, separator 8: 30 - 8 + 68 + 48 = 138.
    int width = captionWidth(view, line) - textWidth(view, kSeparator);
    for (const ReadoutLine::Part &part : line.parts)
        width += partWidth(view, part);
    return width;
}

/// The name of the note, or what follows it: its cents.
ReadoutLine::Part partOfNote(const ReadoutLine::Part &note, bool isName)
{
    // Fields 0 to 0 are the text before the first blank, 1 to -1 all the rest: "A4" and "+12ct" of
    // "A4 +12ct".
    const int from = isName ? 0 : 1;
    const int to = isName ? 0 : -1;
    return {note.text.section(' ', from, to), note.longest.section(' ', from, to)};
}

bool hasCents(const ReadoutLine::Part &part)
{
    // Asks the longest text, so the answer doesn't change with the present pitch.
    return part.longest.endsWith("ct");
}

/// Leaves something out: the first part is understood without its caption, and a note without its cents. No number is
/// cut, as it would be a wrong one.
void shorten(ReadoutLine &line)
{
    // Needs at least one part. Each call takes something away, down to no parts at all, so a loop
    // around it ends.
    ReadoutLine::Part &first = line.parts.front();
    if (line.parts.size() > 1) {
        line.parts.pop_back();
    } else if (!line.caption.isEmpty()) {
        line.caption.clear();
    } else if (hasCents(first)) {
        // The name alone no longer ends in cents, so the next call goes on to the last step.
        first = partOfNote(first, true);
    } else {
        line.parts.clear();
    }
}
} // namespace

int SpectrumReadout::rows() const
{
    const int spacing = host() ? host()->textLineSpacing(kTextLayer) : 0;
    // A height of 50 with a spacing of 18 gives 42 / 18 = 2 rows. Without a host there are none.
    return spacing > 0 ? std::max(height() - kMargin, 0) / spacing : 0;
}

void SpectrumReadout::write(OpenGLChildWindow &view, const std::vector<ReadoutLine> &lines, int room, Qt::Corner corner)
{
    if (!view.host())
        return;
    int y = view.host()->textLineSpacing(kTextLayer);
    for (ReadoutLine line : lines) {
        if (y > view.height())
            return;
        while (!line.parts.empty() && lineWidth(view, line) + 2 * kMargin > room)
            shorten(line);
        // Skipped before y moves on, so a line that was dropped leaves no gap.
        if (line.parts.empty())
            continue;
        // Placed by the longest width, so the start stays put: a view 400 wide and a line of 138
        // give x = 254.
        int x = corner == Qt::TopRightCorner ? view.width() - kMargin - lineWidth(view, line) : kMargin;
        view.addText(kTextLayer, {x, y}, line.caption, false);
        x += captionWidth(view, line);
        for (const ReadoutLine::Part &part : line.parts) {
            view.addText(kTextLayer, {x, y}, part.text, false);
            // Steps by the reserved width, which keeps later parts in place when this text gets
            // shorter.
            x += partWidth(view, part);
        }
        y += view.host()->textLineSpacing(kTextLayer);
    }
}

std::vector<ReadoutLine> SpectrumReadout::lines() const
{
    const auto *spectrum = qobject_cast<FrequencyViewSpectrum *>(page()->findChildWindow(ViewId::Spectrum));
    return spectrum && hasRoom() ? spectrum->readout() : std::vector<ReadoutLine>();
}

/// Long lines go on below, as far as the panel has room for that in all of them.
std::vector<ReadoutLine> SpectrumReadout::brokenLines(const std::vector<ReadoutLine> &lines) const
{
    const auto fits = [this](const ReadoutLine &line) { return lineWidth(*this, line) + 2 * kMargin <= width(); };
    const auto rowsOfLine = static_cast<std::size_t>(std::max(rows() / kMostLines, 1));
    std::vector<ReadoutLine> broken;
    for (ReadoutLine line : lines) {
        const ReadoutLine::Part first = line.parts.front();
        if (!fits({line.caption, {first}}))
            line.caption.clear();
        // Splitting the note lets its cents go to the next row. With one row per line that row
        // would be cut off, so the note stays whole and write() shortens it.
        if (rowsOfLine > 1 && hasCents(first) && !fits({line.caption, {first}})) {
            line.parts.front() = partOfNote(first, false);
            line.parts.insert(line.parts.begin(), partOfNote(first, true));
        }
        std::vector<ReadoutLine> pieces = {{line.caption, {line.parts.front()}}};
        for (std::size_t i = 1; i < line.parts.size(); ++i) {
            // Tries each part on the current row first and opens a new row, without caption, only
            // when it doesn't fit.
            ReadoutLine longer = pieces.back();
            longer.parts.push_back(line.parts[i]);
            if (fits(longer))
                pieces.back() = std::move(longer);
            else
                pieces.push_back({QString(), {line.parts[i]}});
        }
        pieces.resize(std::min(pieces.size(), rowsOfLine));
        broken.insert(broken.end(), pieces.begin(), pieces.end());
    }
    // With one row and two lines, the first line wins.
    broken.resize(std::min(broken.size(), static_cast<std::size_t>(rows())));
    return broken;
}

std::vector<QRect> SpectrumReadout::changedParts()
{
    return lines() == m_drawn ? std::vector<QRect>() : std::vector<QRect>{localRect()};
}

void SpectrumReadout::paintGL()
{
    // Kept unbroken, as changedParts() compares them with fresh lines() that aren't broken either.
    m_drawn = lines();
    write(*this, brokenLines(m_drawn), width());
}

/// The spectrum's menu chooses the texts.
void SpectrumReadout::contextMenuEvent(QContextMenuEvent *event)
{
    OpenGLChildWindow *spectrum = page()->findChildWindow(ViewId::Spectrum);
    if (spectrum)
        spectrum->sendInput(event, geometry().topLeft());
}
