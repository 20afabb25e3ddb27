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
    // The line is as wide on the long sides of a shape as on the short ones.
    vec3 even = spread * inversesqrt(worldX.xyz * worldX.xyz + worldY.xyz * worldY.xyz + worldZ.xyz * worldZ.xyz);
    vec3 way = normalize(vec3(dot(even, worldX.xyz), dot(even, worldY.xyz), dot(even, worldZ.xyz)));
    color = outline.rgb;
    // A line thinner than this would fall into dots.
    float depth = (vec4(world, 1) * toClip).w;
    gl_Position = vec4(world + way * max(outline.a, thinnest * depth), 1) * toClip;
    haze = smoothstep(fogRange.x, fogRange.y, gl_Position.w);
}
