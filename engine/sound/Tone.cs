namespace Corvane.Engine;

/// <summary>
/// One layer of a synthesised sound: a swing or noise that glides, rings, passes a filter and dies away. Times are in seconds, pitches and filters in hertz.
/// </summary>
public sealed record Tone(Waveform Waveform)
{
    const int Rate = Sound.Rate;

    /// <summary>Pitch and filter move in steps of this many samples.</summary>
    const int ControlStep = 16;

    const float Highest = 18000;

    public float Start { get; init; }
    public float Length { get; init; } = 0.2f;
    public float Volume { get; init; } = 1;

    /// <summary>How long it takes to rise. Below two thousandths it clicks, which is a part of some sounds.</summary>
    public float Attack { get; init; } = 0.003f;

    /// <summary>How long it stays at its height before it falls.</summary>
    public float Hold { get; init; }

    /// <summary>How steeply it falls: at 5 little is left at the end, at 1 it is still there and is faded out.</summary>
    public float Fall { get; init; } = 5;

    public float Pitch { get; init; } = 440;
    public float? PitchTo { get; init; }

    /// <summary>How early the glide happens: 1 is even, 0.3 is a quick drop at the start.</summary>
    public float Bend { get; init; } = 1;

    /// <summary>How far the pitch trembles, in semitones, and how often a second.</summary>
    public float Vibrato { get; init; }

    public float VibratoSpeed { get; init; } = 6;

    /// <summary>Two more of the same, this many hundredths of a semitone beside it: broad and warm.</summary>
    public float Spread { get; init; }

    /// <summary>A second swing that bends the first: a little is glassy, much is metal. It fades with the tone.</summary>
    public float Ring { get; init; }

    /// <summary>The pitch of that second swing as a multiple of the first; whole numbers sound pure, others like a bell.</summary>
    public float RingRatio { get; init; } = 1.41f;

    /// <summary>What lies above is taken away. The edge can move, as the pitch can.</summary>
    public float LowPass { get; init; } = Highest;

    public float? LowPassTo { get; init; }
    public float HighPass { get; init; }

    /// <summary>How much the low pass sings at its edge, from 0 to 1.</summary>
    public float Resonance { get; init; }

    /// <summary>Presses the tone against its limits: 0 leaves it clean, 4 is rough.</summary>
    public float Drive { get; init; }

    public float End => Start + Length;

    /// <summary>Adds the tone to a sound. In a loop of so many seconds it lasts from end to end at one height.</summary>
    internal void AddTo(Span<float> sound, float? loop, uint seed)
    {
        var from = (int)(Start * Rate);
        var part = loop is not null ? sound : sound[from..Math.Min(sound.Length, from + (int)(Length * Rate))];
        if (Spread == 0 || Waveform == Waveform.Noise)
        {
            AddTo(part, 1, Volume, loop, seed);
            return;
        }
        var ratio = MathF.Pow(2, Spread / 1200);
        AddTo(part, 1, Volume * 0.5f, loop, seed);
        AddTo(part, ratio, Volume * 0.4f, loop, seed + 1);
        AddTo(part, 1 / ratio, Volume * 0.4f, loop, seed + 2);
    }

    void AddTo(Span<float> part, float ratio, float volume, float? loop, uint seed)
    {
        var noise = new NoiseSource(seed);
        // Copies of a tone start apart, or they would begin as one loud click.
        float phase = seed % 3 / 3f, ringPhase = 0, step = 0, ring = 0;
        var low = new Filter();
        var high = new Filter();
        high.Set(HighPass, 0);
        var isMuffled = LowPass < Highest || LowPassTo < Highest;
        for (var i = 0; i < part.Length; i++)
        {
            if (i % ControlStep == 0)
            {
                var way = (float)i / part.Length;
                var seconds = (float)i / Rate;
                var pitch = Glide(Pitch, PitchTo, MathF.Pow(way, Bend)) * ratio;
                // Whole swings only, or a loop would meet itself out of step and fade at its seam.
                if (loop is { } length) pitch = MathF.Round(pitch * length) / length;
                if (Vibrato > 0) pitch *= MathF.Pow(2, Vibrato / 12 * MathF.Sin(MathF.Tau * VibratoSpeed * seconds));
                step = pitch / Rate;
                ring = Ring * (loop is not null ? 1 : (1 - way) * (1 - way)) / MathF.Tau;
                if (isMuffled) low.Set(Glide(LowPass, LowPassTo, way), Resonance);
            }
            phase += step;
            phase -= MathF.Floor(phase);
            ringPhase += step * RingRatio;
            ringPhase -= MathF.Floor(ringPhase);

            var value = Waveform == Waveform.Noise ? noise.Next() : Swing(ring == 0 ? phase : phase + ring * MathF.Sin(MathF.Tau * ringPhase), step);
            if (isMuffled) value = low.Low(value);
            if (HighPass > 0) value = high.High(value);
            if (Drive > 0) value = MathF.Tanh(value * (1 + Drive)) / MathF.Tanh(1 + Drive);
            part[i] += value * volume * (loop is not null ? 1 : Height(i, part.Length));
        }
    }

    float Height(int index, int count)
    {
        var seconds = (float)index / Rate;
        if (seconds < Attack) return Smooth(seconds / Attack);
        var fallen = MathF.Max(0, seconds - Attack - Hold) / MathF.Max(0.001f, Length - Attack - Hold);
        var fadeOut = MathF.Min(1, (count - index) / (0.15f * count));
        return MathF.Exp(-Fall * fallen) * Smooth(fadeOut);
    }

    /// <summary>Saw and square are rounded at their jumps by less than a sample, since a sharp jump folds back into false tones.</summary>
    float Swing(float phase, float step)
    {
        phase -= MathF.Floor(phase);
        switch (Waveform)
        {
            case Waveform.Triangle: return 1 - 4 * MathF.Abs(phase - 0.5f);
            case Waveform.Saw: return 2 * phase - 1 - Rounding(phase, step);
            case Waveform.Square:
                var half = phase < 0.5f ? phase + 0.5f : phase - 0.5f;
                return (phase < 0.5f ? 1 : -1) + Rounding(phase, step) - Rounding(half, step);
            default: return MathF.Sin(MathF.Tau * phase);
        }
    }

    static float Rounding(float phase, float step)
    {
        if (phase < step)
        {
            var x = phase / step;
            return x + x - x * x - 1;
        }
        if (phase > 1 - step)
        {
            var x = (phase - 1) / step;
            return x * x + x + x + 1;
        }
        return 0;
    }

    static float Glide(float from, float? to, float way) => to is { } end ? from * MathF.Pow(end / from, way) : from;
    static float Smooth(float part) => part * part * (3 - 2 * part);
}
