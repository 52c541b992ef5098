/*
 * Makes the object the current owner; the dispatcher must not be null, and the answer is true even
 * without selected tones.
 */
#include "notes/ToneSelectionOwner.h"

#include "notes/ToneDispatcher.h"

bool ToneSelectionOwner::updateToneSelection(ToneDispatcher *dispatcher)
{
    dispatcher->setOwner(this);
    return true;
}
