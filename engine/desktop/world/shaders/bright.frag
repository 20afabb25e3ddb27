in vec2 at;

uniform sampler2D picture;

out vec4 result;

void main()
{
    // Four soft looks cover the sixteen points that become one.
    vec2 texel = 1 / vec2(textureSize(picture, 0));
    vec3 sum = vec3(0);
    for (int i = 0; i < 4; i++)
    {
        vec4 found = texture(picture, at + texel * vec2(i % 2 * 2 - 1, i / 2 * 2 - 1));
        // Less of what is grey, or light on a pale ground would be lost in white.
        float grey = min(found.r, min(found.g, found.b));
        sum += (found.rgb - grey * 0.5) * min(found.a * 3, 1);
    }
    result = vec4(sum * 0.25, 1);
}
