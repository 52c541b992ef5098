/*
 * Builds the recording section of the options as a tab page that holds RecordingSettingsDialog,
 * and hands the base class the active tab from the options.
 */
#include "optionpages/RecordingSettingsParent.h"

#include "core/AppEngine.h"
#include "optionpages/RecordingSettingsDialog.h"
#include "options/SorvaneGraphOptions.h"

RecordingSettingsParent::RecordingSettingsParent(QWidget *parent)
    : OptionsTabPage(parent, AppEngine::instance()->getOptions().activeRecordingSettingsTab)
{
    addTab(new RecordingSettingsDialog(this));
    updateTexts();
}

void RecordingSettingsParent::retranslateUi()
{
    setTitle(tr("Recording"), tr("Recording Settings"));
}
