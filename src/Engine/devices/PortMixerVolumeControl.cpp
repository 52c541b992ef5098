#include "devices/PortMixerVolumeControl.h"

#include "interfaces/FileSessionManager.h"

void PortMixerVolumeControl::notifyListener() const
{
    if (!m_listener)
        return;
    if (m_input)
        m_listener->inputVolumeHasChanged();
    else
        m_listener->outputVolumeHasChanged();
}
