/*
 * Lets painter tests draw a spectrogram or a spectrum of an engine's session straight into an
 * image. The constructor sets scale and geometry on the session, builds the device context and the
 * painter, and waits for the analysis, so draw() can be called at once. While painting, the
 * painter calls back through GLPainterParent for slider images and further frames, and the event
 * manager reports a finished spectrum through SpectrumUpdateListener. testTone() makes samples
 * with a known frequency to analyse.
 */
#pragma once

#include "support/GLCanvas.h"

#include "core/TestEngine.h"
#include "interfaces/TimeRulerListeners.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "painters/DeviceContextQt.h"
#include "painters/FreqViewGLPainter.h"
#include "painters/GLPainterParent.h"
#include "painters/SpectrumGLPainter.h"
#include "rulers/SliderMetrics.h"
#include "sliders/SliderData.h"
#include "spectrogram/FreqViewModelInput.h"
#include "spectrogram/FreqViewModelSpectrogram.h"
#include "spectrogram/FreqViewModelSpectrum.h"
#include "timeruler/TimeRulerEventManager.h"

#include <QPainter>
#include <QtCore/qtestsupport_core.h>

#include <cmath>

/// A frequency view of a real document without a window. Everything is analysed before it is drawn.
struct TestFrequencyView : GLPainterParent, SpectrumUpdateListener {
    struct Layout {
        int width = 400; ///< logical pixels
        int height = 300;
        double ratio = 1;
        bool vertical = true;
        bool spectrum = false;
        QPoint position; ///< device pixels
    };

    /// From 100 to 6400 Hz: six octaves.
    TestFrequencyView(TestEngine &engine, const Layout &where, bool logarithmic)
        : session(engine.session())
        , layout(where)
        , events(session->getTimeRulerEventManager())
    {
        LinLogConverter range;
        range.setScaleMode(logarithmic ? LinLogConverter::Logarithmic : LinLogConverter::Linear, false);
        range.setRange(100, 6400, false);
        session->applyFrequencyScale(range);
        (layout.spectrum ? events->spectrumViewAttached : events->spectrogramViewAttached) = true;
        events->setSynchronousUpdates(true);
        // Must come before analyse(), which waits for the flag that onSpectrumUpdated() sets.
        events->addSpectrumListener(this);
        // With the default size, a vertical view has 400 columns and 300 steps, a horizontal one
        // 300 columns and 400 steps.
        const int columns = layout.vertical ? layout.width : layout.height;
        const int steps = layout.vertical ? layout.height : layout.width;
        session->setViewGeometry(layout.vertical, columns, steps, layout.vertical, columns, 0, steps);
        // The scale is the session's own converter, not the local range, which ends with this
        // constructor.
        context = std::make_unique<DeviceContextQt>(&scale());
        context->width = layout.width;
        context->height = layout.height;
        context->viewIndex = layout.spectrum ? 1 : 0;
        context->flipTime = layout.spectrum;
        context->setFontsFromTable();
        // In logical pixels: a mark size of 8 gives 41 by 32, which becomes 82 by 64 at a ratio of
        // 2.
        const QSize marks(5 * SliderMetrics::handleMarkSize() + 1, 4 * SliderMetrics::handleMarkSize());
        handles = QImage(marks * layout.ratio, QImage::Format_ARGB32);
        handles.fill(Qt::red);
        makePainter();
        analyse();
    }
    ~TestFrequencyView()
    {
        // The session is not owned and lives on, so the threads stop and the listener goes before
        // this object does.
        session->stopUpdateThreads();
        events->removeSpectrumListener(this);
        events->spectrumViewAttached = events->spectrogramViewAttached = false;
    }

    const LinLogConverter &scale() const { return *session->getLinLogConverter(layout.spectrum ? 1 : 0); }
    FreqViewModelInput &input() { return *session->getFreqViewModelInput(); }
    Options::SorvaneGraphOptions &options() { return *session->getOptions(); }
    QRect deviceRect() const
    {
        // The position is in device pixels already, so the size alone is scaled. Fractions are cut
        // off: 401 at 1.25 gives 501.
        return QRect(layout.position, QSize(int(layout.width * layout.ratio), int(layout.height * layout.ratio)));
    }

    // Can be called again for a fresh painter on the same context. The old one is destroyed after
    // the new one has been constructed.
    void makePainter()
    {
        if (layout.spectrum)
            painter = std::make_unique<SpectrumGLPainter>(this, session, context.get());
        else
            painter = std::make_unique<FreqViewGLPainter>(this, session, context.get(),
                                                          session->getFreqViewModelSpectrogram()->store());
        painter->resize(layout.width, layout.height, layout.ratio);
    }
    void analyse()
    {
        // A spectrogram has no spectrum to wait for, so its wait ends at once. For a spectrum the
        // flag must be reset before the changes are processed, or an update during that call would
        // be lost.
        spectrumReady = !layout.spectrum;
        events->processChanges(false);
        if (!QTest::qWaitFor([this] { return spectrumReady; }))
            qFatal("no spectrum came");
    }
    QImage draw(GLCanvas &canvas, const QString &name = {})
    {
        canvas.setView(deviceRect());
        // The painter may ask for another frame while it draws. The flag is reset before drawing
        // so that such a request leads to a further pass, and the picture is taken from the last
        // one.
        do {
            frameRequested = false;
            canvas.clear();
            painter->draw();
        } while (frameRequested);
        // Cut out so that pixel (0, 0) of the result is the view's corner, wherever the view lies
        // on the canvas.
        return canvas.picture(name).copy(deviceRect());
    }

    bool renderSliders() override
    {
        // Without sliders the old images and the counter stay as they are.
        if (session->getSliderData()->numSliders() == 0)
            return false;
        labels = QImage(QSize(layout.width, layout.height) * layout.ratio, QImage::Format_ARGB32_Premultiplied);
        // Lets the sliders draw in logical coordinates, whatever the ratio.
        labels.setDevicePixelRatio(layout.ratio);
        labels.fill(Qt::transparent);
        QPainter labelPainter(&labels);
        context->painter = &labelPainter;
        session->getSliderData()->drawSliders(*context);
        // The context must not keep a pointer to the local painter. The handles and boundaries are
        // drawn without it.
        context->painter = nullptr;
        session->getSliderData()->drawHandlesAndBoundaries(*context);
        ++sliderDrawings;
        return true;
    }
    void addCursorLines(LineSinkPen &, bool, float, float) override {}
    void prepareHandleImage(bool) override {}
    bool showsSliderHandles() const override { return handlesShown; }
    void requestFrame() override { frameRequested = true; }
    void onSpectrumUpdated() override { spectrumReady = true; }
    const QImage &labelImage() const override { return labels; }
    const QImage &handleImage() const override { return handles; }

    FileSession *session;
    Layout layout;
    TimeRulerEventManager *events;
    // Declared before the painter, which was given a pointer to it and is therefore destroyed
    // first.
    std::unique_ptr<DeviceContextQt> context;
    std::unique_ptr<FreqViewGLPainterBase> painter;
    QImage labels;
    QImage handles;
    bool handlesShown = false;
    // Tells a test how often the painter had the sliders drawn anew.
    int sliderDrawings = 0;
    bool frameRequested = false;
    bool spectrumReady = false;
};

constexpr int kTestRate = 44100;

/// With its frequency in the course of time. The partials are equally loud.
inline std::vector<float> testTone(double seconds, const std::function<double(double)> &hzAt, double amplitude = 0.5,
                                   int partials = 1)
{
    // Starts as silence, to which the partials are added. A fraction of a sample is dropped.
    std::vector<float> samples(static_cast<std::size_t>(seconds * kTestRate));
    double phase = 0;
    for (std::size_t i = 0; i < samples.size(); ++i) {
        // Dividing by the number of partials keeps the sum within the amplitude: 0.5 over 5
        // partials gives 0.1 for one.
        for (int partial = 1; partial <= partials; ++partial)
            samples[i] += static_cast<float>(amplitude / partials * std::sin(partial * phase));
        // The phase is summed up step by step, so the wave has no jumps when the frequency
        // changes. At a steady 441 Hz it grows by a hundredth of a turn per sample, so a cycle
        // takes 100 samples.
        phase += 2 * M_PI * hzAt(double(i) / kTestRate) / kTestRate;
    }
    return samples;
}
