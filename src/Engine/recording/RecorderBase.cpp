#include "recording/RecorderBase.h"

#include "foundation/Logger.h"
#include "texts/StringTable.h"

void RecorderBase::warnMissingDevice()
{
    if (s_missingDeviceShown || m_quiet)
        return;
    s_missingDeviceShown = true;
    logErrorMessage(StringTable::NoRecordingDevices);
}
