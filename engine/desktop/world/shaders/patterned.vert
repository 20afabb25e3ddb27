#include "instance.glsl"
#include "light.glsl"

layout(location = 1) in vec3 normal;
layout(location = 6) in vec4 instanceColor;
layout(location = 7) in vec4 instanceGlow;
layout(location = 8) in vec4 instanceRim;
layout(location = 10) in vec4 instancePattern;

uniform vec3 eye;
uniform mat4 toClip;
uniform mat4 toShadow;

out vec2 tile;
out vec3 toEye;
out vec3 shadowPoint;
flat out vec3 facing;
flat out vec4 rim;
flat out float lit;
flat out vec3 color;
flat out vec3 accent;
flat out vec3 shade;
flat out vec3 sun;
flat out vec3 glow;

void main()
{
    vec3 at = placeInWorld();
    facing = turnedIntoWorld(normal);
    gl_Position = vec4(at, 1) * toClip;

    Light light = lightOn(facing);
    shade = light.shade;
    sun = light.sun;
    lit = light.lit;
    rim = instanceRim;
    toEye = eye - at;
    color = instanceColor.rgb;
    accent = instancePattern.rgb;
    glow = instanceGlow.rgb * instanceGlow.a;
    tile = (abs(facing.y) > 0.5 ? at.xz : abs(facing.x) > 0.5 ? at.zy : at.xy) / instancePattern.a;
#if SHADOWS > 0
    shadowPoint = (vec4(at + facing * 0.2, 1) * toShadow).xyz;
#endif
}
