#pragma once

#include "xml/LoadableFromXML.h"

#include <QString>

#include <vector>

/// A vowel chart: vowels with their first two formants.
class IPAChartData : public LoadableFromXML
{
public:
    struct Vowel {
        QString symbol; ///< phonetic, as drawn
        float f1 = 0;   ///< Hz
        float f2 = 0;
    };

    void visitAttributes(const StoredAttributes &stored) override;
    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "IPAChart"; }

    std::vector<Vowel> vowels;
    // In the language that was current when the chart was read.
    std::string description; ///< hides the base's summary, which stays empty
    std::string category;
    bool readOnly = false;
    bool isDefault = false;
};
