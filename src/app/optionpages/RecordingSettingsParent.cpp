#include "optionpages/RecordingSettingsParent.h"

#include "core/AppEngine.h"
#include "optionpages/RecordingSettingsDialog.h"
#include "options/SorvaneGraphOptions.h"

RecordingSettingsParent::RecordingSettingsParent(QWidget *parent)
    : OptionsTabPage(parent)
{
    addTab(new RecordingSettingsDialog(this));
    updateTexts();
}

RecordingSettingsParent::~RecordingSettingsParent()
{
    AppEngine::instance()->getOptions().activeRecordingSettingsTab = currentTab();
}

void RecordingSettingsParent::retranslateUi()
{
    setWindowTitle(tr("Recording"));
    setHeading(tr("Recording Settings"));
}
