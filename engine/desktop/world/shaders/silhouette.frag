uniform vec4 color;
uniform float depth;

out vec4 result;

void main()
{
    // All parts lie in one plane, so that each point is covered once.
    gl_FragDepth = depth;
    result = vec4(color.rgb * color.a, color.a);
}
