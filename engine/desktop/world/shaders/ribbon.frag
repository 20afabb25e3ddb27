in float across;
in vec4 color;
in float cover;

out vec4 result;

void main()
{
    float side = abs(across);
    float body = cover < 1 ? 1 - side * side : clamp((1 - side) / fwidth(across) + 0.5, 0, 1);
    float alpha = color.a * body;
    result = vec4(color.rgb * alpha, alpha * cover);
}
