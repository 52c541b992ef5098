#pragma once

class QLayout;
class QWidget;

/// Whether a hidden widget keeps its place in the layout.
void setRetainSizeWhenHidden(QWidget *widget, bool retain);

/// Lays out a widget and everything below it at once, from the inside to the outside.
void relayoutWidgetTree(QWidget *widget);
void relayoutLayoutTree(QLayout *layout);

/// Every widget of the tree, hidden ones too, keeps its present size from now on.
void freezeWidgetTreeSizes(QWidget *widget);
/// The same without the widget itself.
void freezeChildSizes(QWidget *widget);
