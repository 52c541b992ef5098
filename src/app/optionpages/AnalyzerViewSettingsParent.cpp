/*
 * Builds an options tab page with a single tab, the output options of the analyzer views, opened
 * with the stored tab setting from the options.
 */
#include "optionpages/AnalyzerViewSettingsParent.h"

#include "core/AppEngine.h"
#include "optionpages/AnalyzerOutputOptionsDialog.h"
#include "options/SorvaneGraphOptions.h"

AnalyzerViewSettingsParent::AnalyzerViewSettingsParent(QWidget *parent)
    : OptionsTabPage(parent, AppEngine::instance()->getOptions().activeAnalyzerViewTab)
{
    addTab(new AnalyzerOutputOptionsDialog(this));
    updateTexts();
}

void AnalyzerViewSettingsParent::retranslateUi()
{
    setTitle(tr("Analyzer View"));
}
