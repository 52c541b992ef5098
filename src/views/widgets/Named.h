#pragma once

/// Gives a new control the name by which others find it among the children of its window.
template <typename Widget>
Widget *named(Widget *widget, const char *name)
{
    widget->setObjectName(name);
    return widget;
}
