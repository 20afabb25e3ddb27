flat in vec3 color;
in float haze;

uniform vec3 fog;

out vec4 result;

void main()
{
    result = vec4(mix(color, fog, haze), 1);
}
