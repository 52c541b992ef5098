#include "settings/ProfileProxies.h"

#include "core/AppEngine.h"
#include "foundation/NumberText.h"
#include "foundation/Rounding.h"
#include "interfaces/MainApp.h"
#include "options/AuxWindowLayout.h"
#include "options/OptionLimits.h"
#include "options/SorvaneGraphOptions.h"
#include "session/FileSession.h"
#include "sliders/SliderData.h"
#include "spectrogram/AnalyzerDisplayMode.h"
#include "spectrogram/FreqViewModelInput.h"
#include "timeruler/TimeRulerModel.h"

#include <algorithm>

// The parts of a settings profile that belong to the active document or to the main window.
namespace ProfileProxies
{

using AdvXMLParser::Element;

namespace
{

constexpr char kAuxWindowLayout[] = "AuxWindowLayout";

/// What documents don't store, but all of them have.
void visitSliderOptions(Options::SorvaneGraphOptions &options, const StoredAttributes &stored)
{
    stored.filledValue("snapMode", options.snapMode);
    stored.filledValue("drawTransparentSliders", options.drawTransparentSliders);
    stored.filledValue("sliderTransparencyValue", options.sliderTransparencyValue);
    stored.filledValue("playSlidersInStereo", options.playSlidersInStereo);
    stored.filledValue("remoteControlSingleSlider", options.remoteControlSingleSlider);
}

} // namespace

void AuxWindowLayoutProxy::loadFromElement(const Element &element)
{
    Options::AuxWindowLayout layout;
    layout.loadFromElement(element.child(kAuxWindowLayout));
    if (MainApp *app = m_engine.getMainApp())
        app->applyAuxWindowLayout(layout);
}

void AuxWindowLayoutProxy::saveToElement(Element &element) const
{
    if (MainApp *app = m_engine.getMainApp()) {
        Options::AuxWindowLayout layout;
        app->storeAuxWindowLayout(layout);
        layout.saveToElement(element.makeChild(kAuxWindowLayout));
    }
}

void SliderSettings::loadFromElement(const Element &element)
{
    bool temporal = false;
    SliderData &initial = m_engine.getGlobalSliderData();
    initial.loadDisplayOptions(element, true, temporal);
    if (initial.isTemporal() != temporal) {
        // New documents begin with that layout, but not with sliders that became notes.
        initial.setNumSliders(0);
        initial.setTemporal(temporal);
        initial.setNumSliders(0);
    }
    SliderData &sliders = m_engine.getCurrentSliderData();
    sliders.loadDisplayOptions(element, true, temporal);
    // Notes and targets that were made for a recording stay as they are.
    if (sliders.numSliders() == 0)
        sliders.setTemporal(temporal);
    Options::SorvaneGraphOptions &options = m_engine.getOptions();
    const bool wasStereo = options.playSlidersInStereo;
    visitSliderOptions(options, StoredAttributes::readFrom(element));
    // The player takes it only when it is opened.
    if (options.playSlidersInStereo != wasStereo)
        m_engine.refreshMidi();
}

void SliderSettings::saveToElement(Element &element) const
{
    m_engine.getCurrentSliderData().saveDisplayOptions(element, true);
    visitSliderOptions(m_engine.getOptions(), StoredAttributes::writeTo(element));
}

void SliderLayout::loadFromElement(const Element &element)
{
    SliderData &sliders = m_engine.getCurrentSliderData();
    const std::vector<SliderRecord> notes = sliders.notes();
    sliders.loadContent(element, false, true, false);
    // Notes belong to the sound that they were made for. Without a document, new ones would begin with them.
    if (!sliders.isTemporal() || !m_engine.hasActiveFileSession()) {
        sliders.notes() = notes;
        sliders.refreshLayout();
    }
}

void SliderLayout::saveToElement(Element &element) const
{
    m_engine.getCurrentSliderData().saveContent(element, false, true, false);
}

void RulerLayout::loadFromElement(const Element &element)
{
    // What was empty when the profile was stored has no element, and would otherwise stay from before.
    const std::unique_ptr<Element> complete = element.cloneElement();
    for (const char *part : {"Rulers", "AmplitudeRulers", "FrequencyFilter"})
        complete->makeChild(part);
    m_engine.getCurrentSliderData().loadContent(*complete, false, false, true);
}

void RulerLayout::saveToElement(Element &element) const
{
    m_engine.getCurrentSliderData().saveContent(element, false, false, true);
}

void TimeZoom::loadFromElement(const Element &element)
{
    double seconds = 0;
    readAttribute(seconds, element, "desiredTimeRange");
    if (seconds > 0)
        m_engine.getOptions().initialTimeRangeSeconds =
            roundHalfUp(std::clamp<double>(seconds, 1, Options::Limits::kInitialTimeRange));
    applyTimeRange(seconds);
}

void TimeZoom::saveToElement(Element &element) const
{
    setAttributeValue(element, "desiredTimeRange", timeRange());
}

std::string TimeZoom::description() const
{
    return (numberText(timeRange(), 1) + " s").toStdString();
}

double TimeZoom::timeRange() const
{
    return m_engine.hasActiveFileSession()
               ? m_engine.getActiveFileSession()->getFreqViewModelInput()->visibleSeconds.duration()
               : m_engine.getOptions().initialTimeRangeSeconds;
}

void TimeZoom::applyTimeRange(double seconds)
{
    if (seconds > 0 && m_engine.hasActiveFileSession()) {
        const FileSession &session = *m_engine.getActiveFileSession();
        FreqViewModelInput &input = *session.getFreqViewModelInput();
        int span = 0;
        int framesPerColumn = 0;
        const AnalyzerDisplayMode &mode = m_engine.getOptions().analyzerDisplayMode();
        mode.fitFramesToColumns(input, input.secondsToFrame(seconds), span, framesPerColumn);
        // Around the position, without emptiness where there is sound to show.
        const int start =
            std::clamp(session.getTimeRulerModel()->position - span / 2, 0, std::max(0, input.fileLength - span));
        input.zoomToFrameRange({start, start + span});
    }
    m_engine.updateViews();
}

} // namespace ProfileProxies
