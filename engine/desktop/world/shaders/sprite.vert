layout(location = 0) in vec4 middle;
layout(location = 1) in vec4 right;
layout(location = 2) in vec4 up;
layout(location = 3) in vec4 spriteColor;

uniform mat4 toClip;

out vec2 at;
flat out vec4 color;
flat out float fill;
flat out float cover;
flat out int shape;

void main()
{
    int corner = gl_VertexID % 6;
    at = vec2(corner == 0 || corner == 1 || corner == 3 ? -1 : 1, corner == 0 || corner == 3 || corner == 5 ? -1 : 1);
    color = spriteColor;
    fill = middle.w;
    shape = int(right.w);
    cover = up.w;
    gl_Position = vec4(middle.xyz + right.xyz * at.x + up.xyz * at.y, 1) * toClip;
}
