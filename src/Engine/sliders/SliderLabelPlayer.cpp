#include "sliders/SliderLabelPlayer.h"

#include "notes/ToneDispatcher.h"
#include "sliders/SliderData.h"

SliderLabelPlayer::SliderLabelPlayer(ToneDispatcher &dispatcher, SliderData &sliders)
    : m_dispatcher(dispatcher)
    , m_sliders(sliders)
{
    m_sliders.resetPlayMarks();
}

SliderLabelPlayer::~SliderLabelPlayer()
{
    m_sliders.resetPlayMarks();
    for (const TonePlayer::Tone &tone : {m_first, m_second}) {
        if (tone.id != 0)
            m_dispatcher.removeTone(nullptr, ToneDispatcher::SliderTones, tone, true);
    }
}

void SliderLabelPlayer::update(double seconds)
{
    if (!m_sliders.isTemporal())
        return;
    TonePlayer::Tone first;
    TonePlayer::Tone second;
    const int index = m_sliders.markPlayedNote(seconds);
    if (const SliderRecord *note = m_sliders.getSlider(index)) {
        if (m_sliders.options.playBottomLabels)
            first = note->tone(index, 0, true);
        if (m_sliders.options.playTopLabels && note->numOvertones > 0)
            (first.id == 0 ? first : second) = note->tone(index, note->numOvertones, true);
    }
    if (first.id == m_first.id)
        return;

    // With a next note, the players learn of all tones at once.
    const bool ends = first.id == 0;
    for (const TonePlayer::Tone &tone : {m_first, m_second}) {
        if (tone.id != 0)
            m_dispatcher.removeTone(nullptr, ToneDispatcher::SliderTones, tone, ends);
    }
    m_first = first;
    m_second = second;
    if (ends)
        return;
    m_dispatcher.addTone(nullptr, ToneDispatcher::SliderTones, first, second.id == 0);
    if (second.id != 0)
        m_dispatcher.addTone(nullptr, ToneDispatcher::SliderTones, second, true);
}
