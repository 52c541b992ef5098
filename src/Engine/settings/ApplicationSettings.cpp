#include "settings/ApplicationSettings.h"

#include "commands/HotkeySchema.h"
#include "core/AppEngine.h"
#include "devices/DeviceOptionsManager.h"
#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "options/ExportDataOptions.h"
#include "options/SorvaneGraphOptions.h"
#include "schemas/AmbitusData.h"
#include "schemas/IPAChartData.h"
#include "schemas/ImageExportOptions.h"
#include "schemas/SettingsSchema.h"
#include "session/SliderEdit.h"
#include "settings/ProfileProxies.h"
#include "sliders/SliderData.h"
#include "sliders/SliderDataCache.h"
#include "texts/UserContentTranslator.h"
#include "tones/ToneGeneratorOptions.h"
#include "xml/LoadingUserSettings.h"

#include <QLocale>
#include <QScopeGuard>

#include <optional>

namespace
{

/// Of the schema that stands in when the default settings hold none of its kind.
constexpr char kStandardSchema[] = "Standard";

/// The live objects behind the single parts of a settings schema.
struct SingleParts {
    /// action(part, object)
    template <typename Action>
    void forEach(Action action)
    {
        action(SettingsSchema::FrequencyScale, engine.getFrequencyScale());
        action(SettingsSchema::TimeZoom, timeZoom);
        action(SettingsSchema::InnerWindowLayout, innerWindowLayout);
        action(SettingsSchema::AnalyzerDisplayType, analyzerView);
        action(SettingsSchema::SliderLayout, sliderLayout);
        action(SettingsSchema::SliderSettings, sliderSettings);
        action(SettingsSchema::RulersAndFilters, rulerLayout);
        action(SettingsSchema::ColorMap, colorMap);
        action(SettingsSchema::FundamentalRanges, fundamentalRanges);
        action(SettingsSchema::UIFontsAndColors, fontsAndColors);
        action(SettingsSchema::Toolbars, toolbars);
        action(SettingsSchema::AnalyzerSettings, engine.getOptions().analyzerData);
        action(SettingsSchema::AuxWindowLayout, auxWindowLayout);
    }

    AppEngine &engine;
    ProfileProxies::TimeZoom timeZoom{engine};
    ProfileProxies::InnerWindowLayout innerWindowLayout{engine.getOptions()};
    ProfileProxies::AnalyzerView analyzerView{engine.getOptions()};
    ProfileProxies::SliderLayout sliderLayout{engine};
    ProfileProxies::SliderSettings sliderSettings{engine};
    ProfileProxies::RulerLayout rulerLayout{engine};
    ProfileProxies::ColorMapProxy colorMap{colorGradientSchemas(), engine.getOptions()};
    ProfileProxies::FundamentalRangesProxy fundamentalRanges{ambitusDataSchemas(), currentAmbitusData};
    ProfileProxies::FontAndColorSchemeProxy fontsAndColors{fontAndColorSchemas(), engine.getOptions()};
    ProfileProxies::ToolbarSchemeProxy toolbars{toolbarSchemas()};
    ProfileProxies::AuxWindowLayoutProxy auxWindowLayout{engine};
};

void applyCurrentColors(const Options::SorvaneGraphOptions &options)
{
    if (const FontAndColorSchema *schema = fontAndColorSchemas().current()) {
        ColorTable::applyToCurrent(schema->colors, options.spectrumColorMap.linkedColors);
        FontTable::current() = schema->fonts;
    }
}

/// Files never hold the tools of toolbars that came with a profile: without them the shipped ones return.
void chooseToolbarsWithTools()
{
    ToolbarSchemaManager &collection = toolbarSchemas();
    if (!collection.current() || !collection.current()->table.rows.empty())
        return;
    for (const auto &[name, schema] : collection.schemas()) {
        if (!schema.table.rows.empty()) {
            const std::string found = name;
            collection.setCurrent(found);
            return;
        }
    }
}

} // namespace

void applyCurrentSchemas(Options::SorvaneGraphOptions &options, IPAChartData &vowelChart)
{
    if (const ColorGradientModel *schema = colorGradientSchemas().current())
        options.spectrumColorMap = *schema;
    applyCurrentColors(options);
    if (const Options::AmbitusData *schema = ambitusDataSchemas().current())
        currentAmbitusData = *schema;
    if (const IPAChartData *schema = ipaChartSchemas().current())
        vowelChart = *schema;
    if (const HotkeySchema *schema = hotkeySchemas().current())
        HotkeyTable::current() = schema->table;
    chooseToolbarsWithTools();
    if (const ToolbarSchema *schema = toolbarSchemas().current())
        ToolbarTable::current() = schema->table;
}

ApplicationSettings::ApplicationSettings(AppEngine &engine, UserContentTranslator &translator,
                                         const QString &dataFolder, SettingsFiles::ProblemHandler onProblem)
    : m_engine(engine)
    , m_translator(translator)
    , m_files(m_globalProfile, dataFolder, std::move(onProblem))
{
    registerProfileParts(m_globalProfile, ProfilePartSet::UserSettings);
}

void ApplicationSettings::registerProfileParts(Profile &profile, ProfilePartSet set) const
{
    Options::SorvaneGraphOptions &options = m_engine.getOptions();
    const auto registerAll = [&profile](auto &...parts) { (profile.registerPart(parts), ...); };

    registerAll(options.windowLayout, options.eggDisplaySettings, options.vibratoDisplaySettings, options.analyzerData,
                options.spectrumColorMap, options.analyzerDisplayType, m_engine.getFrequencyScale());
    if (set == ProfilePartSet::ImageExport) {
        registerAll(m_engine.getGlobalSliderData(), currentAmbitusData, ColorTable::current(), FontTable::current());
        return;
    }
    registerAll(options, colorGradientSchemas(), ambitusDataSchemas(), fontAndColorSchemas(), hotkeySchemas(),
                toolbarSchemas(), FrequencyConverter::instance(), m_engine.getDeviceOptionsManager(),
                m_engine.getImageExportOptions(), m_engine.getExportDataOptions(),
                m_engine.getGlobalToneGeneratorOptions(), m_engine.getToneGeneratorOptions(), toneGeneratorSchemas(),
                ipaChartSchemas());
    if (set == ProfilePartSet::UserSettings) {
        registerAll(m_engine.getGlobalSliderData(), m_engine.getSliderDataCache(), options.searchHistory,
                    options.expansionState, settingsSchemas());
    }
}

void ApplicationSettings::loadTranslationFile(const QLocale &locale)
{
    const char *name = "TranslationsEN.qn";
    if (locale.language() == QLocale::German)
        name = "TranslationsDE.qn";
    else if (locale.language() == QLocale::Polish)
        name = "TranslationsPL.qn";
    m_files.loadDataFile(name, m_translator, SettingsFiles::DataFolder | SettingsFiles::ProgramFolder);
}

void ApplicationSettings::retranslate(const QLocale &locale)
{
    loadTranslationFile(locale);
    const auto readAgain = [this](auto &...collections) {
        std::tuple<std::decay_t<decltype(collections)>...> translated;
        Profile defaults;
        std::apply([&defaults](auto &...parts) { (defaults.registerPart(parts), ...); }, translated);
        if (!m_files.loadDataFile("DefaultSettings.qn", defaults, SettingsFiles::ProgramFolder))
            return;
        defaults.applyToParts(true);
        (collections.retranslate(std::get<std::decay_t<decltype(collections)>>(translated)), ...);
    };
    readAgain(colorGradientSchemas(), fontAndColorSchemas(), ambitusDataSchemas(), toneGeneratorSchemas(),
              ipaChartSchemas(), hotkeySchemas(), toolbarSchemas(), settingsSchemas());
    currentAmbitusData.retranslateRangeNames();
}

void ApplicationSettings::loadSettingsFiles(const QLocale &locale, bool germanNoteNames)
{
    const auto setDefaultNames = [](auto &...collections) { (collections.setDefaultName(kStandardSchema), ...); };
    setDefaultNames(colorGradientSchemas(), fontAndColorSchemas(), ambitusDataSchemas(), toneGeneratorSchemas(),
                    ipaChartSchemas(), hotkeySchemas(), toolbarSchemas(), settingsSchemas());
    loadTranslationFile(locale);
    m_files.loadProfiles();
    applyCurrentSchemas();

    constexpr char kSliderLayout[] = "DefaultSliderLayout.qn";
    SliderData &sliders = m_engine.getGlobalSliderData();
    // Notes in the settings belong to the sound of some document. New ones would begin with them.
    sliders.notes().clear();
    sliders.refreshLayout();
    Profile sliderLayout;
    sliderLayout.registerPart(sliders);
    if (m_files.loadDataFile(kSliderLayout, sliderLayout, SettingsFiles::DataFolder)) {
        sliderLayout.applyToParts(true);
    } else if (m_files.loadDataFile(kSliderLayout, sliderLayout, SettingsFiles::ProgramFolder)) {
        const bool chosenByUser = sliders.isTemporal();
        sliderLayout.applyToParts(true);
        sliders.setTemporal(chosenByUser);
    }

    m_engine.applyOptions();
    // Afterwards the user's choice counts.
    if (!m_files.userSettingsLoaded())
        m_engine.setLanguageNoteNames(germanNoteNames);
    m_engine.syncOptions();
    m_files.rememberLoaded(m_engine.getOptions().safeMode());
}

void ApplicationSettings::applyCurrentSchemas()
{
    ::applyCurrentSchemas(m_engine.getOptions(), m_engine.getIPAChartData());
}

bool ApplicationSettings::saveUserSettings()
{
    if (m_files.userSettingsPath().isEmpty())
        return false;
    m_engine.syncOptions();
    return m_files.saveUserSettings(m_engine.getOptions().safeMode());
}

void ApplicationSettings::storeSettingsInSchema(SettingsSchema &schema)
{
    const std::string previousText = schema.toText();
    schema.resetProfile();
    SingleParts parts{m_engine};
    if (schema.isIncluded(SettingsSchema::AllUserSettings))
        registerProfileParts(schema.profile, ProfilePartSet::AllOfAProfile);
    else
        parts.forEach([&schema](int part, LoadableFromXML &object) { schema.capturePart(part, object); });
    schema.renewTag(&previousText);
}

void ApplicationSettings::applySettingsSchema(const SettingsSchema &schema)
{
    m_engine.setUpdatesSuspended(true);
    const auto resume = qScopeGuard([this] { m_engine.setUpdatesSuspended(false); });
    // A profile may bring other sliders for the active document.
    std::optional<SliderEdit> edit;
    if (m_engine.hasActiveFileSession())
        edit.emplace(*m_engine.getActiveFileSession());
    Profile profile(schema.profile);
    SingleParts parts{m_engine};
    if (schema.isIncluded(SettingsSchema::AllUserSettings)) {
        registerProfileParts(profile, ProfilePartSet::AllOfAProfile);
        {
            // The profile holds no built-in schemas: the user's own are read over them.
            const LoadingUserSettingsScope userSettings;
            profile.applyToParts(true);
        }
        applyCurrentSchemas();
        m_engine.applyOptions();
    } else {
        parts.forEach([&](int part, LoadableFromXML &object) { schema.registerIncludedPart(part, object, &profile); });
        profile.applyToParts(true);
        // Colours that the previous colour map replaced come back.
        applyCurrentColors(m_engine.getOptions());
    }
    if (edit)
        edit->commit(FileManagerCommands::SliderCommand::ApplyProfile);
    m_engine.getOptions().notifyOutputZoomChanged();
    m_engine.requestUpdate(AppEngine::RestyleAgain);
}
