#include "document/DocumentCommands.h"

#include "blocks/CommandHistory.h"
#include "core/AppEngine.h"
#include "dialogs/InsertSilenceDialog.h"
#include "dialogs/NormalizeDialog.h"
#include "document/OvertoneGraphView.h"
#include "filemanager/RecordingDestination.h"
#include "foundation/Logger.h"
#include "interfaces/FileSessionManager.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "texts/StringTable.h"
#include "timeruler/TimeRulerModel.h"

#include <QAction>
#include <QCoreApplication>
#include <QMessageBox>

// Files, editing, transport and zoom. The rest is in DocumentViewCommands.cpp and DocumentSliderCommands.cpp.

DocumentCommands::DocumentCommands(OvertoneGraphView &view)
    : m_view(view)
{
}

FileSession &DocumentCommands::session() const
{
    return *m_view.session();
}

AppEngine &DocumentCommands::engine() const
{
    return *session().getAppEngine();
}

Options::SorvaneGraphOptions &DocumentCommands::options() const
{
    return *session().getOptions();
}

SliderData &DocumentCommands::sliders() const
{
    return *session().getSliderData();
}

bool DocumentCommands::hasSelection() const
{
    return !session().getTimeRulerModel()->selection.isEmpty();
}

void DocumentCommands::guarded(const std::function<void()> &command) const
{
    try {
        command();
    } catch (const std::exception &error) {
        logPrintf(Logger::Error, "%s", error.what());
        QMessageBox box(QMessageBox::Warning, QCoreApplication::translate("OvertoneGraphView", "Error"),
                        QString::fromUtf8(error.what()), QMessageBox::Ok, FileSessionManager::mainWindowWidget());
        box.setTextFormat(Qt::PlainText);
        box.exec();
    }
}

// File

void DocumentCommands::OnFileInfo()
{
    const StringTable &texts = *StringTable::instance();
    QString text;
    if (!session().getFileManager()->describeFile(StringTable::FileInformation, text,
                                                  *session().getFrameNumberFormatter(), texts))
        text = texts.getString(StringTable::FileIsEmpty);
    QMessageBox box(QMessageBox::Information, texts.getString(StringTable::FileInfo), text, QMessageBox::Ok,
                    FileSessionManager::mainWindowWidget());
    // A table, in which the names are escaped.
    box.setTextFormat(Qt::RichText);
    box.exec();
}

void DocumentCommands::OnUpdateFileInfo(QAction *) {}

// Edit

void DocumentCommands::OnEditUndo()
{
    guarded([this] { m_view.DoUndo(1); });
}

void DocumentCommands::OnUpdateEditUndo(QAction *action)
{
    action->setEnabled(session().getCommandHistory()->canUndo());
}

void DocumentCommands::OnEditRedo()
{
    guarded([this] { m_view.DoRedo(1); });
}

void DocumentCommands::OnUpdateEditRedo(QAction *action)
{
    action->setEnabled(session().getCommandHistory()->canRedo());
}

void DocumentCommands::OnEditCut()
{
    guarded([this] { engine().cut(); });
}

void DocumentCommands::OnUpdateEditCut(QAction *action)
{
    action->setEnabled(hasSelection());
}

void DocumentCommands::OnEditCopy()
{
    guarded([this] { engine().copy(); });
}

void DocumentCommands::OnUpdateEditCopy(QAction *action)
{
    action->setEnabled(hasSelection());
}

void DocumentCommands::OnEditPaste()
{
    guarded([this] { engine().paste(); });
}

void DocumentCommands::OnUpdateEditPaste(QAction *action)
{
    action->setEnabled(engine().canPaste());
}

void DocumentCommands::OnEditDelete()
{
    guarded([this] { session().deleteSelection(); });
}

void DocumentCommands::OnUpdateEditDelete(QAction *) {}

void DocumentCommands::OnEditCrop()
{
    guarded([this] { session().cropToSelection(); });
}

void DocumentCommands::OnUpdateEditCrop(QAction *action)
{
    action->setEnabled(hasSelection());
}

void DocumentCommands::OnEditReplaceWithSilence()
{
    guarded([this] { session().silenceSelection(); });
}

void DocumentCommands::OnUpdateEditReplaceWithSilence(QAction *action)
{
    action->setEnabled(hasSelection());
}

void DocumentCommands::OnEditSelectAll()
{
    engine().selectAll();
}

void DocumentCommands::OnUpdateEditSelectAll(QAction *) {}

void DocumentCommands::OnEditSelectVisibleRange()
{
    engine().selectVisibleRange();
}

void DocumentCommands::OnEditResetSelection()
{
    engine().resetSelection(true);
}

void DocumentCommands::OnEditLockSelection()
{
    options().lockSelection2 = !options().lockSelection2;
}

void DocumentCommands::OnUpdateEditLockSelection(QAction *action)
{
    action->setChecked(options().lockSelection2);
}

void DocumentCommands::OnEditFadeIn()
{
    guarded([this] { session().fadeSelection(true); });
}

void DocumentCommands::OnEditFadeOut()
{
    guarded([this] { session().fadeSelection(false); });
}

void DocumentCommands::OnEditNormalize()
{
    guarded([this] {
        NormalizeDialog dialog(&session(), FileSessionManager::mainWindowWidget());
        if (!dialog.editRange().isEmpty() && dialog.exec() == QDialog::Accepted)
            session().normalize(static_cast<float>(dialog.targetLevel()));
    });
}

void DocumentCommands::OnUpdateEditNormalize(QAction *action)
{
    action->setEnabled(session().getFileManager()->getNumFrames() > 0);
}

void DocumentCommands::OnEditInsertSilence()
{
    guarded([this] { InsertSilenceDialog(&session(), FileSessionManager::mainWindowWidget()).exec(); });
}

void DocumentCommands::OnEditReinsertSilence()
{
    guarded([this] { session().insertSilence(options().insertSilenceLength); });
}

// Zoom

void DocumentCommands::OnZoomToSelection()
{
    engine().zoomToSelection();
}

void DocumentCommands::OnZoomOutFully()
{
    engine().zoomOutFully();
}

void DocumentCommands::OnCenterOnReticule()
{
    engine().centerOnReticule();
}

// Transport

void DocumentCommands::OnTransportPlay()
{
    engine().play(true);
}

void DocumentCommands::OnTransportStop()
{
    engine().stop(true, true);
}

void DocumentCommands::OnTransportRecord()
{
    engine().record();
}

void DocumentCommands::OnTransportRewindToStart()
{
    engine().rewindToStart(false);
}

void DocumentCommands::OnTransportForwardToEnd()
{
    engine().forwardToEnd(false);
}

void DocumentCommands::OnTransportRewindPage()
{
    engine().rewindPage();
}

void DocumentCommands::OnTransportRewind()
{
    engine().rewind();
}

void DocumentCommands::OnTransportForward()
{
    engine().forward();
}

void DocumentCommands::OnTransportForwardPage()
{
    engine().forwardPage();
}

void DocumentCommands::OnTransportLoop()
{
    const bool loop = !options().loopSelection;
    engine().setLoopPlayback(loop, loop);
}

void DocumentCommands::OnUpdateTransportLoop(QAction *action)
{
    action->setChecked(options().loopSelection);
}

void DocumentCommands::OnTransportReplayLastTake()
{
    session().playLastRecording();
}

// Features that the program does not have

void DocumentCommands::OnFileExportData() {}
void DocumentCommands::OnSaveDataPoint() {}
void DocumentCommands::OnMarkerAdd() {}
void DocumentCommands::OnMarkerAddThumbUp() {}
void DocumentCommands::OnMarkerAddThumbDown() {}
void DocumentCommands::OnMarkerExport() {}
void DocumentCommands::OnMarkerAddAndEdit() {}
void DocumentCommands::OnMarkerInsertRange() {}
void DocumentCommands::OnMarkerEditFileDescription() {}
void DocumentCommands::OnMarkerMergeSelected() {}
void DocumentCommands::OnMarkerDelete() {}

void DocumentCommands::OnUpdateMarkerMergeSelected(QAction *action)
{
    action->setEnabled(false);
}

void DocumentCommands::OnUpdateMarkerDelete(QAction *action)
{
    action->setEnabled(false);
}
