#pragma once

#include <vector>

/// What undo keeps of one slider.
struct SliderRecordState {
    float fundamental = 220; ///< Hz
    float rangeBegin = 0;    ///< seconds for sliders bound to time, else places
    float rangeEnd = 0;
    unsigned lockedLabelFormat = 0;
    int numOvertones = 0;
    int numUndertones = 0;
    std::vector<int> selectedLineIds; ///< ascending
};

/// The sliders of a document at one moment, for undo. A plain value.
struct SliderDataSnapshot {
    void clear() { *this = {}; }

    int numSliders = 0;
    bool temporal = false;
    int focusSlider = 0;
    int focusLineId = 0;
    unsigned focusChoice = 0;
    bool isFocusNew = false;
    unsigned chosenItem = 0;
    /// The range that the view's width stands for; only of sliders fixed on the screen.
    float windowStart = 0;
    float windowEnd = 0;
    std::vector<SliderRecordState> records;         ///< also hidden ones
    std::vector<SliderRecordState> inactiveRecords; ///< of the other layout
    std::vector<int> selectedSliders;               ///< indices, ascending
};
