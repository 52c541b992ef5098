#pragma once

#include "filters/FrequencyFilterData.h"
#include "framework/RangedViewStates.h"
#include "frequency/FrequencyView.h"
#include "session/SliderEdit.h"
#include "sliders/SliderHit.h"

#include <optional>
#include <vector>

/// How the mouse changes the overtone sliders and frequency filters of a frequency view. Where it finds neither, it
/// moves the cursor and selects time as in the other views.
namespace FreqViewStates
{

enum Id {
    PlayFocusFrequencyId = RangedViewStates::FirstOwnId,
    MoveLineId,
    ResizeSliderId,
    RepositionSliderId,
    MoveOvertoneLimitId,
    MoveUndertoneLimitId,
    MoveFilterId,
    TranscribeId
};

/// Registers all states with the view's controller and enters the first.
void install(FrequencyView &view);

class FreqViewWaitState final : public WaitStateTempl<FrequencyView>
{
public:
    using WaitStateTempl::WaitStateTempl;
    bool onLButtonDown(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onMouseWheel(Qt::KeyboardModifiers modifiers, int delta, const QPoint &point) override;
    bool onMouseLeave(QObject *watched) override;

protected:
    int cursorAt(const QPoint &point) const override;

private:
    bool pressSlider(const SliderHit &hit, Qt::KeyboardModifiers modifiers);
    bool pressFilter(int part, int index);
    void hoverSlider(const SliderHit &hit);
    void hoverFilter(int part, int index);
    int cursorFor(const SliderHit &hit, int filterPart) const;

    int m_cursor = 0; ///< for what lies under the mouse; 0 for neither slider nor filter
};

class State : public ViewState<FrequencyView>
{
public:
    using ViewState::ViewState;
    bool onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point) override;

protected:
    FrequencyView &view() const { return *ViewState::view(); }
    SliderData &sliders() const { return view().sliders(); }
    /// After a change that is not finished yet.
    void showChange(const QPoint &point) const;
};

/// The line of a label sounds as long as the button is held.
class PlayFocusFrequency final : public State
{
public:
    using State::State;
    void enter() override;
    void exit(int nextState) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
};

/// A drag of the slider part under the mouse, which goes into the history as one step.
class SliderDrag : public State
{
public:
    using State::State;
    void enter() override;
    void exit(int nextState) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool allowsFineMove(QObject *) override { return true; }

protected:
    virtual void begin() {}
    virtual void drag(const QPoint &point, Qt::KeyboardModifiers modifiers) = 0;
    virtual void end() {}
    /// A SliderCommand::Kind.
    virtual int commandKind() const = 0;

    const SliderHit &hit() const { return m_hit; }
    const QPoint &pressPoint() const { return m_pressPoint; }
    /// Where the frequency is that the mouse took hold of: the mouse may be beside it.
    void holdFrequency(float hz);
    void holdTime(float fraction);
    void dragLine(const QPoint &point, Qt::KeyboardModifiers modifiers);
    QPoint heldPoint(const QPoint &point) const { return point + m_offset; }

private:
    SliderHit m_hit;
    QPoint m_pressPoint;
    QPoint m_offset;
    std::optional<SliderEdit> m_edit;
    bool m_moved = false;
};

/// The pitch of the slider follows one of its lines.
class FreqViewMoveState final : public SliderDrag
{
public:
    using SliderDrag::SliderDrag;

protected:
    void begin() override;
    void drag(const QPoint &point, Qt::KeyboardModifiers modifiers) override;
    void end() override;
    int commandKind() const override;
};

/// Moves an edge in time, with that of a slider that touches it.
class ResizeSlider final : public SliderDrag
{
public:
    using SliderDrag::SliderDrag;

protected:
    void begin() override;
    void drag(const QPoint &point, Qt::KeyboardModifiers modifiers) override;
    int commandKind() const override;
};

/// Moves a slider in time or in pitch: the first movement decides.
class RepositionSlider final : public SliderDrag
{
public:
    using SliderDrag::SliderDrag;

protected:
    void begin() override;
    void drag(const QPoint &point, Qt::KeyboardModifiers modifiers) override;
    int commandKind() const override;

private:
    enum class Direction { Undecided, Time, Pitch };
    Direction m_direction = Direction::Undecided;
};

/// Adds and removes overtones.
class MoveOvertoneLimitState final : public SliderDrag
{
public:
    using SliderDrag::SliderDrag;

protected:
    void begin() override;
    void drag(const QPoint &point, Qt::KeyboardModifiers modifiers) override;
    void end() override;
    int commandKind() const override;
};

/// Adds and removes undertones.
class MoveUndertoneLimitState final : public SliderDrag
{
public:
    using SliderDrag::SliderDrag;

protected:
    void begin() override;
    void drag(const QPoint &point, Qt::KeyboardModifiers modifiers) override;
    void end() override;
    int commandKind() const override;
};

/// Drags edges, band or strength of a frequency filter. The sound follows at the end.
class MoveFilterState final : public State
{
public:
    using State::State;
    void enter() override;
    void exit(int nextState) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool allowsFineMove(QObject *) override { return true; }

private:
    float strengthAt(const QPoint &point) const;
    float movedFrequency(float hz, int steps) const;

    QPoint m_pressPoint;
    int m_index = -1;
    int m_part = 0;
    std::vector<FrequencyFilter> m_before;
    std::optional<SliderEdit> m_edit;
    bool m_moved = false;
};

/// Draws a note: over the time of the drag, at the frequency where it began.
class TranscribeState final : public State
{
public:
    using State::State;
    void enter() override;
    void exit(int nextState) override;
    bool onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point) override;
    bool onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point) override;

private:
    void select(const FrameRange &frames) const;

    int m_startFrame = 0;
    float m_frequency = 0;
    FrameRange m_selectionBefore;
};

} // namespace FreqViewStates
