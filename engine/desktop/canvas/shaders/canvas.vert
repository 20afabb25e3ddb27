layout(location = 0) in vec2 position;
layout(location = 1) in vec2 mask;
layout(location = 2) in vec4 color;
uniform vec2 screen;
out vec2 at;
out vec4 paint;

void main()
{
    at = mask;
    paint = color;
    gl_Position = vec4(position.x / screen.x * 2.0 - 1.0, 1.0 - position.y / screen.y * 2.0, 0.0, 1.0);
}
