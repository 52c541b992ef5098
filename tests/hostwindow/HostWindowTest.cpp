#include "framework/TestHostWindow.h"

#include "notes/LinLogConverter.h"
#include "options/WindowLayout.h"
#include "sliders/SliderData.h"
#include "support/OpenGLTest.h"

#include <QDropEvent>
#include <QLineEdit>
#include <QMimeData>

#include <ctime>

namespace
{
/// Shows nothing but its background.
struct PlainView : OpenGLChildWindow {
    using OpenGLChildWindow::OpenGLChildWindow;

    void paintGL() override {}
    bool getBackgroundColor(quint32 &shown) const override
    {
        shown = colour;
        return true;
    }

    quint32 colour = 0xFF303030;
};

/// Real movements of the pointer, in pixels of the window. The window hears of them later.
void movePointer(const QWindow &window, const QPoint &point)
{
    QCursor::setPos(window.mapToGlobal(point));
}

QTabBar &bar(const TestHostWindow &window, int pane)
{
    const QList<QTabBar *> bars = window.tabs->findChildren<QTabBar *>();
    for (QTabBar *candidate : bars) {
        if (candidate->count() > 0 && candidate->tabData(0) == window.tabs->tabWindowId(pane, 0))
            return *candidate;
    }
    return *bars.first();
}

std::vector<int> tabIds(const TestHostWindow &window, int pane)
{
    std::vector<int> ids;
    for (int i = 0; i < window.tabs->tabCount(pane); ++i)
        ids.push_back(window.tabs->tabWindowId(pane, i));
    return ids;
}

void dragTab(QTabBar &from, int tab, const QPoint &globalTarget)
{
    const QPoint start = from.tabRect(tab).center() - QPoint(15, 0);
    const QPoint target = from.mapFromGlobal(globalTarget);
    QTest::mousePress(&from, Qt::LeftButton, {}, start);
    for (int step = 1; step <= 5; ++step) {
        QMouseEvent move(QEvent::MouseMove, start + (target - start) * step / 5,
                         from.mapToGlobal(start + (target - start) * step / 5), Qt::NoButton, Qt::LeftButton, {});
        QCoreApplication::sendEvent(&from, &move);
    }
    QTest::mouseRelease(&from, Qt::LeftButton, {}, target);
    QTest::qWait(400); // the bar's animation
}
} // namespace

class HostWindowTest : public QObject
{
    Q_OBJECT

private slots:
    void paintsEveryViewInItsPlace_data();
    void paintsEveryViewInItsPlace();
    void paintsTextsOverlaysAndRulers();
    void paintsChangedBackgrounds();
    void restsWhenNothingChanges();
    void paintsFramesAtTheScreensPace();
    void tellsTheViewUnderTheMouse();
    void dragsTabsToTheOtherPane();
    void reordersTabsWithinAPane();
    void choosesTabsWithTheWheel();
    void otherButtonsLeaveTheMarkRight();
    void hidesTheTabBars_data() { paintsEveryViewInItsPlace_data(); }
    void hidesTheTabBars();
    void showsTabsOfAReopenedArrangement();
    void closesAShownDocument();
    void closesBeforeTheFirstFrame();
    void restoresADamagedArrangement_data();
    void restoresADamagedArrangement();
    void opensDroppedFiles();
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
    if (tiling == MdiPaneManager::kStacked)
        window.tabs->setPanesStacked();
    else if (tiling == MdiPaneManager::kSideBySide)
        window.tabs->setPanesSideBySide();
    window.move(43, 57);
    window.resize(611, 377);
    QVERIFY(window.settle());

    const QImage picture = window.picture();
    const QString folder = qEnvironmentVariable("TEST_PICTURES");
    if (!folder.isEmpty())
        window.screen()
            ->grabWindow(window.winId())
            .save(QStringLiteral("%1/host-%2-%3.png").arg(folder).arg(tiling).arg(window.host->devicePixelRatio()));
    int visible = 0;
    for (const auto &view : window.views) {
        if (!view->session->isVisible())
            continue;
        ++visible;
        const QRect green = view->green->deviceGeometry();
        const QRect blue = view->blue->deviceGeometry();
        QVERIFY(QRect(QPoint(), picture.size()).contains(green.united(blue)));
        QCOMPARE(green.bottom() + 1, blue.top());
        QCOMPARE(picture.pixel(green.topLeft()), 0xFFFFFFFF);
        QCOMPARE(picture.pixel(green.topLeft() + QPoint(0, 1)), GreenView::kColour);
        QCOMPARE(picture.pixel(green.bottomRight()), GreenView::kColour);
        QCOMPARE(picture.pixel(blue.topLeft()), BlueView::kFrame);
        QCOMPARE(picture.pixel(blue.topLeft() + QPoint(1, 1)), BlueView::kColour);
        QCOMPARE(picture.pixel(blue.bottomRight() - QPoint(1, 1)), BlueView::kColour);
        QCOMPARE(picture.pixel(blue.bottomRight()), BlueView::kFrame);
    }
    QCOMPARE(visible, tiling == MdiPaneManager::kOnePane ? 1 : 2);
}

void HostWindowTest::paintsTextsOverlaysAndRulers()
{
    TestHostWindow window(1);
    QVERIFY(window.start());
    TestDocumentView &view = *window.views[0];
    LinLogConverter &scale = *view.session->getLinLogConverter(0);
    scale.setRange(0, 1000, false);
    scale.setScaleMode(LinLogConverter::Linear, true);
    scale.setSteps(view.blue->height());
    scale.inverted = true;
    const int paintings = view.blue->paintings;
    view.session->getSliderData()->rulers.addRuler(250);
    view.page->requestRulerLinesUpdate();
    view.green->text = "Text that is wider than the view " + QString(200, 'x');
    view.blue->overlay = true;
    view.page->invalidateLayout();
    QVERIFY(window.settle());
    QCOMPARE(view.blue->paintings, paintings + 1);

    const QImage picture = window.picture();
    const QRect blue = view.blue->deviceGeometry();
    const QRect green = view.green->deviceGeometry();
    // A line of some pixels at a quarter from below, and nothing else.
    const int x = blue.center().x();
    int first = blue.top() + 1;
    while (first < blue.bottom() && picture.pixel(x, first) == BlueView::kColour)
        ++first;
    int last = blue.bottom() - 1;
    while (last > first && picture.pixel(x, last) == BlueView::kColour)
        --last;
    const double middle = (first + last + 1) / 2.0;
    QVERIFY(std::abs(middle - (blue.top() + blue.height() * 0.75)) <= window.host->devicePixelRatio());
    QVERIFY(last - first < 10);
    // The overlay is clipped to its view.
    QCOMPARE(picture.pixel(blue.topLeft()), QColor(Qt::yellow).rgb());
    QCOMPARE(picture.pixel(blue.left(), blue.top() - 1), GreenView::kColour);
    int textPixels = 0;
    for (int column = 0; column < green.width(); ++column)
        textPixels += picture.pixel(column, green.center().y() - 3) != GreenView::kColour;
    QVERIFY(textPixels > green.width() / 10);
}

/// A document gets another background with its first sound.
void HostWindowTest::paintsChangedBackgrounds()
{
    TestHostWindow window(1);
    QVERIFY(window.start());
    TestDocumentView &view = *window.views[0];
    const QRect place = view.blue->geometry();
    auto *plain = new PlainView(view.page.get(), 3);
    plain->setGeometry(place.adjusted(0, 0, 0, -place.height() / 2));
    view.blue->setGeometry(place.adjusted(0, place.height() - place.height() / 2, 0, 0));
    for (const quint32 colour : {0xFF303030, 0xFF909090}) {
        plain->colour = colour;
        plain->update();
        QVERIFY(window.settle());
        QCOMPARE(window.picture().pixel(plain->deviceGeometry().center()), colour);
    }
}

/// A view that asks for a repaint while it paints would never end.
void HostWindowTest::restsWhenNothingChanges()
{
    TestHostWindow window(2);
    QVERIFY(window.start());
    window.tabs->setPanesStacked();
    QVERIFY(window.settle());
    const int frames = window.views[0]->green->frames;
    const int paintings = window.views[0]->blue->paintings;
    const std::clock_t begin = std::clock();
    QTest::qWait(1000);
    const double processorMs = 1000.0 * double(std::clock() - begin) / CLOCKS_PER_SEC;
    QCOMPARE(window.views[0]->green->frames, frames);
    QVERIFY2(processorMs < 50, qPrintable(QString::number(processorMs)));

    window.views[0]->green->update();
    QTRY_COMPARE(window.views[0]->green->frames, frames + 1);
    QCOMPARE(window.views[0]->blue->paintings, paintings);
}

void HostWindowTest::paintsFramesAtTheScreensPace()
{
    TestHostWindow window(1);
    QVERIFY(window.start());
    // Also when no view has changed.
    int frames = 0;
    connect(window.host, &QOpenGLWindow::frameSwapped, this, [&frames] { ++frames; });
    window.host->setContinuousUpdate(true);
    QTest::qWait(1000);
    const double rate = std::max(60.0, window.host->screen()->refreshRate());
    QVERIFY2(frames > 5 && frames < rate * 1.2, qPrintable(QString::number(frames)));

    // What was asked for since the last frame is still painted.
    const int &paintings = window.views[0]->green->frames;
    const int before = paintings;
    window.host->requestRepaint();
    window.host->setContinuousUpdate(false);
    QTRY_VERIFY(paintings > before);
    QVERIFY(window.settle());
}

void HostWindowTest::tellsTheViewUnderTheMouse()
{
    TestHostWindow window(2);
    QVERIFY(window.start());
    window.tabs->setPanesSideBySide();
    QVERIFY(window.settle());
    TestDocumentView &left = *window.views[0];
    TestDocumentView &right = *window.views[1];
    const QPoint inLeft(60, 70);
    const QPoint inRight(window.host->width() - 60, 80);
    const auto forget = [&] {
        left.events.clear();
        right.events.clear();
    };
    QCOMPARE(window.engine.session(), right.session);
    movePointer(*window.host, inLeft);
    QTRY_VERIFY(left.events.contains(QEvent::MouseMove));
    // With a scale factor the window may lie between two logical pixels.
    QVERIFY((left.lastPoint - inLeft).manhattanLength() <= (window.host->devicePixelRatio() > 1 ? 2 : 0));

    forget();
    movePointer(*window.host, inRight);
    QTRY_COMPARE(right.events, QList<QEvent::Type>{QEvent::MouseMove});
    QCOMPARE(left.events, QList<QEvent::Type>{QEvent::Leave});

    // Out of the window, from a pane that is not active.
    movePointer(*window.host, inLeft);
    QTRY_VERIFY(left.events.contains(QEvent::MouseMove));
    forget();
    movePointer(*window.host, QPoint(60, -100));
    QTRY_VERIFY(left.events.contains(QEvent::Leave));
    QCOMPARE(left.events.last(), QEvent::Leave);
    QVERIFY(right.events.isEmpty());

    forget();
    auto *field = new QLineEdit(&window);
    field->show();
    field->setFocus();
    QTest::mousePress(window.host, Qt::LeftButton, {}, inLeft);
    QVERIFY(!field->hasFocus());
    QCOMPARE(window.engine.session(), left.session);
    QCOMPARE(left.events.last(), QEvent::MouseButtonPress);
    window.host->setGrabPage(left.page.get());
    QTest::mouseMove(window.host, inRight);
    QTest::mouseRelease(window.host, Qt::LeftButton, {}, inRight);
    QVERIFY(right.events.isEmpty());
    QCOMPARE(left.events.last(), QEvent::MouseButtonRelease);
    window.host->setGrabPage(nullptr);

    forget();
    QWheelEvent wheel(inRight, window.host->mapToGlobal(inRight), {}, QPoint(0, 120), {}, {}, Qt::NoScrollPhase, false);
    QCoreApplication::sendEvent(window.host, &wheel);
    QCOMPARE(right.events, QList<QEvent::Type>{QEvent::Wheel});
    QCOMPARE(window.engine.session(), right.session);

    QContextMenuEvent menu(QContextMenuEvent::Mouse, QPoint(1, 1));
    QVERIFY(QCoreApplication::sendEvent(right.green, &menu));
    QCOMPARE(right.green->menus, 1);
}

void HostWindowTest::dragsTabsToTheOtherPane()
{
    TestHostWindow window(3);
    QVERIFY(window.start());
    const int first = window.views[0]->session->getId();
    const int second = window.views[1]->session->getId();
    const int third = window.views[2]->session->getId();
    window.tabs->setPanesSideBySide();
    QCOMPARE(tabIds(window, 0), (std::vector<int>{first, second}));
    QCOMPARE(tabIds(window, 1), (std::vector<int>{third}));
    QVERIFY(window.settle());

    QTabBar &left = bar(window, 0);
    QTabBar &right = bar(window, 1);
    dragTab(left, 0, right.mapToGlobal(right.rect().center()));
    QCOMPARE(tabIds(window, 0), (std::vector<int>{second}));
    QCOMPARE(tabIds(window, 1), (std::vector<int>{third, first}));
    QCOMPARE(window.engine.session()->getId(), first);
    QVERIFY(window.views[0]->session->isVisible());
    QVERIFY(window.settle());
    QVERIFY(window.views[0]->green->geometry().left() > window.width() / 2 - 10);
    QCOMPARE(right.tabText(1), QString("Take 1"));

    // The last tab of a pane takes the other pane along.
    dragTab(left, 0, right.mapToGlobal(right.rect().center()));
    QCOMPARE(window.panes.tilingMode(), int(MdiPaneManager::kOnePane));
    QCOMPARE(tabIds(window, 0).size(), std::size_t(3));
    QCOMPARE(window.engine.engine.getOptions().windowLayout.tilingMode, 0);
}

void HostWindowTest::reordersTabsWithinAPane()
{
    TestHostWindow window(4);
    QVERIFY(window.start());
    window.tabs->setPanesStacked();
    window.tabs->moveCurrentTabToOtherPane(); // a single tab: back to one pane
    QCOMPARE(window.panes.tilingMode(), int(MdiPaneManager::kOnePane));
    window.tabs->setPanesStacked();
    QTabBar &lower = bar(window, 0);
    QTabBar &upper = bar(window, 1);
    dragTab(lower, 2, upper.mapToGlobal(upper.rect().center()));
    QTest::mouseClick(&upper, Qt::LeftButton, {}, upper.tabRect(0).center() - QPoint(15, 0));
    const int shownAbove = window.panes.panes()[1].currentWindow();
    QCOMPARE(shownAbove, tabIds(window, 1)[0]);

    const std::vector<int> before = tabIds(window, 0);
    dragTab(lower, 0, lower.mapToGlobal(lower.tabRect(1).center() + QPoint(20, 0)));
    QCOMPARE(tabIds(window, 0), (std::vector<int>{before[1], before[0]}));
    QCOMPARE(window.panes.panes()[0].windowIds, (std::vector<int>{before[1], before[0]}));
    QCOMPARE(window.panes.panes()[0].currentWindow(), before[0]);
    // The other pane goes on showing what it showed.
    QCOMPARE(window.panes.panes()[1].currentWindow(), shownAbove);
}

void HostWindowTest::choosesTabsWithTheWheel()
{
    TestHostWindow window(2);
    QVERIFY(window.start());
    QTabBar &tabs = bar(window, 0);
    QCOMPARE(tabs.currentIndex(), 1);
    QWheelEvent wheel(QPointF(5, 5), tabs.mapToGlobal(QPoint(5, 5)), {}, QPoint(0, 120), {}, {}, Qt::NoScrollPhase,
                      false);
    QCoreApplication::sendEvent(&tabs, &wheel);
    QCOMPARE(tabs.currentIndex(), 0);
    QCOMPARE(window.engine.session(), window.views[0]->session);
    QCOMPARE(window.panes.panes()[0].currentWindow(), window.views[0]->session->getId());
}

/// The marked tab is that of the document that commands go to.
void HostWindowTest::otherButtonsLeaveTheMarkRight()
{
    TestHostWindow window(4);
    QVERIFY(window.start());
    QTabBar &tabs = bar(window, 0);
    const std::vector<int> ids = tabIds(window, 0);
    const auto middleOf = [&tabs](int tab) { return tabs.tabRect(tab).center() - QPoint(15, 0); };
    const auto marked = [&] {
        const int id = window.tabs->tabWindowId(0, tabs.currentIndex());
        return id == window.engine.session()->getId() && id == window.panes.panes()[0].currentWindow() ? id : -1;
    };
    QTest::mouseClick(&tabs, Qt::BackButton, {}, middleOf(0));
    QCOMPARE(marked(), ids[3]);
    QTest::mousePress(&tabs, Qt::MiddleButton, {}, middleOf(0));
    QTest::mouseRelease(&tabs, Qt::MiddleButton, {}, middleOf(1));
    QCOMPARE(tabIds(window, 0), ids);
    QCOMPARE(marked(), ids[3]);
    QTest::mouseClick(&tabs, Qt::MiddleButton, {}, middleOf(0));
    QCOMPARE(tabIds(window, 0), (std::vector<int>{ids[1], ids[2], ids[3]}));
    QCOMPARE(marked(), ids[3]);
    // Quickly after the first one.
    QTest::mouseDClick(&tabs, Qt::MiddleButton, {}, middleOf(0));
    QTest::mouseRelease(&tabs, Qt::MiddleButton, {}, middleOf(0));
    QCOMPARE(tabIds(window, 0), (std::vector<int>{ids[2], ids[3]}));
}

/// As a full screen does.
void HostWindowTest::hidesTheTabBars()
{
    QFETCH(int, tiling);
    TestHostWindow window(2);
    QVERIFY(window.start());
    if (tiling == MdiPaneManager::kStacked)
        window.tabs->setPanesStacked();
    else if (tiling == MdiPaneManager::kSideBySide)
        window.tabs->setPanesSideBySide();
    window.tabs->setTabBarsHidden(true);
    window.tabs->rebuildTabs(false);
    QVERIFY(window.settle());
    QCOMPARE(window.host->size(), window.size());
    window.tabs->setTabBarsHidden(false);
    QVERIFY(window.settle());
    QVERIFY(window.host->height() < window.height());
    QVERIFY(bar(window, 0).isVisible());
    QVERIFY(tiling == MdiPaneManager::kOnePane || bar(window, 1).isVisible());
}

/// The program opens the documents of its last run one by one and then tiles them.
void HostWindowTest::showsTabsOfAReopenedArrangement()
{
    TestHostWindow window(0);
    QVERIFY(window.start());
    window.addDocument();
    window.addDocument();
    window.tabs->setPanesSideBySide();
    QVERIFY(window.settle());
    for (const int pane : {0, 1})
        QVERIFY(bar(window, pane).height() >= bar(window, pane).sizeHint().height());
}

void HostWindowTest::closesAShownDocument()
{
    TestHostWindow window(2);
    QVERIFY(window.start());
    window.tabs->setPanesSideBySide();
    QVERIFY(window.settle());
    emit bar(window, 1).tabCloseRequested(0);
    QVERIFY(window.settle());
    QCOMPARE(window.views.size(), std::size_t(1));
    QCOMPARE(window.panes.tilingMode(), int(MdiPaneManager::kOnePane));
    QCOMPARE(window.views[0]->green->width(), window.host->width());
    emit bar(window, 0).tabCloseRequested(0);
    QVERIFY(window.settle());
    QCOMPARE(window.picture().pixel(20, 20), QPalette().color(QPalette::Window).rgb());
}

/// The screen still tells of the window's size then.
void HostWindowTest::closesBeforeTheFirstFrame()
{
    TestHostWindow window(1);
    MultiOpenGLMdiParentWindow host(&window.panes, nullptr);
    QResizeEvent resize({100, 100}, {});
    QExposeEvent expose(QRect(0, 0, 100, 100));
    for (QEvent *event : {static_cast<QEvent *>(&resize), static_cast<QEvent *>(&expose)})
        QCoreApplication::sendEvent(&host, event);
    QVERIFY(!host.context());
}

void HostWindowTest::restoresADamagedArrangement_data()
{
    QTest::addColumn<QString>("attributes");
    QTest::addColumn<int>("panes");
    const auto row = [](const char *name, const char *attributes, int panes) {
        QTest::newRow(name) << QString(attributes) << panes;
    };
    row("sound", "tilingMode='1' splitPaneIndex='1' activePaneIndex='1' firstPaneActiveIndex='0'", 2);
    row("unknown mode", "tilingMode='77' splitPaneIndex='1'", 1);
    row("negative", "tilingMode='2' splitPaneIndex='-5' firstPaneActiveIndex='-1' secondPaneActiveIndex='-9'", 1);
    row("too many", "tilingMode='2' splitPaneIndex='900' activePaneIndex='12'", 1);
    row("wrong tabs", "tilingMode='2' splitPaneIndex='2' activePaneIndex='-3' firstPaneActiveIndex='2147483647'", 2);
    row("no numbers", "tilingMode='two' splitPaneIndex='' activePaneIndex='x'", 1);
}

void HostWindowTest::restoresADamagedArrangement()
{
    QFETCH(QString, attributes);
    QFETCH(int, panes);
    TestHostWindow window(3);
    QVERIFY(window.start());
    Options::WindowLayout layout;
    layout.loadFromString(qUtf8Printable("<WindowLayout " + attributes + "/>"));
    window.panes.applyLayout(layout, true);
    window.tabs->rebuildTabs(false);
    QVERIFY(window.settle());

    QCOMPARE(tabIds(window, 0).size() + tabIds(window, 1).size(), std::size_t(3));
    int shown = 0;
    for (const auto &view : window.views) {
        if (!view->session->isVisible())
            continue;
        ++shown;
        QCOMPARE(window.picture().pixel(view->green->deviceGeometry().center()), GreenView::kColour);
    }
    QCOMPARE(shown, panes);
}

void HostWindowTest::opensDroppedFiles()
{
    TestHostWindow window(1);
    QVERIFY(window.start());
    QMimeData files;
    files.setUrls({QUrl::fromLocalFile("/b.wav"), QUrl("https://example.org/x.wav"), QUrl::fromLocalFile("/a c.wav")});
    QDropEvent drop(QPointF(5, 5), Qt::CopyAction | Qt::MoveAction, &files, Qt::LeftButton, {});
    drop.setDropAction(Qt::MoveAction);
    QVERIFY(QCoreApplication::sendEvent(window.host, &drop));
    QTRY_COMPARE(window.opened, (QStringList{"/a c.wav", "/b.wav"}));
    QCOMPARE(drop.dropAction(), Qt::CopyAction); // else the other program deletes its files

    // Nothing would happen, without a word.
    QMimeData phone;
    phone.setText("no file");
    phone.setUrls({QUrl("mtp://phone/memo.m4a")});
    QDragEnterEvent enter(QPoint(5, 5), Qt::CopyAction, &phone, Qt::LeftButton, {});
    enter.ignore();
    QCoreApplication::sendEvent(window.host, &enter);
    QVERIFY(!enter.isAccepted());
}

int main(int argc, char **argv)
{
    return runOpenGLTest<HostWindowTest>(argc, argv);
}
#include "HostWindowTest.moc"
