#include "dialogs/HelpPages.h"

#include "dialogs/Messages.h"
#include "system/Platform.h"
#include "widgets/RoundHelpButton.h"

#include <QCoreApplication>
#include <QDesktopServices>
#include <QDialog>
#include <QFileInfo>
#include <QMap>
#include <QUrl>

bool showHelpPage(const QString &page)
{
    const QString path = findResourceFile("webhelp/en/" + page.section('#', 0, 0));
    QUrl url = QUrl::fromLocalFile(path);
    url.setFragment(page.section('#', 1));
    if (QFileInfo::exists(path) && QDesktopServices::openUrl(url))
        return true;
    showMessage(QMessageBox::Warning, QCoreApplication::applicationName(),
                QCoreApplication::translate("MainWindow", "The help page could not be opened: %1").arg(page));
    return false;
}

void showHelpOf(const QWidget &dialog)
{
    static const QMap<QString, QString> pages = {
        {"ExportHotkeyDialog", "main_export_images.html#many-pictures-in-a-row"},
        {"ExportMidiFileDialog", "main_export_images.html#melodies-as-midi-files"},
        {"importProfileDialog", "main_profile-manager.html#the-profile-manager"},
        {"InsertSilenceDialog", "main_navigation.html#editing"},
        {"NormalizeDialog", "main_navigation.html#editing"},
        {"SetSelectionDialog", "main_navigation.html#selection"},
        {"SetWindowSizeDialog", "main_export_images.html#exporting-a-picture"},
        {"WelcomeDialogTSL", "main_analyzer_output.html"},
    };
    for (const QWidget *widget = &dialog; widget; widget = widget->parentWidget()) {
        auto *help = qobject_cast<const QDialog *>(widget) ? widget->findChild<RoundHelpButton *>() : nullptr;
        if (help) {
            help->click();
            return;
        }
        if (pages.contains(widget->objectName())) {
            showHelpPage(pages[widget->objectName()]);
            return;
        }
    }
    showHelpPage("index.html");
}
