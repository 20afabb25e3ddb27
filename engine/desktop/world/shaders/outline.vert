#include "instance.glsl"

layout(location = 2) in vec3 spread;
layout(location = 9) in vec4 outline;

uniform mat4 toClip;
uniform vec2 fogRange;
uniform float thinnest;

flat out vec3 color;
out float haze;

void main()
{
    vec3 world = placeInWorld();
    color = outline.rgb;
    // A line thinner than this would fall into dots.
    float depth = (vec4(world, 1) * toClip).w;
    gl_Position = vec4(world + outward(spread) * max(outline.a, thinnest * depth), 1) * toClip;
    haze = smoothstep(fogRange.x, fogRange.y, gl_Position.w);
}
