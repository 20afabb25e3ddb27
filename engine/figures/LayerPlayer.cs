/*
 * Advance picks the state, moves the clip's time, notes the events passed and sums the travel.
 * Apply then samples the clip into a scratch pose, fades it in from the pose saved at the last
 * change, and mixes the outcome into the result by weight. The animator answers for triggers and
 * for the clip that stands in for a state's own.
 */
namespace Corvane.Engine;

/// <summary>
/// Plays one layer of a graph on one figure. A change of state fades from the pose that the layer stood in, so that nothing ever jumps, however fast changes
/// come.
/// </summary>
sealed class LayerPlayer(ClipLayer layer, Animator animator)
{
    ClipState state = layer.First;
    Pose? before;
    Pose? shown;
    float time;
    float fade = 1;
    float blend;
    bool isFresh = true;
    bool hasUsedTrigger;

    public Handle Name => layer.Name;
    public Handle State => state.Name;
    public float Weight { get; set; } = 1;

    /// <summary>The way that the clip asked for in this frame, in the figure's directions.</summary>
    public Vector3 Travelled { get; private set; }

    /// <summary>
    /// A looping clip, or none at all, counts as ended from the start, so ways that wait for the
    /// end are open at once.
    /// </summary>
    bool HasEnded => animator.Current(state.Clip) is not { IsLoop: false } clip || time >= clip.Length;

    public void Reset()
    {
        (state, time, fade, isFresh, Weight) = (layer.First, 0, 1, true, 1);
        shown?.Clear();
    }

    public bool Play(Handle name, float length)
    {
        if (layer.Find(name) is not { } found) return false;
        Enter(found, length);
        return true;
    }

    public void Advance(float seconds)
    {
        Travelled = Vector3.Zero;
        hasUsedTrigger = false;
        Choose();
        Move(seconds * (state.Speed?.Invoke(animator) ?? 1));
        if (HasEnded) Choose();
        fade = blend <= 0 ? 1 : MathF.Min(1, fade + seconds / blend);
    }

    public void Apply(Pose result, Pose work)
    {
        // A new rig makes the kept joints useless, so both poses start afresh and a running fade
        // is dropped.
        if (shown is null || shown.Rig != result.Rig) (shown, before, fade) = (new Pose(result.Rig), new Pose(result.Rig), 1);
        work.Clear();
        animator.Current(state.Clip)?.Apply(work, time);
        var part = fade * fade * (3 - 2 * fade);
        for (var i = 0; i < work.Joints.Length; i++)
        {
            ref var joint = ref shown.Joints[i];
            // Overwriting the shown pose is fine during a fade, since the start of the fade is a
            // copy.
            joint = fade < 1 ? JointPose.Blend(before!.Joints[i], work.Joints[i], part) : work.Joints[i];
            if (joint.Weight * Weight > 0) result.Joints[i] = JointPose.Mix(result.Joints[i], joint, joint.Weight * Weight);
        }
    }

    /// <summary>Follows the open ways; one change may open the next.</summary>
    void Choose()
    {
        // The limit keeps ways that lead round in a circle from looping forever.
        for (var steps = 0; steps < 4 && Next() is { } change; steps++)
        {
            if (change.Trigger != default)
            {
                animator.Use(change.Trigger);
                hasUsedTrigger = true;
            }
            Enter(change.To, change.Blend);
        }
    }

    ClipChange? Next()
    {
        var hasEnded = HasEnded;
        if (!state.IsClosed)
            foreach (var change in layer.FromAnywhere)
                if (IsOpen(change, hasEnded)) return change;
        foreach (var change in state.Changes)
            if (IsOpen(change, hasEnded)) return change;
        return null;
    }

    /// <summary>A trigger leads one step a frame: it stays set until the other layers have seen it.</summary>
    bool IsOpen(ClipChange change, bool hasEnded) =>
        !(hasUsedTrigger && change.Trigger != default) && change.IsOpen(animator, hasEnded);

    void Enter(ClipState next, float length)
    {
        if (shown is not null) before!.CopyFrom(shown);
        (state, time, isFresh) = (next, 0, true);
        (blend, fade) = (length, length > 0 ? 0 : 1);
    }

    void Move(float seconds)
    {
        if (animator.Current(state.Clip) is not { } clip) return;
        var from = time;
        time += seconds;
        // With a length of 1, a step of 0.3 from 0.9 passes 0.9 to 1 and then 0 to 0.2, so events
        // and travel around the seam both count.
        if (clip.IsLoop && time >= clip.Length)
        {
            time %= clip.Length;
            Pass(clip, from, clip.Length);
            Travelled += clip.TravelledAt(clip.Length) - clip.TravelledAt(from);
            (from, isFresh) = (0, true);
        }
        time = MathF.Min(time, clip.Length);
        Pass(clip, from, time);
        Travelled += clip.TravelledAt(time) - clip.TravelledAt(from);
        isFresh = false;
    }

    void Pass(Clip clip, float from, float to)
    {
        if (Weight <= 0) return;
        // The start of the span is left out, as the step before covered it; only a fresh start
        // includes it, so that an event at 0 is noted.
        foreach (var (moment, happening) in clip.Events)
            if (moment <= to && (moment > from || isFresh && moment == from)) animator.Note(happening);
    }
}
