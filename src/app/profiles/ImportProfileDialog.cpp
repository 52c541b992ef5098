#include "profiles/ImportProfileDialog.h"

#include "schemas/SettingsSchema.h"

#include <QDir>
#include <QFormLayout>
#include <QLabel>
#include <QLineEdit>

namespace
{
constexpr int kFieldLength = 60; ///< characters
} // namespace

ImportProfileDialog::ImportProfileDialog(const QString &path, const Profile &profile, QWidget *parent)
    : DialogBase("importProfileDialog", parent)
    , m_storedDescription(QString::fromStdString(profile.description))
{
    auto *form = new QFormLayout;
    addRow(form, m_filenameLabel, "m_filename", QDir::toNativeSeparators(path))->setReadOnly(true);
    addRow(form, m_profileTypeLabel, "m_profileType", QString::fromStdString(describeIncludedParts(profile.included)))
        ->setReadOnly(true);
    m_profileName = addRow(form, m_profileNameLabel, "m_profileName", QString::fromStdString(profile.name));
    m_description = addRow(form, m_descriptionLabel, "m_description", m_storedDescription);
    auto *layout = new QVBoxLayout(this);
    layout->addLayout(form);
    layout->addStretch();
    layout->addWidget(createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
    m_profileName->setFocus();
    retranslateUi();
}

QLineEdit *ImportProfileDialog::addRow(QFormLayout *form, QLabel *&label, const char *name, const QString &text)
{
    label = new QLabel(this);
    auto *field = new QLineEdit(text, this);
    field->setObjectName(name);
    field->setMinimumWidth(kFieldLength * fontMetrics().averageCharWidth());
    // The beginning is what tells one from another.
    field->setCursorPosition(0);
    form->addRow(label, field);
    return field;
}

void ImportProfileDialog::retranslateUi()
{
    setWindowTitle(tr("Import Profile"));
    m_filenameLabel->setText(tr("File:"));
    m_profileTypeLabel->setText(tr("Profile Type:"));
    m_profileNameLabel->setText(tr("Name:"));
    m_descriptionLabel->setText(tr("Description:"));
}

QString ImportProfileDialog::profileName() const
{
    return m_profileName->text().trimmed();
}

QString ImportProfileDialog::description() const
{
    // The field shows several lines as one.
    return m_description->isModified() ? m_description->text() : m_storedDescription;
}
