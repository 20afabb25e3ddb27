uniform sampler2D shadowMap;

// Four neighbouring texels, as they lie around a corner: above left, above right, below right, below left.
vec4 depthsAround(vec2 corner)
{
#ifdef GL_ARB_texture_gather
    return textureGather(shadowMap, corner / SHADOW_SIZE);
#else
    ivec2 at = ivec2(corner);
    return vec4(texelFetch(shadowMap, at + ivec2(-1, 0), 0).r, texelFetch(shadowMap, at, 0).r,
        texelFetch(shadowMap, at + ivec2(0, -1), 0).r, texelFetch(shadowMap, at + ivec2(-1, -1), 0).r);
#endif
}

// The share of the sun that arrives: neighbouring texels, weighted by where the point lies between them.
float sunAt(vec3 point)
{
    vec2 at = point.xy * SHADOW_SIZE - 0.5;
    vec2 first = floor(at);
    vec2 part = at - first;
    vec2 rest = 1 - part;
#if SHADOWS == 1
    vec4 lit = step(point.z, depthsAround(first + 1));
    return dot(lit, vec4(rest.x, part.x, part.x, rest.x) * vec4(part.y, part.y, rest.y, rest.y));
#else
    float sum = dot(step(point.z, depthsAround(first)), vec4(rest.x, 1, rest.y, rest.x * rest.y));
    sum += dot(step(point.z, depthsAround(first + vec2(2, 0))), vec4(1, part.x, part.x * rest.y, rest.y));
    sum += dot(step(point.z, depthsAround(first + vec2(0, 2))), vec4(rest.x * part.y, part.y, 1, rest.x));
    sum += dot(step(point.z, depthsAround(first + 2)), vec4(part.y, part.x * part.y, part.x, 1));
    return sum / 9;
#endif
}
