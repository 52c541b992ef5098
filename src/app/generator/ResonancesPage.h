#pragma once

#include "core/AppEngineListener.h"
#include "generator/GeneratorPage.h"

#include <array>

class FormantPathTimeline2;
class NumericEditWidget;
class QCheckBox;
class QGroupBox;
class QPushButton;
class SelectedPathNodeImage;

/// The page "Resonances": the resonances of the selected node of the resonance path, or of the whole sound while none
/// is selected, and the path on its timeline.
class ResonancesPage final : public GeneratorPage, private AppEngineListener
{
    Q_OBJECT

public:
    ResonancesPage(QWidget *parent, Options::ToneGeneratorOptions &settings);

    void saveData() override;
    /// To the reference lines, the vowel chart and the sound that plays.
    void announceResonances(bool toRulers);
    /// After a change of the sound's duration.
    void updateTimeline();

    QPushButton *showVowelChartButton() const { return m_showVowelChartButton; }

private:
    static constexpr int kRowCount = 12;
    struct Row {
        QCheckBox *check;
        NumericEditWidget *frequency;
        NumericEditWidget *bandwidth;
    };

    QWidget *createTimelineGroup();
    QLayout *createTable();
    void showDefaultResonances();
    void showSettings() override;
    void retranslateUi() override;
    QString pathHint() const;

    void showResonances();
    void showSelectedNode();
    void showRows(int count);

    void onRulersChanged() override { loadData(); }
    void onChangeApplyFormants(bool apply);
    void onChangeSelectedFormantPathNode();
    void onChangeFormantValue();
    void onChangeSmoothnessValue(double smoothness);
    void onChangeNumVisibleResonances(double count);
    void onClickShowAllRulers();
    void onClickSetDefaultBandwidth();

    QGroupBox *m_timelineGroup;
    QLabel *m_selectedNodeLabel;
    SelectedPathNodeImage *m_selectedNodeImage;
    QLabel *m_selectedNodeTime;
    NumericEditWidget *m_editSpinTransitionSmoothness;
    FormantPathTimeline2 *m_formantPathTimeline;

    QCheckBox *m_applyFormantFilter;
    NumericEditWidget *m_editSpinNumResonances;
    QPushButton *m_showAllRulers;
    QPushButton *m_setDefaultBandwith;
    QPushButton *m_showVowelChartButton;

    std::array<Row, kRowCount> m_rows;
};
