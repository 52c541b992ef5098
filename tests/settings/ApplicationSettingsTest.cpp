#include "settings/ApplicationSettings.h"

#include "colours/ColorGradientModel.h"
#include "colours/FontAndColorSchema.h"
#include "commands/HotkeyTable.h"
#include "commands/ToolbarTable.h"
#include "core/AppEngine.h"
#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "schemas/AmbitusData.h"
#include "schemas/SchemaManager.h"
#include "schemas/SettingsSchema.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "texts/StringTableQt.h"
#include "xml/XmlParser.h"

#include <QTemporaryDir>
#include <QtTest>

/// The settings with a real engine and the shipped files.
class ApplicationSettingsTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void cleanupTestCase();
    void startsWithShippedSettings();
    void restartKeepsChanges();
    void profileReplacesTheOneBefore();
    void allUserSettingsKeepBuiltInSchemas();
    void neverWithoutToolbars();
    void unchangedProfileKeepsItsTag();

private:
    SettingsSchema stored(std::int64_t parts)
    {
        SettingsSchema schema;
        schema.included = parts;
        m_settings->storeSettingsInSchema(schema);
        return schema;
    }
    void selectColorMap(const char *name)
    {
        QVERIFY(colorGradientSchemas().find(name));
        colorGradientSchemas().setCurrent(name);
        m_settings->applyCurrentSchemas();
    }

    QTemporaryDir m_folder;
    StringTableQt m_texts;
    QStringList m_problems;
    std::unique_ptr<AppEngine> m_engine;
    std::unique_ptr<ApplicationSettings> m_settings;
};

void ApplicationSettingsTest::initTestCase()
{
    m_engine = std::make_unique<AppEngine>(false);
    m_engine->createImplementation(false);
    m_settings =
        std::make_unique<ApplicationSettings>(*m_engine, m_texts.userContentTranslator(), m_folder.path() + '/',
                                              [this](const QString &, const QString &text) { m_problems += text; });
    m_settings->loadSettingsFiles(QLocale::c(), false);
    QVERIFY2(m_problems.isEmpty(), qPrintable(m_problems.join('\n')));
}

void ApplicationSettingsTest::cleanupTestCase()
{
    m_settings.reset();
    m_engine.reset();
}

void ApplicationSettingsTest::startsWithShippedSettings()
{
    QCOMPARE(m_engine->getOptions().displayPanes, 3);
    QCOMPARE(m_engine->getOptions().spectrumColorMap.sliders.size(), colorGradientSchemas().current()->sliders.size());
    QVERIFY(!HotkeyTable::getKeySequence(HotkeyTable::kScreenshotSlot).isEmpty());
    QVERIFY(m_settings->saveUserSettings());

    // The shipped schemas stay out of the user's file.
    Profile user;
    QVERIFY(user.loadFromFile((m_folder.path() + "/UserSettings.qn").toStdString()));
    for (const AdvXMLParser::Element *part : std::as_const(user).root().children()) {
        for (const AdvXMLParser::Element *child : part->children())
            QVERIFY2(child->attribute("isDefault").value() != "true", child->name().c_str());
    }
}

void ApplicationSettingsTest::restartKeepsChanges()
{
    Options::SorvaneGraphOptions &options = m_engine->getOptions();
    options.numUndoSteps = 77;
    options.windowLayout.waveViewHeight2 = 0.4;
    m_engine->getFrequencyScale().setRange(200, 2000, false);
    selectColorMap("Cherry");
    FrequencyConverter::instance().setNotation(FrequencyConverter::Helmholtz);
    SliderData &sliders = m_engine->getGlobalSliderData();
    sliders.setTemporal(true);
    sliders.options.hideMiddleLabels = true;
    QVERIFY(m_settings->saveUserSettings());

    options.numUndoSteps = 1;
    selectColorMap("Ember");
    FrequencyConverter::instance().setNotation(FrequencyConverter::Scientific);
    sliders.setTemporal(false);
    sliders.options.hideMiddleLabels = false;
    m_settings->loadSettingsFiles(QLocale::c(), false);
    QVERIFY2(m_problems.isEmpty(), qPrintable(m_problems.join('\n')));
    QCOMPARE(options.numUndoSteps, 77);
    QCOMPARE(options.windowLayout.waveViewHeight2, 0.4);
    QVERIFY(sliders.isTemporal());
    QVERIFY(sliders.options.hideMiddleLabels);
    QCOMPARE(FrequencyConverter::instance().notation, int(FrequencyConverter::Helmholtz));
    QCOMPARE(m_engine->getFrequencyScale().requiredMax, 2000.0);
    QCOMPARE(colorGradientSchemas().currentName(), std::string("Cherry"));
    QCOMPARE(options.spectrumColorMap.sliders.size(), colorGradientSchemas().find("Cherry")->sliders.size());
}

void ApplicationSettingsTest::profileReplacesTheOneBefore()
{
    const std::int64_t parts = 1 << SettingsSchema::ColorMap | 1 << SettingsSchema::RulersAndFilters |
                               1 << SettingsSchema::FrequencyScale | 1 << SettingsSchema::FundamentalRanges;
    const int background = int(ColorTable::getColor(ColorTable::Background) & 0xFFFFFF);
    const double top = m_engine->getFrequencyScale().requiredMax;
    const std::size_t ranges = currentAmbitusData.ranges.size();
    const SettingsSchema plain = stored(parts);

    // The user's own set, which the profile holds.
    std::string student = "Anna";
    Options::AmbitusData range;
    range.ranges.resize(1);
    QVERIFY(ambitusDataSchemas().storeSchema(student, range, false));
    selectColorMap("Black on White Background 2");
    QCOMPARE(int(ColorTable::getColor(ColorTable::Background) & 0xFFFFFF), 0xFFFFFF);
    m_engine->getCurrentSliderData().loadContent(
        AdvXMLParser::Parser().parse("<S><Rulers><Ruler f='440'/></Rulers></S>")->root(), false, false, true);
    m_engine->getFrequencyScale().setRange(100, 1000, false);
    const SettingsSchema other = stored(parts);

    m_settings->applySettingsSchema(plain);
    QCOMPARE(int(ColorTable::getColor(ColorTable::Background) & 0xFFFFFF), background);
    QCOMPARE(m_engine->getFrequencyScale().requiredMax, top);
    AdvXMLParser::Element rulers("R");
    m_engine->getCurrentSliderData().saveContent(rulers, false, false, true);
    QVERIFY(!rulers.child("Rulers"));
    QCOMPARE(currentAmbitusData.ranges.size(), ranges);
    QVERIFY(ambitusDataSchemas().setCurrent(student) && ambitusDataSchemas().removeCurrent(false));

    m_settings->applySettingsSchema(other);
    QCOMPARE(currentAmbitusData.ranges.size(), std::size_t(1));
    QCOMPARE(m_engine->getFrequencyScale().requiredMax, 1000.0);
    m_settings->applySettingsSchema(plain);

    // What it replaces in a document can be brought back.
    FileSession *session = m_engine->createFileSession(true, nullptr);
    const RulerData &lines = session->getSliderData()->rulers;
    m_settings->applySettingsSchema(other);
    QCOMPARE(lines.lines().size(), std::size_t(1));
    session->undo();
    QVERIFY(lines.isEmpty());
    m_settings->applySettingsSchema(plain);
    m_engine->closeFileSession(session);
}

void ApplicationSettingsTest::allUserSettingsKeepBuiltInSchemas()
{
    std::string name = "Mine";
    ColorGradientModel map = *colorGradientSchemas().find("Cherry");
    map.gamma = 2;
    QVERIFY(colorGradientSchemas().storeSchema(name, map, false));
    m_settings->applyCurrentSchemas();
    const SettingsSchema profile = stored(1 << SettingsSchema::AllUserSettings);

    const std::size_t count = colorGradientSchemas().schemas().size();
    colorGradientSchemas().current()->gamma = 3;
    selectColorMap("Sinebow");
    m_settings->applySettingsSchema(profile);
    QCOMPARE(colorGradientSchemas().schemas().size(), count);
    QCOMPARE(colorGradientSchemas().currentName(), name);
    QCOMPARE(m_engine->getOptions().spectrumColorMap.gamma, 2.0);
    QVERIFY(!m_engine->getOptions().spectrumColorMap.useGenerator);
    QVERIFY(fontAndColorSchemas().find("Standard")->isDefault);
}

void ApplicationSettingsTest::neverWithoutToolbars()
{
    Profile file;
    file.loadFromString("<Quintarion releaseVersion='7' included='32'><ToolbarSchemaTable><ToolbarSchema><Toolbars>"
                        "<Toolbar><Row><Tool id='ID_TOOLS_PLAY'/></Row></Toolbar>"
                        "</Toolbars></ToolbarSchema></ToolbarSchemaTable></Quintarion>");
    const auto tools = [] { return ToolbarTable::current().rows.empty() ? 0 : ToolbarTable::current().rows[0].size(); };
    m_settings->applySettingsSchema(SettingsSchema(file));
    QCOMPARE(int(tools()), 1);
    QVERIFY(m_settings->saveUserSettings());
    m_settings->loadSettingsFiles(QLocale::c(), false);
    QVERIFY(tools() > 1);
}

void ApplicationSettingsTest::unchangedProfileKeepsItsTag()
{
    SettingsSchema schema = stored(1 << SettingsSchema::AnalyzerSettings | 1 << SettingsSchema::TimeZoom);
    const std::string tag = schema.tag;
    m_settings->storeSettingsInSchema(schema);
    QCOMPARE(schema.tag, tag);
    m_engine->getOptions().analyzerData.pitchThreshold = 0.7;
    m_settings->storeSettingsInSchema(schema);
    QVERIFY(schema.tag != tag);
}

QTEST_MAIN(ApplicationSettingsTest)
#include "ApplicationSettingsTest.moc"
