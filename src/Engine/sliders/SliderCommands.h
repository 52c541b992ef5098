#pragma once

#include "blocks/Command.h"
#include "ranges/FrameRange.h"
#include "sliders/SliderDataSnapshot.h"

class SliderDocument;

namespace FileManagerCommands
{

/// A change of the sliders that was already made, as at the end of a drag. Goes into the history as done.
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
        CreateFromFrequencies = 11
    };

    /// Takes the present sliders as the state after the change.
    SliderCommand(SliderDocument &document, const SliderDataSnapshot &before, int kind);

    void redo() override;
    void undo() override;
    QString getName() const override;

private:
    void restore(const SliderDataSnapshot &state);

    SliderDocument &m_document;
    SliderDataSnapshot m_before;
    SliderDataSnapshot m_after;
    int m_kind;
};

/// Puts a new slider over a range of the sound. Notes that lie there make room.
class InsertSliderAtSelectionCommand : public Command
{
public:
    /// The range must not be empty.
    InsertSliderAtSelectionCommand(SliderDocument &document, const FrameRange &selection, int numOvertones = 0,
                                   float fundamental = 200);

    void redo() override;
    void undo() override;
    QString getName() const override;

private:
    SliderDocument &m_document;
    FrameRange m_selection;
    double m_secondsPerFrame;
    int m_numOvertones;
    float m_fundamental; ///< Hz
    SliderDataSnapshot m_before;
};

} // namespace FileManagerCommands
