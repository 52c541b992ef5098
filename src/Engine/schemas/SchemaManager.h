#pragma once

#include "xml/LoadableFromXML.h"

#include <map>
#include <set>
#include <string>
#include <type_traits>
#include <utility>
#include <vector>

class ColorGradientModel;
class FontAndColorSchema;
class HotkeySchema;
class IPAChartData;
class SettingsSchema;
class ToolbarSchema;
namespace Options
{
class AmbitusData;
class ToneGeneratorOptions;
} // namespace Options

struct IsCategorized {
};
struct IsNotCategorized {
};
struct TranslateNames {
};

/// All schemas of one kind under their names: which one is current, which are hidden, in what order lists show them.
///
/// Built-in schemas come from the default settings at every start and are never written; the user's file adds the
/// user's own. A schema that is read-only or built in is protected: it is copied instead of changed.
/// Names are UTF-8, ordered by bytes. Pointers to schemas stay valid until that schema is removed, the collection is
/// assigned to or the default settings are read. GUI thread.
template <typename T, typename Categorization = IsNotCategorized, typename Names = TranslateNames>
class SchemaManager : public LoadableFromXML
{
public:
    /// Whether the schemas have a category and a description.
    static constexpr bool kIsCategorized = std::is_same_v<Categorization, IsCategorized>;

    SchemaManager() = default;
    SchemaManager(const SchemaManager &other);
    SchemaManager &operator=(const SchemaManager &other);

    const std::map<std::string, T> &schemas() const { return m_schemas; }
    bool isEmpty() const { return m_schemas.empty(); }
    /// Null when there is none of that name.
    T *find(const std::string &name) { return const_cast<T *>(std::as_const(*this).find(name)); }
    const T *find(const std::string &name) const;
    /// What lists show: built-in names are translated.
    std::string displayName(const std::string &name) const;

    /// Null when there is none.
    T *current() { return m_current; }
    const T *current() const { return m_current; }
    const std::string &currentName() const { return m_currentName; }
    /// Answers whether another schema is current now. An unknown name changes nothing.
    bool setCurrent(const std::string &name);
    void clearCurrent()
    {
        m_current = nullptr;
        m_currentName.clear();
    }

    /// The name itself, or with the next free number at its end.
    std::string makeUniqueName(const std::string &name) const;
    /// Stores a copy, which is writable and becomes current. Without overwrite, or when that name is protected, the
    /// name changes to a free one. False for an empty name.
    bool storeSchema(std::string &name, const T &schema, bool overwrite);
    /// Stores a copy with its flags, which becomes current. Without replace, or when the schema of that name is
    /// read-only, the name changes to a free one.
    void addSchema(std::string &name, const T &schema, bool replace);
    /// Puts edited content into the current schema, or into a new copy when that is protected: then answers true.
    bool storeEditedCurrent(const T &edited);
    /// Stores a copy that is no work of the user's, such as what a profile brings. It is writable, becomes current and
    /// replaces the last one that came this way for the same name, unless the user has edited that since.
    void storeReplaceable(const std::string &forName, const T &schema);
    /// As storeEditedCurrent, for what the menu of a view switches: that alone keeps no schema from being replaced.
    void storeSwitchedCurrent(const T &switched);
    /// A taken name is made unique. False when the current schema is protected or missing, or the name empty.
    bool renameCurrent(const std::string &newName);
    /// Makes a neighbour current. False when the current schema is protected or missing, or the last one.
    bool removeCurrent(bool allowLast);

    /// Names of schemas and of categories that short lists leave out.
    const std::set<std::string> &hidden() const { return m_hidden; }
    bool isHidden(const std::string &name) const { return m_hidden.count(name) != 0; }
    void setVisible(const std::string &name, bool visible);
    /// Categories in the order of lists; others follow them.
    const std::vector<std::string> &categoryOrder() const { return m_categoryOrder; }
    /// The category's text, or "uncategorized" in the language of the interface. For categorised kinds.
    std::string schemaCategoryOrDefault(const T &schema) const;

    /// After a change of the interface language: takes over the built-in schemas, with the names of schemas and
    /// categories, from a collection into which the default settings were read since. The user's own stay.
    void retranslate(const SchemaManager &translated);

    /// The schema that the default settings yield when they hold none of this kind. Empty: none is made.
    void setDefaultName(const std::string &name) { m_defaultName = name; }

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override;
    /// Element of one schema within the collection's.
    static const char *schemaElementName();

private:
    void readSchemas(const AdvXMLParser::Element &element);
    void readVisibility(const AdvXMLParser::Element &element);
    bool isProtected(const std::string &name) const;
    void makeCurrent(const std::string &name, T &schema);
    void forgetVisibility(const std::string &name);

    std::map<std::string, T> m_schemas;
    std::map<std::string, std::string> m_displayNames;
    std::map<std::string, std::string> m_replaceable; ///< names of schemas, and for which name each was stored
    std::set<std::string> m_hidden;
    /// What the user has shown again; it overrides the hidden names of the default settings.
    std::set<std::string> m_unhidden;
    std::vector<std::string> m_categoryOrder;
    T *m_current = nullptr; ///< in m_schemas, under m_currentName
    std::string m_currentName;
    std::string m_defaultName;
};

using ColorGradientSchemaManager = SchemaManager<ColorGradientModel>;
using FontAndColorSchemaManager = SchemaManager<FontAndColorSchema>;
using HotkeySchemaManager = SchemaManager<HotkeySchema>;
using ToolbarSchemaManager = SchemaManager<ToolbarSchema>;
using AmbitusDataSchemaManager = SchemaManager<Options::AmbitusData, IsCategorized>;
using IPAChartSchemaManager = SchemaManager<IPAChartData, IsCategorized>;
using ToneGeneratorSchemaManager = SchemaManager<Options::ToneGeneratorOptions, IsCategorized>;
using SettingsSchemaManager = SchemaManager<SettingsSchema, IsCategorized>;

/// The program's collections. Editors work on a copy and assign it back.
ColorGradientSchemaManager &colorGradientSchemas();
FontAndColorSchemaManager &fontAndColorSchemas();
HotkeySchemaManager &hotkeySchemas();
ToolbarSchemaManager &toolbarSchemas();
AmbitusDataSchemaManager &ambitusDataSchemas();
IPAChartSchemaManager &ipaChartSchemas();
ToneGeneratorSchemaManager &toneGeneratorSchemas();
SettingsSchemaManager &settingsSchemas();
