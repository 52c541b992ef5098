#pragma once

class AnalyzerDisplayMode;

/// Layout of a frequency-view model. A column is one step of the time axis.
struct FreqViewModelBase {
    FreqViewModelBase();

    int columnCount = 0;
    int visibleColumnCount = 500; ///< filled by the display mode: 1 in a spectrum
    int windowLength = 512;       ///< frames of one analysis window
    int framesPerColumn = 512;    ///< hop from column to column
    int binCount = 0;
    const AnalyzerDisplayMode *displayMode; ///< shared, never null
};
