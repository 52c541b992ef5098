#pragma once

#include "options/WindowLayout.h"
#include "xml/XmlDocument.h"
#include "xml/XmlValues.h"

#include <initializer_list>
#include <string>

// The settings that the program ships with, one function a topic. Each adds its elements to the root.

void addOptions(AdvXMLParser::Element &root);
void addColorMaps(AdvXMLParser::Element &root);
void addColorsAndFonts(AdvXMLParser::Element &root);
void addHotkeys(AdvXMLParser::Element &root);
void addToolbars(AdvXMLParser::Element &root);
void addVoiceRanges(AdvXMLParser::Element &root);
void addVowelCharts(AdvXMLParser::Element &root);
void addSounds(AdvXMLParser::Element &root);
void addWindowLayouts(AdvXMLParser::Element &root);

/// Keyboard, staff view, scales, time line, waveform and status bar.
Options::WindowLayout defaultWindowLayout();

/// The overtone sliders of a new document.
void addSliderLayout(AdvXMLParser::Element &root);

/// An element that holds the object.
template <typename T>
AdvXMLParser::Element &addObject(AdvXMLParser::Element &parent, const T &object)
{
    AdvXMLParser::Element &element = parent.appendChild(object.elementName());
    object.saveToElement(element);
    return element;
}

/// One collection of built-in schemas.
class SchemaTable
{
public:
    SchemaTable(AdvXMLParser::Element &root, const char *name, const char *current,
                std::initializer_list<const char *> categories = {})
        : m_element(root.appendChild(name))
    {
        m_element.makeAttribute("current").setValue(current);
        int index = 0;
        for (const char *category : categories)
            m_element.makeChild("CategoryOrder").makeAttribute('c' + std::to_string(index++)).setValue(category);
    }

    template <typename T>
    AdvXMLParser::Element &add(const char *name, T schema)
    {
        schema.readOnly = true;
        schema.isDefault = true;
        AdvXMLParser::Element &element = m_element.appendChild(schema.elementName());
        element.makeAttribute("name").setValue(name);
        schema.saveToElement(element);
        return element;
    }

private:
    AdvXMLParser::Element &m_element;
};

/// 0xRRGGBB to the packed form 0x00BBGGRR.
constexpr unsigned packed(unsigned rgb)
{
    return (rgb & 0xFF) << 16 | (rgb & 0xFF00) | rgb >> 16;
}
