#include "rim.glsl"

in vec2 tile;
in vec3 toEye;
in vec3 shadowPoint;
flat in vec3 facing;
flat in vec4 rim;
flat in float lit;
flat in vec3 color;
flat in vec3 accent;
flat in vec3 shade;
flat in vec3 sun;
flat in vec3 glow;

uniform vec3 fog;
uniform vec2 fogRange;
uniform float time;

out vec4 result;

#if SHADOWS > 0
#include "sun.glsl"
#endif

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

// Each pattern is a program of its own, since the software renderer would reckon all of them at every point.
void drawPattern(float blur, inout vec3 base, inout vec3 light)
{
    vec2 at = tile;
#if defined(TILES) || defined(PLATES)
    // Plates are laid like bricks, two long and one wide.
    vec2 width = vec2(1);
    #ifdef PLATES
    at = vec2(at.x * 0.5 + 0.5 * mod(floor(at.y), 2.0), at.y);
    width.x = 2;
    #endif
    vec2 edge = abs(fract(at) - 0.5) * width;
    float border = max(edge.x - 0.5 * (width.x - 1), edge.y);
    float dice = chance(floor(at));
    base *= 0.955 + 0.09 * dice;
    base = mix(base, accent, dice > 0.93 ? 0.22 : 0.0);
    float line = smoothstep(0.482 - blur, 0.482 + blur, border);
    float lip = smoothstep(0.455 - blur, 0.455 + blur, border) - line;
    base = mix(base * (1 + 0.07 * lip), accent, line * 0.55);
#elif defined(WATER)
    // Light runs along the lines on which two slow swells meet.
    float swell = cloud(at + time * vec2(0.10, 0.06));
    float other = cloud(at * 1.4 - time * vec2(0.07, 0.11) + 9.0);
    base *= 0.9 + 0.2 * swell;
    base = mix(base, accent, 0.75 * (1 - smoothstep(0.015, 0.035 + blur, abs(swell - other))));
#else
    vec2 found = shard(at);
    float crack = 1 - smoothstep(0.03, 0.05 + blur, found.x);
    base *= 0.9 + 0.2 * found.y;
    #ifdef LAVA
    float heat = 0.75 + 0.25 * sin(time * 1.3 + cloud(at) * 12);
    light += accent * (crack * 1.5 + 0.25 * (1 - smoothstep(0.0, 0.3, found.x))) * heat;
    #elif defined(ICE)
    base = mix(base, accent, crack * 0.7);
    #else
    base = mix(base, accent, crack * 0.45);
    #endif
#endif
}

void main()
{
    vec3 base = color * (0.94 + 0.12 * cloud(tile * 0.4));
    vec3 light = glow;
    vec2 soft = fwidth(tile);
    drawPattern(max(soft.x, soft.y), base, light);

    float share = 1;
#if SHADOWS > 0
    share = sunAt(shadowPoint);
#endif
    vec3 seen = base * (shade + sun * share) + rimOf(rim, facing, toEye) * (0.4 + 0.6 * lit * share);
    seen = mix(seen, fog, smoothstep(fogRange.x, fogRange.y, 1 / gl_FragCoord.w)) + light;
#ifdef OPACITY
    result = vec4(seen, 1);
#else
    result = vec4(seen, max(light.r, max(light.g, light.b)));
#endif
}
