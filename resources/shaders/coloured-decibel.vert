#version 330 core

// y is an amplitude, drawn by its level.
layout(location = 0) in vec2 position;
layout(location = 1) in vec4 vertexColour;
uniform float amplitudeScale;
uniform float decibelFloor;
uniform float decibelScale;
uniform float decibelOffset;
out vec4 colour;

const float kDbPerNaturalLog = 8.685889638;
const float kSmallest = 1e-30;

void main()
{
    colour = vertexColour;
    float y = position.y;
    // Bars over the whole height end at 2.
    if (abs(y) < 2.0) {
        float level = log(max(abs(y) * amplitudeScale, kSmallest)) * kDbPerNaturalLog;
        float distance = max(level, decibelFloor) * decibelScale + decibelOffset;
        y = y < 0.0 ? -distance : distance;
    }
    gl_Position = vec4(position.x, y, 0.0, 1.0);
}
