/*
 * Draws known shapes and images through the sinks into a small test canvas and compares the pixels
 * read back with fixed rows, columns and colours. The drawing tests share one path: initialize the
 * sink, give it the viewport size, clear the canvas, bind, fill vertices and indices, upload both,
 * draw the triangles, and release before reading the picture. Uniforms are set between bind and
 * draw. Qt Test calls a slot once for each row that its _data partner adds.
 */
#include "support/GLCanvas.h"

#include "colours/ColorTable.h"
#include "gl/LineSinkPen.h"
#include "gl/MonochromePolygonSink.h"
#include "gl/ScaledLineSink.h"
#include "gl/ShaderStore.h"
#include "gl/TexturedPolygonSink.h"
#include "gl/TexturedRectSink.h"
#include "options/SorvaneGraphOptions.h"
#include "support/OpenGLTest.h"

#include <QMatrix4x4>
#include <QtTest>

#include <functional>

using Shape = std::function<void(LineSink &)>;
// Lets QTest::addColumn() hold a shape in its table, since Qt's meta type system does not know a
// std::function by itself.
Q_DECLARE_METATYPE(Shape)

namespace
{

// Black is a QRgb, to be compared with picture pixels. The three colours below go to the sinks and
// have red in the lowest byte, so 0xFF0000FF is red there but would be blue as a QRgb.
constexpr QRgb kBlack = 0xFF000000;
constexpr quint32 kRed = 0xFF0000FF;
constexpr quint32 kGreen = 0xFF00FF00;
constexpr quint32 kBlue = 0xFFFF0000;

/// The pixels that are more than half covered.
QRect covered(const QImage &image)
{
    // Starts out null and stays so if nothing is drawn. The result is a bounding rectangle, so
    // gaps inside a shape go unnoticed. Only red counts, which is why the shapes are drawn in
    // kRed.
    QRect rect;
    for (int y = 0; y < image.height(); ++y) {
        for (int x = 0; x < image.width(); ++x) {
            if (qRed(image.pixel(x, y)) > 128)
                rect |= QRect(x, y, 1, 1);
        }
    }
    return rect;
}

} // namespace

class SinksTest : public QObject
{
    Q_OBJECT

private slots:
    void everyShaderCompiles();
    void shapesCoverTheirPixels_data();
    void shapesCoverTheirPixels();
    void holdsMoreThan65536Vertices();
    void amplitudesAreDrawnByLevel_data();
    void amplitudesAreDrawnByLevel();
    void imagesKeepTheirColours_data();
    void imagesKeepTheirColours();
    void spritesComeFromTheirVariant();
    void gradientFollowsTheView_data();
    void gradientFollowsTheView();

private:
    // Shared by the tests, so each one that draws has to clear it first. The expected edges, such
    // as column 99 and row 59, depend on this size.
    GLCanvas m_canvas{QSize(100, 60)};
};

void SinksTest::everyShaderCompiles()
{
    using namespace ShaderStore;
    // Vertex and fragment shaders are tested in pairs, because two that compile alone can still
    // fail to link when their inputs and outputs differ. A new combination is tested here only
    // once it is listed.
    const QList<QPair<int, int>> programs{
        {VertexColoured, FragmentVertexColour},
        {VertexColouredTransformed, FragmentVertexColour},
        {VertexColouredDecibel, FragmentVertexColour},
        {VertexThickLine, FragmentUniformColour},
        {VertexThickLine, FragmentGradientX},
        {VertexThickLine, FragmentGradientY},
        {VertexPlain, FragmentUniformColour},
        {VertexPlainTransformed, FragmentGradientY},
        {VertexTextured, FragmentTexture},
        {VertexTextured, FragmentTextureOpacity},
        {VertexTextured, FragmentImageBytes},
        {VertexTextured, FragmentImageBytesOpacity},
        {VertexSpectrogram, FragmentSpectrogram},
        {VertexTextured, FragmentWaveform},
    };
    for (const auto &[vertex, fragment] : programs) {
        QOpenGLShaderProgram program;
        QVERIFY2(buildShaderProgram(program, vertex, fragment), qPrintable(program.log()));
    }
}

void SinksTest::shapesCoverTheirPixels_data()
{
    QTest::addColumn<Shape>("shape");
    QTest::addColumn<QRect>("pixels");
    // Both corners belong to the rectangle, unlike the end points given to addPixelLine(): a line
    // from x 3 to 10 fills columns 3 to 9.
    const auto corners = [](int left, int top, int right, int bottom) {
        return QRect(QPoint(left, top), QPoint(right, bottom));
    };
    QTest::newRow("rectangle") << Shape([](LineSink &s) { s.addRect(QRect(3, 4, 5, 6), kRed); }) << QRect(3, 4, 5, 6);
    QTest::newRow("one pixel") << Shape([](LineSink &s) { s.addRect(QRect(0, 0, 1, 1), kRed); }) << QRect(0, 0, 1, 1);
    // A horizontal line at y 4 lies on the upper edge of row 4 and fills row 3, while a vertical
    // one at x 3 fills column 3.
    QTest::newRow("horizontal pixel line")
        << Shape([](LineSink &s) { s.addPixelLine(3, 4, 10, 4, kRed); }) << corners(3, 3, 9, 3);
    QTest::newRow("vertical pixel line") << Shape([](LineSink &s) { s.addPixelLine(3, 4, 3, 10, kRed); })
                                         << corners(3, 4, 3, 9);
    QTest::newRow("horizontal line over the view")
        << Shape([](LineSink &s) { LineSinkPen(s, kRed).horizontalLine(20); }) << corners(0, 20, 99, 20);
    QTest::newRow("vertical line over the view")
        << Shape([](LineSink &s) { LineSinkPen(s, kRed).verticalLine(99); }) << corners(99, 0, 99, 59);
    // The column is in pixels, but the ends are in view coordinates from -1 to 1: 0 is the middle,
    // row 30, and -1 the lower edge. Width 4 around column 50 gives columns 48 to 51.
    QTest::newRow("segment") << Shape([](LineSink &s) { LineSinkPen(s, kRed).verticalSegment(50, 0, -1, 4); })
                             << corners(48, 30, 51, 59);
    QTest::newRow("diagonal") << Shape([](LineSink &s) { s.addWideLine(kRed, 10, 10, 30, 30, 2); })
                              << corners(10, 10, 31, 31);
    // setBarVertices() writes into vertices that must already exist, so four are made first and
    // joined by indices. The right edge 9 is exclusive.
    QTest::newRow("bar over the view") << Shape([](LineSink &s) {
        s.vertices.resize(4);
        s.addQuadIndices(0);
        LineSinkPen(s, 0).setBarVertices(7, 9, kRed, 0);
    }) << corners(7, 0, 8, 59);
}

void SinksTest::shapesCoverTheirPixels()
{
    QFETCH(Shape, shape);
    LineSink sink;
    sink.initialize();
    sink.setViewportSize(100, 60);
    m_canvas.clear();
    sink.bind(true);
    shape(sink);
    sink.uploadVertices();
    drawTriangles(sink.uploadIndices());
    sink.release();
    QTEST(covered(m_canvas.picture()), "pixels");
}

/// Sixteen sliders with hundreds of lines each have more; their last lines must not turn into others.
void SinksTest::holdsMoreThan65536Vertices()
{
    LineSink sink;
    sink.initialize();
    sink.setViewportSize(100, 60);
    m_canvas.clear();
    sink.bind(true);
    // With four vertices each, these rectangles use up 80000. A 16 bit index would wrap 80000 to
    // 14464, and the last rectangle would collapse into the pixel at the top left.
    for (int i = 0; i < 20000; ++i)
        sink.addRect(QRect(0, 0, 1, 1), kRed);
    sink.addRect(QRect(50, 30, 10, 10), kRed);
    sink.uploadVertices();
    drawTriangles(sink.uploadIndices());
    sink.release();
    // Spans from the small rectangles at the origin to the last pixel of the big one, 50 + 10 - 1
    // and 30 + 10 - 1.
    QCOMPARE(covered(m_canvas.picture()), QRect(QPoint(0, 0), QPoint(59, 39)));
}

void SinksTest::amplitudesAreDrawnByLevel_data()
{
    QTest::addColumn<float>("amplitude");
    QTest::addColumn<int>("row");
    QTest::newRow("full scale at the edge") << 1.0f << 0;
    // 20 * log10(0.0316228) is -30 dB, half of the way from -60 to 0. Half of the 30 rows above
    // the middle leaves the edge at row 15; the negative value mirrors it to 45.
    QTest::newRow("-30 dB half way") << 0.0316228f << 15;
    QTest::newRow("below the floor in the middle") << 1e-9f << 30;
    QTest::newRow("negative downward") << -0.0316228f << 45;
}

void SinksTest::amplitudesAreDrawnByLevel()
{
    QFETCH(float, amplitude);
    ScaledDBLineSink sink;
    sink.initialize();
    sink.setViewportSize(100, 60);
    m_canvas.clear();
    sink.bind(true);
    // A quad across the whole width, from the zero line to the amplitude, so that its far edge
    // shows where the level is drawn.
    sink.vertices = {{-1, 0, kRed}, {1, 0, kRed}, {-1, amplitude, kRed}, {1, amplitude, kRed}};
    sink.addQuadIndices(0);
    sink.uploadVertices();
    sink.uploadIndices();
    sink.setUniforms(1, -60, 1 / 60.0f, 1);
    drawTriangles(sink.indexCount());
    sink.release();
    const QRect rect = covered(m_canvas.picture());
    // Takes the edge away from the middle. Nothing is covered below the floor, which counts as row
    // 30. Downward, the last filled row is 44, so 1 is added to get the edge 45.
    const int row = rect.isNull() ? 30 : amplitude > 0 ? rect.top() : rect.bottom() + 1;
    QTEST(row, "row");
}

void SinksTest::imagesKeepTheirColours_data()
{
    QTest::addColumn<bool>("rawImageBytes");
    QTest::addColumn<bool>("usesOpacity");
    QTest::newRow("texture") << false << false;
    QTest::newRow("texture with opacity") << false << true;
    QTest::newRow("image bytes") << true << false;
    QTest::newRow("image bytes with opacity") << true << true;
}

void SinksTest::imagesKeepTheirColours()
{
    QFETCH(bool, rawImageBytes);
    QFETCH(bool, usesOpacity);
    QImage image(100, 60, QImage::Format_RGB32);
    image.fill(kBlack);
    image.setPixel(10, 20, 0xFFFF8000);
    image.setPixel(99, 59, 0xFF2040FF);

    TexturedRectSink sink(rawImageBytes, usesOpacity);
    sink.initialize();
    sink.setViewportSize(100, 60);
    QVERIFY(sink.setImage(image, false, false));
    // Giving the same image again must report that nothing was taken over.
    QVERIFY(!sink.setImage(image, false, false));
    m_canvas.clear();
    sink.bind(true);
    if (rawImageBytes)
        sink.uploadPixels(image.rect(), image.constBits());
    // Starts at 5, 5 and ends with pixel 99, 59. The image must still appear at its own place in
    // the view, not shifted to the corner of the rectangle.
    sink.addRect(QRect(5, 5, 95, 55));
    sink.buildIndicesForVertices();
    sink.uploadVertices();
    sink.uploadIndices();
    // Set in all four rows, but it may change the picture only where the sink was made with
    // opacity.
    sink.setOpacity(0.5f);
    sink.setUniforms();
    drawTriangles(sink.indexCount(), GLBlending::Over);
    sink.release();

    const QImage picture = m_canvas.picture();
    // Half opacity over black halves each channel: 0xFF becomes 0x80 and 0x80 becomes 0x40. The
    // neighbour checked below must stay black, so colours may not bleed between pixels.
    QCOMPARE(picture.pixel(10, 20), usesOpacity ? 0xFF804000 : 0xFFFF8000);
    QCOMPARE(picture.pixel(99, 59), usesOpacity ? 0xFF102080 : 0xFF2040FF);
    QCOMPARE(picture.pixel(11, 20), kBlack);
}

void SinksTest::spritesComeFromTheirVariant()
{
    QImage image(100, 60, QImage::Format_RGB32);
    image.fill(Qt::red);
    for (int y = 20; y < 40; ++y) {
        for (int x = 0; x < 100; ++x)
            image.setPixel(x, y, 0xFF00FF00);
    }
    TexturedRectSink sink(false, false);
    sink.initialize();
    sink.setViewportSize(100, 60);
    sink.setImage(image, true, false);
    // Variant n is read n * 20 rows further down, so variant 1 finds the green band in rows 20 to
    // 39.
    sink.spriteStride = 20;
    m_canvas.clear();
    sink.bind(true);
    sink.addSpriteRect(QRect(0, 0, 10, 20), 0, false);
    sink.addSpriteRect(QRect(10, 0, 10, 20), 1, false);
    sink.buildIndicesForVertices();
    sink.uploadVertices();
    drawTriangles(sink.uploadIndices());
    sink.release();
    const QImage picture = m_canvas.picture();
    // Row 19 is the last of both sprites, image rows 19 and 39. One row further the image changes
    // colour, so a shift by one would show.
    QCOMPARE(picture.pixel(9, 19), 0xFFFF0000);
    QCOMPARE(picture.pixel(10, 19), 0xFF00FF00);
    QCOMPARE(picture.pixel(20, 0), kBlack);
}

void SinksTest::gradientFollowsTheView_data()
{
    QTest::addColumn<bool>("orientation");
    QTest::newRow("to the right") << true;
    QTest::newRow("upward") << false;
}

/// The colours of a view must not depend on where it stands in the window.
void SinksTest::gradientFollowsTheView()
{
    QFETCH(bool, orientation);
    Options::SorvaneGraphOptions options(false);
    options.spectrumColorMap.clearSliders();
    options.spectrumColorMap.sliders.emplace_back(0.0, kBlue & 0xFFFFFF);
    options.spectrumColorMap.sliders.emplace_back(1.0, kGreen & 0xFFFFFF);
    TexturedPolygonSink sink(orientation);
    sink.initialize();
    // 20 units at a ratio of 1.5 make the 30 pixels of the views below.
    sink.setViewportSize(20, 20, 1.5);
    sink.updateColor(options);

    QImage pictures[2];
    for (int i = 0; i < 2; ++i) {
        const QRect view(i * 60, i * 20, 30, 30);
        m_canvas.setView(view);
        m_canvas.clear();
        // Read after setView(), because the origin moves with the view. Only the part along the
        // gradient matters.
        const QPoint origin = viewportOrigin();
        sink.setGradientOffset(static_cast<float>(orientation ? origin.x() : origin.y()));
        sink.bind(true);
        sink.setUniforms();
        sink.vertices = {{-1, 1}, {1, 1}, {-1, -1}, {1, -1}};
        sink.buildQuadIndices(1);
        sink.uploadVertices();
        sink.uploadIndices();
        sink.setTransform({});
        drawTriangles(sink.indexCount());
        sink.release();
        pictures[i] = m_canvas.picture().copy(view);
    }
    // Restored before the comparisons, since a failing QCOMPARE leaves the function and later
    // tests would draw into the small view.
    m_canvas.setView(QRect(0, 0, 100, 60));
    QCOMPARE(pictures[0], pictures[1]);
    // The bottom left pixel is the low end in both directions. Pixel centres lie half a pixel
    // inside, about 4 of 255 steps for an even gradient, hence the tolerance.
    const QRgb low = pictures[0].pixel(0, 29);
    const QRgb high = pictures[0].pixel(orientation ? QPoint(29, 29) : QPoint(0, 0));
    QVERIFY(qBlue(low) > 240 && qGreen(low) < 15);
    QVERIFY(qGreen(high) > 240 && qBlue(high) < 15);
}

int main(int argc, char **argv)
{
    return runOpenGLTest<SinksTest>(argc, argv);
}

#include "SinksTest.moc"
