/*
 * Checks the conversion between frequencies, semitone numbers, note names, chooser lists and piano
 * key positions. Semitones count from C0 as 0, which puts A4 at 57 and the upper end at 156. Names
 * and frequencies come from tables that depend on the concert pitch and the notation, so a test
 * that changes the notation through its setter rebuilds them before reading names. Tests content
 * with 440 Hz share the standard instance; those that change settings make their own converter.
 */
#include "notes/FrequencyConverter.h"

#include "notes/LinLogConverter.h"

#include <QtTest>

class FrequencyConverterTest : public QObject
{
    Q_OBJECT

private slots:
    void namesNotes_data();
    void namesNotes();
    void findsNearestSemitone_data();
    void findsNearestSemitone();
    void followsConcertPitch();
    void writesDeviation();
    void listsNotesForChoosers();
    void laysKeysOnAnAxis();
    void refusesBadSettings();
    void survivesStorage();
};

void FrequencyConverterTest::namesNotes_data()
{
    QTest::addColumn<int>("notation");
    QTest::addColumn<int>("semitone");
    QTest::addColumn<QString>("sharp");
    QTest::addColumn<QString>("flat");
    QTest::newRow("scientific C0") << 1 << 0 << "C0"
                                   << "C0";
    QTest::newRow("scientific A4") << 1 << 57 << "A4"
                                   << "A4";
    QTest::newRow("scientific A#4") << 1 << 58 << "A#4"
                                    << "Bb4";
    // Helmholtz octaves are numbered outwards from the unnumbered C and c: semitones 0, 12, 24, 36
    // and 48 begin the octaves of C2, C1, C, c and c1.
    QTest::newRow("Helmholtz C2") << 0 << 0 << "C2"
                                  << "C2";
    QTest::newRow("Helmholtz C1") << 0 << 12 << "C1"
                                  << "C1";
    QTest::newRow("Helmholtz C") << 0 << 24 << "C"
                                 << "C";
    QTest::newRow("Helmholtz c") << 0 << 36 << "c"
                                 << "c";
    QTest::newRow("Helmholtz es") << 0 << 39 << "dis"
                                  << "es";
    // In German naming a plain b is the flattened note, so the flat name carries no accidental
    // sign at all.
    QTest::newRow("Helmholtz b") << 0 << 58 << "ais1"
                                 << "b1";
    QTest::newRow("Helmholtz a1") << 0 << 57 << "a1"
                                  << "a1";
    QTest::newRow("Helmholtz c10") << 0 << 156 << "c10"
                                   << "c10";
    // Piano numbers are the semitone less 8: 9 gives key 1, 57 gives 49 and 96 gives 88. Semitone
    // 8 lies below the first key and gets a name without a number.
    QTest::newRow("piano below the keys") << 2 << 8 << "G#"
                                          << "Ab";
    QTest::newRow("piano A1") << 2 << 9 << "A1"
                              << "A1";
    QTest::newRow("piano A49") << 2 << 57 << "A49"
                               << "A49";
    QTest::newRow("piano C88") << 2 << 96 << "C88"
                               << "C88";
}

void FrequencyConverterTest::namesNotes()
{
    QFETCH(int, notation);
    QFETCH(int, semitone);
    FrequencyConverter notes(440.0);
    notes.setNotation(notation);
    notes.rebuildTables();
    QTEST(QString::fromStdString(notes.noteName(semitone)), "sharp");
    // Switched without another rebuild, so noteName() has to heed the flag at the time of the
    // call.
    notes.useSharpAccidental = false;
    QTEST(QString::fromStdString(notes.noteName(semitone)), "flat");
    // As musicians write it; a letter stays one.
    const QString written = QString::fromStdString(notes.writtenName(semitone));
    // The search starts at the second character, because a leading b is the note's letter: "Bb4"
    // must show a flat sign, Helmholtz "b1" must not.
    QCOMPARE(written.contains(QString::fromUtf8("♭")), notes.noteName(semitone).find('b', 1) != std::string::npos);
    QCOMPARE(written.left(1), QString::fromStdString(notes.noteName(semitone)).left(1));
}

void FrequencyConverterTest::findsNearestSemitone_data()
{
    QTest::addColumn<double>("frequency");
    QTest::addColumn<int>("semitone");
    QTest::addColumn<int>("whiteKey");
    QTest::newRow("a1") << 440.0 << 57 << 57;
    QTest::newRow("sharp a1") << 445.0 << 57 << 57;
    // 466.16 is slightly less than the exact 466.1638 of A#4, which tips the choice between the
    // white keys A4 and B4 downwards.
    QTest::newRow("black key, nearer below") << 466.16 << 58 << 57;
    // 475 Hz is about 32 cents above A#4, which is still the nearest semitone. Among white keys B4
    // is some 68 cents away and A4 some 132, so 59 wins.
    QTest::newRow("black key, nearer above") << 475.0 << 58 << 59;
    QTest::newRow("zero") << 0.0 << 0 << 0;
    QTest::newRow("negative") << -5.0 << 0 << 0;
    // Frequencies beyond the table are held at its last semitone, just as zero and negative ones
    // are held at the first.
    QTest::newRow("too high") << 1e6 << 156 << 156;
    QTest::newRow("infinite") << std::numeric_limits<double>::infinity() << 156 << 156;
}

void FrequencyConverterTest::findsNearestSemitone()
{
    QFETCH(double, frequency);
    const FrequencyConverter &notes = FrequencyConverter::standardInstance();
    QTEST(notes.semitoneIndex(frequency), "semitone");
    QTEST(notes.semitoneIndex(frequency, true), "whiteKey");
}

void FrequencyConverterTest::followsConcertPitch()
{
    const FrequencyConverter notes(442.0);
    QVERIFY(std::abs(notes.temperedFrequency(445.0) - 442.0) < 1e-9);
    // A3 is 221 Hz at this pitch. 230 Hz lies about 69 cents above it, so it goes up to A#3, 221 *
    // 2^(1/12).
    QVERIFY(std::abs(notes.temperedFrequency(230.0) - 234.1413) < 1e-3);
    QVERIFY(std::abs(notes.centsFromBase(442.0) - 5700.0) < 1e-6);
    QVERIFY(std::abs(FrequencyConverter(440.0).baseFrequency - 16.3516) < 1e-4);
}

void FrequencyConverterTest::writesDeviation()
{
    const FrequencyConverter &notes = FrequencyConverter::standardInstance();
    char label[32];
    notes.noteLabel(441.0, label, sizeof label);
    // 441 Hz is 3.9 cents sharp. The number is rounded and padded to two places, which keeps the
    // labels equally long for one and two digits.
    QCOMPARE(label, "A4+ 4ct ");
    notes.noteLabel(435.0, label, sizeof label);
    QCOMPARE(label, "A4-20ct ");
    notes.noteLabel(0.0, label, sizeof label);
    QCOMPARE(label, "C0+ 0ct ");
    QVERIFY(std::abs(notes.frequencyOfName("A#4") - 466.1638) < 1e-3);
    // A name that is not found gives 0, and flat spellings are not looked up.
    QCOMPARE(notes.frequencyOfName("Bb4"), 0.0);
}

void FrequencyConverterTest::listsNotesForChoosers()
{
    const FrequencyConverter &notes = FrequencyConverter::standardInstance();
    QCOMPARE(notes.noteListPosition(440.0), 63);
    // Unlike semitoneIndex(), which holds 1e6 Hz at 156, the list positions answer -1 for a note
    // that is not in the list. Check for it before using the result as an index.
    QCOMPARE(notes.noteListPosition(1e6), -1);
    QCOMPARE(notes.noteList[63], 57);
    QCOMPARE(static_cast<int>(notes.whiteKeyList.size()), 71);
    QCOMPARE(notes.whiteKeyList[notes.whiteKeyListPosition(440.0)], 57);
    QCOMPARE(notes.whiteKeyListPosition(1e6), -1);
}

void FrequencyConverterTest::laysKeysOnAnAxis()
{
    const FrequencyConverter &notes = FrequencyConverter::standardInstance();
    // A4 is the fifth octave's key from 18 to 22 of 28 units.
    QCOMPARE(notes.keyboardUnits[57], 4 * 28 + 19);
    LinLogConverter scale;
    scale.setRange(notes.unitFrequency(0), notes.unitFrequency(280), false);
    // 280 units are ten octaves of 28, so 2800 steps give 10 to a unit: unit 131 lands on 1310, or
    // on 2800 - 1310 = 1490 when flipped, and 280 steps make one octave.
    scale.setSteps(2800);
    QCOMPARE(notes.keyboardUnitPixel(131, scale), 1310);
    QCOMPARE(notes.keyboardUnitPixelFlipped(131, scale), 1490);
    QVERIFY(std::abs(notes.keyboardUnitCoordinate(28, scale) - 280.0) < 1e-6);
    QVERIFY(std::abs(notes.centsOfSteps(280, scale) - 1200.0) < 1e-6);
}

void FrequencyConverterTest::refusesBadSettings()
{
    FrequencyConverter notes(440.0);
    for (const char *pitch : {"nan", "0", "-3", "inf", ""}) {
        const std::string text = std::string("<Freq a1Freq=\"") + pitch + "\" notation=\"7\"/>";
        // Loading still succeeds: an unusable value is passed over by itself and the setting keeps
        // what it had, here 440 Hz and notation 1.
        QVERIFY(notes.loadFromString(text.c_str()));
        QCOMPARE(notes.a1Freq, 440.0);
        QCOMPARE(notes.notation, 1);
    }
}

void FrequencyConverterTest::survivesStorage()
{
    FrequencyConverter saved(432.5);
    saved.notation = 2;
    saved.useSharpAccidental = false;
    std::string text;
    saved.saveToString(text);
    FrequencyConverter loaded(440.0);
    QVERIFY(loaded.loadFromString(text.c_str()));
    // Key 50 is semitone 58 less 8. Name and frequency are right without a call to
    // rebuildTables(), so loading has to refresh the tables itself.
    QCOMPARE(loaded.noteName(58), std::string("Bb50"));
    QCOMPARE(loaded.semitoneFrequencies[57], 432.5);
}

QTEST_APPLESS_MAIN(FrequencyConverterTest)
#include "FrequencyConverterTest.moc"
