namespace Corvane.Engine;

/// <summary>Even noise from -1 to 1, the same for the same seed.</summary>
struct NoiseSource(uint seed)
{
    uint state = seed * 747796405 + 2891336453;

    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return state * (2f / uint.MaxValue) - 1;
    }
}
