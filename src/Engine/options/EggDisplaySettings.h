#pragma once

#include "xml/LoadableFromXML.h"

namespace Options
{

/// What the short-term audio and EGG view and the EGG history show.
class EggDisplaySettings : public LoadableFromXML
{
public:
    void visitAttributes(const StoredAttributes &stored) override;
    std::string elementName() const override { return "EggDisplaySettings"; }

    bool displayShortTermAudio = true;
    bool displayShortTermDAudio = true; ///< derivative of the audio signal
    bool displayShortTermEgg = true;
    bool displayShortTermDEgg = true;
    double numPeriodsToDisplay = 1.1;
    double eggAudioDelay = 1.0;
    bool eggHistoryShowCQ = true;
    bool eggHistoryShowMinMax = true;
    bool eggHistoryShowWavegram = false;
    bool eggHistoryShowDEggWavegram = false;
    std::string EggColorMap = "Black on White Background 2"; ///< name of a colour map
    std::string DEggColorMap = "Blue-Orange";
    bool invertRecordingAudio = false;
    bool invertRecordingEGG = false;
    bool invertDisplayAudio = false;
    bool invertDisplayEGG = false;
};

} // namespace Options
