in vec3 facing;
in vec3 toEye;
in vec3 shadowPoint;
flat in vec4 color;
flat in vec3 glow;
flat in vec4 rim;

uniform vec3 toSun;
uniform vec3 sunLight;
uniform vec3 ambient;
uniform vec3 fog;
uniform vec2 fogRange;
uniform float time;

out vec4 result;

#if SHADOWS > 0
uniform sampler2D shadowMap;

float lightAt(ivec2 texel, float depth)
{
    return step(depth, texelFetch(shadowMap, texel, 0).r);
}

// The share of the sun that arrives: neighbouring texels, weighted by where the point lies between them.
float sunAt(vec3 point)
{
    vec2 size = vec2(textureSize(shadowMap, 0));
    vec2 at = (point.xy * 0.5 + 0.5) * size - 0.5;
    if (any(lessThan(at, vec2(SHADOWS))) || any(greaterThan(at, size - SHADOWS - 2))) return 1.0;
    ivec2 first = ivec2(floor(at));
    vec2 part = at - vec2(first);
    float depth = point.z * 0.5 + 0.5;
#if SHADOWS == 1
    vec2 near = vec2(lightAt(first, depth), lightAt(first + ivec2(0, 1), depth));
    vec2 far = vec2(lightAt(first + ivec2(1, 0), depth), lightAt(first + ivec2(1, 1), depth));
    vec2 across = mix(near, far, part.x);
    return mix(across.x, across.y, part.y);
#else
    float sum = 0;
    for (int y = -1; y <= 2; y++)
    {
        float row = lightAt(first + ivec2(-1, y), depth) * (1 - part.x) + lightAt(first + ivec2(0, y), depth)
            + lightAt(first + ivec2(1, y), depth) + lightAt(first + ivec2(2, y), depth) * part.x;
        sum += row * (y == -1 ? 1 - part.y : y == 2 ? part.y : 1);
    }
    return sum / 9;
#endif
}
#endif

#ifdef PATTERN
in vec3 world;
flat in vec4 pattern;

float chance(vec2 cell)
{
    vec3 p = fract(vec3(cell.xyx) * 0.1031);
    p += dot(p, p.yzx + 33.33);
    return fract((p.x + p.y) * p.z);
}

float cloud(vec2 at)
{
    vec2 cell = floor(at);
    vec2 part = at - cell;
    part = part * part * (3 - 2 * part);
    return mix(mix(chance(cell), chance(cell + vec2(1, 0)), part.x), mix(chance(cell + vec2(0, 1)), chance(cell + vec2(1, 1)), part.x), part.y);
}

// How near a point is to the edge between two cells of a broken floor, and which cell it lies in.
vec2 shard(vec2 at)
{
    vec2 cell = floor(at);
    float best = 8, second = 8, id = 0;
    for (int i = 0; i < 9; i++)
    {
        vec2 c = cell + vec2(i % 3 - 1, i / 3 - 1);
        float dice = chance(c);
        vec2 way = c + 0.5 + 0.42 * vec2(cos(dice * 40), sin(dice * 40)) - at;
        float distance = dot(way, way);
        if (distance < best) { second = best; best = distance; id = dice; }
        else second = min(second, distance);
    }
    return vec2(sqrt(second) - sqrt(best), id);
}

void drawPattern(vec3 n, inout vec3 base, inout vec3 light)
{
    int kind = int(pattern.a) / 1000;
    float size = pattern.a - float(kind * 1000);
    vec2 at = (abs(n.y) > 0.5 ? world.xz : abs(n.x) > 0.5 ? world.zy : world.xy) / size;
    vec2 soft = fwidth(at);
    float blur = max(soft.x, soft.y);
    base *= 0.94 + 0.12 * cloud(at * 0.4);
    if (kind <= 2)
    {
        // Plates are laid like bricks, two long and one wide.
        if (kind == 2) at = vec2(at.x * 0.5 + 0.5 * mod(floor(at.y), 2.0), at.y);
        vec2 cell = floor(at);
        vec2 edge = abs(fract(at) - 0.5) * (kind == 2 ? vec2(2, 1) : vec2(1));
        float border = max(edge.x - (kind == 2 ? 0.5 : 0.0), edge.y);
        float dice = chance(cell);
        base *= 0.955 + 0.09 * dice;
        if (dice > 0.93) base = mix(base, pattern.rgb, 0.22);
        float line = smoothstep(0.482 - blur, 0.482 + blur, border);
        float lip = smoothstep(0.455 - blur, 0.455 + blur, border) - line;
        base = mix(base * (1 + 0.07 * lip), pattern.rgb, line * 0.55);
        return;
    }
    if (kind == 6)
    {
        // Light runs along the lines on which two slow swells meet.
        float swell = cloud(at + time * vec2(0.10, 0.06));
        float other = cloud(at * 1.4 - time * vec2(0.07, 0.11) + 9.0);
        base *= 0.9 + 0.2 * swell;
        base = mix(base, pattern.rgb, 0.75 * (1 - smoothstep(0.015, 0.035 + blur, abs(swell - other))));
        return;
    }
    vec2 found = shard(at);
    float crack = 1 - smoothstep(0.03, 0.05 + blur, found.x);
    base *= 0.9 + 0.2 * found.y;
    if (kind == 5)
    {
        float heat = 0.75 + 0.25 * sin(time * 1.3 + cloud(at) * 12);
        light += pattern.rgb * (crack * 1.5 + 0.25 * (1 - smoothstep(0.0, 0.3, found.x))) * heat;
    }
    else base = mix(base, pattern.rgb, crack * (kind == 4 ? 0.7 : 0.45));
}
#endif

void main()
{
    vec3 base = color.rgb;
    vec3 shine = glow;
#ifdef PATTERN
    drawPattern(facing, base, shine);
#endif

    float slope = dot(facing, toSun);
    float lit = 0.5 * smoothstep(0.0, 0.14, slope) + 0.22 * smoothstep(0.45, 0.6, slope) + 0.28 * max(slope, 0);
#if SHADOWS > 0
    if (lit > 0) lit *= sunAt(shadowPoint);
#endif
    float edge = 1 - dot(facing, toEye) * inversesqrt(dot(toEye, toEye));
    // Light from above on a bare colour gives that very colour.
    vec3 shade = base * (ambient * (0.6 + 0.12 * facing.y) + sunLight * (lit * 0.68));
    shade += rim.rgb * (rim.a * smoothstep(0.55, 0.85, edge) * (0.4 + 0.6 * lit));
    shade = mix(shade, fog, smoothstep(fogRange.x, fogRange.y, 1 / gl_FragCoord.w)) + shine;
#ifdef OPACITY
    result = vec4(shade * color.a, color.a);
#else
    // The opacity of solid things is of no use, so its place tells the glow how much light they give off.
    result = color.a < 1 ? vec4(shade * color.a, color.a) : vec4(shade, max(shine.r, max(shine.g, shine.b)));
#endif
}
