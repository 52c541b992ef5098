#pragma once

#include "optionframe/OptionsPage.h"

class CustomizeOtherOptionsCtrl;

/// The options page of the settings that belong to no other page.
class CustomizeOtherDialog : public OptionsPage
{
    Q_OBJECT

public:
    /// Opens the page at the options of the vowel chart.
    static constexpr int kVowelChartPart = 12;

    explicit CustomizeOtherDialog(QWidget *parent);

    void showPart(int pageId) override;
    /// Also when a take or playback starts or ends.
    void onDevicesChanged() override;
    void OnOK() override;
    bool OnKillActive() override;

protected:
    void retranslateUi() override;

private:
    CustomizeOtherOptionsCtrl *m_propertyControl;
};
