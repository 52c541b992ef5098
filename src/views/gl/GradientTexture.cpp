/*
 * Turns a colour map into packed entries and packed entries into a texture.
 */
#include "gl/GradientTexture.h"

#include "colours/ColorGradientModel.h"
#include "colours/ColorLookupTable.h"
#include "colours/ColorTable.h"

#include <QImage>
#include <QOpenGLTexture>

std::unique_ptr<QOpenGLTexture> makeColourTexture(const std::vector<quint32> &entries, int width)
{
    // Entries that do not fill a last row are left out, and width must not be 0: 4096 entries at
    // width 4096 make one row.
    const int height = static_cast<int>(entries.size()) / width;
    // The bytes of an entry lie in memory as this format wants them.
    const QImage image(reinterpret_cast<const uchar *>(entries.data()), width, height,
                       width * static_cast<int>(sizeof(quint32)), QImage::Format_RGBA8888);
    // The image only refers to the entries; the constructor uploads them, so they need not outlive
    // this call.
    auto texture = std::make_unique<QOpenGLTexture>(image, QOpenGLTexture::DontGenerateMipMaps);
    texture->setMinMagFilters(QOpenGLTexture::Linear, QOpenGLTexture::Linear);
    texture->setWrapMode(QOpenGLTexture::ClampToEdge);
    return texture;
}

std::vector<quint32> renderOpaqueColours(const ColorGradientModel &colours)
{
    ColorGradientModel copy(colours); // Rendering changes a model.
    ColorLookupTable table(kColourTableSize);
    copy.renderColorTable(table, ColorTable::getColor(ColorTable::Background), 0);
    // Sets the top byte, which is alpha: 0x00123456 becomes 0xFF123456.
    for (quint32 &entry : table.entries)
        entry |= 0xFF000000;
    return table.entries;
}
