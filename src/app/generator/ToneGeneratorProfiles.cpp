#include "generator/ToneGeneratorProfiles.h"

#include "application/CSorvaneGraphApp.h"
#include "dialogs/Messages.h"
#include "foundation/Version.h"

#include <QCheckBox>
#include <QLabel>
#include <QPushButton>
#include <QVBoxLayout>

namespace
{
constexpr int kShownCharacters = 16;
}

ToneGeneratorProfiles::ToneGeneratorProfiles(QWidget *parent, Options::ToneGeneratorOptions &settings)
    : TranslatedPage(parent)
    , SchemaEditorBase(toneGeneratorSchemas())
    , m_settings(settings)
{
    auto *label = create<QLabel>("", QT_TR_NOOP("Profile:"));
    m_reloadProfileButton = create<QPushButton>("m_reloadProfileButton", QT_TR_NOOP("Reload"));
    auto *saveButton = create<QPushButton>("renameCopyButton", QT_TR_NOOP("Save"));
    auto *deleteButton = create<QPushButton>("deleteButton", QT_TR_NOOP("Delete"));
    auto *readOnly = create<QCheckBox>("isReadOnlyCheckBox", QT_TR_NOOP("Read-only"));
    auto *combo = create<FontStyleComboBox>("schemeListCombo");
    // Names of any length must not widen the window.
    combo->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);
    combo->setMinimumContentsLength(kShownCharacters);
    label->setBuddy(combo);

    auto *layout = new QVBoxLayout(this);
    layout->setContentsMargins(0, 0, 0, 0);
    for (QWidget *widget :
         std::initializer_list<QWidget *>{label, combo, m_reloadProfileButton, saveButton, deleteButton, readOnly})
        layout->addWidget(widget);

    setSchemeCombo(combo);
    m_saveButton = saveButton;
    m_deleteButton = deleteButton;
    m_readOnlyCheckBox = readOnly;
    updateTexts();
    showHeading();

    connect(combo, qOverload<int>(&QComboBox::activated), this, &ToneGeneratorProfiles::OnCbnSelchangeScheme);
    connect(m_reloadProfileButton, &QPushButton::clicked, this, &ToneGeneratorProfiles::onClickApplyProfile);
    connect(saveButton, &QPushButton::clicked, this, &ToneGeneratorProfiles::OnBnClickedSaveSchemeAs);
    connect(deleteButton, &QPushButton::clicked, this, [this] {
        if (onDeleteScheme())
            commit();
    });
    connect(readOnly, &QCheckBox::toggled, this, &ToneGeneratorProfiles::OnBnClickedReadOnly);
}

void ToneGeneratorProfiles::retranslateUi()
{
    m_combo->setToolTip(tr("Load a predefined or saved settings profile."));
    m_reloadProfileButton->setToolTip(tr("Reload the last selected profile."));
    m_saveButton->setToolTip(tr("Save the current settings into a profile."));
    m_deleteButton->setToolTip(tr("Delete the current profile."));
    m_readOnlyCheckBox->setToolTip(tr("Make the current profile read-only."));
    const bool showsHeading = m_combo->currentIndex() == 0;
    fillSchemeCombo(false);
    if (showsHeading)
        showHeading();
}

// The list

void ToneGeneratorProfiles::fillSchemeCombo(bool apply)
{
    SchemaEditorBase::fillSchemeCombo(false);
    {
        const QSignalBlocker blocker(m_combo);
        m_combo->insertItem(0, tr("Saved Profiles"));
        m_combo->setItemData(0, true, FontStyleComboBox::HeadingRole);
    }
    if (!m_manager.current())
        showHeading();
    if (apply)
        onComboSelectionChanged(true);
}

void ToneGeneratorProfiles::showHeading()
{
    const QSignalBlocker blocker(m_combo);
    m_combo->setCurrentIndex(0);
    updateSchemeControls(false, false, false, false);
}

void ToneGeneratorProfiles::updateSchemeControls(bool anySelected, bool canDelete, bool canChangeReadOnly,
                                                 bool readOnly)
{
    m_reloadProfileButton->setEnabled(anySelected);
    // The settings can always be saved.
    SchemaEditorBase::updateSchemeControls(true, canDelete, canChangeReadOnly, readOnly);
}

void ToneGeneratorProfiles::OnCbnSelchangeScheme(int row)
{
    // The title of the list is no choice.
    if (row > 0)
        onComboSelectionChanged(true);
}

void ToneGeneratorProfiles::onClickApplyProfile()
{
    if (!m_manager.current())
        return;
    const Options::ToneGeneratorOptions profile = *m_manager.current();
    applySchema(profile);
}

void ToneGeneratorProfiles::OnBnClickedReadOnly()
{
    Options::ToneGeneratorOptions *const profile = m_manager.current();
    if (!profile)
        return;
    profile->readOnly = m_readOnlyCheckBox->isChecked() || profile->isDefault;
    fillSchemeCombo(false);
    commit();
}

// Profiles and settings

ToneGeneratorProfiles::Resonances ToneGeneratorProfiles::askForResonances()
{
    PlainMessageBox box(QMessageBox::Question, kProductTitle,
                        tr("The profile \"%1\" contains resonances that will overwrite your current ones.")
                            .arg(QString::fromStdString(m_manager.displayName(m_manager.currentName()))),
                        QMessageBox::Cancel, this);
    box.setInformativeText(tr("What do you want to do?"));
    const QAbstractButton *const keep = box.addButton(tr("Keep current"), QMessageBox::RejectRole);
    const QAbstractButton *const load = box.addButton(tr("Load from profile"), QMessageBox::AcceptRole);
    box.setEscapeButton(QMessageBox::Cancel);
    box.exec();
    return box.clickedButton() == keep ? KeepCurrent : box.clickedButton() == load ? LoadFromProfile : Cancelled;
}

void ToneGeneratorProfiles::applySchema(const Options::ToneGeneratorOptions &profile)
{
    bool withResonances = profile.applyFormantFilter;
    if (withResonances && m_settings.applyFormantFilter) {
        const Resonances answer = askForResonances();
        if (answer == Cancelled) {
            m_manager.clearCurrent();
            fillSchemeCombo(false);
            return;
        }
        withResonances = answer == LoadFromProfile;
    }
    m_settings.applyProfile(profile, withResonances, true);
    emit profileApplied(withResonances);
}

void ToneGeneratorProfiles::OnBnClickedSaveSchemeAs()
{
    emit aboutToSave();
    Options::ToneGeneratorOptions profile;
    SaveSchemaDialog::Request request;
    request.showsDescription = true;
    if (const Options::ToneGeneratorOptions *current = m_manager.current()) {
        profile = *current;
        request.offersOverwrite = !profile.readOnly && !profile.isDefault;
        request.name = m_manager.displayName(m_manager.currentName());
        if (!request.offersOverwrite)
            request.name = m_manager.makeUniqueName(request.name);
        request.description = profile.description;
        request.category = m_manager.schemaCategoryOrDefault(profile);
        request.exportObject = &profile;
    }
    SaveSchemaDialog dialog(request, window());
    if (dialog.exec() == QDialog::Accepted) {
        std::string name = dialog.schemaName().toStdString();
        // A copy of its own: neither read-only nor built in, whatever the settings were loaded from.
        if (m_manager.storeSchema(name, m_settings, request.offersOverwrite && dialog.overwriteExisting())) {
            m_manager.current()->description = dialog.schemaDescription().toStdString();
            m_manager.current()->category = dialog.category().toStdString();
            fillSchemeCombo(false);
        }
    }
    commit();
}

void ToneGeneratorProfiles::commit()
{
    toneGeneratorSchemas() = schemas();
    CSorvaneGraphApp::instance()->saveUserSettings();
}
