/*
 * Checks how tones travel from keys, views and documents to the players of their tone groups. A
 * ToneDispatcher merges tones that are held down with those selected in its current owner, hands
 * the result to the group's player, and tells the views about changes. The Player and View doubles
 * record what reaches them, so the tests compare plain lists of ids. Selected tones need an owner
 * and sound after activate(), whereas held tones sound at once.
 */
#include "notes/ToneDispatcher.h"
#include "notes/FrequencyConverter.h"
#include "notes/MidiInputSource.h"
#include "notes/ToneSelectionOwner.h"

#include <QtTest>

namespace
{
// Id and semitone get the same number, so the id lists below can also be read as keys.
TonePlayer::Tone tone(int id)
{
    TonePlayer::Tone result;
    result.setNote(id, id);
    return result;
}

QVector<int> idsOf(const TonePlayer::ToneGroup &group)
{
    QVector<int> ids;
    for (const TonePlayer::Tone &tone : group)
        ids += tone.id;
    return ids;
}

// setTones() delivers the complete group and replaces the list, while strikes are collected. A
// test can thus tell a repeated note from a changed chord.
struct Player : TonePlayer {
    void setTones(const ToneGroup &group) override { sounding = idsOf(group); }
    void stopAllTones(bool) override { sounding.clear(); }
    void retriggerTone(const Tone &tone) override { struck += tone.id; }
    QVector<int> sounding;
    QVector<int> struck;
};

struct View : MidiInputSource {
    using MidiInputSource::MidiInputSource;
    void onToneSelectionChanged(ToneSelectionOwner *, int group) override { heard += group; }
    QVector<int> heard;
};
} // namespace

class ToneDispatcherTest : public QObject
{
    Q_OBJECT

private slots:
    void tonesFromFrequencies_data();
    void tonesFromFrequencies();
    void addsRemovesAndStrikes();
    void playsTheOwnersSelection();
    void selectedKeysFollowTheConcertPitch();
    void exclusiveSelectionEndsTheOldTones();
    void viewsMayOutliveTheDispatcher();
};

void ToneDispatcherTest::tonesFromFrequencies_data()
{
    QTest::addColumn<float>("frequency");
    QTest::addColumn<int>("semitone");
    QTest::addColumn<int>("bend");
    QTest::newRow("a1") << 440.0f << 57 << 0;
    // 4096 bend units make a semitone: 445 Hz is 19.56 cents above A4, and 19.56 * 40.96 is 801.
    QTest::newRow("sharp") << 445.0f << 57 << 801;
    QTest::newRow("flat") << 435.0f << 57 << -810;
    QTest::newRow("no sound") << 0.0f << 0 << 0;
}

void ToneDispatcherTest::tonesFromFrequencies()
{
    QFETCH(float, frequency);
    QFETCH(int, bend);
    TonePlayer::Tone result;
    result.setFrequency(3, frequency);
    QCOMPARE(result.id, 3);
    QTEST(int(result.semitoneIndex), "semitone");
    // Leaves room for rounding and for the frequency being a float.
    QVERIFY(std::abs(result.pitchBend - bend) <= 2);
}

void ToneDispatcherTest::addsRemovesAndStrikes()
{
    ToneDispatcher dispatcher;
    Player player;
    dispatcher.setPlayer(0, &player);
    View sender(&dispatcher, nullptr);
    View other(&dispatcher, nullptr);
    dispatcher.addTone(&sender, 0, tone(60), true);
    dispatcher.addTone(&sender, 0, tone(50), true);
    // The group is kept in order of id, not in the order of adding.
    QCOMPARE(player.sounding, (QVector<int>{50, 60}));
    // The sender of a change is not told about it, which spares it from reacting to its own input.
    QCOMPARE(sender.heard, QVector<int>());
    QCOMPARE(other.heard, (QVector<int>{0, 0}));

    // Adding a tone that already sounds strikes it again. The group stays the same, so the other
    // view hears nothing new.
    dispatcher.addTone(&sender, 0, tone(60), true);
    QCOMPARE(player.struck, QVector<int>{60});
    QCOMPARE(other.heard.size(), 2);

    // With false the tone is entered, but neither player nor views learn of it yet. The next
    // change passed on with true brings it along, hence 70 in the list after 50 is removed.
    dispatcher.addTone(nullptr, 0, tone(70), false);
    QCOMPARE(player.sounding.size(), 2);
    dispatcher.removeTone(&sender, 0, tone(50), true);
    QCOMPARE(player.sounding, (QVector<int>{60, 70}));
    dispatcher.clearGroup(0, true);
    QCOMPARE(player.sounding, QVector<int>());
    // Clearing is reported as kAllGroups even though one group was named. It is also the first
    // thing this sender hears, as its own changes and the silent one were left out.
    QCOMPARE(sender.heard, QVector<int>{ToneDispatcher::kAllGroups});
}

void ToneDispatcherTest::playsTheOwnersSelection()
{
    ToneDispatcher dispatcher;
    Player player;
    dispatcher.setPlayer(1, &player);
    ToneSelectionOwner document;
    ToneSelectionOwner otherDocument;
    // Makes the document the dispatcher's owner; the selections below go to it.
    QVERIFY(document.updateToneSelection(&dispatcher));
    dispatcher.setTone(nullptr, 1, tone(40), true, false);
    QCOMPARE(player.sounding, QVector<int>()); // selected, not played yet
    dispatcher.activate();
    QCOMPARE(player.sounding, QVector<int>{40});
    // Tones are handed out for the current owner; another document gets an empty group.
    QVERIFY(dispatcher.tonesOf(&otherDocument, 1).empty());

    // The MIDI keyboard lets a key go that the document has selected.
    dispatcher.removeTone(nullptr, 1, tone(40), true);
    // A tone may be both held and selected. Letting go ends the held part, and it sounds until the
    // selection drops it too.
    QCOMPARE(player.sounding, QVector<int>{40});
    dispatcher.setTone(nullptr, 1, tone(40), false, false);
    QCOMPARE(player.sounding, QVector<int>());

    dispatcher.setTone(nullptr, 1, tone(41), true, false);
    dispatcher.setOwner(&otherDocument); // without tones: one to sing in
    dispatcher.setGroupTones(nullptr, 1, &otherDocument);
    // Changing to an owner without tones does not cut off what is sounding.
    QCOMPARE(player.sounding, QVector<int>{41});
    // Written straight into the document, past the dispatcher, so setOwner() has to be called
    // again to pick the change up.
    otherDocument.toneGroups[1].insertTone(tone(42));
    dispatcher.setOwner(&otherDocument);
    QCOMPARE(player.sounding, QVector<int>{42});
    otherDocument.toneGroups[1].clear(); // as by an undo
    dispatcher.setOwner(&otherDocument);
    // The owner is the same as before, so this time its empty group does end the tone.
    QCOMPARE(player.sounding, QVector<int>());
    dispatcher.silenceAll(true);
    dispatcher.releaseOwner(&otherDocument);
    dispatcher.setTone(nullptr, 1, tone(41), true, true); // nobody to select for
    QVERIFY(!dispatcher.isActive());
}

void ToneDispatcherTest::selectedKeysFollowTheConcertPitch()
{
    ToneDispatcher dispatcher;
    ToneSelectionOwner document;
    QVERIFY(document.updateToneSelection(&dispatcher));
    dispatcher.setTone(nullptr, ToneDispatcher::KeyboardTones, tone(FrequencyConverter::kConcertA), true, false);
    FrequencyConverter &notes = FrequencyConverter::instance();
    notes.a1Freq = 415;
    notes.rebuildTables();
    dispatcher.activate();
    // Reset before the comparison, because a failing QCOMPARE leaves the function at once and the
    // shared converter would stay at 415 Hz for the tests after it. The tone still has to show
    // 415, the pitch in force when it was activated.
    notes.a1Freq = 440;
    notes.rebuildTables();
    QCOMPARE(dispatcher.tonesOf(&document, ToneDispatcher::KeyboardTones).front().frequency, 415.0f);
}

void ToneDispatcherTest::exclusiveSelectionEndsTheOldTones()
{
    ToneDispatcher dispatcher;
    Player keyboard;
    Player sliders;
    dispatcher.setPlayer(0, &keyboard);
    dispatcher.setPlayer(1, &sliders);
    ToneSelectionOwner document;
    dispatcher.setOwner(&document);
    dispatcher.activate();
    dispatcher.setTone(nullptr, 0, tone(40), true, false);
    dispatcher.setTone(nullptr, 1, tone(41), true, false);
    dispatcher.addTone(nullptr, 0, tone(60), true); // a held MIDI key
    // The last argument makes the selection exclusive across groups: 40 and also 41 in the other
    // group end. The held key 60 is no selection and goes on sounding beside 45.
    dispatcher.setTone(nullptr, 0, tone(45), true, true);
    QCOMPARE(keyboard.sounding, (QVector<int>{45, 60}));
    QCOMPARE(sliders.sounding, QVector<int>());
}

void ToneDispatcherTest::viewsMayOutliveTheDispatcher()
{
    auto dispatcher = std::make_unique<ToneDispatcher>();
    const View view(dispatcher.get(), nullptr);
    dispatcher.reset();
    // The dispatcher has to detach its views as it goes; a view left with the old pointer would
    // use it after the object is gone.
    QVERIFY(!view.toneDispatcher());
}

// Runs without an application object, so the tests cannot count on an event loop. The moc file is
// included below because the Q_OBJECT class is defined in this source file.
QTEST_APPLESS_MAIN(ToneDispatcherTest)
#include "ToneDispatcherTest.moc"
