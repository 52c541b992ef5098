#version 330 core

in vec2 place;
flat in vec2 rowLimits;
flat in float tableRow;
uniform sampler2D spectrogram; // dB
uniform sampler2D colourMap;
uniform vec2 levelRange; // the lowest level in dB, and 1 / range
out vec4 fragment;

// The entries below the lowest level, by all of them.
const float kLeadIn = 96.0 / 4096.0;

void main()
{
    float level = texture(spectrogram, vec2(place.x, clamp(place.y, rowLimits.x, rowLimits.y))).r;
    float value = (level - levelRange.x) * levelRange.y;
    fragment = texture(colourMap, vec2(mix(kLeadIn, 1.0, value), tableRow));
}
