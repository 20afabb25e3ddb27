layout(location = 0) in vec4 middle;
layout(location = 1) in vec4 right;
layout(location = 2) in vec4 up;
layout(location = 3) in vec4 spriteColor;

uniform mat4 toClip;
uniform vec3 forward;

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
    vec3 point = middle.xyz + right.xyz * at.x + up.xyz * at.y;
    gl_Position = vec4(point, 1) * toClip;
    // What faces the camera is held before the ground that it stands on, or it would be cut off there.
    if (dot(normalize(cross(right.xyz, up.xyz)), forward) > 0.99)
    {
        vec4 nearer = vec4(point - forward * length(up.xyz), 1) * toClip;
        gl_Position.z = nearer.z / nearer.w * gl_Position.w;
    }
}
