/*
 * Combines a volume slider for the input mixer with a level meter painted behind its handle.
 * Volume travels both ways: the slider sets the mixer, and inputVolumeHasChanged brings the
 * mixer's changes back, with m_mixerVolume telling the slider's own changes from foreign ones.
 * Levels arrive in inputLevelChanged, are stored, and reach the screen through showLevel, which
 * compares pixels and keeps a pause between repaints. One timer ends that pause, the other clears
 * the meter when levels stop coming.
 */
#include "toolbars/LevelMeterSlider.h"

#include "core/AppEngine.h"
#include "devices/DeviceOptionsManager.h"
#include "devices/PortMixerInputVolumeControl.h"
#include "options/SorvaneGraphOptions.h"
#include "system/CDPI.h"
#include "toolbars/DeviceMenu.h"

#include <QContextMenuEvent>
#include <QPainterPath>
#include <QStyleOptionSlider>
#include <QStylePainter>

#include <algorithm>
#include <cmath>

namespace
{
constexpr QColor kGradientStart(166, 200, 142);
constexpr QColor kGradientMiddle(42, 242, 42);
constexpr QColor kBandColour(224, 224, 224);
constexpr QColor kOutlineColour(109, 109, 109);
constexpr double kMaximumWidth = 160; ///< pixels at 96 dpi
constexpr double kCornerRadius = 4;
constexpr double kPeakWidth = 3;
constexpr int kSilenceMs = 1000;

/// 0 for what lies below the range, 1 for full scale.
double meterFraction(float amplitude, int rangeDb)
{
    // With a range of 60 dB an amplitude of 0.1 is -20 dB and gives -20 / 60 + 1, about 0.67. Zero
    // is caught first because it has no logarithm. Amplitudes above 1 give more than 1; the
    // clipping in paintEvent cuts off the excess.
    return amplitude > 0 ? std::max(20 * std::log10(static_cast<double>(amplitude)) / rangeDb + 1, 0.0) : 0;
}

int lineWidth()
{
    return static_cast<int>(CDPI::getInstance().scaledXF(1));
}
} // namespace

LevelMeterSlider::LevelMeterSlider(QWidget *parent)
    : QNSlider(parent)
{
    setMaximumWidth(static_cast<int>(CDPI::getInstance().scaledXF(kMaximumWidth)));
    setRange(0, 100);
    // Entering and leaving with the mouse must cause a repaint, since the handle is drawn
    // differently under the pointer.
    setAttribute(Qt::WA_Hover);
    m_repaintPause.setSingleShot(true);
    m_silence.setSingleShot(true);
    connect(&m_repaintPause, &QTimer::timeout, this, &LevelMeterSlider::showLevel);
    // The call with zeros doesn't start the silence timer again, so the meter is cleared once and
    // then rests.
    connect(&m_silence, &QTimer::timeout, this, [this] { inputLevelChanged(0, 0); });
    connect(this, &QNSlider::updateLabel, this, &LevelMeterSlider::onUpdateSliderLabel);
    connect(this, &QSlider::valueChanged, this, &LevelMeterSlider::setMixerVolume);
    // The mixer may have fewer steps than the slider.
    connect(this, &QSlider::sliderReleased, this, &LevelMeterSlider::inputVolumeHasChanged);

    AppEngine::instance()->addInputLevelListener(this);
    if (FileSessionManager::MainAppWindow *window = FileSessionManager::mainAppWindow())
        window->volumeListeners.add(this);
    inputVolumeHasChanged();
}

LevelMeterSlider::~LevelMeterSlider()
{
    AppEngine::instance()->removeInputLevelListener(this);
    // The window is looked up again instead of being remembered, as it may be gone by now.
    if (FileSessionManager::MainAppWindow *window = FileSessionManager::mainAppWindow())
        window->volumeListeners.remove(this);
}

// Volume

void LevelMeterSlider::setMixerVolume(int percent)
{
    if (PortMixerInputVolumeControl *mixer = AppEngine::instance()->getInputVolumeControl()) {
        mixer->setVolume(percent);
        // Reads the volume back because the mixer may round it. When the mixer then reports this
        // number, inputVolumeHasChanged leaves the handle alone.
        m_mixerVolume = mixer->getVolume();
    }
}

void LevelMeterSlider::inputVolumeHasChanged()
{
    const PortMixerInputVolumeControl *const mixer = AppEngine::instance()->getInputVolumeControl();
    const bool hasMixer = mixer && mixer->isOpen();
    setEnabled(hasMixer);
    const int volume = hasMixer ? mixer->getVolume() : 0;
    // The mixer also reports what this slider has set, rounded to its own steps.
    if (!isSliderDown() && volume != m_mixerVolume) {
        // Without the blocker setValue would call setMixerVolume and send the value straight back
        // to the mixer.
        const QSignalBlocker blocker(this);
        setValue(volume);
        m_mixerVolume = volume;
    }
    onUpdateSliderLabel();
}

void LevelMeterSlider::deviceChanged()
{
    // No volume equals -1, so the slider takes over the new device's volume even if the number is
    // the same as before.
    m_mixerVolume = -1;
    inputVolumeHasChanged();
}

void LevelMeterSlider::onUpdateSliderLabel()
{
    const QString device = AppEngine::instance()->getDeviceOptionsManager().getInputDeviceName();
    // Both texts go into one call of arg: a device name that contains %2 is then not taken for a
    // placeholder.
    const QString text =
        isEnabled()
            ? tr("Input Volume for '%1': %2%").arg(device, QString::number(100 * value() / maximum()))
            : tr("The volume of '%1' can only be changed at the device or in the system's settings.").arg(device);
    setToolTip(text);
    setLabelText(text);
}

// Level

void LevelMeterSlider::setDisplayedRange(int decibels)
{
    // At least 1, because meterFraction divides by the range.
    m_rangeDb = std::max(decibels, 1);
    showLevel();
}

LevelMeterSlider::Bar LevelMeterSlider::bar() const
{
    const int pen = lineWidth();
    const double length = width() - 2 * pen;
    Bar result;
    // At a width of 160 with a line of 1 the length is 158: a fraction of 0.67 from an amplitude
    // of 0.1 ends at 1 + 105 = 106.
    result.levelEnd = pen + static_cast<int>(meterFraction(m_level, m_rangeDb) * length);
    // A peak no higher than the level would lie inside the bar, so peakEnd stays 0 and no mark is
    // drawn.
    if (m_peak > m_level)
        result.peakEnd = pen + static_cast<int>(std::lround(meterFraction(m_peak, m_rangeDb) * length));
    return result;
}

QRect LevelMeterSlider::band() const
{
    // The meter takes 7/11 of the height, centred: of 22 pixels it gets 14, starting at 4.
    const int bandHeight = static_cast<int>(std::lround(height() * 7 / 11.0));
    return {0, (height() - bandHeight) / 2, width(), bandHeight};
}

void LevelMeterSlider::inputLevelChanged(float mean, float peak)
{
    m_level = mean;
    m_peak = peak;
    // Only a real level restarts the countdown. Zeros let it run out.
    if (mean > 0 || peak > 0)
        m_silence.start(kSilenceMs);
    // During the pause the new level is merely stored; the timer's showLevel picks up the latest
    // one.
    if (!m_repaintPause.isActive())
        showLevel();
}

void LevelMeterSlider::showLevel()
{
    // Returning here leaves the pause timer idle, so the next level that moves the bar by a pixel
    // is painted at once.
    if (bar() == m_paintedBar || !isVisible())
        return;
    update(band());
    // With 25 updates a second the pause is 40 ms.
    m_repaintPause.start(1000 / AppEngine::instance()->getOptions().levelMeterUpdateFreq);
}

void LevelMeterSlider::paintEvent(QPaintEvent *)
{
    const int pen = lineWidth();
    const double radius = CDPI::getInstance().scaledXF(kCornerRadius);
    const QRect meter = band();
    // Recorded here and not in showLevel, because repaints with other causes, such as hovering,
    // also show the current level.
    m_paintedBar = bar();

    QStylePainter painter(this);
    painter.setRenderHint(QPainter::Antialiasing);
    // The pen is centred on the path. Half its width is taken off each side so that the whole line
    // lies within the band.
    const QRectF frame = QRectF(meter).adjusted(pen * 0.5, pen * 0.5, -pen * 0.5, -pen * 0.5);
    QPainterPath outline;
    outline.addRoundedRect(frame, radius, radius);
    painter.fillPath(outline, kBandColour);

    // The colours belong to places along the full width and not to the length of the bar: with a
    // range of 60 dB yellow is reached near -6 dB.
    QLinearGradient gradient(0, 0, width() - 2 * pen, 0);
    gradient.setColorAt(0, kGradientStart);
    gradient.setColorAt(0.8, kGradientMiddle);
    gradient.setColorAt(0.9, Qt::yellow);
    gradient.setColorAt(1, Qt::red);
    painter.save();
    // Keeps the bar and the peak mark inside the rounded corners. The clip is lifted before the
    // outline is drawn, as it would cut away the outer half of the line.
    painter.setClipPath(outline);
    painter.fillRect(pen, meter.top(), m_paintedBar.levelEnd - pen, meter.height(), gradient);
    if (m_paintedBar.peakEnd > 0) {
        const int markWidth = CDPI::getInstance().scaledX(static_cast<int>(kPeakWidth));
        painter.fillRect(m_paintedBar.peakEnd - markWidth, meter.top(), markWidth, meter.height(), gradient);
    }
    painter.restore();
    painter.setPen(QPen(kOutlineColour, pen));
    painter.drawPath(outline);

    // Without a mixer there is nothing to move.
    if (!isEnabled())
        return;
    QStyleOptionSlider option;
    initStyleOption(&option);
    // Only the handle is drawn by the style; its groove would cover the meter.
    option.subControls = QStyle::SC_SliderHandle;
    const bool hovered = underMouse() && handleRect().contains(mapFromGlobal(QCursor::pos()));
    option.activeSubControls = isSliderDown() || hovered ? QStyle::SC_SliderHandle : QStyle::SC_None;
    if (isSliderDown())
        option.state |= QStyle::State_Sunken;
    painter.drawComplexControl(QStyle::CC_Slider, option);
}

void LevelMeterSlider::contextMenuEvent(QContextMenuEvent *event)
{
    event->accept();
    AppEngine &engine = *AppEngine::instance();
    // The lists must be complete before the menu is built from them.
    engine.waitForDevices();
    const DeviceOptionsManager &devices = engine.getDeviceOptionsManager();
    DeviceMenu menu(devices.inputDevices, devices.getInputDeviceIndex(), this);
    menu.addSeparator();
    // This entry carries no data, so newDevice would answer -1 for it.
    QAction *monitoring = menu.addAction(tr("Enable monitoring"));
    monitoring->setCheckable(true);
    monitoring->setChecked(engine.getOptions().enableLevelMeter);
    const QAction *chosen = menu.exec(event->globalPos());
    if (chosen && chosen == monitoring) {
        engine.getOptions().enableLevelMeter = !engine.getOptions().enableLevelMeter;
        engine.startInputMonitoring();
        // Empties the meter now; the last level would otherwise stay until the silence timer runs
        // out.
        inputLevelChanged(0, 0);
    } else if (const int device = menu.newDevice(chosen, devices.inputDevices); device >= 0) {
        engine.setInputDevice(device);
    }
}
