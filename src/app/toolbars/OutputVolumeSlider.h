#pragma once

#include "interfaces/FileSessionManager.h"
#include "valueeditors/QNSlider.h"

/// The volume of all playback. Its menu chooses the output device.
class OutputVolumeSlider : public QNSlider, public VolumeControlListener
{
    Q_OBJECT

public:
    explicit OutputVolumeSlider(QWidget *parent);
    ~OutputVolumeSlider() override;

    void inputVolumeHasChanged() override {}
    void outputVolumeHasChanged() override;

public slots:
    void onUpdateSliderLabel();

protected:
    void contextMenuEvent(QContextMenuEvent *event) override;
};
