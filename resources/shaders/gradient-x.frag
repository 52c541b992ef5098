#version 330 core

// Coloured by the place in the window.
uniform sampler2D colourMap;
uniform float gradientOffset; // device pixels
uniform float inverseExtent;
out vec4 fragment;

void main()
{
    fragment = texture(colourMap, vec2((gl_FragCoord.x - gradientOffset) * inverseExtent, 0.5));
}
