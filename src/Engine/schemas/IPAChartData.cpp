/*
 * Reads and writes a vowel chart as XML. Loading and saving both let the base class handle the
 * plain attributes first and then go through the child elements, one for each vowel.
 */
#include "schemas/IPAChartData.h"

#include "texts/TranslateText.h"

void IPAChartData::visitAttributes(const StoredAttributes &stored)
{
    stored.text("description", description);
    stored.text("category", category);
    stored.value("readOnly", readOnly);
    stored.value("isDefault", isDefault);
}

void IPAChartData::loadFromElement(const AdvXMLParser::Element &element)
{
    LoadableFromXML::loadFromElement(element);
    // From here on the members hold the translated texts; the stored wording is not kept.
    description = translateText(description);
    category = translateText(category);
    vowels.clear();
    // Each child counts as a vowel whatever its element name, while saving names them Vowel.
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
    LoadableFromXML::saveToElement(element);
    for (const Vowel &vowel : vowels) {
        AdvXMLParser::Element &child = element.appendChild("Vowel");
        setAttributeValue(child, "c", vowel.symbol);
        setAttributeValue(child, "f1", vowel.f1);
        setAttributeValue(child, "f2", vowel.f2);
    }
}
