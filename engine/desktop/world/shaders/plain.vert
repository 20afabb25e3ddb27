#include "instance.glsl"
#include "light.glsl"
#include "rim.glsl"

layout(location = 1) in vec3 normal;
layout(location = 6) in vec4 instanceColor;
layout(location = 7) in vec4 instanceGlow;
layout(location = 8) in vec4 instanceRim;

uniform vec3 eye;
uniform mat4 toClip;
uniform mat4 toShadow;
uniform vec3 fog;
uniform vec2 fogRange;

// Faces are flat, so their light is reckoned at the corners only.
out vec4 shade;
out vec3 sun;
out vec3 shadowPoint;

void main()
{
    vec3 at = placeInWorld();
    vec3 facing = turnedIntoWorld(normal);
    gl_Position = vec4(at, 1) * toClip;

    Light light = lightOn(facing);
    vec3 rim = rimOf(instanceRim, facing, eye - at);
    vec3 glow = instanceGlow.rgb * instanceGlow.a;
    float haze = smoothstep(fogRange.x, fogRange.y, gl_Position.w);
    shade.rgb = mix(instanceColor.rgb * light.shade + rim * 0.4, fog, haze) + glow;
    sun = (instanceColor.rgb * light.sun + rim * (light.lit * 0.6)) * (1 - haze);
#ifdef OPACITY
    shade.a = instanceColor.a;
#else
    // The opacity of solid things is of no use, so its place tells the glow how much light they give off.
    shade.a = instanceColor.a < 1 ? instanceColor.a : max(glow.r, max(glow.g, glow.b));
#endif
    shade.rgb *= min(instanceColor.a, 1);
    sun *= min(instanceColor.a, 1);
#if SHADOWS > 0
    shadowPoint = (vec4(at + facing * 0.2, 1) * toShadow).xyz;
#else
    shade.rgb += sun;
#endif
}
