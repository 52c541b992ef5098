#pragma once

#include "session/SliderEdit.h"
#include "vowelchart/GraphWidget.h"
#include "vowelchart/VowelChartAxes.h"

#include <optional>

class AppEngineListener;

/// The vowel chart: vowels at their first two resonances, the resonances of the tone generator and their path.
/// A press sets the resonances, plays the vowel and may move the reference lines of the frequency views.
class IPAChartView final : public GraphWidget
{
    Q_OBJECT

public:
    /// The listener is not told of the changes that are made here.
    IPAChartView(QWidget *parent, AppEngineListener *listener);

    QSize sizeHint() const override;
    QSize minimumSizeHint() const override;

    /// While on, the mouse moves the symbols.
    void setEditingVowels(bool on);
    bool isEditingVowels() const { return m_isEditingVowels; }
    VowelChartAxes axes() const;
    /// The selected node of the path.
    void deleteNode();
    /// What the mouse did to the rulers of the active document becomes one step of undo. Before another one is active.
    void commitRulers();

signals:
    /// A symbol was dragged to another place.
    void vowelMoved();

protected:
    /// "Delete" acts on the selected node while the chart has the keyboard.
    bool event(QEvent *event) override;
    void paintEvent(QPaintEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;
    void contextMenuEvent(QContextMenuEvent *event) override;

private:
    enum Drag { NoDrag, DragResonances, DragVowel };

    int nodeAt(const QPointF &point) const;
    int vowelAt(const QPointF &point) const;
    void addNode(double first, double second);
    void moveResonances(const QPointF &point);
    void moveRulers();

    void drawGround(QPainter &painter, const VowelChartAxes &axes) const;
    void drawOvertones(QPainter &painter, const VowelChartAxes &axes) const;
    void drawHarmonicVowels(QPainter &painter, const VowelChartAxes &axes) const;
    void drawVowels(QPainter &painter, const VowelChartAxes &axes) const;
    void drawPath(QPainter &painter, const VowelChartAxes &axes) const;
    void drawResonances(QPainter &painter, const VowelChartAxes &axes) const;
    void drawScales(QPainter &painter, const VowelChartAxes &axes) const;

    AppEngineListener *m_listener;
    std::optional<SliderEdit> m_rulerEdit;
    Drag m_drag = NoDrag;
    int m_draggedVowel = -1;
    QPointF m_dragOffset; ///< from the mouse to the middle of the symbol
    bool m_vowelMoved = false;
    bool m_isEditingVowels = false;
    bool m_isSounding = false;
};
