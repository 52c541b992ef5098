#include "settings/ProfileProxies.h"

#include "core/AppEngine.h"
#include "foundation/NumberText.h"
#include "interfaces/MainApp.h"
#include "options/AuxWindowLayout.h"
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
constexpr double kTimeRangeWithoutFile = 1.0;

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
    SliderData &sliders = m_engine.getCurrentSliderData();
    bool temporal = false;
    sliders.loadDisplayOptions(element, true, temporal);
    sliders.setTemporal(temporal);
}

void SliderSettings::saveToElement(Element &element) const
{
    m_engine.getCurrentSliderData().saveDisplayOptions(element, true);
}

void SliderLayout::loadFromElement(const Element &element)
{
    m_engine.getCurrentSliderData().loadContent(element, false, true, false);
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
               : kTimeRangeWithoutFile;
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
