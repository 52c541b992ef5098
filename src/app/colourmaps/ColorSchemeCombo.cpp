#include "colourmaps/ColorSchemeCombo.h"

#include "colours/ColorTable.h"
#include "system/CDPI.h"

#include <QPainter>
#include <QStyleOptionComboBox>

namespace
{
constexpr int kPreviewWidth = 150;
constexpr int kGap = 8; ///< between name and preview
/// Rows that stay free above and below.
constexpr int kItemMargin = 1;
constexpr int kBoxMargin = 3;
} // namespace

ColorSchemeCombo::ColorSchemeCombo(QWidget *parent)
    : FontStyleComboBox(parent)
    , m_previewWidth(CDPI::getInstance().scaledX(kPreviewWidth))
    , m_table(m_previewWidth)
{
}

QSize ColorSchemeCombo::sizeHint() const
{
    return FontStyleComboBox::sizeHint() + QSize(m_previewWidth + kGap, 0);
}

QSize ColorSchemeCombo::minimumSizeHint() const
{
    return FontStyleComboBox::minimumSizeHint() + QSize(m_previewWidth + kGap, 0);
}

void ColorSchemeCombo::paintEvent(QPaintEvent *event)
{
    FontStyleComboBox::paintEvent(event);
    QStyleOptionComboBox option;
    initStyleOption(&option);
    const QRect field = style()->subControlRect(QStyle::CC_ComboBox, &option, QStyle::SC_ComboBoxEditField, this);
    QRect place = field.intersected(rect().adjusted(0, kBoxMargin, 0, -kBoxMargin));
    place.setLeft(place.right() - m_previewWidth);
    QPainter painter(this);
    if (!isEnabled())
        painter.setOpacity(0.5);
    drawPreview(painter, place, currentData(NameRole).toString());
}

void ColorSchemeCombo::drawItemDecoration(QPainter *painter, const QStyleOptionViewItem &option,
                                          const QModelIndex &index)
{
    QRect place = option.rect.adjusted(0, kItemMargin, -kItemMargin, -kItemMargin);
    place.setLeft(place.right() - m_previewWidth);
    drawPreview(*painter, place, index.data(NameRole).toString());
}

void ColorSchemeCombo::drawPreview(QPainter &painter, const QRect &place, const QString &name)
{
    const ColorGradientModel *const stored = m_collection ? m_collection->find(name.toStdString()) : nullptr;
    if (!stored)
        return;
    ColorGradientModel map = *stored;
    map.renderColorTable(m_table, ColorTable::getColor(ColorTable::Background), 0);
    const QImage row(reinterpret_cast<const uchar *>(m_table.entries.data()), m_table.count, 1,
                     QImage::Format_RGBX8888);
    painter.drawImage(place, row);
}
