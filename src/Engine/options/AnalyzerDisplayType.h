/*
 * Holds the display choices for spectrum and spectrogram, with the initial value of each written
 * at its member. Resetting and loading both start from those initial values, so defaults are
 * changed there and nowhere else. Pitch is one number for both panes, and small tests read it for
 * one pane or for either.
 */
#pragma once

#include "xml/LoadableFromXML.h"

namespace Options
{

/// What the spectrum pane and the spectrogram pane show.
class AnalyzerDisplayType : public LoadableFromXML
{
public:
    // Bits that add up in displayPitch: 0 hides pitch, 3 shows it in both panes.
    enum PitchDisplay { PitchInSpectrum = 1, PitchInSpectrogram = 2 };

    // Assigns a new object, so a member added with an initial value is reset without a change
    // here.
    void resetDefaults() { *this = AnalyzerDisplayType(); }

    // Compares whole values, not bits: 2 and 3 pass here, 1 and 3 in the test below.
    bool displayPitchInSpectrogram() const { return displayPitch == 2 || displayPitch == 3; }
    bool displayPitchInSpectrum() const { return displayPitch == 1 || displayPitch == 3; }
    bool isPitchDisplayed() const { return displayPitch != 0; }

    /// The flag is stored for exchange with other settings files only; no view draws the line.
    void setShowMeanPitchLine(bool on) { m_showMeanPitchLine = on; }
    bool showMeanPitchLine() const { return false; }
    bool showMeanPitchLineInSpectrum() const { return false; }
    void setShowVibratoCycles(bool on) { showVibratoCycles = on; }

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    std::string elementName() const override { return "AnalyzerDisplayType"; }

    int spectrumType2 = 4;   ///< 0..7
    int spectrogramType = 1; ///< 0..2
    bool displaySpectrogram = true;
    bool displaySpectrum = true;
    int displayPitch = PitchInSpectrum | PitchInSpectrogram;
    bool showVibratoCycles = false;
    bool colorPitchByFrequency = false;
    std::string pitchFrequencyColorMap = "Sinebow"; ///< name of a colour map
    bool displayAverageSpectrum = true;
    bool trackPitchOn2ndSpectrum = true;
    bool showFreqOn2ndSpectrum = true;
    bool showIntensityOn2ndSpectrum = false;
    bool trackPitchNoteDispatch = true;
    int stereoDisplay = 0; ///< 0..2
    bool normalizeSpectrum = false;
    bool showLTASDifference = false;
    bool pitchCursorLabel = true;
    bool writeCursorInfo = true;
    bool writePitchInfo = true;

private:
    // The two getters for the line ignore this flag and return false.
    bool m_showMeanPitchLine = true;
};

} // namespace Options
