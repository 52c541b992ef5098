/*
 * Manages the named schemas of one kind, one of them current, and merges built-in ones with the
 * user's. Default settings are loaded first and empty the collection; user settings are then laid
 * over them, with loadingUserSettings telling the two apart. Read-only and default schemas are
 * protected, so storing under their name makes a new schema beside them. Storing goes through
 * addSchema, which also makes the result current; renaming, editing and switching build on that.
 * Default schemas are not saved, as they come from the default settings.
 */
#include "schemas/SchemaManager.h"

#include "foundation/StringUtils.h"
#include "schemas/SchemaTraits.h"
#include "texts/TranslateText.h"
#include "xml/LoadingUserSettings.h"

#include <QCoreApplication>

#include <algorithm>
#include <cstdlib>
#include <limits>

namespace
{
// Attribute of a schema element whose value names the schema that this one was derived from by
// switching.
constexpr char kReplaceable[] = "replaceable";
} // namespace

// Goes through the assignment, so that m_current points into this object's schemas and not into
// the other's.
template <typename T, typename Categorization, typename Names>
SchemaManager<T, Categorization, Names>::SchemaManager(const SchemaManager &other)
    : LoadableFromXML(other)
{
    *this = other;
}

template <typename T, typename Categorization, typename Names>
SchemaManager<T, Categorization, Names> &SchemaManager<T, Categorization, Names>::operator=(const SchemaManager &other)
{
    if (this == &other)
        return *this;
    // The assignment below replaces the schemas that this pointer refers to; it is looked up again
    // by name at the end.
    m_current = nullptr;
    m_schemas = other.m_schemas;
    m_displayNames = other.m_displayNames;
    m_replaceable = other.m_replaceable;
    m_hidden = other.m_hidden;
    m_unhidden = other.m_unhidden;
    m_categoryOrder = other.m_categoryOrder;
    m_currentName = other.m_currentName;
    m_defaultName = other.m_defaultName;
    m_current = find(m_currentName);
    return *this;
}

template <typename T, typename Categorization, typename Names>
const T *SchemaManager<T, Categorization, Names>::find(const std::string &name) const
{
    const auto found = m_schemas.find(name);
    // The pointer refers to the collection's own entry and ends with it, for instance when the
    // schema is removed or default settings are loaded.
    return found == m_schemas.end() ? nullptr : &found->second;
}

template <typename T, typename Categorization, typename Names>
std::string SchemaManager<T, Categorization, Names>::displayName(const std::string &name) const
{
    const auto found = m_displayNames.find(name);
    // Storing makes no entry here, so a schema stored under a new name is shown by that name.
    return found == m_displayNames.end() ? name : found->second;
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::makeCurrent(const std::string &name, T &schema)
{
    // Name and pointer are set together, as protection is checked by name while edits go through
    // the pointer.
    m_currentName = name;
    m_current = &schema;
}

template <typename T, typename Categorization, typename Names>
bool SchemaManager<T, Categorization, Names>::setCurrent(const std::string &name)
{
    T *schema = find(name);
    // False has two meanings: there is no such schema, or it is current already.
    if (!schema || (schema == m_current && name == m_currentName))
        return false;
    makeCurrent(name, *schema);
    return true;
}

template <typename T, typename Categorization, typename Names>
bool SchemaManager<T, Categorization, Names>::isProtected(const std::string &name) const
{
    const T *schema = find(name);
    // An unknown name counts as unprotected.
    return schema && (schema->readOnly || schema->isDefault);
}

template <typename T, typename Categorization, typename Names>
std::string SchemaManager<T, Categorization, Names>::makeUniqueName(const std::string &name) const
{
    // Two that read the same could not be told apart.
    const auto isTaken = [this](const std::string &text) {
        return std::any_of(m_schemas.begin(), m_schemas.end(),
                           [&](const auto &entry) { return entry.first == text || displayName(entry.first) == text; });
    };
    if (!isTaken(name))
        return name;
    // Splits off the digits at the end to count on from them: "Blue7" is followed by "Blue8", and
    // "Blue", which has none, by "Blue1". "Blue010" gives octal 8 and so "Blue9".
    std::size_t digits = name.size();
    while (digits > 0 && isDigit(name[digits - 1]))
        --digits;
    std::string base = name.substr(0, digits);
    // Base 0: a run that begins with 0 counts as octal.
    long long number = std::strtoll(name.c_str() + digits, nullptr, 0);
    // Too large to count on: the whole name becomes the base, so "A99999999999" is followed by
    // "A999999999991".
    if (number >= std::numeric_limits<int>::max()) {
        base = name;
        number = 0;
    }
    std::string candidate;
    do {
        candidate = base + std::to_string(++number);
    } while (isTaken(candidate));
    return candidate;
}

template <typename T, typename Categorization, typename Names>
bool SchemaManager<T, Categorization, Names>::storeSchema(std::string &name, const T &schema, bool overwrite)
{
    // Checked before anything changes, so a blank name leaves both the collection and the current
    // schema alone.
    if (trim(name).empty())
        return false;
    // Makes the stored entry current and may change the name; everything below therefore works on
    // m_current and m_currentName.
    addSchema(name, schema, overwrite);
    // A copy of a built-in schema still carries its mark here, so this has to come before the mark
    // is cleared.
    if (m_current->isDefault)
        SchemaTraits<T>::adoptTranslations(*m_current);
    // The stored schema belongs to the user from now on: without the two marks it can be edited
    // and is saved.
    m_current->readOnly = false;
    m_current->isDefault = false;
    // Stored on purpose, it must no longer be dropped by storeReplaceable.
    m_replaceable.erase(m_currentName);
    return true;
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::addSchema(std::string &name, const T &schema, bool replace)
{
    // Attributes are read without blanks at the ends: a name that has some would come back as another one.
    std::string storedName = trim(name);
    // With replace set, an unprotected schema of that name is overwritten. Otherwise a free name
    // is sought: "Night " is trimmed to "Night" and, if that is taken, stored as "Night1".
    if (storedName.empty() || !replace || isProtected(storedName))
        storedName = makeUniqueName(storedName);
    T &entry = m_schemas[storedName];
    // The schema may be the entry itself, as when renameCurrent keeps the name.
    if (&entry != &schema)
        entry = schema;
    makeCurrent(storedName, entry);
    // Tells the caller under which name the schema really went in.
    name = storedName;
}

// True means that a new schema was made because the current one is protected. A change in place
// answers false, and so does a missing current schema.
template <typename T, typename Categorization, typename Names>
bool SchemaManager<T, Categorization, Names>::storeEditedCurrent(const T &edited)
{
    if (!m_current)
        return false;
    if (isProtected(m_currentName)) {
        // Starts from the name the user sees, so that a copy of a translated built-in schema gets
        // a number behind the translated name.
        std::string name = displayName(m_currentName);
        return storeSchema(name, edited, false);
    }
    if (m_current != &edited)
        *m_current = edited;
    m_current->readOnly = false;
    m_current->isDefault = false;
    m_replaceable.erase(m_currentName);
    return false;
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::storeReplaceable(const std::string &forName, const T &schema)
{
    // Runs over a copy, because entries are erased from the original within the loop. Afterwards
    // no earlier replaceable schema for that name is left, except protected ones, which merely
    // lose their mark.
    for (const auto &[earlier, itsName] : std::map(m_replaceable)) {
        if (itsName != forName)
            continue;
        m_replaceable.erase(earlier);
        if (!isProtected(earlier))
            m_schemas.erase(earlier);
    }
    std::string name = forName;
    // Also sets a new current schema, which is needed if the former one was just erased.
    storeSchema(name, schema, false);
    // Has to follow storeSchema, which removes the mark. A variant of "Standard" stored as
    // "Standard1" is entered as "Standard1" with the value "Standard".
    m_replaceable[name] = forName;
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::storeSwitchedCurrent(const T &switched)
{
    // A protected schema stays as it is; the switched state goes into a replaceable variant, which
    // the next one for the same name supersedes.
    if (isProtected(m_currentName)) {
        storeReplaceable(displayName(m_currentName), switched);
        return;
    }
    // storeEditedCurrent takes the mark off, as for a deliberate edit. Mere switching must not do
    // that, so the marks are put back afterwards.
    const std::map replaceable = m_replaceable;
    storeEditedCurrent(switched);
    m_replaceable = replaceable;
}

template <typename T, typename Categorization, typename Names>
bool SchemaManager<T, Categorization, Names>::renameCurrent(const std::string &newName)
{
    if (!m_current || isProtected(m_currentName))
        return false;
    // Needs a copy, since storeSchema changes m_currentName.
    const std::string oldName = m_currentName;
    std::string name = trim(newName);
    // Overwrites only when the name stays the same. Renaming "A" to an existing "B" therefore
    // leaves that one alone and gives "B1".
    if (!storeSchema(name, *m_current, name == oldName))
        return false;
    if (m_currentName != oldName) {
        m_schemas.erase(oldName);
        // A hidden schema stays hidden under its new name.
        if (isHidden(oldName))
            setVisible(m_currentName, false);
        forgetVisibility(oldName);
    }
    return true;
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::forgetVisibility(const std::string &name)
{
    // The next schema of that name would be hidden too.
    m_hidden.erase(name);
    m_unhidden.erase(name);
}

template <typename T, typename Categorization, typename Names>
bool SchemaManager<T, Categorization, Names>::removeCurrent(bool allowLast)
{
    const auto removed = m_schemas.find(m_currentName);
    // The last schema can only go if the caller allows the collection to become empty.
    if (removed == m_schemas.end() || isProtected(m_currentName) || (m_schemas.size() < 2 && !allowLast))
        return false;
    forgetVisibility(m_currentName);
    // The schema before it in the map's order becomes current, or the one after it if the first is
    // removed.
    const auto neighbour = removed == m_schemas.begin() ? std::next(removed) : std::prev(removed);
    // Reached only when the sole schema is removed.
    if (neighbour == m_schemas.end()) {
        clearCurrent();
    } else {
        makeCurrent(neighbour->first, neighbour->second);
    }
    // Comes last, so that the current schema has already moved on and never refers to the erased
    // entry.
    m_schemas.erase(removed);
    return true;
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::setVisible(const std::string &name, bool visible)
{
    // Keeps a name in one of the two sets at most. The name may be that of a schema or of a
    // category.
    if (visible) {
        m_hidden.erase(name);
        m_unhidden.insert(name);
    } else {
        m_hidden.insert(name);
        m_unhidden.erase(name);
    }
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::retranslate(const SchemaManager &translated)
{
    if (this == &translated)
        return;
    // Overwrites built-in schemas in place, so m_current stays valid. Schemas that are not built
    // in on both sides are skipped, which spares the user's own.
    for (const auto &[name, schema] : translated.m_schemas) {
        T *const present = find(name);
        if (!present || !present->isDefault || !schema.isDefault)
            continue;
        *present = schema;
        m_displayNames[name] = translated.displayName(name);
    }
    // Categories have no stored name that outlasts a change of language, so old and new texts are
    // matched by position, as far as both lists reach.
    const std::size_t count = std::min(m_categoryOrder.size(), translated.m_categoryOrder.size());
    const std::vector<std::string> old(m_categoryOrder.begin(), m_categoryOrder.begin() + count);
    std::copy_n(translated.m_categoryOrder.begin(), count, m_categoryOrder.begin());
    // Hidden names of schemas stay, those of categories follow the language: with "Red", "Blue"
    // turning into "Rot", "Blau", a hidden "Blue" becomes "Blau". The sets are built anew because
    // elements of a set cannot be changed in place.
    for (std::set<std::string> *names : {&m_hidden, &m_unhidden}) {
        std::set<std::string> renamed;
        for (const std::string &name : *names) {
            const auto category = find(name) ? old.end() : std::find(old.begin(), old.end(), name);
            renamed.insert(category == old.end() ? name : m_categoryOrder[category - old.begin()]);
        }
        *names = std::move(renamed);
    }
}

template <typename T, typename Categorization, typename Names>
std::string SchemaManager<T, Categorization, Names>::schemaCategoryOrDefault(const T &schema) const
{
    const std::string category = SchemaTraits<T>::category(schema);
    return category.empty() ? QCoreApplication::translate("QObject", "uncategorized").toStdString() : category;
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::loadFromElement(const AdvXMLParser::Element &element)
{
    const bool defaultSettings = !loadingUserSettings;
    if (defaultSettings) {
        // The pointer would outlive its schema. m_currentName is kept, so that the end of this
        // method can return to the schema of that name.
        m_current = nullptr;
        m_schemas.clear();
        m_displayNames.clear();
        m_replaceable.clear();
        m_hidden.clear();
        m_categoryOrder.clear();
    }
    readSchemas(element);
    // Needs the schemas read before, to tell their names from those of categories, and has to
    // precede the choice of the current one, which must not be hidden.
    readVisibility(element);
    for (const AdvXMLParser::Attribute &category : element.child("CategoryOrder").attributes())
        m_categoryOrder.push_back(translateText(category.value()));

    const std::string current = element.attribute("current").value();
    if (!isHidden(current))
        setCurrent(current);
    // Default settings without a usable schema still yield one, made by the traits under the
    // default name.
    if (defaultSettings && m_schemas.empty() && !m_defaultName.empty()) {
        T &schema = m_schemas[m_defaultName];
        SchemaTraits<T>::reset(schema);
        schema.readOnly = true;
        // Not written: it must not stand in the way of later default settings.
        schema.isDefault = true;
    }
    // If the stored choice fails, the former current name is tried, then the first schema in the
    // map.
    if (!m_current && !setCurrent(m_currentName) && !m_schemas.empty())
        makeCurrent(m_schemas.begin()->first, m_schemas.begin()->second);
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::readSchemas(const AdvXMLParser::Element &element)
{
    for (const AdvXMLParser::Element *child : element.children(schemaElementName())) {
        const std::string name = child->attribute("name").value();
        if (name.empty())
            continue;
        // Relies on the default settings being loaded already: for releases below 2 a schema
        // counts as built in if its name is known, and later by its attribute.
        if (loadingUserSettings) {
            // The oldest files also hold the built-in schemas, without a mark.
            const bool builtIn =
                currentReleaseVersion < 2 ? find(name) != nullptr : child->attribute("isDefault").value() == "true";
            if (builtIn)
                continue;
        }
        T schema;
        schema.loadFromElement(*child);
        if (!SchemaTraits<T>::isVisible(schema))
            continue;
        // Without the mark some kinds start as built in, and such a schema would never be written again.
        if (loadingUserSettings)
            schema.isDefault = false;
        m_schemas[name] = schema;
        // Names given by the user are shown as they are; only those of default settings are
        // translated.
        m_displayNames[name] = loadingUserSettings ? name : translateText(name);
        // An earlier mark must not survive when the element read now has none.
        m_replaceable.erase(name);
        if (child->hasAttribute(kReplaceable))
            m_replaceable[name] = child->attribute(kReplaceable).value();
    }
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::readVisibility(const AdvXMLParser::Element &element)
{
    // Schemas are known by their stored names, categories by their translated ones.
    const auto readNames = [&](const char *elementName, std::set<std::string> &names) {
        // Only the values matter; the names of the attributes are ignored.
        for (const AdvXMLParser::Attribute &attribute : element.child(elementName).attributes()) {
            const std::string name = attribute.value();
            names.insert(find(name) ? name : translateText(name));
        }
    };
    readNames("Hidden", m_hidden);
    readNames("Unhidden", m_unhidden);
    // Unhidden wins, which lets user settings bring back what the default settings hide.
    for (const std::string &name : m_unhidden)
        m_hidden.erase(name);
}

template <typename T, typename Categorization, typename Names>
void SchemaManager<T, Categorization, Names>::saveToElement(AdvXMLParser::Element &element) const
{
    for (const auto &[name, schema] : m_schemas) {
        if (schema.isDefault)
            continue;
        AdvXMLParser::Element &child = element.appendChild(schemaElementName());
        child.makeAttribute("name").setValue(name);
        if (const auto found = m_replaceable.find(name); found != m_replaceable.end())
            child.makeAttribute(kReplaceable).setValue(found->second);
        schema.saveToElement(child);
    }
    // Written even if the current schema is a default one and so has no element of its own here.
    element.makeAttribute("current").setValue(m_currentName);

    const auto writeNames = [&](const char *elementName, const std::set<std::string> &names) {
        if (names.empty())
            return;
        AdvXMLParser::Element &list = element.appendChild(elementName);
        int index = 0;
        // Attribute names must be unique within an element, hence h0, h1 and so on. The schema
        // names go into the values, where blanks are allowed.
        for (const std::string &name : names)
            list.makeAttribute('h' + std::to_string(index++)).setValue(name);
    };
    writeNames("Hidden", m_hidden);
    writeNames("Unhidden", m_unhidden);
}

template <typename T, typename Categorization, typename Names>
std::string SchemaManager<T, Categorization, Names>::elementName() const
{
    return SchemaTraits<T>::kTable;
}

template <typename T, typename Categorization, typename Names>
const char *SchemaManager<T, Categorization, Names>::schemaElementName()
{
    return SchemaTraits<T>::kSchema;
}

// The member functions are defined in this source file, so another kind of schema needs its own
// line here to link.
template class SchemaManager<ColorGradientModel>;
template class SchemaManager<FontAndColorSchema>;
template class SchemaManager<HotkeySchema>;
template class SchemaManager<ToolbarSchema>;
template class SchemaManager<Options::AmbitusData, IsCategorized>;
template class SchemaManager<IPAChartData, IsCategorized>;
template class SchemaManager<Options::ToneGeneratorOptions, IsCategorized>;
template class SchemaManager<SettingsSchema, IsCategorized>;

namespace
{

/// Never destroyed: the collections outlive every object that reads them during the program's end.
template <typename Manager>
Manager &sharedCollection()
{
    // Created at the first call; each manager type has its own instance of the template and so its
    // own collection.
    static auto *const collection = new Manager;
    return *collection;
}

} // namespace

ColorGradientSchemaManager &colorGradientSchemas()
{
    return sharedCollection<ColorGradientSchemaManager>();
}

FontAndColorSchemaManager &fontAndColorSchemas()
{
    return sharedCollection<FontAndColorSchemaManager>();
}

HotkeySchemaManager &hotkeySchemas()
{
    return sharedCollection<HotkeySchemaManager>();
}

ToolbarSchemaManager &toolbarSchemas()
{
    return sharedCollection<ToolbarSchemaManager>();
}

AmbitusDataSchemaManager &ambitusDataSchemas()
{
    return sharedCollection<AmbitusDataSchemaManager>();
}

IPAChartSchemaManager &ipaChartSchemas()
{
    return sharedCollection<IPAChartSchemaManager>();
}

ToneGeneratorSchemaManager &toneGeneratorSchemas()
{
    return sharedCollection<ToneGeneratorSchemaManager>();
}

SettingsSchemaManager &settingsSchemas()
{
    return sharedCollection<SettingsSchemaManager>();
}

const SettingsSchema *HotkeyTable::findSettingsProfile(const std::string &name)
{
    // Null if no settings schema is stored under that name. The display name is not searched.
    return settingsSchemas().find(name);
}
