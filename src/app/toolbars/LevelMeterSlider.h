#pragma once

#include "devices/DeviceChangeListener.h"
#include "interfaces/FileSessionManager.h"
#include "recording/InputLevelListener.h"
#include "valueeditors/QNSlider.h"

#include <QTimer>

/// The volume of the recording device, with the level of the input behind the handle. It follows the system's mixer;
/// where there is none, it is disabled and says so. Its menu chooses the device.
class LevelMeterSlider : public QNSlider,
                         public InputLevelListener,
                         public VolumeControlListener,
                         public DeviceChangeListener
{
    Q_OBJECT

public:
    explicit LevelMeterSlider(QWidget *parent);
    ~LevelMeterSlider() override;

    /// Repaints at most as often as the options say, and not at all when nothing visible changes.
    void inputLevelChanged(float mean, float peak) override;
    /// From the lowest level shown up to full scale; 60 at first.
    void setDisplayedRange(int decibels);
    void inputVolumeHasChanged() override;
    void outputVolumeHasChanged() override {}
    void deviceChanged() override;

public slots:
    void onUpdateSliderLabel();

protected:
    void paintEvent(QPaintEvent *event) override;
    void contextMenuEvent(QContextMenuEvent *event) override;

private:
    /// The meter in pixels from the left edge.
    struct Bar {
        int levelEnd = 0;
        int peakEnd = 0; ///< 0: no mark
        bool operator==(const Bar &other) const { return levelEnd == other.levelEnd && peakEnd == other.peakEnd; }
    };

    Bar bar() const;
    QRect band() const;
    void showLevel();
    void setMixerVolume(int percent);

    int m_rangeDb = 60;
    float m_level = 0;
    float m_peak = 0;
    Bar m_paintedBar;
    QTimer m_repaintPause;
    QTimer m_silence;       ///< runs out when no more levels come
    int m_mixerVolume = -1; ///< what the mixer made of the slider's value
};
