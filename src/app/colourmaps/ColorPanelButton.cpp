#include "colourmaps/ColorPanelButton.h"

#include "colours/ColorHelpers.h"
#include "colours/CustomUIListener.h"
#include "colours/FontAndColorSchema.h"
#include "core/AppEngine.h"
#include "gl/PainterHelpers.h"
#include "schemas/SchemaManager.h"
#include "system/CDPI.h"
#include "texts/StringTable.h"

#include <QColorDialog>
#include <QMouseEvent>
#include <QPainter>

namespace
{
constexpr int kSwatchSize = 16;

int swatchSize()
{
    return CDPI::getInstance().scaledX(kSwatchSize);
}

QString entryText(int entry)
{
    return StringTable::instance()->getString(StringTable::FirstColorName + entry);
}

void storeAtOnce(int entry, quint32 packed)
{
    FontAndColorSchemaManager &collection = fontAndColorSchemas();
    if (collection.current()) {
        FontAndColorSchema edited = *collection.current();
        edited.colors.setColor(entry, packed);
        collection.storeEditedCurrent(edited);
    }
    CustomUIListener::notifyAll();
    AppEngine::instance()->requestUpdate(AppEngine::RepaintViews);
}
} // namespace

ColorPanelButton::ColorPanelButton(QWidget *parent)
    : QLabel(parent)
    , m_entry(ColorTable::PitchLine)
{
    setCursor(Qt::PointingHandCursor);
    setFixedSize(swatchSize(), swatchSize());
}

void ColorPanelButton::setColorId(int entry)
{
    m_entry = entry;
    setToolTip(tr("Set color for %1").arg(entryText(entry)));
    update();
}

void ColorPanelButton::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    drawGradientMarker(ColorTable::getColor(m_entry), 0, false, &painter, (width() - swatchSize()) / 2,
                       (height() - swatchSize()) / 2);
}

void ColorPanelButton::mouseReleaseEvent(QMouseEvent *event)
{
    if (event->button() == Qt::LeftButton && rect().contains(event->pos()))
        pickColour();
}

void ColorPanelButton::pickColour()
{
    const QColor before = ColorTable::getQColor(m_entry);
    const QColor colour = QColorDialog::getColor(before, this, tr("Pick color for %1").arg(entryText(m_entry)));
    if (!colour.isValid() || packColor(colour) == packColor(before))
        return;
    ColorTable::current().setColor(m_entry, packColor(colour));
    (m_store ? m_store : Store(storeAtOnce))(m_entry, packColor(colour));
    update();
}
