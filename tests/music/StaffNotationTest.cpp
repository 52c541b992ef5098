/*
 * Checks how pitches become written notes: their place on the staff, accidental, ledger lines and
 * stem, and how simultaneous notes are grouped into chords. Names from the data tables become
 * semitone numbers through the shared FrequencyConverter, go into write(), and the returned chords
 * are compared with the row. Steps count letter names, seven to the octave.
 */
#include "music/StaffNotation.h"

#include "notes/FrequencyConverter.h"

#include <QtTest>

using namespace StaffNotation;

class StaffNotationTest : public QObject
{
    Q_OBJECT

private slots:
    void placesNotes_data();
    void placesNotes();
    void writesChords_data();
    void writesChords();
};

namespace
{
// Takes the semitone nearest to the named frequency. frequencyOfName() gives 0 for a flat spelling
// such as "Bb4", which would come out here as semitone 0 without an error, so the rows have to say
// "A#4".
int semitone(const char *name)
{
    const FrequencyConverter &notes = FrequencyConverter::standardInstance();
    return notes.semitoneIndex(notes.frequencyOfName(name));
}
} // namespace

void StaffNotationTest::placesNotes_data()
{
    QTest::addColumn<QByteArray>("name");
    QTest::addColumn<bool>("sharps");
    QTest::addColumn<int>("step"); // 28 is middle C
    QTest::addColumn<int>("accidental");
    QTest::addColumn<int>("ledgerLines");
    QTest::addColumn<bool>("stemUp");
    QTest::newRow("middle C on its line") << QByteArray("C4") << true << 28 << int(None) << 1 << true;
    QTest::newRow("below the treble staff") << QByteArray("D4") << true << 29 << int(None) << 0 << true;
    QTest::newRow("above the bass staff") << QByteArray("B3") << true << 27 << int(None) << 0 << false;
    QTest::newRow("middle line") << QByteArray("B4") << true << 34 << int(None) << 0 << false;
    QTest::newRow("sharp") << QByteArray("A#4") << true << 33 << int(Sharp) << 0 << true;
    // The same key as in the row above, now written as B: step 34 is the middle line, so the stem
    // turns down as well.
    QTest::newRow("flat") << QByteArray("A#4") << false << 34 << int(Flat) << 0 << false;
    // The lowest line of the bass staff is G2, step 18. D2 at 15 hangs under the ledger line at
    // 16, while C2 at 14 needs a second one.
    QTest::newRow("low bass") << QByteArray("D2") << true << 15 << int(None) << 1 << true;
    QTest::newRow("lowest C of a bass") << QByteArray("C2") << true << 14 << int(None) << 2 << true;
    QTest::newRow("soprano's high C") << QByteArray("C6") << true << 42 << int(None) << 2 << false;
}

void StaffNotationTest::placesNotes()
{
    QFETCH(QByteArray, name);
    QFETCH(bool, sharps);
    const std::vector<Chord> chords = write({semitone(name)}, sharps);
    QCOMPARE(chords.size(), std::size_t(1));
    const Note &note = chords[0].notes.at(0);
    QTEST(note.step, "step");
    QTEST(int(note.accidental), "accidental");
    QTEST(int(note.ledgerSteps.size()), "ledgerLines");
    QTEST(chords[0].stemUp, "stemUp");
    // An octave, but at least to the middle line
    const int middle = note.step >= 28 ? 34 : 22;
    // For C2, step 14, an octave up ends at 21, short of the middle line, so the stem goes on to
    // 22. C4 reaches 35, past 34, and keeps its octave.
    const double octave = note.step + (chords[0].stemUp ? 7 : -7);
    QCOMPARE(chords[0].stemTo, chords[0].stemUp ? std::max<double>(octave, middle) : std::min<double>(octave, middle));
}

void StaffNotationTest::writesChords_data()
{
    QTest::addColumn<QByteArrayList>("names");
    QTest::addColumn<QByteArrayList>("displaced");
    QTest::addColumn<int>("chordCount");
    QTest::newRow("third") << QByteArrayList{"F4", "A4"} << QByteArrayList{} << 1;
    // Of two neighbours the upper one stands at the right: beyond an upward stem, before a downward one.
    QTest::newRow("second, stem up") << QByteArrayList{"F4", "G4"} << QByteArrayList{"G4"} << 1;
    QTest::newRow("second, stem down") << QByteArrayList{"D5", "E5"} << QByteArrayList{"D5"} << 1;
    QTest::newRow("cluster") << QByteArrayList{"E4", "F4", "G4"} << QByteArrayList{"F4"} << 1;
    // Neighbours again, but they fall on different staves and so into separate chords, where
    // neither is in the other's way.
    QTest::newRow("both staves") << QByteArrayList{"B3", "C4"} << QByteArrayList{} << 2;
}

void StaffNotationTest::writesChords()
{
    QFETCH(QByteArrayList, names);
    QFETCH(QByteArrayList, displaced);
    std::vector<int> semitones;
    for (const QByteArray &name : names)
        semitones.push_back(semitone(name));
    const std::vector<Chord> chords = write(semitones, true);
    QTEST(int(chords.size()), "chordCount");
    for (const Chord &chord : chords) {
        for (const Note &note : chord.notes) {
            const std::string name = FrequencyConverter::standardInstance().sharpNames[std::size_t(note.semitone)];
            QCOMPARE(note.isDisplaced, displaced.contains(QByteArray::fromStdString(name)));
        }
    }
}

QTEST_APPLESS_MAIN(StaffNotationTest)
#include "StaffNotationTest.moc"
