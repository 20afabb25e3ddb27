in vec2 at;

uniform sampler2D picture;
uniform sampler2D bloom;
uniform vec4 tint;
uniform vec4 vignette;
uniform float strength;

out vec4 result;

vec4 look(vec2 offset)
{
    return texture(picture, at + offset);
}

#if SMOOTH
float grey(vec4 c)
{
    return dot(c.rgb, vec3(0.3, 0.59, 0.11));
}

float greyAt(ivec2 texel)
{
    return grey(texelFetch(picture, texel, 0));
}

// Finds edges by brightness and blurs along them. Most points lie on none, so the first looks are the cheap ones.
vec4 smoothed()
{
    ivec2 size = textureSize(picture, 0);
    vec2 texel = 1 / vec2(size);
    ivec2 here = ivec2(at * vec2(size));
    vec4 middle = look(vec2(0));
    float m = grey(middle);
    float a = greyAt(here + ivec2(-1, -1));
    float b = greyAt(here + ivec2(1, -1));
    float c = greyAt(here + ivec2(-1, 1));
    float d = greyAt(here + ivec2(1, 1));
    float low = min(min(a, b), min(c, d));
    float high = max(max(a, b), max(c, d));
    // Only the light side of an edge is blurred: a dark line of a point's width would fall into dots.
    if (high - low < max(0.04, high * 0.1) || m * 4 < a + b + c + d) return middle;
    vec2 way = vec2((c + d) - (a + b), (a + c) - (b + d));
    float least = max((a + b + c + d) * 0.03, 0.008);
    way = clamp(way / (min(abs(way.x), abs(way.y)) + least), -6, 6) * texel;
    vec4 near = 0.5 * (look(way * -0.1667) + look(way * 0.1667));
    vec4 far = near * 0.5 + 0.25 * (look(way * -0.5) + look(way * 0.5));
    float f = grey(far);
    return f < low || f > high ? near : far;
}
#endif

void main()
{
#if SMOOTH
    vec4 found = smoothed();
#else
    vec4 found = look(vec2(0));
#endif
    vec3 shade = found.rgb;
    if (strength > 0) shade += texture(bloom, at).rgb * strength;
    vec2 side = at * 2 - 1;
    shade = mix(shade * tint.rgb, vignette.rgb, vignette.a * smoothstep(0.5, 1.9, dot(side, side)));
    result = vec4(shade, found.a);
}
