#include "schemas/SchemaMerge.h"

#include "schemas/SchemaTraits.h"

#include <string>

using AdvXMLParser::Element;

namespace
{

template <typename T>
constexpr std::pair<const char *, const char *> kCollection{SchemaTraits<T>::kTable, SchemaTraits<T>::kSchema};

/// Elements of the collections and of their schemas.
constexpr std::pair<const char *, const char *> kCollections[] = {
    kCollection<ColorGradientModel>,   kCollection<FontAndColorSchema>,
    kCollection<HotkeySchema>,         kCollection<ToolbarSchema>,
    kCollection<Options::AmbitusData>, kCollection<IPAChartData>,
    kCollection<SettingsSchema>,       kCollection<Options::ToneGeneratorOptions>,
};

const Element *findSchema(const Element &collection, const char *elementName, const std::string &name)
{
    for (const Element *schema : collection.children(elementName)) {
        if (schema->attribute("name").value() == name)
            return schema;
    }
    return nullptr;
}

/// Null only equals null.
bool isSame(const Element *a, const Element *b)
{
    const auto textOf = [](const Element &element) {
        AdvXMLParser::Document document(element.name());
        copyXmlElement(element, document.root(), false);
        return document.toString();
    };
    return a && b ? textOf(*a) == textOf(*b) : a == b;
}

} // namespace

void mergeSchemas(const Element &known, const Element &present, Element &written)
{
    for (const auto &[table, elementName] : kCollections) {
        const Element &knownSchemas = known.child(table);
        for (const Element *schema : present.child(table).children(elementName)) {
            const std::string name = schema->attribute("name").value();
            const Element *before = findSchema(knownSchemas, elementName, name);
            if (name.empty() || isSame(schema, before))
                continue;
            Element &target = written.makeChild(table);
            const Element *own = findSchema(target, elementName, name);
            if (isSame(schema, own))
                continue;
            std::string newName = name;
            if (own && isSame(own, before)) {
                target.removeNode(*own);
            } else {
                for (int number = 2; findSchema(target, elementName, newName); ++number)
                    newName = name + ' ' + std::to_string(number);
            }
            copyXmlElement(*schema, target, true);
            target.children(elementName).back()->makeAttribute("name").setValue(newName);
        }
    }
}
