#pragma once

#include "filters/FrequencyFilterData.h"
#include "history/Command.h"
#include "ranges/FrameRange.h"
#include "rulers/RulerData.h"
#include "sliders/SliderDataSnapshot.h"

#include <chrono>
#include <optional>

class SliderData;
class SliderDocument;

namespace FileManagerCommands
{

/// What the user can change of a document's slider data, at one moment.
struct SliderDataState {
    explicit SliderDataState(const SliderData &data);

    SliderDataSnapshot sliders;
    FrequencyFilterData filters;
    RulerData rulers;
    RulerData amplitudeRulers;
};

/// A change of sliders, frequency filters or reference lines that was already made, as at the end of a drag. Goes into
/// the history as done. Undo and redo leave alone what it didn't change.
class SliderCommand : public Command
{
public:
    enum Kind {
        Insert = 0,
        Delete = 1,
        DeleteSelected = 2,
        ChangePitch = 3,
        Move = 4,
        Resize = 5,
        Distribute = 6,
        ChangeOvertones = 7,
        ChangeUndertones = 8,
        SortByPitch = 9,
        Invert = 10,
        CreateFromFrequencies = 11,
        ChangeCount = 12,
        ChangeBinding = 13, ///< to the screen or to the time
        ChangeLabelFormat = 14,
        LoadLayout = 15,
        ApplyProfile = 16,
        ChangeFilters = 17,
        ChangeRulers = 18,
        FollowVowelChart = 19, ///< the rulers went to the resonances of a vowel
        FollowResonances = 20  ///< the rulers went to those that were typed
    };
    static bool followsResonances(int kind) { return kind == FollowVowelChart || kind == FollowResonances; }

    /// Takes the present sliders as the state after the change.
    SliderCommand(SliderDocument &document, const SliderDataState &before, int kind);

    /// A change of the selection alone is none.
    bool hasChanges() const { return m_changesSliders || m_changesFilters || m_changesRulers; }
    /// The steps of a wheel become one, as do those of a value that is being set. False: the next command is a change
    /// of its own.
    bool join(const SliderCommand &next);
    /// Tells the document of the change.
    void announce() const;

    void redo() override { restore(m_after); }
    void undo() override { restore(m_before); }
    bool changesSound() const override { return false; }
    QString getName() const override;

private:
    void restore(const SliderDataState &state);
    void compare();

    SliderDocument &m_document;
    SliderDataState m_before;
    SliderDataState m_after;
    int m_kind;
    std::chrono::steady_clock::time_point m_time = std::chrono::steady_clock::now();
    bool m_changesSliders = false;
    bool m_changesFilters = false;
    bool m_changesRulers = false;
};

/// Puts a new slider over a range of the sound. It is a note: sliders fixed on the screen become bound to time. Notes
/// that lie there make room.
class InsertSliderAtSelectionCommand : public Command
{
public:
    /// The range must not be empty.
    InsertSliderAtSelectionCommand(SliderDocument &document, const FrameRange &selection, int numOvertones = 0,
                                   float fundamental = 200);

    void redo() override;
    void undo() override;
    bool changesSound() const override { return false; }
    QString getName() const override;

private:
    void insertInto(SliderData &sliders) const;

    SliderDocument &m_document;
    FrameRange m_selection;
    double m_secondsPerFrame;
    int m_numOvertones;
    float m_fundamental; ///< Hz
    SliderDataSnapshot m_before;
    std::optional<SliderDataSnapshot> m_after; ///< the times of fixed sliders depend on what the window showed
};

} // namespace FileManagerCommands
