/*
 * Ties each setting of the audio and EGG displays to the attribute name it is stored under, in one
 * flat list without child elements.
 */
#include "options/EggDisplaySettings.h"

void Options::EggDisplaySettings::visitAttributes(const StoredAttributes &stored)
{
    stored.filledValue("displayShortTermAudio", displayShortTermAudio);
    stored.filledValue("displayShortTermDAudio", displayShortTermDAudio);
    stored.filledValue("displayShortTermEgg", displayShortTermEgg);
    stored.filledValue("displayShortTermDEgg", displayShortTermDEgg);
    stored.filledValue("numPeriodsToDisplay", numPeriodsToDisplay);
    stored.filledValue("eggAudioDelay", eggAudioDelay);
    stored.filledValue("eggHistoryShowCQ", eggHistoryShowCQ);
    stored.filledValue("eggHistoryShowMinMax", eggHistoryShowMinMax);
    stored.filledValue("eggHistoryShowWavegram", eggHistoryShowWavegram);
    stored.filledValue("eggHistoryShowDEggWavegram", eggHistoryShowDEggWavegram);
    // Recording and display have separate inversion flags, so turning the displayed signal round
    // leaves the recording flag as it was.
    stored.filledValue("invertRecordingAudio", invertRecordingAudio);
    stored.filledValue("invertRecordingEGG", invertRecordingEGG);
    stored.filledValue("invertDisplayAudio", invertDisplayAudio);
    stored.filledValue("invertDisplayEGG", invertDisplayEGG);
    // The names of the two colour maps begin with a capital, unlike the others. XML names are
    // case-sensitive, so another spelling would miss the values in existing files.
    stored.filledValue("EggColorMap", EggColorMap);
    stored.filledValue("DEggColorMap", DEggColorMap);
}
