#pragma once

#include "colours/FontAndColorSchema.h"
#include "commands/ToolbarSchema.h"
#include "schemas/SchemaManager.h"

class AppEngine;
namespace Options
{
class SorvaneGraphOptions;
}

/// Parts of a settings profile that stand for a slice of the live settings: reading one applies it at once, writing it
/// asks the live objects, which must outlive it. GUI thread.
namespace ProfileProxies
{

/// A collection's current schema. A built-in one is stored by name, any other with its content, which is imported
/// into the collection when the profile is applied.
template <typename Manager, typename T>
class SchemaManagerProxy : public LoadableFromXML
{
public:
    /// liveSchema is what the program uses.
    SchemaManagerProxy(Manager &manager, T &liveSchema)
        : m_manager(manager)
        , m_liveSchema(liveSchema)
    {
    }

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return m_manager.elementName(); }
    std::string description() const override { return m_manager.displayName(m_manager.currentName()); }

protected:
    Manager &m_manager;
    T &m_liveSchema;
};

using FundamentalRangesProxy = SchemaManagerProxy<AmbitusDataSchemaManager, Options::AmbitusData>;

/// The spectrogram's colours with their brightness and contrast.
class ColorMapProxy : public SchemaManagerProxy<ColorGradientSchemaManager, ColorGradientModel>
{
public:
    ColorMapProxy(ColorGradientSchemaManager &manager, Options::SorvaneGraphOptions &options);

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;

private:
    void visitLevels(const StoredAttributes &stored) const;

    Options::SorvaneGraphOptions &m_options;
};

/// Puts colours and fonts into force.
class FontAndColorSchemeProxy : public SchemaManagerProxy<FontAndColorSchemaManager, FontAndColorSchema>
{
public:
    FontAndColorSchemeProxy(FontAndColorSchemaManager &manager, Options::SorvaneGraphOptions &options);

    void loadFromElement(const AdvXMLParser::Element &element) override;

private:
    FontAndColorSchema m_schema;
    Options::SorvaneGraphOptions &m_options;
};

/// Replaces the toolbar layout; the main window rebuilds its toolbars afterwards.
class ToolbarSchemeProxy : public SchemaManagerProxy<ToolbarSchemaManager, ToolbarSchema>
{
public:
    explicit ToolbarSchemeProxy(ToolbarSchemaManager &manager);

    void loadFromElement(const AdvXMLParser::Element &element) override;

private:
    ToolbarSchema m_schema;
};

/// What spectrogram and spectrum show, and which of them are open.
class AnalyzerView : public LoadableFromXML
{
public:
    explicit AnalyzerView(Options::SorvaneGraphOptions &options)
        : m_options(options)
    {
    }

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "AnalyzerDisplayType"; }

private:
    Options::SorvaneGraphOptions &m_options;
};

/// Window layout, shown panes, marker types and cursor lines.
class InnerWindowLayout : public LoadableFromXML
{
public:
    explicit InnerWindowLayout(Options::SorvaneGraphOptions &options)
        : m_options(options)
    {
    }

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "InnerWindowLayout"; }

private:
    Options::SorvaneGraphOptions &m_options;
};

/// Base of the parts that reach their objects through the engine.
class EngineProxy : public LoadableFromXML
{
public:
    explicit EngineProxy(AppEngine &engine)
        : m_engine(engine)
    {
    }

protected:
    AppEngine &m_engine;
};

/// The dock windows that are open. Empty without a main window.
class AuxWindowLayoutProxy : public EngineProxy
{
public:
    using EngineProxy::EngineProxy;

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "AuxWindowLayout"; }
};

/// How overtone sliders look, move and sound: the current ones and those of new documents.
class SliderSettings : public EngineProxy
{
public:
    using EngineProxy::EngineProxy;

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "SliderSettings"; }
};

/// The current overtone sliders themselves.
class SliderLayout : public EngineProxy
{
public:
    using EngineProxy::EngineProxy;

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "SliderLayout"; }
};

/// The rulers and the frequency filter.
class RulerLayout : public EngineProxy
{
public:
    using EngineProxy::EngineProxy;

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "RulerLayout"; }
};

/// The length of the visible time range, in the active document and in new ones.
class TimeZoom : public EngineProxy
{
public:
    using EngineProxy::EngineProxy;

    void loadFromElement(const AdvXMLParser::Element &element) override;
    void saveToElement(AdvXMLParser::Element &element) const override;
    std::string elementName() const override { return "TimeZoom"; }
    std::string description() const override;

private:
    void applyTimeRange(double seconds);
    double timeRange() const;
};

} // namespace ProfileProxies
