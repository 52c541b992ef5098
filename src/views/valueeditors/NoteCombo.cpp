/*
 * Fills and reads a list of notes whose rows match FrequencyConverter::noteList one to one, so a
 * row number is all that passes between combo and converter. Selecting from code is silent; only
 * the user's choice is signalled.
 */
#include "valueeditors/NoteCombo.h"

#include "colours/ColorTable.h"
#include "notes/FrequencyConverter.h"

#include <QComboBox>
#include <QSignalBlocker>

#include <algorithm>

namespace
{
constexpr int kBands = 11;

/// Every second octave is white; the others run from one colour to another.
QColor bandColour(int band)
{
    if (band % 2 == 1)
        return Qt::white;
    const QColor top = ColorTable::getQColor(ColorTable::NoteComboHigh);
    const QColor bottom = ColorTable::getQColor(ColorTable::NoteComboLow);
    // Band 0 has the pure top colour, band 4 is 4/11 of the way down, and band 10, the last, stops
    // at 10/11.
    const double part = static_cast<double>(band) / kBands;
    const auto mix = [part](double from, double to) { return from + (to - from) * part; };
    return QColor::fromRgbF(mix(top.redF(), bottom.redF()), mix(top.greenF(), bottom.greenF()),
                            mix(top.blueF(), bottom.blueF()));
}
} // namespace

void fillNoteCombo(QComboBox *combo, int position)
{
    const QSignalBlocker blocker(combo);
    const FrequencyConverter &notes = FrequencyConverter::instance();
    QFont bold = combo->font();
    bold.setBold(true);
    combo->clear();
    int band = 0;
    for (const int semitone : notes.noteList) {
        const int index = combo->count();
        combo->addItem(QString::fromStdString(notes.writtenName(semitone)));
        // Notes below the last band keep its colour.
        const QColor background = bandColour(std::min(band, kBands - 1));
        combo->setItemData(index, background, Qt::BackgroundRole);
        // The text colour of a dark desktop could not be read.
        combo->setItemData(index, QColor(qGray(background.rgb()) < 128 ? Qt::white : Qt::black), Qt::ForegroundRole);
        // The list descends, so a multiple of 12 is the lowest note of its octave: it still gets
        // the octave's colour, and the next row starts a new band.
        if (semitone % 12 == 0) {
            combo->setItemData(index, bold, Qt::FontRole);
            ++band;
        }
    }
    combo->setCurrentIndex(std::max(0, position));
}

void selectNote(QComboBox *combo, double frequency)
{
    const QSignalBlocker blocker(combo);
    combo->setCurrentIndex(std::max(0, FrequencyConverter::instance().noteListPosition(frequency)));
}

double noteFrequency(int position)
{
    const FrequencyConverter &notes = FrequencyConverter::instance();
    const int last = static_cast<int>(notes.noteList.size()) - 1;
    // Two steps: the row gives a semitone, which is the index of the frequency. Row -1, a combo
    // without selection, counts as the first; the list must not be empty.
    const int semitone = notes.noteList[static_cast<std::size_t>(std::clamp(position, 0, last))];
    return notes.semitoneFrequencies[static_cast<std::size_t>(semitone)];
}
