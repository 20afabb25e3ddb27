flat in vec3 color;
in float haze;

uniform vec3 fog;

out vec4 result;

void main()
{
#ifdef OPACITY
    result = vec4(color, 1);
#else
    result = vec4(mix(color, fog, haze), 0);
#endif
}
