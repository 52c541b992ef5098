#include "../tests/painters/TestFrequencyView.h"
#include "Harness.h"

#include "gl/GradientTexture.h"
#include "gl/ShaderStore.h"
#include "gl/TriangleBuffers.h"

#include <QGuiApplication>
#include <QOpenGLTexture>

#include <algorithm>
#include <memory>

namespace
{
constexpr int kWidth = 1600;
constexpr int kHeight = 900;

/// A rectangle over the whole view, coloured as the spectrogram is.
class BareRectangle
{
public:
    explicit BareRectangle(int samplesPerColumn)
        : m_levels(QOpenGLTexture::Target2D)
        , m_colours(makeColourTexture(std::vector<quint32>(2 * kColourTableSize, 0xFF00FF00), kColourTableSize))
    {
        m_levels.setFormat(QOpenGLTexture::R32F);
        m_levels.setSize(samplesPerColumn, kWidth);
        m_levels.setMinMagFilters(QOpenGLTexture::Linear, QOpenGLTexture::Linear);
        m_levels.allocateStorage(QOpenGLTexture::Red, QOpenGLTexture::Float32);
        const std::vector<float> levels(static_cast<std::size_t>(samplesPerColumn) * kWidth, -30);
        m_levels.setData(QOpenGLTexture::Red, QOpenGLTexture::Float32, levels.data());

        m_buffers.create();
        buildShaderProgram(m_program, ShaderStore::VertexSpectrogram, ShaderStore::FragmentSpectrogram);
        m_buffers.bind();
        m_buffers.setAttribute(ShaderStore::PositionLocation, 2, 0, 2 * sizeof(float));
        m_buffers.uploadVertices(std::vector<float>{0, -1, 0, -1, 1, 1, 1, 1});
        m_buffers.uploadIndices({0, 3, 1, 0, 2, 3});
        const auto locationOf = [this](ShaderStore::Uniform id) {
            return m_program.uniformLocation(ShaderStore::uniformName(id));
        };
        std::array<float, 20> parts{0, 1, 1, -1, 0};
        m_program.setUniformValueArray(locationOf(ShaderStore::SpectrogramParts), parts.data(), 20, 1);
        m_program.setUniformValue(locationOf(ShaderStore::Transform), QMatrix4x4());
        m_program.setUniformValue(locationOf(ShaderStore::LevelRange), -60.0f, 1 / 60.0f);
        m_program.setUniformValue(locationOf(ShaderStore::Spectrogram), 0);
        m_program.setUniformValue(locationOf(ShaderStore::ColourMap), 1);
        m_buffers.release();
    }

    void draw()
    {
        m_buffers.bind();
        m_program.bind();
        m_colours->bind(1, QOpenGLTexture::ResetTextureUnit);
        m_levels.bind(0, QOpenGLTexture::ResetTextureUnit);
        drawTriangles(6);
        m_buffers.release();
    }

private:
    TriangleBuffers m_buffers;
    QOpenGLShaderProgram m_program;
    QOpenGLTexture m_levels;
    std::unique_ptr<QOpenGLTexture> m_colours;
};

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
        bare = std::make_unique<BareRectangle>(samples);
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
        set.ringStart = first % kWidth;
        set.hasNewData = true;
        std::copy(column.begin(), column.end(), set.takeChunk({first + kWidth - 1, first + kWidth}));
        store->swapAfterUpdate();
        view->painter->draw();
        canvas->finish();
    }

    int argumentCount = 0;
    QGuiApplication application{argumentCount, nullptr};
    std::unique_ptr<GLCanvas> canvas;
    TestEngine engine{[](DeviceOptionsManager &) {}};
    std::unique_ptr<TestFrequencyView> view;
    std::unique_ptr<BareRectangle> bare;
    SpectrogramBitmapStore *store = nullptr;
    int samples = 0;
    std::vector<float> column;
    int first = 0;
};

const bench::Entry scrolling("spectrogram-scrolling", 3, [] {
    const auto view = std::make_shared<ScrollingView>();
    return bench::Contest{[view] { view->drawBare(); }, [view] { view->scroll(); }};
});
} // namespace
