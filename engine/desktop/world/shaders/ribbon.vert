layout(location = 0) in vec4 point;
layout(location = 1) in vec4 pointColor;
layout(location = 2) in float pointCover;

uniform mat4 toClip;

out float across;
out vec4 color;
out float cover;

void main()
{
    across = point.w;
    color = pointColor;
    cover = pointCover;
    gl_Position = vec4(point.xyz, 1) * toClip;
}
