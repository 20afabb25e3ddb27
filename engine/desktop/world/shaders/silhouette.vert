#include "instance.glsl"

uniform mat4 toClip;
uniform float depth;

void main()
{
    gl_Position = vec4(placeInWorld(), 1) * toClip;
    // All parts lie in one plane, so that each point is covered once.
    gl_Position.z = depth * gl_Position.w;
}
