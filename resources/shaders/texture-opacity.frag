#version 330 core

in vec2 place;
uniform sampler2D colourMap;
uniform float opacity;
out vec4 fragment;

void main()
{
    fragment = texture(colourMap, place) * vec4(1.0, 1.0, 1.0, opacity);
}
