/*
 * Checks which MIDI messages the two players send when their set of tones changes, and how cents
 * turn into pitch bends, without any sound. A player gets the whole set of tones at each
 * setTones() and tells a recording device what differs from the set before. Taking the messages
 * also empties the record, so each comparison covers just the calls since the last one, and the
 * order of the steps within a test matters.
 */
#include "midi/MidiOutDevice.h"
#include "midi/MidiTonePlayer2.h"
#include "midi/PianoMidiPlayer.h"
#include "midi/TuningOffset.h"

#include <QtTest>

namespace
{
/// Writes down what it is told: "on 0 60", "bend 1 801", …
class Device : public MidiOutDevice
{
public:
    void programChange(int channel, int program) override { add("program", channel, program); }
    void noteOn(int channel, int note, int) override { add("on", channel, note); }
    void noteOff(int channel, int note) override { add("off", channel, note); }
    void allNotesOff(int channel) override { add("all off", channel, 0); }
    void pitchBend(int channel, int value) override { add("bend", channel, value); }

    // Leaves an empty list behind, ready for the next step of the test.
    QStringList take() { return std::exchange(m_messages, {}); }

private:
    void add(const char *what, int channel, int value)
    {
        m_messages += QStringLiteral("%1 %2 %3").arg(what).arg(channel).arg(value);
    }
    QStringList m_messages;
};

// The id tells tones apart from one setTones() to the next, and the semitone decides the note: 48
// becomes MIDI note 60.
TonePlayer::Tone tone(int id, int semitone, float cents = 0)
{
    TonePlayer::Tone result;
    result.init(id, semitone, 0, 0.0f, cents);
    return result;
}
} // namespace

class TonePlayersTest : public QObject
{
    Q_OBJECT

private slots:
    void pianoPlaysWhatChanges();
    void pianoEndsTheNoteThatItBegan();
    void everyToneHasItsChannel();
    void detune_data();
    void detune();
    void tuningOffset_data();
    void tuningOffset();
};

void TonePlayersTest::pianoPlaysWhatChanges()
{
    Device device;
    PianoMidiPlayer player;
    player.setTones({tone(1, 48)}); // no device: nothing happens
    player.setDevice(&device);
    player.setTones({tone(1, 48), tone(3, 50)});
    QCOMPARE(device.take(), (QStringList{"on 0 60", "on 0 62"}));
    // Tone 3 is in both sets and must sound on without a message; the old note ends before the new
    // one begins.
    player.setTones({tone(2, 49), tone(3, 50)});
    QCOMPARE(device.take(), (QStringList{"off 0 60", "on 0 61"}));
    player.setTones({});
    QCOMPARE(device.take(), (QStringList{"off 0 61", "off 0 62"}));
}

void TonePlayersTest::pianoEndsTheNoteThatItBegan()
{
    // The concert pitch changes while a key is held.
    Device device;
    PianoMidiPlayer player(&device);
    player.setTones({tone(1, 48)});
    // Tone 1 began as note 60 and must end as 60, though the new offset would now make it 59. Tone
    // 2 starts after the change, at 50 + 12 - 1 = 61.
    player.setTuningOffset(-1);
    player.setTones({tone(1, 48), tone(2, 50)});
    player.setTones({});
    QCOMPARE(device.take(), (QStringList{"on 0 60", "on 0 61", "off 0 60", "off 0 61"}));
}

void TonePlayersTest::everyToneHasItsChannel()
{
    Device device;
    MidiTonePlayer2 player(&device);
    TonePlayer::ToneGroup group;
    // One tone more than there are channels: of 16, channel 0 is left to the piano and 9 to
    // percussion. Ids 0 to 7 get channels 1 to 8, ids 8 to 13 get 10 to 15, and id 14 has to wait.
    for (int id = 0; id < 15; ++id)
        group.push_back(tone(id, 40 + id));
    player.setTones(group);
    const QStringList channels = device.take().filter("on ");
    QCOMPARE(channels.size(), 14); // no percussion, no piano channel
    QCOMPARE(channels[0], QString("on 1 52"));
    QCOMPARE(channels[8], QString("on 10 60"));

    // This frees channel 4 and then 15. The waiting tone, 40 + 14 + 12 = 66, takes the latter.
    group.removeTone(3);
    group.removeTone(13);
    player.setTones(group);
    QVERIFY(device.take().contains("on 15 66")); // the channel that became free last, for the waiting tone

    player.stopAllTones(true);
    QCOMPARE(device.take().size(), 15);
    // A full bend is 200 cents, so 19.55 cents come to about 801. The bend goes out before the
    // note, which thus starts at its right pitch.
    player.setTones({tone(1, 48, 19.55f)});
    QCOMPARE(device.take(), (QStringList{"bend 1 801", "on 1 60"}));
    // The same note with other cents is bent while it sounds and does not start again.
    player.setTones({tone(1, 48, -100)});
    QCOMPARE(device.take(), QStringList{"bend 1 -4095"});
    player.setTones({tone(1, 47)});
    QCOMPARE(device.take(), (QStringList{"off 1 60", "bend 1 0", "on 1 59"}));
}

void TonePlayersTest::detune_data()
{
    QTest::addColumn<float>("cents");
    QTest::addColumn<int>("bend");
    // The expected values fit a scale of 8191 for 200 cents, the largest step upwards in 14 bits.
    // 100 cents are then 4095.5, and with halves rounded upwards this gives 4096 above but -4095
    // below.
    QTest::newRow("half") << 100.0f << 4096;
    QTest::newRow("half down") << -100.0f << -4095;
    QTest::newRow("full") << 200.0f << 8191;
    QTest::newRow("full down") << -200.0f << -8191;
}

void TonePlayersTest::detune()
{
    QFETCH(float, cents);
    QFETCH(int, bend);
    Device device;
    device.setDetune(0, cents);
    QCOMPARE(device.take(), QStringList{QStringLiteral("bend 0 %1").arg(bend)});
}

void TonePlayersTest::tuningOffset_data()
{
    QTest::addColumn<double>("concertPitch");
    QTest::addColumn<int>("semitones");
    QTest::addColumn<double>("cents");
    QTest::newRow("standard") << 440.0 << 0 << 0.0;
    QTest::newRow("orchestra") << 442.0 << 0 << 7.85;
    // 415 Hz is 101.27 cents below 440, so the nearest semitone is -1 and -1.27 cents remain.
    QTest::newRow("baroque") << 415.0 << -1 << -1.27;
}

void TonePlayersTest::tuningOffset()
{
    QFETCH(double, concertPitch);
    QFETCH(double, cents);
    const TuningOffset offset(concertPitch, 440.0);
    QTEST(offset.semitones, "semitones");
    QVERIFY(std::abs(offset.cents - cents) < 0.01);
}

QTEST_APPLESS_MAIN(TonePlayersTest)
#include "TonePlayersTest.moc"
