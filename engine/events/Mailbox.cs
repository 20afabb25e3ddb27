using System.Collections.Concurrent;

namespace Corvane.Engine;

/// <summary>
/// Brings what arrives on other threads (answers, room messages) to the main thread, at one fixed point of the frame and in order of arrival.
/// </summary>
public sealed class Mailbox
{
    readonly ConcurrentQueue<Action> letters = new();
    readonly object gate = new();
    int expected;

    /// <summary>
    /// Headless, a frame waits for the answers that were asked for, since its clock would otherwise run away from them. A test that wants an answer late
    /// switches it off.
    /// </summary>
    public bool WaitsForAnswers { get; set; }

    /// <summary>Hands over something to be done on the main thread. From any thread.</summary>
    public void Post(Action letter) => letters.Enqueue(letter);

    /// <summary>Says that an answer will come; <see cref="Answer"/> must follow, whatever happens.</summary>
    public void Expect()
    {
        lock (gate) expected++;
    }

    public void Answer(Action letter)
    {
        letters.Enqueue(letter);
        lock (gate)
        {
            expected--;
            Monitor.PulseAll(gate);
        }
    }

    /// <summary>Answers are still to come, or have not been delivered.</summary>
    internal bool IsExpecting
    {
        get
        {
            lock (gate) return expected > 0 || !letters.IsEmpty;
        }
    }

    internal void Deliver()
    {
        if (WaitsForAnswers) AwaitAnswers();
        for (var count = letters.Count; count > 0 && letters.TryDequeue(out var letter); count--)
            try { letter(); } catch (Exception e) { Log.Error(e); }
    }

    void AwaitAnswers()
    {
        lock (gate)
            while (expected > 0)
                if (!Monitor.Wait(gate, TimeSpan.FromSeconds(30))) throw new TimeoutException($"{expected} answers have not come for 30 seconds");
    }
}
