namespace Corvane.Engine;

/// <summary>
/// How finely the world is drawn, against the window: as finely as the player's quality allows, and coarser where the machine cannot keep up.
/// It goes by the median of some frames, and after each failure it waits longer before it tries a finer picture again.
/// </summary>
public sealed class Fineness
{
    const float Coarsest = 0.8f, Step = 0.1f;
    const int Frames = 20;

    /// <summary>Seconds a frame: above the one the picture gets coarser, below the other it may get finer.</summary>
    const float TooLong = 0.03f, Short = 0.021f;

    const float FirstWait = 5, LongestWait = 300;

    readonly float[] times = new float[Frames];
    int count;
    float current = float.PositiveInfinity;
    float wait = FirstWait;
    float rested;

    /// <summary>Takes the time of the last frame and says how fine the next one is to be.</summary>
    public float Follow(float seconds, float finest, int frameRate)
    {
        current = Math.Clamp(current, MathF.Min(Coarsest, finest), finest);
        rested += seconds;
        times[count++] = seconds;
        if (count < Frames) return current;
        count = 0;
        Array.Sort(times);
        Judge(times[Frames / 2], finest, frameRate > 0 ? 1f / frameRate : 0);
        return current;
    }

    void Judge(float median, float finest, float wanted)
    {
        var limit = MathF.Max(TooLong, wanted * 1.2f);
        if (median > limit && current > Coarsest)
        {
            // The work grows with the points of the picture.
            var fitting = current * MathF.Sqrt(limit / median);
            current = MathF.Max(Coarsest, MathF.Floor(fitting / Step) * Step);
            (rested, wait) = (0, MathF.Min(wait * 2, LongestWait));
        }
        else if (median < MathF.Max(Short, wanted * 1.1f) && current < finest && rested > wait)
        {
            current = MathF.Min(finest, current + Step);
            rested = 0;
        }
    }
}
