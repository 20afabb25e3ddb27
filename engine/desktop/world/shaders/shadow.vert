layout(location = 0) in vec3 position;
layout(location = 3) in vec4 worldX;
layout(location = 4) in vec4 worldY;
layout(location = 5) in vec4 worldZ;

uniform mat4 toShadow;

void main()
{
    vec4 local = vec4(position, 1);
    gl_Position = vec4(dot(local, worldX), dot(local, worldY), dot(local, worldZ), 1) * toShadow;
}
