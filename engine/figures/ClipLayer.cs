namespace Corvane.Engine;

/// <summary>
/// States of which one plays at a time. The first state is the one that the layer begins in and comes back to.
/// A later layer covers the earlier ones on the joints that its clip moves, as far as its weight says: arms aim while the legs run.
/// </summary>
public sealed class ClipLayer(Handle name)
{
    const float NormalBlend = 0.12f;

    readonly List<ClipState> states = [];

    public Handle Name { get; } = name;

    internal IReadOnlyList<ClipState> States => states;
    internal ClipState First => states[0];
    internal List<ClipChange> FromAnywhere { get; } = [];

    /// <summary>A state that is reached by <see cref="Go"/> or <see cref="Animator.Play"/>. Without a clip it leaves the joints to the layers below.</summary>
    public ClipLayer State(Handle name, Clip? clip = null, Func<Animator, float>? speed = null)
    {
        Add(name, clip, speed);
        return this;
    }

    /// <summary>
    /// Plays a clip once whenever the trigger of this name is set, again from its beginning if it plays already, and goes back to the first state.
    /// </summary>
    public ClipLayer Once(Handle trigger, Clip clip, Func<Animator, float>? speed = null, float blend = NormalBlend)
    {
        var state = Add(trigger, clip, speed);
        FromAnywhere.Add(new ClipChange(state, trigger, null, false, blend));
        state.Changes.Add(new ClipChange(First, default, null, true, NormalBlend));
        return this;
    }

    /// <summary>Plays a clip instead of the first state for as long as the flag of this name is set. What plays once is not cut short by it.</summary>
    public ClipLayer While(Handle flag, Clip clip, Func<Animator, float>? speed = null, float blend = NormalBlend)
    {
        var state = Add(flag, clip, speed);
        First.Changes.Add(new ClipChange(state, default, a => a.Is(flag), false, blend));
        state.Changes.Add(new ClipChange(First, default, a => !a.Is(flag), false, blend));
        return this;
    }

    /// <summary>Plays a clip when the trigger of this name is set and stays at its end until another trigger comes; nothing else leads out. Without a clip the
    /// layer is silent meanwhile.
    /// <paramref name="rise"/> is the time that the way back takes.</summary>
    public ClipLayer Until(Handle end, Handle trigger, Clip? clip = null, float blend = NormalBlend, float rise = NormalBlend)
    {
        var state = Add(trigger, clip, null, isClosed: true);
        FromAnywhere.Add(new ClipChange(state, trigger, null, false, blend));
        state.Changes.Add(new ClipChange(First, end, null, false, rise));
        return this;
    }

    /// <summary>
    /// A way between two states, taken when the trigger is set, the condition holds and the clip is at its end, as far as these are asked for.
    /// </summary>
    public ClipLayer Go(Handle from, Handle to, Handle on = default, Func<Animator, bool>? when = null, bool atEnd = false, float blend = NormalBlend)
    {
        Get(from).Changes.Add(new ClipChange(Get(to), on, when, atEnd, blend));
        return this;
    }

    internal ClipState? Find(Handle state) => states.Find(s => s.Name == state);

    ClipState Get(Handle state) => Find(state) ?? throw new ArgumentException($"Layer {Name} has no state \"{state}\"");

    ClipState Add(Handle name, Clip? clip, Func<Animator, float>? speed, bool isClosed = false)
    {
        if (Find(name) is not null) throw new ArgumentException($"Layer {Name} has two states \"{name}\"");
        var state = new ClipState(name, clip, speed) { IsClosed = isClosed };
        states.Add(state);
        return state;
    }
}
