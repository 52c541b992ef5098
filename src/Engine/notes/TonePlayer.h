#pragma once

#include <QMetaType>

#include <vector>

/// Makes the tones of one group audible: through a MIDI instrument or as sine waves.
/// GUI thread only; the players hand the sound to the audio thread themselves.
class TonePlayer
{
public:
    struct Tone {
        /// Tags for the stereo sine player.
        enum Side { Left = 1, Right = 2, BothSides = Left | Right };

        int id = 0;              ///< Key within a group.
        float frequency = 0;     ///< Hz
        short semitoneIndex = 0; ///< 0 = C0, 57 = a1
        short pitchBend = 0;     ///< Deviation from the semitone, -8191..8191 over 200 cents up and down.
        int channel = -1;        ///< MIDI channel that a player gave the tone.
        int tag = 0;             ///< Free for the caller, or a Side.

        /// The semitone in the current tuning.
        void setNote(int newId, int index);
        /// An exact frequency: the nearest semitone of the standard tuning, bent by the difference.
        void setFrequency(int newId, float newFrequency);
        /// The same, keeping id, channel and tag.
        void setFrequencyOnly(float newFrequency);
        void init(int newId, int index, int newTag, float newFrequency, float cents);
    };

    /// Tones sorted by id, each id once.
    class ToneGroup : public std::vector<Tone>
    {
    public:
        using std::vector<Tone>::vector;

        const Tone *findTone(int id) const;
        /// False when the id is there already; nothing changes then.
        bool insertTone(const Tone &tone);
        /// False when there is no such tone.
        bool removeTone(int id);

    private:
        const_iterator positionOf(int id) const;
    };

    virtual ~TonePlayer() = default;
    /// The tones that sound from now on; tones that go on are not struck again.
    virtual void setTones(const ToneGroup &group) = 0;
    /// With `now` without release, where the player has a choice.
    virtual void stopAllTones(bool now) = 0;
    /// Strikes a sounding tone again.
    virtual void retriggerTone(const Tone &tone) = 0;
};

/// Bend value of a deviation in cents, for receivers with a range of two semitones.
int pitchBendFromCents(float cents);

Q_DECLARE_METATYPE(TonePlayer::ToneGroup)
