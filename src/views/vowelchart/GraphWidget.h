#pragma once

#include <QWidget>

namespace Options
{
class ToneGeneratorOptions;
}

/// A view that shows the resonance path of the tone generator, and the node of it that the user has selected.
class GraphWidget : public QWidget
{
    Q_OBJECT

public:
    explicit GraphWidget(QWidget *parent);

    /// Whether a click adds a node.
    bool isToolActive() const { return m_isToolActive; }
    bool hasNodes() const;
    void refreshScene() { update(); }

    /// Pixels.
    static double nodeRadius();
    /// A disc in the node's colour.
    static void drawNode(QPainter &painter, const QPointF &place, const QColor &colour, bool selected);

public slots:
    void onActivateTool();
    /// Removes the selected node.
    void onDeleteItem();

signals:
    void selectedNodeChanged();

protected:
    static Options::ToneGeneratorOptions &settings();
    /// -1 deselects.
    void selectNode(int index);

private:
    bool m_isToolActive = false;
};
