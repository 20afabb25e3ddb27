using static Corvane.Benchmark.Hands;

namespace Corvane.Benchmark;

/// <summary>Lets the game run many times faster than a person could play it.</summary>
static class Playtime
{
    const float Step = 1 / 30f;

    /// <summary>Seconds of play.</summary>
    public static double Played { get; private set; }

    /// <summary>One frame. Where the game waits for the server, the server gets the time to answer.</summary>
    public static void Frame()
    {
        try
        {
            App.RunFrame(Step);
        }
        catch (TimeoutException late)
        {
            // The server of a busy machine. The game goes on as with a bad line.
            App.Mailbox.WaitsForAnswers = false;
            Console.WriteLine(late.Message);
        }
        Played += Step;
        if (IsWaiting || App.Time.Frame % (App.Mailbox.WaitsForAnswers ? 30 : 3) == 0) Thread.Sleep(1);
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
