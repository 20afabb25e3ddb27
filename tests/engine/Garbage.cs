namespace Corvane.Engine.Tests;

/// <summary>Measures what code leaves to the garbage collector.</summary>
static class Garbage
{
    /// <summary>The bytes of the best of several rounds: on a busy machine the runtime itself may take some in between.</summary>
    public static long Of(Action round)
    {
        var least = long.MaxValue;
        for (var i = 0; i < 10 && least > 0; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            round();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
