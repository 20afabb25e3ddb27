namespace Corvane.Engine;

/// <summary>
/// Plays a <see cref="ClipGraph"/> on the <see cref="Figure"/> of its object. The game sets values, flags and triggers by name; the graph decides what they do.
/// Deactivating the object puts everything back to the beginning, unless <see cref="KeepsState"/> is set.
/// </summary>
public sealed class Animator : Component
{
    readonly ClipGraph graph;
    readonly LayerPlayer[] layers;
    readonly AnimatorValues values = new();
    readonly List<Handle> used = [];
    readonly List<Handle> happened = [];
    readonly List<(Handle Event, Action Listener)> listeners = [];
    Figure? figure;
    Pose? work;

    public Animator(ClipGraph graph)
    {
        this.graph = graph;
        layers = Array.ConvertAll(graph.Layers, layer => new LayerPlayer(layer, this));
        values.Reset(graph.Defaults);
    }

    public float Speed { get; set; } = 1;

    /// <summary>Keeps values and states while the object is inactive.</summary>
    public bool KeepsState { get; init; }

    /// <summary>Goes on while the game's time stands still: for figures in menus.</summary>
    public bool IsRealTime { get; init; }

    /// <summary>What turns the joints towards targets once the clips have moved them, in this order.</summary>
    public List<Aim> Aims { get; init; } = [];

    /// <summary>The clips that stand in for those of the graph, on this animator alone.</summary>
    public ClipSet Clips { get; } = [];

    /// <summary>Every state that has a clip, layer by layer.</summary>
    public IEnumerable<(Handle Name, Clip Clip)> States =>
        from layer in graph.Layers
        from state in layer.States
        where state.Clip is not null
        select (state.Name, Current(state.Clip)!);

    public void Set(Handle name, float value) => values.Set(name, value);
    public void Set(Handle name, bool value) => values.Set(name, value ? 1 : 0);
    public float Get(Handle name) => values.Get(name);
    public bool Is(Handle name) => values.Get(name) != 0;

    /// <summary>Sets a trigger. It waits until a change of state uses it.</summary>
    public void Fire(Handle trigger) => values.Set(trigger, 1);

    /// <summary>Takes back a trigger that nothing has used yet.</summary>
    public void Clear(Handle trigger) => values.Set(trigger, 0);

    /// <summary>Goes to a state at once, whatever leads there.</summary>
    public void Play(Handle state, float blend = 0.12f)
    {
        foreach (var layer in layers)
            if (layer.Play(state, blend)) return;
        throw new ArgumentException($"{this} has no state \"{state}\"");
    }

    public bool IsIn(Handle state)
    {
        foreach (var layer in layers)
            if (layer.State == state) return true;
        return false;
    }

    /// <summary>How much a layer covers those below it, from 0 to 1. At 0 its events are silent too.</summary>
    public void SetWeight(Handle layer, float weight)
    {
        foreach (var player in layers)
            if (player.Name == layer) player.Weight = weight;
    }

    /// <summary>Exchanges all stand-ins for those of a set.</summary>
    public void Use(ClipSet set)
    {
        Clips.Clear();
        foreach (var (clip, standIn) in set) Clips[clip] = standIn;
    }

    /// <summary>Calls a method whenever a clip raises an event.</summary>
    public void On(Handle happening, Action listener) => listeners.Add((happening, listener));

    public void Off(Handle happening, Action listener) => listeners.Remove((happening, listener));

    /// <summary>Back to the first states and the default values.</summary>
    public void Reset()
    {
        values.Reset(graph.Defaults);
        foreach (var layer in layers) layer.Reset();
        foreach (var aim in Aims) aim.Reset();
        if (!figure.Exists()) return;
        figure.Pose.Clear();
        figure.Settle();
    }

    internal Clip? Current(Clip? clip) => clip is not null && Clips.TryGetValue(clip, out var standIn) ? standIn : clip;

    /// <summary>A trigger stays set until all layers have seen it in this frame.</summary>
    internal void Use(Handle trigger) => used.Add(trigger);

    internal void Note(Handle happening) => happened.Add(happening);

    internal override void EnterWorld()
    {
        figure = Object.GetBelow<Figure>();
        App.Animators.Add(this);
    }

    internal override void LeaveWorld()
    {
        App.Animators.Remove(this);
        if (!KeepsState && !Object.IsActiveInScene) Reset();
    }

    internal void Advance(Clock time)
    {
        var seconds = (IsRealTime ? time.RealDelta : time.Delta) * Speed;
        values.Soften(seconds);
        foreach (var layer in layers) layer.Advance(seconds);
        foreach (var trigger in used) Clear(trigger);
        used.Clear();
        if (figure.Exists()) Move(figure, seconds);
        Tell();
    }

    void Move(Figure figure, float seconds)
    {
        var pose = figure.Pose;
        if (work is null || work.Rig != pose.Rig) work = new Pose(pose.Rig) { Values = values };
        pose.Clear();
        foreach (var layer in layers) layer.Apply(pose, work);
        figure.Settle();
        foreach (var aim in Aims) aim.Apply(figure, seconds);
    }

    void Tell()
    {
        for (var i = 0; i < happened.Count; i++)
            for (var j = 0; j < listeners.Count; j++)
                if (listeners[j].Event == happened[i]) listeners[j].Listener.Raise();
        happened.Clear();
        if (!IsOn) return;

        var motion = Vector3.Transform(layers[0].Travelled * Place.Scale, Place.Rotation);
        foreach (var component in Object.Components)
            if (component.IsOn && (component.Hooks & HookKinds.AnimationMove) != 0) component.RunAnimationMove(motion);
    }
}
