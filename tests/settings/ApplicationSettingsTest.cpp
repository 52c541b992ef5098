/*
 * Checks that settings survive saving and loading, and that a profile brings back the parts it
 * includes. The tests take a snapshot with stored(), change the settings, apply the snapshot and
 * read the result from the engine, a document or the global tables. One data-driven test does this
 * for each row of a table of parts, the others look at special cases. The engine, the temporary
 * folder and the global schema managers are shared, so what one test changes is still there for
 * the next. A restart is played either by loading the files again or by building engine and
 * settings anew.
 */
#include "settings/ApplicationSettings.h"

#include "analysis/FrequencyAndPitchAnalyzer.h"
#include "colours/ColorGradientModel.h"
#include "colours/FontAndColorSchema.h"
#include "commands/HotkeyTable.h"
#include "commands/ToolbarTable.h"
#include "core/AppEngine.h"
#include "filters/FrequencyFilterData.h"
#include "notes/FrequencyConverter.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "schemas/AmbitusData.h"
#include "schemas/SchemaManager.h"
#include "schemas/SettingsSchema.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "spectrogram/FreqViewModelInput.h"
#include "texts/StringTableQt.h"
#include "xml/XmlParser.h"

#include <QTemporaryDir>
#include <QtTest>

namespace
{

/// A check box of "Save Profile".
struct PartRow {
    const char *name;
    // The number of a bit, not a mask: a profile with just this part has included = 1 << part.
    SettingsSchema::Part part;
    /// As the user does.
    void (*choose)(AppEngine &engine, bool other);
    /// What a document shows of it.
    QVariantList (*shown)(const FileSession &session);
    /// Its content, which only comes into the document in which the profile is chosen.
    bool belongsToDocument = false;
};

// Turns a whole settings object into one comparable value, so that a difference in any saved field
// makes two results unequal. T needs a saveToString() that fills a string.
template <typename T>
QVariant textOf(const T &settings)
{
    std::string text;
    settings.saveToString(text);
    return QString::fromStdString(text);
}

// If the name is unknown, QVERIFY2 records the failure and leaves only this function: the current
// schema stays as it is and the caller goes on.
template <typename Manager>
void chooseSchema(Manager &schemas, const char *name)
{
    QVERIFY2(schemas.find(name), name);
    schemas.setCurrent(name);
}

// A new row needs a choose() whose two values give different results in shown(), or the test fails
// at its comparison of the two. The lambdas capture nothing, as they have to become plain function
// pointers.
const PartRow kParts[] = {
    {"time zoom", SettingsSchema::TimeZoom,
     [](AppEngine &engine, bool other) {
         FreqViewModelInput &input = *engine.getActiveFileSession()->getFreqViewModelInput();
         // Shows the first 4 or 8 seconds. The duration is rounded when it is read back, because
         // the edges fall on frames and need not give exactly 4.
         input.zoomToFrameRange({0, input.secondsToFrame(other ? 4 : 8)});
     },
     [](const FileSession &session) {
         return QVariantList{qRound(session.getFreqViewModelInput()->visibleSeconds.duration())};
     }},
    {"window layout", SettingsSchema::InnerWindowLayout,
     [](AppEngine &engine, bool other) {
         Options::SorvaneGraphOptions &options = engine.getOptions();
         options.setAnalyzerDisplayMode(other ? Options::SpectrogramPane : Options::BothPanes);
         options.windowLayout.windowVisibility.setPianoVisible(!other);
         options.windowLayout.waveViewHeight2 = other ? 0.5 : 0.3;
         options.showTimeCursor = !other;
     },
     [](const FileSession &session) {
         const Options::SorvaneGraphOptions &options = *session.getOptions();
         // The layout is compared as text, so the piano and the height of the wave view both
         // count.
         return QVariantList{options.displayPanes, textOf(options.windowLayout), options.showTimeCursor};
     }},
    {"analyzer", SettingsSchema::AnalyzerSettings,
     [](AppEngine &engine, bool other) {
         // The result is read from the bin count of the session's analyzer and not from the
         // option. A profile thus has to reach the analyzer itself.
         engine.getOptions().analyzerData.setNumPointsPerTransform(other ? 1024 : 4096);
         engine.initializeAnalyzers();
     },
     [](const FileSession &session) { return QVariantList{session.getAnalyzer()->binCount}; }},
    {"analyzer view", SettingsSchema::AnalyzerDisplayType,
     [](AppEngine &engine, bool other) {
         Options::SorvaneGraphOptions &options = engine.getOptions();
         // Without content, the spectrum's pane closes.
         if (options.analyzerDisplayType.displaySpectrum != other)
             options.toggleDisplaySpectrum();
         // These options can only be flipped here, so the present state is asked first. Choosing
         // the same value twice then changes nothing.
         if (options.analyzerDisplayType.isPitchDisplayed() != other)
             options.togglePitchDisplay();
     },
     [](const FileSession &session) {
         const Options::SorvaneGraphOptions &options = *session.getOptions();
         return QVariantList{options.displayPanes, options.analyzerDisplayType.displaySpectrum,
                             options.analyzerDisplayType.displayPitch};
     }},
    {"pane of the analyzer view", SettingsSchema::AnalyzerDisplayType,
     [](AppEngine &engine, bool other) {
         // The panes are checked for two parts: alone here, and together with the window layout
         // further up. A profile with either part has to bring them back.
         engine.getOptions().setAnalyzerDisplayMode(other ? Options::SpectrogramPane : Options::BothPanes);
     },
     [](const FileSession &session) { return QVariantList{session.getOptions()->displayPanes}; }},
    {"colour map", SettingsSchema::ColorMap,
     [](AppEngine &engine, bool other) {
         Options::SorvaneGraphOptions &options = engine.getOptions();
         chooseSchema(colorGradientSchemas(), other ? "Cherry" : "Ember");
         // The manager only knows which gradient is current. The options hold a copy of it, which
         // has to be taken after the choice.
         options.spectrumColorMap = *colorGradientSchemas().current();
         options.useCurrentPeakAsColorMapTop = !other;
         options.analyzerData.setColorMapTop(other ? -17 : 0);
         options.analyzerData.setColorMapRange(other ? 44 : 80);
         engine.initializeAnalyzers();
     },
     [](const FileSession &session) {
         const FreqViewModelInput &input = *session.getFreqViewModelInput();
         // Top and range come from the view's input, so -17 and 44 must have passed from the
         // options to the document. The colour of the last gradient slider tells one map from the
         // other.
         return QVariantList{session.getOptions()->spectrumColorMap.sliders.back().color, input.colorMapTop,
                             input.colorMapRange, session.getOptions()->useCurrentPeakAsColorMapTop};
     }},
    {"frequency scale", SettingsSchema::FrequencyScale,
     [](AppEngine &engine, bool other) {
         // Changes a copy and hands it over in one call, so the engine never has the new mode with
         // the old range.
         LinLogConverter scale = engine.getFrequencyScale();
         scale.setScaleMode(other ? LinLogConverter::Linear : LinLogConverter::Logarithmic, true);
         scale.setRange(100, other ? 1000 : 2000, false);
         engine.setFrequencyRange(scale);
     },
     [](const FileSession &session) {
         const LinLogConverter &scale = *session.getLinLogConverter(0);
         return QVariantList{scale.scaleMode, scale.requiredMin, scale.requiredMax};
     }},
    {"rulers and filters", SettingsSchema::RulersAndFilters,
     [](AppEngine &engine, bool other) {
         SliderData &data = engine.getCurrentSliderData();
         // Begins with empty rulers, so that there is one line at 440 or 220 however often the row
         // is chosen.
         data.rulers = RulerData(0);
         data.rulers.addRuler(other ? 440 : 220);
         data.filters.filters.resize(other ? 1 : 0);
     },
     [](const FileSession &session) {
         const SliderData &data = *session.getSliderData();
         // Without a ruler the value is 0, as lines()[0] must not be read from an empty list.
         return QVariantList{data.rulers.lines().empty() ? 0 : data.rulers.lines()[0].frequency,
                             int(data.filters.filters.size())};
     },
     true},
    {"slider settings", SettingsSchema::SliderSettings,
     [](AppEngine &engine, bool other) {
         // Sets the sliders of the document and the global ones alike, so that neither keeps the
         // other choice.
         for (SliderData *sliders : {&engine.getCurrentSliderData(), &engine.getGlobalSliderData()}) {
             sliders->options.showNoteName = sliders->options.showSliders = !other;
             sliders->options.hideMiddleLabels = other;
             // Each mode keeps sliders of its own, so they are removed before and after the
             // switch. The number that is read back is then 0 for both choices, and the mode makes
             // the difference.
             sliders->setNumSliders(0);
             sliders->setTemporal(other);
             sliders->setNumSliders(0);
         }
         Options::SorvaneGraphOptions &options = engine.getOptions();
         options.snapMode = other ? Options::SnapToPeaks : Options::PeaksOff;
         options.drawTransparentSliders = options.remoteControlSingleSlider = other;
         options.playSlidersInStereo = !other;
         options.sliderTransparencyValue = other ? 30 : 80;
     },
     [](const FileSession &session) {
         const SliderData &sliders = *session.getSliderData();
         const Options::SorvaneGraphOptions &options = *session.getOptions();
         return QVariantList{textOf(sliders.options),        sliders.isTemporal(),
                             sliders.numSliders(),           options.snapMode,
                             options.drawTransparentSliders, options.sliderTransparencyValue,
                             options.playSlidersInStereo,    options.remoteControlSingleSlider};
     }},
    {"slider layout", SettingsSchema::SliderLayout,
     [](AppEngine &engine, bool other) { engine.setSliderCount(other ? 3 : 2); },
     [](const FileSession &session) { return QVariantList{session.getSliderData()->numSliders()}; }, true},
    {"voice ranges", SettingsSchema::FundamentalRanges,
     [](AppEngine &, bool other) {
         std::string name = "Anna";
         Options::AmbitusData ranges;
         ranges.ranges.resize(other ? 1 : 2);
         ambitusDataSchemas().storeSchema(name, ranges, true);
         // Set by hand as well, because the result is read from this global and not from the
         // schema manager.
         currentAmbitusData = ranges;
     },
     [](const FileSession &) { return QVariantList{int(currentAmbitusData.ranges.size())}; }},
    {"fonts and colours", SettingsSchema::UIFontsAndColors,
     [](AppEngine &, bool other) {
         std::string name = "Large";
         FontAndColorSchema schema = *fontAndColorSchemas().current();
         // Both values fit into 24 bits. The result is masked with 0xFFFFFF before the comparison,
         // so bits above the colour, as in 0xFF123456, do not matter.
         schema.colors.setColor(ColorTable::PitchLine, other ? 0x123456 : 0x654321);
         fontAndColorSchemas().storeSchema(name, schema, true);
         // Storing the schema is not enough here, since the result is read from the current table.
         ColorTable::current() = schema.colors;
     },
     [](const FileSession &) { return QVariantList{ColorTable::getColor(ColorTable::PitchLine) & 0xFFFFFF}; }},
};

} // namespace

/// The settings with a real engine and the shipped files.
class ApplicationSettingsTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void cleanupTestCase();
    void startsWithShippedSettings();
    void restartKeepsChanges();
    void profileBringsBackWhatItNames_data();
    void profileBringsBackWhatItNames();
    void profileReplacesTheOneBefore();
    void profileKeepsMelodyAndTargets();
    void profilesKeepWhatWasEdited();
    void allUserSettingsKeepBuiltInSchemas();
    void neverWithoutToolbars();
    void unchangedProfileKeepsItsTag();

private:
    // A snapshot of the present settings. Each set bit n of parts includes the part with number n,
    // and several are joined with |.
    SettingsSchema stored(std::int64_t parts)
    {
        SettingsSchema schema;
        schema.included = parts;
        m_settings->storeSettingsInSchema(schema);
        return schema;
    }
    // Makes the map current and applies it, so that the engine's options follow. Setting it in the
    // manager alone would leave their copy unchanged.
    void selectColorMap(const char *name)
    {
        QVERIFY(colorGradientSchemas().find(name));
        colorGradientSchemas().setCurrent(name);
        m_settings->applyCurrentSchemas();
    }

    QTemporaryDir m_folder;
    StringTableQt m_texts;
    // Collects what the settings report as a problem. It is not emptied between tests, so a
    // message from an earlier one also fails a later check.
    QStringList m_problems;
    std::unique_ptr<AppEngine> m_engine;
    // Declared after the engine that it was given, and so destroyed before it.
    std::unique_ptr<ApplicationSettings> m_settings;
};

void ApplicationSettingsTest::initTestCase()
{
    m_engine = std::make_unique<AppEngine>(false);
    m_engine->createImplementation(false);
    m_settings =
        std::make_unique<ApplicationSettings>(*m_engine, m_texts.userContentTranslator(), m_folder.path() + '/',
                                              [this](const QString &, const QString &text) { m_problems += text; });
    // In the first run the folder is empty and the shipped settings apply. When a test calls this
    // again, the user's file from the last save is there. The C locale keeps the result
    // independent of the machine.
    m_settings->loadSettingsFiles(QLocale::c(), false);
    QVERIFY2(m_problems.isEmpty(), qPrintable(m_problems.join('\n')));
}

// The settings go before the engine that they work on. A test also calls this, followed by
// initTestCase(), as a restart.
void ApplicationSettingsTest::cleanupTestCase()
{
    m_settings.reset();
    m_engine.reset();
}

// Has to stay the first test, because it expects the state right after the start. Qt Test runs the
// slots in the order of their declaration.
void ApplicationSettingsTest::startsWithShippedSettings()
{
    QCOMPARE(m_engine->getOptions().displayPanes, 3);
    QCOMPARE(m_engine->getOptions().spectrumColorMap.sliders.size(), colorGradientSchemas().current()->sliders.size());
    QVERIFY(!HotkeyTable::getKeySequence(HotkeyTable::kScreenshotSlot).isEmpty());
    QVERIFY(m_settings->saveUserSettings());

    // The shipped schemas stay out of the user's file.
    Profile user;
    QVERIFY(user.loadFromFile((m_folder.path() + "/UserSettings.qn").toStdString()));
    // Looks two levels deep: the children of the root are the parts, and the entries below them
    // carry the isDefault mark.
    for (const AdvXMLParser::Element *part : std::as_const(user).root().children()) {
        for (const AdvXMLParser::Element *child : part->children())
            QVERIFY2(child->attribute("isDefault").value() != "true", child->name().c_str());
    }
}

// Changes settings of several kinds, saves them, and expects them after loading.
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

    // The undo steps, the colour map, the notation and both slider options get other values after
    // the save, so that only the file can bring the expected ones back.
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
    // The notation is a plain int, and QCOMPARE wants the same type on both sides.
    QCOMPARE(FrequencyConverter::instance().notation, int(FrequencyConverter::Helmholtz));
    QCOMPARE(m_engine->getFrequencyScale().requiredMax, 2000.0);
    QCOMPARE(colorGradientSchemas().currentName(), std::string("Cherry"));
    QCOMPARE(options.spectrumColorMap.sliders.size(), colorGradientSchemas().find("Cherry")->sliders.size());
}

void ApplicationSettingsTest::profileBringsBackWhatItNames_data()
{
    QTest::addColumn<int>("index");
    // Only the index is passed, as an int fits into a QVariant while a PartRow would have to be
    // declared for it. The name of the row appears in the test's output.
    for (int i = 0; i < int(std::size(kParts)); ++i)
        QTest::newRow(kParts[i].name) << i;
}

/// In the open document, in the next one, and after a restart.
void ApplicationSettingsTest::profileBringsBackWhatItNames()
{
    QFETCH(int, index);
    const PartRow *const row = &kParts[index];
    const auto openDocument = [&] {
        FileSession *session = m_engine->createFileSession(true, nullptr);
        session->setViewGeometry(true, 500, 300, true, 200, 1, 300);
        session->getSliderData()->setVisibleRange(0, 10);
        return session;
    };
    // Opened before anything is chosen, because several rows work on the active document.
    const FileSession &open = *openDocument();
    // Chooses both values in turn, so that the second is a real change, whatever state the row
    // before has left.
    row->choose(*m_engine, false);
    row->choose(*m_engine, true);
    const QVariantList wanted = row->shown(open);
    std::string name = "Lesson";
    settingsSchemas().storeSchema(name, stored(1 << row->part), true);
    row->choose(*m_engine, false);
    const QVariantList before = row->shown(open);
    // If both choices looked the same, the comparisons below would hold even for a profile that
    // does nothing.
    QVERIFY(before != wanted);
    // Holds the first choice, so the profiles can be applied there, back and there again. For the
    // time zoom the document must show 4, then 8, then 4 seconds.
    const SettingsSchema previous = stored(1 << row->part);
    m_settings->applySettingsSchema(*settingsSchemas().find(name));
    QCOMPARE(row->shown(open), wanted);
    m_settings->applySettingsSchema(previous);
    QCOMPARE(row->shown(open), before);
    m_settings->applySettingsSchema(*settingsSchemas().find(name));
    QCOMPARE(row->shown(open), wanted);

    const FileSession &next = *openDocument();
    // A new document takes over most parts by itself. For rows marked as belonging to the
    // document, the profile has to be chosen again in it.
    if (row->belongsToDocument)
        m_settings->applySettingsSchema(*settingsSchemas().find(name));
    QCOMPARE(row->shown(next), wanted);

    QVERIFY(m_settings->saveUserSettings());
    // A full restart: the documents end with the engine, so open and next must not be used from
    // here on. The folder stays, and with it the saved file.
    cleanupTestCase();
    initTestCase();
    const FileSession &later = *openDocument();
    if (row->belongsToDocument)
        m_settings->applySettingsSchema(*settingsSchemas().find(name));
    QCOMPARE(row->shown(later), wanted);
    // Leaves the first choice behind, so that the tests that follow do not start from the changed
    // values.
    row->choose(*m_engine, false);
    m_engine->closeFileSession(m_engine->getActiveFileSession());
}

void ApplicationSettingsTest::profileReplacesTheOneBefore()
{
    // One bit for each part, so a single snapshot covers the colour map, the rulers and filters,
    // the scale and the voice ranges.
    const std::int64_t parts = 1 << SettingsSchema::ColorMap | 1 << SettingsSchema::RulersAndFilters |
                               1 << SettingsSchema::FrequencyScale | 1 << SettingsSchema::FundamentalRanges;
    const int background = int(ColorTable::getColor(ColorTable::Background) & 0xFFFFFF);
    const double top = m_engine->getFrequencyScale().requiredMax;
    const std::size_t ranges = currentAmbitusData.ranges.size();
    // The state to return to. It has to be taken before the changes below, just as the three
    // values above.
    const SettingsSchema plain = stored(parts);

    // The user's own set, which the profile holds.
    std::string student = "Anna";
    Options::AmbitusData range;
    range.ranges.resize(1);
    QVERIFY(ambitusDataSchemas().storeSchema(student, range, false));
    selectColorMap("Black on White Background 2");
    // This map also brings a background, which is white. The plain profile therefore has to
    // restore more than the gradient.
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
    // Saved with the same flags as the loading above, which did take rulers. No such child means
    // that the ruler at 440 is gone.
    QVERIFY(!rulers.child("Rulers"));
    QCOMPARE(currentAmbitusData.ranges.size(), ranges);
    // Removes the user's set from the manager. When the other profile is applied next, the one
    // range can only come from the profile.
    QVERIFY(ambitusDataSchemas().setCurrent(student) && ambitusDataSchemas().removeCurrent(false));

    m_settings->applySettingsSchema(other);
    QCOMPARE(currentAmbitusData.ranges.size(), std::size_t(1));
    QCOMPARE(m_engine->getFrequencyScale().requiredMax, 1000.0);
    m_settings->applySettingsSchema(plain);

    // What it replaces in a document can be brought back.
    FileSession *session = m_engine->createFileSession(true, nullptr);
    // A reference into the document, so it shows what each profile and the undo do to the rulers.
    const RulerData &lines = session->getSliderData()->rulers;
    m_settings->applySettingsSchema(other);
    QCOMPARE(lines.lines().size(), std::size_t(1));
    // A single undo has to take back the ruler that the profile brought.
    session->undo();
    QVERIFY(lines.isEmpty());
    m_settings->applySettingsSchema(plain);
    m_engine->closeFileSession(session);
}

void ApplicationSettingsTest::profileKeepsMelodyAndTargets()
{
    // Opens a document in the temporal mode with one slider. The frequency later tells whose
    // slider it is.
    const auto openMelody = [this](float hz) {
        FileSession *session = m_engine->createFileSession(true, nullptr);
        session->getSliderData()->setTemporal(true);
        session->getSliderData()->insertSlider(0, 0, 1, hz);
        return session;
    };
    FileSession *other = openMelody(200);
    other->getSliderData()->setTemporal(false);
    // Taken from the document at 200, which is no longer temporal. Applied to the one at 300, it
    // must switch the mode but leave the melody.
    const SettingsSchema profile = stored(1 << SettingsSchema::SliderLayout);

    FileSession *session = openMelody(300);
    m_settings->applySettingsSchema(profile);
    SliderData &sliders = *session->getSliderData();
    QVERIFY(!sliders.isTemporal());
    sliders.setTemporal(true);
    // Back in the temporal mode the slider is still at 300, so it was only put aside, neither lost
    // nor replaced by the one at 200.
    QCOMPARE(sliders.getSlider(0)->fundamental, 300.0f);

    // The other direction: settings taken from a document with a melody must not make one without
    // it temporal.
    const SettingsSchema ofMelody = stored(1 << SettingsSchema::SliderSettings);
    m_engine->setActiveFileSession(other);
    m_settings->applySettingsSchema(ofMelody);
    QVERIFY(!other->getSliderData()->isTemporal());
    // The global sliders outlive both documents, so their mode is set back for the tests that
    // follow.
    m_engine->getGlobalSliderData().setTemporal(false);
    m_engine->closeFileSession(session);
    m_engine->closeFileSession(other);
}

/// And choosing them again and again leaves no copies behind.
void ApplicationSettingsTest::profilesKeepWhatWasEdited()
{
    const std::int64_t parts =
        1 << SettingsSchema::ColorMap | 1 << SettingsSchema::FundamentalRanges | 1 << SettingsSchema::UIFontsAndColors;
    // Runs the action on three managers, each with the name of a shipped schema. They have
    // different types, hence the generic lambdas. The order is fixed, and the names collected
    // below depend on it.
    const auto forAll = [](auto action) {
        action(colorGradientSchemas(), "Cherry");
        action(ambitusDataSchemas(), "Choir");
        action(fontAndColorSchemas(), "Standard");
    };
    forAll([](auto &schemas, const char *shipped) { chooseSchema(schemas, shipped); });
    const SettingsSchema shipped = stored(parts);
    forAll([](auto &schemas, const char *) {
        schemas.storeEditedCurrent(*schemas.current());
        schemas.current()->readOnly = true;
    });
    const SettingsSchema own = stored(parts);

    m_settings->applySettingsSchema(own);
    std::vector<std::string> names;
    forAll([&names](auto &schemas, const char *) {
        // Stores a default-made schema as the user's edit; decay_t finds its type from what
        // current() points to. The name is asked from the manager afterwards, as it need not be
        // the one from before.
        schemas.storeEditedCurrent(std::decay_t<decltype(*schemas.current())>());
        names.push_back(schemas.currentName());
    });
    const auto restart = [this] {
        QVERIFY(m_settings->saveUserSettings());
        m_settings->loadSettingsFiles(QLocale::c(), false);
    };
    const auto edited = [&] {
        QVariantList texts;
        auto name = names.begin();
        forAll([&](auto &schemas, const char *) {
            const auto *schema = schemas.find(*name++);
            // The names are taken in the order in which they were collected. A schema that is lost
            // gives an empty QVariant, which differs from its text.
            texts += schema ? textOf(*schema) : QVariant();
        });
        return texts;
    };
    // The texts to compare with are read after one save and load, so both sides have been through
    // the file.
    restart();
    const QVariantList before = edited();

    std::set<std::size_t> counts;
    for (int round = 0; round < 3; ++round) {
        // The shipped profile comes first and last, so the rounds also apply it twice in a row. In
        // three rounds there are nine changes of profile.
        for (const SettingsSchema *profile : {&shipped, &own, &shipped}) {
            m_settings->applySettingsSchema(*profile);
            // As the menu of the staff view.
            currentAmbitusData.repeatAllOctaves = !currentAmbitusData.repeatAllOctaves;
            ambitusDataSchemas().storeSwitchedCurrent(currentAmbitusData);
        }
        restart();
        std::size_t count = 0;
        forAll([&count](auto &schemas, const char *) { count += schemas.schemas().size(); });
        // A set keeps equal numbers once: totals of 40, 40 and 40 leave one entry, while 40, 41
        // and 42 would leave three.
        counts.insert(count);
    }
    QCOMPARE(counts.size(), std::size_t(1));
    QCOMPARE(edited(), before);
}

// A profile with all settings of the user must restore his own schema without adding to the list
// or losing from it.
void ApplicationSettingsTest::allUserSettingsKeepBuiltInSchemas()
{
    std::string name = "Mine";
    ColorGradientModel map = *colorGradientSchemas().find("Cherry");
    map.gamma = 2;
    QVERIFY(colorGradientSchemas().storeSchema(name, map, false));
    m_settings->applyCurrentSchemas();
    const SettingsSchema profile = stored(1 << SettingsSchema::AllUserSettings);

    const std::size_t count = colorGradientSchemas().schemas().size();
    // Changes the schema in the manager after the snapshot was taken, so the gamma of 2 expected
    // below can only come from the profile.
    colorGradientSchemas().current()->gamma = 3;
    selectColorMap("Sinebow");
    m_settings->applySettingsSchema(profile);
    QCOMPARE(colorGradientSchemas().schemas().size(), count);
    QCOMPARE(colorGradientSchemas().currentName(), name);
    QCOMPARE(m_engine->getOptions().spectrumColorMap.gamma, 2.0);
    // Nothing may be left of the map that was selected in between.
    QVERIFY(!m_engine->getOptions().spectrumColorMap.useGenerator);
    QVERIFY(fontAndColorSchemas().find("Standard")->isDefault);
}

void ApplicationSettingsTest::neverWithoutToolbars()
{
    Profile file;
    file.loadFromString("<Quintarion releaseVersion='7' included='32'><ToolbarSchemaTable><ToolbarSchema><Toolbars>"
                        "<Toolbar><Row><Tool id='ID_TOOLS_PLAY'/></Row></Toolbar>"
                        "</Toolbars></ToolbarSchema></ToolbarSchemaTable></Quintarion>");
    // Counts the tools in the first row, and gives 0 without rows instead of reading rows[0].
    const auto tools = [] { return ToolbarTable::current().rows.empty() ? 0 : ToolbarTable::current().rows[0].size(); };
    m_settings->applySettingsSchema(SettingsSchema(file));
    // The profile's toolbars replace the present ones: just the one tool is left.
    QCOMPARE(int(tools()), 1);
    QVERIFY(m_settings->saveUserSettings());
    m_settings->loadSettingsFiles(QLocale::c(), false);
    // After a save and a load there must be more than that single tool again.
    QVERIFY(tools() > 1);
}

void ApplicationSettingsTest::unchangedProfileKeepsItsTag()
{
    SettingsSchema schema = stored(1 << SettingsSchema::AnalyzerSettings | 1 << SettingsSchema::TimeZoom);
    const std::string tag = schema.tag;
    // The same object is passed again, as it carries the tag that must survive when the settings
    // have not changed.
    m_settings->storeSettingsInSchema(schema);
    QCOMPARE(schema.tag, tag);
    // The threshold belongs to the analyzer settings, which this profile includes. The next
    // storing therefore finds other content and has to give a new tag.
    m_engine->getOptions().analyzerData.pitchThreshold = 0.7;
    m_settings->storeSettingsInSchema(schema);
    QVERIFY(schema.tag != tag);
}

QTEST_MAIN(ApplicationSettingsTest)
#include "ApplicationSettingsTest.moc"
