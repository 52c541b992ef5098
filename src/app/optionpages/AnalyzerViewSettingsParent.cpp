#include "optionpages/AnalyzerViewSettingsParent.h"

#include "core/AppEngine.h"
#include "options/SorvaneGraphOptions.h"

AnalyzerViewSettingsParent::AnalyzerViewSettingsParent(QWidget *parent)
    : OptionsTabPage(parent)
    , m_acousticSettings(new AnalyzerOutputOptionsDialog(this))
{
    addTab(m_acousticSettings);
    retranslateUi();
}

AnalyzerViewSettingsParent::~AnalyzerViewSettingsParent()
{
    AppEngine::instance()->getOptions().activeAnalyzerViewTab = currentTab();
}

void AnalyzerViewSettingsParent::retranslateUi()
{
    setWindowTitle(tr("Analyzer View"));
    setHeading(tr("Analyzer View"));
}
