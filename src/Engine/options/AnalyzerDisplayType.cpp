/*
 * Ties the analyzer's display settings to the attribute names they are stored under. Loading first
 * puts the object back to its defaults and then hands over to the base class. Numbers that select
 * one of several kinds go through choice(), flags and texts through filledValue().
 */
#include "options/AnalyzerDisplayType.h"

void Options::AnalyzerDisplayType::visitAttributes(const StoredAttributes &stored)
{
    stored.choice("spectrumType2", spectrumType2, 8, 0);
    stored.choice("spectrogramType", spectrogramType, 3, 0);
    stored.filledValue("displaySpectrogram", displaySpectrogram);
    stored.filledValue("displaySpectrum", displaySpectrum);
    // The last argument, 3, is both pitch bits set and equals the value a new object starts with.
    stored.choice("displayPitch", displayPitch, 3, 3);
    stored.filledValue("showMeanPitchLine", m_showMeanPitchLine);
    stored.filledValue("showVibratoCycles", showVibratoCycles);
    stored.filledValue("colorPitchByFrequency", colorPitchByFrequency);
    stored.filledValue("pitchFrequencyColorMap", pitchFrequencyColorMap);
    stored.filledValue("displayAverageSpectrum", displayAverageSpectrum);
    stored.filledValue("normalizeSpectrum", normalizeSpectrum);
    stored.filledValue("showLTASDifference", showLTASDifference);
    stored.filledValue("trackPitchOn2ndSpectrum", trackPitchOn2ndSpectrum);
    stored.filledValue("showFreqOn2ndSpectrum", showFreqOn2ndSpectrum);
    stored.filledValue("showIntensityOn2ndSpectrum", showIntensityOn2ndSpectrum);
    stored.filledValue("trackPitchNoteDispatch", trackPitchNoteDispatch);
    stored.choice("stereoDisplay", stereoDisplay, 3, 0);
    stored.filledValue("pitchCursorLabel", pitchCursorLabel);
    stored.filledValue("writeCursorInfo", writeCursorInfo);
    stored.filledValue("writePitchInfo", writePitchInfo);
}

void Options::AnalyzerDisplayType::loadFromElement(const AdvXMLParser::Element &element)
{
    // Must come first: settings that the base class leaves untouched then hold their defaults, not
    // values of an earlier load.
    resetDefaults();
    LoadableFromXML::loadFromElement(element);
}
