/*
 * Registers a view with its dispatcher for its lifetime; a dispatcher destroyed first has set the
 * pointer to null.
 */
#include "notes/MidiInputSource.h"

#include "notes/ToneDispatcher.h"

MidiInputSource::MidiInputSource(ToneDispatcher *dispatcher, ToneSelectionOwner *owner)
    : m_toneDispatcher(dispatcher)
    , m_toneOwner(owner)
{
    if (m_toneDispatcher)
        m_toneDispatcher->addSource(this);
}

MidiInputSource::~MidiInputSource()
{
    if (m_toneDispatcher)
        m_toneDispatcher->removeSource(this);
}
