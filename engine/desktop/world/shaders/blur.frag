in vec2 at;

uniform sampler2D picture;
uniform vec2 way;

out vec4 result;

void main()
{
    vec3 sum = texture(picture, at).rgb * 0.196;
    sum += (texture(picture, at + way * 1.41).rgb + texture(picture, at - way * 1.41).rgb) * 0.297;
    sum += (texture(picture, at + way * 3.29).rgb + texture(picture, at - way * 3.29).rgb) * 0.105;
    result = vec4(sum, 1);
}
