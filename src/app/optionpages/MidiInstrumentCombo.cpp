/*
 * Fills a combo box with a sine wave entry followed by instruments grouped under headings, and
 * asks for a preview of the highlighted entry. Each row carries its program number as item data,
 * so rows and programs need no fixed relation. Highlighting a row ends the running preview and
 * restarts a single-shot timer, whose timeout starts the next one.
 */
#include "optionpages/MidiInstrumentCombo.h"

#include "texts/StringTable.h"

#include <QSignalBlocker>

namespace
{
constexpr int kProgramRole = Qt::UserRole + 105;
constexpr int kVisibleRows = 100;
constexpr int kPreviewDelayMs = 300;
/// A heading and its instruments.
constexpr int kFamilySize = 9;

const QColor kSineColour(0, 204, 0);
const QColor kFamilyColours[] = {{255, 255, 255}, {204, 255, 255}, {255, 204, 255}, {204, 204, 255},
                                 {255, 255, 204}, {204, 255, 204}, {255, 204, 204}, {204, 204, 204}};
} // namespace

MidiInstrumentCombo::MidiInstrumentCombo(QWidget *parent)
    : FontStyleComboBox(parent)
{
    setMaxVisibleItems(kVisibleRows);
    m_previewDelay.setSingleShot(true);
    m_previewDelay.setInterval(kPreviewDelayMs);
    connect(&m_previewDelay, &QTimer::timeout, this,
            [this] { emit previewStarted(itemData(m_highlightedRow, kProgramRole).toInt()); });
    connect(this, qOverload<int>(&QComboBox::highlighted), this, &MidiInstrumentCombo::onHighlighted);
    connect(this, qOverload<int>(&QComboBox::currentIndexChanged), this, &MidiInstrumentCombo::skipHeading);
}

void MidiInstrumentCombo::fill(int program)
{
    // Clearing and refilling would otherwise emit index changes, which reach skipHeading and
    // outside listeners as if the user had chosen something.
    const QSignalBlocker blocker(this);
    clear();
    QFont bold = font();
    bold.setBold(true);
    const auto addEntry = [this](const QString &name, int entryProgram, const QColor &background) {
        addItem(name);
        setItemData(count() - 1, entryProgram, kProgramRole);
        setItemData(count() - 1, background, Qt::BackgroundRole);
        setItemData(count() - 1, QColor(Qt::black), Qt::ForegroundRole);
    };
    addEntry(StringTable::instance()->getString(StringTable::PureSineWave), kSineWave, kSineColour);
    setItemData(0, QColor(Qt::white), Qt::ForegroundRole);
    setItemData(0, bold, Qt::FontRole);

    int current = 0;
    int next = 0;
    const QStringList names = StringTable::instance()->getString(StringTable::MidiInstruments).split(';');
    // Every ninth name is a heading and uses up no program number. Name 0 is a heading, names 1 to
    // 8 are programs 0 to 7, name 9 is a heading again and name 10 is program 8. The colours start
    // over after eight families, at name 72.
    for (int i = 0; i < names.size(); ++i) {
        addEntry(names[i], next, kFamilyColours[i / kFamilySize % int(std::size(kFamilyColours))]);
        if (i % kFamilySize == 0) {
            setItemData(count() - 1, bold, Qt::FontRole);
            setItemData(count() - 1, true, HeadingRole);
        } else if (next++ == program) {
            current = count() - 1;
        }
    }
    setCurrentIndex(current);
}

int MidiInstrumentCombo::currentProgram() const
{
    return currentData(kProgramRole).toInt();
}

void MidiInstrumentCombo::skipHeading(int row)
{
    // Moves on to the first instrument of the family. This emits a second index change, for a row
    // that is no heading.
    if (itemData(row, HeadingRole).toBool())
        setCurrentIndex(row + 1);
}

void MidiInstrumentCombo::onHighlighted(int row)
{
    if (row == m_highlightedRow)
        return;
    m_highlightedRow = row;
    emit previewStopped();
    if (itemData(row, HeadingRole).toBool())
        m_previewDelay.stop();
    else
        m_previewDelay.start();
}

void MidiInstrumentCombo::showPopup()
{
    // Set before the list opens, so that highlighting the current entry on opening counts as no
    // change and plays nothing.
    m_highlightedRow = currentIndex();
    FontStyleComboBox::showPopup();
}

void MidiInstrumentCombo::hidePopup()
{
    // A pending timeout would otherwise start a tone after the list has closed, with nothing left
    // to end it.
    m_previewDelay.stop();
    emit previewStopped();
    FontStyleComboBox::hidePopup();
}
