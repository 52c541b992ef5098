#pragma once

#include "notes/TonePlayer.h"

#include <vector>

class MidiOutDevice;

/// Plays every tone on a MIDI channel of its own, bent to its exact frequency. Up to 14 tones sound at once:
/// channel 0 belongs to the piano and channel 9 to the percussion. GUI thread only.
class MidiTonePlayer2 : public TonePlayer
{
public:
    explicit MidiTonePlayer2(MidiOutDevice *device = nullptr);

    /// Not owned, may be null. The old device need not be silenced.
    void setDevice(MidiOutDevice *device);
    void setInstrument(int program);

    void setTones(const ToneGroup &group) override;
    void stopAllTones(bool now) override;
    void retriggerTone(const Tone &tone) override;

private:
    void resetChannels() { m_freeChannels = {15, 14, 13, 12, 11, 10, 8, 7, 6, 5, 4, 3, 2, 1}; }
    void startTone(const Tone &tone);
    void endTone(const Tone &tone);
    void updateTone(const Tone &sounding, const Tone &next);

    MidiOutDevice *m_device;
    std::vector<int> m_freeChannels; ///< the last one is taken next
    ToneGroup m_sounding;
    ToneGroup m_merged;
};
