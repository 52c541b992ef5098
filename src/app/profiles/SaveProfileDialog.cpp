#include "profiles/SaveProfileDialog.h"

#include "application/CSorvaneGraphApp.h"
#include "dialogs/Messages.h"
#include "profiles/ProfileFiles.h"
#include "profiles/SettingsPartList.h"
#include "widgets/RoundHelpButton.h"

#include <QBoxLayout>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>

SaveProfileDialog::SaveProfileDialog(QWidget *parent)
    : DialogBase("saveProfileDialog", parent)
    , SchemaEditorBase(settingsSchemas())
{
    m_nameLabel = new QLabel(this);
    m_schemeList = new FontStyleComboBox(this);
    m_schemeList->setObjectName("schemeList");
    m_schemeList->setEditable(true);
    m_schemeList->setInsertPolicy(QComboBox::NoInsert);
    m_schemeList->setCompleter(nullptr);
    m_nameLabel->setBuddy(m_schemeList);
    auto *name = new QHBoxLayout;
    name->addWidget(m_nameLabel);
    name->addWidget(m_schemeList, 1);

    m_partsGroup = new QGroupBox(this);
    m_partsLabel = new QLabel(this);
    m_properties = new SettingsPartList(false, this);
    auto *parts = new QVBoxLayout(m_partsGroup);
    parts->addWidget(m_partsLabel);
    parts->addWidget(m_properties);

    m_advancedButton = new QPushButton(this);
    m_advancedButton->setObjectName("m_advancedButton");
    QDialogButtonBox *buttons = createButtons(QDialogButtonBox::Save);
    buttons->disconnect(this);
    m_saveSettingsButton = buttons->button(QDialogButtonBox::Save);
    auto *help = new RoundHelpButton(this);
    auto *bottom = new QHBoxLayout;
    bottom->addWidget(m_advancedButton);
    bottom->addStretch();
    bottom->addWidget(buttons);
    bottom->addWidget(help);

    auto *layout = new QVBoxLayout(this);
    layout->addLayout(name);
    layout->addWidget(m_partsGroup);
    layout->addStretch();
    layout->addLayout(bottom);

    setSchemeCombo(m_schemeList);
    m_showHiddenSchemas = false;
    retranslateUi();
    m_schemeList->setEditText(defaultName());
    m_schemeList->lineEdit()->selectAll();
    m_properties->checkAll(true);
    connect(m_schemeList, qOverload<int>(&QComboBox::activated), this, &SaveProfileDialog::onProfileChosen);
    connect(m_schemeList, &QComboBox::editTextChanged, this, &SaveProfileDialog::keepNameFilled);
    connect(buttons, &QDialogButtonBox::accepted, this, &SaveProfileDialog::writeSettings);
    connect(m_advancedButton, &QPushButton::clicked, this, &SaveProfileDialog::goToManager);
    connect(help, &QAbstractButton::clicked, this,
            [] { CSorvaneGraphApp::instance()->showHelpTopic("main_profile-manager.html#making-one"); });
}

void SaveProfileDialog::retranslateUi()
{
    setWindowTitle(tr("Save Profile"));
    m_nameLabel->setText(tr("Profile Name:"));
    m_schemeList->setToolTip(tr("Enter a new profile name, or select an existing profile to overwrite it."));
    m_partsGroup->setTitle(tr("Profile Settings"));
    m_partsLabel->setText(tr("Types of settings to store in this profile:"));
    m_properties->setToolTip(tr("Check the settings to be stored in this profile. Consult the help manual for detailed "
                                "descriptions of each option."));
    m_advancedButton->setText(tr("Advanced Profile Settings..."));
    m_advancedButton->setToolTip(tr("Edit and save a profile with a more advanced interface"));
    m_saveSettingsButton->setText(tr("Write application settings to profile.."));

    const QString name = m_schemeList->currentText();
    m_manager.retranslate(settingsSchemas());
    fillSchemeCombo(false);
    m_schemeList->setEditText(name);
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
    const SettingsSchema *profile = m_manager.current();
    if (!profile)
        return;
    const std::string name = m_manager.displayName(m_manager.currentName());
    // A protected one can't be overwritten.
    m_schemeList->setEditText(
        QString::fromStdString(profile->readOnly || profile->isDefault ? m_manager.makeUniqueName(name) : name));
}

void SaveProfileDialog::keepNameFilled(const QString &text)
{
    if (!text.trimmed().isEmpty())
        return;
    m_schemeList->setEditText(defaultName());
    m_schemeList->lineEdit()->selectAll();
}

void SaveProfileDialog::storeProfile()
{
    std::string name = m_schemeList->currentText().trimmed().toStdString();
    const SettingsSchema *existing = m_manager.find(name);
    SettingsSchema profile;
    if (existing && !existing->readOnly && !existing->isDefault) {
        // Its own texts stay, and its settings until others are written.
        profile = *existing;
    } else if (const std::string freeName = m_manager.makeUniqueName(name); freeName != name) {
        showMessage(QMessageBox::Information, tr("Profile Name Conflict"),
                    tr("A read-only profile already exists with the name '%1'. Your profile will be automatically "
                       "renamed to '%2'.")
                        .arg(QString::fromStdString(name), QString::fromStdString(freeName)));
        name = freeName;
    }
    profile.included = m_properties->mask();
    m_manager.storeSchema(name, profile, true);
}

void SaveProfileDialog::writeSettings()
{
    storeProfile();
    CSorvaneGraphApp::instance()->storeSettingsInSchema(*m_manager.current());
    commitProfiles(m_manager);
    showMessage(QMessageBox::Information, tr("Success"),
                tr("The current application settings were saved into the profile\n\"%1\".")
                    .arg(QString::fromStdString(m_manager.currentName())));
    accept();
}

void SaveProfileDialog::goToManager()
{
    storeProfile();
    commitProfiles(m_manager);
    m_advancedRequested = true;
    accept();
}
