/*
 * Three-way merge of settings held as XML, used when another program has written the file since
 * this one saw it. The state known before is compared with the file as it is now, and whatever
 * differs there is carried into the elements about to be written, unless this program has changed
 * the same thing. Plain options go attribute by attribute and child list by child list; schemas
 * are matched by name within their collection and compared as whole elements. Deletions come after
 * the options, because they look at the merged choice of the current schema.
 */
#include "schemas/SchemaMerge.h"

#include "options/WindowVisibility.h"
#include "schemas/SchemaTraits.h"

#include <algorithm>
#include <set>
#include <string>

using AdvXMLParser::Attribute;
using AdvXMLParser::Element;

namespace
{

// The names come from SchemaTraits, so a new kind of schema needs its traits and a line in
// kCollections. Without that line its schemas would be merged as an ordinary list of children.
template <typename T>
constexpr std::pair<const char *, const char *> kCollection{SchemaTraits<T>::kTable, SchemaTraits<T>::kSchema};

/// Elements of the collections and of their schemas.
constexpr std::pair<const char *, const char *> kCollections[] = {
    kCollection<ColorGradientModel>,   kCollection<FontAndColorSchema>,
    kCollection<HotkeySchema>,         kCollection<ToolbarSchema>,
    kCollection<Options::AmbitusData>, kCollection<IPAChartData>,
    kCollection<SettingsSchema>,       kCollection<Options::ToneGeneratorOptions>,
};

// The result points into the collection and is gone once that node is removed. With equal names
// the first one counts.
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
    // Each element becomes the root of a document of its own, so the texts compare its content and
    // not its surroundings.
    const auto textOf = [](const Element &element) {
        AdvXMLParser::Document document(element.name());
        copyXmlElement(element, document.root(), false);
        return document.toString();
    };
    return a && b ? textOf(*a) == textOf(*b) : a == b;
}

// An absent attribute differs from an empty one, which lets mergePart tell a removal from an
// emptied value.
bool isSame(const Attribute &a, const Attribute &b)
{
    return a.isNull() == b.isNull() && a.rawValue() == b.rawValue();
}

// Number and order count too: a list that was only rearranged is a changed list.
bool haveSameChildren(const Element &a, const Element &b, const std::string &name)
{
    const std::vector<const Element *> first = a.children(name);
    const std::vector<const Element *> second = b.children(name);
    return std::equal(first.begin(), first.end(), second.begin(), second.end(),
                      [](const Element *x, const Element *y) { return isSame(x, y); });
}

bool isSchema(const std::string &table, const std::string &name)
{
    return std::any_of(std::begin(kCollections), std::end(kCollections),
                       [&](const auto &collection) { return table == collection.first && name == collection.second; });
}

/// Each bit is an option of its own: those that differ between loaded and own are this program's.
Options::WindowVisibility mergedBits(const Attribute &loaded, const Attribute &present, const Attribute &own)
{
    const auto bitsOf = [](const Attribute &attribute) {
        Options::WindowVisibility visibility;
        readAttribute(visibility, attribute);
        return visibility.bits();
    };
    // With loaded 0110, own 0111 and present 1100, changed is 0001. The result is 1101: the lowest
    // bit stays ours, the others are taken from the file.
    const std::uint32_t changed = bitsOf(own) ^ bitsOf(loaded);
    return Options::WindowVisibility((bitsOf(own) & changed) | (bitsOf(present) & ~changed));
}

void mergePart(const Element &known, const Element &loaded, const Element &present, Element &written)
{
    // The names are collected before anything is altered. Those in written are needed as well, for
    // what the other program has removed is no longer in present.
    std::set<std::string> attributes;
    std::set<std::string> children;
    for (const Element *element : {&present, static_cast<const Element *>(&written)}) {
        for (const Attribute &attribute : element->attributes())
            attributes.insert(attribute.name());
        for (const Element *child : element->children())
            children.insert(child->name());
    }
    for (const std::string &name : attributes) {
        const Attribute &value = present.attribute(name);
        const Attribute &before = loaded.attribute(name);
        if (isSame(value, known.attribute(name)))
            continue;
        // Both sides may have switched different windows, so here a change of our own does not
        // rule out the other program's.
        if (name == "windowVisibility" && !value.isNull())
            setAttributeValue(written.makeAttribute(name), mergedBits(before, value, written.attribute(name)));
        else if (!isSame(written.attribute(name), before))
            continue;
        else if (value.isNull())
            written.removeAttribute(name);
        else
            written.makeAttribute(name).setValue(value.rawValue());
    }
    // They may be lists, whose items mean something only together.
    for (const std::string &name : children) {
        // Schemas are left to mergeSchemas, which matches them by name; replacing them here as one
        // list would lose single additions.
        if (isSchema(present.name(), name) || haveSameChildren(present, known, name) ||
            !haveSameChildren(written, loaded, name))
            continue;
        while (written.removeChild(name)) {
        }
        for (const Element *child : present.children(name))
            copyXmlElement(*child, written, true);
    }
}

} // namespace

void mergeOptions(const Element &known, const Element &loaded, const Element &present, Element &written)
{
    // A part that written lacks is not created, and one that is missing from the file leaves ours
    // as it is.
    for (const Element *part : present.children()) {
        if (Element &own = written.child(part->name()); !own.isNull())
            mergePart(known.child(part->name()), loaded.child(part->name()), *part, own);
    }
}

void mergeSchemas(const Element &known, const Element &present, Element &written)
{
    for (const auto &[table, elementName] : kCollections) {
        const Element &knownSchemas = known.child(table);
        for (const Element *schema : present.child(table).children(elementName)) {
            const std::string name = schema->attribute("name").value();
            const Element *before = findSchema(knownSchemas, elementName, name);
            // What the other program left alone is skipped, so a schema deleted here does not
            // return unless it was changed there.
            if (name.empty() || isSame(schema, before))
                continue;
            Element &target = written.makeChild(table);
            const Element *own = findSchema(target, elementName, name);
            if (isSame(schema, own))
                continue;
            std::string newName = name;
            // Ours is replaced only if it is unchanged since known. If both have changed "Dark",
            // the other version becomes "Dark 2", or "Dark 3" when that is taken. If we have none
            // of that name, the loop ends at once and the name stays.
            if (own && isSame(own, before)) {
                target.removeNode(*own);
            } else {
                for (int number = 2; findSchema(target, elementName, newName); ++number)
                    newName = name + ' ' + std::to_string(number);
            }
            copyXmlElement(*schema, target, true);
            // The copy was added last, so back() is the one to rename.
            target.children(elementName).back()->makeAttribute("name").setValue(newName);
        }
    }
}

void dropDeletedSchemas(const Element &known, const Element &present, Element &written)
{
    for (const auto &[table, elementName] : kCollections) {
        Element &target = written.child(table);
        // Going through known spares schemas that were created here, as they were never in the
        // file.
        for (const Element *schema : known.child(table).children(elementName)) {
            const std::string name = schema->attribute("name").value();
            const Element *own = findSchema(target, elementName, name);
            // If the other program deleted A and chose B, mergeOptions has already put B into
            // "current" unless we chose otherwise, and A can go. Before that merge A would still
            // count as chosen and stay.
            if (own && isSame(own, schema) && !findSchema(present.child(table), elementName, name) &&
                target.attribute("current").value() != name)
                target.removeNode(*own);
        }
    }
}
