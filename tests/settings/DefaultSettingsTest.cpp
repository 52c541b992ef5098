#include "colours/ColorGradientModel.h"
#include "colours/FontAndColorSchema.h"
#include "commands/CommandIds.h"
#include "commands/HotkeySchema.h"
#include "commands/ToolbarSchema.h"
#include "options/SorvaneGraphOptions.h"
#include "schemas/AmbitusData.h"
#include "schemas/IPAChartData.h"
#include "schemas/Profile.h"
#include "schemas/SchemaManager.h"
#include "schemas/SettingsSchema.h"
#include "tones/ToneGeneratorOptions.h"

#include <QProcess>
#include <QTemporaryDir>
#include <QtTest>

#include <set>

/// The files that the program ships with.
class DefaultSettingsTest : public QObject
{
    Q_OBJECT

private slots:
    void initTestCase();
    void filesAreFresh();
    void everySchemaIsBuiltIn();
    void namedSchemasExist();
    void hotkeysAreUnique();
    void toolsExist();
    void optionsAreComplete();
    void allTextsAreTranslated_data();
    void allTextsAreTranslated();

private:
    Profile m_settings;
    Options::SorvaneGraphOptions m_options{false};
};

void DefaultSettingsTest::initTestCase()
{
    m_settings.registerPart(colorGradientSchemas());
    m_settings.registerPart(fontAndColorSchemas());
    m_settings.registerPart(hotkeySchemas());
    m_settings.registerPart(toolbarSchemas());
    m_settings.registerPart(ambitusDataSchemas());
    m_settings.registerPart(ipaChartSchemas());
    m_settings.registerPart(toneGeneratorSchemas());
    m_settings.registerPart(settingsSchemas());
    m_settings.registerPart(m_options);
    m_settings.registerPart(m_options.windowLayout);
    QVERIFY(m_settings.loadFromFile(std::string(RESOURCE_DIR "/DefaultSettings.qn")));
    m_settings.applyToParts(true);
}

void DefaultSettingsTest::filesAreFresh()
{
    const QTemporaryDir folder;
    const QString writer = QCoreApplication::applicationDirPath() + "/../bin/default-settings-writer";
    QCOMPARE(QProcess::execute(writer, {folder.path()}), 0);
    for (const char *name : {"/DefaultSettings.qn", "/DefaultSliderLayout.qn"}) {
        QFile kept(RESOURCE_DIR + QString(name));
        QFile written(folder.path() + name);
        QVERIFY(kept.open(QIODevice::ReadOnly) && written.open(QIODevice::ReadOnly));
        QVERIFY2(kept.readAll() == written.readAll(),
                 qPrintable("stale: " + kept.fileName() + "; run tools/build build-test -- make-default-settings"));
    }
}

void DefaultSettingsTest::everySchemaIsBuiltIn()
{
    // Any other would be copied into the user's file and hide later versions of itself.
    const auto check = [](const auto &manager) {
        QVERIFY2(!manager.isEmpty() && manager.current(), manager.elementName().c_str());
        for (const auto &[name, schema] : manager.schemas())
            QVERIFY2(schema.readOnly && schema.isDefault, name.c_str());
    };
    check(colorGradientSchemas());
    check(fontAndColorSchemas());
    check(hotkeySchemas());
    check(toolbarSchemas());
    check(ambitusDataSchemas());
    check(ipaChartSchemas());
    check(toneGeneratorSchemas());
    check(settingsSchemas());
}

void DefaultSettingsTest::namedSchemasExist()
{
    for (const char *name :
         {"Standard", "Sinebow", "Black on White Background 2", "Blue-Orange", "Blue-Dark Orange", "Cherry"})
        QVERIFY2(colorGradientSchemas().find(name), name);
    for (const char *name : {"Tessaline Log Layout", "Tessaline Lin Layout"}) {
        const SettingsSchema *layout = settingsSchemas().find(name);
        QVERIFY2(layout && layout->profile.isPartIncluded("InnerWindowLayout"), name);
    }
    QVERIFY(fontAndColorSchemas().find("Standard")->isStandard);
}

void DefaultSettingsTest::hotkeysAreUnique()
{
    // Commands that the customisation page doesn't show: nobody could change their keys.
    const std::set<int> hidden = {10, 12, 24, 25, 47, 66, 106, 111, 119, 120, 122, 181};
    const auto isHidden = [&](int slot) {
        return hidden.count(slot) || (slot >= 67 && slot < 93) || (slot >= 161 && slot < 176);
    };
    std::map<QString, int> slotOfKey;
    for (int slot = 0; slot < HotkeyTable::kSlotCount; ++slot) {
        for (int position = 0; position < HotkeyTable::kKeysPerSlot; ++position) {
            const QKeySequence &key = hotkeySchemas().current()->table.key(slot, position);
            if (key.isEmpty())
                continue;
            QVERIFY2(!isHidden(slot) && !HotkeyTable::isCategorySlot(slot), HotkeyTable::slotName(slot));
            QVERIFY2(slotOfKey.emplace(key.toString(), slot).second, qPrintable(key.toString()));
        }
    }
    QCOMPARE(HotkeyTable::commandIdForSlot(slotOfKey["Space"]), int(ID_TOOLS_PLAY));
    QVERIFY(!hotkeySchemas().current()->table.key(HotkeyTable::kScreenshotSlot, 0).isEmpty());
}

void DefaultSettingsTest::toolsExist()
{
    const auto &rows = toolbarSchemas().current()->table.rows;
    QVERIFY(!rows.empty());
    std::set<int> tools;
    for (const auto &row : rows) {
        for (const ToolbarElement &element : row) {
            QVERIFY(element.separator || element.commandId != kNoCommand);
            QVERIFY(element.separator || tools.insert(element.commandId).second);
            if (element.commandId == ID_TOOLS_SELECTPROFILE)
                QCOMPARE(&element, &row.back());
        }
    }
    for (const int tool : {int(ID_EDIT_UNDO), int(IDC_NUMSLIDERS), int(IDC_DYNRANGETOP), int(IDC_OUTPUTZOOM),
                           int(IDC_INPUTVOLUME), int(IDC_MASTERVOLUME), int(ID_TOOLS_SELECTPROFILE)})
        QVERIFY(tools.count(tool));
}

void DefaultSettingsTest::optionsAreComplete()
{
    QCOMPARE(m_options.snapMode, 0);
    QCOMPARE(m_options.mp3PresetMode, 2);
    QCOMPARE(m_options.displayPanes, 3);
    QCOMPARE(m_options.windowLayout.windowVisibility.bits(), 135661039u);
    QCOMPARE(m_options.defaultFormantNode.filters.size(), std::size_t(6));
    // Paths of the machine that wrote the file must not get into it.
    QVERIFY(m_options.defaultRecordingFolder.empty());
}

void DefaultSettingsTest::allTextsAreTranslated_data()
{
    QTest::addColumn<QString>("language");
    for (const char *language : {"EN", "DE", "PL"})
        QTest::newRow(language) << language;
}

void DefaultSettingsTest::allTextsAreTranslated()
{
    QFETCH(QString, language);
    std::set<std::string> texts;
    const auto collect = [&texts](const auto &manager) {
        for (const auto &[name, schema] : manager.schemas()) {
            texts.insert(name);
            if constexpr (std::is_same_v<std::decay_t<decltype(manager)>, AmbitusDataSchemaManager>) {
                for (const auto &range : schema.ranges)
                    texts.insert(range.name);
            }
        }
    };
    const auto collectTexts = [&texts](const auto &manager) {
        for (const auto &entry : manager.schemas()) {
            texts.insert(entry.second.category);
            texts.insert(entry.second.description);
        }
    };
    collect(colorGradientSchemas());
    collect(fontAndColorSchemas());
    collect(ambitusDataSchemas());
    collect(ipaChartSchemas());
    collect(toneGeneratorSchemas());
    collect(settingsSchemas());
    collectTexts(ambitusDataSchemas());
    collectTexts(ipaChartSchemas());
    collectTexts(toneGeneratorSchemas());
    collectTexts(settingsSchemas());

    QFile file(RESOURCE_DIR "/Translations" + language + ".qn");
    QVERIFY(file.open(QIODevice::ReadOnly));
    const QByteArray content = '\n' + file.readAll();
    for (const std::string &text : texts) {
        const QByteArray source = QByteArray::fromStdString(text);
        QVERIFY2(content.contains('\n' + source + ',') || content.contains("\n\"" + source + "\","), source);
    }
}

QTEST_MAIN(DefaultSettingsTest)
#include "DefaultSettingsTest.moc"
