#pragma once

#include "xml/XmlValues.h"

#include <vector>

/// The attributes of an element that is read or written. A record names each stored value once and in the order of the
/// file; its value then goes the way that is wanted. Writing leaves the record as it is.
class StoredAttributes
{
public:
    static StoredAttributes readFrom(const AdvXMLParser::Element &element) { return {element, nullptr}; }
    static StoredAttributes writeTo(AdvXMLParser::Element &element) { return {element, &element}; }

    /// Read as by readAttribute: a missing attribute changes nothing, an empty one means 0 or false.
    template <typename T>
    void value(const char *name, T &value) const
    {
        if (m_target)
            setAttributeValue(*m_target, name, value);
        else
            readAttribute(value, m_source, name);
    }
    /// For records that also keep their value when the attribute is empty.
    template <typename T>
    void filledValue(const char *name, T &value) const
    {
        if (m_target || !m_source.attribute(name).value().empty())
            this->value(name, value);
    }
    /// For texts that are empty when the attribute is missing.
    template <typename Text>
    void text(const char *name, Text &text) const
    {
        if (!m_target)
            text = Text();
        value(name, text);
    }
    /// One of 0..count-1, read by the rule of enumAttribute.
    void choice(const char *name, int &value, int count, int fallback) const
    {
        if (m_target)
            setAttributeValue(*m_target, name, value);
        else
            readEnumAttribute(value, m_source, name, count, fallback);
    }

    StoredAttributes child(const char *name) const
    {
        return m_target ? writeTo(m_target->makeChild(name)) : readFrom(m_source.child(name));
    }
    /// A record in a child element of its own.
    template <typename Record>
    void record(const char *name, Record &record) const
    {
        if (m_target)
            record.saveToElement(m_target->makeChild(name));
        else
            record.loadFromElement(m_source.child(name));
    }
    /// Plain records in child elements of one name; visit(record, stored) names the values of one.
    template <typename Record, typename Visit>
    void list(const char *name, std::vector<Record> &records, Visit visit) const
    {
        if (m_target) {
            for (Record &record : records)
                visit(record, writeTo(m_target->appendChild(name)));
            return;
        }
        records.clear();
        for (const AdvXMLParser::Element *child : m_source.children(name))
            visit(records.emplace_back(), readFrom(*child));
    }

private:
    StoredAttributes(const AdvXMLParser::Element &source, AdvXMLParser::Element *target)
        : m_source(source)
        , m_target(target)
    {
    }

    const AdvXMLParser::Element &m_source;
    AdvXMLParser::Element *m_target; ///< null when reading
};
