#version 330 core

// The texture holds 32-bit pixels as QImage keeps them: blue, green, red, alpha.
in vec2 place;
uniform sampler2D colourMap;
uniform float opacity;
out vec4 fragment;

void main()
{
    fragment = texture(colourMap, place).bgra * vec4(1.0, 1.0, 1.0, opacity);
}
