#include "optionpages/AnalyzerViewSettingsParent.h"

#include "core/AppEngine.h"
#include "optionpages/AnalyzerOutputOptionsDialog.h"
#include "options/SorvaneGraphOptions.h"

AnalyzerViewSettingsParent::AnalyzerViewSettingsParent(QWidget *parent)
    : OptionsTabPage(parent)
{
    addTab(new AnalyzerOutputOptionsDialog(this));
    updateTexts();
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
