in vec4 shade;
out vec4 result;

#if SHADOWS > 0
#include "sun.glsl"
in vec3 sun;
in vec3 shadowPoint;
#endif

void main()
{
    result = shade;
#if SHADOWS > 0
    result.rgb += sun * sunAt(shadowPoint);
#endif
}
