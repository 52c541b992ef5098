/*
 * Opens a real window with two views, arranges them in one or two panes and compares single pixels
 * of its picture with the places the views report. Each row starts a window of its own, tiles it,
 * moves and resizes it, and waits for it to settle before the picture is taken. The surface format
 * is set in main(), before the application and its windows exist.
 */
#include "framework/TestHostWindow.h"

#include <QSurfaceFormat>

namespace
{
struct Mode {
    const char *name;
    int tiling;
};
} // namespace

class HostWindowTest : public QObject
{
    Q_OBJECT

private slots:
    void paintsEveryViewInItsPlace_data();
    void paintsEveryViewInItsPlace();
};

void HostWindowTest::paintsEveryViewInItsPlace_data()
{
    QTest::addColumn<int>("tiling");
    QTest::newRow("one pane") << int(MdiPaneManager::kOnePane);
    QTest::newRow("stacked") << int(MdiPaneManager::kStacked);
    QTest::newRow("side by side") << int(MdiPaneManager::kSideBySide);
}

/// Looks at the corner pixels of all views after moving, resizing and splitting.
void HostWindowTest::paintsEveryViewInItsPlace()
{
    QFETCH(int, tiling);
    TestHostWindow window(2);
    QVERIFY(window.start());
    // One pane needs no call, as the window starts that way.
    if (tiling == MdiPaneManager::kStacked)
        window.tabs->setPanesStacked();
    else if (tiling == MdiPaneManager::kSideBySide)
        window.tabs->setPanesSideBySide();
    window.move(43, 57);
    // Both sizes are odd, so halving them leaves a remainder that shows rounding errors between
    // the panes.
    window.resize(611, 377);
    QVERIFY(window.settle());

    const QImage picture = window.picture();
    // Saved before the checks, so that a failing run leaves its picture too. The name holds the
    // pixel ratio, which keeps runs at different scales apart.
    const QString folder = qEnvironmentVariable("TEST_PICTURES");
    if (!folder.isEmpty())
        picture.save(QStringLiteral("%1/host-%2-%3.png").arg(folder).arg(tiling).arg(window.host->devicePixelRatio()));
    int visible = 0;
    for (const auto &view : window.views) {
        // Views that are not laid out have no place to check; the count at the end makes sure that
        // not too many are skipped.
        if (!view->session->getViewLayoutFlag())
            continue;
        ++visible;
        const QRect green = view->green->deviceGeometry();
        const QRect blue = view->blue->deviceGeometry();
        QVERIFY(QRect(QPoint(), picture.size()).contains(green.united(blue)));
        // bottom() is the last row inside a QRect, so blue starts right below green without gap or
        // overlap.
        QCOMPARE(green.bottom() + 1, blue.top());
        // The green view has one white pixel at its top left. A picture that is shifted by a pixel
        // or upside down fails here.
        QCOMPARE(picture.pixel(green.topLeft()), 0xFFFFFFFF);
        QCOMPARE(picture.pixel(green.topLeft() + QPoint(0, 1)), GreenView::kColour);
        QCOMPARE(picture.pixel(green.bottomRight()), GreenView::kColour);
        // The frame is one pixel wide: the corner shows it and the next pixel inwards does not.
        QCOMPARE(picture.pixel(blue.topLeft()), BlueView::kFrame);
        QCOMPARE(picture.pixel(blue.topLeft() + QPoint(1, 1)), BlueView::kColour);
        QCOMPARE(picture.pixel(blue.bottomRight() - QPoint(1, 1)), BlueView::kColour);
        QCOMPARE(picture.pixel(blue.bottomRight()), BlueView::kFrame);
    }
    QCOMPARE(visible, tiling == MdiPaneManager::kOnePane ? 1 : 2);
}

int main(int argc, char **argv)
{
    QSurfaceFormat format;
    format.setVersion(3, 3);
    format.setProfile(QSurfaceFormat::CoreProfile);
    format.setSamples(16);
    QSurfaceFormat::setDefaultFormat(format);
    QApplication application(argc, argv);
    HostWindowTest test;
    return QTest::qExec(&test, argc, argv);
}
#include "HostWindowTest.moc"
