/*
 * Declares the tabbed options page that gathers the recording settings.
 */
#pragma once

#include "optionframe/OptionsTabPage.h"

/// All that concerns recording.
class RecordingSettingsParent : public OptionsTabPage
{
    Q_OBJECT

public:
    explicit RecordingSettingsParent(QWidget *parent);

protected:
    void retranslateUi() override;
};
