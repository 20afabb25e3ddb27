namespace Corvane.Engine;

/// <summary>Keeps the mix below its limit when much sounds at once: it turns down quickly and comes back slowly, and rounds off the rest.</summary>
sealed class Limiter
{
    const float Limit = 0.8f;
    const float Recovery = 0.4f;

    float gain = 1;

    public void Apply(Span<float> left, Span<float> right)
    {
        var peak = Limit;
        for (var i = 0; i < left.Length; i++) peak = MathF.Max(peak, MathF.Max(MathF.Abs(left[i]), MathF.Abs(right[i])));
        var wanted = Limit / peak;
        if (wanted > gain) wanted = MathF.Min(wanted, gain + left.Length / (Recovery * Sound.Rate));
        var step = (wanted - gain) / left.Length;
        for (var i = 0; i < left.Length; i++)
        {
            gain += step;
            left[i] = Round(left[i] * gain);
            right[i] = Round(right[i] * gain);
        }
    }

    static float Round(float value)
    {
        var over = MathF.Abs(value) - Limit;
        return over <= 0 ? value : MathF.CopySign(Limit + (1 - Limit) * MathF.Tanh(over / (1 - Limit)), value);
    }
}
