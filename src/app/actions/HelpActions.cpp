// Help and language.

#include "actions/Actions.h"
#include "application/CSorvaneGraphApp.h"
#include "commands/CommandIds.h"
#include "dialogs/CAboutDlg.h"
#include "dialogs/Messages.h"
#include "dialogs/WelcomeDialogTSL.h"
#include "foundation/Logger.h"
#include "foundation/Version.h"
#include "hostwindow/CursorManager.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"
#include "online/OnlineSettings.h"
#include "online/SendSupportRequestDialog.h"
#include "online/UpdateCheck.h"
#include "schemas/SchemaManager.h"
#include "schemas/SettingsSchema.h"

#include <QDesktopServices>

namespace
{
void sendSupportRequest(MainWindow &window)
{
    logMessage("Sending support request...");
    CSorvaneGraphApp::instance()->saveUserSettings();
    flushLog();
    SendSupportRequestDialog(&window).exec();
}

CommandBindings::WindowAction showPage(const char *page)
{
    return [page](MainWindow &) { CSorvaneGraphApp::instance()->showHelpTopic(page); };
}

void selectWindowLayout(MainWindow &window)
{
    WelcomeDialogTSL dialog(&window);
    QObject::connect(&dialog, &WelcomeDialogTSL::layoutChosen, &window, [](const QString &name) {
        if (const SettingsSchema *layout = settingsSchemas().find(name.toStdString()))
            CSorvaneGraphApp::instance()->applySettingsSchema(*layout);
    });
    dialog.exec();
}
} // namespace

void Actions::bindHelp(CommandBindings &commands)
{
    commands.bind(ID_HELP_FINDER, showPage("index.html"));
    commands.bind(ID_HELP_SHOW_QUICKSTART, showPage("main_quickstart.html"));
    commands.bind(ID_HELP_SHOW_WELCOME_DIALOG, selectWindowLayout);
    commands.bind(ID_APP_ABOUT, [](MainWindow &window) {
        CursorManager::setCursor(CursorManager::Normal);
        CAboutDlg(&window).exec();
    });
    // Services without a configured server are not offered.
    commands.bind(ID_HELP_SENDSUPPORTREQUEST, sendSupportRequest,
                  [](MainWindow &) { return !OnlineSettings::current().supportServer.isEmpty(); });
    commands.bind(
        ID_HELP_SUPPORT_WEBSITE,
        [](MainWindow &) { QDesktopServices::openUrl(OnlineSettings::current().supportWebsite); },
        [](MainWindow &) { return !OnlineSettings::current().supportWebsite.isEmpty(); });
    commands.bind(
        ID_HELP_CHECKFORNEWVERSION, [](MainWindow &window) { UpdateCheck::run(window); },
        [](MainWindow &) { return UpdateCheck::isConfigured(); });
    commands.bind(ID_TOGGLE_LANGUAGE, [](MainWindow &) { CSorvaneGraphApp::instance()->OnToggleLanguage(); });
    commands.bind(ID_HELP_RELOAD_TRANSLATION, [](MainWindow &) {
        CSorvaneGraphApp::instance()->reloadLanguage();
        showMessage(QMessageBox::Information, kProductTitle,
                    QCoreApplication::translate("MainWindow", "Current translation was reloaded."));
    });
    commands.bind(ID_HELP_OPENSAMPLEFILES, [](MainWindow &) { CSorvaneGraphApp::instance()->openSampleFiles(); });
}
