/*
 * Edits a working copy of the colour maps. The map being edited is the one inside the gradient
 * editor: the settings tab holds a reference to it and the tree of linked colours is read into it,
 * so all three work on the same object. Their edits end in storeMap, which hands the map to the
 * schema base class. notifySchemaChanged then copies the current map into the options and has the
 * graph views take the new colours. Only OnOK writes the collection back to the program and
 * applies the linked colours to the interface.
 */
#include "colourmaps/ColorSchemeDialog.h"

#include "colourmaps/ColorGradientEditor.h"
#include "colourmaps/ColorSchemeSettingsPage.h"
#include "colours/CustomUIListener.h"
#include "colours/FontAndColorSchema.h"
#include "core/AppEngine.h"
#include "customization/CustomizeLinkedColorsCtrl.h"
#include "customization/TreeFolding.h"
#include "interfaces/MainView.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"

#include <QCheckBox>
#include <QGroupBox>
#include <QHBoxLayout>
#include <QPushButton>
#include <QTabWidget>

namespace
{
constexpr int kSpacing = 12;
constexpr char kTreeName[] = "LinkedColors";

/// Gives the view the colours of the options, without analysing or laying out anything.
void recolourViews(FileSession &session)
{
    // A session may have no graph view, and is passed over then.
    if (MainView *view = session.getGraphView())
        view->commitAnalysisChange();
}

/// The interface without the colours that the map brings along.
const ColorTable::ColorTableInstance &baseColours()
{
    // Without a current colour schema the standard colours serve as the base.
    const FontAndColorSchema *schema = fontAndColorSchemas().current();
    return schema ? schema->colors : ColorTable::standardColors();
}

// Stops at the first entry that differs. OnOK uses it to spare the interface a refresh when the
// linked colours had no effect.
bool haveSameColours(const ColorTable::ColorTableInstance &a, const ColorTable::ColorTableInstance &b)
{
    for (int entry = 0; entry < ColorTable::kCount; ++entry) {
        if (a.color(entry) != b.color(entry))
            return false;
    }
    return true;
}
} // namespace

// The editor has to be declared and created before the settings page, which takes a reference to
// the editor's map.
ColorSchemeDialog::ColorSchemeDialog(QWidget *parent)
    : OptionsPage(parent)
    , SchemaEditorBase(colorGradientSchemas())
    , m_colorGradientEditor(create<ColorGradientEditor>("m_colorGradientEditor"))
    , m_tabWidget(create<QTabWidget>("m_tabWidget"))
    , m_settings(new ColorSchemeSettingsPage(m_colorGradientEditor->map(), this))
    , m_linkedColors(new CustomizeLinkedColorsCtrl(this))
{
    showLevels();
    // The titles stay empty here; retranslateUi sets them by position, so settings must remain tab
    // 0 and linked colours tab 1.
    m_tabWidget->addTab(m_settings, QString());
    m_tabWidget->addTab(m_linkedColors, QString());
    // Needs the tabs to be there already. OnKillActive stores the index.
    m_tabWidget->setCurrentIndex(AppEngine::instance()->getOptions().activeColorSchemeTab);

    auto *controls = new QVBoxLayout;
    controls->setSpacing(kSpacing);
    controls->addWidget(createSchemaGroup());
    controls->addWidget(m_tabWidget, 1);
    auto *content = new QWidget(this);
    auto *layout = new QHBoxLayout(content);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->setSpacing(kSpacing);
    layout->addWidget(m_colorGradientEditor);
    layout->addLayout(controls, 1);
    addWidget(content, 1);

    updateTexts();
    restoreFolding(*m_linkedColors, kTreeName);
    // Connected after the controls are filled, so nothing they emit during that reaches storeMap.
    connect(m_colorGradientEditor, &ColorGradientEditor::gradientChanged, this, &ColorSchemeDialog::storeMap);
    connect(m_settings, &ColorSchemeSettingsPage::mapEdited, this, &ColorSchemeDialog::storeMap);
    connect(m_settings, &ColorSchemeSettingsPage::levelsChanged, this, &ColorSchemeDialog::showLevels);
    connect(m_linkedColors, &PropertyTree::edited, this, [this] {
        // The tree's colours must be in the map before it is stored, else the edit would be
        // missing from the collection.
        m_linkedColors->readInto(m_colorGradientEditor->map().linkedColors);
        storeMap();
    });
}

QWidget *ColorSchemeDialog::createSchemaGroup()
{
    auto *group = create<QGroupBox>("", QT_TR_NOOP("Selected Colormap"));
    setSchemeCombo(create<ColorSchemeCombo>("schemeList"));
    // The combo gets a pointer to the collection of this page, not to the program's.
    m_combo->setCollection(&m_manager);
    auto *saveButton = create<QPushButton>("saveSchemeButton", QT_TR_NOOP("Rename / Copy"));
    auto *deleteButton = create<QPushButton>("deleteSchemeButton", QT_TR_NOOP("Delete"));
    auto *readOnly = create<QCheckBox>("isReadOnlyCheckBox", QT_TR_NOOP("Read-only"));
    m_saveButton = saveButton;
    m_deleteButton = deleteButton;
    m_readOnlyCheckBox = readOnly;

    auto *buttons = new QHBoxLayout;
    for (QPushButton *button : {saveButton, deleteButton}) {
        // Otherwise Enter in a dialog could press one of these buttons.
        button->setAutoDefault(false);
        buttons->addWidget(button);
    }
    buttons->addWidget(readOnly);
    buttons->addStretch();
    auto *layout = new QVBoxLayout(group);
    layout->addWidget(m_combo);
    layout->addLayout(buttons);

    connect(m_combo, qOverload<int>(&QComboBox::currentIndexChanged), this, [this] { onComboSelectionChanged(false); });
    connect(saveButton, &QPushButton::clicked, this, [this] { onSaveScheme(); });
    connect(deleteButton, &QPushButton::clicked, this, [this] { onDeleteScheme(); });
    // clicked is emitted for the user alone, so setting the box from code doesn't count as a
    // change of the flag.
    connect(readOnly, &QCheckBox::clicked, this, [this] { onReadOnlyToggled(); });
    return group;
}

void ColorSchemeDialog::retranslateUi()
{
    setTitle(tr("Colormap Editor"));
    m_combo->setToolTip(tr("Select the current colormap."));
    m_saveButton->setToolTip(tr("Save current colormap under a new name."));
    m_deleteButton->setToolTip(tr("Delete current colormap."));
    m_readOnlyCheckBox->setToolTip(
        tr("Make current color profile read-only to prevent accidental changes or deletion."));
    m_tabWidget->setTabText(0, m_settings->windowTitle());
    m_tabWidget->setTabText(1, tr("Linked UI Colors"));

    // The collection takes the new names before the combo is filled from it. The current map is
    // applied again afterwards, as its copy in the editor still has the old ones.
    m_manager.retranslate(colorGradientSchemas());
    fillSchemeCombo(false);
    if (m_manager.current())
        applySchema(*m_manager.current());
}

void ColorSchemeDialog::applySchema(const ColorGradientModel &schema)
{
    // Assigns into the editor's map instead of exchanging the object, which keeps the reference
    // held by the settings tab valid. The displays are refreshed after that, since they read from
    // it.
    m_colorGradientEditor->map() = schema;
    m_colorGradientEditor->update();
    m_settings->showMap();
    showLinkedColours();
}

void ColorSchemeDialog::showLinkedColours()
{
    m_linkedColors->build(baseColours(), m_colorGradientEditor->map().linkedColors);
}

void ColorSchemeDialog::showEvent(QShowEvent *event)
{
    // Other pages may have changed the colours and fonts.
    m_colorGradientEditor->updateStyle();
    showLinkedColours();
    OptionsPage::showEvent(event);
}

/// The bar spans the levels that get different colours.
void ColorSchemeDialog::showLevels()
{
    const double top = m_settings->top();
    const double range = m_settings->range();
    // Levels from brightest up to top look alike, so the bar leaves them out while its lower end
    // stays at top - range. With top -10, range 60 and a brightest level of -16, the bar spans 60
    // - 6 = 54 dB and still ends at -70.
    const double brightest = Options::AnalyzerData::brightestLevel(top, range);
    m_colorGradientEditor->setLevels(brightest, range - (top - brightest));
}

void ColorSchemeDialog::storeMap()
{
    // Selection and drag of the editor go on, also when the edit has made a copy.
    storeEditedScheme(m_colorGradientEditor->map());
    m_colorGradientEditor->update();
    m_combo->update();
}

void ColorSchemeDialog::notifySchemaChanged()
{
    SetModified();
    if (!m_manager.current())
        return;
    AppEngine &engine = *AppEngine::instance();
    // The views draw with the map of the options, so it has to be replaced before they are told.
    engine.getOptions().spectrumColorMap = *m_manager.current();
    engine.forEachFileSession(recolourViews);
}

void ColorSchemeDialog::OnOK()
{
    colorGradientSchemas() = schemas();
    // A copy, because applyToCurrent changes the current table; a reference would compare that
    // table with itself.
    const ColorTable::ColorTableInstance before = ColorTable::current();
    // The linked colours come from the map in the options, which notifySchemaChanged keeps in step
    // with the edits.
    ColorTable::applyToCurrent(baseColours(), AppEngine::instance()->getOptions().spectrumColorMap.linkedColors);
    if (haveSameColours(before, ColorTable::current()))
        return;
    CustomUIListener::notifyAll();
    m_colorGradientEditor->updateStyle();
}

bool ColorSchemeDialog::OnKillActive()
{
    // Counterpart of the constructor, which restores the folding and the tab. Leaving the page is
    // never refused.
    saveFolding(*m_linkedColors, kTreeName);
    AppEngine::instance()->getOptions().activeColorSchemeTab = m_tabWidget->currentIndex();
    return true;
}
