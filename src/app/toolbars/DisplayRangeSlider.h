#pragma once

#include "options/OptionListeners.h"
#include "valueeditors/QNSlider.h"

/// Which levels the spectrogram shows: the top one (brightness) or how many decibels below it (contrast). It follows
/// changes made elsewhere.
class DisplayRangeSlider : public QNSlider, public Options::OutputZoomListener
{
    Q_OBJECT

public:
    enum Kind { Brightness, Contrast };

    DisplayRangeSlider(Kind kind, QWidget *parent);
    ~DisplayRangeSlider() override;

    void onOutputZoomChanged() override;

private:
    void apply(int value);
    void showText();

    Kind m_kind;
};
