namespace Corvane.Engine;

/// <summary>One run through a cue.</summary>
abstract class Playback
{
    public bool IsLooping { get; set; }

    /// <summary>How many layers of a song are wanted, from 0 to 1.</summary>
    public float Heat { get; set; }

    /// <summary>Seconds in which it fades when it is stopped before its end.</summary>
    public abstract float FadeTime { get; }

    /// <summary>Seconds played, at normal pitch.</summary>
    public abstract float Position { get; }

    /// <summary>Writes the next samples of both sides and says whether there are more. A rate of 2 plays twice as fast.</summary>
    public abstract bool Read(Span<float> left, Span<float> right, float rate);

    /// <summary>Moves on without a sound, for programs that nobody hears.</summary>
    public abstract bool Skip(float seconds);
}
