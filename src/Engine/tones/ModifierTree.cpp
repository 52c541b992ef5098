/*
 * Lists the modifiers and their groups as a table whose rows name their parent, so that the tree
 * can be walked by index alone.
 */
#include "tones/ModifierTree.h"

namespace Options
{

// A row's index must equal its position, since modifierTreeNode looks rows up by position.
// Gradients find their sine wave two levels up: row 16 lies in group 15, which lies under sine
// wave 14.
const std::array<ModifierTreeNode, kModifierTreeSize> modifierTree = {{
    {kModifierTreeRoot, 0, PitchGroup, NoTarget},
    {0, 1, Irregularity, Pitch},
    {0, 2, SineWave, Pitch},
    {2, 3, FrequencyGroup, NoTarget},
    {3, 4, Gradient, PitchSineFrequency},
    {3, 5, Irregularity, PitchSineFrequency},
    {3, 6, NestedSineWave, PitchSineFrequency},
    {2, 7, AmplitudeGroup, NoTarget},
    {7, 8, Gradient, PitchSineAmplitude},
    {7, 9, Irregularity, PitchSineAmplitude},
    {7, 10, NestedSineWave, PitchSineAmplitude},
    {kModifierTreeRoot, 11, VolumeGroup, NoTarget},
    {11, 12, Gradient, Volume},
    {11, 13, Irregularity, Volume},
    {11, 14, SineWave, Volume},
    {14, 15, FrequencyGroup, NoTarget},
    {15, 16, Gradient, VolumeSineFrequency},
    {15, 17, Irregularity, VolumeSineFrequency},
    {15, 18, NestedSineWave, VolumeSineFrequency},
    {14, 19, AmplitudeGroup, NoTarget},
    {19, 20, Gradient, VolumeSineAmplitude},
    {19, 21, Irregularity, VolumeSineAmplitude},
    {19, 22, NestedSineWave, VolumeSineAmplitude},
}};

} // namespace Options
