/*
 * Drives the scale windows with synthetic mouse and wheel events and checks the ranges, rulers and
 * options they change. For each test row init() builds an engine, a session and a page;
 * makeScale() puts one scale on that page, and drag() or turnWheel() sends it events that are
 * handled before the call returns. The engine has to exist before the page and outlive it, since
 * the page is given a pointer to the session.
 */
#include "core/TestEngine.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "interfaces/CursorInfo.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "scales/AmplitudeScaleWindow.h"
#include "scales/FrequencyScaleWindow.h"
#include "scales/IntensityScaleWindow.h"
#include "sliders/SliderData.h"

#include <QMouseEvent>
#include <QtTest>

namespace
{
// Reports each event as not handled and ignores the defer target, so the page has a parent without
// any behaviour of its own.
struct NoParentView : MultiOpenGLWindow::MultiOpenGLParentView {
    bool handleInputEvent(QEvent *) override { return false; }
    void setDeferTarget(OpenGLChildWindow *) override {}
};

void drag(OpenGLChildWindow &view, const QPoint &from, const QPoint &to)
{
    const auto send = [&view](QEvent::Type type, const QPoint &point, Qt::MouseButton button) {
        QMouseEvent event(type, point, button, Qt::LeftButton, {});
        QCoreApplication::sendEvent(&view, &event);
    };
    send(QEvent::MouseButtonPress, from, Qt::LeftButton);
    // Qt gives move events no button of their own; the held one stands only in the set of buttons.
    // The stop halfway makes the drag arrive in two parts, whose effects must add up to the whole
    // way.
    send(QEvent::MouseMove, (from + to) / 2, Qt::NoButton);
    send(QEvent::MouseMove, to, Qt::NoButton);
    send(QEvent::MouseButtonRelease, to, Qt::LeftButton);
}

void turnWheel(OpenGLChildWindow &view, const QPoint &point, int notches)
{
    // Qt counts 120 units of angle to a common wheel notch.
    QWheelEvent event(point, point, {}, QPoint(0, 120 * notches), {}, {}, Qt::NoScrollPhase, false);
    QCoreApplication::sendEvent(&view, &event);
}
} // namespace

class ScaleWindowTest : public QObject
{
    Q_OBJECT

private slots:
    void init();
    void cleanup();
    void frequencyFollowsTheMouse_data();
    void frequencyFollowsTheMouse();
    void dragsFrequencyRuler();
    void levelFollowsTheMouse_data();
    void levelFollowsTheMouse();
    void wheelZoomsAmplitudesBothWays_data();
    void wheelZoomsAmplitudesBothWays();

private:
    FileSession &session() { return *m_engine->session(); }
    Options::SorvaneGraphOptions &options() { return m_engine->engine.getOptions(); }
    // frequenciesVertical is the direction of the frequency axis, not of the scale: a level scale
    // stands across it, which is why levelFollowsTheMouse() passes the opposite. Both converters
    // get as many steps as the longer side has pixels.
    template <typename Scale, typename... Arguments>
    std::unique_ptr<Scale> makeScale(bool frequenciesVertical, const QSize &size, Arguments... arguments)
    {
        session().setFrequencyAxisOrientation(frequenciesVertical, frequenciesVertical);
        for (const int axis : {0, 1})
            session().getLinLogConverter(axis)->setSteps(std::max(size.width(), size.height()));
        auto scale = std::make_unique<Scale>(&session(), m_page.get(), 1, arguments...);
        scale->setGeometry(QRect(QPoint(), size));
        return scale;
    }

    std::unique_ptr<TestEngine> m_engine;
    NoParentView m_parentView;
    // Declared last and so destroyed first, before the parent view and the engine whose session it
    // was given.
    std::unique_ptr<MultiOpenGLWindow> m_page;
};

void ScaleWindowTest::init()
{
    m_engine = std::make_unique<TestEngine>([](DeviceOptionsManager &) {});
    m_engine->engine.createFileSession(true, nullptr);
    m_page = std::make_unique<MultiOpenGLWindow>(nullptr, &m_parentView, &session());
}

void ScaleWindowTest::cleanup()
{
    m_page.reset();
    m_engine.reset();
}

void ScaleWindowTest::frequencyFollowsTheMouse_data()
{
    QTest::addColumn<bool>("vertical");
    QTest::newRow("upright") << true;
    QTest::newRow("lying") << false;
}

/// What lay under the mouse when the drag began, or when the wheel turned, still lies there.
void ScaleWindowTest::frequencyFollowsTheMouse()
{
    QFETCH(bool, vertical);
    const auto scale = makeScale<FrequencyScaleWindow>(vertical, vertical ? QSize(50, 400) : QSize(400, 20), 0);
    LinLogConverter range = *session().getLinLogConverter(0);
    // Upright, 200 to 2000 Hz on 400 pixels puts about 1000 Hz at y = 120 and 710 Hz at y = 180.
    // After the drag, about 1000 Hz must lie at 180.
    range.setRange(200, 2000, false);
    m_engine->engine.setFrequencyRange(range);
    const QPoint from = vertical ? QPoint(9, 120) : QPoint(120, 9);
    const QPoint to = vertical ? QPoint(9, 180) : QPoint(180, 9);

    const double grabbed = scale->valueAt(from);
    drag(*scale, from, to);
    QVERIFY2(std::abs(scale->valueAt(to) / grabbed - 1) < 0.01, qPrintable(QString::number(scale->valueAt(to))));

    const double low = session().getLinLogConverter(0)->reference;
    turnWheel(*scale, to, 2);
    QVERIFY2(std::abs(scale->valueAt(to) / grabbed - 1) < 0.02, qPrintable(QString::number(scale->valueAt(to))));
    QVERIFY(session().getLinLogConverter(0)->reference > low);

    range.setRange(300, 900, false);
    m_engine->engine.setFrequencyRange(range);
    CursorInfo info;
    // The range changed without a mouse event, so the status must be worked out from the last
    // mouse position and the present range, not from a remembered frequency.
    scale->fillStatusTexts(info);
    QCOMPARE(info.frequency, scale->valueAt(to));
}

void ScaleWindowTest::dragsFrequencyRuler()
{
    const auto scale = makeScale<FrequencyScaleWindow>(true, QSize(50, 400), 0);
    RulerData &rulers = session().getSliderData()->rulers;
    rulers.addRuler(300);
    rulers.addRuler(500);
    const LinLogConverter &frequencies = *session().getLinLogConverter(0);
    const double low = frequencies.stepToValue(0);
    // Pressing finds a ruler by its pixel, which is filled in by hand here.
    for (Line &line : rulers.lines())
        line.pixel[0] = frequencies.valueToPixel(static_cast<double>(line.frequency));
    const int target = frequencies.valueToPixel(900);

    drag(*scale, QPoint(10, rulers.lines()[0].pixel[0]), QPoint(10, target));
    QCOMPARE(rulers.lines().size(), std::size_t(2));
    // The ruler from 300 passed 500 on its way to 900, so the lines are in a new order and the
    // untouched one comes first.
    QCOMPARE(rulers.lines()[0].frequency, 500.0f);
    QVERIFY(std::abs(static_cast<double>(rulers.lines()[1].frequency) / 900 - 1) < 0.02);
    QCOMPARE(frequencies.stepToValue(0), low);
    QVERIFY(!session().isClean());
}

void ScaleWindowTest::levelFollowsTheMouse_data()
{
    QTest::addColumn<bool>("vertical");
    QTest::newRow("upright") << true;
    QTest::newRow("lying") << false;
}

void ScaleWindowTest::levelFollowsTheMouse()
{
    QFETCH(bool, vertical);
    const auto scale = makeScale<IntensityScaleWindow>(!vertical, vertical ? QSize(50, 300) : QSize(300, 20));
    options().analyzerData.setColorMapTop(-30);
    options().analyzerData.setColorMapRange(60);
    const QPoint from = vertical ? QPoint(9, 100) : QPoint(100, 9);
    const QPoint to = vertical ? QPoint(9, 150) : QPoint(50, 9);
    const double grabbed = scale->valueAt(from);
    drag(*scale, from, to);
    QVERIFY(std::abs(scale->valueAt(to) - grabbed) < 0.01);
    // 60 dB on 300 pixels is 0.2 dB per pixel, so 50 pixels move the top by 10, from -30 to -20.
    // The wheel then takes a tenth off the range: 60 becomes 54.
    QCOMPARE(options().analyzerData.colorMapTop, -20.0);
    turnWheel(*scale, to, 1);
    QCOMPARE(options().analyzerData.colorMapRange, 54.0);
}

void ScaleWindowTest::wheelZoomsAmplitudesBothWays_data()
{
    QTest::addColumn<bool>("decibels");
    QTest::newRow("amplitudes") << false;
    QTest::newRow("decibels") << true;
}

/// At the limit turns are not collected: one notch back shows an effect.
void ScaleWindowTest::wheelZoomsAmplitudesBothWays()
{
    QFETCH(bool, decibels);
    options().windowLayout.waveformUseDB = decibels;
    const auto scale = makeScale<AmplitudeScaleWindow>(true, QSize(50, 300));
    // The greatest magnitude lies at the bottom for decibels, at -60, and at the top for
    // amplitudes, at 1.
    const auto farthest = [&] { return std::abs(scale->valueAt(QPoint(0, decibels ? 300 : 0))); };
    for (int i = 0; i < 50; ++i)
        turnWheel(*scale, QPoint(5, 5), -1);
    const double largest = farthest();
    QCOMPARE(largest, decibels ? 60.0 : 1.0);
    turnWheel(*scale, QPoint(5, 5), 1);
    QVERIFY(std::abs(farthest() - 0.9 * largest) < 1e-6);
}

QTEST_MAIN(ScaleWindowTest)
#include "ScaleWindowTest.moc"
