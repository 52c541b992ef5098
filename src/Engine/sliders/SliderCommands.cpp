#include "sliders/SliderCommands.h"

#include "sliders/SliderData.h"
#include "sliders/SliderDocument.h"
#include "texts/StringTable.h"

#include <QCoreApplication>

#include <algorithm>
#include <tuple>

namespace
{

using namespace std::chrono_literals;

constexpr auto kOneTurnOfTheWheel = 1s;

QString catalogueText(StringTable::StringID id)
{
    const StringTable *texts = StringTable::instance();
    return texts ? texts->getString(id) : QString();
}

/// The text of a menu command without its mnemonic.
QString menuText(const char *text)
{
    return QCoreApplication::translate("MainWindowBase", text).remove(QLatin1Char('&'));
}

auto valuesOf(const SliderRecordState &slider)
{
    return std::tie(slider.fundamental, slider.rangeBegin, slider.rangeEnd, slider.lockedLabelFormat,
                    slider.numOvertones, slider.numUndertones);
}

auto valuesOf(const FrequencyFilter &band)
{
    return std::tie(band.lowerFrequency, band.upperFrequency, band.strength, band.enabled);
}

auto valuesOf(const Line &line)
{
    return std::tie(line.frequency);
}

template <typename Item>
bool areSame(const std::vector<Item> &a, const std::vector<Item> &b)
{
    return std::equal(a.begin(), a.end(), b.begin(), b.end(),
                      [](const Item &x, const Item &y) { return valuesOf(x) == valuesOf(y); });
}

/// What was chosen then is chosen again when it comes back, or when the present choice goes.
template <typename Items>
void restoreItems(SliderData &data, Items &items, const Items &state, unsigned chosenThen)
{
    const unsigned chosen = data.chosenItem();
    const bool comesBack = items.find(chosenThen) < 0 && state.find(chosenThen) >= 0;
    const bool goes = items.find(chosen) >= 0 && state.find(chosen) < 0;
    items = state;
    data.filters.chosenItem = comesBack || goes ? chosenThen : chosen;
}

void restoreRulers(SliderData &data, RulerData &rulers, const RulerData &state, unsigned chosenThen)
{
    const bool inDb = rulers.valuesInDb();
    restoreItems(data, rulers, state, chosenThen);
    rulers.setValuesInDb(inDb);
    rulers.setHovered(-1);
}

} // namespace

namespace FileManagerCommands
{

SliderDataState::SliderDataState(const SliderData &data)
    : filters(data.filters)
    , rulers(data.rulers)
    , amplitudeRulers(data.amplitudeRulers)
{
    data.saveState(sliders);
}

SliderCommand::SliderCommand(SliderDocument &document, const SliderDataState &before, int kind)
    : m_document(document)
    , m_before(before)
    , m_after(document.sliders())
    , m_kind(kind)
{
    compare();
}

void SliderCommand::compare()
{
    const SliderDataSnapshot &a = m_before.sliders;
    const SliderDataSnapshot &b = m_after.sliders;
    m_changesSliders = a.numSliders != b.numSliders || a.temporal != b.temporal || !areSame(a.records, b.records) ||
                       !areSame(a.inactiveRecords, b.inactiveRecords);
    m_changesFilters = m_before.filters.inclusive != m_after.filters.inclusive ||
                       !areSame(m_before.filters.filters, m_after.filters.filters);
    m_changesRulers = !areSame(m_before.rulers.lines(), m_after.rulers.lines()) ||
                      !areSame(m_before.amplitudeRulers.lines(), m_after.amplitudeRulers.lines());
}

bool SliderCommand::join(const SliderCommand &next)
{
    const bool canJoin = m_kind == ChangeCount || m_kind == FollowResonances;
    if (!canJoin || next.m_kind != m_kind || next.m_time - m_time > kOneTurnOfTheWheel)
        return false;
    m_after = next.m_after;
    m_time = next.m_time;
    compare();
    return true;
}

void SliderCommand::restore(const SliderDataState &state)
{
    SliderData &data = m_document.sliders();
    if (m_changesSliders)
        data.restoreState(state.sliders);
    if (m_changesFilters) {
        // Whether they are heard is a choice of the moment.
        const bool active = data.filters.active;
        restoreItems(data, data.filters, state.filters, state.sliders.chosenItem);
        data.filters.active = active;
    }
    if (m_changesRulers) {
        restoreRulers(data, data.rulers, state.rulers, state.sliders.chosenItem);
        restoreRulers(data, data.amplitudeRulers, state.amplitudeRulers, state.sliders.chosenItem);
    }
    announce();
}

void SliderCommand::announce() const
{
    if (m_changesFilters)
        m_document.onFiltersRestored();
    if (m_changesRulers)
        m_document.onRulersRestored();
    m_document.onSlidersRestored();
}

QString SliderCommand::getName() const
{
    switch (m_kind) {
    case SortByPitch:
        return menuText("S&ort sliders by pitch");
    case Invert:
        return menuText("Swap &undertone with fundamental");
    case CreateFromFrequencies:
        return catalogueText(StringTable::CreateSlidersFromAnalysis);
    case ChangeCount:
        return QCoreApplication::translate("SliderCountEdit", "Number of overtone sliders");
    case ChangeBinding:
        return menuText("&Fix overtone sliders on screen");
    case ChangeLabelFormat:
        return menuText("&Lock label format");
    case LoadLayout:
        return QCoreApplication::translate("OvertoneGraphView", "Load Overtone Slider Layout");
    case ApplyProfile:
        return catalogueText(StringTable::ProfileSliderLayout);
    case ChangeFilters:
        return QCoreApplication::translate("SliderCommand", "Change frequency filters");
    case ChangeRulers:
    case FollowVowelChart:
    case FollowResonances:
        return QCoreApplication::translate("SliderCommand", "Change rulers");
    default:
        return catalogueText(StringTable::InsertOvertoneSlider + m_kind);
    }
}

InsertSliderAtSelectionCommand::InsertSliderAtSelectionCommand(SliderDocument &document, const FrameRange &selection,
                                                               int numOvertones, float fundamental)
    : m_document(document)
    , m_selection(selection)
    , m_secondsPerFrame(document.secondsPerFrame())
    , m_numOvertones(numOvertones)
    , m_fundamental(fundamental)
{
    document.sliders().saveState(m_before);
}

void InsertSliderAtSelectionCommand::redo()
{
    SliderData &sliders = m_document.sliders();
    if (m_after) {
        sliders.restoreState(*m_after);
    } else {
        insertInto(sliders);
        sliders.saveState(m_after.emplace());
    }
    m_document.onSlidersRestored();
}

void InsertSliderAtSelectionCommand::insertInto(SliderData &sliders) const
{
    sliders.setTemporal(true);
    // Who draws a note again seldom hits its old ends. What is left of it would be too short to see, and yet be
    // exported.
    constexpr double kShortestRest = 0.1;
    const double start = m_selection.start * m_secondsPerFrame;
    const double end = m_selection.end * m_secondsPerFrame;
    std::vector<SliderRecord> notes;
    for (const SliderRecord &note : sliders.sliders()) {
        const double covered = std::min<double>(note.rangeEnd, end) - std::max<double>(note.rangeBegin, start);
        const double shortest = std::clamp(covered, 0.0, kShortestRest);
        const TimeRange before{note.rangeBegin, std::min<double>(note.rangeEnd, start)};
        const TimeRange behind{std::max<double>(note.rangeBegin, end), note.rangeEnd};
        for (const TimeRange &rest : {before, behind}) {
            if (rest.duration() <= shortest)
                continue;
            notes.push_back(note);
            notes.back().rangeBegin = static_cast<float>(rest.start);
            notes.back().rangeEnd = static_cast<float>(rest.end);
        }
    }
    sliders.sliders() = std::move(notes);
    sliders.sortAndRefresh();
    sliders.insertSlider(m_numOvertones, start, end, m_fundamental);
}

void InsertSliderAtSelectionCommand::undo()
{
    m_document.sliders().restoreState(m_before);
    m_document.onSlidersRestored();
}

QString InsertSliderAtSelectionCommand::getName() const
{
    return catalogueText(StringTable::InsertOvertoneSlider);
}

} // namespace FileManagerCommands
