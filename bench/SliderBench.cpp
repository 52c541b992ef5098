/*
 * Measures the work on the processor for one mouse move while a slider is dragged: moving the
 * line, then drawing all sliders. The reference isn't a plain version of that work but a wait of 2
 * ms, so the ratio is the share of this budget that a move takes. The harness makes two calls per
 * turn here, and a ratio of 0.5 means 1 ms per move.
 */
#include "Harness.h"

#include "notes/LinLogConverter.h"
#include "painters/DeviceContextQt.h"
#include "sliders/SliderData.h"

#include <QGuiApplication>
#include <QImage>
#include <QPainter>

#include <chrono>
#include <memory>
#include <vector>

namespace
{
constexpr int kSliders = 16;
constexpr int kOvertones = 200;
constexpr std::chrono::milliseconds kMouseMoveBudget{2};

/// The label image of a spectrogram of 1600 x 900 pixels.
class View
{
public:
    explicit View(const LinLogConverter &scale)
        : context(&scale)
    {
        context.width = m_labels.width();
        context.height = m_labels.height();
        context.setFontsFromTable();
        m_labels.fill(Qt::transparent);
    }
    void draw(SliderData &sliders)
    {
        QPainter painter(&m_labels);
        context.painter = &painter;
        sliders.drawSliders(context);
        // The painter is local to this call, so the context must not keep its address. Handles and
        // boundaries are drawn with no painter set.
        context.painter = nullptr;
        sliders.drawHandlesAndBoundaries(context);
    }

    DeviceContextQt context;

private:
    QImage m_labels{1600, 900, QImage::Format_ARGB32_Premultiplied};
};

/// A full screen of sliders, one of which follows the mouse.
struct Drag {
    int argumentCount = 0;
    // QGuiApplication keeps a reference to argumentCount, which is therefore declared first. The
    // application comes before the members that draw.
    QGuiApplication application{argumentCount, nullptr};
    LinLogConverter scale;
    std::unique_ptr<View> view;
    SliderData sliders;
    SliderHit hit;
    float hz = 60;

    Drag()
    {
        scale.inverted = true;
        scale.setSteps(900);
        scale.setRange(50, 12000, false);
        view = std::make_unique<View>(scale);
        std::vector<float> frequencies;
        for (int i = 0; i < kSliders; ++i)
            frequencies.push_back(55 + 2.3f * static_cast<float>(i));
        sliders.setSlidersToFrequencies(frequencies);
        for (SliderRecord &slider : sliders.sliders())
            slider.setNumOvertones(kOvertones);
        hit.slider = kSliders / 2;
        hit.kind = SliderHit::Line;
        // The first drawing happens here, outside the timing.
        moveMouse();
    }

    void moveMouse()
    {
        // Climbs by a thousandth per move from 60 to 80 Hz, about 288 moves, and starts over. On
        // its way the line passes neighbours, which lie 2.3 Hz apart from 55 Hz on.
        hz = hz < 80 ? hz * 1.001f : 60;
        sliders.moveLine(hit, false, hz);
        view->draw(sliders);
    }
};

/// The share of the time in which a mouse move must be answered, apart from the work of the graphics card.
const bench::Entry budget("slider-drag", 1, [] {
    const auto drag = std::make_shared<Drag>();
    return bench::Contest{[] {
                              const auto end = std::chrono::steady_clock::now() + kMouseMoveBudget;
                              // Spins instead of sleeping, since a sleep may last noticeably
                              // longer than asked.
                              while (std::chrono::steady_clock::now() < end) {
                              }
                          },
                          [drag] { drag->moveMouse(); }};
});
} // namespace
