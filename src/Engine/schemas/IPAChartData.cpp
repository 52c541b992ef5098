#include "schemas/IPAChartData.h"

#include "texts/TranslateText.h"

void IPAChartData::loadFromElement(const AdvXMLParser::Element &element)
{
    description = translateText(element.attribute("description").value());
    category = translateText(element.attribute("category").value());
    readAttribute(readOnly, element, "readOnly");
    readAttribute(isDefault, element, "isDefault");
    vowels.clear();
    for (const AdvXMLParser::Element *child : element.children()) {
        Vowel vowel;
        readAttribute(vowel.symbol, *child, "c");
        readAttribute(vowel.f1, *child, "f1");
        readAttribute(vowel.f2, *child, "f2");
        vowels.push_back(vowel);
    }
}

void IPAChartData::saveToElement(AdvXMLParser::Element &element) const
{
    setAttributeValue(element, "description", description);
    setAttributeValue(element, "category", category);
    setAttributeValue(element, "readOnly", readOnly);
    setAttributeValue(element, "isDefault", isDefault);
    for (const Vowel &vowel : vowels) {
        AdvXMLParser::Element &child = element.appendChild("Vowel");
        setAttributeValue(child, "c", vowel.symbol);
        setAttributeValue(child, "f1", vowel.f1);
        setAttributeValue(child, "f2", vowel.f2);
    }
}
