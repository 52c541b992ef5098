#pragma once

#include "core/TestEngine.h"
#include "gl/GLFunctions.h"
#include "gl/LineSink.h"
#include "hostwindow/FillerPanel.h"
#include "hostwindow/MdiChildWidget.h"
#include "hostwindow/MdiParentWidget.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "hostwindow/MultiOpenGLWindow.h"
#include "hostwindow/OpenGLBitmapChildWindow.h"
#include "interfaces/FileSessionManager.h"
#include "options/SorvaneGraphOptions.h"
#include "panes/MdiPaneManager.h"
#include "support/QuietView.h"

#include <QMainWindow>
#include <QMenu>
#include <QMouseEvent>
#include <QPainter>
#include <QScreen>
#include <QtTest>

/// Green with a white row at the top, drawn with OpenGL.
struct GreenView : OpenGLChildWindow {
    static constexpr QRgb kColour = 0xFF00C000;

    using OpenGLChildWindow::OpenGLChildWindow;

    void paintGL() override
    {
        if (!m_sink)
            (m_sink = std::make_unique<LineSink>())->initialize();
        const QSize size = deviceGeometry().size();
        m_sink->setViewportSize(size.width(), size.height());
        m_sink->bind(true);
        m_sink->addRect(QRect(QPoint(), size), 0xFF00C000);
        m_sink->addRect(QRect(0, 0, size.width(), 1), 0xFFFFFFFF);
        m_sink->uploadVertices();
        m_sink->uploadIndices();
        drawTriangles(m_sink->indexCount());
        m_sink->release();
        if (!text.isEmpty())
            addText(0, QPoint(0, height() / 2), text, false);
        ++frames;
    }
    void contextMenuEvent(QContextMenuEvent *) override { ++menus; }

    int frames = 0;
    int menus = 0;
    QString text;

private:
    std::unique_ptr<LineSink> m_sink;
};

/// Blue with a red frame, painted into an image.
struct BlueView : OpenGLBitmapChildWindow {
    static constexpr QRgb kColour = 0xFF2040F0;
    static constexpr QRgb kFrame = 0xFFE01010;

    using OpenGLBitmapChildWindow::OpenGLBitmapChildWindow;

    void paintBitmap(QImage &image) override
    {
        image.fill(kFrame);
        QPainter painter(&image);
        painter.scale(1 / image.devicePixelRatio(), 1 / image.devicePixelRatio());
        painter.fillRect(1, 1, image.width() - 2, image.height() - 2, QColor(kColour));
        ++paintings;
    }

    int rulerAxisIndex() const override { return 0; }
    bool hasPainterOverlay() const override { return overlay; }
    void paintOverlay(QPainter *painter) override { painter->fillRect(-5, -5, 15, 15, Qt::yellow); }

    int paintings = 0;
    bool overlay = false;
};

/// A document view with a green view above a blue one, each half as high. Keeps the events it gets.
struct TestDocumentView : QuietView, MultiOpenGLWindow::MultiOpenGLParentView {
    TestDocumentView(FileSession *shown, MultiOpenGLMdiParentWindow *&hostWindow)
        : session(shown)
        , host(hostWindow)
    {
        session->setGraphView(this);
    }
    ~TestDocumentView() override { session->setGraphView(nullptr); }

    void recalcLayout(bool) override
    {
        if (!host || !session->isVisible() || session->getViewLayout().isEmpty())
            return;
        if (!page) {
            page = std::make_unique<MultiOpenGLWindow>(host, this, session);
            blue = new BlueView(page.get(), 2);
            green = new GreenView(page.get(), 1);
            page->sortChildren();
        }
        const QRect area = session->getViewLayout();
        const int half = area.height() / 2;
        green->setGeometry(QRect(area.topLeft(), QSize(area.width(), half)));
        blue->setGeometry(area.adjusted(0, half, 0, 0));
        page->setGeometry(area);
        ++layouts;
    }
    bool handleInputEvent(QEvent *event) override
    {
        events.append(event->type());
        if (event->type() == QEvent::MouseMove)
            lastPoint = static_cast<QMouseEvent *>(event)->pos();
        return true;
    }
    void setDeferTarget(OpenGLChildWindow *) override {}

    MultiOpenGLWindow *getMultiOpenGLWindow() override { return page.get(); }

    FileSession *session;
    MultiOpenGLMdiParentWindow *&host;
    std::unique_ptr<MultiOpenGLWindow> page;
    GreenView *green = nullptr;
    BlueView *blue = nullptr;
    QList<QEvent::Type> events;
    QPoint lastPoint;
    int layouts = 0;
};

/// The program's window reduced to its documents: tabs, panes and the OpenGL window.
struct TestHostWindow : QMainWindow, FileSessionManager::MainAppWindow {
    explicit TestHostWindow(int documents)
        : engine([](DeviceOptionsManager &) {})
        , panes(engine.engine.getMdiPaneManager())
        , tabs(new MdiParentWidget(&panes, &engine.engine.getOptions().windowLayout, this))
    {
        FileSessionManager::setMainAppWindow(this);
        setCentralWidget(tabs);
        connect(tabs, &MdiParentWidget::activateFileSession, this,
                [this](int id) { engine.engine.activateFileSession(id); });
        connect(tabs, &MdiParentWidget::requestFileSessionClose, this, &TestHostWindow::closeDocument);
        for (int i = 0; i < documents; ++i)
            addDocument();
        resize(700, 420);
        move(20, 30);
        qApp->installEventFilter(this);
    }
    ~TestHostWindow() override
    {
        qApp->removeEventFilter(this);
        views.clear();
        delete host;
        delete tabs;
        FileSessionManager::setMainAppWindow(nullptr);
    }

    void addDocument()
    {
        FileSession *session = engine.engine.createFileSession(true, nullptr);
        session->setDisplayName(QStringLiteral("Take %1").arg(views.size() + 1));
        views.push_back(std::make_unique<TestDocumentView>(session, host));
        panes.addWindow(session->getId());
        tabs->rebuildTabs(false);
    }
    void closeDocument(int id)
    {
        const auto found =
            std::find_if(views.begin(), views.end(), [id](const auto &view) { return view->session->getId() == id; });
        FileSession *session = (*found)->session;
        views.erase(found);
        engine.engine.closeFileSession(session);
        panes.invalidateLayout();
        tabs->rebuildTabs(false);
    }

    bool start()
    {
        show();
        if (!QTest::qWaitForWindowExposed(this))
            return false;
        host = new MultiOpenGLMdiParentWindow(&panes, windowHandle());
        tabs->childArea()->setGLWindow(host);
        tabs->rebuildTabs(false);
        return QTest::qWaitForWindowExposed(host) && settle();
    }
    /// Waits until nothing is painted any more.
    bool settle()
    {
        // The host window takes over a new size after 100 ms.
        QTest::qWait(150);
        int frames = -1;
        return QTest::qWaitFor([&] {
            int now = 0;
            for (const auto &view : views)
                now += view->green ? view->green->frames : 0;
            QTest::qWait(60);
            return std::exchange(frames, now) == now;
        });
    }
    /// What the screen shows of the OpenGL window, in device pixels.
    QImage picture() { return host->screen()->grabWindow(host->winId()).toImage(); }

    bool eventFilter(QObject *watched, QEvent *event) override
    {
        if (host && watched == host && event->type() == QEvent::MouseButtonPress &&
            panes.activatePaneAt(static_cast<QMouseEvent *>(event)->pos()))
            engine.engine.activateFileSession(panes.windowAt(static_cast<QMouseEvent *>(event)->pos()));
        return QMainWindow::eventFilter(watched, event);
    }

    void inputVolumeHasChanged() override {}
    void outputVolumeHasChanged() override {}
    void startUpdateTimer() override {}
    void stopUpdateTimer() override {}
    void requestActionUpdate(bool) override {}
    QMenu *tabContextMenu() override { return new QMenu(this); }
    bool openDocument(const QString &path) override
    {
        opened.append(path);
        return true;
    }
    QWidget *asWidget() override { return this; }

    TestEngine engine;
    MdiPaneManager &panes;
    MdiParentWidget *tabs;
    MultiOpenGLMdiParentWindow *host = nullptr;
    std::vector<std::unique_ptr<TestDocumentView>> views;
    QStringList opened;
};
