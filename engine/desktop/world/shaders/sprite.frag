in vec2 at;
flat in vec4 color;
flat in float fill;
flat in float cover;
flat in int shape;

out vec4 result;

const float turn = 6.2831853;

float edge(float inside)
{
    return clamp(inside / fwidth(inside) + 0.5, 0, 1);
}

// From 0 at the top, clockwise, to 1.
float around()
{
    return fract(atan(at.x, at.y) / turn + 1);
}

float strength()
{
    float r = length(at);
    switch (shape)
    {
        case 0: { float soft = max(1 - r, 0); return soft * soft * (3 - 2 * soft); }
        case 1: return edge(1 - r);
        case 2: return edge(1 - r) * edge(r - 0.92) * step(around(), fill);
        case 3: { vec2 side = abs(at); return edge(1 - max(side.x, side.y)); }
        case 4: { vec2 side = abs(at); return edge(1 - side.x - side.y) * (0.6 + 0.4 * (1 - r)); }
        case 5:
        {
            float cloud = length(at) - 0.6;
            for (int i = 0; i < 7; i++) cloud = min(cloud, length(at - 0.55 * vec2(cos(i * 0.9), sin(i * 0.9))) - 0.34 - 0.1 * sin(i * 2.4));
            return smoothstep(0.0, -0.06, cloud);
        }
        case 6:
        {
            vec2 side = abs(at);
            float ray = max(1 - side.x, 0) * max(0.12 - side.y * (0.4 + side.x), 0) + max(1 - side.y, 0) * max(0.12 - side.x * (0.4 + side.y), 0);
            return clamp(ray * 9 + pow(max(1 - r * 2.2, 0), 2), 0, 1) * max(1 - r * r, 0);
        }
        case 7: return edge(0.55 - abs(abs(at.x) + at.y - 0.25)) * edge(0.95 - abs(at.x)) ;
        case 8: { vec2 side = abs(mat2(0.7071, -0.7071, 0.7071, 0.7071) * at); return edge(max(min(0.2 - side.x, 0.95 - side.y), min(0.2 - side.y, 0.95 - side.x))); }
        case 9: return edge(1 - r) * step(abs(atan(at.x, at.y)), fill * turn / 2) * (0.45 + 0.55 * smoothstep(0.5, 1.0, r));
        case 10: return edge(1 - r) * edge(r - 0.92) * step(abs(atan(at.x, at.y)), fill * turn / 2);
        default: { vec2 side = max(1 - abs(at), 0); return side.x * side.x * side.x * smoothstep(0.0, 0.7, side.y); }
    }
}

void main()
{
    float alpha = strength() * color.a;
    if (alpha <= 0.002) discard;
    result = vec4(color.rgb * alpha, alpha * cover);
}
