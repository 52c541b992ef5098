/*
 * Asks before something is deleted, with No as the default, so that pressing Enter at once keeps
 * it.
 */
#include "schemaeditor/DeletionQuestion.h"

#include <QCoreApplication>
#include <QMessageBox>

bool mayDelete(const QString &name, QWidget *parent)
{
    const QString question = QCoreApplication::translate("SchemaPanel", "Do you want to delete \"%1\"?");
    QMessageBox box(QMessageBox::Question, QCoreApplication::translate("SchemaPanel", "Delete"), question.arg(name),
                    QMessageBox::Yes | QMessageBox::No, parent);
    // Markup in a name must show as it was typed.
    box.setTextFormat(Qt::PlainText);
    box.setDefaultButton(QMessageBox::No);
    return box.exec() == QMessageBox::Yes;
}
