#pragma once

#include "optionframe/OptionsTabPage.h"

/// What the analyzer views show.
class AnalyzerViewSettingsParent : public OptionsTabPage
{
    Q_OBJECT

public:
    explicit AnalyzerViewSettingsParent(QWidget *parent);

protected:
    void retranslateUi() override;
};
