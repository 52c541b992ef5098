/*
 * Builds a dialog for a schema's name from a request, leaving out the fields and choices that the
 * request does not ask for. Widgets left out stay null, and the getters then answer with an empty
 * text, false or Copy, so a caller can read them all in any case. The export button works beside
 * this: it writes the object to a file under the name typed so far and leaves the dialog open.
 */
#include "schemaeditor/SaveSchemaDialog.h"

#include "core/AppEngine.h"
#include "foundation/Files.h"
#include "foundation/Logger.h"
#include "foundation/Version.h"
#include "options/SorvaneGraphOptions.h"
#include "schemaeditor/FileErrors.h"
#include "schemaeditor/SaveFileDialog.h"
#include "system/CDPI.h"
#include "widgets/Named.h"
#include "xml/LoadableFromXML.h"

#include <QCheckBox>
#include <QDialogButtonBox>
#include <QFileDialog>
#include <QFormLayout>
#include <QGroupBox>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QRadioButton>

namespace
{
constexpr int kFieldWidth = 440; ///< pixels at 96 dpi
} // namespace

SaveSchemaDialog::SaveSchemaDialog(const Request &request, QWidget *parent)
    : QDialog(parent)
    , m_exportObject(request.exportObject)
{
    setWindowTitle(tr("Save Profile"));
    setWindowFlag(Qt::WindowContextHelpButtonHint, false);

    auto *layout = new QVBoxLayout(this);
    // The dialog takes the size its contents need, and the user cannot change it.
    layout->setSizeConstraint(QLayout::SetFixedSize);
    auto *form = new QFormLayout;
    layout->addLayout(form);
    m_schemaName = addField(form, tr("Name:"), "m_schemaName", request.name);
    if (request.showsDescription) {
        m_schemaDescription = addField(form, tr("Description:"), "m_schemaDescription", request.description);
        m_category = addField(form, tr("Category:"), "m_category", request.category);
    }
    if (request.offersOverwrite) {
        // Overwriting is on from the start wherever it is offered.
        m_overwriteExistingControl = named(new QCheckBox(tr("overwrite existing"), this), "m_overwriteExistingControl");
        m_overwriteExistingControl->setChecked(true);
        form->addRow(QString(), m_overwriteExistingControl);
    }
    if (request.allowsRename) {
        auto *group = named(new QGroupBox(tr("Save Action"), this), "m_groupBox");
        m_renameAction = named(new QRadioButton(tr("Rename"), group), "m_renameAction");
        m_renameAction->setChecked(true);
        auto *copyAction = named(new QRadioButton(tr("Copy"), group), "m_copyAction");
        auto *actions = new QHBoxLayout(group);
        actions->addWidget(m_renameAction);
        actions->addWidget(copyAction);
        actions->addStretch();
        layout->addWidget(group);
    }

    auto *buttons = named(new QDialogButtonBox(QDialogButtonBox::Save | QDialogButtonBox::Cancel, this), "buttonBox");
    layout->addWidget(buttons);
    connect(buttons, &QDialogButtonBox::accepted, this, &QDialog::accept);
    connect(buttons, &QDialogButtonBox::rejected, this, &QDialog::reject);
    // The object is not owned and is read only when the button is clicked, so it must outlive the
    // dialog's use.
    if (m_exportObject) {
        QPushButton *exportButton = buttons->addButton(tr("Export to file"), QDialogButtonBox::ActionRole);
        exportButton->setObjectName("m_exportToFileButton");
        // Otherwise the button would become the default one when it has the focus, and Enter would
        // export.
        exportButton->setAutoDefault(false);
        connect(exportButton, &QPushButton::clicked, this, &SaveSchemaDialog::OnBnClickedExportToFile);
    }

    // Nothing can be stored without a name.
    const auto updateSaveButton = [this, buttons] {
        // The name is trimmed first, so one made of blanks alone also keeps the button grey.
        buttons->button(QDialogButtonBox::Save)->setEnabled(!schemaName().isEmpty());
    };
    connect(m_schemaName, &QLineEdit::textChanged, this, updateSaveButton);
    // The first text was set before the connection, so it needs a call of its own.
    updateSaveButton();
    m_schemaName->selectAll();
    m_schemaName->setFocus();
}

QLineEdit *SaveSchemaDialog::addField(QFormLayout *form, const QString &label, const char *name,
                                      const std::string &text)
{
    auto *field = named(new QLineEdit(QString::fromStdString(text), this), name);
    field->setCursorPosition(0); // a long text shows its beginning
    // The width is given for 96 dpi and scaled to the display.
    field->setMinimumWidth(CDPI::getInstance().scaledX(kFieldWidth));
    form->addRow(label, field);
    return field;
}

QString SaveSchemaDialog::schemaName() const
{
    return m_schemaName->text().trimmed();
}

QString SaveSchemaDialog::schemaDescription() const
{
    return m_schemaDescription ? m_schemaDescription->text() : QString();
}

QString SaveSchemaDialog::category() const
{
    return m_category ? m_category->text() : QString();
}

bool SaveSchemaDialog::overwriteExisting() const
{
    return m_overwriteExistingControl && m_overwriteExistingControl->isChecked();
}

SaveSchemaDialog::SaveAction SaveSchemaDialog::saveAction() const
{
    // Without the radio buttons the answer is Copy, which leaves the stored schema as the one to
    // copy from.
    return m_renameAction && m_renameAction->isChecked() ? Rename : Copy;
}

QString SaveSchemaDialog::settingsFileFilter()
{
    return tr("%1 Settings (*.qnpr *.qn);;All Files (*.*)").arg(kProductTitle);
}

void SaveSchemaDialog::OnBnClickedExportToFile()
{
    QFileDialog dialog(this, tr("Export File"), QString(), settingsFileFilter());
    // A slash would be taken for a folder, so "A/B" is proposed as "A-B".
    dialog.selectFile(schemaName().replace('/', '-'));
    // Either suffix is accepted as typed; otherwise the first is appended, so "voice.1" becomes
    // "voice.1.qn".
    const QString path = askSavePath(dialog, {"qn", "qnpr"});
    if (path.isEmpty())
        return;
    const auto save = [&] {
        // The name passed on keeps its slashes, unlike the proposed file name. Description and
        // category are not passed, so edits to them in this dialog have no part in the export.
        m_exportObject->saveToFile(path.toUtf8().constData(), nullptr, schemaName().toUtf8().constData());
    };
    // The user has already been told of the failure, so nothing is left to do but return to the
    // dialog.
    if (!saveOrReport(path, this, save))
        return;
    if (AppEngine::instance()->getOptions().showExportedFilesInExplorer)
        revealExportedFile(path);
    const QString text = tr("The profile was written to the file\n\"%1\".").arg(path);
    logMessage(text);
    QMessageBox box(QMessageBox::Information, tr("Success"), text, QMessageBox::Ok, this);
    box.setTextFormat(Qt::PlainText); // it holds the name of a file
    box.exec();
}
