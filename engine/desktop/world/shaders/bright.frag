in vec2 at;

uniform sampler2D picture;
uniform vec2 point;

out vec4 result;

void main()
{
    // Sixteen soft looks cover all that becomes one point, or small lights would flicker.
    vec3 sum = vec3(0);
    for (int i = 0; i < 16; i++)
    {
        vec4 found = texture(picture, at + point * (vec2(i % 4, i / 4) - 1.5) * 0.25);
        // Less of what is grey, or light on a pale ground would be lost in white.
        float grey = min(found.r, min(found.g, found.b));
        sum += (found.rgb - grey * 0.5) * min(found.a * 3, 1);
    }
    result = vec4(sum / 16, 1);
}
