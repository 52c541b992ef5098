#include "profiles/ProfileManagerDlg.h"

#include "application/CSorvaneGraphApp.h"
#include "dialogs/Messages.h"
#include "profiles/ProfileFiles.h"
#include "profiles/ProfileKeys.h"
#include "profiles/SettingsPartList.h"
#include "propertytree/KeyEdit.h"
#include "widgets/ClickableLabel.h"
#include "widgets/RoundHelpButton.h"

#include <QCheckBox>
#include <QFileDialog>
#include <QFormLayout>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QPlainTextEdit>
#include <QPushButton>

namespace
{
constexpr int kDescriptionLines = 2;
constexpr int kFieldLength = 50; ///< characters

ClickableLabel *createLink(const char *name, QWidget *parent)
{
    auto *link = new ClickableLabel(parent);
    link->setObjectName(name);
    QFont bold = link->font();
    bold.setBold(true);
    link->setFont(bold);
    return link;
}
} // namespace

ProfileManagerDlg::ProfileManagerDlg(QWidget *parent)
    : DialogBase("profileManager", parent)
    , SchemaEditorBase(settingsSchemas())
{
    auto *layout = new QVBoxLayout(this);
    layout->setSizeConstraint(QLayout::SetFixedSize);
    layout->addWidget(createChooser());
    layout->addWidget(createProfileGroup());
    layout->addWidget(createFileButtons());

    setSchemeCombo(m_schemeList);
    m_saveButton = m_saveSchemeButton;
    m_deleteButton = m_deleteSchemeButton;
    m_readOnlyCheckBox = m_isReadOnly;
    m_showHiddenSchemas = false;
    connect(m_schemeList, qOverload<int>(&QComboBox::currentIndexChanged), this,
            [this] { onComboSelectionChanged(false); });
    connect(m_isReadOnly, &QCheckBox::clicked, this, [this] { onReadOnlyToggled(); });
    retranslateUi();
}

QPushButton *ProfileManagerDlg::addButton(const char *name, void (ProfileManagerDlg::*onClicked)())
{
    auto *button = new QPushButton(this);
    button->setObjectName(name);
    connect(button, &QPushButton::clicked, this, onClicked);
    return button;
}

QWidget *ProfileManagerDlg::createChooser()
{
    auto *chooser = new QWidget(this);
    m_profilesLabel = new QLabel(this);
    m_schemeList = new FontStyleComboBox(this);
    m_schemeList->setObjectName("schemeList");
    m_profilesLabel->setBuddy(m_schemeList);
    m_activateProfileButton = addButton("m_activateProfileButton", &ProfileManagerDlg::activateProfile);
    auto *choice = new QHBoxLayout;
    choice->addWidget(m_profilesLabel);
    choice->addWidget(m_schemeList, 1);
    choice->addWidget(m_activateProfileButton);

    m_createSchemeButton = addButton("createSchemeButton", &ProfileManagerDlg::createProfile);
    m_saveSchemeButton = addButton("saveSchemeButton", &ProfileManagerDlg::renameOrCopy);
    m_deleteSchemeButton = addButton("deleteSchemeButton", &ProfileManagerDlg::deleteProfile);
    m_isReadOnly = new QCheckBox(this);
    m_isReadOnly->setObjectName("isReadOnlyCheckbox");
    auto *buttons = new QHBoxLayout;
    buttons->addWidget(m_createSchemeButton);
    buttons->addWidget(m_saveSchemeButton);
    buttons->addWidget(m_deleteSchemeButton);
    buttons->addStretch();
    buttons->addWidget(m_isReadOnly);

    auto *layout = new QVBoxLayout(chooser);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->addLayout(choice);
    layout->addLayout(buttons);
    return chooser;
}

QWidget *ProfileManagerDlg::createProfileGroup()
{
    m_profileGroup = new QGroupBox(this);
    auto *form = new QFormLayout(m_profileGroup);
    const auto addRow = [&](QLabel *&label, QWidget *field, const char *name) {
        label = new QLabel(this);
        field->setObjectName(name);
        form->addRow(label, field);
    };
    m_profileName = new QLineEdit(this);
    m_profileName->setReadOnly(true);
    m_profileName->setMinimumWidth(kFieldLength * fontMetrics().averageCharWidth());
    addRow(m_nameLabel, m_profileName, "m_profileName");
    m_categoryCtrl = new QLineEdit(this);
    addRow(m_categoryLabel, m_categoryCtrl, "m_categoryCtrl");
    m_descriptionCtrl = new QPlainTextEdit(this);
    m_descriptionCtrl->setTabChangesFocus(true);
    // With less than a margin to spare, Qt shows a scroll bar though all lines fit.
    m_descriptionCtrl->setFixedHeight(kDescriptionLines * fontMetrics().lineSpacing() +
                                      3 * int(m_descriptionCtrl->document()->documentMargin()) + 1 +
                                      2 * m_descriptionCtrl->frameWidth());
    addRow(m_descriptionLabel, m_descriptionCtrl, "m_descriptionCtrl");

    m_hotkey = new KeyEdit(this);
    m_hotkey->setObjectName("m_hotkey");
    m_clearKeyButton = addButton("m_clearKeyButton", &ProfileManagerDlg::clearKey);
    auto *shortcut = new QHBoxLayout;
    shortcut->addWidget(m_hotkey, 1);
    shortcut->addWidget(m_clearKeyButton);
    m_shortcutLabel = new QLabel(this);
    form->addRow(m_shortcutLabel, shortcut);

    m_partsLabel = new QLabel(this);
    form->addRow(m_partsLabel);
    m_properties = new SettingsPartList(true, this);
    form->addRow(m_properties);
    m_checkLabel = new QLabel(this);
    m_checkTypesAll = createLink("m_checkTypesAll", this);
    m_checkTypesNone = createLink("m_checkTypesNone", this);
    m_writeSettingsButton = addButton("m_writeSettingsToProfileButton", &ProfileManagerDlg::writeSettings);
    auto *below = new QHBoxLayout;
    below->addWidget(m_checkLabel);
    below->addWidget(m_checkTypesAll);
    below->addWidget(m_checkTypesNone);
    below->addStretch();
    below->addWidget(m_writeSettingsButton);
    form->addRow(below);

    connect(m_categoryCtrl, &QLineEdit::textEdited, this, &ProfileManagerDlg::storeCategory);
    // The list shows it as a heading.
    connect(m_categoryCtrl, &QLineEdit::editingFinished, this, [this] { fillSchemeCombo(false); });
    connect(m_descriptionCtrl, &QPlainTextEdit::textChanged, this, &ProfileManagerDlg::storeDescription);
    connect(m_hotkey, &KeyEdit::finished, this, &ProfileManagerDlg::assignKey);
    connect(m_properties, &SettingsPartList::maskChanged, this, &ProfileManagerDlg::showAutomaticCategory);
    connect(m_checkTypesAll, &ClickableLabel::clicked, this, [this] { m_properties->checkAll(true); });
    connect(m_checkTypesNone, &ClickableLabel::clicked, this, [this] { m_properties->checkAll(false); });
    return m_profileGroup;
}

QWidget *ProfileManagerDlg::createFileButtons()
{
    auto *row = new QWidget(this);
    m_importButton = addButton("m_importFromFileButton", &ProfileManagerDlg::importFile);
    m_exportButton = addButton("m_exportToFileButton", &ProfileManagerDlg::exportFile);
    auto *help = new RoundHelpButton(this);
    connect(help, &QAbstractButton::clicked, this,
            [] { CSorvaneGraphApp::instance()->showHelpTopic("main_profile-manager.html#the-profile-manager"); });
    auto *layout = new QHBoxLayout(row);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->addWidget(m_importButton);
    layout->addWidget(m_exportButton);
    layout->addStretch();
    layout->addWidget(help);
    return row;
}

void ProfileManagerDlg::retranslateUi()
{
    setWindowTitle(tr("Profile Settings", "window title"));
    m_profilesLabel->setText(tr("Profiles:"));
    m_schemeList->setToolTip(tr("Select profile from a list of existing ones."));
    m_activateProfileButton->setText(tr("Activate"));
    m_activateProfileButton->setToolTip(
        tr("Apply the settings of the currently selected profile to the application.<br/>This is the same as selecting "
           "the profile from the list on the toolbar."));
    m_createSchemeButton->setText(tr("Create New"));
    m_createSchemeButton->setToolTip(tr("Create new profile."));
    m_saveSchemeButton->setText(tr("Rename / Copy"));
    m_saveSchemeButton->setToolTip(tr("Rename the current profile, or save a copy under a new name."));
    m_deleteSchemeButton->setText(tr("Delete"));
    m_deleteSchemeButton->setToolTip(tr("Delete the current profile."));
    m_isReadOnly->setText(tr("Read-only"));
    m_isReadOnly->setToolTip(tr("Make the current profile read-only to prevent it from being modified."));

    m_profileGroup->setTitle(tr("Profile Settings"));
    m_nameLabel->setText(tr("Name:"));
    m_profileName->setToolTip(tr("Name of the currently selected profile"));
    m_categoryLabel->setText(tr("Category:"));
    m_categoryCtrl->setToolTip(tr("Enter a category, or use the default category that is assigned based on the "
                                  "settings in this profile."));
    m_descriptionLabel->setText(tr("Description:"));
    m_descriptionCtrl->setToolTip(tr("Enter a description for this profile."));
    m_shortcutLabel->setText(tr("Shortcut:"));
    m_hotkey->setToolTip(tr("Enter a hotkey to activate this profile."));
    m_clearKeyButton->setText(tr("Clear Key"));
    m_clearKeyButton->setToolTip(tr("Remove the associated hotkey."));
    m_partsLabel->setText(tr("Types of settings to store:"));
    m_properties->setToolTip(tr("Check the settings to be stored in this profile. Consult the help manual for detailed "
                                "descriptions of each option."));
    m_checkLabel->setText(tr("Check:"));
    m_checkTypesAll->setText(tr("All"));
    m_checkTypesNone->setText(tr("None"));
    m_writeSettingsButton->setText(tr("Write application settings to profile"));
    m_writeSettingsButton->setToolTip(tr("Save the selected application settings into the current profile."));

    m_importButton->setText(tr("Import"));
    m_importButton->setToolTip(tr("Import a profile from a file."));
    m_exportButton->setText(tr("Export"));
    m_exportButton->setToolTip(tr("Export the current profile to a file."));

    m_manager.retranslate(settingsSchemas());
    fillSchemeCombo(true);
}

// The profile shown

SettingsSchema *ProfileManagerDlg::editable()
{
    SettingsSchema *const profile = m_manager.current();
    return profile && !profile->readOnly && !profile->isDefault ? profile : nullptr;
}

void ProfileManagerDlg::applySchema(const SettingsSchema &schema)
{
    m_profileName->setText(QString::fromStdString(m_manager.displayName(m_manager.currentName())));
    m_properties->showProfile(&schema);
    m_categoryCtrl->setText(QString::fromStdString(schema.displayCategory()));
    const QSignalBlocker blocker(m_descriptionCtrl);
    m_descriptionCtrl->setPlainText(QString::fromStdString(schema.description));
    showKey();
}

void ProfileManagerDlg::onNoSchemaSelected()
{
    m_profileName->clear();
    m_properties->showProfile(nullptr);
    m_categoryCtrl->clear();
    const QSignalBlocker blocker(m_descriptionCtrl);
    m_descriptionCtrl->clear();
    showKey();
}

void ProfileManagerDlg::updateSchemeControls(bool anySelected, bool, bool canChangeReadOnly, bool readOnly)
{
    // Unlike other schemas, profiles may all go.
    SchemaEditorBase::updateSchemeControls(anySelected, editable() != nullptr, canChangeReadOnly, readOnly);
    for (QWidget *control : {static_cast<QWidget *>(m_activateProfileButton), static_cast<QWidget *>(m_exportButton),
                             static_cast<QWidget *>(m_hotkey), static_cast<QWidget *>(m_clearKeyButton)})
        control->setEnabled(anySelected);
    for (QWidget *control : {static_cast<QWidget *>(m_categoryCtrl), static_cast<QWidget *>(m_descriptionCtrl),
                             static_cast<QWidget *>(m_properties), static_cast<QWidget *>(m_checkTypesAll),
                             static_cast<QWidget *>(m_checkTypesNone), static_cast<QWidget *>(m_writeSettingsButton)})
        control->setEnabled(editable() != nullptr);
}

void ProfileManagerDlg::storeCategory()
{
    SettingsSchema *const profile = editable();
    if (!profile)
        return;
    const std::string text = m_categoryCtrl->text().trimmed().toStdString();
    // An empty one follows the kinds of settings.
    profile->category = text == describeIncludedParts(m_properties->mask()) ? std::string() : text;
}

void ProfileManagerDlg::showAutomaticCategory()
{
    if (editable() && editable()->category.empty())
        m_categoryCtrl->setText(QString::fromStdString(describeIncludedParts(m_properties->mask())));
}

void ProfileManagerDlg::storeDescription()
{
    if (SettingsSchema *const profile = editable())
        profile->description = m_descriptionCtrl->toPlainText().toStdString();
}

void ProfileManagerDlg::showKey()
{
    const QKeySequence keys = m_manager.current() ? ProfileKeys::keyOf(m_manager.currentName()) : QKeySequence();
    m_hotkey->setKeys(keys);
    m_hotkey->setText(keys.toString(QKeySequence::NativeText));
}

void ProfileManagerDlg::assignKey()
{
    if (m_manager.current())
        ProfileKeys::assign(m_manager.currentName(), m_hotkey->keys());
    showKey();
}

void ProfileManagerDlg::clearKey()
{
    m_hotkey->setKeys({});
    assignKey();
}

// Commands

void ProfileManagerDlg::activateProfile()
{
    if (!m_manager.current())
        return;
    const SettingsSchema profile = *m_manager.current();
    CSorvaneGraphApp::instance()->applySettingsSchema(profile);
    // It may have brought others.
    showKey();
    showMessage(QMessageBox::Information, tr("Success"),
                tr("The settings from the profile \"%1\" were applied.").arg(m_profileName->text()));
}

void ProfileManagerDlg::createProfile()
{
    SaveSchemaDialog::Request request;
    request.name = m_manager.makeUniqueName(tr("New profile").toStdString());
    request.showsDescription = true;
    SaveSchemaDialog dialog(request, this);
    dialog.setCreatingNew(true);
    if (dialog.exec() != QDialog::Accepted)
        return;
    SettingsSchema profile;
    profile.description = dialog.schemaDescription().toStdString();
    profile.category = dialog.category().trimmed().toStdString();
    std::string name = dialog.schemaName().toStdString();
    if (m_manager.storeSchema(name, profile, false))
        fillSchemeCombo(true);
}

void ProfileManagerDlg::renameOrCopy()
{
    const std::string oldName = m_manager.currentName();
    onSaveScheme();
    if (!m_manager.find(oldName)) {
        ProfileKeys::rename(oldName, m_manager.currentName());
        showKey();
    }
}

void ProfileManagerDlg::deleteProfile()
{
    const std::string name = m_manager.currentName();
    if (!m_manager.removeCurrent(true))
        return;
    ProfileKeys::remove(name);
    fillSchemeCombo(true);
}

void ProfileManagerDlg::writeSettings()
{
    SettingsSchema *const profile = editable();
    if (!profile)
        return;
    profile->included = m_properties->mask();
    CSorvaneGraphApp::instance()->storeSettingsInSchema(*profile);
    commitProfiles(m_manager);
    fillSchemeCombo(true);
    showMessage(QMessageBox::Information, tr("Success"),
                tr("The current settings were saved into the profile\n\"%1\".").arg(m_profileName->text()));
}

void ProfileManagerDlg::importFile()
{
    const QString path =
        QFileDialog::getOpenFileName(this, tr("Import File"), profileFolder(), SaveSchemaDialog::settingsFileFilter());
    if (!path.isEmpty() && importProfile(path, m_manager, this))
        fillSchemeCombo(true);
}

void ProfileManagerDlg::exportFile()
{
    exportProfile(m_manager, this);
}

void ProfileManagerDlg::done(int result)
{
    commitProfiles(m_manager);
    DialogBase::done(result);
}
