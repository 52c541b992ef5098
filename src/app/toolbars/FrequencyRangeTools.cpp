/*
 * Gathers up to four editors for one frequency range, wherever the toolbars place them, and hands
 * them to a single controller. The add methods create the widgets, start then wires those that
 * exist, and refresh does nothing until that has happened. An edit ends in the engine's
 * commitScaleChange; a change from elsewhere comes back through refresh, which compares the
 * engine's range with the one shown last.
 */
#include "toolbars/FrequencyRangeTools.h"

#include "core/AppEngine.h"
#include "notes/LinLogConverter.h"
#include "options/SorvaneGraphOptions.h"
#include "schemaeditor/FontStyleComboBox.h"
#include "valueeditors/NumericEditWidget.h"
#include "valueeditors/ScaleWidgetController.h"

FrequencyRangeTools::FrequencyRangeTools(QObject *parent)
    : QObject(parent)
{
    AppEngine::instance()->getOptions().outputZoomListeners.add(this);
}

FrequencyRangeTools::~FrequencyRangeTools()
{
    AppEngine::instance()->getOptions().outputZoomListeners.remove(this);
}

QWidget *FrequencyRangeTools::addNote(Bound bound, QWidget *parent)
{
    // One widget is kept for each bound, and start passes on the pointer it finds here, so a
    // widget added later would stay unconnected.
    m_notes[bound] = new FontStyleComboBox(parent);
    m_notes[bound]->setToolTip(bound == Lowest ? tr("Lowest note") : tr("Highest note"));
    return m_notes[bound];
}

NumericEditWidget *FrequencyRangeTools::addFrequency(Bound bound, QWidget *parent)
{
    m_frequencies[bound] = new NumericEditWidget(parent);
    m_frequencies[bound]->setToolTip(bound == Lowest ? tr("Lowest frequency") : tr("Highest frequency"));
    return m_frequencies[bound];
}

void FrequencyRangeTools::start()
{
    // A toolbar may lack some of the editors; the controller then gets null in their places.
    const auto spinBox = [this](Bound bound) {
        return m_frequencies[bound] ? m_frequencies[bound]->spinBox() : nullptr;
    };
    const auto button = [this](Bound bound) { return m_frequencies[bound] ? m_frequencies[bound]->button() : nullptr; };
    m_controller = new ScaleWidgetController(this, m_notes[Lowest], m_notes[Highest], spinBox(Lowest), button(Lowest),
                                             spinBox(Highest), button(Highest));
    m_controller->setConverter(&AppEngine::instance()->getFrequencyScale());
    m_controller->connectWidgets();
    connect(m_controller, &ScaleWidgetController::commitScaleChange, this,
            [] { AppEngine::instance()->commitScaleChange(); });
}

void FrequencyRangeTools::refresh()
{
    const LinLogConverter &scale = AppEngine::instance()->getFrequencyScale();
    // What the user is typing stays.
    if (!m_controller || (scale.requiredMin == m_shownMin && scale.requiredMax == m_shownMax))
        return;
    // These are copies of the engine's numbers, so the exact comparison above holds until the
    // range really changes. They begin at 0, which lets the first call show a range such as 50 to
    // 5000.
    m_shownMin = scale.requiredMin;
    m_shownMax = scale.requiredMax;
    m_controller->onChangeScaleText(false, false);
}

void FrequencyRangeTools::onCustomUIChanged()
{
    // The notes may have other names.
    if (m_controller)
        m_controller->initScaleMinMax();
}
