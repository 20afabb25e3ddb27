uniform vec3 toSun;
uniform vec3 sunLight;
uniform vec3 ambient;

// The light that arrives in the shadow, what the sun adds to it, and how bright the face is for that.
struct Light { vec3 shade; vec3 sun; float lit; };

Light lightOn(vec3 facing)
{
    float slope = dot(facing, toSun);
    float lit = 0.5 * smoothstep(0.0, 0.14, slope) + 0.22 * smoothstep(0.45, 0.6, slope) + 0.28 * max(slope, 0);
    // Light from above on a bare colour gives that very colour.
    return Light(ambient * (0.6 + 0.12 * facing.y), sunLight * (lit * 0.68), lit);
}
