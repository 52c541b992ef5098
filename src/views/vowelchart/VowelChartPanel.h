#pragma once

#include <QWidget>

class FontStyleComboBox;
class NumericEditWidget;
class QLabel;
class VowelChartHost;

/// Above the vowel chart: which chart is shown, the pitch of the vowels, and buttons for the tone generator and the
/// resonance path.
class VowelChartPanel final : public QWidget
{
    Q_OBJECT

public:
    /// The host outlives the panel and may be null.
    VowelChartPanel(QWidget *parent, VowelChartHost *host);

    FontStyleComboBox *chartCombo() const { return m_charts; }
    /// After a change of the options.
    void showFundamental();

public slots:
    void onUpdateToolbar();

protected:
    void changeEvent(QEvent *event) override;

private:
    void retranslate();

    VowelChartHost *m_host;
    FontStyleComboBox *m_charts;
    QLabel *m_fundamentalLabel;
    NumericEditWidget *m_fundamental;
};
