namespace Corvane.Engine;

/// <summary>A cue put together from tones. All of them come out equally loud, so that whoever plays one says how it stands in the mix.</summary>
public sealed class Synth(string name, params Tone[] tones) : Cue(name)
{
    /// <summary>The part of a loop in which its end and its beginning sound together.</summary>
    const float Seam = 0.3f;

    float[] samples = [];

    /// <summary>Makes it a cue to be looped, of so many seconds: all tones last from end to end, and its end runs into its beginning.</summary>
    public float? LoopLength { get; init; }

    public override float Length => LoopLength ?? tones.Max(t => t.End);

    /// <summary>The finished sound, a sample for each 1/<see cref="Sound.Rate"/> of a second.</summary>
    public ReadOnlySpan<float> Samples
    {
        get
        {
            Prepare();
            return samples;
        }
    }

    protected override void Render() => samples = Render(tones, Length, LoopLength);

    internal override Playback Begin() => new SamplePlayback(this);

    internal static float[] Render(IReadOnlyList<Tone> tones, float length, float? loop = null)
    {
        var sound = new float[(int)(length * Sound.Rate * (loop is null ? 1 : 1 + Seam))];
        for (var i = 0; i < tones.Count; i++) tones[i].AddTo(sound, loop, (uint)(i * 3 + 1));
        if (loop is not null) sound = JoinEnds(sound);
        Loudness.Level(sound);
        return sound;
    }

    /// <summary>Blends what goes beyond the end over the beginning, so that no seam is heard.</summary>
    static float[] JoinEnds(float[] sound)
    {
        var seam = (int)(sound.Length * Seam / (1 + Seam));
        var joined = sound[..^seam];
        for (var i = 0; i < seam; i++)
        {
            var part = (float)i / seam;
            joined[i] = joined[i] * part + sound[joined.Length + i] * (1 - part);
        }
        return joined;
    }
}
