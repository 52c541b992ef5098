#version 330 core

// Each instance draws neighbouring columns that lie in one piece in the ring of texture rows. Vertices come in pairs:
// an even one at the beginning of the columns, an odd one at their end.
layout(location = 0) in float axisPlace; // on the frequency axis
uniform float parts[20];                 // of each instance: two places in the texture, two on the screen, selected
uniform mat4 transform;
uniform sampler2D spectrogram;
out vec2 place;
flat out vec2 rowLimits;
flat out int tableRow;

void main()
{
    int part = gl_InstanceID * 5;
    int end = gl_VertexID & 1;
    // Half a row inside, so that columns don't mix with their neighbours in the ring, which may be far away in time.
    float halfRow = 0.5 / float(textureSize(spectrogram, 0).y);
    rowLimits = vec2(parts[part] + halfRow, parts[part + 1] - halfRow);
    tableRow = int(parts[part + 4]);
    place = vec2(axisPlace * 0.5 + 0.5, parts[part + end]);
    gl_Position = transform * vec4(axisPlace, parts[part + 2 + end], 0.0, 1.0);
}
