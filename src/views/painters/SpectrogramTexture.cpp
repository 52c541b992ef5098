/*
 * Holds the levels of a spectrogram in a float texture, one row for a column, and draws them as
 * coloured rectangles. Call initialize first; draw does nothing until both setColours and upload
 * have made their textures. upload writes columns into a ring of rows and has placeSamples work
 * out the frequency axis when the size or layout changes. draw cuts the view where the ring wraps
 * and at the ends of the selection, and draws one instance for each piece. All of this needs a
 * current OpenGL context.
 */
#include "painters/SpectrogramTexture.h"

#include "colours/ColorGradientModel.h"
#include "colours/ColorLookupTable.h"
#include "colours/ColorTable.h"
#include "gl/GLFunctions.h"
#include "gl/GradientTexture.h"
#include "gl/ShaderStore.h"
#include "spectrogram/SpectrogramColumnSet.h"

#include <QMatrix4x4>
#include <QOpenGLFunctions>
#include <QOpenGLFunctions_3_3_Core>
#include <QOpenGLTexture>

#include <algorithm>
#include <array>
#include <cmath>

namespace
{

/// Entries below the lowest level. The shader knows them, too.
constexpr int kLeadIn = 96;
/// Low levels let the background lines through, up to this share of the colours.
constexpr float kFadingShare = 0.42f;
constexpr int kFloatsPerPart = 5;
// A selection splits the view into at most three ranges. As no more columns are visible than the
// ring has rows, the ring's end can cut one of them in two, which makes four.
constexpr int kMostParts = 4;
constexpr int kRectangleIndices = 6;

/// Where the samples of a column lie: the place in the texture for one in pixels on the frequency axis.
struct SamplePlace {
    float u;
    float pixel;
};

/// A position stands for the pixel that the scale gives for it, not for that pixel's edge. With an inverted scale,
/// pixels are counted from the other end.
std::vector<SamplePlace> samplePlaces(const BinColumnMap &map)
{
    const std::vector<float> &positions = map.samplePositions;
    const auto count = static_cast<float>(positions.size());
    const float toMiddle = map.scale.inverted ? -0.5f : 0.5f;
    const std::size_t sparse =
        map.denseStartIndex >= 0 ? static_cast<std::size_t>(map.denseStartIndex) : positions.size();
    // With positions 0, 5, 8 and 9, a dense start of 2 and no inversion, the places (u, pixel) are
    // (0.125, 0.5), (0.375, 5.5), (0.5, 8) and (1, 10).
    std::vector<SamplePlace> places;
    // Linear filtering gives the pure value of a sample at the middle of its texel, hence the
    // half.
    for (std::size_t i = 0; i < sparse; ++i)
        places.push_back({(static_cast<float>(i) + 0.5f) / count, positions[i] + toMiddle});
    // These two points are the outer edges of the first and last dense texel, not their middles,
    // so that one texel covers one pixel in between.
    if (sparse < positions.size()) {
        // One sample for each pixel: two points are enough.
        places.push_back({static_cast<float>(sparse) / count, positions[sparse] + toMiddle - 0.5f});
        places.push_back({1, positions.back() + toMiddle + 0.5f});
    }
    return places;
}

/// Ends the places at the edges of the axis. The outermost samples also fill what is left of a pixel.
void fitToAxis(std::vector<SamplePlace> &places, float extent)
{
    // Moves the outer place onto the edge and interpolates its texture coordinate: (0.1, -2) and
    // (0.3, 2) with an edge at 0 give (0.2, 0). Both places must differ in pixel, or this divides
    // by zero.
    const auto meet = [&places](std::size_t outer, std::size_t inner, float edge) {
        SamplePlace &place = places[outer];
        const SamplePlace &next = places[inner];
        place.u += (next.u - place.u) * (edge - place.pixel) / (next.pixel - place.pixel);
        place.pixel = edge;
    };
    // A place is dropped when the next one is also at or before the edge. Two have to remain, as
    // places[1] is read below.
    while (places.size() > 2 && places[1].pixel <= 0)
        places.erase(places.begin());
    if (places.front().pixel < 0 && places[1].pixel > 0)
        meet(0, 1, 0);
    else
        places.insert(places.begin(), {places.front().u, 0});
    while (places.size() > 2 && places[places.size() - 2].pixel >= extent)
        places.pop_back();
    // Samples that end more than 1.5 pixels before the edge are not stretched; the rectangle then
    // ends where they do.
    const SamplePlace last = places.back();
    if (last.pixel > extent)
        meet(places.size() - 1, places.size() - 2, extent);
    else if (last.pixel >= extent - 1.5f)
        places.push_back({last.u, extent});
}

/// Neighbouring columns that also lie beside each other in the ring.
struct Part {
    int ringFrom;
    int ringTo;
    int first; ///< from the view's first column
    bool selected;
};

// With ringSize 10, ringStart 7 and 8 visible columns, columns 0 to 2 are rows 7 to 9 and columns
// 3 to 7 are rows 0 to 4: two parts. ringSize must not be zero; draw ensures that by comparing it
// with the texture's height.
std::vector<Part> splitIntoParts(const SpectrogramTexture::View &view)
{
    std::vector<Part> parts;
    const auto add = [&](const FrameRange &columns, bool selected) {
        for (int from = columns.start; from < columns.end;) {
            const int ringFrom = (from + view.ringStart) % view.ringSize;
            const int count = std::min(columns.end - from, view.ringSize - ringFrom);
            parts.push_back({ringFrom, ringFrom + count, from, selected});
            from += count;
        }
    };
    const FrameRange visible(0, std::min(view.columns.length(), view.ringSize));
    const FrameRange selection = visible.intersection(view.selection);
    if (selection.isEmpty()) {
        add(visible, false);
    } else {
        add(selection, true);
        add({0, selection.start}, false);
        add({selection.end, visible.end}, false);
    }
    return parts;
}

std::vector<quint32> renderFadingColours(const ColorGradientModel &colours, int backgroundId)
{
    ColorGradientModel copy(colours); // Rendering changes a model.
    ColorLookupTable table(kColourTableSize, kLeadIn);
    copy.renderColorTable(table, ColorTable::getColor(backgroundId), kFadingShare);
    // Colour maps that are computed, or have a gamma, leave the others transparent.
    const auto firstOpaque = std::lrint(static_cast<float>(table.entries.size()) * kFadingShare);
    // Of 1000 entries, those from 420 on get an alpha of 255 and keep their colour.
    std::for_each(table.entries.begin() + firstOpaque, table.entries.end(),
                  [](quint32 &entry) { entry |= 0xFF000000; });
    return table.entries;
}

/// Lays the background under the faint colours: they would be dark islands in a lighter selection.
void blendFaintColours(std::vector<quint32> &colours, quint32 background)
{
    // A channel of 200 with opacity 51 over a background of 100 becomes (200 * 51 + 100 * 204) /
    // 255 = 120. The opacity itself is kept.
    for (quint32 &colour : colours) {
        const int opacity = qAlpha(colour);
        const auto blend = [opacity](int over, int under) { return (over * opacity + under * (255 - opacity)) / 255; };
        // Packed with red in the lowest byte: the order of the channels does not matter here.
        colour = qRgba(blend(qRed(colour), qRed(background)), blend(qGreen(colour), qGreen(background)),
                       blend(qBlue(colour), qBlue(background)), opacity);
    }
}

/// The place in the texture for the middle of each pixel of the axis.
std::vector<float> placesOfPixels(const std::vector<SamplePlace> &places, int pixelCount)
{
    // Needs at least two places in ascending order of pixels, so that one walk through them serves
    // all pixels. Between (0.125, 0.5) and (0.375, 5.5), pixel 2 has its middle at 2.5, which is a
    // share of 0.4 and gives 0.225.
    std::vector<float> result(static_cast<std::size_t>(pixelCount));
    std::size_t next = 1;
    for (std::size_t i = 0; i < result.size(); ++i) {
        const float middle = static_cast<float>(i) + 0.5f;
        while (next + 1 < places.size() && places[next].pixel < middle)
            ++next;
        const SamplePlace &from = places[next - 1];
        const SamplePlace &to = places[next];
        const float length = to.pixel - from.pixel;
        const float share = length > 0 ? std::clamp((middle - from.pixel) / length, 0.0f, 1.0f) : 0.0f;
        result[i] = from.u + (to.u - from.u) * share;
    }
    return result;
}

std::unique_ptr<QOpenGLTexture> makeLevelTexture(int width, int height)
{
    auto texture = std::make_unique<QOpenGLTexture>(QOpenGLTexture::Target2D);
    texture->setFormat(QOpenGLTexture::R32F);
    texture->setSize(width, height);
    texture->setMinMagFilters(QOpenGLTexture::Linear, QOpenGLTexture::Linear);
    texture->setWrapMode(QOpenGLTexture::ClampToEdge);
    texture->allocateStorage(QOpenGLTexture::Red, QOpenGLTexture::Float32);
    return texture;
}

} // namespace

SpectrogramTexture::SpectrogramTexture() = default;

// The header merely declares QOpenGLTexture, so the unique pointers must be destroyed here, where
// the type is complete.
SpectrogramTexture::~SpectrogramTexture() = default;

void SpectrogramTexture::initialize()
{
    m_rectangle.create();
    m_rectangle.bind();
    m_rectangle.setAttribute(ShaderStore::PositionLocation, 1, 0, sizeof(float));
    // placeSamples puts vertices 0 and 1 at one end of the frequency axis, 2 and 3 at the other;
    // the two triangles share the diagonal from 0 to 3.
    m_rectangle.uploadIndices({0, 3, 1, 0, 2, 3});
    m_rectangle.release();
    m_program = sharedShaderProgram(ShaderStore::VertexSpectrogram, ShaderStore::FragmentSpectrogram, "spectrogram");
}

void SpectrogramTexture::setColours(const ColorGradientModel &colours)
{
    std::vector<quint32> rows = renderFadingColours(colours, ColorTable::Background);
    std::vector<quint32> selected = renderFadingColours(colours, ColorTable::SelectedBackground);
    blendFaintColours(selected, ColorTable::getColor(ColorTable::SelectedBackground));
    rows.insert(rows.end(), selected.begin(), selected.end());
    m_colours = makeColourTexture(rows, kColourTableSize);
}

void SpectrogramTexture::upload(const SpectrogramColumnSet &set)
{
    const int samples = set.map.sampleCount();
    const int rows = set.pitchRingSize;
    if (samples == 0 || rows == 0) {
        m_levels.reset();
        return;
    }
    // A new level texture gets its sample places at once, so draw can rely on m_samplePlaces
    // whenever m_levels exists.
    if (!m_levels || m_levels->width() != samples || m_levels->height() != rows) {
        m_levels = makeLevelTexture(samples, rows);
        placeSamples(set.map);
    } else if (set.resetMarked) {
        placeSamples(set.map);
    }
    if (set.ringSize != rows)
        return;

    // ResetTextureUnit restores the unit that was active before, so unit 0 must be the active one
    // for glTexSubImage2D to reach this texture.
    m_levels->bind(0, QOpenGLTexture::ResetTextureUnit);
    for (int i = 0; i < set.chunkCount; ++i) {
        const ColumnChunk &chunk = set.chunks[static_cast<std::size_t>(i)];
        if (chunk.samplesPerColumn != samples)
            continue;
        const FrameRange columns = set.columnRange.intersection({chunk.first, chunk.end});
        for (int column = columns.start; column < columns.end;) {
            // In a ring of 10 rows that starts at 7, the third column goes to row 9. The count
            // stops at the ring's end, and the next pass goes on at row 0.
            const int row = (column - set.columnRange.start + set.ringStart) % rows;
            const int count = std::min(columns.end - column, rows - row);
            glFunctions().glTexSubImage2D(GL_TEXTURE_2D, 0, 0, row, samples, count, GL_RED, GL_FLOAT,
                                          chunk.columnData(column));
            column += count;
        }
    }
    m_levels->release();
}

void SpectrogramTexture::placeSamples(const BinColumnMap &map)
{
    std::vector<SamplePlace> places = samplePlaces(map);
    if (places.size() < 2)
        places.push_back(places.front());
    const int pixelCount = std::max(map.pixelCount, 1);
    const auto extent = static_cast<float>(pixelCount);
    fitToAxis(places, extent);

    const float from = places.front().pixel * 2 / extent - 1;
    const float to = places.back().pixel * 2 / extent - 1;
    m_rectangle.bind();
    m_rectangle.uploadVertices(std::vector<float>{from, from, to, to});
    m_rectangle.release();
    const std::vector<float> placeOfPixel = placesOfPixels(places, pixelCount);
    m_samplePlaces = makeLevelTexture(pixelCount, 1);
    m_samplePlaces->setData(QOpenGLTexture::Red, QOpenGLTexture::Float32, placeOfPixel.data());
}

void SpectrogramTexture::draw(const View &view, double topDb, double rangeDb, bool frequencyAxisVertical)
{
    // The negated comparison also refuses a range that is not a number. A view with another ring
    // size does not fit the rows of the texture.
    if (!m_levels || !m_colours || view.ringSize != m_levels->height() || view.columns.isEmpty() || !(rangeDb > 0))
        return;
    const std::vector<Part> parts = splitIntoParts(view);
    std::array<float, kMostParts * kFloatsPerPart> values{};
    const int partCount = std::min(static_cast<int>(parts.size()), kMostParts);
    const auto ringSize = static_cast<float>(view.ringSize);
    for (int i = 0; i < partCount; ++i) {
        const Part &part = parts[static_cast<std::size_t>(i)];
        // Time runs from 1 down to -1: with ringSize 100, start 0 and columnWidth 1, column 0 lies
        // at 1, column 25 at 0.5 and the end of the axis at -1.
        const auto placeOf = [&](int column) {
            return 1 - 2 * (view.start + static_cast<float>(column) * view.columnWidth) / ringSize;
        };
        float *value = &values[static_cast<std::size_t>(i * kFloatsPerPart)];
        value[0] = static_cast<float>(part.ringFrom) / ringSize;
        value[1] = static_cast<float>(part.ringTo) / ringSize;
        value[2] = placeOf(part.first);
        value[3] = placeOf(part.first + part.ringTo - part.ringFrom);
        value[4] = part.selected ? 1 : 0;
    }

    // The quarter turn makes x point up and y point left.
    QMatrix4x4 transform;
    if (frequencyAxisVertical)
        transform.rotate(90, 0, 0, 1);
    m_rectangle.bind();
    m_program->bind();
    m_samplePlaces->bind(2, QOpenGLTexture::ResetTextureUnit);
    m_colours->bind(1, QOpenGLTexture::ResetTextureUnit);
    m_levels->bind(0, QOpenGLTexture::ResetTextureUnit);
    m_program->set(ShaderStore::Spectrogram, 0);
    m_program->set(ShaderStore::ColourMap, 1);
    m_program->set(ShaderStore::SamplePlaces, 2);
    // Sends the lowest level and the reciprocal of the range. For a top of -10 and a range of 80
    // these are -90 and 0.0125, which take -50 dB to 0.5.
    m_program->set(ShaderStore::LevelRange, static_cast<float>(topDb - rangeDb), static_cast<float>(1 / rangeDb));
    m_program->setArray(ShaderStore::SpectrogramParts, values.data(), static_cast<int>(values.size()), 1);
    m_program->set(ShaderStore::Transform, transform);
    const WholePixels wholePixels;
    glCoreFunctions().glDrawElementsInstanced(GL_TRIANGLES, kRectangleIndices, GL_UNSIGNED_INT, nullptr, partCount);
    m_levels->release(0, QOpenGLTexture::ResetTextureUnit);
    m_colours->release(1, QOpenGLTexture::ResetTextureUnit);
    m_samplePlaces->release(2, QOpenGLTexture::ResetTextureUnit);
    m_program->release();
    m_rectangle.release();
}
