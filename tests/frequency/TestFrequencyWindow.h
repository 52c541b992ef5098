/*
 * Shows a sine tone as a spectrogram and a spectrum side by side in a test window, and plays mouse
 * input into them. start() puts the tone into the engine, wraps its session in a document view and
 * starts the window. The two views exist only after the first layout pass that finds a host and a
 * non-empty area, so they must not be reached before that. Session, host and views are shared by
 * plain pointers, and the order of teardown matters.
 */
#pragma once

#include "framework/TestHostWindow.h"
#include "frequency/FrequencyViewSpectrogram.h"
#include "frequency/FrequencyViewSpectrum.h"
#include "interfaces/MainApp.h"
#include "sliders/SliderData.h"
#include "support/QuietView.h"
#include "timeruler/TimeRulerEventManager.h"

#include <cmath>

/// A document view with a spectrogram and, in the right quarter, a spectrum.
struct FrequencyDocument : QuietView, MultiOpenGLWindow::MultiOpenGLParentView {
    FrequencyDocument(FileSession *shown, MultiOpenGLMdiParentWindow *&hostWindow)
        : session(shown)
        , host(hostWindow)
    {
        session->setGraphView(this);
    }
    ~FrequencyDocument() override
    {
        // The update threads stop before the page is destroyed, and the session drops its pointer
        // to this view last.
        session->stopUpdateThreads();
        page.reset();
        session->setGraphView(nullptr);
    }

    void recalcLayout(bool) override
    {
        if (!host || session->getViewLayout().isEmpty())
            return;
        session->stopUpdateThreads();
        // Built once, on the first usable layout; later calls only place the existing views.
        if (!page) {
            page = std::make_unique<MultiOpenGLWindow>(host, this, session);
            spectrogram = new FrequencyViewSpectrogram(session, page.get(), 13);
            spectrum = new FrequencyViewSpectrum(session, page.get(), 14);
            page->sortChildren();
        }
        const QRect area = session->getViewLayout();
        // Integer division leaves the remainder to the spectrum: of 901 pixels, 675 go to the
        // spectrogram and 226 to the spectrum.
        const int width = area.width() * 3 / 4;
        // The scales know their direction before the views ask for it.
        session->setFrequencyAxisOrientation(true, true);
        session->setViewGeometry(true, width, area.height(), true, area.width() - width, 0, area.height());
        spectrogram->setGeometry(QRect(area.topLeft(), QSize(width, area.height())));
        spectrum->setGeometry(area.adjusted(width, 0, 0, 0));
        page->setGeometry(area);
        session->getTimeRulerEventManager()->processChanges(false);
    }
    bool handleInputEvent(QEvent *) override { return true; }
    void setDeferTarget(OpenGLChildWindow *) override {}
    void updateSliders() override { host->requestRepaint(); }

    void setModified() override { session->setModified(); }
    MultiOpenGLWindow *getMultiOpenGLWindow() override { return page.get(); }

    FileSession *session;
    // A reference to the owner's pointer, so a host set after construction is seen here.
    MultiOpenGLMdiParentWindow *&host;
    std::unique_ptr<MultiOpenGLWindow> page;
    FrequencyViewSpectrogram *spectrogram = nullptr;
    FrequencyViewSpectrum *spectrum = nullptr;
};

/// The frequency views of a tone on the screen.
struct TestFrequencyWindow {
    static constexpr int kRate = 44100;

    // On false the document is still null and the accessors must not be used.
    bool start(double hz, double seconds)
    {
        Options::SorvaneGraphOptions &options = window.engine.engine.getOptions();
        options.displayPanes = 3;
        std::vector<float> samples(static_cast<std::size_t>(kRate * seconds));
        for (std::size_t i = 0; i < samples.size(); ++i)
            samples[i] = 0.5f * static_cast<float>(std::sin(2 * M_PI * hz * static_cast<double>(i) / kRate));
        if (!window.engine.open(samples, 1, kRate))
            return false;
        document = std::make_unique<FrequencyDocument>(window.engine.session(), window.host);
        window.panes.addWindow(session().getId());
        window.resize(900, 540);
        return window.start();
    }

    FileSession &session() { return *document->session; }
    SliderData &sliders() { return *session().getSliderData(); }
    FrequencyView &spectrogram() { return *document->spectrogram; }
    FrequencyView &spectrum() { return *document->spectrum; }

    static void send(FrequencyView &view, QEvent::Type type, const QPoint &point, Qt::MouseButton button = Qt::NoButton,
                     Qt::KeyboardModifiers modifiers = {})
    {
        // Qt reports the buttons held after the event, hence none for a release.
        const Qt::MouseButtons held = type == QEvent::MouseButtonRelease ? Qt::NoButton : Qt::LeftButton;
        QMouseEvent event(type, point, button, held, modifiers);
        // Delivered synchronously, so the view has handled it on return.
        QCoreApplication::sendEvent(&view, &event);
    }
    /// In one move, as a quick drag may arrive.
    static void drag(FrequencyView &view, const QPoint &from, const QPoint &to, Qt::KeyboardModifiers modifiers = {})
    {
        send(view, QEvent::MouseMove, from, Qt::NoButton, modifiers);
        send(view, QEvent::MouseButtonPress, from, Qt::LeftButton, modifiers);
        send(view, QEvent::MouseMove, to, Qt::NoButton, modifiers);
        send(view, QEvent::MouseButtonRelease, to, Qt::LeftButton, modifiers);
    }
    void savePicture(const QString &name)
    {
        const QString folder = qEnvironmentVariable("TEST_PICTURES");
        if (!folder.isEmpty())
            window.picture().save(folder + '/' + name + ".png");
    }

    // Declared before the document and so destroyed after it: the document's destructor still
    // calls the session of this window's engine.
    TestHostWindow window{0};
    std::unique_ptr<FrequencyDocument> document;
};
