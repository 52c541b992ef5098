#include "colours/CustomUIListener.h"

#include <algorithm>

namespace
{

CustomUIListenerRegistry *theRegistry = nullptr;

} // namespace

CustomUIListener::CustomUIListener()
{
    if (theRegistry)
        theRegistry->add(this);
}

CustomUIListener::~CustomUIListener()
{
    if (theRegistry)
        theRegistry->remove(this);
}

void CustomUIListener::notifyAll()
{
    if (theRegistry)
        theRegistry->notifyAll();
}

CustomUIListenerRegistry::CustomUIListenerRegistry()
{
    theRegistry = this;
}

CustomUIListenerRegistry::~CustomUIListenerRegistry()
{
    if (theRegistry == this)
        theRegistry = nullptr;
}

CustomUIListenerRegistry *CustomUIListenerRegistry::instance()
{
    return theRegistry;
}

void CustomUIListenerRegistry::add(CustomUIListener *listener)
{
    if (std::find(m_listeners.begin(), m_listeners.end(), listener) == m_listeners.end())
        m_listeners.push_back(listener);
}

void CustomUIListenerRegistry::remove(CustomUIListener *listener)
{
    m_listeners.erase(std::remove(m_listeners.begin(), m_listeners.end(), listener), m_listeners.end());
}

void CustomUIListenerRegistry::notifyAll()
{
    // A reaction may rebuild views and so change the list.
    const std::vector<CustomUIListener *> listeners = m_listeners;
    for (CustomUIListener *listener : listeners) {
        if (std::find(m_listeners.begin(), m_listeners.end(), listener) != m_listeners.end())
            listener->onCustomUIChanged();
    }
}
