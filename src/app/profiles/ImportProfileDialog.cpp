/*
 * Shows a profile's file, type, name and description in a form, of which only the last two can be
 * edited. The profile itself is not changed: the edited values are read through profileName and
 * description. The original description is kept beside its field so that it can be returned
 * unaltered.
 */
#include "profiles/ImportProfileDialog.h"

#include "schemas/SettingsSchema.h"
#include "widgets/Named.h"

#include <QDir>
#include <QFormLayout>
#include <QLineEdit>

namespace
{
constexpr int kFieldLength = 60; ///< characters
} // namespace

ImportProfileDialog::ImportProfileDialog(const QString &path, const Profile &profile, QWidget *parent)
    : DialogBase("importProfileDialog", parent)
    , m_storedDescription(QString::fromStdString(profile.description))
{
    setWindowTitle(tr("Import Profile"));
    auto *form = new QFormLayout;
    const QString type = QString::fromStdString(describeIncludedParts(profile.included));
    addRow(form, tr("File:"), "m_filename", QDir::toNativeSeparators(path))->setReadOnly(true);
    addRow(form, tr("Profile Type:"), "m_profileType", type)->setReadOnly(true);
    m_profileName = addRow(form, tr("Name:"), "m_profileName", QString::fromStdString(profile.name));
    m_description = addRow(form, tr("Description:"), "m_description", m_storedDescription);
    auto *layout = new QVBoxLayout(this);
    layout->addLayout(form);
    layout->addStretch();
    layout->addWidget(createButtons(QDialogButtonBox::Ok | QDialogButtonBox::Cancel));
    // The name is the first field that can be edited.
    m_profileName->setFocus();
}

QLineEdit *ImportProfileDialog::addRow(QFormLayout *form, const QString &label, const char *name, const QString &text)
{
    auto *field = named(new QLineEdit(text, this), name);
    // Room for about 60 average characters in the dialog's font; the field may still grow wider.
    field->setMinimumWidth(kFieldLength * fontMetrics().averageCharWidth());
    // The beginning is what tells one from another.
    field->setCursorPosition(0);
    form->addRow(label, field);
    return field;
}

QString ImportProfileDialog::profileName() const
{
    // Can be empty, as nothing here demands a name.
    return m_profileName->text().trimmed();
}

// Typing marks the field as modified, the text given to its constructor does not. An untouched
// description therefore comes back exactly as stored, line breaks included.
QString ImportProfileDialog::description() const
{
    // The field shows several lines as one.
    return m_description->isModified() ? m_description->text() : m_storedDescription;
}
