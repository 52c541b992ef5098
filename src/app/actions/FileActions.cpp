#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "dialogs/Messages.h"
#include "document/DocumentCommands.h"
#include "document/OvertoneGraphView.h"
#include "exports/Screenshots.h"
#include "filemanager/RecordingDestination.h"
#include "mainwindow/CommandBindings.h"
#include "mainwindow/DocumentWindows.h"
#include "mainwindow/MainWindow.h"
#include "session/FileSession.h"
#include "texts/StringTable.h"

namespace
{
void showFileInfo(DocumentCommands &document)
{
    const FileSession &session = document.session();
    const StringTable &texts = *StringTable::instance();
    QString text;
    if (!session.getFileManager()->describeFile(StringTable::FileInformation, text, *session.getFrameNumberFormatter(),
                                                texts))
        text = texts.getString(StringTable::FileIsEmpty);
    // Before it is saved, a recording has only the name in its tab.
    text.replace("<b></b>", "<b>" + session.getDisplayName().toHtmlEscaped() + "</b>");
    PlainMessageBox box(QMessageBox::Information, texts.getString(StringTable::FileInfo), text);
    // A table, in which the names are escaped.
    box.setTextFormat(Qt::RichText);
    box.exec();
}
} // namespace

void Actions::bindFiles(CommandBindings &commands)
{
    commands.bind(ID_FILE_NEW, [](MainWindow &window) { window.newDocument(); });
    commands.bind(ID_FILE_OPEN, [](MainWindow &window) { window.documents().openFiles(); });
    commands.bind(
        ID_FILE_SAVE, [](DocumentCommands &document) { document.view().saveDocument(false, false); },
        [](DocumentCommands &document) { return document.view().hasUnsavedChanges(); });
    commands.bind(ID_FILE_SAVE_AS, [](DocumentCommands &document) { document.view().saveDocument(true, false); });
    commands.bind(
        ID_FILE_SAVEALL, [](MainWindow &window) { window.documents().saveAll(); },
        [](MainWindow &window) { return window.documents().anyUnsavedChanges(); });
    commands.bind(
        ID_FILE_CLOSE, [](MainWindow &window) { window.closeDocumentView(window.activeDocumentView()); },
        [](MainWindow &window) { return window.activeDocumentView() != nullptr; });
    commands.bind(ID_FILE_FILEINFO, showFileInfo);
    commands.bind(
        ID_FILE_SAVESCREENSHOT, [](MainWindow &window) { Screenshots::showExportDialog(window); },
        [](MainWindow &window) { return window.activeDocumentView() != nullptr; });
    commands.bind(ID_APP_EXIT, [](MainWindow &window) { window.close(); });
}
