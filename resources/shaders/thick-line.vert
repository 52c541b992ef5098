#version 330 core

// Moves each vertex away from the line's middle.
layout(location = 0) in vec2 position;
layout(location = 1) in vec2 normal; // a unit vector in pixels
layout(location = 2) in float side;
uniform float halfWidth; // in units of x
uniform float aspect;    // a pixel's height in units of y, by its width in units of x
uniform mat4 transform;

void main()
{
    vec2 offset = side * halfWidth * vec2(normal.x, normal.y * aspect);
    gl_Position = transform * vec4(position + offset, 0.0, 1.0);
}
