/*
 * Plays mouse and key events on the chart inside an IPAChartViewFrame and checks what they do to
 * the tone options, to the rulers of the current session and to the collection of vowel charts.
 * Places are given as pairs of resonances and turned into pixels by the chart's own axes, so the
 * tests don't depend on the layout. Every test gets a new engine and frame from init(), while the
 * collection of charts is shared and has to be refilled there. Undo and the saved state are
 * checked on the session, since changed rulers are changes of the document.
 */
#include "core/TestEngine.h"
#include "options/SorvaneGraphOptions.h"
#include "schemas/IPAChartData.h"
#include "schemas/SchemaManager.h"
#include "session/TestView.h"
#include "sliders/SliderData.h"
#include "tones/ToneGeneratorOptions.h"
#include "vowelchart/IPAChartView.h"
#include "vowelchart/IPAChartViewFrame.h"

#include <QComboBox>
#include <QtTest>

namespace
{
/// A window whose title is made while a change is announced.
struct TitledView : TestView {
    using TestView::TestView;
    void setModified() override
    {
        TestView::setModified();
        // The flag only ever goes up, so a single announcement made while the session counted as
        // unsaved is remembered, even if later ones find it saved.
        hadMark |= !session->isSaved();
    }
    bool hadMark = false;
};
} // namespace

/// What the mouse does on the vowel chart.
class VowelChartTest : public QObject
{
    Q_OBJECT

private slots:
    void init();
    void cleanup();
    void turnsPlacesIntoResonances_data();
    void turnsPlacesIntoResonances();
    void dragMovesResonancesAndRulers();
    void ownRulersComeBackInOneStep();
    void listeningIsNoChangeOfAFileWithoutRulers();
    void dragEndsWithTheButton();
    void buildsAPath();
    void movedVowelsGoIntoACopy();

private:
    Options::SorvaneGraphOptions &options() { return m_engine->engine.getOptions(); }
    Options::ToneGeneratorOptions &tones() { return m_engine->engine.getToneGeneratorOptions(); }
    IPAChartView &chart() { return *m_frame->chart(); }
    // Asks for the axes anew at each call, because they may have changed since the last drag.
    // Rounding to whole pixels is the reason why results are compared with isNear().
    QPoint place(double first, double second) { return chart().axes().toPoint(first, second).toPoint(); }
    // Goes through press, two moves and release like a real drag. The moves name no button of
    // their own but report the left one as held, which is what tells them apart from the move in
    // dragEndsWithTheButton().
    void drag(const QPoint &from, const QPoint &to)
    {
        const auto send = [this](QEvent::Type type, const QPoint &point, Qt::MouseButton button) {
            QMouseEvent event(type, point, button, Qt::LeftButton, {});
            QCoreApplication::sendEvent(&chart(), &event);
        };
        send(QEvent::MouseButtonPress, from, Qt::LeftButton);
        send(QEvent::MouseMove, (from + to) / 2, Qt::NoButton);
        send(QEvent::MouseMove, to, Qt::NoButton);
        send(QEvent::MouseButtonRelease, to, Qt::LeftButton);
    }
    // Compares by ratio, so the tolerance grows with the frequency: for 500 anything between 490
    // and 510 passes, for 1500 anything between 1470 and 1530. The expected value must not be
    // zero.
    static bool isNear(double value, double expected) { return std::abs(value / expected - 1) < 0.02; }

    std::unique_ptr<TestEngine> m_engine;
    std::unique_ptr<IPAChartViewFrame> m_frame;
};

void VowelChartTest::init()
{
    m_engine = std::make_unique<TestEngine>([](DeviceOptionsManager &) {});
    // The session has to exist before the tests ask for its rulers; those that need a sound of
    // their own open one later.
    m_engine->engine.createFileSession(true, nullptr);
    IPAChartData vowels;
    vowels.vowels = {{"i", 240, 2400}, {"a", 850, 1610}, {"u", 250, 595}};
    // Being read-only is what makes movedVowelsGoIntoACopy() end up with a second chart instead of
    // a changed first one.
    vowels.readOnly = vowels.isDefault = true;
    vowels.category = "Vowels";
    // The collection is reached through a free function and not through the engine, so a copy made
    // by an earlier test would still be in it.
    ipaChartSchemas() = {};
    std::string name = "Cardinal";
    ipaChartSchemas().addSchema(name, vowels, true);
    m_engine->engine.getIPAChartData() = vowels;
    m_frame = std::make_unique<IPAChartViewFrame>(nullptr, nullptr);
    m_frame->resize(520, 480);
    m_frame->show();
}

void VowelChartTest::cleanup()
{
    // The frame goes first, as it was built while this engine existed and shows its data.
    m_frame.reset();
    m_engine.reset();
}

void VowelChartTest::turnsPlacesIntoResonances_data()
{
    QTest::addColumn<bool>("logarithmic");
    QTest::newRow("logarithmic") << true;
    QTest::newRow("linear") << false;
}

void VowelChartTest::turnsPlacesIntoResonances()
{
    QFETCH(bool, logarithmic);
    options().vowelChartIsLog = logarithmic;
    // A copy of the axes, so the option has to be set before they are fetched.
    const VowelChartAxes axes = chart().axes();
    // /i/ stands at the upper left, /u/ at the upper right, /a/ below.
    QVERIFY(axes.toPoint(240, 2400).x() < axes.toPoint(250, 595).x());
    QVERIFY(axes.toPoint(240, 2400).y() < axes.toPoint(850, 1610).y());
    for (const auto &[first, second] : {std::pair(200.0, 400.0), std::pair(500.0, 1500.0), std::pair(1200.0, 3000.0)}) {
        const QPointF point = axes.toPoint(first, second);
        // One pixel of slack on each side lets points on the very border pass.
        QVERIFY(axes.place().adjusted(-1, -1, 1, 1).contains(point));
        QVERIFY(isNear(axes.firstAt(point), first));
        QVERIFY(isNear(axes.secondAt(point), second));
    }
}

void VowelChartTest::dragMovesResonancesAndRulers()
{
    drag(place(400, 2000), place(500, 1500));
    const auto [first, second] = tones().currentNode().firstTwoFormants();
    QVERIFY2(isNear(first, 500) && isNear(second, 1500), qPrintable(QString("%1 %2").arg(first).arg(second)));
    // A vowel without them would sound like any other.
    QVERIFY(tones().currentNodeFilters()[0].enabled && tones().currentNodeFilters()[1].enabled);
    // A reference to the session's own lines, so the checks after the second drag see the current
    // rulers without fetching them again.
    const std::vector<Line> &rulers = m_engine->session()->getSliderData()->rulers.lines();
    QCOMPARE(rulers.size(), std::size_t(2));
    QVERIFY(isNear(static_cast<double>(rulers[0].frequency), 500));
    QVERIFY(isNear(static_cast<double>(rulers[1].frequency), 1500));

    // With the option off the resonances go on to 300 and 800 while the first ruler stays at 500.
    options().vowelChartControlRulers = false;
    drag(place(500, 1500), place(300, 800));
    QVERIFY(isNear(static_cast<double>(rulers[0].frequency), 500));
    QVERIFY(isNear(tones().currentNode().firstTwoFormants().first, 300));
}

void VowelChartTest::ownRulersComeBackInOneStep()
{
    QVERIFY(m_engine->open(std::vector<float>(1000), 1, 8000));
    FileSession &document = *m_engine->session();
    const std::vector<float> measured = {310, 620, 930, 1240, 1550, 1860, 2170, 2480};
    // Eight rulers are more than the chart sets itself, so the undo below has to bring back a
    // whole list and not just two values.
    document.editSliders(FileManagerCommands::SliderCommand::ChangeRulers, [&measured](SliderData &sliders) {
        for (const float frequency : measured)
            sliders.rulers.addRuler(frequency);
    });
    // Makes the eight rulers the clean state, to which the two undo steps must lead back.
    document.setClean();
    const auto frequencies = [&document] {
        std::vector<float> result;
        for (const Line &line : document.getSliderData()->rulers.lines())
            result.push_back(line.frequency);
        return result;
    };
    const std::size_t resonances = tones().currentNodeFilters().size();
    drag(place(400, 2000), place(500, 1500));
    QTest::mouseClick(&chart(), Qt::LeftButton, {}, place(300, 2200));
    QVERIFY(!document.isClean());
    // Those of the document are not made audible.
    QVERIFY(isNear(tones().currentNode().firstTwoFormants().second, 2200));
    // The eight rulers would give eight filters if they were taken over; the count may only rise
    // to six, or stay if it was higher before.
    QCOMPARE(tones().currentNodeFilters().size(), std::max(resonances, std::size_t(6)));
    // Takes back the click alone. The whole drag, with its press, moves and release, is the one
    // step that the next undo removes.
    document.undo();
    QVERIFY(isNear(static_cast<double>(frequencies()[0]), 500));
    document.undo();
    QCOMPARE(frequencies(), measured);
    QVERIFY(document.isClean());
}

void VowelChartTest::listeningIsNoChangeOfAFileWithoutRulers()
{
    QVERIFY(m_engine->open(std::vector<float>(1000), 1, 8000));
    FileSession &document = *m_engine->session();
    const std::vector<Line> &rulers = document.getSliderData()->rulers.lines();
    // Has to exist before the clicks, since it records what the session says during them and not
    // only afterwards.
    const TitledView view(&document);
    QTest::mouseClick(&chart(), Qt::LeftButton, {}, place(500, 1500));
    QTest::mouseClick(&chart(), Qt::LeftButton, {}, place(300, 2200));
    QCOMPARE(rulers.size(), std::size_t(2));
    // The final state alone would not show a mark that appeared for a moment and went away.
    QVERIFY(document.isSaved() && !view.hadMark);
    document.undo();
    QVERIFY(document.isClean());
    document.undo();
    QVERIFY(rulers.empty() && document.isClean());
    document.redo();
    QVERIFY(document.isClean());

    // They were saved, and belong to the file.
    document.setClean();
    // The same kind of click as before, but now the two rulers are part of the clean state, so
    // changing them counts.
    QTest::mouseClick(&chart(), Qt::LeftButton, {}, place(300, 2200));
    QVERIFY(!document.isClean());
}

void VowelChartTest::dragEndsWithTheButton()
{
    QTest::mousePress(&chart(), Qt::LeftButton, {}, place(500, 1500));
    // The release went to a dialog.
    QMouseEvent move(QEvent::MouseMove, place(300, 2200), Qt::NoButton, Qt::NoButton, {});
    // No button is held during this move, so it must not carry on the drag: the first resonance
    // stays at 500 instead of going to 300.
    QCoreApplication::sendEvent(&chart(), &move);
    QVERIFY(isNear(tones().currentNode().firstTwoFormants().first, 500));
}

void VowelChartTest::buildsAPath()
{
    // The same call switches the tool on here and off again after the three clicks.
    chart().onActivateTool();
    for (const auto &[first, second] : {std::pair(300.0, 2200.0), std::pair(800.0, 1400.0), std::pair(300.0, 700.0)})
        QTest::mouseClick(&chart(), Qt::LeftButton, {}, place(first, second));
    chart().onActivateTool();
    QCOMPARE(tones().nodes.size(), std::size_t(3));
    // Three nodes are spread evenly over the time, at 0, 0.5 and 1, and the one added last is
    // selected.
    QCOMPARE(tones().nodes[1].timeFraction, 0.5);
    QCOMPARE(tones().selectedNodeIndex, 2);
    QVERIFY(isNear(tones().nodes[0].firstTwoFormants().second, 2200));

    // Without the tool a press selects a node, and the mouse moves that one only.
    drag(place(800, 1400), place(700, 1100));
    QCOMPARE(tones().selectedNodeIndex, 1);
    QVERIFY(isNear(tones().nodes[1].firstTwoFormants().first, 700));
    QVERIFY(isNear(tones().nodes[2].firstTwoFormants().first, 300));
    QTest::keyClick(&chart(), Qt::Key_Delete);
    QCOMPARE(tones().nodes.size(), std::size_t(2));
    // The selection is cleared and does not pass to a neighbour, so deleting once more has nothing
    // to remove.
    QCOMPARE(tones().selectedNodeIndex, -1);
    // Nothing is selected.
    chart().onDeleteItem();
    QCOMPARE(tones().nodes.size(), std::size_t(2));
}

void VowelChartTest::movedVowelsGoIntoACopy()
{
    auto *charts = m_frame->findChild<FontStyleComboBox *>();
    // Setting the index from code does not emit activated(), which Qt keeps for choices of the
    // user, so it is emitted by hand.
    const auto choose = [charts](int row) {
        charts->setCurrentIndex(row);
        emit charts->activated(row);
    };
    // The last row is no chart but the entry that starts the editing of vowels.
    choose(charts->count() - 1);
    QVERIFY(m_frame->isEditingVowels());
    // Starts on the vowel "a", which is at index 1 in the list that init() fills.
    drag(place(850, 1610), place(700, 1200));
    QCOMPARE(ipaChartSchemas().currentName(), std::string("Cardinal1"));
    QVERIFY(isNear(static_cast<double>(ipaChartSchemas().current()->vowels[1].f1), 700));
    QCOMPARE(ipaChartSchemas().find("Cardinal")->vowels[1].f1, 850.0f);
    QCOMPARE(charts->currentText().trimmed(), QString("Cardinal1"));
    // Further changes go into the same copy, and the resonances stay.
    drag(place(240, 2400), place(300, 2000));
    QCOMPARE(ipaChartSchemas().schemas().size(), std::size_t(2));
    QVERIFY(tones().nodes.empty());

    // That chart is shown already.
    choose(charts->currentIndex());
    QVERIFY(!m_frame->isEditingVowels());
    choose(charts->findData("Cardinal", FontStyleComboBox::NameRole));
    QCOMPARE(m_engine->engine.getIPAChartData().vowels[1].f1, 850.0f);
}

QTEST_MAIN(VowelChartTest)
#include "VowelChartTest.moc"
