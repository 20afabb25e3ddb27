namespace Corvane.Engine;

/// <summary>
/// A piece of work spread over frames. It belongs to the component that started it and ends when that component's object is deactivated or destroyed.
/// </summary>
public sealed class Routine : IWaitable
{
    readonly IEnumerator<Wait> steps;

    internal Routine(Component owner, IEnumerator<Wait> steps) => (Owner, this.steps) = (owner, steps);

    public bool IsOver { get; private set; }
    internal Component Owner { get; }
    internal Wait Wait { get; private set; }
    internal double Due { get; private set; }
    internal long Since { get; private set; }

    public void Stop()
    {
        if (IsOver) return;
        IsOver = true;
        Owner.Routines?.Remove(this);
        try { steps.Dispose(); } catch (Exception e) { Log.Error(e, Owner); }
    }

    /// <summary>Runs to the next wait that is not over yet.</summary>
    internal void Advance(Clock time)
    {
        while (!IsOver)
        {
            if (!MoveNext()) { Stop(); return; }
            Wait = steps.Current;
            Since = time.Frame;
            Due = Wait.Length + (Wait.Kind == WaitKind.RealSeconds ? time.RealNow : time.Now);
            if (Wait.Kind != WaitKind.For || !((IWaitable)Wait.Subject!).IsOver) return;
        }
    }

    internal bool IsDue(Clock time) => Wait.Kind switch
    {
        WaitKind.NextFrame or WaitKind.EndOfFrame => time.Frame > Since,
        WaitKind.Seconds => time.Frame > Since && time.Now >= Due - Clock.Tolerance,
        WaitKind.RealSeconds => time.Frame > Since && time.RealNow >= Due - Clock.Tolerance,
        WaitKind.Until => IsMet((Func<bool>)Wait.Subject!),
        WaitKind.For => ((IWaitable)Wait.Subject!).IsOver,
        _ => true,
    };

    bool MoveNext()
    {
        try { return steps.MoveNext(); }
        catch (Exception e) { Log.Error(e, Owner); return false; }
    }

    bool IsMet(Func<bool> condition)
    {
        try { return condition(); }
        catch (Exception e) { Log.Error(e, Owner); Stop(); return false; }
    }
}
