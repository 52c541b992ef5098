#include "options/AnalyzerDisplayType.h"

#include "options/FilledAttribute.h"

void Options::AnalyzerDisplayType::loadFromElement(const AdvXMLParser::Element &element)
{
    resetDefaults();
    readEnumAttribute(spectrumType2, element, "spectrumType2", 8, 0);
    readEnumAttribute(spectrogramType, element, "spectrogramType", 3, 0);
    readEnumAttribute(displayPitch, element, "displayPitch", 3, 3);
    readEnumAttribute(stereoDisplay, element, "stereoDisplay", 3, 0);
    readFilledAttribute(displaySpectrogram, element, "displaySpectrogram");
    readFilledAttribute(displaySpectrum, element, "displaySpectrum");
    readFilledAttribute(m_showMeanPitchLine, element, "showMeanPitchLine");
    readFilledAttribute(showVibratoCycles, element, "showVibratoCycles");
    readFilledAttribute(colorPitchByFrequency, element, "colorPitchByFrequency");
    readFilledAttribute(pitchFrequencyColorMap, element, "pitchFrequencyColorMap");
    readFilledAttribute(displayAverageSpectrum, element, "displayAverageSpectrum");
    readFilledAttribute(normalizeSpectrum, element, "normalizeSpectrum");
    readFilledAttribute(showLTASDifference, element, "showLTASDifference");
    readFilledAttribute(trackPitchOn2ndSpectrum, element, "trackPitchOn2ndSpectrum");
    readFilledAttribute(showFreqOn2ndSpectrum, element, "showFreqOn2ndSpectrum");
    readFilledAttribute(showIntensityOn2ndSpectrum, element, "showIntensityOn2ndSpectrum");
    readFilledAttribute(trackPitchNoteDispatch, element, "trackPitchNoteDispatch");
    readFilledAttribute(pitchCursorLabel, element, "pitchCursorLabel");
    readFilledAttribute(writeCursorInfo, element, "writeCursorInfo");
    readFilledAttribute(writePitchInfo, element, "writePitchInfo");
}

void Options::AnalyzerDisplayType::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "spectrumType2", spectrumType2);
    setAttributeValue(element, "spectrogramType", spectrogramType);
    setAttributeValue(element, "displaySpectrogram", displaySpectrogram);
    setAttributeValue(element, "displaySpectrum", displaySpectrum);
    setAttributeValue(element, "displayPitch", displayPitch);
    setAttributeValue(element, "showMeanPitchLine", m_showMeanPitchLine);
    setAttributeValue(element, "showVibratoCycles", showVibratoCycles);
    setAttributeValue(element, "colorPitchByFrequency", colorPitchByFrequency);
    setAttributeValue(element, "pitchFrequencyColorMap", pitchFrequencyColorMap);
    setAttributeValue(element, "displayAverageSpectrum", displayAverageSpectrum);
    setAttributeValue(element, "normalizeSpectrum", normalizeSpectrum);
    setAttributeValue(element, "showLTASDifference", showLTASDifference);
    setAttributeValue(element, "trackPitchOn2ndSpectrum", trackPitchOn2ndSpectrum);
    setAttributeValue(element, "showFreqOn2ndSpectrum", showFreqOn2ndSpectrum);
    setAttributeValue(element, "showIntensityOn2ndSpectrum", showIntensityOn2ndSpectrum);
    setAttributeValue(element, "trackPitchNoteDispatch", trackPitchNoteDispatch);
    setAttributeValue(element, "stereoDisplay", stereoDisplay);
    setAttributeValue(element, "pitchCursorLabel", pitchCursorLabel);
    setAttributeValue(element, "writeCursorInfo", writeCursorInfo);
    setAttributeValue(element, "writePitchInfo", writePitchInfo);
}
