#include "hostwindow/RepaintArea.h"

namespace
{
/// Painting a part costs as much as so many pixels, whatever its size.
constexpr qint64 kPartCost = 20000;

qint64 areaOf(const QRect &rectangle)
{
    return qint64(rectangle.width()) * rectangle.height();
}
} // namespace

void RepaintArea::add(const QRect &part)
{
    QRect added = part & m_bounds;
    if (added.isEmpty())
        return;
    // A part that grew may now be near others.
    for (std::size_t i = 0; i < m_parts.size();) {
        const QRect both = m_parts[i] | added;
        if (areaOf(both) > areaOf(m_parts[i]) + areaOf(added) + kPartCost) {
            ++i;
            continue;
        }
        added = both;
        m_parts.erase(m_parts.begin() + static_cast<std::ptrdiff_t>(i));
        i = 0;
    }
    m_parts.push_back(added);
}
