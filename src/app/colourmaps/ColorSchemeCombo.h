#pragma once

#include "colours/ColorGradientModel.h"
#include "colours/ColorLookupTable.h"
#include "schemaeditor/FontStyleComboBox.h"
#include "schemas/SchemaManager.h"

/// A chooser of colour maps that shows each one beside its name. ColorSchemeComboModel fills it.
class ColorSchemeCombo : public FontStyleComboBox
{
    Q_OBJECT

public:
    explicit ColorSchemeCombo(QWidget *parent = nullptr);

    /// Holds the maps that the items name. Not owned.
    void setCollection(const ColorGradientSchemaManager *collection) { m_collection = collection; }

    QSize sizeHint() const override;
    QSize minimumSizeHint() const override;

protected:
    void paintEvent(QPaintEvent *event) override;
    void drawItemDecoration(QPainter *painter, const QStyleOptionViewItem &option, const QModelIndex &index) override;

private:
    void drawPreview(QPainter &painter, const QRect &place, const QString &name);

    const ColorGradientSchemaManager *m_collection = nullptr;
    int m_previewWidth;
    ColorLookupTable m_table; ///< of the preview
};
