#pragma once

#include "rulers/Line.h"
#include "rulers/TimeAxis.h"

#include <QSize>

#include <optional>
#include <vector>

/// Finds places for the labels of one slider: beside each other where their lines are closer than a label is high,
/// otherwise all at the slider's beginning. Stores them in the lines.
///
/// Labels stay within the slider and the view. All are shortened alike; a line whose label has no room has none. Where
/// the widest note has no room, labels that run downward are turned upright, and others are left to the fundamental.
class SliderLabelLayout
{
public:
    struct Sizes {
        QSize label;             ///< with all parts
        QSize number;            ///< of labels that show the partial's number only
        std::vector<int> widths; ///< of the label with ever fewer parts
        int fundamentalNote = 0; ///< width of this very name
    };

    /// The span in fractions of the view. Without mayCut, labels that cover others keep their full height.
    SliderLabelLayout(const DeviceContext &context, float viewLeft, float viewRight, const Sizes &sizes, bool mayCut,
                      std::optional<int> focusLineId);

    /// The first of the widths for which there is room; their number when there is none.
    std::size_t form() const { return m_form; }
    bool isUpright() const { return m_isUpright; }
    void layOut(std::vector<Line> &lines, std::vector<Line> &undertoneLines);

private:
    /// Along the time axis, and away from the fundamental. The ends are exclusive.
    struct Box {
        int from, to;
        int near, far;
    };

    /// Answers the width of the labels, 0 when there is no room.
    int chooseForm(int room);
    /// Along the time axis, and along the frequency axis.
    QSize labelSize(const Line &line) const;
    void layOutUpward(std::vector<Line> &lines);
    std::optional<Box> place(const Line &line, int distance);
    /// Makes way for labels that were placed before.
    void cut(Box &box) const;
    void store(Line &line, const std::optional<Box> &box) const;

    const DeviceContext &m_context;
    const Sizes &m_sizes;
    bool m_mayCut;
    std::optional<int> m_focusLineId;
    int m_from; ///< pixels along the time axis between which labels lie
    int m_to;
    std::size_t m_form;
    bool m_isUpright = false;
    bool m_isForFundamental = false; ///< only
    int m_width;                     ///< of labels that are not only a number; 0 when there is no room
    int m_extent;                    ///< pixels of the frequency axis
    int m_direction = 1;             ///< of the frequency axis' pixels, away from the fundamental
    std::vector<Box> m_boxes;
    std::vector<Box> m_opposite; ///< while undertones are placed: the others, from the fundamental on
};
