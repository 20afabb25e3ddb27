#include "instance.glsl"

uniform mat4 toClip;

void main()
{
    gl_Position = vec4(placeInWorld(), 1) * toClip;
}
