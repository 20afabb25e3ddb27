namespace Corvane.Engine;

/// <summary>All animators of the scene; moves their joints once a frame.</summary>
public sealed class Animators
{
    readonly List<Animator?> all = [];

    internal void Add(Animator animator) => all.Add(animator);

    internal void Remove(Animator animator)
    {
        // The list may be in use: an event of a clip can hide any object.
        if (all.IndexOf(animator) is >= 0 and var at) all[at] = null;
    }

    internal void Advance(Clock time)
    {
        var count = all.Count;
        for (var i = 0; i < count; i++)
            if (all[i] is { } animator)
                try { animator.Advance(time); } catch (Exception e) { Log.Error(e, animator); }
        all.RemoveAll(static a => a is null);
    }
}
