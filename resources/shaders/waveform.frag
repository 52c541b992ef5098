#version 330 core

in vec2 place;
uniform sampler2D columns; // lower and upper end of the peaks, then of the root mean square; 0 to 1
uniform vec4 colours[4];   // background, selected background, peaks, root mean square
uniform vec2 selection;    // columns
uniform float viewHeight;  // device pixels
out vec4 fragment;

void main()
{
    int column = int(place.x * float(textureSize(columns, 0).x));
    vec4 ends = texelFetch(columns, ivec2(column, 0), 0) * viewHeight;
    // How much of this pixel lies below each end. In quarters, as other shapes with their four samples for each pixel.
    vec4 below = floor(clamp(ends - floor(place.y * viewHeight), 0.0, 1.0) * 4.0 + 0.5) / 4.0;
    bool selected = float(column) >= selection.x && float(column) < selection.y;
    vec4 colour = mix(colours[selected ? 1 : 0], colours[2], below.y - below.x);
    fragment = mix(colour, colours[3], below.w - below.z);
}
