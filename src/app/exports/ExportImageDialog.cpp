/*
 * Lets the user choose what part of the main window becomes an image and where it goes. The dialog
 * works on m_imageData, its own copy of the stored template: loadOptions() fills the controls from
 * it, updateSize() brings it up to date with the controls and the window and moves the frame on
 * the screen, and storeOptions() writes it back. Both export buttons run checkInput() first, then
 * store, set m_answer and accept. The export itself is left to the caller, who learns from
 * m_answer what was chosen.
 */
#include "exports/ExportImageDialog.h"

#include "application/CSorvaneGraphApp.h"
#include "commands/HotkeyTable.h"
#include "core/AppEngine.h"
#include "dialogs/Messages.h"
#include "document/OvertoneGraphView.h"
#include "exports/CaptureFrame.h"
#include "exports/ExportHotkeyDialog.h"
#include "exports/ExportNames.h"
#include "exports/ResizeWindow.h"
#include "exports/ScreenCapture.h"
#include "exports/SetWindowSizeDialog.h"
#include "hostwindow/MultiOpenGLMdiParentWindow.h"
#include "schemaeditor/SaveFileDialog.h"
#include "schemas/ImageExportOptions.h"
#include "session/FileSession.h"
#include "texts/WindowTable.h"
#include "widgets/ClickableLabel.h"
#include "widgets/Named.h"

#include <QCheckBox>
#include <QCloseEvent>
#include <QDir>
#include <QFileDialog>
#include <QGridLayout>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QPushButton>
#include <QRadioButton>
#include <QScreen>
#include <QToolButton>

namespace
{
constexpr int kPathWidth = 330;
constexpr int kListIndent = 13;

/// Name in the window table, and the bit that MainView::getBoundingRect knows.
constexpr struct {
    unsigned windowIndex;
    quint32 bit;
} kAreas[] = {{13, 0x1000000}, {14, 0x2000000}, {17, 0x4000000}, {3, 0x8}, {7, 0x80}, {0, 0x1}, {1, 0x2}};

// There must be an active session while the dialog is in use, as the pointer is not tested.
const FileSession &activeSession()
{
    return *AppEngine::instance()->getActiveFileSession();
}

Options::ImageExportOptions &exportOptions()
{
    return AppEngine::instance()->getImageExportOptions();
}

QString hotkeyText()
{
    const QString text = QString::fromStdString(HotkeyTable::getKeySequenceText(HotkeyTable::kScreenshotSlot));
    return text.isEmpty() ? ExportImageDialog::tr("none") : text;
}

// Joins the bits that createAreaGroup() put into the items: with the first and the fourth row
// checked, 0x1000000 and 0x8 give 0x1000008.
quint32 checkedAreas(const QListWidget &list)
{
    quint32 areas = 0;
    for (int row = 0; row < list.count(); ++row) {
        if (list.item(row)->checkState() == Qt::Checked)
            areas |= list.item(row)->data(Qt::UserRole).toUInt();
    }
    return areas;
}
} // namespace

ExportImageDialog::ExportImageDialog(QWidget &mainWindow, MainView *view)
    : DialogBase("ExportImageDialog", &mainWindow)
    , m_mainWindow(mainWindow)
    , m_view(view)
    , m_frame(new CaptureFrame(this))
{
    setWindowTitle(tr("Export Screenshot"));
    auto *groups = new QHBoxLayout;
    groups->addWidget(createAreaGroup());
    groups->addWidget(createFileGroup(), 1);

    // Only the clicks of the two buttons are connected, not the accepted signal of the box, so a
    // failed check leaves the dialog open.
    auto *buttons = named(new QDialogButtonBox(QDialogButtonBox::Ok | QDialogButtonBox::Yes, this), "buttonBox");
    QPushButton *exportButton = buttons->button(QDialogButtonBox::Ok);
    exportButton->setText(tr("Export Now"));
    connect(exportButton, &QPushButton::clicked, this, &ExportImageDialog::exportNow);
    QPushButton *hotkeyButton = buttons->button(QDialogButtonBox::Yes);
    hotkeyButton->setText(tr("Export with Hotkey (%1)").arg(hotkeyText()));
    connect(hotkeyButton, &QPushButton::clicked, this, &ExportImageDialog::exportWithKey);
    auto *bottom = new QHBoxLayout;
    bottom->addWidget(named(createHelpButton("main_export_images.html"), "helpButton"));
    bottom->addWidget(buttons);
    auto *layout = new QVBoxLayout(this);
    layout->addLayout(groups);
    layout->addLayout(bottom);

    // The area follows the main window while the dialog is open.
    if (auto *host = OvertoneGraphView::host())
        connect(host, &MultiOpenGLMdiParentWindow::resized, this, &ExportImageDialog::updateSize);
    // Needs the controls of both groups. It replaces m_imageData as a whole, so the size is
    // computed after it.
    loadOptions();
    updateSize();
}

QGroupBox *ExportImageDialog::createAreaGroup()
{
    auto *group = new QGroupBox(tr("Export Area"), this);
    m_exportEntireWindowControl = named(new QRadioButton(tr("entire window"), group), "m_exportEntireWindowControl");
    m_exportSelectedViewsControl =
        named(new QRadioButton(tr("selected views:"), group), "m_exportSelectedViewsControl");
    m_exportAreasControl = named(new QListWidget(group), "m_exportAreasControl");
    m_exportAreasControl->setAlternatingRowColors(true);
    m_exportAreasControl->setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    for (const auto &area : kAreas) {
        auto *item = new QListWidgetItem(WindowTable::windowName(area.windowIndex), m_exportAreasControl);
        // Without the selectable flag a row can be checked but not highlighted.
        item->setFlags(Qt::ItemIsEnabled | Qt::ItemIsUserCheckable);
        item->setCheckState(Qt::Unchecked);
        item->setData(Qt::UserRole, area.bit);
    }
    // The list has no scroll bar and must show all rows: with a hint of 20 pixels, seven rows take
    // 7 * 21 = 147, plus the frame at the top and bottom.
    const int rowHeight = m_exportAreasControl->sizeHintForRow(0) + 1;
    m_exportAreasControl->setFixedHeight(rowHeight * m_exportAreasControl->count() +
                                         2 * m_exportAreasControl->frameWidth());

    auto *check = new QHBoxLayout;
    check->setContentsMargins(kListIndent, 0, 0, 0);
    check->addWidget(new QLabel(tr("Check:"), group));
    const auto addLink = [&](const QString &text, const char *name, bool on) {
        auto *label = named(new ClickableLabel(group), name);
        label->setText(text);
        QFont bold = label->font();
        bold.setBold(true);
        label->setFont(bold);
        check->addWidget(label);
        connect(label, &ClickableLabel::clicked, this, [this, on] { checkAll(on); });
    };
    addLink(tr("All"), "m_checkAllLabel", true);
    addLink(tr("None"), "m_checkNoneLabel", false);
    check->addStretch();
    auto *list = new QHBoxLayout;
    list->setContentsMargins(kListIndent, 0, 0, 0);
    list->addWidget(m_exportAreasControl);

    m_originalSizeControl = named(new QLineEdit(group), "m_originalSizeControl");
    m_originalSizeControl->setReadOnly(true);
    m_originalSizeControl->setMinimumWidth(fontMetrics().horizontalAdvance("00000x00000"));
    auto *setSize = named(new QPushButton(tr("Set size..."), group), "m_setSizeControl");
    auto *size = new QHBoxLayout;
    size->addWidget(createLabel(tr("Image Size:"), m_originalSizeControl));
    size->addWidget(m_originalSizeControl);
    size->addWidget(setSize);
    auto *layout = new QVBoxLayout(group);
    layout->addWidget(m_exportEntireWindowControl);
    layout->addWidget(m_exportSelectedViewsControl);
    layout->addLayout(list);
    layout->addLayout(check);
    layout->addStretch();
    layout->addLayout(size);

    // The clicked signal comes only from the user, not from setChecked(). Code that checks a
    // button itself has to call updateSize() as well.
    connect(m_exportEntireWindowControl, &QRadioButton::clicked, this, &ExportImageDialog::updateSize);
    connect(m_exportSelectedViewsControl, &QRadioButton::clicked, this, &ExportImageDialog::updateSize);
    // A click on a row means that the user wants selected views, so the radio button follows.
    connect(m_exportAreasControl, &QListWidget::itemClicked, this, [this] {
        m_exportSelectedViewsControl->setChecked(true);
        updateSize();
    });
    connect(setSize, &QPushButton::clicked, this, &ExportImageDialog::setWindowSize);
    return group;
}

QGroupBox *ExportImageDialog::createFileGroup()
{
    auto *group = new QGroupBox(tr("Output Image File"), this);
    m_outputFolderControl = named(new QLineEdit(group), "m_outputFolderControl");
    m_outputFolderControl->setMinimumWidth(kPathWidth);
    auto *selectFolder = named(new QToolButton(group), "m_selectOutputFolderControl");
    selectFolder->setText("...");
    m_useRecordingFolderControl =
        named(new QCheckBox(tr("use location of current recording"), group), "m_useRecordingFolderControl");
    m_imageNameCtrl = named(new QLineEdit(group), "m_imageNameCtrl");
    auto *selectFile = named(new QToolButton(group), "m_selectFilenameControl");
    selectFile->setText("...");
    m_useFilenameControl = named(new QCheckBox(tr("use name of current recording"), group), "m_useFilenameControl");

    constexpr int kGap = 18;
    auto *grid = new QGridLayout(group);
    grid->addWidget(createLabel(tr("Output Folder:"), m_outputFolderControl), 0, 0);
    grid->addWidget(m_outputFolderControl, 0, 1);
    grid->addWidget(selectFolder, 0, 2);
    grid->addWidget(m_useRecordingFolderControl, 1, 1);
    grid->setRowMinimumHeight(2, kGap);
    grid->addWidget(createLabel(tr("File Name:"), m_imageNameCtrl), 3, 0);
    grid->addWidget(m_imageNameCtrl, 3, 1);
    grid->addWidget(selectFile, 3, 2);
    grid->addWidget(m_useFilenameControl, 4, 1);
    grid->setRowStretch(5, 1);

    // What the user types is no longer that of the recording.
    const auto uncheckWhenEdited = [](QLineEdit *edit, QCheckBox *box) {
        connect(edit, &QLineEdit::textEdited, box, [box] { box->setChecked(false); });
    };
    // textEdited is not sent for setText(), so updateFolder() and updateName() can fill the fields
    // without clearing the boxes.
    uncheckWhenEdited(m_outputFolderControl, m_useRecordingFolderControl);
    uncheckWhenEdited(m_imageNameCtrl, m_useFilenameControl);
    connect(m_useRecordingFolderControl, &QCheckBox::clicked, this, &ExportImageDialog::updateFolder);
    connect(m_useFilenameControl, &QCheckBox::clicked, this, &ExportImageDialog::updateName);
    connect(selectFolder, &QToolButton::clicked, this, &ExportImageDialog::chooseFolder);
    connect(selectFile, &QToolButton::clicked, this, &ExportImageDialog::chooseFile);
    return group;
}

// Sets the controls from the stored options. The rows are matched with kAreas by index, so the
// list must keep the order of that table.
void ExportImageDialog::loadOptions()
{
    const Options::ImageExportOptions &options = exportOptions();
    // A copy: changes in the dialog don't reach the options before storeOptions().
    m_imageData = options.imageDataTemplate;
    (m_imageData.sourceMode == 1 ? m_exportSelectedViewsControl : m_exportEntireWindowControl)->setChecked(true);
    for (int row = 0; row < m_exportAreasControl->count(); ++row) {
        const bool chosen = m_imageData.sourceWindows.has(kAreas[row].bit);
        m_exportAreasControl->item(row)->setCheckState(chosen ? Qt::Checked : Qt::Unchecked);
    }
    // Kept apart from the text fields, so that updateFolder() and updateName() can start from the
    // stored values whenever a box is clicked.
    m_outputFolder = QString::fromStdString(options.exportPath);
    m_imageName = QString::fromStdString(m_imageData.baseName);
    m_useRecordingFolderControl->setChecked(m_imageData.useRecordingFolder);
    m_useFilenameControl->setChecked(m_imageData.useRecordingFilename);
    updateFolder();
    updateName();
    const int suffix = m_imageNameCtrl->text().lastIndexOf('.');
    if (suffix >= 0) {
        // Selects the name without its suffix, so that typing replaces only that: in "picture.png"
        // the dot is at 7, and the first seven characters are selected.
        m_imageNameCtrl->setSelection(0, suffix);
        m_imageNameCtrl->setFocus();
    }
}

void ExportImageDialog::showEvent(QShowEvent *event)
{
    DialogBase::showEvent(event);
    // The calls before this one could not show the frame, as updateSize() leaves it alone while
    // the dialog is invisible.
    updateSize();
}

void ExportImageDialog::hideEvent(QHideEvent *event)
{
    // The frame is a window of its own and would otherwise stay on the screen, and could get into
    // the picture, after the dialog has closed.
    m_frame->hide();
    DialogBase::hideEvent(event);
}

void ExportImageDialog::moveEvent(QMoveEvent *event)
{
    DialogBase::moveEvent(event);
    // The outline leaves out the place of the dialog, which has just changed.
    m_frame->updateOutline();
}

void ExportImageDialog::resizeEvent(QResizeEvent *event)
{
    DialogBase::resizeEvent(event);
    m_frame->updateOutline();
}

// Starts from the stored folder, not from the text in the field, so what the user typed there is
// lost when the box is clicked.
void ExportImageDialog::updateFolder()
{
    m_outputFolderControl->setText(
        composeExportFolder(activeSession(), m_outputFolder, m_useRecordingFolderControl->isChecked()));
}

void ExportImageDialog::updateName()
{
    m_imageNameCtrl->setText(
        composeExportFileName(activeSession(), m_imageName, m_useFilenameControl->isChecked(), "png"));
}

// Brings m_imageData in line with the controls and the window, then shows the resulting size and
// the frame. Whatever changes the area, the checked views or the window has to call it before
// m_imageData is used.
void ExportImageDialog::updateSize()
{
    const QRect window = m_mainWindow.frameGeometry();
    m_imageData.sourceMode = m_exportEntireWindowControl->isChecked() ? 0 : 1;
    m_imageData.x = window.x();
    m_imageData.y = window.y();
    m_imageData.cx = window.width();
    m_imageData.cy = window.height();
    m_imageData.sourceWindows = Options::WindowVisibility(checkedAreas(*m_exportAreasControl));

    // Needs the fields set above. What lies beyond the desktop is cut off: an area 800 wide that
    // begins 50 to the left of it counts as 750.
    const QRect area =
        ScreenCapture::area(m_mainWindow, m_view, m_imageData) & m_mainWindow.screen()->virtualGeometry();
    m_imageData.ecx = area.width();
    m_imageData.ecy = area.height();
    // Geometry is in logical pixels, while the user reads those of the image: 1000x600 at a ratio
    // of 1.5 is shown as 1500x900.
    const QSizeF pixels = QSizeF(area.size()) * m_mainWindow.devicePixelRatioF();
    m_originalSizeControl->setText(
        area.isEmpty() ? tr("empty") : tr("%1x%2").arg(qRound(pixels.width())).arg(qRound(pixels.height())));
    // The constructor calls this before the dialog is shown; the frame must not appear ahead of
    // it.
    if (!isVisible())
        return;
    if (area.isEmpty()) {
        m_frame->hide();
        return;
    }
    m_frame->showAround(area);
    // The frame may have come up above the dialog when it was shown.
    raise();
}

// The check states are set by code, which sends no itemClicked, so the radio button and the size
// are updated here.
void ExportImageDialog::checkAll(bool on)
{
    for (int row = 0; row < m_exportAreasControl->count(); ++row)
        m_exportAreasControl->item(row)->setCheckState(on ? Qt::Checked : Qt::Unchecked);
    m_exportSelectedViewsControl->setChecked(true);
    updateSize();
}

void ExportImageDialog::chooseFolder()
{
    const QString folder = QFileDialog::getExistingDirectory(this, tr("Select Folder"), m_outputFolderControl->text());
    if (folder.isEmpty() || folder == m_outputFolderControl->text())
        return;
    m_outputFolderControl->setText(QDir::toNativeSeparators(folder));
    // setText() doesn't clear the box as typing does.
    m_useRecordingFolderControl->setChecked(false);
}

// Takes both folder and name from one path, so neither can be that of the recording any more.
void ExportImageDialog::chooseFile()
{
    const QString path =
        QFileDialog::getSaveFileName(this, tr("Save As"), m_outputFolderControl->text(), tr("Images (*.png *.jpg)"));
    if (path.isEmpty() || !checkFolder(path, this))
        return;
    const QFileInfo file(path);
    m_imageNameCtrl->setText(file.fileName());
    m_outputFolderControl->setText(file.absolutePath());
    m_useFilenameControl->setChecked(false);
    m_useRecordingFolderControl->setChecked(false);
    // Adds a missing suffix at once or reports a wrong one. The result can be ignored, as
    // checkInput() tests the name again before an export.
    checkImageFileName();
}

// Resizes the main window until the picture, which may be only a part of it, has the wanted size,
// and tells the user if that failed.
void ExportImageDialog::setWindowSize()
{
    SetWindowSizeDialog dialog(this);
    if (dialog.exec() != QDialog::Accepted)
        return;
    // The user enters pixels of the image, the window is measured in logical ones: 1500x900 at a
    // ratio of 1.5 asks for 1000x600.
    const QSize wanted =
        (QSizeF(dialog.requestedWidth(), dialog.requestedHeight()) / m_mainWindow.devicePixelRatioF()).toSize();
    // With no area there is nothing whose size could be matched, and an empty size is no target.
    if (ScreenCapture::area(m_mainWindow, m_view, m_imageData).isEmpty() || wanted.isEmpty())
        return;
    // A maximized window has its size from the screen, so it must be restored before it can take
    // another.
    leaveMaximized(m_mainWindow);
    if (m_imageData.sourceMode == 0)
        m_mainWindow.move(0, 0);
    // The area is measured anew at each call, since it changes with the window and is smaller than
    // it when only some views are selected.
    resizeForPicture(
        m_mainWindow, [this] { return ScreenCapture::area(m_mainWindow, m_view, m_imageData).size(); }, wanted);
    updateSize();
    // Both are logical sizes. updateSize() has just set these, cut to the desktop, so a picture
    // that reaches beyond the screen counts as missed, too.
    if (QSize(m_imageData.ecx, m_imageData.ecy) != wanted)
        showMessage(QMessageBox::Information, dialog.windowTitle(),
                    tr("This size is not possible on your screen. The image size is now %1.")
                        .arg(m_originalSizeControl->text()));
}

// Stops at the first problem and tells the user about it. On success the name has a suffix, so
// storeOptions() must come after this.
bool ExportImageDialog::checkInput()
{
    if (m_outputFolderControl->text().isEmpty() || m_imageNameCtrl->text().isEmpty()) {
        showMessage(QMessageBox::Warning, tr("Error"), tr("Please specify a folder for exporting images."));
        return false;
    }
    // The user's folder for pictures is made with the first one.
    const QString path = QDir(m_outputFolderControl->text()).filePath(m_imageNameCtrl->text());
    // The folder from the options is not checked here, only one that differs from it. The path is
    // taken apart again because the name may contain folders itself.
    if (QFileInfo(path).path() != m_outputFolder && !checkFolder(path, this))
        return false;
    // The window may have moved since the last update; only its resizing is connected.
    updateSize();
    if (ScreenCapture::area(m_mainWindow, m_view, m_imageData).isEmpty()) {
        showMessage(QMessageBox::Warning, tr("Error"), tr("Please select a window area to be exported."));
        return false;
    }
    return checkImageFileName();
}

// "view" becomes "view.png", "view.JPG" is accepted as it is, and "view.gif" is refused and stays
// in the field.
bool ExportImageDialog::checkImageFileName()
{
    const QString name = m_imageNameCtrl->text();
    const QString suffix = QFileInfo(name).suffix();
    if (suffix.isEmpty())
        m_imageNameCtrl->setText(name + ".png");
    else if (suffix.toLower() != "png" && suffix.toLower() != "jpg") {
        showMessage(QMessageBox::Warning, tr("Error"), tr("Please choose '.png' or '.jpg' as image file extension."));
        return false;
    }
    return true;
}

// Writes the state of the dialog to the application's options without checking it, as closing the
// dialog comes here, too.
void ExportImageDialog::storeOptions()
{
    updateSize();
    const std::string folder = m_outputFolderControl->text().toStdString();
    const std::string name = m_imageNameCtrl->text().toStdString();
    m_imageData.loadedAudioFile = activeSession().getFilePathText().toStdString();
    m_imageData.useRecordingFolder = m_useRecordingFolderControl->isChecked();
    m_imageData.useRecordingFilename = m_useFilenameControl->isChecked();
    // That of the recording is kept only where there was none: without one, no export could follow.
    if (!m_imageData.useRecordingFilename || m_imageData.baseName.empty())
        m_imageData.baseName = name;
    // Takes the name from the field even where baseName keeps an older one: with "song.png" from
    // the recording and "shot.png" stored, the output is "song.png" and the template stays
    // "shot.png".
    m_imageData.resetOutputs(name);
    // The parts are registered just for the capture and unregistered again before m_imageData is
    // copied into the options below.
    CSorvaneGraphApp::instance()->settings().registerProfileParts(m_imageData.profile, ProfilePartSet::ImageExport);
    m_imageData.profile.captureParts(true, true);
    m_imageData.profile.unregisterParts();

    Options::ImageExportOptions &options = exportOptions();
    // The folder of a recording doesn't replace the user's own, unless none was stored yet.
    if (!m_imageData.useRecordingFolder || options.exportPath.empty())
        options.exportPath = folder;
    // loadOptions() reads the template when the dialog is opened again.
    options.imageDataTemplate = m_imageData;
    options.currentImageData = m_imageData;
}

void ExportImageDialog::exportNow()
{
    if (!checkInput())
        return;
    storeOptions();
    // Set before accept(), so that the answer is there when the dialog finishes.
    m_answer = ExportNow;
    accept();
}

// Stores the settings for a later key press. Without a key there would be no way to start the
// export, so that is tested before the input.
void ExportImageDialog::exportWithKey()
{
    if (HotkeyTable::getKeySequence(HotkeyTable::kScreenshotSlot).isEmpty()) {
        showMessage(QMessageBox::Warning, tr("No Hotkey set"),
                    tr("No Screenshot Hotkey has been set. You cannot setup a hotkey screenshot until set one in "
                       "Options -> Keyboard Shortcuts."));
        return;
    }
    if (!checkInput())
        return;
    storeOptions();
    m_answer = WithKey;
    // Closes this dialog and its frame first. The main window is the parent of the next dialog, as
    // this one is hidden by then.
    accept();
    ExportHotkeyDialog dialog(hotkeyText(), exportOptions().captureCursor, &m_mainWindow);
    // The key may be pressed while the message is still open; this answer then replaces the one
    // set above.
    if (dialog.exec() == ExportHotkeyDialog::KeyPressed)
        m_answer = KeyPressed;
    // Stored however the message was closed. It is a field of the options, not of m_imageData, so
    // storeOptions() doesn't touch it.
    exportOptions().captureCursor = dialog.captureCursor();
}

// The choices are kept for the next time even when nothing is exported; m_answer is left as it
// was.
void ExportImageDialog::closeEvent(QCloseEvent *event)
{
    storeOptions();
    DialogBase::closeEvent(event);
}
