/*
 * Saves the application's settings into a new or existing profile, chosen by a name that can be
 * typed or picked. storeProfile puts the profile with its ticked parts into m_manager.
 * writeSettings then adds the settings, while goToManager leaves them out and asks for the larger
 * dialog. Both pass the result to the program through commitProfiles before they close the window.
 */
#include "profiles/SaveProfileDialog.h"

#include "application/CSorvaneGraphApp.h"
#include "dialogs/Messages.h"
#include "profiles/ProfileFiles.h"
#include "profiles/SettingsPartList.h"
#include "widgets/Named.h"

#include <QBoxLayout>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>

SaveProfileDialog::SaveProfileDialog(QWidget *parent)
    : DialogBase("saveProfileDialog", parent)
    , SchemaEditorBase(settingsSchemas())
{
    setWindowTitle(tr("Save Profile"));
    setSchemeCombo(named(new FontStyleComboBox(this), "schemeList"));
    m_combo->setEditable(true);
    // Return in the name field must not add the typed text to the list as if it were a profile.
    m_combo->setInsertPolicy(QComboBox::NoInsert);
    // Completion could turn a new name into an existing one that merely begins the same way.
    m_combo->setCompleter(nullptr);
    m_combo->setToolTip(tr("Enter a new profile name, or select an existing profile to overwrite it."));
    auto *name = new QHBoxLayout;
    name->addWidget(createLabel(tr("Profile Name:"), m_combo));
    name->addWidget(m_combo, 1);

    m_properties = new SettingsPartList(false, this);
    m_properties->setToolTip(tr("Check the settings to be stored in this profile. Consult the help manual for detailed "
                                "descriptions of each option."));
    auto *settings = new QGroupBox(tr("Profile Settings"), this);
    auto *parts = new QVBoxLayout(settings);
    parts->addWidget(new QLabel(tr("Types of settings to store in this profile:"), this));
    parts->addWidget(m_properties);

    auto *advanced = named(new QPushButton(tr("Advanced Profile Settings..."), this), "m_advancedButton");
    advanced->setToolTip(tr("Edit and save a profile with a more advanced interface"));
    QDialogButtonBox *buttons = createButtons(QDialogButtonBox::Save);
    // Cuts the connections from the button box to this dialog, so that Save runs writeSettings,
    // which may still stop at its question, and doesn't close the window directly.
    buttons->disconnect(this);
    buttons->button(QDialogButtonBox::Save)->setText(tr("Write application settings to profile.."));
    auto *bottom = new QHBoxLayout;
    bottom->addWidget(advanced);
    bottom->addStretch();
    bottom->addWidget(buttons);
    bottom->addWidget(createHelpButton("main_profile-manager.html#making-one"));

    auto *layout = new QVBoxLayout(this);
    layout->addLayout(name);
    layout->addWidget(settings);
    layout->addStretch();
    layout->addLayout(bottom);

    m_showHiddenSchemas = false;
    fillSchemeCombo(false);
    // Starts with a free name, so saving without further input creates a profile and replaces
    // none.
    m_combo->setEditText(defaultName());
    m_combo->lineEdit()->selectAll();
    m_properties->checkAll(true);
    // They belong to one document: the profile would replace those of every other one in which it is chosen.
    m_properties->uncheck(SettingsSchema::SliderLayout);
    m_properties->uncheck(SettingsSchema::RulersAndFilters);
    // Connected after the fields are filled, so the handlers don't run for the initial values.
    // activated comes only from the user's choice, even when the same entry is chosen again.
    connect(m_combo, qOverload<int>(&QComboBox::activated), this, &SaveProfileDialog::onProfileChosen);
    connect(m_combo, &QComboBox::editTextChanged, this, &SaveProfileDialog::keepNameFilled);
    connect(buttons, &QDialogButtonBox::accepted, this, &SaveProfileDialog::writeSettings);
    connect(advanced, &QPushButton::clicked, this, &SaveProfileDialog::goToManager);
}

QString SaveProfileDialog::defaultName() const
{
    return QString::fromStdString(m_manager.makeUniqueName(tr("User Profile").toStdString()));
}

void SaveProfileDialog::applySchema(const SettingsSchema &schema)
{
    m_properties->showProfile(&schema);
}

void SaveProfileDialog::onProfileChosen()
{
    onComboSelectionChanged(true);
    // Null when no profile is current; the name then stays as it is.
    const SettingsSchema *profile = m_manager.current();
    if (!profile)
        return;
    const std::string name = m_manager.displayName(m_manager.currentName());
    // A protected one can't be overwritten.
    m_combo->setEditText(
        QString::fromStdString(profile->readOnly || profile->isDefault ? m_manager.makeUniqueName(name) : name));
}

void SaveProfileDialog::keepNameFilled(const QString &text)
{
    if (!text.trimmed().isEmpty())
        return;
    // Changing the text sends editTextChanged again, but the nested call finds a name and returns
    // at once. The name is selected, so typing replaces it.
    m_combo->setEditText(defaultName());
    m_combo->lineEdit()->selectAll();
}

const SettingsSchema *SaveProfileDialog::replaceable(const std::string &name) const
{
    // Null means either that the name is free or that its owner is protected. storeProfile tells
    // these apart by makeUniqueName, which leaves a free name unchanged.
    const SettingsSchema *existing = m_manager.find(name);
    return existing && !existing->readOnly && !existing->isDefault ? existing : nullptr;
}

void SaveProfileDialog::storeProfile()
{
    std::string name = m_combo->currentText().trimmed().toStdString();
    SettingsSchema profile;
    if (const SettingsSchema *existing = replaceable(name)) {
        // Its own texts stay, and its settings until others are written.
        profile = *existing;
    } else if (const std::string freeName = m_manager.makeUniqueName(name); freeName != name) {
        showMessage(QMessageBox::Information, tr("Profile Name Conflict"),
                    tr("A read-only profile already exists with the name '%1'. Your profile will be automatically "
                       "renamed to '%2'.")
                        .arg(QString::fromStdString(name), QString::fromStdString(freeName)));
        name = freeName;
    }
    // The ticks shown decide, also for an existing profile that had other parts.
    profile.included = m_properties->mask();
    m_manager.storeSchema(name, profile, true);
}

void SaveProfileDialog::writeSettings()
{
    const QString name = m_combo->currentText().trimmed();
    // Asked only when an unprotected profile would be overwritten. No is the default button, so a
    // hasty Return replaces nothing. For a protected name, storeProfile picks another one and says
    // so.
    if (replaceable(name.toStdString()) &&
        showMessage(QMessageBox::Question, windowTitle(),
                    tr("The profile \"%1\" exists already. Do you want to replace its settings?").arg(name),
                    QMessageBox::Yes | QMessageBox::No, QMessageBox::No) != QMessageBox::Yes)
        return;
    storeProfile();
    // Relies on storeProfile having made the stored profile current. It has to follow it, since
    // the ticked parts must be in the profile before the settings are.
    CSorvaneGraphApp::instance()->storeSettingsInSchema(*m_manager.current());
    commitProfiles(m_manager);
    // Before the message: of two windows that close at once, neither may leave the keyboard to the main window.
    accept();
    showMessage(QMessageBox::Information, tr("Success"),
                tr("The current application settings were saved into the profile\n\"%1\".")
                    .arg(QString::fromStdString(m_manager.currentName())));
}

void SaveProfileDialog::goToManager()
{
    // An existing profile gets the new ticks without a question, but its settings stay.
    storeProfile();
    // The other dialog starts from the program's collection, so the profile has to be there before
    // it opens.
    commitProfiles(m_manager);
    // Set before accept, so it is in place once the dialog has closed.
    m_advancedRequested = true;
    accept();
}
