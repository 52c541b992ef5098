#pragma once

#include "foundation/ListenerList.h"

/// Something whose drawing depends on the colours, fonts and note names of the interface. It is registered as long as
/// it lives; one made before the engine is never told. GUI thread.
class CustomUIListener
{
public:
    CustomUIListener();
    virtual ~CustomUIListener();
    CustomUIListener(const CustomUIListener &) = delete;
    CustomUIListener &operator=(const CustomUIListener &) = delete;

    /// Rebuild what was cached from the customisation.
    virtual void onCustomUIChanged() = 0;

    /// Tells all listeners, first registered first. To be called after every change of the customisation.
    static void notifyAll();
};

/// The engine's list of listeners. Only one exists at a time.
class CustomUIListenerRegistry
{
public:
    CustomUIListenerRegistry();
    ~CustomUIListenerRegistry();
    CustomUIListenerRegistry(const CustomUIListenerRegistry &) = delete;
    CustomUIListenerRegistry &operator=(const CustomUIListenerRegistry &) = delete;

    void add(CustomUIListener *listener) { m_listeners.add(listener); }
    void remove(CustomUIListener *listener) { m_listeners.remove(listener); }
    void notifyAll() { m_listeners.call(&CustomUIListener::onCustomUIChanged); }

private:
    ListenerList<CustomUIListener> m_listeners;
};
