in vec2 at;
in vec4 paint;
uniform sampler2D picture;
out vec4 result;

void main()
{
#if MODEL
    result = texture(picture, vec2(at.x, 1.0 - at.y)) * vec4(paint.rgb, 1.0) * paint.a;
#else
    result = vec4(paint.rgb, 1.0) * paint.a * texture(picture, at).r;
#endif
}
