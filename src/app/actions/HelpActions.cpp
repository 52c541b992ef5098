// Help and language.

#include "actions/Actions.h"
#include "application/CSorvaneGraphApp.h"
#include "application/Version.h"
#include "commands/CommandIds.h"
#include "dialogs/Messages.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/MainWindow.h"

void Actions::bindHelp(CommandBindings &commands)
{
    commands.bind(ID_TOGGLE_LANGUAGE, [](MainWindow &) { CSorvaneGraphApp::instance()->OnToggleLanguage(); });
    commands.bind(ID_HELP_RELOAD_TRANSLATION, [](MainWindow &) {
        CSorvaneGraphApp::instance()->reloadLanguage();
        showMessage(QMessageBox::Information, kProductTitle,
                    QCoreApplication::translate("MainWindow", "Current translation was reloaded."));
    });
    commands.bind(ID_HELP_OPENSAMPLEFILES, [](MainWindow &) { CSorvaneGraphApp::instance()->openSampleFiles(); });
}
