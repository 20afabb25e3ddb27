layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec3 spread;
layout(location = 3) in vec4 worldX;
layout(location = 4) in vec4 worldY;
layout(location = 5) in vec4 worldZ;
layout(location = 6) in vec4 instanceColor;
layout(location = 7) in vec4 instanceGlow;
layout(location = 8) in vec4 instanceRim;
#ifdef PATTERN
layout(location = 10) in vec4 instancePattern;
#endif

uniform mat4 toClip;
uniform mat4 toShadow;
uniform vec3 eye;

out vec3 facing;
out vec3 toEye;
out vec3 shadowPoint;
flat out vec4 color;
flat out vec3 glow;
flat out vec4 rim;
#ifdef PATTERN
out vec3 world;
flat out vec4 pattern;
#endif

void main()
{
    vec4 local = vec4(position, 1);
    vec3 at = vec3(dot(local, worldX), dot(local, worldY), dot(local, worldZ));
    // Where a shape is drawn out along one axis, its faces turn away from that axis.
    vec3 upright = normal / (worldX.xyz * worldX.xyz + worldY.xyz * worldY.xyz + worldZ.xyz * worldZ.xyz);
    facing = normalize(vec3(dot(upright, worldX.xyz), dot(upright, worldY.xyz), dot(upright, worldZ.xyz)));
    toEye = eye - at;
    shadowPoint = (vec4(at + facing * 0.2, 1) * toShadow).xyz;
    color = instanceColor;
    glow = instanceGlow.rgb * instanceGlow.a;
    rim = instanceRim;
#ifdef PATTERN
    world = at;
    pattern = instancePattern;
#endif
    gl_Position = vec4(at, 1) * toClip;
}
