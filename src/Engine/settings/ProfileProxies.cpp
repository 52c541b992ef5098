/*
 * Moves schemas and display options between profile elements and the live settings. On loading,
 * the template picks or imports a schema in its manager and copies the result into the live
 * object; the derived proxies call it first and then read further attributes or pass the schema on
 * to the current colour, font and toolbar tables. Saving asks the manager and the options again,
 * so nothing has to be kept in step between the two. The remaining classes work on the options
 * directly and share the reading of the panes.
 */
#include "settings/ProfileProxies.h"

#include "options/SorvaneGraphOptions.h"
#include "schemas/AmbitusData.h"
#include "texts/StringTable.h"

namespace ProfileProxies
{

using AdvXMLParser::Element;

namespace
{

constexpr char kPanes[] = "analyzerDisplayMode";

/// Others than those of Options::Panes, or none, change nothing.
void readPanes(Options::SorvaneGraphOptions &options, const Element &element)
{
    // Starts from the present value, so a missing attribute passes the range check and sets the
    // same panes again.
    int panes = options.displayPanes;
    if (!element.attribute(kPanes).value().empty())
        readAttribute(panes, element, kPanes);
    // Accepts the whole span from NoPane to BothPanes, which relies on the values of
    // Options::Panes having no gaps.
    options.setAnalyzerDisplayMode(panes >= Options::NoPane && panes <= Options::BothPanes ? panes
                                                                                           : options.displayPanes);
}

std::string importedProfileName()
{
    // There may be no string table; the import then gets the fixed English name.
    const StringTable *texts = StringTable::instance();
    return texts ? texts->getString(StringTable::ImportedProfile).toStdString() : "Imported Profile";
}

} // namespace

// The content decides, not the name: with a content element the schema is imported and "current"
// is ignored; without one the name alone selects it.
template <typename Manager, typename T>
void SchemaManagerProxy<Manager, T>::loadFromElement(const Element &element)
{
    const Element &content = element.child(Manager::schemaElementName());
    if (content.isNull()) {
        m_manager.setCurrent(element.attribute("current").value());
        // If the manager has no current schema, the live one keeps its values.
        if (m_manager.current())
            m_liveSchema = *m_manager.current();
        return;
    }
    // A new object: what the element leaves out must not come from the schema used before.
    T schema;
    schema.loadFromElement(content);
    // This must leave a current schema behind, because the next line dereferences it. Copying from
    // the manager keeps collection and live object equal.
    m_manager.storeReplaceable(importedProfileName(), schema);
    m_liveSchema = *m_manager.current();
}

template <typename Manager, typename T>
void SchemaManagerProxy<Manager, T>::saveToElement(Element &element) const
{
    element.makeAttribute("current").setValue(m_manager.currentName());
    // Without a current schema the live one is written, so that the profile still holds what is in
    // use.
    const T &schema = m_manager.current() ? *m_manager.current() : m_liveSchema;
    if (!schema.isDefault)
        schema.saveToElement(element.makeChild(Manager::schemaElementName()));
}

// The template's bodies are in this source file, so other sources can link only to the instances
// listed here. A new manager needs its own line.
template class SchemaManagerProxy<ColorGradientSchemaManager, ColorGradientModel>;
template class SchemaManagerProxy<FontAndColorSchemaManager, FontAndColorSchema>;
template class SchemaManagerProxy<ToolbarSchemaManager, ToolbarSchema>;
template class SchemaManagerProxy<AmbitusDataSchemaManager, Options::AmbitusData>;

ColorMapProxy::ColorMapProxy(ColorGradientSchemaManager &manager, Options::SorvaneGraphOptions &options)
    : SchemaManagerProxy(manager, options.spectrumColorMap)
    , m_options(options)
{
}

void ColorMapProxy::visitLevels(const StoredAttributes &stored) const
{
    // The same list serves reading and writing, which keeps the attribute names of both directions
    // equal.
    stored.filledValue("colorMapTop", m_options.analyzerData.colorMapTop);
    stored.filledValue("colorMapRange", m_options.analyzerData.colorMapRange);
    stored.filledValue("useCurrentPeakAsColorMapTop", m_options.useCurrentPeakAsColorMapTop);
}

void ColorMapProxy::loadFromElement(const Element &element)
{
    SchemaManagerProxy::loadFromElement(element);
    visitLevels(StoredAttributes::readFrom(element));
}

void ColorMapProxy::saveToElement(Element &element) const
{
    SchemaManagerProxy::saveToElement(element);
    visitLevels(StoredAttributes::writeTo(element));
}

// The base receives m_schema before that member is constructed. It may only bind the reference
// there, not read it.
FontAndColorSchemeProxy::FontAndColorSchemeProxy(FontAndColorSchemaManager &manager,
                                                 Options::SorvaneGraphOptions &options)
    : SchemaManagerProxy(manager, m_schema)
    , m_options(options)
{
}

void FontAndColorSchemeProxy::loadFromElement(const Element &element)
{
    SchemaManagerProxy::loadFromElement(element);
    // The linked colours are those of the colour map in force at this moment.
    ColorTable::applyToCurrent(m_schema.colors, m_options.spectrumColorMap.linkedColors);
    FontTable::current() = m_schema.fonts;
}

ToolbarSchemeProxy::ToolbarSchemeProxy(ToolbarSchemaManager &manager)
    : SchemaManagerProxy(manager, m_schema)
{
}

void ToolbarSchemeProxy::loadFromElement(const Element &element)
{
    SchemaManagerProxy::loadFromElement(element);
    // A layout without rows would leave the program without toolbars, so the present one stays.
    if (!m_schema.table.rows.empty())
        ToolbarTable::current() = m_schema.table;
}

void AnalyzerView::loadFromElement(const Element &element)
{
    // A copy, because the next line overwrites the member and adjustDisplayMode needs the old
    // type.
    const Options::AnalyzerDisplayType previous = m_options.analyzerDisplayType;
    m_options.analyzerDisplayType.loadFromElement(element);
    m_options.adjustDisplayMode(previous);
    // Comes last, so that stored panes have the final word.
    readPanes(m_options, element);
}

void AnalyzerView::saveToElement(Element &element) const
{
    m_options.analyzerDisplayType.saveToElement(element);
    setAttributeValue(element, kPanes, m_options.displayPanes);
}

void InnerWindowLayout::loadFromElement(const Element &element)
{
    m_options.windowLayout.loadFromElement(element.child("Layout"));
    // AnalyzerView stores the panes too. If a profile holds both parts, the one applied later
    // decides.
    readPanes(m_options, element);
    readAttribute(m_options.searchHistory.types, element, "visibleMarkerTypes");
    m_options.visitCursorFlags(StoredAttributes::readFrom(element));
}

void InnerWindowLayout::saveToElement(Element &element) const
{
    m_options.windowLayout.saveToElement(element.makeChild("Layout"));
    setAttributeValue(element, kPanes, m_options.displayPanes);
    setAttributeValue(element, "visibleMarkerTypes", m_options.searchHistory.types);
    m_options.visitCursorFlags(StoredAttributes::writeTo(element));
}

} // namespace ProfileProxies
