/*
 * Compares filling a table of 4096 colours from a gradient model with a plain linear blend. Both
 * sides write to the same table, which is allocated before the timing, and they never run at the
 * same time.
 */
#include "Harness.h"

#include "colours/ColorGradientModel.h"
#include "colours/ColorLookupTable.h"

#include <memory>

namespace
{
constexpr int kEntries = 4096;

/// A new spectrogram texture begins with this table; the reference blends each entry between two fixed colours.
const bench::Entry entry("colour-table-4096", 2.0, [] {
    const auto model = std::make_shared<ColorGradientModel>(true);
    const auto table = std::make_shared<ColorLookupTable>(kEntries, 96);
    return bench::Contest{[table] {
                              table->entries.assign(kEntries, 0);
                              for (int i = 0; i < kEntries; ++i) {
                                  const double t = double(i) / kEntries;
                                  // Adding 0.5 rounds to the nearest whole number. At entry 2048,
                                  // t is 0.5 and the bytes are 116, 82 and 205, which gives
                                  // 0xFFCD5274 with the opaque top byte.
                                  table->entries[i] = quint32(16 + t * 200 + 0.5) | quint32(32 + t * 100 + 0.5) << 8 |
                                                      quint32(250 - t * 90 + 0.5) << 16 | 0xFF000000;
                              }
                              bench::keep(table->entries.data());
                          },
                          [model, table] {
                              model->renderColorTable(*table, 0, 0.42f);
                              bench::keep(table->entries.data());
                          }};
});
} // namespace
