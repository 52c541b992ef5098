/*
 * Runs the whole program with a sine of 440 Hz and checks that keyboard, staff, pitch line, slider
 * labels and vowel chart agree with it and with each other. The tests trigger menu commands or
 * send mouse events, then read the result from the tone dispatcher, the place of the views or the
 * painted image. Much of this happens after the event loop has run, hence the many QTRY checks.
 * All tests share one program and one document, so a test that changes the analysis, the tuning or
 * a toggled view puts it back for those after it.
 */
#include "support/TestProgram.h"

#include "commands/CommandIds.h"
#include "framework/CursorTexts.h"
#include "framework/ViewId.h"
#include "mainwindow/VowelChartDock.h"
#include "music/KeyboardView.h"
#include "notes/FrequencyConverter.h"
#include "notes/MidiInputSource.h"
#include "notes/ToneDispatcher.h"
#include "options/AuxWindowLayout.h"
#include "sliders/SliderData.h"
#include "spectrogram/FreqViewModelSpectrogram.h"
#include "spectrogram/FreqViewModelSpectrum.h"
#include "vowelchart/IPAChartViewFrame.h"

namespace
{
// Passed to runProgramTest() in main(); the helpers and tests reach the program through it.
TestProgram *program = nullptr;
// Semitones count from C0 as zero, so E4, about 330 Hz, is 4 * 12 + 4 = 52.
constexpr int kE4 = 52;
constexpr int kA4 = 57;
} // namespace

/// Keyboard, staff view and vowel chart in the whole program.
class MusicProgramTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void cleanupTestCase();
    void showsTheNoteThatPlays_data();
    void showsTheNoteThatPlays();
    void oneSoundHasOneName_data();
    void oneSoundHasOneName();
    void mousePlaysAKey();
    void staffFollowsItsEdge();
    void viewsComeAndGo();
    void profileKeepsTheDock();
    void firstVowelMakesTheMatrixVisible();
    void windowsOfOneDocumentAgreeOnTheNote();

private:
    // Semitones that the dispatcher holds in a group for no particular owner. As the tests use
    // them, group 0 has what the mouse plays and group 2 the note found in the sound.
    std::vector<int> sounding(int group)
    {
        std::vector<int> semitones;
        for (const TonePlayer::Tone &tone : program->engine.getToneDispatcher().tonesOf(nullptr, group))
            semitones.push_back(tone.semitoneIndex);
        return semitones;
    }
    // Middle of a key in the coordinates of the keyboard itself; for a mouse event on the host the
    // place of the view has to be added.
    QPoint keyPoint(int semitone)
    {
        return static_cast<KeyboardView *>(program->child(ViewId::Keyboard))->keyRect(semitone).center().toPoint();
    }

    // Holds the sound files and removes them when the test object goes.
    QTemporaryDir m_folder;
};

void MusicProgramTest::initTestCase()
{
    const QString sound = m_folder.filePath("A4.wav");
    writeSine(sound, 3, 440);
    program->show();
    QVERIFY(program->window->openDocument(sound));
    // The views need not be there as soon as the document is open, and the later tests use them
    // without asking.
    QTRY_VERIFY(program->child(ViewId::Keyboard) && program->child(ViewId::Ambitus));
}

void MusicProgramTest::cleanupTestCase()
{
    program->session().setClean();
    program->close();
}

void MusicProgramTest::showsTheNoteThatPlays_data()
{
    QTest::addColumn<int>("hidingCommand");
    // Zero stands for no command, so this row leaves the spectrum as it is.
    QTest::newRow("with the spectrum") << 0;
    QTest::newRow("without the spectrum") << int(ID_TOOLBAR_ANALYZER_SPECTRUM);
}

void MusicProgramTest::showsTheNoteThatPlays()
{
    QFETCH(int, hidingCommand);
    // The command toggles the spectrum; the same call at the end brings it back.
    if (hidingCommand)
        program->trigger(hidingCommand);
    program->engine.setCursorPosition(44100, true, true);
    program->trigger(ID_TOOLS_PLAY);
    QTRY_COMPARE(sounding(2), std::vector<int>{kA4});
    program->engine.stop(true, true);
    if (hidingCommand)
        program->trigger(hidingCommand);
}

void MusicProgramTest::oneSoundHasOneName_data()
{
    QTest::addColumn<double>("concertPitch");
    QTest::addColumn<QString>("name"); ///< of 440 Hz
    QTest::addColumn<double>("spectraPerSecond");
    QTest::addColumn<int>("spectrogramPoints");
    QTest::addColumn<int>("spectrumPoints");
    const double usual = Options::AnalyzerData().updatesPerSecond;
    // The tone stays at 440 Hz and its name moves with the concert pitch. It is 101 cents above
    // 415 Hz, hence A#4, and 99 cents below 466 Hz, hence G#4. From 432 and 442 Hz it is 32 cents
    // up and 8 cents down, less than half a semitone, so it stays A4.
    QTest::newRow("415 Hz") << 415.0 << "A#4" << usual << 8192 << 8192;
    QTest::newRow("432 Hz") << 432.0 << "A4" << usual << 8192 << 8192;
    QTest::newRow("442 Hz") << 442.0 << "A4" << usual << 8192 << 8192;
    QTest::newRow("466 Hz") << 466.0 << "G#4" << usual << 8192 << 8192;
    QTest::newRow("spectra of 23 ms") << 440.0 << "A4" << 44.0 << 8192 << 8192;
    QTest::newRow("spectra of 1 ms") << 440.0 << "A4" << 1000.0 << 8192 << 8192;
    QTest::newRow("spectrogram of 512 points") << 440.0 << "A4" << usual << 512 << 8192;
    // Few points make a coarse spectrum: at 44100 samples a second, 16 points put the bins about
    // 2756 Hz apart. The name must come out right even so.
    QTest::newRow("everything at its sharpest") << 415.0 << "A#4" << 1000.0 << 16 << 16;
}

/// In the readout, the pitch line, on a slider and on the keys.
void MusicProgramTest::oneSoundHasOneName()
{
    QFETCH(double, concertPitch);
    QFETCH(QString, name);
    QFETCH(double, spectraPerSecond);
    QFETCH(int, spectrogramPoints);
    QFETCH(int, spectrumPoints);
    // This is the one converter that the program uses too, so a changed concert pitch reaches
    // every view and has to be set back at the end.
    FrequencyConverter &notes = FrequencyConverter::instance();
    Options::AnalyzerData &analysis = program->engine.getOptions().analyzerData;
    // The tables follow from the concert pitch and are rebuilt right after it changes. The
    // analyzers are set up when all three analysis values are in place.
    const auto choose = [&](double a1, double updates, int points, int pointsHD) {
        notes.a1Freq = a1;
        notes.rebuildTables();
        analysis.setUpdatesPerSecond(updates);
        analysis.setNumPointsPerTransform(points);
        analysis.setNumPointsPerHDTransform(pointsHD);
        program->engine.initializeAnalyzers();
        program->engine.commitScaleChange();
    };
    choose(concertPitch, spectraPerSecond, spectrogramPoints, spectrumPoints);
    // Looked up after choose(), because the name depends on the concert pitch: A#4 leads to
    // semitone 58 whatever its frequency.
    const int semitone = notes.semitoneIndex(notes.frequencyOfName(name.toUtf8()));
    // The text of a note has more after the name, so just the part before the first blank is
    // compared.
    const auto isNamed = [&name](double hz) { return CursorTexts::note(hz).section(' ', 0, 0) == name; };

    program->engine.setCursorPosition(44100, true, true);
    const FileSession &session = program->session();
    QTRY_VERIFY(isNamed(session.getFreqViewModelSpectrum()->currentResult().pitch));
    // Some places in the line may lack a right pitch, so nine tenths are enough. An empty line
    // gives 0 > 0 and the wait goes on.
    const auto hasWholeLine = [&] {
        const std::vector<double> &pitch = session.getFreqViewModelSpectrogram()->store()->frontPitchCurve().pitch;
        return std::count_if(pitch.begin(), pitch.end(), isNamed) > 0.9 * double(pitch.size());
    };
    QTRY_VERIFY(hasWholeLine());

    SliderRecord slider;
    slider.setFundamental(false, 440);
    SliderLabelFormat format;
    // Without the number of the partial the label starts with the name of the note.
    format.partialNumbers = false;
    slider.generateLines(format, 1000);
    QVERIFY2(slider.lines[0].label.trimmed().startsWith(name), qPrintable(slider.lines[0].label));
    ToneDispatcher &tones = program->engine.getToneDispatcher();
    // The slider tone joins the tracked one on the keyboard. If the two disagreed, two keys would
    // be lit and the comparison with one semitone would fail.
    tones.addTone(nullptr, ToneDispatcher::SliderTones, slider.tone(0, 0), true);
    auto &keyboard = static_cast<KeyboardView &>(*program->child(ViewId::Keyboard));
    // Reads the picture instead of the dispatcher. It looks at the middle of the 24 keys from an
    // octave below A4, so a key lit by mistake nearby is found as well.
    const auto shownKeys = [&] {
        keyboard.renderBitmap();
        std::vector<int> shown;
        for (int i = kA4 - 12; i < kA4 + 12; ++i) {
            if (keyboard.image().pixelColor(keyPoint(i)) == ColorTable::getQColor(ColorTable::Playing))
                shown.push_back(i);
        }
        return shown;
    };
    // The sung note and the slider light the same key.
    QTRY_COMPARE(sounding(ToneDispatcher::TrackedPitchTones), std::vector<int>{semitone});
    QCOMPARE(shownKeys(), std::vector<int>{semitone});
    // Removes the slider tone and goes back to 440 Hz and the default analysis, since the program
    // lives on for the other tests.
    tones.clearGroup(ToneDispatcher::SliderTones, true);
    const Options::AnalyzerData defaults;
    choose(440, defaults.updatesPerSecond, defaults.numPointsPerTransform, defaults.numPointsPerHDTransform);
}

void MusicProgramTest::mousePlaysAKey()
{
    // Mouse events go to the host, so the point is moved from the keyboard to the page.
    const QPoint point = program->place(ViewId::Keyboard).topLeft() + keyPoint(kA4);
    QTest::mouseMove(program->host(), point);
    QTest::mousePress(program->host(), Qt::LeftButton, {}, point);
    QCOMPARE(sounding(0), std::vector<int>{kA4});
    QTest::mouseRelease(program->host(), Qt::LeftButton, {}, point);
    QCOMPARE(sounding(0), std::vector<int>{});
}

void MusicProgramTest::staffFollowsItsEdge()
{
    const QRect before = program->place(ViewId::Ambitus);
    // Two pixels inside the right border, where the mouse can take hold of the edge.
    const QPoint edge(before.width() - 2, before.height() / 2);
    program->drag(ViewId::Ambitus, edge, edge + QPoint(60, 0));
    // The new width may differ from the drag by up to three pixels.
    QTRY_VERIFY(std::abs(program->place(ViewId::Ambitus).width() - before.width() - 60) <= 3);
    // The views beside it still line up.
    QCOMPARE(program->place(ViewId::Keyboard).left(), program->place(ViewId::Ambitus).right() + 1);
    QCOMPARE(program->place(ViewId::Keyboard).height(), program->place(ViewId::Spectrogram).height());
}

void MusicProgramTest::viewsComeAndGo()
{
    // One command both hides and shows the keyboard, whereas the staff has one command to hide it
    // and another to show it.
    program->trigger(ID_VIEW_PIANO);
    QTRY_VERIFY(!program->child(ViewId::Keyboard));
    program->trigger(ID_VIEW_PIANO);
    QTRY_VERIFY(program->child(ViewId::Keyboard));
    program->trigger(ID_VIEW_HIDE_STAFF_VIEW);
    QTRY_VERIFY(!program->child(ViewId::Ambitus));
    program->trigger(ID_VIEW_AMBITUSVIEW);
    QTRY_VERIFY(program->child(ViewId::Ambitus));

    // A spectrum that lies has a keyboard of its own.
    program->trigger(ID_SCALEHORIZONTAL_SPECTRUM);
    program->trigger(ID_VIEW_SPECTRUM_PIANO);
    QTRY_VERIFY(program->child(ViewId::Keyboard + ViewId::SecondAxis));
    // The keyboard of the spectrum comes in addition; the one beside the spectrogram must stay.
    QVERIFY(program->child(ViewId::Keyboard));
    program->trigger(ID_SCALEVERTICAL_SPECTRUM);
    QTRY_VERIFY(!program->child(ViewId::Keyboard + ViewId::SecondAxis));
}

void MusicProgramTest::profileKeepsTheDock()
{
    VowelChartDock &dock = program->window->vowelChart();
    program->trigger(ID_VIEW_VOWELCHART);
    QVERIFY(dock.isVisible());
    Options::AuxWindowLayout floating;
    // Fills in the present placement first, so that the changes below start from real values.
    dock.storePlacement(floating);
    Options::AuxWindowData &data = floating.windowDataFor("ipaChartView");
    data.isFloating = true;
    data.l = 50;
    data.t = 60;
    // Right and bottom are edges, not sizes: 50 + 380 and 60 + 420 give the 380 by 420 that is
    // checked when the placement comes back.
    data.r = data.l + 380;
    data.b = data.t + 420;
    dock.applyPlacement(floating);
    QVERIFY(QTest::qWaitForWindowExposed(dock.frame()));
    // Stored once more after the window is on the screen, so the layout holds the placement that
    // came about rather than the one asked for.
    dock.storePlacement(floating);

    // Brings the dock into a second, clearly different state. Applying both layouts in turn then
    // shows that each restores floating, area and size.
    dock.frame()->setFloating(false);
    program->window->addDockWidget(Qt::LeftDockWidgetArea, dock.frame());
    program->window->resizeDocks({dock.frame()}, {400}, Qt::Horizontal);
    QTRY_COMPARE(dock.frame()->width(), 400);
    Options::AuxWindowLayout docked;
    dock.storePlacement(docked);

    dock.applyPlacement(floating);
    QVERIFY(dock.frame()->isFloating());
    QTRY_COMPARE(dock.frame()->size(), QSize(380, 420));
    dock.applyPlacement(docked);
    QVERIFY(!dock.frame()->isFloating());
    QCOMPARE(program->window->dockWidgetArea(dock.frame()), Qt::LeftDockWidgetArea);
    // Docked widths are shared out by the main window, so two pixels of difference are allowed.
    QTRY_VERIFY(std::abs(dock.frame()->width() - 400) <= 2);
    // A profile that knows nothing of it
    dock.applyPlacement({});
    QVERIFY(!dock.isVisible());
}

void MusicProgramTest::firstVowelMakesTheMatrixVisible()
{
    SliderData &sliders = program->engine.getCurrentSliderData();
    // Holds as long as no earlier test leaves a slider in the document; the one in
    // oneSoundHasOneName() is a local record.
    QCOMPARE(sliders.numSliders(), 0);
    // The command toggles, so the matrix is switched off first if the options have it on. The next
    // call then surely switches it on.
    if (program->engine.getOptions().vowelChartShowResonanceMatrix)
        program->trigger(ID_VOWELCHARTCONTEXT_SHOWRESONANCEMATRIX);
    program->trigger(ID_VOWELCHARTCONTEXT_SHOWRESONANCEMATRIX);
    QCOMPARE(sliders.numSliders(), 1);
    QVERIFY(!sliders.isTemporal());
    // Off and on again: a slider is there by now, and no second one may be added.
    program->trigger(ID_VOWELCHARTCONTEXT_SHOWRESONANCEMATRIX);
    program->trigger(ID_VOWELCHARTCONTEXT_SHOWRESONANCEMATRIX);
    QCOMPARE(sliders.numSliders(), 1);
}

/// Each once answered the other's note with its own, for ever.
void MusicProgramTest::windowsOfOneDocumentAgreeOnTheNote()
{
    // Listens at the dispatcher like any other source and counts how often it is told of a change.
    struct Notices : MidiInputSource {
        explicit Notices(ToneDispatcher &dispatcher)
            : MidiInputSource(&dispatcher, nullptr)
        {
        }
        void onToneSelectionChanged(ToneSelectionOwner *, int) override { ++count; }
        int count = 0;
    };

    const QString sound = m_folder.filePath("two notes.wav");
    // 1.5 s of A4 followed by 1.5 s of E4, so that each window can stand on a note of its own.
    writeSines(sound, 1.5, {440, 330});
    QVERIFY(program->window->openDocument(sound));
    program->trigger(ID_WINDOW_NEWWINDOWOFCURRENTFILE);
    const std::vector<FileSession *> windows = program->session().getViews();
    QCOMPARE(windows.size(), std::size_t(2));
    for (const int second : {0, 1}) {
        program->engine.activateFileSession(windows[std::size_t(second)]->getId());
        // At 44100 samples a second these are 0.75 s and 2.25 s, the middles of the two notes.
        program->engine.setCursorPosition(second == 0 ? 33075 : 99225, true, true);
        program->engine.requestUpdate(AppEngine::LayOutAgain);
        QTRY_COMPARE(sounding(2), std::vector<int>{second == 0 ? kA4 : kE4});
    }
    // The first window kept its cursor on A4, so the note must follow the active window back.
    program->engine.activateFileSession(windows[0]->getId());
    QTRY_COMPARE(sounding(2), std::vector<int>{kA4});

    // Created after the windows have settled, so the count leaves out the changes made above.
    const Notices notices(program->engine.getToneDispatcher());
    // Each round delivers what the one before has posted. If every notice led to another, twenty
    // rounds would bring more than the limit.
    for (int i = 0; i < 20; ++i)
        QCoreApplication::sendPostedEvents();
    QVERIFY(notices.count < 10);
    program->trigger(ID_WINDOW_TILING_OFF);
    // The document has two views by now, so both are closed, each time the current one.
    QVERIFY(program->window->closeDocumentView(program->view()));
    QVERIFY(program->window->closeDocumentView(program->view()));
}

// The usual test macros have no place for the program object, so main() is written out and hands
// over the pointer that the tests use.
int main(int argc, char *argv[])
{
    return runProgramTest<MusicProgramTest>(argc, argv, program);
}
#include "MusicProgramTest.moc"
