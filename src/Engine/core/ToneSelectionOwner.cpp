#include "core/ToneSelectionOwner.h"

#include "core/ToneDispatcher.h"

bool ToneSelectionOwner::updateToneSelection(ToneDispatcher *dispatcher)
{
    dispatcher->setOwner(this);
    return true;
}
