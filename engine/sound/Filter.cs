/*
 * Splits a signal around a cutoff with two running states; Set must come before the first sample,
 * and each call of Low or High moves those states on by one sample.
 */
namespace Corvane.Engine;

/// <summary>Lets through what lies below or above a pitch. It stays calm while that pitch moves.</summary>
struct Filter
{
    float edge, damping, scale, first, second;

    public void Set(float pitch, float resonance)
    {
        // The clamp keeps the tangent's angle well below a quarter turn: at 44100 samples a
        // second, 20000 hertz becomes 19845.
        edge = MathF.Tan(MathF.PI * Math.Clamp(pitch, 10, 0.45f * Sound.Rate) / Sound.Rate);
        damping = 1.414f - 1.3f * resonance;
        scale = 1 / (1 + edge * (edge + damping));
    }

    public float Low(float value)
    {
        Step(value, out var low, out _);
        return low;
    }

    public float High(float value)
    {
        Step(value, out _, out var high);
        return high;
    }

    void Step(float value, out float low, out float high)
    {
        high = (value - (edge + damping) * first - second) * scale;
        var band = edge * high + first;
        low = edge * band + second;
        first = edge * high + band;
        second = edge * band + low;
    }
}
