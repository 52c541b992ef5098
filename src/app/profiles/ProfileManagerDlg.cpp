/*
 * Lets the user edit, create, rename, delete, import, export and apply profiles in m_manager, the
 * dialog's copy of the collection. A choice in the list leads through the base class to
 * applySchema or onNoSchemaSelected, which fill the fields. Edits of category and description go
 * straight into the current profile, but ticked parts reach it only through writeSettings.
 * Shortcuts bypass the copy: ProfileKeys changes the hotkey table in force at once. Closing the
 * dialog runs done, which hands the copy to the program.
 */
#include "profiles/ProfileManagerDlg.h"

#include "application/CSorvaneGraphApp.h"
#include "dialogs/Messages.h"
#include "profiles/ProfileFiles.h"
#include "profiles/ProfileKeys.h"
#include "profiles/SettingsPartList.h"
#include "propertytree/KeyEdit.h"
#include "widgets/ClickableLabel.h"
#include "widgets/Named.h"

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

ClickableLabel *createLink(const QString &text, const char *name, QWidget *parent)
{
    auto *link = named(new ClickableLabel(parent), name);
    link->setText(text);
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
    setWindowTitle(tr("Profile Settings", "window title"));
    auto *layout = new QVBoxLayout(this);
    // The window keeps the size its contents ask for, and the user can't resize it.
    layout->setSizeConstraint(QLayout::SetFixedSize);
    layout->addWidget(createChooser());
    layout->addWidget(createProfileGroup());
    layout->addWidget(createFileButtons());

    // Has to be set before the list is filled below.
    m_showHiddenSchemas = false;
    connect(m_combo, qOverload<int>(&QComboBox::currentIndexChanged), this, [this] { onComboSelectionChanged(false); });
    // Unlike toggled, clicked is sent only for the user's action, so setting the box from code
    // when another profile is shown doesn't change that profile.
    connect(m_readOnlyCheckBox, &QCheckBox::clicked, this, [this] { onReadOnlyToggled(); });
    // Comes last, because filling can call applySchema and updateSchemeControls, which use the
    // controls created above.
    fillSchemeCombo(true);
}

// The dialog is both the button's parent, which deletes it, and the receiver of the click.
QPushButton *ProfileManagerDlg::addButton(const char *name, const QString &text, const QString &toolTip,
                                          void (ProfileManagerDlg::*onClicked)())
{
    auto *button = named(new QPushButton(text, this), name);
    button->setToolTip(toolTip);
    connect(button, &QPushButton::clicked, this, onClicked);
    return button;
}

QWidget *ProfileManagerDlg::createChooser()
{
    auto *chooser = new QWidget(this);
    // Sets m_combo, which the lines below use, so it has to come first.
    setSchemeCombo(named(new FontStyleComboBox(this), "schemeList"));
    m_combo->setToolTip(tr("Select profile from a list of existing ones."));
    m_activateProfileButton =
        addButton("m_activateProfileButton", tr("Activate"),
                  tr("Apply the settings of the currently selected profile to the application.<br/>This is the same as "
                     "selecting the profile from the list on the toolbar."),
                  &ProfileManagerDlg::activateProfile);
    auto *choice = new QHBoxLayout;
    choice->addWidget(createLabel(tr("Profiles:"), m_combo));
    choice->addWidget(m_combo, 1);
    choice->addWidget(m_activateProfileButton);

    auto *buttons = new QHBoxLayout;
    buttons->addWidget(addButton("createSchemeButton", tr("Create New"), tr("Create new profile."),
                                 &ProfileManagerDlg::createProfile));
    // This button, the delete button and the read-only box are members of the base class, whose
    // updateSchemeControls switches them.
    m_saveButton =
        addButton("saveSchemeButton", tr("Rename / Copy"),
                  tr("Rename the current profile, or save a copy under a new name."), &ProfileManagerDlg::renameOrCopy);
    buttons->addWidget(m_saveButton);
    m_deleteButton = addButton("deleteSchemeButton", tr("Delete"), tr("Delete the current profile."),
                               &ProfileManagerDlg::deleteProfile);
    buttons->addWidget(m_deleteButton);
    buttons->addStretch();
    m_readOnlyCheckBox = named(new QCheckBox(tr("Read-only"), this), "isReadOnlyCheckbox");
    m_readOnlyCheckBox->setToolTip(tr("Make the current profile read-only to prevent it from being modified."));
    buttons->addWidget(m_readOnlyCheckBox);

    auto *layout = new QVBoxLayout(chooser);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->addLayout(choice);
    layout->addLayout(buttons);
    return chooser;
}

QWidget *ProfileManagerDlg::createProfileGroup()
{
    auto *group = new QGroupBox(tr("Profile Settings"), this);
    auto *form = new QFormLayout(group);

    m_profileName = named(new QLineEdit(this), "m_profileName");
    // The name is only shown here; renameOrCopy changes it, since the shortcut has to move along
    // with it.
    m_profileName->setReadOnly(true);
    // With an average character 7 pixels wide, the field is at least 50 * 7 = 350 pixels wide.
    m_profileName->setMinimumWidth(kFieldLength * fontMetrics().averageCharWidth());
    m_profileName->setToolTip(tr("Name of the currently selected profile"));
    form->addRow(tr("Name:"), m_profileName);
    m_categoryCtrl = named(new QLineEdit(this), "m_categoryCtrl");
    m_categoryCtrl->setToolTip(tr("Enter a category, or use the default category that is assigned based on the "
                                  "settings in this profile."));
    form->addRow(tr("Category:"), m_categoryCtrl);
    m_descriptionCtrl = named(new QPlainTextEdit(this), "m_descriptionCtrl");
    // Tab moves on to the next field instead of being typed into the description.
    m_descriptionCtrl->setTabChangesFocus(true);
    // With less than a margin to spare, Qt shows a scroll bar though all lines fit.
    m_descriptionCtrl->setFixedHeight(kDescriptionLines * fontMetrics().lineSpacing() +
                                      3 * int(m_descriptionCtrl->document()->documentMargin()) + 1 +
                                      2 * m_descriptionCtrl->frameWidth());
    m_descriptionCtrl->setToolTip(tr("Enter a description for this profile."));
    form->addRow(tr("Description:"), m_descriptionCtrl);

    m_hotkey = named(new KeyEdit(this), "m_hotkey");
    m_hotkey->setToolTip(tr("Enter a hotkey to activate this profile."));
    // A Tab key that only passes by would become the shortcut.
    m_hotkey->setFocusPolicy(Qt::ClickFocus);
    m_clearKeyButton = addButton("m_clearKeyButton", tr("Clear Key"), tr("Remove the associated hotkey."),
                                 &ProfileManagerDlg::clearKey);
    auto *shortcut = new QHBoxLayout;
    shortcut->addWidget(m_hotkey, 1);
    shortcut->addWidget(m_clearKeyButton);
    form->addRow(createLabel(tr("Shortcut:"), m_hotkey), shortcut);

    form->addRow(new QLabel(tr("Types of settings to store:"), this));
    m_properties = new SettingsPartList(true, this);
    m_properties->setToolTip(tr("Check the settings to be stored in this profile. Consult the help manual for detailed "
                                "descriptions of each option."));
    form->addRow(m_properties);

    m_checkTypesAll = createLink(tr("All"), "m_checkTypesAll", this);
    m_checkTypesNone = createLink(tr("None"), "m_checkTypesNone", this);
    m_writeSettingsButton = addButton("m_writeSettingsToProfileButton", tr("Write application settings to profile"),
                                      tr("Save the selected application settings into the current profile."),
                                      &ProfileManagerDlg::writeSettings);
    auto *below = new QHBoxLayout;
    below->addWidget(new QLabel(tr("Check:"), this));
    below->addWidget(m_checkTypesAll);
    below->addWidget(m_checkTypesNone);
    below->addStretch();
    below->addWidget(m_writeSettingsButton);
    form->addRow(below);

    // textEdited reports only what the user types, so the setText calls in applySchema and
    // showAutomaticCategory don't store anything.
    connect(m_categoryCtrl, &QLineEdit::textEdited, this, &ProfileManagerDlg::storeCategory);
    // The list shows it as a heading.
    connect(m_categoryCtrl, &QLineEdit::editingFinished, this, [this] { fillSchemeCombo(false); });
    // This signal also comes when code sets the text, which is why applySchema and
    // onNoSchemaSelected block it.
    connect(m_descriptionCtrl, &QPlainTextEdit::textChanged, this, &ProfileManagerDlg::storeDescription);
    connect(m_hotkey, &KeyEdit::finished, this, &ProfileManagerDlg::assignKey);
    connect(m_properties, &SettingsPartList::maskChanged, this, &ProfileManagerDlg::showAutomaticCategory);
    connect(m_checkTypesAll, &ClickableLabel::clicked, this, [this] { m_properties->checkAll(true); });
    connect(m_checkTypesNone, &ClickableLabel::clicked, this, [this] { m_properties->checkAll(false); });
    return group;
}

QWidget *ProfileManagerDlg::createFileButtons()
{
    auto *row = new QWidget(this);
    auto *layout = new QHBoxLayout(row);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->addWidget(addButton("m_importFromFileButton", tr("Import"), tr("Import a profile from a file."),
                                &ProfileManagerDlg::importFile));
    m_exportButton = addButton("m_exportToFileButton", tr("Export"), tr("Export the current profile to a file."),
                               &ProfileManagerDlg::exportFile);
    layout->addWidget(m_exportButton);
    layout->addStretch();
    layout->addWidget(createHelpButton("main_profile-manager.html#the-profile-manager"));
    return row;
}

// The profile shown

SettingsSchema *ProfileManagerDlg::editable()
{
    // Looked up on each call, because the current profile changes with the list. Read-only and
    // default profiles give null, and the functions that store edits then do nothing.
    SettingsSchema *const profile = m_manager.current();
    return profile && !profile->readOnly && !profile->isDefault ? profile : nullptr;
}

void ProfileManagerDlg::applySchema(const SettingsSchema &schema)
{
    m_profileName->setText(QString::fromStdString(m_manager.displayName(m_manager.currentName())));
    // Comes before the category: a maskChanged sent from here would write the automatic category
    // into the same field, and the line below then sets the right text.
    m_properties->showProfile(&schema);
    m_categoryCtrl->setText(QString::fromStdString(schema.displayCategory()));
    // Without the blocker, showing the description would run storeDescription and write it back
    // into the profile.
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

// The base class's answer on deleting is ignored and replaced by whether the profile is editable,
// so even the last one can be deleted if it isn't protected.
void ProfileManagerDlg::updateSchemeControls(bool anySelected, bool, bool canChangeReadOnly, bool readOnly)
{
    // Unlike other schemas, profiles may all go.
    SchemaEditorBase::updateSchemeControls(anySelected, editable() != nullptr, canChangeReadOnly, readOnly);
    // These need a profile but don't change it. The shortcut is among them because it is kept in
    // the hotkey table, so a read-only profile can have one too.
    for (QWidget *control :
         std::initializer_list<QWidget *>{m_activateProfileButton, m_exportButton, m_hotkey, m_clearKeyButton})
        control->setEnabled(anySelected);
    for (QWidget *control : std::initializer_list<QWidget *>{m_categoryCtrl, m_descriptionCtrl, m_properties,
                                                             m_checkTypesAll, m_checkTypesNone, m_writeSettingsButton})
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
    // A category the user typed isn't empty and so is left alone. The text follows the ticks
    // shown, even before writeSettings stores them.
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
    // Read from the table in force rather than from the field, so the field shows what really
    // applies.
    const QKeySequence keys = m_manager.current() ? ProfileKeys::keyOf(m_manager.currentName()) : QKeySequence();
    m_hotkey->setKeys(keys);
    m_hotkey->setText(keys.toString(QKeySequence::NativeText));
}

void ProfileManagerDlg::assignKey()
{
    // The answer isn't needed: if the user refuses to take the keys from another command, showKey
    // puts the former ones back into the field.
    if (m_manager.current())
        ProfileKeys::assign(m_manager.currentName(), m_hotkey->keys());
    showKey();
    // Return and Escape are meant for the dialog again.
    m_hotkey->clearFocus();
}

void ProfileManagerDlg::clearKey()
{
    // Takes the same way as typed keys, so an empty sequence reaches ProfileKeys::assign and
    // removes the shortcut.
    m_hotkey->setKeys({});
    assignKey();
}

// Commands

void ProfileManagerDlg::activateProfile()
{
    if (!m_manager.current())
        return;
    // The profile is applied as it stands in the dialog, with edits that the program's collection
    // doesn't have yet.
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
    // The suggestion is a name not yet taken, so the user can accept it as it is.
    request.name = m_manager.makeUniqueName(tr("New profile").toStdString());
    request.showsDescription = true;
    SaveSchemaDialog dialog(request, this);
    dialog.setCreatingNew(true);
    if (dialog.exec() != QDialog::Accepted)
        return;
    // Only the texts are filled in here; the application's settings come into the profile with
    // writeSettings.
    SettingsSchema profile;
    profile.description = dialog.schemaDescription().toStdString();
    profile.category = dialog.category().trimmed().toStdString();
    std::string name = dialog.schemaName().toStdString();
    // If storing fails, the list stays as it was.
    if (m_manager.storeSchema(name, profile, false))
        fillSchemeCombo(true);
}

void ProfileManagerDlg::renameOrCopy()
{
    // onSaveScheme handles both renaming and copying, and the old name tells them apart
    // afterwards. After renaming "A" to "B", "A" is no longer found and its keys move to "B".
    // After a copy, or when the user cancels, "A" is still there and keeps them.
    const std::string oldName = m_manager.currentName();
    onSaveScheme();
    if (!m_manager.find(oldName)) {
        ProfileKeys::rename(oldName, m_manager.currentName());
        showKey();
    }
}

void ProfileManagerDlg::deleteProfile()
{
    // Taken beforehand, since after the deletion the current name is no longer this one. The keys
    // go only if the profile was really deleted.
    const std::string name = m_manager.currentName();
    if (onDeleteScheme(true))
        ProfileKeys::remove(name);
}

void ProfileManagerDlg::writeSettings()
{
    SettingsSchema *const profile = editable();
    if (!profile)
        return;
    // The ticks are stored first, so that the profile already names its parts when the application
    // writes its settings into it.
    profile->included = m_properties->mask();
    CSorvaneGraphApp::instance()->storeSettingsInSchema(*profile);
    // Hands over all edits made so far, not just this profile, without waiting for the dialog to
    // close.
    commitProfiles(m_manager);
    fillSchemeCombo(true);
    showMessage(QMessageBox::Information, tr("Success"),
                tr("The current settings were saved into the profile\n\"%1\".").arg(m_profileName->text()));
}

void ProfileManagerDlg::importFile()
{
    const QString path =
        QFileDialog::getOpenFileName(this, tr("Import File"), profileFolder(), SaveSchemaDialog::settingsFileFilter());
    // The profile is added to the dialog's copy and is current there; refilling the list shows it.
    // After a cancelled or failed import nothing needs refreshing.
    if (!path.isEmpty() && importProfile(path, m_manager, this))
        fillSchemeCombo(true);
}

void ProfileManagerDlg::exportFile()
{
    exportProfile(m_manager, this);
}

void ProfileManagerDlg::done(int result)
{
    // QDialog sends accept, reject and the window's close button through here, so edits are kept
    // even after Escape. The commit also announces the options, which lets the window's actions
    // follow changed shortcuts.
    commitProfiles(m_manager);
    DialogBase::done(result);
}
