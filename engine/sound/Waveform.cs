namespace Corvane.Engine;

/// <summary>What a <see cref="Tone"/> swings like, from round to rough.</summary>
public enum Waveform
{
    Sine,
    Triangle,
    Saw,
    Square,
    Noise,
}
