// The coloured light along the edge of what turns away from the eye.
vec3 rimOf(vec4 rim, vec3 facing, vec3 toEye)
{
    return rim.rgb * (rim.a * smoothstep(0.55, 0.85, 1 - dot(facing, toEye) * inversesqrt(dot(toEye, toEye))));
}
