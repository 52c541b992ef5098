#pragma once

#include <QString>

/// What the status bar says about the point under the mouse. Times and frequencies below 0 are unknown.
struct CursorInfo {
    double seconds = -1;
    double frequency = -1;
    QString timeText;
    QString selectionText;
    QString noteText;
    QString frequencyText;
    QString levelText;

    /// Empties the texts; with all set also forgets the time and the frequency.
    void clear(bool all)
    {
        timeText.clear();
        noteText.clear();
        frequencyText.clear();
        levelText.clear();
        if (all) {
            selectionText.clear();
            seconds = -1;
            frequency = -1;
        }
    }
};
