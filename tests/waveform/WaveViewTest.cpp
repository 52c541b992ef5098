/*
 * Opens a generated sound in a real window, sends mouse events to its views and checks the drawn
 * pixels as well as the time ruler model. WaveDocument creates the views and lays them out,
 * TestHostWindow holds the engine and takes the picture, and the tests turn seconds into pixels
 * through the converter of a view. Options, selection and visible range live in the session and
 * the engine, so a test changes them there, has the views updated and waits with settle() before
 * it looks at the picture. The document depends on the window and its session, which fixes the
 * order of setup and teardown.
 */
#include "waveform/WaveView.h"
#include "colours/ColorTable.h"
#include "foundation/Rounding.h"
#include "framework/RangedViewStates.h"
#include "framework/TestHostWindow.h"
#include "framework/ViewId.h"
#include "scales/AmplitudeScaleWindow.h"
#include "scales/TimeScaleWindow.h"
#include "support/OpenGLTest.h"
#include "timeruler/TimeRulerEventManager.h"
#include "timeruler/TimeRulerMarker.h"
#include "timeruler/TimeRulerModel.h"
#include "timeruler/WaveViewModelInput.h"
#include "waveform/TimeRulerView.h"

#include <cmath>

namespace
{
constexpr int kRate = 44100;
constexpr int kSeconds = 4;
constexpr float kAmplitude = 0.5f;
constexpr int kScaleWidth = 50;
constexpr int kScaleHeight = 22;

/// The second quarter of the sound is a tone, the rest silence.
std::vector<float> makeSound()
{
    std::vector<float> samples(kRate * kSeconds);
    // At 441 Hz and 44100 frames a second one period is exactly 100 frames, on which the checks of
    // single samples rely.
    for (int i = kRate; i < 2 * kRate; ++i)
        samples[static_cast<std::size_t>(i)] = kAmplitude * static_cast<float>(std::sin(2 * M_PI * 441 * i / kRate));
    return samples;
}

/// A waveform above a time ruler, each with a time scale below it.
struct WaveDocument : TestDocumentView {
    using TestDocumentView::TestDocumentView;
    ~WaveDocument() override
    {
        // The threads have to stand still before the windows go away.
        session->stopUpdateThreads();
        page.reset();
    }

    void recalcLayout(bool) override
    {
        // Without a host or an area there is nothing to lay out, and the view pointers stay null
        // until a later call has both.
        if (!host || session->getViewLayout().isEmpty())
            return;
        session->stopUpdateThreads();
        // The windows are created once; later calls only give them new places.
        if (!page) {
            page = std::make_unique<MultiOpenGLWindow>(host, this, session);
            wave = new WaveView(session, page.get(), ViewId::Waveform);
            ruler = new TimeRulerView(session, page.get(), ViewId::TimeRuler);
            waveScale = new WaveViewTimeScale(session, page.get(), ViewId::WaveTimeScale);
            rulerScale = new TimeRulerTimeScale(session, page.get(), ViewId::TimeRulerTimeScale);
            amplitudeScale = new AmplitudeScaleWindow(session, page.get(), ViewId::AmplitudeScale);
            page->sortChildren();
        }
        const QRect area = session->getViewLayout();
        // With an area 400 high from row 0, the waveform takes rows 0 to 177 and its scale 178 to
        // 199, the ruler 200 to 377 and its scale 378 to 399.
        const int half = area.height() / 2;
        const QRect waves = area.adjusted(kScaleWidth, 0, 0, -half - kScaleHeight);
        const QRect rulers(waves.left(), area.top() + half, waves.width(),
                           area.bottom() - area.top() - half + 1 - kScaleHeight);
        const int width = waves.width();
        // The wave range, the ruler input and the view geometry all get the same width, so that a
        // second falls on the same column in both views.
        session->getWaveViewRange()->setAvailableWidth(width);
        WaveViewModelInput &input = session->getTimeRulerModel()->input;
        input.setAvailableWidth(width);
        input.setUsedWidth(width, false, false);
        session->setFrequencyAxisOrientation(true, true);
        session->setViewGeometry(true, width, 100, true, 100, 0, 100);
        wave->setGeometry(waves);
        amplitudeScale->setGeometry(QRect(area.left(), waves.top(), kScaleWidth, waves.height()));
        waveScale->setGeometry(QRect(waves.left(), waves.bottom() + 1, width, kScaleHeight));
        ruler->setGeometry(rulers);
        rulerScale->setGeometry(QRect(rulers.left(), rulers.bottom() + 1, width, kScaleHeight));
        page->setGeometry(area);
        // Comes last, when the new widths are set.
        session->getTimeRulerEventManager()->processChanges(false);
    }

    WaveView *wave = nullptr;
    TimeRulerView *ruler = nullptr;
    WaveViewTimeScale *waveScale = nullptr;
    TimeRulerTimeScale *rulerScale = nullptr;
    AmplitudeScaleWindow *amplitudeScale = nullptr;
};

// The left button is reported as held for all types of event; the button that caused the event is
// only named for a press or a release.
void send(OpenGLChildWindow &view, QEvent::Type type, const QPoint &point, Qt::MouseButton button = Qt::NoButton,
          Qt::KeyboardModifiers modifiers = {})
{
    QMouseEvent event(type, point, button, Qt::LeftButton, modifiers);
    QCoreApplication::sendEvent(&view, &event);
}

// The move to the halfway point comes first, so the view sees a drag in steps and not a single
// jump.
void drag(OpenGLChildWindow &view, const QPoint &from, const QPoint &to, Qt::KeyboardModifiers modifiers = {})
{
    send(view, QEvent::MouseButtonPress, from, Qt::LeftButton, modifiers);
    send(view, QEvent::MouseMove, (from + to) / 2, Qt::NoButton, modifiers);
    send(view, QEvent::MouseMove, to, Qt::NoButton, modifiers);
    send(view, QEvent::MouseButtonRelease, to, Qt::LeftButton, modifiers);
}
} // namespace

class WaveViewTest : public QObject
{
    Q_OBJECT

private slots:
    // Qt needs the type registered by name to pass it through queued connections.
    void initTestCase() { qRegisterMetaType<FrameRange>("FrameRange"); }
    void init();
    void cleanup();
    void drawsBarsAtTheirLevel_data();
    void drawsBarsAtTheirLevel();
    void drawsSamplesWhenZoomedIn();
    void selectsInTheTimeScale();
    void keepsAShortSelectionThatIsClicked();
    void movesTheWindow_data();
    void movesTheWindow();
    void showsAllAfterADoubleClick_data();
    void showsAllAfterADoubleClick();

private:
    Options::WindowLayout &layout() { return m_window->engine.engine.getOptions().windowLayout; }
    FileSession &session() { return *m_document->session; }
    // Cuts off the fraction, so the result is the column that contains the moment.
    int pixelOf(const RangedViewBase &view, double seconds)
    {
        return static_cast<int>(view.timeConverter().toTarget(seconds * kRate));
    }
    /// Rows of a column that are not background, as shares of the view's height from below.
    std::pair<double, double> barAt(const OpenGLChildWindow &view, int colourId, int x);

    std::unique_ptr<TestHostWindow> m_window;
    // Declared after the window, so it is destroyed before it, in the same order as in cleanup().
    std::unique_ptr<WaveDocument> m_document;
};

void WaveViewTest::init()
{
    m_window = std::make_unique<TestHostWindow>(0);
    // Set before the sound is opened and the document is built, so that both start with two panes.
    m_window->engine.engine.getOptions().displayPanes = 2;
    QVERIFY(m_window->engine.open(makeSound(), 1, kRate));
    m_document = std::make_unique<WaveDocument>(m_window->engine.session(), m_window->host);
    m_window->panes.addWindow(session().getId());
    m_window->resize(860, 420);
    QVERIFY(m_window->start());
    m_window->engine.engine.zoomOutFully();
    // Lets the event loop run for a while after zooming out, before a test looks at anything.
    QTest::qWait(300);
}

void WaveViewTest::cleanup()
{
    // Pictures are only written if the variable names a folder, and before the reset, since they
    // are taken from the living window. Spaces are removed from the name of the data row.
    const QString folder = qEnvironmentVariable("TEST_PICTURES");
    if (!folder.isEmpty())
        m_window->picture().save(folder + "/wave-" + QTest::currentTestFunction() + "-" +
                                 QString(QTest::currentDataTag()).remove(' ') + ".png");
    m_document.reset();
    m_window.reset();
}

std::pair<double, double> WaveViewTest::barAt(const OpenGLChildWindow &view, int colourId, int x)
{
    const QImage picture = m_window->picture();
    const QRgb background = ColorTable::getQColor(colourId).rgb();
    const QRect &place = view.deviceGeometry();
    int first = -1;
    int last = -1;
    for (int y = 0; y < place.height(); ++y) {
        if (picture.pixel(place.left() + x, place.top() + y) == background)
            continue;
        first = first < 0 ? y : first;
        last = y + 1;
    }
    return {1 - static_cast<double>(last) / place.height(), 1 - static_cast<double>(first) / place.height()};
}

void WaveViewTest::drawsBarsAtTheirLevel_data()
{
    QTest::addColumn<bool>("symmetric");
    QTest::addColumn<bool>("decibels");
    QTest::addColumn<double>("bottom");
    QTest::addColumn<double>("top");
    // Half of full scale is about -6.02 dB, which on a range of 55 dB is a height of about 0.89.
    // The symmetric rows centre a bar of that length, from about 0.055 to 0.945.
    const double level = (20 * std::log10(0.5) + 55) / 55;
    QTest::newRow("skyline") << false << false << 0.0 << 0.5;
    QTest::newRow("skyline in dB") << false << true << 0.0 << level;
    QTest::newRow("symmetric") << true << false << 0.25 << 0.75;
    QTest::newRow("symmetric in dB") << true << true << (1 - level) / 2 << (1 + level) / 2;
}

void WaveViewTest::drawsBarsAtTheirLevel()
{
    QFETCH(bool, symmetric);
    QFETCH(bool, decibels);
    QFETCH(double, bottom);
    QFETCH(double, top);
    layout().symmetricWaveform = symmetric;
    layout().waveformUseDB = decibels;
    // Writing the options is not enough: the change is announced and the window has to settle
    // before the picture is taken.
    m_window->engine.engine.getOptions().notifyAmplitudeChanged();
    QVERIFY(m_window->settle());

    const auto [from, to] = barAt(*m_document->wave, ColorTable::WaveformBackground, pixelOf(*m_document->wave, 1.5));
    // The height of one row as a share of the view, so the tolerance is a row and a half whatever
    // the size of the window.
    const double pixel = 1.0 / m_document->wave->height();
    QVERIFY2(std::abs(from - bottom) < 1.5 * pixel, qPrintable(QString::number(from)));
    QVERIFY2(std::abs(to - top) < 1.5 * pixel, qPrintable(QString::number(to)));
    const auto silence = barAt(*m_document->wave, ColorTable::WaveformBackground, pixelOf(*m_document->wave, 2.5));
    // Silence may still be drawn as a thin line, of up to two rows.
    QVERIFY(silence.second - silence.first < 2.5 * pixel);
}

void WaveViewTest::drawsSamplesWhenZoomedIn()
{
    layout().symmetricWaveform = true;
    layout().waveformUseDB = false;
    m_window->engine.engine.getOptions().notifyAmplitudeChanged();
    // 800 frames are eight periods across the whole view, wide enough to see the curve itself
    // instead of its extent in each column.
    session().getTimeRulerModel()->freqViewMarker.setFrameRange({kRate * 3 / 2, kRate * 3 / 2 + 800}, true);
    m_window->engine.engine.updateViews();
    QVERIFY(m_window->settle());
    // A quarter of a period after it has crossed the middle upward: 100 frames a period.
    const int x = roundHalfUp(m_document->wave->timeConverter().toTarget(kRate * 3 / 2 + 225));
    const auto [from, to] = barAt(*m_document->wave, ColorTable::WaveformBackground, x);
    // Frame 66375 lies 663.75 periods into the sine, where it is -1. With an amplitude of 0.5 the
    // curve is then at a quarter of the height, so 0.25 is expected.
    const bool upward = std::sin(2 * M_PI * 441 * (kRate * 1.5 + 225) / kRate) > 0;
    QVERIFY2(std::abs((from + to) / 2 - (upward ? 0.75 : 0.25)) < 0.02, qPrintable(QString::number(from)));
    // A bar from the lowest to the highest sample would span half the view; a curve only touches a
    // few rows at its turning point.
    QVERIFY(to - from < 0.1);
}

/// It is a line in a long recording, and the hand is never quite still.
void WaveViewTest::keepsAShortSelectionThatIsClicked()
{
    // With four seconds in view, 200 frames are about one pixel wide.
    const FrameRange phrase(kRate, kRate + 200);
    m_window->engine.engine.setSelection(phrase, 0, 0, true);
    // Read back from the model, so the comparison holds even if the engine stored something other
    // than the phrase.
    const FrameRange selection = session().getTimeRulerModel()->selection;
    const QPoint line(pixelOf(*m_document->ruler, 1), 5);
    drag(*m_document->ruler, line, line + QPoint(2, 0));
    QCOMPARE(session().getTimeRulerModel()->selection, selection);
    // Without this the test would pass if there had been no selection in the first place.
    QVERIFY(!selection.isEmpty());
}

/// The scale does what its view does, at the same time.
void WaveViewTest::selectsInTheTimeScale()
{
    const int first = pixelOf(*m_document->wave, 1);
    const int last = pixelOf(*m_document->wave, 3);
    drag(*m_document->waveScale, QPoint(first, 5), QPoint(last, 8), Qt::ControlModifier);
    const FrameRange selection = session().getTimeRulerModel()->selection;
    // The number of frames in two pixels, the most by which either end may be off.
    const int frames = session().getWaveViewRange()->pixelToFrame(2) - session().getWaveViewRange()->pixelToFrame(0);
    QVERIFY(std::abs(selection.start - kRate) <= frames);
    QVERIFY(std::abs(selection.end - 3 * kRate) <= frames);
}

void WaveViewTest::movesTheWindow_data()
{
    QTest::addColumn<double>("length");
    QTest::addColumn<double>("from");
    QTest::addColumn<double>("to");
    QTest::addColumn<double>("first");
    QTest::addColumn<double>("last");
    QTest::newRow("moves") << 1.0 << 1.5 << 2.25 << 1.75 << 2.75;
    // The sound is four seconds long, so a window of one second stops at 3 to 4 and keeps its
    // length.
    QTest::newRow("moves no further than the sound") << 1.0 << 1.5 << 9.0 << 3.0 << 4.0;
    QTest::newRow("resizes at the end") << 1.0 << 2.0 << 1.5 << 1.0 << 1.5;
    QTest::newRow("resizes at the beginning") << 1.0 << 1.0 << 0.5 << 0.5 << 2.0;
    // The beginning is dragged past the end at 2 but halts at 1.91, so 0.09 seconds remain.
    QTest::newRow("leaves edges to grab") << 1.0 << 1.0 << 3.0 << 1.91 << 2.0;
    // At 0.02 seconds a press on the beginning moves the whole window by 1.25 seconds instead of
    // resizing it.
    QTest::newRow("moves when its edges are too close to aim at") << 0.02 << 1.0 << 2.25 << 2.25 << 2.27;
    // Pressed and released at 3, outside the window from 1 to 2, which is then centred there.
    QTest::newRow("goes to a click beside it") << 1.0 << 3.0 << 3.0 << 2.5 << 3.5;
}

/// The window begins at second 1.
void WaveViewTest::movesTheWindow()
{
    QFETCH(double, length);
    QFETCH(double, from);
    QFETCH(double, to);
    QFETCH(double, first);
    QFETCH(double, last);
    TimeRulerView &ruler = *m_document->ruler;
    ruler.marker().setFrameRange({kRate, roundHalfUp((1 + length) * kRate)}, true);
    m_window->engine.engine.updateViews();
    const int middle = ruler.height() / 2;
    drag(ruler, QPoint(pixelOf(ruler, from), middle), QPoint(pixelOf(ruler, to), middle));
    QVERIFY(m_window->settle());
    const FrameRange window = ruler.marker().getFrameRange();
    // In seconds, which is a few pixels when all four seconds are shown.
    const double tolerance = 0.02;
    QVERIFY2(std::abs(double(window.start) / kRate - first) < tolerance, qPrintable(QString::number(window.start)));
    QVERIFY2(std::abs(double(window.end) / kRate - last) < tolerance, qPrintable(QString::number(window.end)));
}

void WaveViewTest::showsAllAfterADoubleClick_data()
{
    QTest::addColumn<int>("firstWindow");
    QTest::addColumn<double>("cursor");
    QTest::addColumn<int>("shown");
    // The window covers seconds 1 to 2, so the click at 1.5 is inside it. The cursor must end at
    // 0.5, where it was put at the start, and all four seconds are shown.
    QTest::newRow("the cursor comes back") << kRate << 0.5 << kSeconds;
    QTest::newRow("not if the first click was beside the window, which followed") << 2 * kRate << 1.5 << 1;
}

/// Which comes after a press that begins to move the window.
void WaveViewTest::showsAllAfterADoubleClick()
{
    QFETCH(int, firstWindow);
    QFETCH(double, cursor);
    QFETCH(int, shown);
    TimeRulerView &ruler = *m_document->ruler;
    const auto showSecondFrom = [&](int frame) {
        ruler.marker().setFrameRange({frame, frame + kRate}, true);
        m_window->engine.engine.updateViews();
    };
    session().getTimeRulerModel()->setPosition(kRate / 2);
    showSecondFrom(firstWindow);
    const QPoint inside(pixelOf(ruler, 1.5), ruler.height() / 2);
    send(ruler, QEvent::MouseButtonPress, inside, Qt::LeftButton);
    send(ruler, QEvent::MouseButtonRelease, inside, Qt::LeftButton);
    // The first click may have moved the window, so it is put back under the mouse. The second
    // click then falls inside it in both rows, and only the first one makes the difference.
    showSecondFrom(kRate);
    for (const QEvent::Type type : {QEvent::MouseButtonPress, QEvent::MouseButtonDblClick, QEvent::MouseButtonRelease})
        send(ruler, type, inside, Qt::LeftButton);
    // Retried until it holds or the time is up, since the range need not have its final length at
    // once. The length may be off by 0.08 seconds.
    QTRY_VERIFY(std::abs(ruler.marker().getFrameRange().length() - shown * kRate) <= kRate * 0.08);
    // The press before the double click must not leave a drag behind that goes on with the next
    // move.
    QCOMPARE(ruler.controller().currentStateId(), int(RangedViewStates::WaitId));
    const double position = double(session().getTimeRulerModel()->position) / kRate;
    QVERIFY2(std::abs(position - cursor) < 0.02, qPrintable(QString::number(position)));
}

int main(int argc, char **argv)
{
    // Takes the place of QTEST_MAIN, which would set up the application itself.
    return runOpenGLTest<WaveViewTest>(argc, argv);
}
#include "WaveViewTest.moc"
