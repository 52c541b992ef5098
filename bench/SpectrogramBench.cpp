/*
 * Compares one frame of a scrolling spectrogram view with painting a bare textured rectangle of
 * the same size. The candidate writes a ready-made column to the store, swaps and draws, so no
 * analysis is timed. Both sides paint on one canvas and end with its finish(), whose cost counts
 * for each alike.
 */
#include "../tests/painters/TestFrequencyView.h"
#include "BareRectangle.h"
#include "Harness.h"

#include <QGuiApplication>

#include <algorithm>
#include <memory>

namespace
{
constexpr int kWidth = 1600;
constexpr int kHeight = 900;

/// A spectrogram with background lines and pitch curve, to which the analysis hands one column for each frame.
struct ScrollingView {
    ScrollingView()
    {
        canvas = std::make_unique<GLCanvas>(QSize(kWidth, kHeight));
        engine.open(testTone(
                        10, [](double t) { return 200 + 100 * t; }, 0.8, 10),
                    1, kTestRate);
        TestFrequencyView::Layout layout;
        layout.width = kWidth;
        layout.height = kHeight;
        view = std::make_unique<TestFrequencyView>(engine, layout, true);
        view->draw(*canvas);
        store = view->session->getFreqViewModelSpectrogram()->store();
        samples = store->acquireForPainting().map.sampleCount();
        column.resize(static_cast<std::size_t>(samples), -30);
        // Takes its height from the view's own store, so both textures have as many samples per
        // column.
        bare = std::make_unique<BareRectangle>(kWidth, samples);
    }

    void drawBare()
    {
        bare->draw();
        canvas->finish();
    }
    void scroll()
    {
        ++first;
        SpectrogramColumnSet &set = store->writeSet();
        set.setRange({first, first + kWidth});
        set.ringSize = kWidth;
        // The new column takes the place of the one that left. With first at 1, the view is 1 to
        // 1600 and starts at slot 1, so column 1600 goes to slot 0, where column 0 was.
        set.ringStart = first % kWidth;
        set.hasNewData = true;
        std::copy(column.begin(), column.end(), set.takeChunk({first + kWidth - 1, first + kWidth}));
        store->swapAfterUpdate();
        view->painter->draw();
        canvas->finish();
    }

    int argumentCount = 0;
    QGuiApplication application{argumentCount, nullptr};
    // Declared before the view and the rectangle, so that it's destroyed after them, while their
    // OpenGL objects may still need it.
    std::unique_ptr<GLCanvas> canvas;
    TestEngine engine{[](DeviceOptionsManager &) {}};
    std::unique_ptr<TestFrequencyView> view;
    std::unique_ptr<BareRectangle> bare;
    SpectrogramBitmapStore *store = nullptr;
    int samples = 0;
    std::vector<float> column;
    int first = 0;
};

const bench::Entry scrolling("spectrogram-scrolling", 1.5, [] {
    const auto view = std::make_shared<ScrollingView>();
    return bench::Contest{[view] { view->drawBare(); }, [view] { view->scroll(); }};
});
} // namespace
