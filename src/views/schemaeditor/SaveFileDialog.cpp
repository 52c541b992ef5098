#include "schemaeditor/SaveFileDialog.h"

#include <QCoreApplication>
#include <QDialogButtonBox>
#include <QDir>
#include <QFileDialog>
#include <QFileInfo>
#include <QHeaderView>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QSplitter>
#include <QTreeView>

QString chosenPath(const QFileDialog &dialog)
{
    // The toolkit takes quotation marks for those around several names. The desktop's own dialog has no such field.
    const auto *name = dialog.findChild<const QLineEdit *>("fileNameEdit");
    // Typed "../" would make another name of the same file, which is lost with the folder before it.
    return QDir::cleanPath(name && name->text().contains('"') ? dialog.directory().absoluteFilePath(name->text())
                                                              : dialog.selectedFiles().value(0));
}

bool checkFolder(const QString &path, QWidget *parent)
{
    const QDir folder = QFileInfo(path).absoluteDir();
    if (folder.exists())
        return true;
    const QString text = QCoreApplication::translate(
        "SoundFileDialog", "The folder \"%1\" does not exist. The name of a file cannot contain a slash.");
    QMessageBox box(QMessageBox::Warning, QCoreApplication::translate("SoundFileDialog", "Save As"),
                    text.arg(QDir::toNativeSeparators(folder.path())), QMessageBox::Ok, parent);
    box.setTextFormat(Qt::PlainText);
    box.exec();
    return false;
}

bool mayWriteFile(const QString &path, QWidget *parent)
{
    if (!QFileInfo::exists(path))
        return checkFolder(path, parent);
    const QString question =
        QCoreApplication::translate("SoundFileDialog", "\"%1\" exists already. Do you want to replace it?");
    QMessageBox box(QMessageBox::Question, QCoreApplication::translate("SoundFileDialog", "Save As"),
                    question.arg(QFileInfo(path).fileName()), QMessageBox::Yes | QMessageBox::No, parent);
    box.setTextFormat(Qt::PlainText);
    box.setDefaultButton(QMessageBox::No);
    return box.exec() == QMessageBox::Yes;
}

void makeReadable(QFileDialog &dialog)
{
    auto *files = dialog.findChild<QTreeView *>("treeView");
    auto *splitter = dialog.findChild<QSplitter *>("splitter");
    // The desktop's own dialog has no such parts.
    if (!files || !splitter)
        return;
    dialog.setViewMode(QFileDialog::Detail);
    QHeaderView &columns = *files->header();
    columns.setStretchLastSection(false);
    columns.setSectionResizeMode(QHeaderView::ResizeToContents);
    columns.setSectionResizeMode(0, QHeaderView::Stretch);
    const int unit = dialog.fontMetrics().averageCharWidth();
    dialog.resize(dialog.sizeHint().expandedTo({130 * unit, 60 * unit}));
    splitter->setSizes({25 * unit, 105 * unit});
}

void prepareSaving(QFileDialog &dialog)
{
    makeReadable(dialog);
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    // Asked afterwards, once the suffix is known.
    dialog.setOption(QFileDialog::DontConfirmOverwrite);
    const auto *name = dialog.findChild<QLineEdit *>("fileNameEdit");
    const auto *buttons = dialog.findChild<QDialogButtonBox *>("buttonBox");
    if (!name || !buttons)
        return;
    // While the toolkit still reads the folder it greys the button, and forgets it so.
    QObject::connect(
        name, &QLineEdit::textChanged, buttons,
        [name, buttons] { buttons->button(QDialogButtonBox::Save)->setEnabled(!name->text().isEmpty()); },
        Qt::QueuedConnection);
}

QString askSavePath(QFileDialog &dialog, const QStringList &suffixes)
{
    prepareSaving(dialog);
    // The toolkit would give the file the suffix "*".
    dialog.setNameFilters(dialog.nameFilters().replaceInStrings("*.*", "*"));
    while (dialog.exec() == QDialog::Accepted) {
        QString path = chosenPath(dialog);
        if (!suffixes.contains(QFileInfo(path).suffix(), Qt::CaseInsensitive))
            path += '.' + suffixes.first();
        if (mayWriteFile(path, dialog.parentWidget()))
            return path;
    }
    return {};
}
