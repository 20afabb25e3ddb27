in float across;
in vec4 color;
in float cover;

out vec4 result;

void main()
{
    float side = abs(across);
    // A ribbon that covers has 1, give or take a rounding between its corners.
    float body = cover < 0.99 ? 1 - side * side : clamp((1 - side) / fwidth(across) + 0.5, 0, 1);
    float alpha = color.a * body;
    result = vec4(color.rgb * alpha, alpha * cover);
}
