#version 330 core

in vec2 place;
flat in vec2 rowLimits;
flat in int tableRow;
uniform sampler2D spectrogram;  // dB
uniform sampler2D samplePlaces; // along the frequency axis
uniform sampler2D colourMap;
uniform vec2 levelRange; // the lowest level in dB, and 1 / range
out vec4 fragment;

// The entries below the lowest level, and all of them.
const float kLeadIn = 96.0;
const float kEntries = 4096.0;

void main()
{
    float samplePlace = texture(samplePlaces, vec2(place.x, 0.5)).r;
    float level = texture(spectrogram, vec2(samplePlace, clamp(place.y, rowLimits.x, rowLimits.y))).r;
    float entry = mix(kLeadIn, kEntries, (level - levelRange.x) * levelRange.y);
    fragment = texelFetch(colourMap, ivec2(clamp(entry, 0.0, kEntries - 1.0), tableRow), 0);
}
