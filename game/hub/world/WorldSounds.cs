using static Corvane.Engine.Waveform;

namespace Corvane;

/// <summary>What the places of the open world sound like while nothing happens.</summary>
static class WorldSounds
{
    /// <summary>The sea around the base, and its machines below the deck.</summary>
    public static readonly Cue Harbour = new Synth("harbour",
        new Tone(Noise) { LowPass = 700, HighPass = 90 }, new Tone(Noise) { LowPass = 2600, HighPass = 1400, Volume = 0.12f },
        new Tone(Triangle) { Pitch = 55, Spread = 12, LowPass = 300, Volume = 0.4f }) { LoopLength = 6 };

    public static readonly Cue Deep = new Synth("deep space",
        new Tone(Sine) { Pitch = 65.4f, Spread = 18, Volume = 0.8f }, new Tone(Triangle) { Pitch = 98, Spread = 24, LowPass = 500, Volume = 0.4f },
        new Tone(Sine) { Pitch = 784, Vibrato = 0.3f, VibratoSpeed = 0.5f, Volume = 0.06f }, new Tone(Noise) { LowPass = 400, Volume = 0.2f })
            { LoopLength = 6 };

    public static readonly Cue Wind = new Synth("ice wind",
        new Tone(Noise) { LowPass = 1100, HighPass = 300, Resonance = 0.5f }, new Tone(Noise) { LowPass = 3800, HighPass = 2400, Volume = 0.14f })
            { LoopLength = 7 };

    public static readonly Cue Rumble = new Synth("lava rumble",
        new Tone(Noise) { LowPass = 220, HighPass = 30 }, new Tone(Saw) { Pitch = 41, Spread = 30, LowPass = 160, Volume = 0.5f },
        new Tone(Noise) { LowPass = 1800, HighPass = 900, Volume = 0.06f }) { LoopLength = 6 };

    /// <summary>A sound that fills a place, and fades beyond it.</summary>
    public static SceneObject Over(float radius, Cue sound) => new("Sound", new SoundSource
    {
        Cue = sound, IsLooping = true, PlaysAtOnce = true, SpatialBlend = 1, MinDistance = radius, MaxDistance = 2 * radius, Volume = 0.28f,
    });
}
