#pragma once

#include "foundation/Logger.h"
#include "interfaces/MainApp.h"
#include "settings/ApplicationSettings.h"
#include "texts/StringTableQt.h"

#include <QApplication>

#include <memory>
#include <string>

class ApplicationWindow;
class LanguageManager;
class QSessionManager;
struct CommandLine;

/// The program's application object: its paths, language and settings, and the way back from the engine and the log
/// into the user interface. Callbacks that need the main window do nothing while there is none.
/// GUI thread, except emitPlayerThreadEnded.
class CSorvaneGraphApp : public QApplication, public MainApp, public Logger::AppBase
{
    Q_OBJECT

public:
    /// Exit code after the sample files were written.
    static constexpr int kSamplesInstalled = 231158;

    CSorvaneGraphApp(int &argc, char **argv);
    ~CSorvaneGraphApp() override;

    static CSorvaneGraphApp *instance() { return static_cast<CSorvaneGraphApp *>(QCoreApplication::instance()); }

    /// Engine, language, settings and fonts; answers 1 to go on, else the exit code.
    int initInstance(const CommandLine &commandLine);
    /// Stores the settings.
    void exitInstance();
    /// The same and the open files, without a word: the system ends the program.
    void exitAtOnce();

    /// Null when it goes.
    void setMainWindow(ApplicationWindow *window) { m_mainWindow = window; }
    ApplicationWindow *mainWindow() const { return m_mainWindow; }
    void setPositionalFiles(const QStringList &files) { m_positionalFiles = files; }
    const QStringList &positionalFiles() const { return m_positionalFiles; }
    /// Relative paths of the command line are taken against it.
    const QString &startDirectory() const { return m_startDirectory; }
    QString userSettingsPath() const { return m_dataFolder + "UserSettings.qn"; }
    /// Whether the command line asks for a recording at once.
    bool recordsAtStart() const { return m_recordsAtStart; }
    ApplicationSettings &settings() { return *m_settings; }

    bool saveUserSettings() { return m_settings && m_settings->saveUserSettings(); }
    void storeSettingsInSchema(SettingsSchema &schema) { m_settings->storeSettingsInSchema(schema); }
    void applySettingsSchema(const SettingsSchema &schema);

    /// By the user; takes effect at once. language: a LanguageManager::Language.
    void chooseLanguage(int language);
    /// Gives every text source the chosen language; force installs the translators again.
    void applyLanguage(bool force);
    /// Opens a page of the help in the system's browser; false when there is none or nothing could show it.
    bool showHelpTopic(const QString &page);
    /// Makes the user's copy of the sample files and offers it in the main window's open dialog.
    void openSampleFiles();
    void setUseAngle(bool on);

    void invalidateViewLayouts(const char *reason, const char *sourceFile, int line) override;
    void newDocument() override;
    void emitPlayerThreadEnded(int reason) override { emit playerThreadEnded(reason); }
    void recordingLimitReached() override {}
    void updateProfileMenu() override;
    void storeAuxWindowLayout(Options::AuxWindowLayout &layout) override;
    void applyAuxWindowLayout(const Options::AuxWindowLayout &layout) override;
    bool showContextMenu(int menuType, const QPoint &position, QWidget *widget, bool withDelete, double value) override;
    bool showContextMenu(int menuType, const QPoint &position, OpenGLChildWindow *view, bool withDelete,
                         double value) override;
    const std::string &executableFolder() const override { return m_applicationFolder; }
    void setContinuousRedraw(bool on) override;

    std::string loadString(int id) override;
    void showApplicationMessage(const std::string &text, int titleId) override;

    bool notify(QObject *receiver, QEvent *event) override;
    bool event(QEvent *event) override;

public slots:
    void OnToggleLanguage();
    void reloadLanguage();
    bool OpenDocumentFile(const QString &fileName);
    void onPlayerThreadEnded(int exitCode);

signals:
    /// Emitted on the playback thread.
    void playerThreadEnded(int exitCode);

private:
    void openLog();
    void initEngineAndSettings(bool safeMode);
    void onLogout(QSessionManager &session);
    void keepUnsavedTakes();

    QString m_startDirectory;
    std::string m_applicationFolder;
    QString m_dataFolder;
    QStringList m_positionalFiles;
    StringTableQt m_texts;
    LanguageManager *m_languageManager = nullptr; ///< child of this object
    std::unique_ptr<ApplicationSettings> m_settings;
    ApplicationWindow *m_mainWindow = nullptr;
    bool m_recordsAtStart = false;
    bool m_sessionEnds = false; ///< of the desktop
};
