#pragma once

#include "optionframe/OptionsPage.h"

class NumericEditWidget;
class QCheckBox;
class QRadioButton;
class SliderData;

/// How the overtone sliders of the open document are shown, moved and played.
class SliderOptionsDialog : public OptionsPage
{
    Q_OBJECT

public:
    explicit SliderOptionsDialog(QWidget *parent);

    void OnOK() override;
    /// A take may have moved to another document.
    void onDevicesChanged() override;

protected:
    void retranslateUi() override;

private:
    enum Box {
        ShowSliders,
        HideMiddleLabels,
        UndertoneOctaves,
        Transparent,
        NoteBoundaries,
        PlayWithSound,
        PlayTopLabels,
        PlayBottomLabels,
        PlayStereo,
        SingleSlider,
        BoxCount
    };
    enum Snap { NoSnap, SnapToNote, SnapToPeak, SnapCount };

    void showData();
    void showCount(const SliderData &sliders);
    void applyLayout(bool fixed);
    bool applyBoxes();

    NumericEditWidget *m_count;
    bool m_countChosen = false; ///< by the user, since the last apply
    QCheckBox *m_fixed;
    NumericEditWidget *m_transparency;
    QCheckBox *m_boxes[BoxCount];
    QRadioButton *m_snap[SnapCount];
};
