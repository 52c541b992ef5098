#include "frequency/FreqViewStates.h"

#include "audio/WavePlayerAdapter.h"
#include "core/AppEngine.h"
#include "filters/FilterStrengthSliderGeometry.h"
#include "filters/FrequencyFilterView.h"
#include "frequency/FrequencyAxisZoom.h"
#include "history/CommandHistory.h"
#include "hostwindow/CursorManager.h"
#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "notes/ToneDispatcher.h"
#include "rulers/SliderMetrics.h"
#include "session/FileSession.h"
#include "session/FileSessionImplementation.h"
#include "sliders/SliderCommands.h"
#include "sliders/SliderData.h"
#include "timeruler/TimeRulerModel.h"

#include <algorithm>
#include <cmath>

using FileManagerCommands::InsertSliderAtSelectionCommand;
using FileManagerCommands::SliderCommand;

namespace FreqViewStates
{
namespace
{
constexpr int kDragDistance = 3;

/// What sounds of the sliders has changed.
void updateTones(FrequencyView &view)
{
    view.toneDispatcher()->setGroupTones(&view, ToneDispatcher::SliderTones, view.toneOwner());
}

void stopFocusTone(FrequencyView &view)
{
    view.sliders().setPlayingFocusFrequency(false);
    updateTones(view);
}

template <typename StateClass>
void add(FrequencyView &view, int id)
{
    view.controller().addState(id, std::make_unique<StateClass>(&view.controller(), &view));
}
} // namespace

void install(FrequencyView &view)
{
    add<FreqViewWaitState>(view, RangedViewStates::WaitId);
    add<PlayFocusFrequency>(view, PlayFocusFrequencyId);
    add<FreqViewMoveState>(view, MoveLineId);
    add<ResizeSlider>(view, ResizeSliderId);
    add<RepositionSlider>(view, RepositionSliderId);
    add<MoveOvertoneLimitState>(view, MoveOvertoneLimitId);
    add<MoveUndertoneLimitState>(view, MoveUndertoneLimitId);
    add<MoveFilterState>(view, MoveFilterId);
    add<TranscribeState>(view, TranscribeId);
    view.controller().switchState(RangedViewStates::WaitId);
}

// FreqViewWaitState

bool FreqViewWaitState::onLButtonDown(Qt::KeyboardModifiers modifiers, const QPoint &point)
{
    if (FrequencyView::transcriptionTool() && view()->hasTimeAxis())
        return controller()->switchState(TranscribeId);
    if (pressSlider(view()->sliderAt(point), modifiers))
        return true;
    int filter = -1;
    const int part = view()->filterAt(point, filter);
    return pressFilter(part, filter) || WaitStateTempl::onLButtonDown(modifiers, point);
}

bool FreqViewWaitState::pressSlider(const SliderHit &hit, Qt::KeyboardModifiers modifiers)
{
    const bool onLine = hit.kind == SliderHit::Label || hit.kind == SliderHit::Line;
    if (onLine && (modifiers & RangedViewStates::kSelectKey)) {
        // Where time can be selected, only a click without a drag is meant for the line.
        if (!view()->hasTimeAxis())
            view()->clickWithSelectKey(controller()->pressPoint());
        return !view()->hasTimeAxis();
    }
    switch (hit.kind) {
    case SliderHit::Label:
        return controller()->switchState(PlayFocusFrequencyId);
    case SliderHit::Line:
        return controller()->switchState(MoveLineId);
    case SliderHit::LeftEdge:
    case SliderHit::RightEdge:
        return controller()->switchState(ResizeSliderId);
    case SliderHit::Grip:
        return controller()->switchState(RepositionSliderId);
    case SliderHit::OvertoneHandle:
        return controller()->switchState(MoveOvertoneLimitId);
    case SliderHit::UndertoneHandle:
        return controller()->switchState(MoveUndertoneLimitId);
    default:
        return false;
    }
}

bool FreqViewWaitState::pressFilter(int part, int index)
{
    FrequencyFilterData &data = view()->sliders().filters;
    SliderEdit edit(*view()->session());
    switch (part) {
    case FilterHitNone:
        return false;
    case FilterHitDelete:
        data.erase(index);
        break;
    case FilterHitKeep:
        data.setInclusive(true);
        break;
    case FilterHitMute:
        data.setInclusive(false);
        break;
    case FilterHitEnable: {
        FrequencyFilter &band = data.filters[static_cast<std::size_t>(index)];
        band.enabled = !band.enabled;
        break;
    }
    default:
        return controller()->switchState(MoveFilterId);
    }
    edit.commit(SliderCommand::ChangeFilters);
    return true;
}

bool FreqViewWaitState::onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point)
{
    const SliderHit hit = view()->sliderAt(point);
    hoverSlider(hit);
    view()->renderer().showHandles(view()->isOverSliderOrFilter(point));
    int filter = -1;
    const int part = hit.hasSlider() ? FilterHitNone : view()->filterAt(point, filter);
    hoverFilter(part, filter);
    m_cursor = cursorFor(hit, part);
    return WaitStateTempl::onMouseMove(modifiers, point);
}

int FreqViewWaitState::cursorAt(const QPoint &point) const
{
    return m_cursor != CursorManager::Normal ? m_cursor : WaitStateTempl::cursorAt(point);
}

void FreqViewWaitState::hoverSlider(const SliderHit &hit)
{
    SliderData &sliders = view()->sliders();
    view()->setReticuleFlags(hit.reticuleFlags());
    const SliderRecord *slider = sliders.getSlider(hit);
    switch (hit.kind) {
    case SliderHit::OvertoneHandle:
        return sliders.setHover(slider, SliderRecord::OvertoneHandle);
    case SliderHit::UndertoneHandle:
        return sliders.setHover(slider, SliderRecord::UndertoneHandle);
    case SliderHit::Grip:
        return sliders.setHover(slider, SliderRecord::Grip);
    default:
        return sliders.setHover(nullptr, SliderRecord::OvertoneHandle);
    }
}

void FreqViewWaitState::hoverFilter(int part, int index)
{
    view()->sliders().filters.setSelection(index, part, false);
}

int FreqViewWaitState::cursorFor(const SliderHit &hit, int filterPart) const
{
    const bool vertical = view()->renderer().context().frequencyAxisVertical;
    const int alongFrequency = vertical ? CursorManager::ResizeVertically : CursorManager::ResizeHorizontally;
    const int alongTime = vertical ? CursorManager::ResizeHorizontally : CursorManager::ResizeVertically;
    if (FrequencyView::transcriptionTool() && view()->hasTimeAxis())
        return CursorManager::Transcribe;
    switch (hit.kind) {
    case SliderHit::Label:
        return CursorManager::PointingHand;
    case SliderHit::LeftEdge:
    case SliderHit::RightEdge:
        return alongTime;
    case SliderHit::Grip:
        return CursorManager::Move;
    case SliderHit::Line:
    case SliderHit::OvertoneHandle:
    case SliderHit::UndertoneHandle:
        return alongFrequency;
    default:
        break;
    }
    switch (filterPart) {
    case FilterHitNone:
        return CursorManager::Normal;
    case FilterHitUpperEdge:
    case FilterHitLowerEdge:
    case FilterHitUpperHandle:
    case FilterHitLowerHandle:
    case FilterHitLink:
        return alongFrequency;
    case FilterHitStrength:
        return alongTime;
    default:
        return CursorManager::PointingHand;
    }
}

bool FreqViewWaitState::onMouseWheel(Qt::KeyboardModifiers modifiers, int delta, const QPoint &point)
{
    if (view()->hasTimeAxis())
        return WaitStateTempl::onMouseWheel(modifiers, delta, point);
    const bool vertical = view()->renderer().context().frequencyAxisVertical;
    FrequencyAxisZoom::zoom(*view()->session(), view()->axisIndex(), vertical ? point.y() : point.x(), delta);
    return onMouseMove(modifiers, point);
}

bool FreqViewWaitState::onMouseLeave(QObject *watched)
{
    hoverSlider({});
    hoverFilter(FilterHitNone, -1);
    view()->renderer().showHandles(false);
    return WaitStateTempl::onMouseLeave(watched);
}

// State

bool State::onLButtonUp(Qt::KeyboardModifiers, const QPoint &)
{
    return controller()->switchState(RangedViewStates::WaitId);
}

void State::showChange(const QPoint &point) const
{
    view().setHoverPixel(point);
    view().publishHoverPosition();
    view().session()->notifySlidersChanged();
}

// PlayFocusFrequency

void PlayFocusFrequency::enter()
{
    sliders().setFocusLine(view().sliderAt(controller()->pressPoint()));
    sliders().setPlayingFocusFrequency(true);
    updateTones(view());
    view().update();
}

void PlayFocusFrequency::exit(int nextState)
{
    // The line goes on sounding while it is moved.
    if (nextState != MoveLineId)
        stopFocusTone(view());
    view().update();
}

bool PlayFocusFrequency::onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point)
{
    if ((point - controller()->pressPoint()).manhattanLength() <= kDragDistance)
        return true;
    controller()->switchState(MoveLineId);
    // A quick drag may be all in this one move.
    return controller()->state()->onMouseMove(modifiers, point);
}

// SliderDrag

void SliderDrag::enter()
{
    m_pressPoint = controller()->pressPoint();
    m_hit = view().sliderAt(m_pressPoint);
    m_offset = {};
    m_moved = false;
    m_edit.emplace(*view().session());
    WavePlayerAdapter::glideRetuning = true;
    begin();
    view().update();
}

void SliderDrag::exit(int)
{
    end();
    WavePlayerAdapter::glideRetuning = false;
    sliders().endDrag();
    if (m_moved)
        m_edit->commit(commandKind());
    m_edit.reset();
    view().update();
}

bool SliderDrag::onMouseMove(Qt::KeyboardModifiers modifiers, const QPoint &point)
{
    m_moved = true;
    drag(point, modifiers);
    showChange(point);
    return true;
}

void SliderDrag::holdFrequency(float hz)
{
    const DeviceContext &context = view().renderer().context();
    if (context.frequencyAxisVertical)
        m_offset.setY(context.frequencyToPixel(hz) - m_pressPoint.y());
    else
        m_offset.setX(context.frequencyToPixel(hz) - m_pressPoint.x());
}

void SliderDrag::holdTime(float fraction)
{
    const DeviceContext &context = view().renderer().context();
    const QPoint held = context.valueToPixel(fraction, context.pixelToValue(m_pressPoint).frequency);
    if (context.frequencyAxisVertical)
        m_offset.setX(held.x() - m_pressPoint.x());
    else
        m_offset.setY(held.y() - m_pressPoint.y());
}

void SliderDrag::dragLine(const QPoint &point, Qt::KeyboardModifiers modifiers)
{
    bool toNote = false;
    const float hz = view().dragFrequency(heldPoint(point), modifiers, toNote);
    sliders().moveLine(m_hit, toNote, hz);
}

// FreqViewMoveState

void FreqViewMoveState::begin()
{
    SliderRecord *slider = sliders().getSlider(hit());
    if (!slider)
        return;
    holdFrequency(slider->lineFrequency(hit().lineId));
    slider->dragState = SliderRecord::Moving;
}

void FreqViewMoveState::drag(const QPoint &point, Qt::KeyboardModifiers modifiers)
{
    dragLine(point, modifiers);
    if (sliders().playsFocusFrequency() || sliders().playsSelectedFrequencies())
        updateTones(view());
}

void FreqViewMoveState::end()
{
    if (sliders().playsFocusFrequency())
        stopFocusTone(view());
}

int FreqViewMoveState::commandKind() const
{
    return SliderCommand::ChangePitch;
}

// ResizeSlider

void ResizeSlider::begin()
{
    sliders().beginEdgeDrag(view().renderer().context(), pressPoint());
}

void ResizeSlider::drag(const QPoint &point, Qt::KeyboardModifiers modifiers)
{
    const DeviceContext &context = view().renderer().context();
    sliders().dragEdges(!(modifiers & Qt::AltModifier), context, context.pixelToValue(point).timeFraction);
}

int ResizeSlider::commandKind() const
{
    return SliderCommand::Resize;
}

// RepositionSlider

void RepositionSlider::begin()
{
    m_direction = Direction::Undecided;
    SliderRecord *slider = sliders().getSlider(hit());
    if (!slider)
        return;
    holdFrequency(slider->lineFrequency(hit().lineId));
    holdTime(slider->spanCentre());
    sliders().setGripActive(slider, true);
}

void RepositionSlider::drag(const QPoint &point, Qt::KeyboardModifiers modifiers)
{
    const DeviceContext &context = view().renderer().context();
    if (m_direction == Direction::Undecided) {
        const QPoint way = point - pressPoint();
        const bool alongX = std::abs(way.x()) > std::abs(way.y());
        m_direction = alongX == context.frequencyAxisVertical ? Direction::Time : Direction::Pitch;
    }
    if (m_direction == Direction::Pitch)
        dragLine(point, modifiers);
    else
        sliders().moveSliders(hit(), !(modifiers & Qt::AltModifier), context,
                              context.pixelToValue(heldPoint(point)).timeFraction);
}

int RepositionSlider::commandKind() const
{
    return m_direction == Direction::Pitch ? SliderCommand::ChangePitch : SliderCommand::Move;
}

// MoveOvertoneLimitState and MoveUndertoneLimitState

void MoveOvertoneLimitState::begin()
{
    SliderRecord *slider = sliders().getSlider(hit());
    if (slider)
        holdFrequency(slider->topFrequency());
    sliders().setOvertoneHandleActive(slider, true);
}

void MoveOvertoneLimitState::drag(const QPoint &point, Qt::KeyboardModifiers)
{
    sliders().setTopFrequency(sliders().getSlider(hit()),
                              view().renderer().context().pixelToValue(heldPoint(point)).frequency);
}

void MoveOvertoneLimitState::end()
{
    sliders().setOvertoneHandleActive(sliders().getSlider(hit()), false);
}

int MoveOvertoneLimitState::commandKind() const
{
    return SliderCommand::ChangeOvertones;
}

void MoveUndertoneLimitState::begin()
{
    SliderRecord *slider = sliders().getSlider(hit());
    if (slider)
        holdFrequency(slider->bottomFrequency());
    sliders().setUndertoneHandleActive(slider, true);
}

void MoveUndertoneLimitState::drag(const QPoint &point, Qt::KeyboardModifiers)
{
    sliders().setBottomFrequency(sliders().getSlider(hit()),
                                 view().renderer().context().pixelToValue(heldPoint(point)).frequency);
}

void MoveUndertoneLimitState::end()
{
    sliders().setUndertoneHandleActive(sliders().getSlider(hit()), false);
}

int MoveUndertoneLimitState::commandKind() const
{
    return SliderCommand::ChangeUndertones;
}

// MoveFilterState

void MoveFilterState::enter()
{
    m_pressPoint = controller()->pressPoint();
    m_part = view().filterAt(m_pressPoint, m_index);
    m_before = sliders().filters.filters;
    m_edit.emplace(*view().session());
    m_moved = false;
    sliders().filters.setSelection(m_index, m_part, true);
    view().update();
}

void MoveFilterState::exit(int)
{
    sliders().filters.setSelection(m_index, m_part, false);
    if (m_moved) {
        // The band may have passed another one.
        sliders().filters.sort();
        m_edit->commit(SliderCommand::ChangeFilters);
    }
    m_edit.reset();
    view().update();
}

/// A frequency after a movement along its axis.
float MoveFilterState::movedFrequency(float hz, int steps) const
{
    const LinLogConverter &scale = view().frequencyScale();
    return static_cast<float>(std::max(scale.stepToValue(scale.valueToStep(hz) + steps), 0.0));
}

float MoveFilterState::strengthAt(const QPoint &point) const
{
    const FilterStrengthSliderGeometry &geometry = *view().session()->getFilterSliderGeometry(view().axisIndex());
    const int across = view().renderer().context().frequencyAxisVertical ? point.x() : point.y();
    const int position = std::clamp(across, geometry.sliderStart, std::max(geometry.sliderStart, geometry.sliderEnd));
    if (std::abs(position - geometry.unityPosition) <= SliderMetrics::hitTolerance())
        return 1;
    return static_cast<float>(geometry.strengthAt(position));
}

bool MoveFilterState::onMouseMove(Qt::KeyboardModifiers, const QPoint &point)
{
    std::vector<FrequencyFilter> &bands = sliders().filters.filters;
    const auto index = static_cast<std::size_t>(m_index);
    if (m_index < 0 || index >= bands.size() || bands.size() != m_before.size())
        return true;
    m_moved = true;
    const FrequencyFilter &before = m_before[index];
    FrequencyFilter &band = bands[index];
    const QPoint way = point - m_pressPoint;
    const int steps = view().renderer().context().frequencyAxisVertical ? -way.y() : way.x();
    const float lower = movedFrequency(before.lowerFrequency, steps);
    const float upper = movedFrequency(before.upperFrequency, steps);
    switch (m_part) {
    case FilterHitStrength:
        band.strength = strengthAt(point);
        break;
    case FilterHitLowerEdge:
        band.set(lower, before.upperFrequency, before.strength);
        break;
    case FilterHitUpperHandle:
    case FilterHitLowerHandle:
        band.set(lower, upper, before.strength);
        break;
    case FilterHitLink:
        // The next band begins where it did, seen from this one.
        if (index + 1 < bands.size()) {
            const FrequencyFilter &next = m_before[index + 1];
            bands[index + 1].set(movedFrequency(next.lowerFrequency, steps), next.upperFrequency, next.strength);
        }
        [[fallthrough]];
    default:
        band.set(before.lowerFrequency, upper, before.strength);
    }
    showChange(point);
    return true;
}

// TranscribeState

void TranscribeState::enter()
{
    const QPoint point = controller()->pressPoint();
    m_startFrame = view().frameAt(point);
    bool toNote = false;
    m_frequency = view().dragFrequency(point, {}, toNote);
    if (toNote)
        m_frequency = static_cast<float>(FrequencyConverter::instance().temperedFrequency(m_frequency));
    m_selectionBefore = view().session()->getTimeRulerModel()->selection;
}

void TranscribeState::exit(int)
{
    select(m_selectionBefore);
}

void TranscribeState::select(const FrameRange &frames) const
{
    AppEngine &engine = *view().session()->getAppEngine();
    if (frames.isEmpty())
        engine.resetSelection(true);
    else
        engine.setSelection(frames, 0, 0, true);
    engine.updateViews();
}

bool TranscribeState::onMouseMove(Qt::KeyboardModifiers, const QPoint &point)
{
    select({m_startFrame, view().frameAt(point)});
    showChange(point);
    return true;
}

bool TranscribeState::onLButtonUp(Qt::KeyboardModifiers modifiers, const QPoint &point)
{
    const int way = view().timePixel(point) - view().timePixel(controller()->pressPoint());
    FrameRange frames{m_startFrame, view().frameAt(point)};
    frames.normalize();
    // Behind the sound there is nothing to write down.
    if (std::abs(way) >= kDragDistance && !frames.isEmpty()) {
        FileSession &session = *view().session();
        session.setKeepClean(false);
        session.getCommandHistory()->execute(
            std::make_unique<InsertSliderAtSelectionCommand>(*session.getImplementation(), frames, 0, m_frequency),
            false);
    }
    return State::onLButtonUp(modifiers, point);
}

} // namespace FreqViewStates
