in vec3 world;
in vec3 facing;
in vec3 shadowPoint;
flat in vec4 color;
flat in vec3 glow;
flat in vec4 rim;
flat in vec4 pattern;

uniform vec3 eye;
uniform vec3 toSun;
uniform vec3 sunLight;
uniform vec3 ambient;
uniform vec3 fog;
uniform vec2 fogRange;

out vec4 result;

void main()
{
    vec3 n = normalize(facing);
    float slope = dot(n, toSun);
    float lit = 0.55 * smoothstep(-0.05, 0.12, slope) + 0.25 * smoothstep(0.42, 0.58, slope) + 0.2 * max(slope, 0);
    vec3 light = ambient * (0.75 + 0.25 * n.y) + sunLight * lit;
    vec3 shade = color.rgb * light + glow;
    result = vec4(shade * color.a, color.a);
}
