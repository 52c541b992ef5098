#include "schemaeditor/SaveFileDialog.h"

#include <QCoreApplication>
#include <QFileDialog>
#include <QFileInfo>
#include <QLineEdit>
#include <QMessageBox>

QString chosenPath(const QFileDialog &dialog)
{
    // The toolkit takes quotation marks for those around several names. The desktop's own dialog has no such field.
    const auto *name = dialog.findChild<const QLineEdit *>("fileNameEdit");
    return name && name->text().contains('"') ? dialog.directory().absoluteFilePath(name->text())
                                              : dialog.selectedFiles().value(0);
}

bool mayReplaceFile(const QString &path, QWidget *parent)
{
    if (!QFileInfo::exists(path))
        return true;
    const QString question =
        QCoreApplication::translate("SoundFileDialog", "\"%1\" exists already. Do you want to replace it?");
    QMessageBox box(QMessageBox::Question, QCoreApplication::translate("SoundFileDialog", "Save As"),
                    question.arg(QFileInfo(path).fileName()), QMessageBox::Yes | QMessageBox::No, parent);
    box.setTextFormat(Qt::PlainText);
    box.setDefaultButton(QMessageBox::No);
    return box.exec() == QMessageBox::Yes;
}

QString askSavePath(QFileDialog &dialog, const QStringList &suffixes)
{
    dialog.setAcceptMode(QFileDialog::AcceptSave);
    // Asked here, once the suffix is known.
    dialog.setOption(QFileDialog::DontConfirmOverwrite);
    while (dialog.exec() == QDialog::Accepted) {
        QString path = chosenPath(dialog);
        if (!suffixes.contains(QFileInfo(path).suffix(), Qt::CaseInsensitive))
            path += '.' + suffixes.first();
        if (mayReplaceFile(path, dialog.parentWidget()))
            return path;
    }
    return {};
}
