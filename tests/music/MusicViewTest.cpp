/*
 * Tests keyboard and staff view on a page without the main window, each test with a fresh engine
 * and session. Mouse events are sent straight to a view, and the outcome is read from the tone
 * dispatcher or from the image that the view renders. makeView() first sets up the frequency axis
 * of the session, which all its views share; that is why the place of a key on the keyboard also
 * serves to find a note on the staff. Several tests run once upright and once lying, with the
 * roles of x and y exchanged.
 */
#include "core/TestEngine.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "music/AmbitusView.h"
#include "music/KeyboardView.h"
#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "notes/ToneDispatcher.h"
#include "notes/ToneSelectionOwner.h"
#include "options/SorvaneGraphOptions.h"
#include "spectrogram/FreqViewModelSpectrum.h"

#include <QMouseEvent>
#include <QtTest>

namespace
{
// Stands in for the window around the page: it takes no input event for itself and ignores the
// defer target.
struct NoParentView : MultiOpenGLWindow::MultiOpenGLParentView {
    bool handleInputEvent(QEvent *) override { return false; }
    void setDeferTarget(OpenGLChildWindow *) override {}
};

// Delivers the event before it returns, so the effect can be checked on the next line.
void send(OpenGLChildWindow &view, QEvent::Type type, const QPointF &point, Qt::KeyboardModifiers keys = {})
{
    // In Qt a move has no button that caused it; the held one is in the set of buttons, which
    // makes this a drag.
    const Qt::MouseButton button = type == QEvent::MouseMove ? Qt::NoButton : Qt::LeftButton;
    QMouseEvent event(type, point.toPoint(), button, Qt::LeftButton, keys);
    QCoreApplication::sendEvent(&view, &event);
}

constexpr int kA4 = 57;
constexpr int kSharpA4 = 58;
constexpr int kB4 = 59;
// Pixels along the frequency axis, the same for each view that makeView() creates.
constexpr int kAxisLength = 600;
} // namespace

/// What the mouse does on keyboard and staff view, and what they show.
class MusicViewTest : public QObject
{
    Q_OBJECT

private slots:
    void init();
    void cleanup();
    void mousePlaysKeys_data();
    void mousePlaysKeys();
    void controlSelectsKeys();
    void staffPlaysWhatTheKeysBesideIt();
    void showsTheSungNote_data();
    void showsTheSungNote();
    void noStemWithoutAHead_data() { mousePlaysKeys_data(); }
    void noStemWithoutAHead();
    void namesOfBothStavesKeepApart_data() { mousePlaysKeys_data(); }
    void namesOfBothStavesKeepApart();
    void windowsOfOneDocumentDoNotFightOverTheNote();
    void panesShareAKeyboard();

private:
    FileSession &session() { return *m_engine->session(); }
    ToneDispatcher &tones() { return m_engine->engine.getToneDispatcher(); }
    // Semitones held for no particular owner: group 0 has the tones played by mouse, group 2 the
    // sung note.
    std::vector<int> playing(int group = 0)
    {
        std::vector<int> semitones;
        for (const TonePlayer::Tone &tone : tones().tonesOf(nullptr, group))
            semitones.push_back(tone.semitoneIndex);
        return semitones;
    }
    /// Owned by the page.
    template <typename View>
    View *makeView(bool upright, int width, double low = 60, double high = 2000)
    {
        // As in each layout: the threads read the axes.
        session().stopUpdateThreads();
        session().setFrequencyAxisOrientation(upright, upright);
        // Works on a copy and hands it to the engine, so the new range is set through the engine
        // and not behind its back.
        LinLogConverter range = *session().getLinLogConverter(0);
        range.setRange(low, high, false);
        m_engine->engine.setFrequencyRange(range);
        // The number of steps is written to the axis next, so the threads have to stand still here
        // too.
        session().stopUpdateThreads();
        // One step for each pixel of the views, so that pixels and frequencies match.
        session().getLinLogConverter(0)->setSteps(kAxisLength);
        auto *view = new View(&session(), m_page.get(), 1, 0);
        // The width is measured across the axis, which runs down an upright view and along a lying
        // one.
        view->setGeometry(QRect(QPoint(), upright ? QSize(width, kAxisLength) : QSize(kAxisLength, width)));
        return view;
    }

    std::unique_ptr<TestEngine> m_engine;
    // The page keeps a pointer to it, so it is declared before the page and destroyed after it.
    NoParentView m_parentView;
    std::unique_ptr<MultiOpenGLWindow> m_page;
};

void MusicViewTest::init()
{
    // The empty function leaves the device options as they are.
    m_engine = std::make_unique<TestEngine>([](DeviceOptionsManager &) {});
    m_engine->engine.createFileSession(true, nullptr);
    m_page = std::make_unique<MultiOpenGLWindow>(nullptr, &m_parentView, &session());
}

void MusicViewTest::cleanup()
{
    // They call the views.
    session().stopUpdateThreads();
    // The views on the page refer to the session, which the engine holds, so the page goes first.
    m_page.reset();
    m_engine.reset();
}

void MusicViewTest::mousePlaysKeys_data()
{
    QTest::addColumn<bool>("upright");
    QTest::newRow("upright") << true;
    QTest::newRow("lying") << false;
}

void MusicViewTest::mousePlaysKeys()
{
    QFETCH(bool, upright);
    KeyboardView *const keyboard = makeView<KeyboardView>(upright, 70);
    // The black key covers its end of the white one.
    const QRectF white = keyboard->keyRect(kA4);
    // 60 of the 70 pixels across is near the front of the key, beyond the end of the black ones.
    const QPointF front = upright ? QPointF(60, white.center().y()) : QPointF(white.center().x(), 60);
    // Pitch rises upwards on an upright keyboard, towards smaller y, and to the right on a lying
    // one.
    QVERIFY(upright ? keyboard->keyRect(kB4).center().y() < white.center().y()
                    : keyboard->keyRect(kB4).center().x() > white.center().x());

    send(*keyboard, QEvent::MouseButtonPress, front);
    QCOMPARE(playing(), std::vector<int>{kA4});
    // Dragging to another key replaces the tone; it does not add a second one.
    send(*keyboard, QEvent::MouseMove, keyboard->keyRect(kSharpA4).center());
    QCOMPARE(playing(), std::vector<int>{kSharpA4});
    // Outside the view the tone stops though the button is still held, and it comes back when the
    // mouse returns.
    send(*keyboard, QEvent::MouseMove, QPointF(-50, -50));
    QCOMPARE(playing(), std::vector<int>{});
    send(*keyboard, QEvent::MouseMove, front);
    QCOMPARE(playing(), std::vector<int>{kA4});
    send(*keyboard, QEvent::MouseButtonRelease, front);
    QCOMPARE(playing(), std::vector<int>{});
}

void MusicViewTest::controlSelectsKeys()
{
    KeyboardView *const keyboard = makeView<KeyboardView>(true, 70);
    // Selected tones belong to the document, whereas playing() asks for the tones without an
    // owner. That is how the test tells the two apart.
    ToneSelectionOwner *document = tones().getOwner();
    QVERIFY(document);
    const QPointF key = keyboard->keyRect(kSharpA4).center();
    send(*keyboard, QEvent::MouseButtonPress, key, Qt::ControlModifier);
    send(*keyboard, QEvent::MouseButtonRelease, key, Qt::ControlModifier);
    // With Control the key is selected and stays so after the release, but it does not sound. The
    // same click again takes it out of the selection.
    QVERIFY(document->toneGroups[0].findTone(kSharpA4));
    QCOMPARE(playing(), std::vector<int>{});
    send(*keyboard, QEvent::MouseButtonPress, key, Qt::ControlModifier);
    send(*keyboard, QEvent::MouseButtonRelease, key, Qt::ControlModifier);
    QVERIFY(document->toneGroups[0].empty());
}

void MusicViewTest::staffPlaysWhatTheKeysBesideIt()
{
    KeyboardView *const keyboard = makeView<KeyboardView>(true, 70);
    // Same range and same length as the keyboard, so a height means the same note in both views.
    AmbitusView *const staff = makeView<AmbitusView>(true, 100);
    for (const int semitone : {kA4, kSharpA4, kB4}) {
        // The black key is among them, so the staff must tell single semitones apart and not just
        // its lines and spaces.
        send(*staff, QEvent::MouseButtonPress, QPointF(50, keyboard->keyRect(semitone).center().y()));
        QCOMPARE(playing(), std::vector<int>{semitone});
        // Released at another height than pressed: the tone has to end wherever the button comes
        // up.
        send(*staff, QEvent::MouseButtonRelease, QPointF(50, 0));
        QCOMPARE(playing(), std::vector<int>{});
    }
}

void MusicViewTest::showsTheSungNote_data()
{
    QTest::addColumn<bool>("upright");
    QTest::newRow("upright") << true;
    QTest::newRow("lying") << false;
}

/// Key and head have the colour of sounding tones, at the same place along the axis, and only as long as it sounds.
void MusicViewTest::showsTheSungNote()
{
    QFETCH(bool, upright);
    KeyboardView *const keyboard = makeView<KeyboardView>(upright, 70);
    AmbitusView *const staff = makeView<AmbitusView>(upright, 110);
    // Looks along a line across the axis for one pixel in the colour of sounding tones. Where on
    // that line the head or key lies does not matter, but its place along the axis must be right.
    const auto paintedAt = [&](OpenGLBitmapChildWindow &view, double place) {
        view.renderBitmap();
        const QRgb colour = ColorTable::getQColor(ColorTable::Playing).rgb();
        const int pixel = int(std::lrint(place));
        for (int i = 0; i < (upright ? view.width() : view.height()); ++i) {
            if (view.image().pixel(upright ? QPoint(i, pixel) : QPoint(pixel, i)) == colour)
                return true;
        }
        return false;
    };
    const auto centre = [&](int semitone) {
        const QPointF point = keyboard->keyRect(semitone).center();
        return upright ? point.y() : point.x();
    };
    // Without this check a view that shows the colour at rest would pass the next one for nothing.
    QVERIFY(!paintedAt(*keyboard, centre(kA4)) && !paintedAt(*staff, centre(kA4)));

    TonePlayer::Tone tone;
    // Id and semitone are the same here, as for a tone that belongs to a key.
    tone.setNote(kA4, kA4);
    tones().addTone(nullptr, 2, tone, true);
    QVERIFY(paintedAt(*keyboard, centre(kA4)) && paintedAt(*staff, centre(kA4)));
    tones().clearGroup(2, true);
    QVERIFY(!paintedAt(*keyboard, centre(kA4)) && !paintedAt(*staff, centre(kA4)));
}

/// The stem of a note outside the view would reach into it.
void MusicViewTest::noStemWithoutAHead()
{
    QFETCH(bool, upright);
    // The range starts at 500 Hz, so A4 at 440 Hz lies just outside.
    AmbitusView *const staff = makeView<AmbitusView>(upright, 110, 500, 2000);
    staff->renderBitmap();
    // A deep copy, which the next rendering cannot change.
    const QImage empty = staff->image().copy();
    TonePlayer::Tone tone;
    tone.setNote(kA4, kA4);
    tones().addTone(nullptr, 2, tone, true);
    staff->renderBitmap();
    QCOMPARE(staff->image(), empty);
    // An octave higher, 880 Hz, is within the range. This proves that the staff does paint notes
    // and that the equal images above mean something.
    tone.setNote(kA4 + 12, kA4 + 12);
    tones().addTone(nullptr, 2, tone, true);
    staff->renderBitmap();
    QVERIFY(staff->image() != empty);
}

/// Between two notes beside middle C there is no room for their names.
void MusicViewTest::namesOfBothStavesKeepApart()
{
    QFETCH(bool, upright);
    AmbitusView *const staff = makeView<AmbitusView>(upright, 110);
    // Serves as a ruler: its keys tell where a semitone lies on the staff.
    KeyboardView *const keyboard = makeView<KeyboardView>(upright, 70);
    staff->renderBitmap();
    const QImage empty = staff->image().copy();
    constexpr int kA3 = 45;
    constexpr int kB3 = 47;
    constexpr int kC4 = 48;
    // The two notes are three semitones apart on either side of the gap between the staves, with
    // B3 in between.
    for (const int semitone : {kA3, kC4}) {
        TonePlayer::Tone tone;
        tone.setNote(semitone, semitone);
        tones().addTone(nullptr, 2, tone, true);
    }
    staff->renderBitmap();
    const QPoint place = keyboard->keyRect(kB3).center().toPoint();
    constexpr int kGap = 5;
    // A strip of ten pixels around B3 across the whole staff. With the notes it must look just as
    // it did without them, so neither name may reach into it.
    const QRect between = upright ? QRect(0, place.y() - kGap, staff->width(), 2 * kGap)
                                  : QRect(place.x() - kGap, 0, 2 * kGap, staff->height());
    QCOMPARE(staff->image().copy(between), empty.copy(between));
}

/// Each change tells all views: two that answer with notes of their own would never come to rest.
void MusicViewTest::windowsOfOneDocumentDoNotFightOverTheNote()
{
    // Makes the keyboards pass the tracked pitch on as a note, which is what this test is about.
    m_engine->engine.getOptions().analyzerDisplayType.trackPitchNoteDispatch = true;
    FileSession &first = session();
    FileSession &second = *m_engine->engine.createFileSession(false, &first);
    // Held by a pointer so that it can go before its session is closed further down.
    auto firstKeys = std::make_unique<KeyboardView>(&first, m_page.get(), 1, 0);
    KeyboardView secondKeys(&second, m_page.get(), 2, 0);
    // Set by hand in place of an analysis: 440 Hz is A4 and 493.9 Hz is B4, two semitones higher.
    first.getFreqViewModelSpectrum()->currentResult().pitch = 440;
    second.getFreqViewModelSpectrum()->currentResult().pitch = 493.9;

    for (FileSession *active : {&first, &second}) {
        QVERIFY(m_engine->engine.activateFileSession(active->getId()));
        // The keyboard of the first window gets the last turn in both rounds. When the second
        // window is active, the note must stay B4 all the same.
        firstKeys->aboutToDraw();
        secondKeys.aboutToDraw();
        firstKeys->aboutToDraw();
        QCOMPARE(playing(2), std::vector<int>{active == &first ? kA4 : kB4});
    }
    // The document still owns the selected tones.
    firstKeys.reset();
    // The second window still shows the document, so the owner of its tones must outlive the first
    // one.
    m_engine->engine.closeFileSession(&first);
    QVERIFY(tones().getOwner());
}

/// Of two documents side by side only one has a keyboard, which stands for the active one.
void MusicViewTest::panesShareAKeyboard()
{
    m_engine->engine.getOptions().analyzerDisplayType.trackPitchNoteDispatch = true;
    // Belongs to the first session, and no keyboard is made for the second.
    KeyboardView *const keyboard = makeView<KeyboardView>(true, 70);
    const auto isPainted = [keyboard](int semitone) {
        keyboard->renderBitmap();
        return keyboard->image().pixelColor(keyboard->keyRect(semitone).center().toPoint()) ==
               ColorTable::getQColor(ColorTable::Playing);
    };
    FileSession &first = session();
    // Without a session to copy from, this is a document of its own, unlike the second window in
    // the test before.
    FileSession &second = *m_engine->engine.createFileSession(false, nullptr);
    second.setViewLayout(QRect(0, 0, 100, 100), false, false, 0);
    first.getFreqViewModelSpectrum()->currentResult().pitch = 440;
    second.getFreqViewModelSpectrum()->currentResult().pitch = 493.9;
    // The other document comes first and its own second, so that the way back is tested too.
    for (FileSession *active : {&second, &first}) {
        QVERIFY(m_engine->engine.activateFileSession(active->getId()));
        keyboard->aboutToDraw();
        // The keyboard must know whose note it shows, and just that note may be lit: B4 for the
        // second document, A4 for the first.
        QCOMPARE(keyboard->showsOtherDocument(), active == &second);
        QCOMPARE(isPainted(kB4), active == &second);
        QCOMPARE(isPainted(kA4), active == &first);
    }
    QVERIFY(m_engine->engine.activateFileSession(second.getId()));
    // Closed while it is active and the keyboard stands for it; the keyboard must then turn back
    // to its own document.
    m_engine->engine.closeFileSession(&second);
    QVERIFY(!keyboard->showsOtherDocument());
}

QTEST_MAIN(MusicViewTest)
#include "MusicViewTest.moc"
