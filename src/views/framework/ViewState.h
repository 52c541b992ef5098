#pragma once

#include "framework/GuiControllerQt.h"

/// A state that knows its view. Unless it says more, it needs nothing at its begin and end, and the release of the left
/// button leads back to the state at rest.
template <typename View>
class ViewState : public GuiState
{
public:
    ViewState(GuiControllerQt *controller, View *view)
        : GuiState(controller)
        , m_view(view)
    {
    }
    void enter() override {}
    void exit(int) override {}
    bool onLButtonUp(Qt::KeyboardModifiers, const QPoint &) override { return controller()->switchState(0); }

protected:
    View *view() const { return m_view; }

private:
    View *m_view;
};
