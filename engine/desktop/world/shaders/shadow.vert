#include "instance.glsl"

uniform mat4 toPicture;

void main()
{
    gl_Position = vec4(placeInWorld(), 1) * toPicture;
}
