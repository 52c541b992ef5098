#pragma once

#include <array>

namespace Options
{

/// What a modifier of the sound generator changes. Stored in files as a number.
enum NoiseTarget : int {
    Pitch = 0,
    Volume = 1,
    PitchSineFrequency = 2, ///< the frequency of the sine wave that is applied to the pitch
    PitchSineAmplitude = 3,
    VolumeSineFrequency = 4,
    VolumeSineAmplitude = 5,
    NoTarget = 7
};
constexpr int kModifierTargetCount = 6;

/// The others are amplitudes. All are changed by ratios in cents.
constexpr bool isFrequencyTarget(int target)
{
    return target == Pitch || target == PitchSineFrequency || target == VolumeSineFrequency;
}

enum ModifierKind : int {
    PitchGroup,
    VolumeGroup,
    Irregularity,
    SineWave,
    NestedSineWave,
    FrequencyGroup,
    AmplitudeGroup,
    Gradient
};

struct ModifierTreeNode {
    int parent; ///< kModifierTreeRoot at the top
    int index;
    ModifierKind kind;
    NoiseTarget target;
};

constexpr int kModifierTreeSize = 23;
constexpr int kModifierTreeRoot = 24;

/// All modifiers of pitch and volume, depth first: the children of a group follow it directly.
extern const std::array<ModifierTreeNode, kModifierTreeSize> modifierTree;

inline const ModifierTreeNode &modifierTreeNode(int index)
{
    return modifierTree[index];
}
inline NoiseTarget modifierTarget(int index)
{
    return modifierTree[index].target;
}

} // namespace Options
