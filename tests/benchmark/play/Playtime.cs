using static Corvane.Benchmark.Hands;

namespace Corvane.Benchmark;

/// <summary>Lets the game run many times faster than a person could play it.</summary>
static class Playtime
{
    const float Step = 1 / 20f;

    /// <summary>Seconds of play.</summary>
    public static double Played { get; private set; }

    /// <summary>One frame. Answers of the server take up to a second, as on any line, and more on a busy machine.</summary>
    public static void Frame()
    {
        App.Mailbox.WaitsForAnswers = IsWaiting || App.Time.Frame % 20 == 0;
        try
        {
            App.RunFrame(Step);
        }
        catch (TimeoutException late)
        {
            Console.WriteLine(late.Message);
        }
        Played += Step;
        if (IsWaiting) Thread.Sleep(1);
    }

    public static void Wait(double seconds)
    {
        for (var end = Played + seconds; Played < end;) Frame();
    }

    public static bool Until(Func<bool> isMet, double longest)
    {
        for (var end = Played + longest; Played < end; Frame())
            if (isMet()) return true;
        return false;
    }
}
