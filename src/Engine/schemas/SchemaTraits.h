/*
 * Compile-time descriptions of the kinds of schemas, one specialisation of SchemaTraits for each.
 * Generic code names the kind as a template argument and gets element names and static functions
 * without any virtual call; the merging of settings files builds its table of collections from
 * them. Two base templates supply common answers, and a specialisation hides those that do not
 * suit its kind. The primary template has no definition, so using a kind without traits fails to
 * compile.
 */
#pragma once

#include "colours/ColorGradientModel.h"
#include "colours/FontAndColorSchema.h"
#include "commands/HotkeySchema.h"
#include "commands/ToolbarSchema.h"
#include "schemas/AmbitusData.h"
#include "schemas/IPAChartData.h"
#include "schemas/SettingsSchema.h"
#include "tones/ToneGeneratorOptions.h"

/// What the collections need to know of each kind of schema: its elements, the content that stands in when the default
/// settings hold none, whether a stored schema is offered at all, and its category. The user's copy of a built-in
/// schema keeps the texts that it was made with, whatever the language of the interface becomes.
template <typename T>
struct SchemaTraits;

// Element names and reset are absent here on purpose of the compiler's check: a specialisation
// that forgets them fails where they are used. The functions are static, so a replacement must
// keep name and parameter or the default is called.
template <typename T>
struct PlainSchemaTraits {
    static bool isVisible(const T &) { return true; }
    static std::string category(const T &) { return {}; }
    static void adoptTranslations(T &) {}
};

// Requires a member named category that converts to std::string.
template <typename T>
struct CategorizedSchemaTraits : PlainSchemaTraits<T> {
    static std::string category(const T &schema) { return schema.category; }
};

template <>
struct SchemaTraits<ColorGradientModel> : PlainSchemaTraits<ColorGradientModel> {
    // These strings are looked up in stored settings files. After a change here, schemas under the
    // old element names are no longer found.
    static constexpr char kTable[] = "ColorGradientTable";
    static constexpr char kSchema[] = "ColorGradient";
    static void reset(ColorGradientModel &schema) { schema.loadBuiltInDefault(); }
};

template <>
struct SchemaTraits<FontAndColorSchema> : PlainSchemaTraits<FontAndColorSchema> {
    static constexpr char kTable[] = "FontAndColorTable";
    static constexpr char kSchema[] = "FontAndColorSchema";
    static void reset(FontAndColorSchema &schema) { schema.resetToDefaults(); }
};

template <>
struct SchemaTraits<HotkeySchema> : PlainSchemaTraits<HotkeySchema> {
    static constexpr char kTable[] = "HotkeySchemaTable";
    static constexpr char kSchema[] = "HotkeySchema";
    static void reset(HotkeySchema &schema) { schema.clear(); }
};

template <>
struct SchemaTraits<ToolbarSchema> : PlainSchemaTraits<ToolbarSchema> {
    static constexpr char kTable[] = "ToolbarSchemaTable";
    static constexpr char kSchema[] = "ToolbarSchema";
    static void reset(ToolbarSchema &schema) { schema.clear(); }
};

template <>
struct SchemaTraits<Options::AmbitusData> : CategorizedSchemaTraits<Options::AmbitusData> {
    static constexpr char kTable[] = "AmbitusDataTable";
    static constexpr char kSchema[] = "AmbitusData";
    static void reset(Options::AmbitusData &schema) { schema.setBuiltInDefaults(); }
    // Hides the default answer, so a schema can stay in the collection without being offered.
    static bool isVisible(const Options::AmbitusData &schema) { return schema.isVisible; }
    static void adoptTranslations(Options::AmbitusData &schema) { schema.adoptTranslatedNames(); }
};

template <>
struct SchemaTraits<IPAChartData> : CategorizedSchemaTraits<IPAChartData> {
    static constexpr char kTable[] = "IPAChartTable";
    static constexpr char kSchema[] = "IPAChart";
    // Does nothing, so the schema keeps the content it was constructed or passed with.
    static void reset(IPAChartData &) {}
};

template <>
struct SchemaTraits<Options::ToneGeneratorOptions> : CategorizedSchemaTraits<Options::ToneGeneratorOptions> {
    static constexpr char kTable[] = "ToneGeneratorOptionsTable";
    static constexpr char kSchema[] = "ToneGeneratorOptions";
    static void reset(Options::ToneGeneratorOptions &schema) { schema.resetToDefaults(); }
};

// Has no base, so all the functions must be written out. Its category is never simply the stored
// text: when that is empty, displayCategory makes one from the included parts.
template <>
struct SchemaTraits<SettingsSchema> {
    static constexpr char kTable[] = "SettingsSchemaTable";
    static constexpr char kSchema[] = "SettingsSchema";
    static void reset(SettingsSchema &schema) { schema.clearParts(); }
    static bool isVisible(const SettingsSchema &schema) { return schema.isVisible; }
    static std::string category(const SettingsSchema &schema) { return schema.displayCategory(); }
    static void adoptTranslations(SettingsSchema &) {}
};
