/*
 * Sends mouse events straight to a FormantPathTimeline2 and checks how the nodes follow. The nodes
 * belong to the engine's tone options, so results are read there and not from the widget. The
 * steps build on each other: later drags start from the order and the places that the earlier ones
 * left.
 */
#include "colours/ColorHelpers.h"
#include "core/TestEngine.h"
#include "tones/ToneGeneratorOptions.h"
#include "vowelchart/FormantPathTimeline2.h"

#include <QMouseEvent>
#include <QtTest>

/// A node that is dragged past another one changes its place in the path and stays selected.
class FormantPathTimelineTest : public QObject
{
    Q_OBJECT

private slots:
    void draggedNodeKeepsSelection();
};

void FormantPathTimelineTest::draggedNodeKeepsSelection()
{
    TestEngine engine([](DeviceOptionsManager &) {});
    Options::ToneGeneratorOptions &tones = engine.engine.getToneGeneratorOptions();
    tones.nodes.resize(3);
    for (std::size_t i = 0; i < tones.nodes.size(); ++i) {
        // The first formants 300, 500 and 700 tell the nodes apart once their places have changed.
        tones.nodes[i].assignPadded(tones.defaultNode, 300 + 200 * double(i), 1500);
        tones.nodes[i].timeFraction = double(i) / 2;
        tones.nodes[i].color = makeDistinctColor(int(i), 0);
    }
    FormantPathTimeline2 timeline(nullptr);
    timeline.resize(400, timeline.height());
    QSignalSpy selected(&timeline, &GraphWidget::selectedNodeChanged);

    const auto send = [&timeline](QEvent::Type type, double x) {
        QMouseEvent event(type, QPointF(x, 5), Qt::LeftButton, Qt::LeftButton, {});
        QCoreApplication::sendEvent(&timeline, &event);
    };
    send(QEvent::MouseButtonPress, 200);
    QCOMPARE(tones.selectedNodeIndex, 1);
    QCOMPARE(selected.size(), 1);
    // Far beyond the width of 400 the fraction stops at 1.0, level with the last node but not past
    // it, so the index stays 1.
    send(QEvent::MouseMove, 2000);
    QCOMPARE(tones.nodes[1].timeFraction, 1.0);
    send(QEvent::MouseMove, 10);
    send(QEvent::MouseMove, -500);
    send(QEvent::MouseButtonRelease, -500);
    // It came after the node that was there.
    QCOMPARE(tones.selectedNodeIndex, 1);
    QCOMPARE(tones.nodes[1].timeFraction, 0.0);

    send(QEvent::MouseButtonPress, 395);
    send(QEvent::MouseMove, 100);
    send(QEvent::MouseButtonRelease, 100);
    QCOMPARE(tones.selectedNodeIndex, 2);
    send(QEvent::MouseButtonPress, 5);
    send(QEvent::MouseMove, 300);
    // Two nodes lay at 0.0 and the later one was picked. On its way to 300 it passes the node left
    // near 100, so its index grows from 1 to 2.
    send(QEvent::MouseButtonRelease, 300);
    QCOMPARE(tones.selectedNodeIndex, 2);
    QCOMPARE(tones.nodes[2].firstTwoFormants().first, 500.0);
}

QTEST_MAIN(FormantPathTimelineTest)
#include "FormantPathTimelineTest.moc"
