#pragma once

#include "colours/CustomUIListener.h"
#include "core/AppEngineListener.h"
#include "schemaeditor/SchemaEditorBase.h"
#include "schemas/IPAChartData.h"

#include <QDockWidget>

class IPAChartView;
class VowelChartHost;
class VowelChartPanel;

/// The dock window with the vowel chart and its panel. Hidden at first.
class IPAChartViewFrame final : public QDockWidget,
                                public CustomUIListener,
                                public AppEngineListener,
                                private SchemaEditorBase<IPAChartData, FontStyleComboBox, IPAChartSchemaManager>
{
    Q_OBJECT

public:
    /// The host outlives the dock and may be null.
    IPAChartViewFrame(QWidget *parent, VowelChartHost *host);

    IPAChartView *chart() const { return m_chart; }
    bool isEditingVowels() const;
    void toggleEditVowelPositionsMode();

    void onCustomUIChanged() override;
    void onRulersChanged() override;
    void onSlidersChanged() override;
    void onFileSessionClosing(FileSession *session) override;
    void onActiveFileSessionChanged(FileSession *session) override;

protected:
    void changeEvent(QEvent *event) override;

private:
    /// Below the charts stands an entry that lets the mouse move the vowels.
    void fillSchemeCombo(bool apply) override;
    void applySchema(const IPAChartData &schema) override;
    void notifySchemaChanged() override {}
    void onChartChosen(int index);
    void storeMovedVowels();

    IPAChartView *m_chart;
    VowelChartPanel *m_panel;
};
