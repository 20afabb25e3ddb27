namespace Corvane.Engine;

/// <summary>What a routine waits for before it goes on: <c>yield return Wait.Seconds(2);</c></summary>
public readonly struct Wait
{
    internal WaitKind Kind { get; private init; }
    internal float Length { get; private init; }
    internal object? Subject { get; private init; }

    public static Wait NextFrame => default;

    /// <summary>After drawing, when the frame's work is done.</summary>
    public static Wait EndOfFrame => new() { Kind = WaitKind.EndOfFrame };

    /// <summary>After the next physics step with its contacts. While time stands still no step comes.</summary>
    public static Wait AfterStep => new() { Kind = WaitKind.AfterStep };

    /// <summary>Game time: it stretches in slow motion and stands still in a pause. 0 or less waits for the next frame.</summary>
    public static Wait Seconds(float seconds) => new() { Kind = WaitKind.Seconds, Length = seconds };

    /// <summary>Real time, whatever the game's time does.</summary>
    public static Wait RealSeconds(float seconds) => new() { Kind = WaitKind.RealSeconds, Length = seconds };

    /// <summary>Until a condition holds; it is tested once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new() { Kind = WaitKind.Until, Subject = condition };

    /// <summary>
    /// Until another routine, a tween or a scene load is over, also when it was stopped. What is over already does not interrupt the routine.
    /// </summary>
    public static Wait For(IWaitable subject) => new() { Kind = WaitKind.For, Subject = subject };
}
