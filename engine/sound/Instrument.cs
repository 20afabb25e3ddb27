namespace Corvane.Engine;

/// <summary>
/// Makes the tones of one note from its pitch in hertz and the seconds for which it is held. Notes are numbered in semitones; 69 is 440 hertz.
/// </summary>
public sealed class Instrument(Func<float, float, Tone[]> tones)
{
    internal float[] Render(int note, float seconds)
    {
        var made = tones(440 * MathF.Pow(2, (note - 69) / 12f), seconds);
        return Synth.Render(made, made.Max(t => t.End));
    }
}
