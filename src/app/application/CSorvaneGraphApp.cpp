/*
 * Starts the program, runs its application object and ends it. The constructor sets up paths and
 * the log; initInstance then brings up the engine, language, settings and fonts in an order that
 * later steps depend on. Afterwards the object passes calls from the engine and the log on to the
 * main window, when there is one. Several ways lead out: a normal end saves the settings, while a
 * logout, a termination signal or a quit with the window still open also stores the session and
 * suppresses messages.
 */
#include "application/CSorvaneGraphApp.h"

#include "application/ApplicationWindow.h"
#include "application/CommandLine.h"
#include "application/DesktopOpener.h"
#include "application/TerminationSignals.h"
#include "core/AppEngine.h"
#include "devices/DeviceOptionsManager.h"
#include "devices/SoundFont.h"
#include "dialogs/FileProgressDialog.h"
#include "dialogs/HelpPages.h"
#include "dialogs/Messages.h"
#include "filemanager/FileManagerCreator.h"
#include "foundation/Files.h"
#include "foundation/Paths.h"
#include "foundation/Version.h"
#include "hostwindow/OpenGLChildWindow.h"
#include "media/FFmpegProcessConverter.h"
#include "media/MediaProbe.h"
#include "midi/FSMidiOutDevice.h"
#include "options/SorvaneGraphOptions.h"
#include "ranges/FrameRange.h"
#include "ranges/TimeRange.h"
#include "scales/AxisPainter.h"
#include "schemas/SettingsSchema.h"
#include "synthesis/SampleFiles.h"
#include "system/Platform.h"
#include "system/SystemInfo.h"
#include "texts/LanguageManager.h"

#include <QDir>
#include <QFileInfo>
#include <QFontDatabase>
#include <QIcon>
#include <QSessionManager>
#include <QSettings>
#include <QSurfaceFormat>
#include <QThreadPool>
#include <QTimer>

#include <sndfile.h>

#include <clocale>
#include <cstdio>
#include <cstdlib>

namespace
{
constexpr char kSampleFolder[] = "Sample_Files";
constexpr int kQuitAgainMs = 200;

// The default format applies to OpenGL surfaces created afterwards, so this must run before the
// first view exists. The sample count is a request; the driver may give fewer.
void setSurfaceFormat()
{
    constexpr int kSamples = 16;
    QSurfaceFormat format;
    format.setVersion(3, 3);
    format.setProfile(QSurfaceFormat::CoreProfile);
    format.setSamples(kSamples);
    QSurfaceFormat::setDefaultFormat(format);
}

/// What travels through queued signals.
void registerSignalTypes()
{
    qRegisterMetaType<FrameRange>("FrameRange");
    qRegisterMetaType<TimeRange>("TimeRange");
    qRegisterMetaType<qint64>("int64");
}

// Sets the permissions anew instead of only clearing the write bits. Files directly in the folder
// are changed, subfolders are not entered.
void removeWritePermission(const QString &folder)
{
    constexpr QFile::Permissions kReadOnly = QFile::ReadOwner | QFile::ReadUser | QFile::ReadGroup | QFile::ReadOther;
    for (const QFileInfo &file : QDir(folder).entryInfoList(QDir::Files)) {
        if (file.isWritable())
            QFile::setPermissions(file.absoluteFilePath(), kReadOnly);
    }
}
} // namespace

// The start directory is read in the initialiser list, before the body moves the working directory
// to the home folder; relative paths of the command line need the former. applicationDirPath needs
// the QApplication base, which is built first.
CSorvaneGraphApp::CSorvaneGraphApp(int &argc, char **argv)
    : QApplication(argc, argv)
    , m_startDirectory(QDir::currentPath())
    , m_applicationFolder(applicationDirPath().toStdString())
{
    // Registers the compiled-in resources, without which paths that begin with ":/" may not be
    // found, such as the icon's below.
    Q_INIT_RESOURCE(resources);
    setWindowIcon(QIcon(":/res/tessaline-video.png"));
    setApplicationName(kProductTitle);
    setOrganizationName(kOrganisationName);
    setApplicationVersion(kProgramVersion);
    // Where a folder is typed that begins at no root, and where file dialogs begin.
    QDir::setCurrent(QDir::homePath());
    m_dataFolder = dataFolderPath();
    new DesktopOpener(this);
    // The signal is emitted on the playback thread and this object lives on the GUI thread, so the
    // automatic connection queues the call and the slot runs on the GUI thread.
    connect(this, &CSorvaneGraphApp::playerThreadEnded, this, &CSorvaneGraphApp::onPlayerThreadEnded);
    openLog();
}

// The logger is told to forget this object, so that no later message reaches it once it is
// destroyed.
CSorvaneGraphApp::~CSorvaneGraphApp()
{
    Logger::setAppBase(nullptr);
}

void CSorvaneGraphApp::openLog()
{
    // Spaces are taken out of the title for the file name, so a title "A B" would give "AB.log".
    // The data folder must be known by now.
    const QString path = m_dataFolder + QString(kProductTitle).remove(' ') + ".log";
    // The log of a crashed run is wanted for its report.
    const bool rewrite = !CommandLine::hasWord("--crash");
    Logger::instance().open(path.toUtf8().constData(), Logger::Message, rewrite);
    Logger::setAppBase(this);

    logPrintf(Logger::Message, "running %s %s", kProductTitle, kProgramVersion);
    logPrintf(Logger::Message, "Current dir: %s", m_applicationFolder.c_str());
    logMessage("### Command Line Arguments: ###");
    const QStringList words = arguments();
    logPrintf(Logger::Message, "argc: %i", words.size());
    for (int i = 0; i < words.size(); ++i)
        logPrintf(Logger::Message, "%i: %s", i, words[i].toUtf8().constData());
}

int CSorvaneGraphApp::initInstance(const CommandLine &commandLine)
{
    std::setlocale(LC_ALL, "");
    // Files and logs have a decimal point in every country; numberText() writes for users.
    std::setlocale(LC_NUMERIC, "C");
    registerSignalTypes();
    // Ends here, before the surface format, the engine and the settings are touched; the caller
    // gets the exit code instead of 1.
    if (commandLine.installSamples) {
        writeSampleFiles((m_dataFolder + kSampleFolder).toStdString(), true);
        logPrintf(Logger::Message, "exit 5 %i", kSamplesInstalled);
        return kSamplesInstalled;
    }
    if (!commandLine.legacyProfile)
        setSurfaceFormat();
    m_recordsAtStart = commandLine.record;
    FileManagerCreator::install();
    // The settings open the MIDI devices.
    const QString soundFont = m_dataFolder + "SoundFont/" + FSMidiOutDevice::getSoundFontFileName();
    logMessage(QString("Using local soundfont path '%1'").arg(soundFont));
    soundFontPath = soundFont;
    // The sound font path above has to be set before this call, which loads the settings.
    initEngineAndSettings(commandLine.safeMode);
    for (const char *font : {"TessalineMusic.ttf", "DoulosSILR.ttf", "TessalineAccidentals.ttf"})
        QFontDatabase::addApplicationFont(findResourceFile(font));

    AppEngine &engine = *AppEngine::instance();
    engine.initialize();
    engine.startInputMonitoring();
    engine.stop(true, true);
    // Connected only now, when the engine and settings that these handlers store are in place.
    connect(this, &QGuiApplication::commitDataRequest, this, &CSorvaneGraphApp::onLogout);
    connect(this, &QCoreApplication::aboutToQuit, this, &CSorvaneGraphApp::keepUnsavedTakes);
    new TerminationSignals([this] { exitAtOnce(); }, this);
    logMessage("completed initialization");
    return 1;
}

// The language comes before the settings, since loading them needs its locale and the translator
// for user content. Safe mode skips the stored language, the background search for devices and the
// system information.
void CSorvaneGraphApp::initEngineAndSettings(bool safeMode)
{
    AppEngine &engine = *AppEngine::instance();
    engine.createImplementation(false);
    engine.setMainApp(this);
    engine.setCacheFolder(m_dataFolder);

    m_languageManager = new LanguageManager(this);
    if (safeMode) {
        constexpr char kNotice[] = "Starting in Safe Mode.";
        logMessage(kNotice);
        std::puts(kNotice);
        engine.getOptions().setSafeMode(true);
    } else {
        m_languageManager->readSettings();
    }
    // Neither settings nor main window exist yet, so this first call only reaches the texts, the
    // devices and the note names.
    applyLanguage(false);

    const auto showProblem = [](const QString &title, const QString &text) {
        showMessage(QMessageBox::Warning, title, text);
    };
    m_settings =
        std::make_unique<ApplicationSettings>(engine, m_texts.userContentTranslator(), m_dataFolder, showProblem);
    engine.searchDevicesInBackground(!safeMode);
    m_settings->loadSettingsFiles(m_languageManager->locale(), m_languageManager->isGerman());

    if (safeMode) {
        logMessage("skipping log sysinfo");
        return;
    }
    SystemInfo::instance().logSystemInfo();
    // The start need not wait until ffmpeg has answered.
    QThreadPool::globalInstance()->start([] {
        logMessage(QString("\nlibsndfile version: %1\n%2\n%3")
                       .arg(sf_version_string(), ffmpegLibraryVersions(), FFmpegProcessConverter::versionText()));
    });
}

// After an accepted logout, messages are silenced first, so that a problem while saving can't hold
// up the session's end with a dialog.
void CSorvaneGraphApp::exitInstance()
{
    if (m_sessionEnds)
        silenceMessages();
    saveUserSettings();
}

// Silence comes first, then the open files, then the settings. Without a main window only the
// settings are saved.
void CSorvaneGraphApp::exitAtOnce()
{
    silenceMessages();
    if (m_mainWindow)
        m_mainWindow->storeSession();
    exitInstance();
}

void CSorvaneGraphApp::onLogout(QSessionManager &session)
{
    // The toolkit closes all windows, dialogs first, and the main window may ask to save. Long work and the questions
    // of an end that has begun are not cut short: the user logs out again afterwards.
    const bool mayClose = !FileProgressDialog::isWorking() && (!m_mainWindow || m_mainWindow->isSessionOpen());
    setFallbackSessionManagementEnabled(mayClose);
    if (!mayClose && session.allowsInteraction())
        session.cancel();
    // What comes after the windows must not hold it up.
    m_sessionEnds = mayClose;
}

// Runs whenever the event loop is about to end. After a normal close the window is gone and
// nothing happens here; only a quit that left the window open goes on.
void CSorvaneGraphApp::keepUnsavedTakes()
{
    if (!m_mainWindow || m_mainWindow->isClosed())
        return;
    // The desktop waits for no answer. Recordings would be deleted with their documents; the next start recovers them.
    exitAtOnce();
    // Ends the process without running destructors, so the documents are not destroyed and don't
    // take their recordings with them. Anything to be kept must be stored before this line.
    std::_Exit(0);
}

// The settings are applied first, as the window then reads its menu, toolbars and full screen
// state from them. Toolbars are rebuilt only when the schema includes them, by themselves or as
// part of all user settings.
void CSorvaneGraphApp::applySettingsSchema(const SettingsSchema &schema)
{
    const bool hasAll = schema.isIncluded(SettingsSchema::AllUserSettings);
    const bool hasToolbars = hasAll || schema.isIncluded(SettingsSchema::Toolbars);
    m_settings->applySettingsSchema(schema);
    if (!m_mainWindow)
        return;
    m_mainWindow->updateProfileMenu();
    if (hasToolbars)
        m_mainWindow->createToolBars();
    m_mainWindow->applyFullScreen();
}

// Does nothing further when the translations report no change. Otherwise the order matters: the
// string table is reloaded before the devices, axes and settings take their texts again.
void CSorvaneGraphApp::applyLanguage(bool force)
{
    if (!m_languageManager->loadTranslations(force))
        return;
    // Open windows would write their numbers as before.
    for (QWidget *window : topLevelWidgets())
        window->setLocale(QLocale());
    // Devices may still be searched for in the background, so that has to finish before their
    // texts are replaced.
    AppEngine::instance()->waitForDevices();
    m_texts.reload();
    AppEngine::instance()->getDeviceOptionsManager().retranslateDevices();
    AxisPainter::reloadAxisTexts(true);
    if (m_settings)
        m_settings->retranslate(m_languageManager->locale());
    // Texts that are only read again leave the chosen notation.
    if (!force)
        AppEngine::instance()->setLanguageNoteNames(m_languageManager->isGerman());
}

// English changes to German; any other language changes to English.
void CSorvaneGraphApp::OnToggleLanguage()
{
    const bool english = m_languageManager->locale().language() == QLocale::English;
    chooseLanguage(english ? LanguageManager::German : LanguageManager::English);
}

// The user settings are saved while the old language is still in force. The choice is written at
// once, so the next start reads it, and views are laid out again because texts change their
// widths.
void CSorvaneGraphApp::chooseLanguage(int language)
{
    saveUserSettings();
    m_languageManager->setLanguage(language);
    m_languageManager->writeSettings();
    applyLanguage(false);
    invalidateViewLayouts("toggling language", __FILE__, __LINE__);
}

void CSorvaneGraphApp::reloadLanguage()
{
    saveUserSettings();
    applyLanguage(true);
    invalidateViewLayouts("toggling language", __FILE__, __LINE__);
}

bool CSorvaneGraphApp::showHelpTopic(const QString &page)
{
    return showHelpPage(page);
}

void CSorvaneGraphApp::openSampleFiles()
{
    const QString target = m_dataFolder + kSampleFolder;
    setOverrideCursor(Qt::WaitCursor);
    // Lets the wait cursor appear, but holds back clicks and keys, so the command can't be started
    // a second time from here.
    processEvents(QEventLoop::ExcludeUserInputEvents);
    // An installation may bring more of them.
    const QString source = absolutePath(findResourceFile("Sample Files/"));
    // A missing source folder is no error, since the files written below don't depend on it. A
    // failed copy is logged and the rest still runs.
    if (QFileInfo::exists(source) && !copyFolder(source, target, false))
        logError("The sample files could not be copied to " + target);
    writeSampleFiles(target.toStdString(), false);
    // Comes after both the copy and the writing, which need to write into the folder.
    removeWritePermission(target);
    restoreOverrideCursor();
    if (m_mainWindow)
        m_mainWindow->showOpenDialog(target);
}

// Only stores the choice. The default QSettings finds its place by the organisation and
// application names set in the constructor.
void CSorvaneGraphApp::setUseAngle(bool on)
{
    QSettings().setValue("useANGLE", on);
}

// Settings files are not opened as documents. The suffix is compared in lower case, so
// "UserSettings.QN" is refused as well. The answer is also false while there is no main window.
bool CSorvaneGraphApp::OpenDocumentFile(const QString &fileName)
{
    const QString suffix = QFileInfo(fileName).suffix().toLower();
    if (suffix == "qn" || suffix == "qni")
        return false;
    return m_mainWindow && m_mainWindow->openDocument(fileName);
}

// The reason and the source position are accepted for the interface and not used here.
void CSorvaneGraphApp::invalidateViewLayouts(const char *, const char *, int)
{
    if (m_mainWindow)
        m_mainWindow->invalidateViewLayouts();
}

void CSorvaneGraphApp::newDocument()
{
    if (m_mainWindow)
        m_mainWindow->newDocument();
}

void CSorvaneGraphApp::onPlayerThreadEnded(int exitCode)
{
    AppEngine::instance()->handlePlaybackEvent(exitCode);
}

void CSorvaneGraphApp::updateProfileMenu()
{
    if (m_mainWindow)
        m_mainWindow->updateProfileMenu();
}

void CSorvaneGraphApp::storeAuxWindowLayout(Options::AuxWindowLayout &layout)
{
    if (m_mainWindow)
        m_mainWindow->storeAuxWindowLayout(layout);
}

void CSorvaneGraphApp::applyAuxWindowLayout(const Options::AuxWindowLayout &layout)
{
    if (m_mainWindow)
        m_mainWindow->applyAuxWindowLayout(layout);
}

// The position is relative to the widget and is turned into screen coordinates. Without a main
// window the widget isn't touched and the answer is false.
bool CSorvaneGraphApp::showContextMenu(int menuType, const QPoint &position, QWidget *widget, bool withDelete, double)
{
    return m_mainWindow && m_mainWindow->popUpContextMenu(menuType, widget->mapToGlobal(position), withDelete);
}

bool CSorvaneGraphApp::showContextMenu(int menuType, const QPoint &position, OpenGLChildWindow *view, bool withDelete,
                                       double)
{
    return m_mainWindow && m_mainWindow->popUpContextMenu(menuType, view->mapToGlobal(position), withDelete);
}

void CSorvaneGraphApp::setContinuousRedraw(bool on)
{
    if (m_mainWindow)
        m_mainWindow->setContinuousRedraw(on);
}

std::string CSorvaneGraphApp::loadString(int id)
{
    std::string text;
    m_texts.getString(static_cast<StringTable::StringID>(id), text);
    return text;
}

void CSorvaneGraphApp::showApplicationMessage(const std::string &text, int)
{
    showMessage(QMessageBox::Warning, tr("Application message"), QString::fromStdString(text));
}

bool CSorvaneGraphApp::event(QEvent *event)
{
    // The desktop ends the program without asking. All windows would be closed, which cancels what is being saved.
    if (event->type() == QEvent::Quit && FileProgressDialog::isWorking()) {
        // The quit is tried again until the work is done: with 500 ms of work left, the attempts
        // after about 200 and 400 ms are put off and the one after 600 ms goes through. Returning
        // true keeps Qt from closing the windows now.
        QTimer::singleShot(kQuitAgainMs, this, [this] { postEvent(this, new QEvent(QEvent::Quit)); });
        return true;
    }
    return QApplication::event(event);
}

// Catches std::exception and what derives from it, logs it and shows it to the user; the program
// then goes on with the next event. The event that failed is reported as not handled.
bool CSorvaneGraphApp::notify(QObject *receiver, QEvent *event)
{
    // An exception must not leave the event loop: the document would be lost with the program.
    try {
        return QApplication::notify(receiver, event);
    } catch (const std::exception &error) {
        logPrintf(Logger::Error, "Unhandled Exception: %s", error.what());
        showApplicationMessage(error.what(), 0);
    }
    return false;
}
