namespace Corvane.Engine;

/// <summary>A named state of the mix. <see cref="Sound.BlendTo"/> leads from one to another.</summary>
public sealed record SoundMood(string Name)
{
    /// <summary>Decibels added to all music.</summary>
    public float Music { get; init; }

    /// <summary>Decibels added to all effects.</summary>
    public float Effects { get; init; }

    /// <summary>How many layers of the music play, from 0 for the calmest to 1 for all.</summary>
    public float Heat { get; init; } = 1;

    /// <summary>The pitch in hertz above which everything is muffled.</summary>
    public float LowPass { get; init; } = 18000;

    internal static SoundMood Blend(SoundMood from, SoundMood to, float part) => new(to.Name)
    {
        Music = float.Lerp(from.Music, to.Music, part),
        Effects = float.Lerp(from.Effects, to.Effects, part),
        Heat = float.Lerp(from.Heat, to.Heat, part),
        LowPass = from.LowPass * MathF.Pow(to.LowPass / from.LowPass, part),
    };
}
