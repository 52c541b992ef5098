#pragma once

#include <QtGlobal>

#include <memory>
#include <vector>

class ColorGradientModel;
class QOpenGLTexture;

constexpr int kColourTableSize = 4096;

/// A texture for colours between which the graphics card interpolates: rows of the given width. Entries are 0xAABBGGRR.
std::unique_ptr<QOpenGLTexture> makeColourTexture(const std::vector<quint32> &entries, int width);
/// All colours of the map, opaque. The background is that of the frequency views.
std::vector<quint32> renderOpaqueColours(const ColorGradientModel &colours);
