layout(location = 0) in vec3 position;
layout(location = 3) in vec4 worldX;
layout(location = 4) in vec4 worldY;
layout(location = 5) in vec4 worldZ;

vec3 placeInWorld()
{
    vec4 local = vec4(position, 1);
    return vec3(dot(local, worldX), dot(local, worldY), dot(local, worldZ));
}

// Where a shape is drawn out along one axis, its faces turn away from that axis.
vec3 turnedIntoWorld(vec3 way)
{
    vec3 upright = way / (worldX.xyz * worldX.xyz + worldY.xyz * worldY.xyz + worldZ.xyz * worldZ.xyz);
    return normalize(vec3(dot(upright, worldX.xyz), dot(upright, worldY.xyz), dot(upright, worldZ.xyz)));
}

// The way out of a hull's corner: as far from the long sides of a shape as from the short ones.
vec3 outward(vec3 spread)
{
    vec3 even = spread * inversesqrt(worldX.xyz * worldX.xyz + worldY.xyz * worldY.xyz + worldZ.xyz * worldZ.xyz);
    return normalize(vec3(dot(even, worldX.xyz), dot(even, worldY.xyz), dot(even, worldZ.xyz)));
}
