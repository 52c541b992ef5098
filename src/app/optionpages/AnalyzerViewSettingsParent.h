#pragma once

#include "optionframe/OptionsTabPage.h"
#include "optionpages/AnalyzerOutputOptionsDialog.h"

/// What the analyzer views show.
class AnalyzerViewSettingsParent : public OptionsTabPage
{
    Q_OBJECT

public:
    explicit AnalyzerViewSettingsParent(QWidget *parent);
    ~AnalyzerViewSettingsParent() override;

    AnalyzerOutputOptionsDialog &acousticPage() const { return *m_acousticSettings; }

protected:
    void retranslateUi() override;

private:
    AnalyzerOutputOptionsDialog *m_acousticSettings;
};
