#pragma once

#include "rulers/FrequencyLabel.h"

#include <QPoint>
#include <QRect>

#include <array>

/// One reference line at a frequency: a partial of an overtone slider, or a ruler that the user placed.
/// It remembers where each of a window's two frequency views drew it last, so that the mouse can find it.
/// A plain value, GUI thread only.
class Line
{
public:
    /// A ruler: Hz, or an amplitude.
    explicit Line(float value);
    /// A partial of a slider. Colours are packed 0x00BBGGRR. Without parts to show, the label stays empty.
    Line(int lineId, float hz, quint32 lineRgb, quint32 labelRgb, int range = -1, float rangeCents = 0);

    void makeLabel(const FrequencyLabelParts &parts);
    /// Takes selection and matching mark over from a line of the same id.
    void copySelectionFrom(const Line &other);
    void setSelected(bool on) { selected = on; }

    /// Colours to draw with: they tell whether the line sounds, is selected, or matches another one.
    quint32 getLabelColor() const;
    quint32 getLineColor() const;

    /// The selected lines, or the focus line, of the active document sound.
    static inline bool playSelectedHighlight = false;
    static inline bool playFocusHighlight = false;
    /// Lines whose play mark has this value sound during playback.
    static inline int labelPlayCounter = 1;

    int id = 0; ///< 0 fundamental, n > 0 at (n + 1) times its frequency, -n at 1/(n + 1) of it
    float frequency;
    int semitone; ///< nearest one at a concert pitch of 440 Hz, 0 to 156
    float cents;  ///< distance from it
    quint32 lineColor = 0;
    quint32 labelColor = 0;
    int voiceRange = -1; ///< index of the range named in the label
    float voiceRangeCents = 0;
    QString label;
    bool labelShown = false;
    int labelWidth = 0; ///< pixels; measured for labels with a voice range only
    bool selected = false;
    bool focus = false;
    unsigned choice = 0;   ///< of a ruler: see SliderData::setFocus
    bool matching = false; ///< close to a line of another slider
    int playMark = 0;

    // By view index, as last drawn
    std::array<int, 2> pixel{};
    std::array<QRect, 2> labelRect;   ///< corners; width and height are their differences. Null: no label is drawn
    std::array<QPoint, 2> labelPlace; ///< of the label's picture in the label image
};
