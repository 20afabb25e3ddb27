namespace Corvane.Engine;

/// <summary>
/// Everything that glides from one value to another. Tweens go on while their object is inactive, and end silently when their target is gone.
/// Of two tweens of the same property the one that began last has the say; the other still comes to its end at its time.
/// </summary>
public sealed class Tweens
{
    readonly List<Motion> running = [];
    Steps? collecting;

    /// <summary>Stops all tweens of exactly this target.</summary>
    public void Stop(ILive target)
    {
        for (var i = 0; i < running.Count; i++)
            if (running[i].Target == target) running[i].End();
    }

    /// <summary>Stops all tweens of an object, its place and its components, and of everything below it.</summary>
    public void StopBelow(SceneObject root)
    {
        for (var i = 0; i < running.Count; i++)
            if (IsBelow(running[i].Target, root)) running[i].End();
    }

    internal Tween Start(Motion motion, ILive target, object property, float seconds)
    {
        motion.Start(target, property, seconds, App.Time.Frame);
        running.Add(motion);
        collecting?.Adopt(motion);
        if (motion.Length == 0) motion.Begin(1);
        return new Tween(motion);
    }

    internal void Advance(Clock time)
    {
        for (var i = 0; i < running.Count; i++) running[i].Lift();

        var count = running.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var motion = running[i];
            if (!motion.IsOver && !motion.IsDriven)
                Advance(motion, motion.Since == time.Frame ? 0 : motion.IsRealTime ? time.RealDelta : time.Delta);
            if (motion.IsOver) motion.Recycle();
            else running[kept++] = motion;
        }
        running.RemoveRange(kept, count - kept);

        for (var i = 0; i < running.Count; i++) running[i].Lay();
    }

    /// <summary>Moves one on, and ends it when it has arrived. Gives back the seconds that were too many, or a negative number.</summary>
    internal float Advance(Motion motion, float seconds)
    {
        if (motion.Target.IsGone)
        {
            motion.End();
            return seconds;
        }
        try
        {
            var left = motion.Advance(seconds);
            if (left >= 0) motion.Complete();
            return left;
        }
        catch (Exception e)
        {
            Log.Error(e, motion.Target);
            motion.End();
            return seconds;
        }
    }

    internal void Overtake(Motion next)
    {
        for (var i = 0; i < running.Count; i++)
        {
            var motion = running[i];
            if (motion != next && motion is { HasBegun: true, IsOver: false, IsOvertaken: false } && motion.Target == next.Target
                && motion.Property == next.Property) motion.Overtake();
        }
    }

    /// <summary>Runs a step; the tweens that it starts belong to its row.</summary>
    internal void Collect(Steps row, Action step)
    {
        var outer = collecting;
        collecting = row;
        try { step(); }
        finally { collecting = outer; }
    }

    static bool IsBelow(ILive target, SceneObject root)
    {
        var at = target switch { Place place => place.Object, Component component => component.Object, _ => target as SceneObject };
        while (at is not null && at != root) at = at.Parent;
        return at is not null;
    }
}
