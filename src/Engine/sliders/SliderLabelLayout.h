#pragma once

#include "rulers/Line.h"
#include "rulers/TimeAxis.h"

#include <QSize>

#include <optional>
#include <vector>

/// Finds places for the labels of one slider: beside each other where their lines are closer than a label is high,
/// otherwise all at the slider's beginning. Stores them in the lines.
///
/// Labels stay within the slider and the view. All are shortened alike; a line whose label has no room has none.
class SliderLabelLayout
{
public:
    struct Sizes {
        QSize label;             ///< with all parts
        QSize number;            ///< of labels that show the partial's number only
        std::vector<int> widths; ///< of the label with ever fewer parts
    };

    /// The span in fractions of the view. Without mayCut, labels that cover others keep their full height.
    SliderLabelLayout(const DeviceContext &context, float viewLeft, float viewRight, const Sizes &sizes, bool mayCut,
                      std::optional<int> focusLineId);

    /// The first of the widths for which there is room; their number when there is none.
    std::size_t form() const { return m_form; }
    void layOut(std::vector<Line> &lines, std::vector<Line> &undertoneLines);

private:
    /// Along the time axis, and away from the fundamental. The ends are exclusive.
    struct Box {
        int from, to;
        int near, far;
    };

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
    int m_width;         ///< of labels that are not only a number; 0 when there is no room
    int m_extent;        ///< pixels of the frequency axis
    int m_direction = 1; ///< of the frequency axis' pixels, away from the fundamental
    std::vector<Box> m_boxes;
    std::vector<Box> m_opposite; ///< while undertones are placed: the others, from the fundamental on
};
