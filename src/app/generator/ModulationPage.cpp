/*
 * Builds the tree of modifiers with the parameter pages beside it, and carries values between
 * these controls and the settings. The selectedModifier in the settings ties both sides together:
 * it decides the description, the page in the stack and the parameters that the fields read and
 * write. Selecting an item stores its index and loads the page again. Edits of a modifier go
 * straight into its parameters and are then reported by notifyChange(), whereas the normalization
 * controls only report, and saveData() collects their values. Handlers that write modifiers do
 * nothing while isLoading(), so filling the controls is not taken for input. Values are written
 * back only if the text in the field has changed, which keeps digits the field can't show.
 */
#include "generator/ModulationPage.h"

#include "foundation/NumberText.h"
#include "generator/ModifierScale.h"
#include "generator/ModifierTexts.h"
#include "tones/ToneGeneratorOptions.h"
#include "valueeditors/NumericEditWidget.h"
#include "widgets/ClickableLabel.h"

#include <QButtonGroup>
#include <QCheckBox>
#include <QComboBox>
#include <QGridLayout>
#include <QLabel>
#include <QRadioButton>
#include <QSignalBlocker>
#include <QStackedWidget>
#include <QToolButton>
#include <QTreeWidget>

#include <cmath>

using Options::ModifierTreeNode;
using Options::NoiseTarget;

namespace
{
// Where an item of the tree keeps its index in Options::modifierTree, so that the signal handlers
// find the node for an item.
constexpr int kNodeRole = Qt::UserRole;
// Index in the modifier tree, compared with the index of a gradient's parameters. It has to follow
// if nodes are added or moved before it.
constexpr int kVolumeGradientNode = 12;
// A logarithmic gradient moves by ratios and can neither start at zero nor arrive there, so its
// percentages end here.
constexpr double kLowestLogPercent = 1;
// The low end of the decibel fields for the gradient of the volume. As a fraction of the amplitude
// it is 10^(-150/20), about 0.00000003.
constexpr double kSilenceDb = -150;
constexpr double kLinkScale = 0.9;
constexpr int kGapBetweenColumns = 20;

// The values are positions in m_stackedWidget, so their order must match the order in which the
// constructor adds the pages.
enum ParameterPage { kNoisePage, kSinePage, kGradientPage, kNormalizationPage, kEmptyPage };

// Both kinds of sine wave share one page, since they have the same parameters. The group of the
// volume has the normalization; kinds not listed have nothing to set and get the empty page.
ParameterPage pageOf(Options::ModifierKind kind)
{
    switch (kind) {
    case Options::Irregularity:
        return kNoisePage;
    case Options::SineWave:
    case Options::NestedSineWave:
        return kSinePage;
    case Options::Gradient:
        return kGradientPage;
    case Options::VolumeGroup:
        return kNormalizationPage;
    default:
        return kEmptyPage;
    }
}

// A group has no target of its own. It only holds other nodes, so it gets no check box and its
// state is never taken from the user.
bool isGroup(const ModifierTreeNode &node)
{
    return node.target == Options::NoTarget;
}

QString number(double value)
{
    return shortNumberText(value, 3);
}

// Takes a ratio of amplitudes: 0.5 gives 20 * log10(0.5), about -6.02, and 1 gives 0. Zero has no
// finite logarithm and is written as minus infinity.
QString decibels(double fraction)
{
    return fraction > 0 ? numberText(20 * std::log10(fraction), 2) : QString::fromUtf8("-∞");
}

/// Profiles are exchanged and may hold more than the usual range.
void setupField(NumericEditWidget *field, NumericEditSpinBox::Unit unit, int decimals, double lowest, double highest,
                double value, double step)
{
    // The limits give way to the value, as a spin box would otherwise clamp it. A stored 35 in a
    // field from 0 to 20 makes the range 0 to 35, and the user sees the real number.
    field->setup(unit, decimals, false, std::min(lowest, value), std::max(highest, value), value, step);
}

// For a size that is stored in one unit and shown in another. The scale supplies unit, digits,
// upper limit and step for the target; the lower limit is 0 unless the value is below it.
void setupField(NumericEditWidget *field, const ModifierScale &scale, double stored)
{
    setupField(field, scale.unit, scale.decimals, 0, scale.highest, scale.shown(stored), scale.step);
}

/// Whether the user entered something else than the number that was shown, which the field may have rounded.
bool isEntered(const NumericEditWidget *field, double shown)
{
    // Compares texts, not numbers. A stored 12.3456 in a field with two decimals reads back as
    // 12.35; both give the same text, so nothing was entered. The shown number is clamped first
    // because the field has done the same to it.
    const QDoubleSpinBox *const box = field->spinBox();
    return box->textFromValue(box->value()) != box->textFromValue(std::clamp(shown, box->minimum(), box->maximum()));
}

// For values stored in the unit of the field. An untouched field leaves the stored number with all
// its digits.
void takeEntered(const NumericEditWidget *field, double &stored)
{
    if (isEntered(field, stored))
        stored = field->value();
}

// Compares in the unit of the field and converts back only after a real edit. Converting each time
// would let the stored value drift by the rounding of the field.
void takeEntered(const NumericEditWidget *field, const ModifierScale &scale, double &stored)
{
    if (isEntered(field, scale.shown(stored)))
        stored = scale.stored(field->value());
}
} // namespace

ModulationPage::ModulationPage(QWidget *parent, Options::ToneGeneratorOptions &settings)
    : GeneratorPage(parent, settings)
{
    m_uncheckAll = create<ClickableLabel>("m_uncheckAll", QT_TR_NOOP("uncheck all"));
    QFont linkFont = m_uncheckAll->font();
    linkFont.setBold(true);
    linkFont.setPointSizeF(linkFont.pointSizeF() * kLinkScale);
    m_uncheckAll->setFont(linkFont);
    createTree();
    m_breadCrumbLabel = create<QLabel>("m_breadCrumbLabel");
    m_breadCrumbLabel->setTextFormat(Qt::RichText);
    m_breadCrumbLabel->setAlignment(Qt::AlignLeft | Qt::AlignTop);
    m_breadCrumbLabel->setWordWrap(true);
    // Whatever it says, the window keeps its size and the controls below stand at the same place.
    m_breadCrumbLabel->setMinimumHeight(3 * fontMetrics().lineSpacing());
    m_stackedWidget = create<QStackedWidget>("m_stackedWidget");
    // A braced list is evaluated from left to right, so the noise page gets position 0 and the
    // plain widget position 4, as in ParameterPage.
    for (QWidget *page :
         {createNoisePage(), createSinePage(), createGradientPage(), createNormalizationPage(), new QWidget(this)})
        m_stackedWidget->addWidget(page);

    auto *header = new QHBoxLayout;
    header->addWidget(create<QLabel>("m_modifiersLabel", QT_TR_NOOP("Modifiers:")));
    header->addStretch();
    header->addWidget(m_uncheckAll);
    auto *left = new QVBoxLayout;
    left->addLayout(header);
    left->addWidget(m_noiseTarget);
    auto *right = new QVBoxLayout;
    right->addWidget(m_breadCrumbLabel);
    right->addWidget(m_stackedWidget, 1);
    auto *layout = new QHBoxLayout(this);
    layout->setSpacing(kGapBetweenColumns);
    layout->addLayout(left, 1);
    layout->addLayout(right, 1);
    // The order matters from here on. unfoldTree() measures the width of the column, so texts and
    // check boxes must be there before it. The signals are connected last, so that nothing done
    // while building counts as a change by the user.
    updateTexts();
    showChecks();
    unfoldTree();
    connectControls();
}

// Controls

void ModulationPage::createTree()
{
    m_noiseTarget = create<QTreeWidget>("m_noiseTarget");
    m_noiseTarget->setHeaderHidden(true);
    m_noiseTarget->setAlternatingRowColors(true);
    m_noiseTarget->setUniformRowHeights(true);
    m_noiseTarget->setEditTriggers(QAbstractItemView::NoEditTriggers);
    // Parents must come before their children in the tree: itemOf(node.parent) is null until the
    // parent has had its turn in this loop.
    for (const ModifierTreeNode &node : Options::modifierTree) {
        const bool isTop = node.parent == Options::kModifierTreeRoot;
        auto *item = new QTreeWidgetItem;
        if (isTop)
            m_noiseTarget->addTopLevelItem(item);
        else
            itemOf(node.parent)->addChild(item);
        item->setData(0, kNodeRole, node.index);
        if (isTop) {
            QFont bold = m_noiseTarget->font();
            bold.setBold(true);
            item->setFont(0, bold);
        }
        // The flag only permits checking. The box itself appears once a check state is set, which
        // showChecks() does for these same nodes.
        if (!isGroup(node))
            item->setFlags(item->flags() | Qt::ItemIsUserCheckable);
        m_items[static_cast<std::size_t>(node.index)] = item;
    }
}

/// Shows what is enabled.
void ModulationPage::unfoldTree()
{
    // Everything is open while the column is measured, so that the deepest rows count and the tree
    // needn't scroll sideways when the user unfolds it later.
    m_noiseTarget->expandAll();
    m_noiseTarget->resizeColumnToContents(0);
    // Adds both sides of the frame and room for a vertical scroll bar. With a column of 260, a
    // frame of 1 and a bar of 16 this is 260 + 2 + 16 = 278.
    m_noiseTarget->setMinimumWidth(m_noiseTarget->columnWidth(0) + 2 * m_noiseTarget->frameWidth() +
                                   style()->pixelMetric(QStyle::PM_ScrollBarExtent));
    // Folds everything below the top level again, before the loop that follows opens the paths to
    // enabled modifiers.
    for (const ModifierTreeNode &node : Options::modifierTree)
        itemOf(node.index)->setExpanded(node.parent == Options::kModifierTreeRoot);
    for (const ModifierTreeNode &node : Options::modifierTree) {
        if (!settings().isModifierEnabled(node.index))
            continue;
        // Starts at the parent, so an enabled modifier becomes visible but is not itself unfolded.
        for (QTreeWidgetItem *above = itemOf(node.index)->parent(); above; above = above->parent())
            above->setExpanded(true);
    }
}

QWidget *ModulationPage::createNoisePage()
{
    auto *page = create<QWidget>("m_noisePage");
    m_editSpinNoiseFrequency = create<NumericEditWidget>("m_editSpinNoiseFrequency");
    m_editSpinNoiseFrequency->setup(NumericEditSpinBox::Hertz, 2, true, 0, 1000, 0, 1);
    // Gets no setup here, because its unit and range depend on the target; showNoiseParam() does
    // it at each selection.
    m_editSpinNoiseAmplitude = create<NumericEditWidget>("m_editSpinNoiseAmplitude");
    m_editSpinNumHarmonics = create<NumericEditWidget>("m_editSpinNumHarmonics");
    m_editSpinNumHarmonics->setup(NumericEditSpinBox::NoUnit, 0, false, 1, 20, 1, 1);
    m_editSpinLacunarity = create<NumericEditWidget>("m_editSpinLacunarity");
    m_editSpinLacunarity->setup(NumericEditSpinBox::NoUnit, 2, false, 0, 10, 0, 0.1);
    m_editSpinAmplitudeDBDelta = create<NumericEditWidget>("m_editSpinAmplitudeDBDelta");
    m_editSpinAmplitudeDBDelta->setup(NumericEditSpinBox::Decibels, 2, false, -32, 32, 0, 1);
    QGridLayout *grid = createGrid(page);
    addRow(grid, QT_TR_NOOP("Frequency:"), {m_editSpinNoiseFrequency});
    addRow(grid, QT_TR_NOOP("Range:"), {m_editSpinNoiseAmplitude});
    addRow(grid, QT_TR_NOOP("Overtones:"), {m_editSpinNumHarmonics});
    addRow(grid, QT_TR_NOOP("Lacunarity:"), {m_editSpinLacunarity});
    addRow(grid, QT_TR_NOOP("dB Delta:"), {m_editSpinAmplitudeDBDelta});
    // The empty row after the last one takes the spare height, which keeps the fields together at
    // the top.
    grid->setRowStretch(grid->rowCount(), 1);
    return page;
}

QWidget *ModulationPage::createSinePage()
{
    auto *page = create<QWidget>("m_sinePage");
    // Both fields of this page are set up in showSineWaveParam(), where the target and the stored
    // values are known.
    m_editSpinSineFrequency = create<NumericEditWidget>("m_editSpinSineFrequency");
    m_editSpinSineAmplitude = create<NumericEditWidget>("m_editSpinSineAmplitude");
    QGridLayout *grid = createGrid(page);
    addRow(grid, QT_TR_NOOP("Frequency:"), {m_editSpinSineFrequency});
    addRow(grid, QT_TR_NOOP("Amplitude:"), {m_editSpinSineAmplitude});
    grid->setRowStretch(grid->rowCount(), 1);
    return page;
}

QWidget *ModulationPage::createGradientPage()
{
    auto *page = create<QWidget>("m_gradientPage");
    m_gradientTypeCombo = create<QComboBox>("m_gradientTypeCombo");
    m_returnToStart = create<QCheckBox>("m_returnToStart", QT_TR_NOOP("return to start"));
    m_linButton = create<QRadioButton>("m_linButton", QT_TR_NOOP("lin"));
    m_logButton = create<QRadioButton>("m_logButton", QT_TR_NOOP("log"));
    // Makes the two buttons exclude each other, so whichever is clicked, m_linButton toggles. That
    // is why listening to this one is enough.
    auto *scale = new QButtonGroup(this);
    scale->addButton(m_linButton);
    scale->addButton(m_logButton);
    // These limits only hold until a gradient is shown. showGradientParam() sets up both fields
    // again, in percent or in decibels.
    m_editSpinScaleMin = create<NumericEditWidget>("m_editSpinScaleMin");
    m_editSpinScaleMin->setup(NumericEditSpinBox::Percent, 0, false, 1, 1000, 100, 1);
    m_editSpinScaleMax = create<NumericEditWidget>("m_editSpinScaleMax");
    m_editSpinScaleMax->setup(NumericEditSpinBox::Percent, 0, false, 1, 1000, 200, 1);
    m_swapFromToButton = create<QToolButton>("m_swapFromToButton");
    m_swapFromToButton->setIcon(QIcon(":/res/swap@2x.png"));
    m_effectiveRangeLabel = create<QLabel>("m_effectiveRangeLabel");

    // The numbered rows leave 2 and 4 to the calls of addRow(), which name no row. A new row in
    // between means renumbering those after it, including the stretch in row 7.
    QGridLayout *grid = createGrid(page);
    addLabel(grid, 0, 0, QT_TR_NOOP("Type:"));
    grid->addWidget(m_gradientTypeCombo, 0, 1, 1, 2);
    grid->addWidget(m_returnToStart, 1, 1, 1, 2);
    addRow(grid, QT_TR_NOOP("Scale:"), {m_linButton, m_logButton});
    addLabel(grid, 3, 1, QT_TR_NOOP("from:"));
    addLabel(grid, 3, 2, QT_TR_NOOP("to:"));
    addRow(grid, QT_TR_NOOP("Range:"), {m_editSpinScaleMin, m_editSpinScaleMax});
    grid->addWidget(m_swapFromToButton, 5, 1, Qt::AlignLeft);
    grid->addWidget(m_effectiveRangeLabel, 6, 0, 1, 3);
    grid->setRowStretch(7, 1);
    return page;
}

QWidget *ModulationPage::createNormalizationPage()
{
    auto *page = create<QWidget>("m_normalizationPage");
    m_normalizeBeforeFilterButton =
        create<QRadioButton>("m_normalizeBeforeFilterButton", QT_TR_NOOP("Normalize before resonance filters"));
    m_normalizeAfterFilterButton =
        create<QRadioButton>("m_normalizeAfterFilterButton", QT_TR_NOOP("Normalize after resonance filters"));
    auto *order = new QButtonGroup(this);
    order->addButton(m_normalizeBeforeFilterButton);
    order->addButton(m_normalizeAfterFilterButton);
    m_targetMagnitude = create<NumericEditWidget>("m_targetMagnitude");
    m_targetMagnitude->setup(NumericEditSpinBox::Decibels, 1, false, -100, 0, 0, 0.1);
    m_compressDynamicRange = create<QCheckBox>("m_compressDynamicRange", QT_TR_NOOP("Compress dynamic range"));
    m_normalizationInterval = create<NumericEditWidget>("m_normalizationInterval");
    m_normalizationInterval->setup(NumericEditSpinBox::Seconds, 2, true, 0, 120, 0, 0.1);
    auto *line = new QFrame(this);
    line->setFrameStyle(static_cast<int>(QFrame::HLine) | static_cast<int>(QFrame::Sunken));

    QGridLayout *grid = createGrid(page);
    grid->addWidget(m_normalizeBeforeFilterButton, 0, 0, 1, 3);
    grid->addWidget(m_normalizeAfterFilterButton, 1, 0, 1, 3);
    addRow(grid, QT_TR_NOOP("Level:"), {m_targetMagnitude});
    grid->addWidget(line, 3, 0, 1, 3);
    grid->addWidget(m_compressDynamicRange, 4, 0, 1, 3);
    addRow(grid, QT_TR_NOOP("Interval:"), {m_normalizationInterval});
    grid->setRowStretch(grid->rowCount(), 1);
    return page;
}

void ModulationPage::connectControls()
{
    connect(m_uncheckAll, &ClickableLabel::clicked, this, &ModulationPage::onClickedUncheckAll);
    connect(m_noiseTarget, &QTreeWidget::currentItemChanged, this, &ModulationPage::onCurrentModifierTargetChanged);
    connect(m_noiseTarget, &QTreeWidget::itemChanged, this, &ModulationPage::onModifierItemChanged);
    for (NumericEditWidget *edit : {m_editSpinNoiseFrequency, m_editSpinNoiseAmplitude, m_editSpinNumHarmonics,
                                    m_editSpinLacunarity, m_editSpinAmplitudeDBDelta})
        connect(edit, &NumericEditWidget::valueChanged, this, &ModulationPage::onChangeCurrentNoiseValues);
    for (NumericEditWidget *edit : {m_editSpinSineFrequency, m_editSpinSineAmplitude})
        connect(edit, &NumericEditWidget::valueChanged, this, &ModulationPage::onChangeCurrentSineWaveValues);
    connect(m_gradientTypeCombo, qOverload<int>(&QComboBox::currentIndexChanged), this,
            &ModulationPage::onChangeCurrentGradientValues);
    // Uses clicked, which setChecked() does not emit, so showing a stored value causes no call.
    connect(m_returnToStart, &QCheckBox::clicked, this, &ModulationPage::onChangeCurrentGradientValues);
    for (NumericEditWidget *edit : {m_editSpinScaleMin, m_editSpinScaleMax})
        connect(edit, &NumericEditWidget::valueChanged, this, &ModulationPage::onChangeCurrentGradientValues);
    // This signal also comes from setChecked(), when a gradient is shown. The handler relies on
    // currentParam() being null during loading.
    connect(m_linButton, &QRadioButton::toggled, this, &ModulationPage::onChangeGradientLinLog);
    connect(m_swapFromToButton, &QToolButton::clicked, this, &ModulationPage::onChangeGradientFromTo);
    // The normalization controls store nothing themselves. They report a change, and saveData()
    // reads all of them at once.
    connect(m_normalizeBeforeFilterButton, &QRadioButton::toggled, this, [this] { notifyChange(); });
    for (NumericEditWidget *edit : {m_targetMagnitude, m_normalizationInterval})
        connect(edit, &NumericEditWidget::valueChanged, this, [this] { notifyChange(); });
    connect(m_compressDynamicRange, &QCheckBox::toggled, this, [this](bool on) {
        m_normalizationInterval->setEnabled(on);
        notifyChange();
    });
}

void ModulationPage::retranslateUi()
{
    setTip(m_noiseTarget, tr("Select the modifiers to be applied to the fundamental signal."));
    for (const ModifierTreeNode &node : Options::modifierTree)
        itemOf(node.index)->setText(0, ModifierTexts::name(node.index));
    m_breadCrumbLabel->setText(ModifierTexts::description(settings().selectedModifier));

    // Shared by the tips of the noise range and the sine amplitude. One field serves targets in
    // cents, decibels and percent, so the tip explains all three.
    const QString units = "<br/>" + tr("Frequency targets will be modified in cents (1 octave=1200 cents).") + "<br/>" +
                          tr("The volume will be modified in dB, before it is normalized.") + "<br/>" +
                          tr("The amplitude of a sine wave will be modified in percent: at 100% it swings between half "
                             "and double.");
    setTip(m_editSpinNoiseFrequency, tr("Frequency of the generated coherent noise."));
    setTip(m_editSpinNoiseAmplitude, tr("Amplitude of the generated noise. This value is the maximum amount by which "
                                        "the target parameter is modified.") +
                                         " " + tr("With several overtones, it is rarely reached.") + units);
    setTip(m_editSpinNumHarmonics, tr("Number of overtones for the noise generator, for example to combine low "
                                      "frequency with high frequency noise."));
    setTip(m_editSpinLacunarity, tr("Lacunarity is the frequency ratio of successive overtones (equivalent to the "
                                    "<b>multiply by</b> setting for the overtone spacing of the fundamental)."));
    setTip(m_editSpinAmplitudeDBDelta,
           tr("The intensity reduction, in dB, for each successive overtone. This is equivalent to the <b>dB / "
              "Overtone</b> setting for the overtone amplitude."));

    setTip(m_editSpinSineFrequency, tr("Frequency of the generated sine wave."));
    setTip(m_editSpinSineAmplitude, tr("Amplitude of the generated sine wave. This value is the amount by which the "
                                       "target parameter is modified.") +
                                        units);

    // The position in this list is what is stored as the type of the gradient: 0 for the straight
    // line, 1 for the bell curve. Reordering the texts would change the meaning of stored
    // settings.
    setItems(m_gradientTypeCombo, {tr("Straight line"), tr("Bell curve")});
    setTip(m_gradientTypeCombo,
           tr("Select the movement of the gradient curve between the <b>from</b> and the <b>to</b> values."));
    setTip(m_returnToStart, tr("If checked, the gradient curve will move back to the <b>from</b> value after reaching "
                               "the <b>to</b> value."));
    setTip(m_editSpinScaleMin, tr("Set the value where the gradient curve starts."));
    setTip(m_editSpinScaleMax, tr("Set the value where the gradient curve ends."));
    m_swapFromToButton->setToolTip(tr("Swap from and to"));
    // The label is put together from translated text and numbers, so it has to be rebuilt after a
    // change of language.
    showEffectiveRange();

    setTip(m_targetMagnitude, tr("Set the target level in decibel to which the volume should be normalized."));
    setTip(m_compressDynamicRange, tr("If checked, the generated audio will be normalized over the given interval."));
    setTip(m_normalizationInterval,
           tr("Select the time interval over which the volume should be normalized. A short interval means that the "
              "volume will be flattened, while a long interval will preserve the dynamic range."));
}

// Showing

void ModulationPage::showSettings()
{
    // Anything but AfterResonances is shown as "before", including a type that leaves the level
    // alone. saveData() takes care not to turn that display into a choice.
    const bool isAfter = settings().magnitudeType == Options::ToneGeneratorOptions::AfterResonances;
    m_normalizeBeforeFilterButton->setChecked(!isAfter);
    m_normalizeAfterFilterButton->setChecked(isAfter);
    m_targetMagnitude->setValue(settings().fromMagnitude);
    m_compressDynamicRange->setChecked(settings().compressDynamicRange);
    // Set here as well as in the toggled handler, since that signal stays away when the check box
    // already has the right state.
    m_normalizationInterval->setEnabled(settings().compressDynamicRange);
    m_normalizationInterval->setValue(settings().normalizationInterval);
    showChecks();
    m_noiseTarget->setCurrentItem(itemOf(settings().selectedModifier));
    // Called directly, because setCurrentItem() emits nothing when the item is already the current
    // one, and its handler returns early while loading.
    showSelectedModifier();
}

void ModulationPage::showChecks()
{
    // Setting a check state emits itemChanged, and onModifierItemChanged() would treat it as a
    // click and enable the modifiers above. Only the signals of the widget are blocked; its model
    // still has the view repainted.
    const QSignalBlocker blocker(m_noiseTarget);
    for (const ModifierTreeNode &node : Options::modifierTree) {
        if (!isGroup(node))
            itemOf(node.index)
                ->setCheckState(0, settings().isModifierEnabled(node.index) ? Qt::Checked : Qt::Unchecked);
    }
}

void ModulationPage::showSelectedModifier()
{
    const int node = settings().selectedModifier;
    m_breadCrumbLabel->setText(ModifierTexts::description(node));
    m_stackedWidget->setCurrentIndex(pageOf(Options::modifierTreeNode(node).kind));
    // The page passes itself as the client, whose functions are showNoiseParam(),
    // showSineWaveParam() and showGradientParam(). Each fills the page of the stack that belongs
    // to its kind.
    settings().showModifier(node, *this);
}

void ModulationPage::showNoiseParam(NoiseTarget target)
{
    const Options::NoiseParam &param = settings().getModifierParam(settings().noiseParams, target);
    // The scale is built from kind and target, so the same field shows cents for one modifier and
    // decibels or percent for another. Unit, range and value are set together.
    setupField(m_editSpinNoiseAmplitude, {Options::Irregularity, target}, param.amplitude);
    m_editSpinNoiseFrequency->setValue(param.frequency);
    m_editSpinNumHarmonics->setValue(param.numOvertones);
    m_editSpinLacunarity->setValue(param.lacunarity);
    m_editSpinAmplitudeDBDelta->setValue(param.dbDelta);
    // Lacunarity and the dB delta describe the step from one overtone to the next, so with a
    // single one they have nothing to act on.
    m_editSpinLacunarity->setEnabled(m_editSpinNumHarmonics->value() > 1);
    m_editSpinAmplitudeDBDelta->setEnabled(m_editSpinNumHarmonics->value() > 1);
}

void ModulationPage::showSineWaveParam(NoiseTarget target)
{
    const Options::SineWaveParam &param = settings().getModifierParam(settings().sineWaveParams, target);
    setupField(m_editSpinSineFrequency, NumericEditSpinBox::Hertz, 2, 0, 20, param.frequency, 0.1);
    setupField(m_editSpinSineAmplitude, {Options::SineWave, target}, param.amplitude);
}

void ModulationPage::showGradientParam(NoiseTarget target)
{
    const Options::GradientParam &param = settings().getModifierParam(settings().gradientParams, target);
    m_gradientTypeCombo->setCurrentIndex(param.type);
    m_returnToStart->setChecked(param.returnToStart);
    m_linButton->setChecked(!param.isLog);
    m_logButton->setChecked(param.isLog);
    const bool isVolume = param.index == kVolumeGradientNode;
    // Remembers the unit in which the two fields are filled. onChangeCurrentGradientValues() has
    // to read them in that same unit.
    m_showsDecibels = isVolume && param.isLog;
    if (m_showsDecibels) {
        setupField(m_editSpinScaleMin, NumericEditSpinBox::Decibels, 1, kSilenceDb, 0, param.fromDecibels(), 1);
        setupField(m_editSpinScaleMax, NumericEditSpinBox::Decibels, 1, kSilenceDb, 0, param.toDecibels(), 1);
    } else {
        // A logarithmic gradient of the volume has gone the other way, so only the other
        // logarithmic gradients start at 1 percent here. Linear ones may start at 0.
        const double lowest = isVolume || !param.isLog ? 0 : kLowestLogPercent;
        setupField(m_editSpinScaleMin, NumericEditSpinBox::Percent, 0, lowest, 1000, param.from, 1);
        setupField(m_editSpinScaleMax, NumericEditSpinBox::Percent, 0, lowest, 1000, param.to, 1);
    }
    showEffectiveRange();
}

void ModulationPage::showEffectiveRange()
{
    // Also called when the language changes, whatever is selected, so any node that is not a
    // gradient is left out first.
    const int node = settings().selectedModifier;
    if (Options::modifierTreeNode(node).kind != Options::Gradient)
        return;
    const NoiseTarget target = Options::modifierTarget(node);
    // Filled by gradientRange(). What from and to mean depends on the target, as the branches
    // below show; base is the size they multiply for the amplitude of a sine wave.
    double from, to, base;
    settings().gradientRange(settings().getModifierParam(settings().gradientParams, target), node, from, to, base);
    // The base amplitude as decibels, in the way the page writes a sine wave on the volume. It is
    // used only in the last branch.
    const double tremolo = ModifierScale(Options::SineWave, Options::Volume).shown(base);
    // Frequencies are written as they come, and the volume as ratios turned into decibels. For the
    // amplitude of a sine wave, from and to are factors: 0.5 and 2 with a base of 50 cents give 25
    // to 100 cents.
    QString text;
    if (Options::isFrequencyTarget(target))
        text = tr("Effective Range: %1 Hz to %2 Hz").arg(number(from), number(to));
    else if (target == Options::PitchSineAmplitude)
        text = tr("Effective Range: %1 to %2 cent").arg(number(from * base), number(to * base));
    else if (target == Options::Volume)
        text = tr("Effective Range: %1 to %2 dB").arg(decibels(from), decibels(to));
    else
        text = tr("Effective Range: %1 to %2 dB").arg(number(from * tremolo), number(to * tremolo));
    m_effectiveRangeLabel->setText(text);
    m_effectiveRangeLabel->setToolTip(target == Options::Volume ? tr("The range before the volume is normalized.")
                                                                : QString());
}

// Changes by the user

void ModulationPage::saveData()
{
    using Tone = Options::ToneGeneratorOptions;
    // No button says that the level is left alone. It stays so until the user asks for one.
    const bool isAfter = m_normalizeAfterFilterButton->isChecked();
    // Writes the type only if the user chose the other button or changed the level. If the stored
    // type is neither of the two, "before" is shown, both tests are false, and the type is kept.
    if (isAfter != (settings().magnitudeType == Tone::AfterResonances) ||
        isEntered(m_targetMagnitude, settings().fromMagnitude))
        settings().setMagnitudeType(isAfter ? Tone::AfterResonances : Tone::BeforeResonances);
    // Has to come after the test above, which compares the field with the old level. Once the new
    // level is stored, the edit could no longer be seen.
    takeEntered(m_targetMagnitude, settings().fromMagnitude);
    takeEntered(m_normalizationInterval, settings().normalizationInterval);
    settings().compressDynamicRange = m_compressDynamicRange->isChecked();
}

void ModulationPage::onCurrentModifierTargetChanged(QTreeWidgetItem *current)
{
    // There may be no current item, and while loading the selection comes from the settings and
    // must not be written back.
    if (!current || isLoading())
        return;
    settings().selectedModifier = current->data(0, kNodeRole).toInt();
    // The new node may need another page, unit and range, so everything is shown again from the
    // settings.
    loadData();
}

void ModulationPage::onModifierItemChanged(QTreeWidgetItem *item)
{
    if (isLoading())
        return;
    const ModifierTreeNode &node = Options::modifierTreeNode(item->data(0, kNodeRole).toInt());
    if (isGroup(node))
        return;
    // Checking a modifier also enables everything above it up to the root. Unchecking passes
    // nothing on to other nodes here.
    const bool checked = item->checkState(0) == Qt::Checked;
    settings().setModifierEnabled(node.index, checked);
    if (checked) {
        // It acts on a sine wave that must be heard.
        for (int above = node.parent; above != Options::kModifierTreeRoot;
             above = Options::modifierTreeNode(above).parent)
            settings().setModifierEnabled(above, true);
        // Brings the boxes of the modifiers above in line with the settings. Its signals are
        // blocked, so this handler isn't entered again.
        showChecks();
        // Selects the modifier just checked, so that its parameters appear beside the tree.
        m_noiseTarget->setCurrentItem(item);
    }
    notifyChange();
}

void ModulationPage::onClickedUncheckAll()
{
    settings().disableAllModifiers();
    // The boxes don't follow the settings by themselves.
    showChecks();
    notifyChange();
}

template <typename Param>
Param *ModulationPage::currentParam()
{
    // While loading, the fields are filled one after another, and each may signal a change. Null
    // keeps the handlers from writing the fields not yet filled, which still hold the values of
    // the previous modifier, into this one.
    return isLoading() ? nullptr : dynamic_cast<Param *>(settings().modifierParam(settings().selectedModifier));
}

void ModulationPage::onChangeCurrentNoiseValues()
{
    auto *param = currentParam<Options::NoiseParam>();
    if (!param)
        return;
    const NoiseTarget target = Options::modifierTarget(settings().selectedModifier);
    // One handler serves all five fields without knowing which one changed. The fields left alone
    // pass through takeEntered() without effect.
    takeEntered(m_editSpinNoiseFrequency, param->frequency);
    takeEntered(m_editSpinNoiseAmplitude, {Options::Irregularity, target}, param->amplitude);
    // Done by hand because the number is an integer and takeEntered() writes to a double.
    if (isEntered(m_editSpinNumHarmonics, param->numOvertones))
        param->numOvertones = static_cast<int>(m_editSpinNumHarmonics->value());
    takeEntered(m_editSpinLacunarity, param->lacunarity);
    takeEntered(m_editSpinAmplitudeDBDelta, param->dbDelta);
    m_editSpinLacunarity->setEnabled(param->numOvertones > 1);
    m_editSpinAmplitudeDBDelta->setEnabled(param->numOvertones > 1);
    notifyChange();
}

void ModulationPage::onChangeCurrentSineWaveValues()
{
    auto *param = currentParam<Options::SineWaveParam>();
    if (!param)
        return;
    const NoiseTarget target = Options::modifierTarget(settings().selectedModifier);
    takeEntered(m_editSpinSineFrequency, param->frequency);
    // Needs the same scale as showSineWaveParam(), or the number would be converted back from
    // another unit than the one shown.
    takeEntered(m_editSpinSineAmplitude, {Options::SineWave, target}, param->amplitude);
    notifyChange();
}

void ModulationPage::onChangeCurrentGradientValues()
{
    auto *param = currentParam<Options::GradientParam>();
    if (!param)
        return;
    // A combo box without a current entry reports -1, which becomes the first type.
    param->type = std::max(0, m_gradientTypeCombo->currentIndex());
    param->returnToStart = m_returnToStart->isChecked();
    if (m_showsDecibels) {
        // A scratch object that converts both ends from decibels at once. Each end is then copied
        // only if its own field was edited, so changing one doesn't round the other.
        Options::GradientParam entered;
        entered.setRangeDecibels(m_editSpinScaleMin->value(), m_editSpinScaleMax->value());
        if (isEntered(m_editSpinScaleMin, param->fromDecibels()))
            param->from = entered.from;
        if (isEntered(m_editSpinScaleMax, param->toDecibels()))
            param->to = entered.to;
    } else {
        takeEntered(m_editSpinScaleMin, param->from);
        takeEntered(m_editSpinScaleMax, param->to);
    }
    showEffectiveRange();
    notifyChange();
}

void ModulationPage::onChangeGradientLinLog()
{
    auto *param = currentParam<Options::GradientParam>();
    if (!param)
        return;
    param->isLog = m_logButton->isChecked();
    // No ratio leads to zero; a volume has decibels instead.
    if (param->isLog && param->index != kVolumeGradientNode) {
        // Raises only what is below the limit: a range of 0 to 200 percent becomes 1 to 200. Going
        // back to linear does not restore the 0.
        param->from = std::max(param->from, kLowestLogPercent);
        param->to = std::max(param->to, kLowestLogPercent);
    }
    // The choice of lin or log decides the unit and the lower limit of both fields, so they have
    // to be set up again.
    loadData();
    notifyChange();
}

void ModulationPage::onChangeGradientFromTo()
{
    auto *param = currentParam<Options::GradientParam>();
    if (!param)
        return;
    // Swaps the stored numbers instead of the contents of the fields, so digits that the fields
    // round away survive. Loading then shows them in their new places.
    std::swap(param->from, param->to);
    loadData();
    notifyChange();
}
