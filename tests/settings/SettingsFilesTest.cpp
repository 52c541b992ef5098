#include "settings/SettingsFiles.h"

#include "options/SorvaneGraphOptions.h"
#include "schemas/AmbitusData.h"
#include "schemas/SchemaManager.h"
#include "xml/TextFiles.h"

#include <QDir>
#include <QFile>
#include <QTemporaryDir>
#include <QtTest>

namespace
{

QByteArray bytesOf(const QString &path)
{
    QFile file(path);
    return file.open(QIODevice::ReadOnly) ? file.readAll() : QByteArray("missing");
}

void writeBytes(const QString &path, const QByteArray &bytes)
{
    QFile file(path);
    QVERIFY(file.open(QIODevice::WriteOnly));
    file.write(bytes);
}

/// One run of a program with some options and one collection.
struct Run {
    explicit Run(const QTemporaryDir &folder, bool safeMode = false)
        : files(
              profile, folder.path() + "/user/", [this](const QString &, const QString &text) { problems += text; },
              [&folder](const QString &name) { return folder.filePath(name); })
    {
        options.setSafeMode(safeMode);
        ranges.setDefaultName("Standard");
        profile.registerPart(options);
        profile.registerPart(options.windowLayout);
        profile.registerPart(ranges);
        files.loadProfiles();
        files.rememberLoaded(safeMode);
    }

    QStringList problems;
    Options::SorvaneGraphOptions options{false};
    AmbitusDataSchemaManager ranges;
    Profile profile;
    SettingsFiles files;
};

} // namespace

class SettingsFilesTest : public QObject
{
    Q_OBJECT

private slots:
    void init();
    void keepsChangesAndFollowsNewDefaults();
    void keepsUnreadableFile_data();
    void keepsUnreadableFile();
    void reportsFailedSave();
    void programsThatEndTogetherKeepAllSchemas();
    void programsThatEndTogetherKeepAllOptions_data();
    void programsThatEndTogetherKeepAllOptions();
    void safeModeChangesNothingForGood();
    void damagedDefaultsDoNotStopTheProgram();

private:
    void writeDefaults(int tracks);
    QString userFile() const { return m_folder->path() + "/user/UserSettings.qn"; }

    std::unique_ptr<QTemporaryDir> m_folder;
};

void SettingsFilesTest::init()
{
    m_folder = std::make_unique<QTemporaryDir>();
    QVERIFY(QDir(m_folder->path()).mkdir("user"));
    writeDefaults(3);
}

void SettingsFilesTest::writeDefaults(int tracks)
{
    writeTextFile(m_folder->filePath("DefaultSettings.qn"),
                  QString("<Quintarion releaseVersion='7'><Options numUndoSteps='20'/><AmbitusDataTable current='Alto'>"
                          "<AmbitusData name='Alto' readOnly='true' isDefault='true' numTracks='%1'/>"
                          "<CategoryOrder a='Voices'/></AmbitusDataTable></Quintarion>")
                      .arg(tracks));
}

void SettingsFilesTest::keepsChangesAndFollowsNewDefaults()
{
    {
        Run first(*m_folder);
        QVERIFY(first.problems.isEmpty() && !first.files.userSettingsLoaded());
        // Without a user file the defaults are read once only.
        QCOMPARE(first.ranges.categoryOrder().size(), std::size_t(1));
        QCOMPARE(first.options.numUndoSteps, 20);
        QVERIFY(first.files.saveUserSettings(false));
    }
    writeDefaults(4);
    std::string tag;
    {
        Run second(*m_folder);
        QVERIFY(second.files.userSettingsLoaded());
        QCOMPARE(second.ranges.current()->numTracks, 4);
        second.options.numUndoSteps = 77;
        Options::AmbitusData edited = *second.ranges.current();
        edited.numTracks = 9;
        QVERIFY(second.ranges.storeEditedCurrent(edited));
        tag = second.profile.tag;
        QVERIFY(!tag.empty());
        QVERIFY(second.files.saveUserSettings(false));
    }
    writeDefaults(5);
    Run third(*m_folder);
    QCOMPARE(third.options.numUndoSteps, 77);
    QCOMPARE(third.ranges.currentName(), std::string("Alto1"));
    QCOMPARE(third.ranges.current()->numTracks, 9);
    QCOMPARE(third.ranges.find("Alto")->numTracks, 5);
    QCOMPARE(third.profile.tag, tag);
}

void SettingsFilesTest::keepsUnreadableFile_data()
{
    QTest::addColumn<QByteArray>("bytes");
    QTest::newRow("empty") << QByteArray();
    QTest::newRow("zeros") << QByteArray(2000, '\0');
    QTest::newRow("no XML") << QByteArray("hello");
    QTest::newRow("cut") << QByteArray("<Quintarion releaseVersion=\"7\"><Options numUndoSteps=\"5\"/><Am");
    QTest::newRow("newer") << QByteArray("<Quintarion releaseVersion=\"8\"><Options numUndoSteps=\"5\"/></Quintarion>");
    QTest::newRow("foreign") << QByteArray("<Html/>");
}

void SettingsFilesTest::keepsUnreadableFile()
{
    QFETCH(QByteArray, bytes);
    writeBytes(userFile(), bytes);
    writeBytes(userFile() + ".bad", "older");
    Run run(*m_folder);
    QCOMPARE(run.problems.size(), 1);
    QVERIFY(run.problems[0].contains("UserSettings.qn.bad2"));
    QCOMPARE(run.options.numUndoSteps, 20);
    QCOMPARE(bytesOf(userFile()), bytes);

    QVERIFY(run.files.saveUserSettings(false));
    QVERIFY(run.files.saveUserSettings(false));
    QCOMPARE(bytesOf(userFile() + ".bad2"), bytes);
    QCOMPARE(bytesOf(userFile() + ".bad"), QByteArray("older"));
    QVERIFY(!QFile::exists(userFile() + ".bad3"));
    QVERIFY(Run(*m_folder).files.userSettingsLoaded());
}

void SettingsFilesTest::reportsFailedSave()
{
    Run run(*m_folder);
    // A folder in the file's place can't be replaced, whoever runs the test.
    QVERIFY(QDir().mkpath(userFile() + "/x"));
    QVERIFY(!run.files.saveUserSettings(false));
    QCOMPARE(run.problems.size(), 1);
}

/// Each writes the whole file; the later one must not drop what the earlier one has stored.
void SettingsFilesTest::programsThatEndTogetherKeepAllSchemas()
{
    const auto store = [](Run &run, const char *name, int tracks, bool overwrite = true) {
        std::string storedName = name;
        Options::AmbitusData schema;
        schema.numTracks = tracks;
        QVERIFY(run.ranges.storeSchema(storedName, schema, overwrite));
    };
    {
        Run before(*m_folder);
        for (const char *name : {"Deleted", "Deleted by first", "Changed", "Both"})
            store(before, name, 1);
        QVERIFY(before.files.saveUserSettings(false));
    }
    Run first(*m_folder);
    Run second(*m_folder);
    store(first, "First", 2);
    store(first, "Changed", 2);
    store(first, "Both", 2);
    QVERIFY(first.ranges.setCurrent("Deleted by first") && first.ranges.removeCurrent(false));
    QVERIFY(first.files.saveUserSettings(false));
    store(second, "Second", 3);
    store(second, "Both", 3);
    QVERIFY(second.ranges.setCurrent("Deleted") && second.ranges.removeCurrent(false));
    // Saving again changes nothing.
    QVERIFY(second.files.saveUserSettings(false) && second.files.saveUserSettings(false));

    Run next(*m_folder);
    std::map<std::string, int> tracks;
    for (const auto &[name, schema] : next.ranges.schemas())
        tracks[name] = schema.numTracks;
    const std::map<std::string, int> expected{{"Alto", 3},    {"Both", 3},  {"Both 2", 2},
                                              {"Changed", 2}, {"First", 2}, {"Second", 3}};
    QVERIFY2(tracks == expected, qPrintable(QString::number(tracks.size())));
    QVERIFY(!QFile::exists(userFile() + ".lock"));

    // A newer release has ended meanwhile: its file stays.
    writeBytes(userFile(), "<Quintarion releaseVersion=\"99\"/>");
    QVERIFY(next.files.saveUserSettings(false));
    QVERIFY(QFile::exists(userFile() + ".bad"));
}

void SettingsFilesTest::programsThatEndTogetherKeepAllOptions_data()
{
    QTest::addColumn<bool>("hasFile");
    QTest::newRow("first start of all") << false;
    QTest::newRow("later") << true;
}

/// The last one to end takes nothing back that the other has changed.
void SettingsFilesTest::programsThatEndTogetherKeepAllOptions()
{
    QFETCH(bool, hasFile);
    if (hasFile)
        QVERIFY(Run(*m_folder).files.saveUserSettings(false));
    Run first(*m_folder);
    Run second(*m_folder);
    first.options.numUndoSteps = 33;
    first.options.windowLayout.tilingMode = 1;
    first.options.windowLayout.windowVisibility.toggle(Options::WindowVisibility::Piano);
    first.ranges.setVisible("Alto", false);
    first.options.loopSelection = !first.options.loopSelection;
    QVERIFY(first.files.saveUserSettings(false));
    second.options.windowLayout.splitPaneIndex = 5;
    second.options.windowLayout.windowVisibility.toggle(Options::WindowVisibility::StatusBar);
    const std::uint32_t visible =
        first.options.windowLayout.windowVisibility.bits() ^ Options::WindowVisibility::StatusBar;
    second.options.loopSelection = !second.options.loopSelection;
    QVERIFY(second.files.saveUserSettings(false));
    // Both were changed again: the last change counts.
    second.options.loopSelection = !second.options.loopSelection;
    QVERIFY(second.files.saveUserSettings(false));
    QVERIFY(first.files.saveUserSettings(false));

    const Run next(*m_folder);
    QCOMPARE(next.options.numUndoSteps, 33);
    QCOMPARE(next.options.windowLayout.tilingMode, 1);
    QCOMPARE(next.options.windowLayout.splitPaneIndex, 5);
    QCOMPARE(next.options.windowLayout.windowVisibility.bits(), visible);
    QVERIFY(next.ranges.isHidden("Alto"));
    QCOMPARE(next.options.loopSelection, second.options.loopSelection);
}

void SettingsFilesTest::safeModeChangesNothingForGood()
{
    {
        Run run(*m_folder);
        run.options.reopenLastSession = true;
        run.options.enableLevelMeter = true;
        run.options.autoCheckUpdates = false;
        run.options.windowLayout.fullScreen = true;
        QVERIFY(run.files.saveUserSettings(false));
    }
    {
        Run safe(*m_folder, true);
        QVERIFY(!safe.options.reopenLastSession && !safe.options.enableLevelMeter);
        safe.options.windowLayout.fullScreen = false;
        safe.options.autoStartRecording = true; // by the user
        safe.options.numUndoSteps = 33;
        QVERIFY(safe.files.saveUserSettings(true));
    }
    Run run(*m_folder);
    QVERIFY(run.options.reopenLastSession && run.options.enableLevelMeter && run.options.windowLayout.fullScreen);
    QVERIFY(!run.options.autoCheckUpdates);
    QVERIFY(run.options.autoStartRecording);
    QCOMPARE(run.options.numUndoSteps, 33);
}

void SettingsFilesTest::damagedDefaultsDoNotStopTheProgram()
{
    writeBytes(m_folder->filePath("DefaultSettings.qn"), "<Quint");
    Run run(*m_folder);
    QCOMPARE(run.problems.size(), 1);
    QVERIFY(run.files.saveUserSettings(false));
}

QTEST_MAIN(SettingsFilesTest)
#include "SettingsFilesTest.moc"
