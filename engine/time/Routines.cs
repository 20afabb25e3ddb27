/*
 * Holds waiting routines in three lists, one for each point of the frame that resumes them. Start
 * runs a routine at once to its first open wait, and Advance files it by that wait's kind. A later
 * Run takes out what is due and advances it again.
 */
namespace Corvane.Engine;

/// <summary>Resumes routines when their waits are over, each kind of wait at its own point of the frame.</summary>
public sealed class Routines
{
    readonly Clock time;
    readonly List<Routine> inFrame = [];
    readonly List<Routine> atEnd = [];
    readonly List<Routine> afterStep = [];
    bool hasEnded;

    internal Routines(Clock time) => this.time = time;

    internal Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsGone || !owner.Object.IsActiveInScene)
        {
            routine.Stop();
            return routine;
        }
        (owner.Routines ??= []).Add(routine);
        Advance(routine);
        return routine;
    }

    /// <summary>
    /// Stop takes each routine out of the owner's list, which ends the loop; its wait list drops it
    /// in the next Run.
    /// </summary>
    internal void StopAll(Component owner)
    {
        while (owner.Routines is { Count: > 0 } own) own[^1].Stop();
    }

    internal void RunFrame()
    {
        hasEnded = false;
        Run(inFrame);
        // Whoever waited for a routine that ended in this pass goes on in the same frame.
        while (hasEnded)
        {
            hasEnded = false;
            Run(inFrame, onlyWaiters: true);
        }
    }

    internal void RunEndOfFrame() => Run(atEnd, isEnd: true);
    internal void RunAfterStep() => Run(afterStep);

    void Run(List<Routine> list, bool onlyWaiters = false, bool isEnd = false)
    {
        // What Advance adds during the pass lies beyond this count and is left for the next one.
        var count = list.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var routine = list[i];
            if (routine.IsOver) { hasEnded = true; continue; }
            // At the end of the frame IsDue is not asked, as it would hold back waits begun in
            // this frame.
            if (onlyWaiters && routine.Wait.Kind != WaitKind.For || !isEnd && !routine.IsDue(time)) list[kept++] = routine;
            else Advance(routine);
        }
        list.RemoveRange(kept, count - kept);
    }

    void Advance(Routine routine)
    {
        routine.Advance(time);
        if (routine.IsOver) { hasEnded = true; return; }
        var list = routine.Wait.Kind switch
        {
            WaitKind.EndOfFrame => atEnd,
            WaitKind.AfterStep => afterStep,
            _ => inFrame,
        };
        list.Add(routine);
    }
}
