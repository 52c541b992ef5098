#pragma once

#include "framework/GuiState.h"
#include "session/SliderEdit.h"

#include <optional>

class ValueScaleWindow;

/// How the value scales treat the mouse.
namespace ScaleWindowStates
{

enum Id { WaitId = 0, DragRulerId = 1, DragRangeId = 2 };

using State = ViewState<ValueScaleWindow>;

class Wait final : public State
{
public:
    using State::State;
    bool onLButtonDown(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onMouseWheel(Qt::KeyboardModifiers modifiers, int delta, const QPoint &point) override;
    bool onMouseLeave(QObject *watched) override;
};

/// A reference line follows the mouse.
class DragRuler final : public State
{
public:
    using State::State;
    void enter() override;
    void exit(int nextState) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool allowsFineMove(QObject *) override { return true; }

private:
    int m_ruler = -1;
    bool m_moved = false;
    std::optional<SliderEdit> m_edit;
};

/// The whole range follows the mouse.
class DragRange final : public State
{
public:
    using State::State;
    void enter() override;
    void exit(int nextState) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool allowsFineMove(QObject *) override { return true; }

private:
    int m_lastPixel = 0;
};

} // namespace ScaleWindowStates
