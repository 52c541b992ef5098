/*
 * Listeners add and remove themselves through a pointer to the living registry; without one,
 * registering and notifying do nothing.
 */
#include "colours/CustomUIListener.h"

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
    // A newer registry may have taken over the pointer.
    if (theRegistry == this)
        theRegistry = nullptr;
}
