#include "recording/RecorderBase.h"

#include "foundation/Logger.h"
#include "texts/StringTable.h"

namespace
{

bool missingDeviceShown = false;
} // namespace

void RecorderBase::resetMissingDeviceWarning()
{
    missingDeviceShown = false;
}

void RecorderBase::warnMissingDevice()
{
    if (missingDeviceShown || m_quiet)
        return;
    missingDeviceShown = true;
    logErrorMessage(StringTable::NoRecordingDevices);
}
