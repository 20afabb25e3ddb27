#include "instance.glsl"

layout(location = 2) in vec3 spread;

uniform mat4 toPicture;
uniform float growth;

void main()
{
    gl_Position = vec4(placeInWorld() + outward(spread) * growth, 1) * toPicture;
}
