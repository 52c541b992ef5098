#include "options/EggDisplaySettings.h"

#include "options/FilledAttribute.h"

void Options::EggDisplaySettings::loadFromElement(const AdvXMLParser::Element &element)
{
    readFilledAttribute(displayShortTermAudio, element, "displayShortTermAudio");
    readFilledAttribute(displayShortTermDAudio, element, "displayShortTermDAudio");
    readFilledAttribute(displayShortTermEgg, element, "displayShortTermEgg");
    readFilledAttribute(displayShortTermDEgg, element, "displayShortTermDEgg");
    readFilledAttribute(numPeriodsToDisplay, element, "numPeriodsToDisplay");
    readFilledAttribute(eggAudioDelay, element, "eggAudioDelay");
    readFilledAttribute(eggHistoryShowCQ, element, "eggHistoryShowCQ");
    readFilledAttribute(eggHistoryShowMinMax, element, "eggHistoryShowMinMax");
    readFilledAttribute(eggHistoryShowWavegram, element, "eggHistoryShowWavegram");
    readFilledAttribute(eggHistoryShowDEggWavegram, element, "eggHistoryShowDEggWavegram");
    readFilledAttribute(invertRecordingAudio, element, "invertRecordingAudio");
    readFilledAttribute(invertRecordingEGG, element, "invertRecordingEGG");
    readFilledAttribute(invertDisplayAudio, element, "invertDisplayAudio");
    readFilledAttribute(invertDisplayEGG, element, "invertDisplayEGG");
    readFilledAttribute(EggColorMap, element, "EggColorMap");
    readFilledAttribute(DEggColorMap, element, "DEggColorMap");
}

void Options::EggDisplaySettings::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "displayShortTermAudio", displayShortTermAudio);
    setAttributeValue(element, "displayShortTermDAudio", displayShortTermDAudio);
    setAttributeValue(element, "displayShortTermEgg", displayShortTermEgg);
    setAttributeValue(element, "displayShortTermDEgg", displayShortTermDEgg);
    setAttributeValue(element, "numPeriodsToDisplay", numPeriodsToDisplay);
    setAttributeValue(element, "eggAudioDelay", eggAudioDelay);
    setAttributeValue(element, "eggHistoryShowCQ", eggHistoryShowCQ);
    setAttributeValue(element, "eggHistoryShowMinMax", eggHistoryShowMinMax);
    setAttributeValue(element, "eggHistoryShowWavegram", eggHistoryShowWavegram);
    setAttributeValue(element, "eggHistoryShowDEggWavegram", eggHistoryShowDEggWavegram);
    setAttributeValue(element, "invertRecordingAudio", invertRecordingAudio);
    setAttributeValue(element, "invertRecordingEGG", invertRecordingEGG);
    setAttributeValue(element, "invertDisplayAudio", invertDisplayAudio);
    setAttributeValue(element, "invertDisplayEGG", invertDisplayEGG);
    setAttributeValue(element, "EggColorMap", EggColorMap);
    setAttributeValue(element, "DEggColorMap", DEggColorMap);
}
