#include "exports/Screenshots.h"

#include "commands/HotkeyTable.h"
#include "core/AppEngine.h"
#include "dialogs/FileProgressDialog.h"
#include "dialogs/Messages.h"
#include "exports/ExportHotkeyDialog.h"
#include "exports/ExportImageDialog.h"
#include "exports/ExportNames.h"
#include "exports/ScreenCapture.h"
#include "schemas/ImageExportOptions.h"
#include "session/FileSession.h"

#include <QApplication>
#include <QEventLoop>
#include <QKeyEvent>
#include <QPointer>
#include <QTimer>

namespace
{
struct Texts {
    Q_DECLARE_TR_FUNCTIONS(Screenshots)
};

/// Until a closed dialog has left the screen and what was under it is painted.
constexpr int kDialogGoneMs = 500;

MainView *activeView()
{
    AppEngine &engine = *AppEngine::instance();
    return engine.hasActiveFileSession() ? engine.getActiveFileSession()->getGraphView() : nullptr;
}

Options::ImageExportOptions &exportOptions()
{
    return AppEngine::instance()->getImageExportOptions();
}

void show(const ExportReport &report)
{
    if (report.failed)
        showMessage(QMessageBox::Warning, Texts::tr("Export Image"), report.lines.trimmed());
    else
        showMessage(QMessageBox::Information, Texts::tr("Export Image"),
                    Texts::tr("Image Export created the following file:\n") + report.lines);
}

/// The key takes the template, with the name of the present recording; the dialog's button the job it has just made.
void exportImage(QWidget &mainWindow, bool byKey)
{
    MainView *view = activeView();
    if (!view)
        return;
    const Options::ImageExportOptions &options = exportOptions();
    const Options::ImageData &current = options.currentImageData;
    const FileSession &session = *AppEngine::instance()->getActiveFileSession();
    const QString folder =
        composeExportFolder(session, QString::fromStdString(options.exportPath), current.useRecordingFolder);
    Options::ImageData job = current;
    ScreenCapture capture(mainWindow, *view);
    if (byKey) {
        const QString name = composeExportFileName(session, QString::fromStdString(current.baseName),
                                                   current.useRecordingFilename, "png");
        capture.setCaptureCursor(options.captureCursor);
        job = options.imageDataTemplate;
        job.resetOutputs(name.toStdString());
    }
    job.makeNamesUnique = true;
    show(capture.capture(folder, job));
}

/// The message about the picture before, or null.
QMessageBox *reportInFront()
{
    auto *box = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
    const bool isReport =
        box && box->icon() == QMessageBox::Information && box->windowTitle() == Texts::tr("Export Image");
    return isReport ? box : nullptr;
}

/// The dialog that the key is to show instead of the main window, or null.
QWidget *dialogInFront()
{
    if (QWidget *modal = QApplication::activeModalWidget())
        return modal;
    return qobject_cast<QDialog *>(QApplication::activeWindow());
}

ExportImageDialog::Answer askForSettings(QWidget &mainWindow)
{
    ExportImageDialog::Answer answer = ExportImageDialog::Cancelled;
    {
        ExportImageDialog dialog(mainWindow, activeView());
        dialog.exec();
        answer = dialog.answer();
    }
    if (answer != ExportImageDialog::Cancelled) {
        QEventLoop wait;
        QTimer::singleShot(kDialogGoneMs, &wait, &QEventLoop::quit);
        wait.exec(QEventLoop::ExcludeUserInputEvents);
    }
    return answer;
}

void takePictureByKey(QWidget &mainWindow)
{
    // The next picture shows what is behind it.
    if (QMessageBox *report = reportInFront()) {
        report->accept();
        QTimer::singleShot(kDialogGoneMs, &mainWindow, [&mainWindow] { takePictureByKey(mainWindow); });
        return;
    }
    if (auto *invitation = qobject_cast<ExportHotkeyDialog *>(QApplication::activeModalWidget())) {
        // Whoever asked for the settings goes on with the picture.
        invitation->done(ExportHotkeyDialog::KeyPressed);
        return;
    }
    // A document that is being read or written must not be touched.
    if (!activeView() || FileProgressDialog::isWorking())
        return;
    // The dialog may be the one in front already.
    if (!exportOptions().canExport() &&
        (mainWindow.findChild<ExportImageDialog *>() || askForSettings(mainWindow) == ExportImageDialog::Cancelled))
        return;
    const QPointer<QWidget> dialog = dialogInFront();
    if (!dialog) {
        exportImage(mainWindow, true);
        return;
    }
    show(ScreenCapture::captureWidget(*dialog, exportOptions()));
    if (dialog)
        dialog->setFocus(Qt::OtherFocusReason);
}
} // namespace

void Screenshots::showExportDialog(QWidget &mainWindow)
{
    if (!activeView())
        return;
    const ExportImageDialog::Answer answer = askForSettings(mainWindow);
    if (answer == ExportImageDialog::ExportNow || answer == ExportImageDialog::KeyPressed)
        exportImage(mainWindow, answer == ExportImageDialog::KeyPressed);
}

bool Screenshots::handleKey(QWidget &mainWindow, const QKeyEvent &event, bool held)
{
    const QKeySequence pressed(int(event.modifiers() & ~Qt::KeypadModifier) | event.key());
    const HotkeyTable::HotkeyTableInstance &keys = HotkeyTable::current();
    bool found = false;
    for (int position = 0; position < HotkeyTable::kKeysPerSlot; ++position)
        found |= !pressed.isEmpty() && keys.key(HotkeyTable::kScreenshotSlot, position) == pressed;
    // Not within the event, which an open menu or a dialog still waits for.
    if (found && !held)
        QTimer::singleShot(0, &mainWindow, [&mainWindow] { takePictureByKey(mainWindow); });
    return found;
}
