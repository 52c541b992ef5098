#include "mainwindow/StatusReadout.h"

#include "foundation/Rounding.h"
#include "interfaces/CursorInfo.h"
#include "system/CDPI.h"

#include <QLabel>
#include <QStatusBar>

namespace
{
constexpr const char *kCaptions[] = {
    QT_TRANSLATE_NOOP("MainWindow", "Time:"), QT_TRANSLATE_NOOP("MainWindow", "Frequency:"),
    QT_TRANSLATE_NOOP("MainWindow", "Note:"), QT_TRANSLATE_NOOP("MainWindow", "Intensity:")};
} // namespace

void StatusReadout::show(QStatusBar *bar)
{
    if (m_bar != bar) {
        m_bar = bar;
        build();
    }
    m_bar->show();
}

void StatusReadout::hide()
{
    if (!m_bar)
        return;
    // The mouse will be elsewhere when it is shown again.
    clear(true);
    m_bar->hide();
}

void StatusReadout::build()
{
    const QPalette palette;
    m_bar->setStyleSheet(
        QString("QStatusBar { background: %1; border-top: 1px solid %2; }"
                "QStatusBar::item { border: none; margin: 0; padding: 0; }")
            .arg(palette.color(QPalette::Window).darker(105).name(), palette.color(QPalette::Dark).name()));
    const QString padding = QString("padding-right: %1px;").arg(roundHalfUp(CDPI::getInstance().scaledXF(5)));
    constexpr std::size_t kNote = 2;
    for (std::size_t i = 0; i < kCount; ++i) {
        m_captions[i] = new QLabel;
        m_captions[i]->setAlignment(Qt::AlignRight | Qt::AlignVCenter);
        m_values[i] = new QLabel;
        m_values[i]->setAlignment((i == kNote ? Qt::AlignLeft : Qt::AlignRight) | Qt::AlignVCenter);
        m_values[i]->setStyleSheet(padding);
        m_values[i]->setTextFormat(Qt::PlainText);
        m_bar->addPermanentWidget(m_captions[i]);
        m_bar->addPermanentWidget(m_values[i]);
    }
    setVisible(false);
}

void StatusReadout::clear(bool all)
{
    if (!isShown())
        return;
    for (std::size_t i = all ? 0 : 1; i < kCount; ++i)
        setText(i, QString());
    if (all)
        setVisible(false);
}

void StatusReadout::setTexts(const CursorInfo &info)
{
    if (!isShown())
        return;
    const std::array<const QString *, kCount> texts = {&info.timeText, &info.frequencyText, &info.noteText,
                                                       &info.levelText};
    for (std::size_t i = 0; i < kCount; ++i)
        setText(i, *texts[i]);
    setVisible(true);
}

/// Without texts, messages need the room.
void StatusReadout::setVisible(bool on)
{
    for (std::size_t i = 0; i < kCount; ++i) {
        m_captions[i]->setVisible(on);
        m_values[i]->setVisible(on);
    }
}

void StatusReadout::setText(std::size_t index, const QString &text)
{
    QLabel *value = m_values[index];
    m_captions[index]->setText(text.isEmpty() ? QString() : tr(kCaptions[index]));
    value->setText(text);
    // Of a fixed size: else the whole window would be laid out anew for each text.
    const QSize needed = value->minimumSize().expandedTo(value->sizeHint());
    if (needed != value->minimumSize())
        value->setFixedSize(needed);
}
