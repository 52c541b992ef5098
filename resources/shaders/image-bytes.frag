#version 330 core

// The texture holds 32-bit pixels as QImage keeps them: blue, green, red, alpha.
in vec2 place;
uniform sampler2D colourMap;
out vec4 fragment;

void main()
{
    fragment = texture(colourMap, place).bgra;
}
