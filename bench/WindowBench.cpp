#include "BareRectangle.h"
#include "Harness.h"
#include "support/GLCanvas.h"
#include "support/TestProgram.h"

#include "commands/CommandIds.h"
#include "framework/ViewId.h"

namespace
{
constexpr QSize kSize(1600, 900);
constexpr int kSamplesPerColumn = 800;

/// Notches of the wheel, a tenth of the view each, before it turns back. The sound is longer than that.
constexpr int kNotchesOneWay = 20;

/// The program's window with keyboard, staff, spectra and waveforms, which scroll by one notch for each frame.
class ScrollingWindow
{
public:
    ScrollingWindow()
    {
        m_program.show();
        const QString sound = m_home.folder.filePath("tones.wav");
        writeSines(sound, 10, {220, 330, 440});
        m_program.window->openDocument(sound);
        m_program.window->resize(kSize);
        for (const int view : {ViewId::Keyboard, ViewId::Ambitus, ViewId::Spectrogram, ViewId::Spectrum,
                               ViewId::Waveform, ViewId::TimeRuler}) {
            if (!QTest::qWaitFor([&] { return !m_program.place(view).isEmpty(); }))
                qFatal("A view is missing");
        }
        m_program.wheel(ViewId::Spectrogram, {300, 100}, 4, Qt::ControlModifier);
        for (int i = 0; i < 8; ++i)
            m_program.wheel(ViewId::Spectrogram, {300, 100}, 1);
        QTest::qWait(1000);

        m_canvas = std::make_unique<GLCanvas>(kSize);
        m_context = QOpenGLContext::currentContext();
        m_surface = m_context->surface();
        m_bare = std::make_unique<BareRectangle>(kSize.width(), kSamplesPerColumn);
    }
    ~ScrollingWindow()
    {
        m_context->makeCurrent(m_surface);
        m_bare.reset();
        m_canvas.reset();
        m_program.close();
    }

    void drawBare()
    {
        m_context->makeCurrent(m_surface);
        m_bare->draw();
        m_canvas->finish();
    }
    void scroll()
    {
        m_program.wheel(ViewId::Spectrogram, {300, 100}, m_direction, Qt::ShiftModifier);
        m_direction = ++m_frame % kNotchesOneWay == 0 ? -m_direction : m_direction;
        // The new columns and the texts below the views
        QCoreApplication::sendPostedEvents();
        m_program.host()->requestRepaint();
        QEvent frame(QEvent::UpdateRequest);
        QCoreApplication::sendEvent(m_program.host(), &frame);
    }

private:
    PrivateHome m_home;
    int m_argumentCount = 1;
    std::array<char, 6> m_name{"bench"};
    std::array<char *, 2> m_arguments{m_name.data(), nullptr};
    TestProgram m_program{m_argumentCount, m_arguments.data()};
    std::unique_ptr<GLCanvas> m_canvas;
    QOpenGLContext *m_context = nullptr;
    QSurface *m_surface = nullptr;
    std::unique_ptr<BareRectangle> m_bare;
    int m_direction = -1;
    int m_frame = 0;
};

// All of the window is painted, and copied to the screen.
const bench::Entry scrolling("window-scrolling", 2, [] {
    const auto window = std::make_shared<ScrollingWindow>();
    return bench::Contest{[window] { window->drawBare(); }, [window] { window->scroll(); }};
});
} // namespace
