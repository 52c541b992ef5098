#pragma once

#include "generator/GeneratorPage.h"
#include "tones/ModifierParams.h"

#include <array>

class ClickableLabel;
class NumericEditWidget;
class QCheckBox;
class QRadioButton;
class QStackedWidget;
class QToolButton;
class QTreeWidget;
class QTreeWidgetItem;

/// The page "Modulation": variations of pitch and volume over time, as a tree with check boxes, and beside it the
/// parameters of the selected one.
class ModulationPage final : public GeneratorPage, private Options::ModifierParam::Client
{
    Q_OBJECT

public:
    ModulationPage(QWidget *parent, Options::ToneGeneratorOptions &settings);

    /// Modifiers are written at every change; this is for the normalisation.
    void saveData() override;

private:
    void createTree();
    void unfoldTree();
    QTreeWidgetItem *itemOf(int node) const { return m_items[static_cast<std::size_t>(node)]; }
    QWidget *createNoisePage();
    QWidget *createSinePage();
    QWidget *createGradientPage();
    QWidget *createNormalizationPage();
    void connectControls();

    void showSettings() override;
    void retranslateUi() override;
    void showSelectedModifier();
    void showNoiseParam(Options::NoiseTarget target) override;
    void showSineWaveParam(Options::NoiseTarget target) override;
    void showGradientParam(Options::NoiseTarget target) override;
    void showEffectiveRange();
    void showChecks();

    void onCurrentModifierTargetChanged(QTreeWidgetItem *current);
    void onModifierItemChanged(QTreeWidgetItem *item);
    void onClickedUncheckAll();
    void onChangeCurrentNoiseValues();
    void onChangeCurrentSineWaveValues();
    void onChangeCurrentGradientValues();
    void onChangeGradientLinLog();
    void onChangeGradientFromTo();
    /// The selected modifier's, to be written; null when it is of another kind.
    template <typename Param>
    Param *currentParam();

    ClickableLabel *m_uncheckAll;
    QTreeWidget *m_noiseTarget;
    std::array<QTreeWidgetItem *, Options::kModifierTreeSize> m_items{};
    QLabel *m_breadCrumbLabel;
    QStackedWidget *m_stackedWidget;

    NumericEditWidget *m_editSpinNoiseFrequency;
    NumericEditWidget *m_editSpinNoiseAmplitude;
    NumericEditWidget *m_editSpinNumHarmonics;
    NumericEditWidget *m_editSpinLacunarity;
    NumericEditWidget *m_editSpinAmplitudeDBDelta;

    NumericEditWidget *m_editSpinSineFrequency;
    NumericEditWidget *m_editSpinSineAmplitude;

    QComboBox *m_gradientTypeCombo;
    QCheckBox *m_returnToStart;
    QRadioButton *m_linButton;
    QRadioButton *m_logButton;
    NumericEditWidget *m_editSpinScaleMin;
    NumericEditWidget *m_editSpinScaleMax;
    QToolButton *m_swapFromToButton;
    QLabel *m_effectiveRangeLabel;
    bool m_showsDecibels = false; ///< in the range of the gradient

    QRadioButton *m_normalizeBeforeFilterButton;
    QRadioButton *m_normalizeAfterFilterButton;
    NumericEditWidget *m_targetMagnitude;
    QCheckBox *m_compressDynamicRange;
    NumericEditWidget *m_normalizationInterval;
};
