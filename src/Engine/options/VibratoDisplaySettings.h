#pragma once

#include "xml/LoadableFromXML.h"

namespace Options
{

/// Ranges and curves of the vibrato view. Valid for one run: its element in the settings stays empty.
class VibratoDisplaySettings : public LoadableFromXML
{
public:
    void resetDefaults() { *this = VibratoDisplaySettings(); }
    void setShowRate(bool on) { showRate = on; }
    void setShowExtent(bool on) { showExtent = on; }
    void setExtrapolateHalfCycles(bool on) { extrapolateHalfCycles = on; }

    void loadFromElement(const AdvXMLParser::Element &) override {}
    void saveToElement(AdvXMLParser::Element &) const override {}
    std::string elementName() const override { return "VibratoSettings"; }

    double rateFrom = -5.0; ///< Hz
    double rateTo = 10.0;
    double extentFrom = 0.0; ///< cents
    double extentTo = 200.0;
    double meanInterval = 0.2; ///< seconds
    double peakThreshold = 10.0;
    bool showRate = true;
    bool showExtent = true;
    bool extrapolateHalfCycles = true;
};

} // namespace Options
