/*
 * Runs edit commands on a document without windows and checks sound, notes, selection and undo
 * history after each run, undo and redo. Commands go through EditTestDocument::run, which hands
 * them to the history and returns false when they fail or are cancelled. Notes are kept by the
 * sliders in seconds but compared in frames, so helpers convert in both directions. Failures are
 * provoked from outside: by a limit on file size, by a sound file cut short, or by a progress
 * listener that cancels after a given number of reports. A failed command has to leave sound and
 * history as they were.
 */
#include "edit/ClipboardManager.h"
#include "edit/EditTestDocument.h"
#include "edit/GeneratedSoundCommand.h"
#include "edit/InsertCommands.h"
#include "edit/RemoveCommands.h"
#include "edit/TransformCommands.h"
#include "recording/RecorderBase.h"
#include "support/FileSizeLimit.h"
#include "tones/FormantPlayerBase.h"
#include "tones/GeneratedSoundSource.h"
#include "tones/ToneGeneratorFactory.h"

#include <QTest>

#include <cmath>
#include <filesystem>

using namespace FileManagerCommands;

namespace
{

using Ranges = std::vector<FrameRange>;

/// The notes in frames.
Ranges notes(EditTestDocument &document)
{
    // Rounds instead of truncating, because a frame turned into seconds and back can end up
    // slightly below the whole number, and 1500 would become 1499.
    Ranges ranges;
    for (const SliderRecord &slider : document.sliderData.notes())
        ranges.emplace_back(static_cast<int>(std::lround(slider.rangeBegin / document.secondsPerFrame())),
                            static_cast<int>(std::lround(slider.rangeEnd / document.secondsPerFrame())));
    return ranges;
}

void setNotes(EditTestDocument &document, const Ranges &ranges)
{
    // The reverse of notes(): frames are multiplied by the length of a frame to get seconds.
    document.sliderData.setTemporal(true);
    for (const FrameRange &range : ranges)
        document.sliderData.insertSlider(2, range.start * document.secondsPerFrame(),
                                         range.end * document.secondsPerFrame(), 220);
}

/// Puts the notes aside, and two other sliders on the screen.
void fixSliders(EditTestDocument &document)
{
    // notes() still returns the notes that were put aside, while numSliders() then counts the two
    // on the screen.
    document.sliderData.setTemporal(false);
    document.sliderData.setNumSliders(2);
}

// The largest absolute value of one channel from start up to but not including end, or 0 for an
// empty range. Values are interleaved: frame 5000 of channel 1 in stereo is at index 5000 * 2 + 1
// = 10001.
float peak(const std::vector<float> &samples, int start, int end, int channels = 1, int channel = 0)
{
    float result = 0;
    for (int frame = start; frame < end; ++frame)
        result = std::max(result, std::abs(samples[static_cast<std::size_t>(frame * channels + channel)]));
    return result;
}

/// Blocks of 1000 frames, twice as loud as they should be; the value tells the run.
struct TestSound : GeneratedSoundSource {
    TestSound(int blockCount, float value)
        : blocks(blockCount)
        , level(value)
    {
    }
    void renderBlock(std::vector<float> &samples, WaveViewLoadListener *) override
    {
        // The count is compared before it is lowered: with three blocks, three calls give 1000
        // values each and later calls an empty vector. The values are doubled so that a caller who
        // forgets normalizationGain() is noticed; 2 * level * 0.5 is level again.
        samples.assign(blocks-- > 0 ? 1000 : 0, 2 * level);
    }
    float normalizationGain() const override { return 0.5f; }

    int blocks;
    float level;
};

// Supplies sounds whose level tells how often one was asked for: 0.125 for the first run, 0.25 for
// the second. Players and recorders are not needed by these tests.
struct TestSounds : ToneGeneratorFactory {
    std::unique_ptr<FormantPlayerBase> createPlayer(DeviceOptionsManager &, const Options::ToneGeneratorOptions &,
                                                    bool) override
    {
        return nullptr;
    }
    std::unique_ptr<RecorderBase> createRecorder(DeviceOptionsManager &) override { return nullptr; }
    std::unique_ptr<GeneratedSoundSource> createSound(const Options::ToneGeneratorOptions &, int) override
    {
        return std::make_unique<TestSound>(blocks, 0.125f * static_cast<float>(++runs));
    }

    // Copied into each new sound, so a change applies from the next createSound() on.
    int blocks = 3;
    int runs = 0;
};

} // namespace

// Needed to use Ranges as a column of test data. The macro has to stand outside all namespaces.
Q_DECLARE_METATYPE(Ranges)

class EditCommandsTest : public QObject
{
    Q_OBJECT

private slots:
    void notesFollowTheSound_data();
    void notesFollowTheSound();
    void copiedNotesArePasted_data();
    void copiedNotesArePasted();
    void copiesTheSameSoundOnce();
    void copyTravelsToAnotherDocument();
    void filterChangesEveryChannel();
    void filteredRangeJoinsWithoutClick();
    void failedFilterStaysSwitchedOn();
    void unreadableSoundIsNotReplaced();
    void takeIsInTheDocumentAlready();
    void lastTakeIsFoundBehindLaterEdits();
    void generatedSoundFillsItsRange();
    void cancelLeavesSoundAndHistory();
};

void EditCommandsTest::notesFollowTheSound_data()
{
    QTest::addColumn<int>("edit"); // 0 delete, 1 crop, 2 silence
    QTest::addColumn<FrameRange>("range");
    QTest::addColumn<Ranges>("before");
    QTest::addColumn<Ranges>("after");
    QTest::addColumn<bool>("fixed");
    const Ranges three{{500, 1500}, {1700, 1800}, {2500, 3000}};
    // Adds each case twice, with the notes on the screen and with other sliders shown instead,
    // since the notes have to follow the sound either way.
    const auto row = [](const char *name, int edit, FrameRange range, const Ranges &before, const Ranges &after) {
        QTest::newRow(name) << edit << range << before << after << false;
        QTest::addRow("%s, other sliders shown", name) << edit << range << before << after << true;
    };
    // The first note keeps its part before the cut, the second lies inside the cut and vanishes,
    // and the third moves from 2500 to 1500.
    row("delete", 0, {1000, 2000}, three, {{500, 1000}, {1500, 2000}});
    row("delete inside a note", 0, {600, 700}, {{500, 1500}}, {{500, 1400}});
    // Of the note, 600 to 900 is left, and it moves forward by the 200 deleted frames to 400 to
    // 700.
    row("delete the start of a note", 0, {400, 600}, {{500, 900}}, {{400, 700}});
    // Notes are cut to the range and counted from its start: 500 to 1500 becomes 1000 to 1500, and
    // then 0 to 500.
    row("crop", 1, {1000, 2600}, three, {{0, 500}, {700, 800}, {1500, 1600}});
    // Silence inside a note splits it in two. Silence exactly at its start, as in the next row,
    // only moves it.
    row("insert into a note", 2, {1000, 1100}, {{500, 1500}}, {{500, 1000}, {1100, 1600}});
    row("insert before notes", 2, {500, 600}, three, {{600, 1600}, {1800, 1900}, {2600, 3100}});
}

void EditCommandsTest::notesFollowTheSound()
{
    QFETCH(int, edit);
    QFETCH(FrameRange, range);
    QFETCH(Ranges, before);
    QFETCH(Ranges, after);
    QFETCH(bool, fixed);
    EditTestDocument document;
    document.record(testSamples(4000));
    setNotes(document, before);
    if (fixed)
        fixSliders(document);
    if (edit == 0)
        document.run<AudioFileDeleteCommand>(range.start, range.end);
    else if (edit == 1)
        document.run<AudioFileCropToRangeCommand>(range.start, range.end);
    else
        document.run<AudioFileInsertSilenceCommand>(range.length(), range.start, true);
    QCOMPARE(notes(document), after);
    document.history.undo();
    QCOMPARE(notes(document), before);
    // Undoing a deletion or crop selects the range it worked on. Undoing an insertion leaves the
    // selection as a default FrameRange.
    QCOMPARE(document.selection, edit == 2 ? FrameRange() : range);
    document.history.redo();
    QCOMPARE(notes(document), after);
    QCOMPARE(document.sliderData.numSliders(), fixed ? 2 : int(after.size()));

    if (edit != 2)
        return;
    // An edit that fails leaves them alone.
    document.history.undo();
    // Stays in force until the end of the function, so the 2000 frames of silence cannot be stored
    // and the command fails.
    const FileSizeLimit limit(100);
    QVERIFY(!document.run<AudioFileInsertSilenceCommand>(2000, 0, true));
    QCOMPARE(notes(document), before);
}

void EditCommandsTest::copiedNotesArePasted_data()
{
    QTest::addColumn<bool>("fixedAtCopy");
    QTest::addColumn<bool>("fixedAtPaste");
    QTest::newRow("notes shown") << false << false;
    QTest::newRow("other sliders shown") << true << true;
    QTest::newRow("other sliders shown later") << false << true;
}

void EditCommandsTest::copiedNotesArePasted()
{
    QFETCH(bool, fixedAtCopy);
    QFETCH(bool, fixedAtPaste);
    EditTestDocument document;
    document.record(testSamples(4000));
    setNotes(document, {{500, 1500}, {2500, 3000}});
    if (fixedAtCopy)
        fixSliders(document);
    document.copy(1000, 2000);
    if (fixedAtPaste)
        fixSliders(document);
    document.run<AudioFilePasteIntoCommand>(2600, *document.pendingCopy);
    // The copy holds the last 500 frames of the first note, at 0 to 500. Pasted at 2600 they
    // become 2600 to 3100, and the second note is split there: its start stays at 2500 to 2600,
    // and its rest moves by the 1000 pasted frames to 3600 to 4000.
    QCOMPARE(notes(document), (Ranges{{500, 1500}, {2500, 2600}, {2600, 3100}, {3600, 4000}}));
    document.history.undo();

    // Sound without notes opens the gap all the same.
    AudioFileCopyCommand plain(document, 0, 100);
    // This copy is never run, so it has taken no notes along. Putting its 100 frames over 200
    // moves both notes 100 frames towards the start.
    plain.setSourceFile(document.files.createTempFile());
    document.run<AudioFilePasteOverCommand>(0, 200, plain);
    QCOMPARE(notes(document), (Ranges{{400, 1400}, {2400, 2900}}));
}

void EditCommandsTest::copiesTheSameSoundOnce()
{
    EditTestDocument document;
    document.record(testSamples(4000));
    document.copy(1000, 2000);
    const quint64 id = document.pendingCopy->clipboardId();
    QVERIFY(id != 0);
    // Copying again without a change in between must keep the id.
    document.pendingCopy->redo();
    QCOMPARE(document.pendingCopy->clipboardId(), id);
    ClipboardManager clipboard;
    QVERIFY(clipboard.openForReading());
    QCOMPARE(clipboard.getFile().info.frames, sf_count_t(1000));
    QVERIFY(clipboard.getComment().contains("SliderData"));

    // The copied sound outlives its place in the document.
    const std::vector<float> samples = document.samples();
    // With room for one step only, the history cannot be what preserves the deleted frames once
    // the paste has followed; the copy has to hold on to them itself.
    document.history.limit = 1;
    document.run<AudioFileDeleteCommand>(0, 3000);
    document.run<AudioFilePasteIntoCommand>(0, *document.pendingCopy);
    const std::vector<float> pasted = document.samples();
    QVERIFY(std::equal(pasted.begin(), pasted.begin() + 1000, samples.begin() + 1000));
}

void EditCommandsTest::copyTravelsToAnotherDocument()
{
    EditTestDocument source;
    source.record(testSamples(4000, 1));
    source.copy(1000, 2000);
    EditTestDocument target;
    target.record(testSamples(100, 2));
    AudioFileCopyCommand brought(target, 0, 1000, source.pendingCopy.get());
    // A command works with the files of its own document. So the frames are first copied into the
    // target's files, while the notes come along as XML from the copy given to the constructor.
    brought.setSourceFile(target.files.copyFramesFrom(source.files, source.pendingCopy->savedList()));
    QCOMPARE(brought.embeddedXml(), source.pendingCopy->embeddedXml());
    target.run<AudioFilePasteIntoCommand>(50, brought);
    const std::vector<float> pasted = target.samples();
    // 100 frames of its own and 1000 pasted ones, which lie from 50 to 1050.
    QCOMPARE(pasted.size(), std::size_t(1100));
    QVERIFY(std::equal(pasted.begin() + 50, pasted.begin() + 1050, source.samples().begin() + 1000));
}

void EditCommandsTest::filterChangesEveryChannel()
{
    TestDeviceOptions format;
    format.channelFormat = ChannelFormat::Stereo;
    EditTestDocument document(format);
    std::vector<short> samples;
    for (int i = 0; i < 60000; ++i) {
        // The left channel has 440 Hz, outside the filter's band of 3000 to 6000 Hz, and the right
        // one 4400 Hz, inside it. What is left afterwards tells whether each channel was filtered
        // by itself.
        samples.push_back(static_cast<short>(10000 * std::sin(2 * M_PI * 440 * i / 44100)));
        samples.push_back(static_cast<short>(10000 * std::sin(2 * M_PI * 4400 * i / 44100)));
    }
    document.record(samples);
    document.files.adoptFileFormat();
    document.files.setChannelType(ChannelFormat::StereoLeft); // only one channel is shown and heard
    document.sliderData.filters.filters = {{3000, 6000, 1}};
    const std::vector<float> before = document.samples();
    QVERIFY(document.run<AudioFileSpectralFilterCommand>(0, 60000));
    const std::vector<float> after = document.samples();
    QCOMPARE(after.size(), before.size());
    // The first and last 5000 frames are left out, because the filter has no full surroundings
    // near the ends. In between, the left channel must be silent and the right one keep its peak
    // of 10000 / 32768, about 0.305.
    QVERIFY(peak(after, 5000, 55000, 2, 0) < 0.001f);
    QVERIFY(std::abs(peak(after, 5000, 55000, 2, 1) - 10000.0f / 32768) < 0.002f);
    // Applying the filter to the sound switches it off. Undo and redo have to switch it along with
    // the sound, or the two would no longer match.
    QVERIFY(!document.sliderData.filters.filters[0].enabled);
    document.history.undo();
    QCOMPARE(document.samples(), before);
    QVERIFY(document.sliderData.filters.filters[0].enabled);
    document.history.redo();
    QCOMPARE(document.samples(), after);
    QVERIFY(!document.sliderData.filters.filters[0].enabled);
}

void EditCommandsTest::filteredRangeJoinsWithoutClick()
{
    EditTestDocument document;
    std::vector<short> samples;
    // A period of 44.1 Hz is 1000 frames, so the cosine is at its peak at 20000 and at 40000,
    // where the filtered range begins and ends. A hard cut there would jump by about 0.305.
    for (int i = 0; i < 60000; ++i)
        samples.push_back(static_cast<short>(10000 * std::cos(2 * M_PI * 44.1 * i / 44100)));
    document.record(samples);
    document.sliderData.filters.filters = {{3000, 6000, 1}};
    QVERIFY(document.run<AudioFileSpectralFilterCommand>(20000, 40000));
    const std::vector<float> after = document.samples();
    QVERIFY(peak(after, 25000, 35000, 1, 0) < 0.001f);
    // Neighbouring samples of the tone itself differ by at most 0.305 * 2π / 1000, about 0.002, so
    // 0.01 leaves room for a smooth transition but not for a jump.
    for (std::size_t i = 1; i < after.size(); ++i)
        QVERIFY2(std::abs(after[i] - after[i - 1]) < 0.01f, qPrintable(QString::number(i)));
}

void EditCommandsTest::failedFilterStaysSwitchedOn()
{
    EditTestDocument document;
    document.record(testSamples(50000));
    document.sliderData.filters.filters = {{3000, 6000, 1}};
    const std::vector<float> before = document.samples();
    {
        // The inner block ends the limit before the document is looked at again.
        const FileSizeLimit limit(20000);
        QVERIFY(!document.run<AudioFileSpectralFilterCommand>(0, 50000));
    }
    QVERIFY(document.sliderData.filters.filters[0].enabled);
    QCOMPARE(document.samples(), before);
    QVERIFY(!document.history.canUndo());
}

/// Silence in its place would be saved over the user's file when its disk is back.
void EditCommandsTest::unreadableSoundIsNotReplaced()
{
    EditTestDocument document;
    document.record(testSamples(100000));
    const QString path = document.path("a.wav");
    QVERIFY(document.files.saveFile(path));
    const std::string elsewhere = document.path("elsewhere.wav").toStdString();
    std::filesystem::copy_file(path.toStdString(), elsewhere);
    // The copy gets the time of the original, so that it can later pass for the same file in
    // isFileUntouched(). It has to be made before the file is cut.
    std::filesystem::last_write_time(elsewhere, std::filesystem::last_write_time(path.toStdString()));
    // Cut to 100000 bytes, the file still serves frames 0 to 40000, but not those from 60000 on.
    QVERIFY(QFile::resize(path, 100000));
    document.sliderData.filters.filters = {{3000, 6000, 1}};
    QVERIFY(!document.run<AudioFileSpectralFilterCommand>(0, 100000));
    QVERIFY(!document.run<AudioFileNormalizeCommand>(0, 100000, 0.5f, 1.0f));
    // A range entirely in the lost part fails just like one that only reaches into it.
    QVERIFY(!document.run<AudioFileFadeInOutCommand>(60000, 100000, true));
    QVERIFY(!document.history.canUndo());
    quint64 id = 0;
    QVERIFY(!ClipboardManager().copyToClipboard(document.files, {0, 100000}, id, {}));
    // What is left can be edited.
    QVERIFY(document.run<AudioFileFadeInOutCommand>(0, 40000, true));

    // The disk is back.
    std::filesystem::rename(elsewhere, path.toStdString());
    QVERIFY(document.files.isFileUntouched());
    QVERIFY(document.run<AudioFileFadeInOutCommand>(60000, 100000, true));
    QVERIFY(document.files.saveFile(path));
}

void EditCommandsTest::takeIsInTheDocumentAlready()
{
    EditTestDocument document;
    document.record(testSamples(1000));
    // The sound is there before the command runs, so running it must not insert the take again:
    // 1000 frames less the 100 deleted are 900.
    document.run<AudioFileRecordCommand>(1, 0, 1000, 0, 1, true);
    document.run<AudioFileDeleteCommand>(0, 100);
    QCOMPARE(document.files.getNumFrames(), 900);
    FindLastRecordCommand search;
    document.history.accept(search);
    QVERIFY(search.found);
    QCOMPARE(search.found->takeNumber(), 1);
    document.history.undo();
    document.history.undo();
    QCOMPARE(document.files.getNumFrames(), 0);
    // Both steps are undone now. The search must pass over commands that wait for redo, although
    // they are still in the history.
    FindLastRecordCommand again;
    document.history.accept(again);
    QVERIFY(!again.found);
    document.history.redo();
    QCOMPARE(document.selection, FrameRange(0, 1000));
}

void EditCommandsTest::lastTakeIsFoundBehindLaterEdits()
{
    EditTestDocument document;
    document.record(testSamples(2000));
    document.run<AudioFileRecordCommand>(1, 0, 1000, 0, 1, true);
    document.run<AudioFileRecordCommand>(1, 1000, 2000, 1000, 2, true);
    // Gives the number of the last take that still has sound, with its present range, or 0 if none
    // has.
    const auto takeAndRange = [&document] {
        FindLastRecordCommand search;
        document.history.accept(search);
        return std::pair(search.found ? search.found->takeNumber() : 0, search.range);
    };
    document.run<AudioFileDeleteCommand>(0, 300);
    // Take 2 began at 1000 to 2000. Deleting 300 frames before it gives 700 to 1700, inserting 100
    // gives 800 to 1800, and the crop to 500 to 1500 leaves 300 to 1000.
    QCOMPARE(takeAndRange(), std::pair(2, FrameRange(700, 1700)));
    document.run<AudioFileInsertSilenceCommand>(100, 0, true);
    QCOMPARE(takeAndRange(), std::pair(2, FrameRange(800, 1800)));
    document.run<AudioFileCropToRangeCommand>(500, 1500);
    QCOMPARE(takeAndRange(), std::pair(2, FrameRange(300, 1000)));
    document.run<AudioFileDeleteCommand>(300, 1000);
    // Nothing of take 2 is left, so the search goes on to take 1. It went from 0 to 1000 through 0
    // to 700 and 100 to 800 to the 0 to 300 that the crop left.
    QCOMPARE(takeAndRange(), std::pair(1, FrameRange(0, 300)));
    document.run<AudioFileDeleteCommand>(0, 300);
    QCOMPARE(takeAndRange().first, 0);
}

void EditCommandsTest::generatedSoundFillsItsRange()
{
    TestSounds sounds;
    ToneGeneratorFactory::install(&sounds);
    TestDeviceOptions format;
    format.channelFormat = ChannelFormat::Stereo;
    EditTestDocument document(format);
    document.record(testSamples(200));
    const std::vector<float> before = document.samples();
    // Cancels at the first report and at two later ones; none of them may leave a part of the
    // sound behind.
    for (const int reports : {0, 2, 3}) {
        document.reportsUntilCancel = reports;
        QVERIFY(!document.run<AudioFileInsertGeneratedSoundCommand>(2500, 100, 1, true));
        QCOMPARE(document.samples(), before);
    }
    document.reportsUntilCancel = -1;
    // The cancelled attempts may have counted as runs, and the level expected below is that of run
    // 1.
    sounds.runs = 0;
    QVERIFY(document.run<AudioFileInsertGeneratedSoundCommand>(2500, 100, 1, true));
    std::vector<float> expected = before;
    // 200 values in stereo are 100 frames, and 2500 more make 2600. The three blocks offer 3000
    // frames, of which the surplus is dropped, and both channels get the same values.
    expected.resize(2 * 2600, 0.125f);
    QCOMPARE(document.samples(), expected);

    // Whatever the generator makes by then.
    document.history.undo();
    QCOMPARE(document.samples(), before);
    document.history.redo();
    QCOMPARE(document.samples(), expected);
    // Redo has to bring back the stored sound. A second run of the generator would also show as a
    // level of 0.25.
    QCOMPARE(sounds.runs, 1);

    // A sound that is too short ends in silence.
    sounds.blocks = 1;
    QVERIFY(document.run<AudioFileInsertGeneratedSoundCommand>(1500, 2600, 2, true));
    // The single block fills frames 2600 to 3600 at the level of run 2, and the remaining 500 of
    // the 1500 frames are silent.
    expected.resize(2 * 3600, 0.25f);
    expected.resize(2 * 4100, 0.0f);
    QCOMPARE(document.samples(), expected);
    // The factory is a local variable, so its pointer must not stay installed after this function.
    ToneGeneratorFactory::install(nullptr);
}

/// Long documents show progress while the sound is made and while the waveform follows; undo and redo, too.
void EditCommandsTest::cancelLeavesSoundAndHistory()
{
    EditTestDocument document;
    document.record(testSamples(1000));
    QVERIFY(document.run<AudioFileInsertSilenceCommand>(5'000'000, 500, false));
    QVERIFY(document.run<AudioFileReplaceWithSilenceCommand>(0, 10));
    // Leaves one step to undo and one to redo, so that both directions can be cancelled below.
    document.history.undo();
    const std::vector<float> sound = document.samples();
    const std::vector<float> maxima = document.envelope.level(0).maxima;
    const QStringList undoNames = document.history.getUndoNames();
    const QStringList redoNames = document.history.getRedoNames();
    const int length = document.files.getNumFrames();
    // The order matters: the loop lets the first two edits run on for 320 reports in its second
    // pass, and the crop at index 2 is run to its end afterwards.
    const std::vector<std::function<void()>> edits = {
        [&] { document.run<AudioFileFadeInOutCommand>(0, length, true); },
        [&] { document.run<AudioFileNormalizeCommand>(0, length, 0.5f, 1.0f); },
        [&] { document.run<AudioFileCropToRangeCommand>(10, length); },
        [&] { document.run<AudioFileDeleteCommand>(10, 20); },
        [&] { document.run<AudioFileReplaceWithSilenceCommand>(0, length); },
        [&] { document.run<AudioFileInsertSilenceCommand>(length, 0, false); },
        [&] { document.history.undo(); },
        [&] { document.history.redo(); },
    };
    for (std::size_t edit = 0; edit < edits.size(); ++edit) {
        // At once, and while the waveform follows the new sound.
        for (const int reports : {0, edit < 2 ? 320 : 0}) {
            document.reportsUntilCancel = reports;
            edits[edit]();
            QVERIFY2(document.samples() == sound, qPrintable(QString::number(edit)));
            QVERIFY(document.envelope.level(0).maxima == maxima);
            // The names show that a cancelled edit added no step, and that a cancelled undo or
            // redo did not move its step to the other side.
            QCOMPARE(document.history.getUndoNames(), undoNames);
            QCOMPARE(document.history.getRedoNames(), redoNames);
        }
    }
    document.reportsUntilCancel = -1;
    edits[2]();
    QCOMPARE(document.files.getNumFrames(), length - 10);

    // The document is short then, and becomes long.
    document.run<AudioFileDeleteCommand>(0, length - 10);
    // The cancelled undo has to leave the document empty and the deletion still undoable, since
    // the next undo brings all frames back.
    document.reportsUntilCancel = 0;
    document.history.undo();
    QCOMPARE(document.files.getNumFrames(), 0);
    QCOMPARE(document.envelope.frameCount(), 0);
    document.reportsUntilCancel = -1;
    document.history.undo();
    QCOMPARE(document.files.getNumFrames(), length - 10);
}

QTEST_MAIN(EditCommandsTest)
#include "EditCommandsTest.moc"
