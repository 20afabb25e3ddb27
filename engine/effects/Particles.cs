namespace Corvane.Engine;

/// <summary>An effect of particles, one emitter a kind. It plays as soon as its object is active, and tells when the last particle is gone.</summary>
public sealed class Particles(params Emitter[] emitters) : Visual
{
    readonly Swarm[] swarms = Array.ConvertAll(emitters, emitter => new Swarm(emitter));
    double began;
    bool isEmitting;
    Vector3 cameFrom;

    public ReadOnlySpan<Emitter> Emitters => emitters;

    /// <summary>The emitter that code may adjust while it plays: its rate, the life of its particles.</summary>
    public Emitter Main => emitters[0];

    /// <summary>Multiplies all colours.</summary>
    public Color Tint { get; set; } = Color.White;

    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Destroys the object when the last particle is gone. What is used again from a pool does not.</summary>
    public bool EndsItself { get; set; }

    /// <summary>Goes on while the game's time stands still.</summary>
    public bool IsRealTime { get; set; }

    /// <summary>Switches the supply of particles off and on; those that fly go on. What has come to its end plays again.</summary>
    public bool IsEmitting
    {
        get => isEmitting;
        set
        {
            if (value && !IsPlaying) Play();
            else isEmitting = value;
        }
    }

    /// <summary>From <see cref="Play"/> until the last particle is gone.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Raised when the last particle is gone.</summary>
    public Signal Stopped { get; } = new();

    double Now => IsRealTime ? App.Time.RealNow : App.Time.Now;

    public override (Vector3 Centre, float Radius) Reach
    {
        get
        {
            var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            foreach (var swarm in swarms)
                if (swarm.Reach(Place) is var (centre, radius))
                    (low, high) = (Vector3.Min(low, centre - new Vector3(radius)), Vector3.Max(high, centre + new Vector3(radius)));
            return low.X > high.X ? (Place.Position, 0.5f) : ((low + high) / 2, (high - low).X / 2);
        }
    }

    /// <summary>Plays it from the beginning. Particles that still fly are not taken away.</summary>
    public void Play()
    {
        (IsPlaying, isEmitting, began, cameFrom) = (true, true, Now, Place.Position);
        foreach (var swarm in swarms) swarm.Begin();
        Run(0);
    }

    /// <summary>No new particles come from this effect and those below it; what flies lives out its life.</summary>
    public void StopEmitting() => StopEmitting(Object);

    /// <summary>Lets out some particles of the main emitter at once, whether it plays or not.</summary>
    public void Emit(int count)
    {
        IsPlaying = true;
        swarms[0].Emit(Place, default, Now, count);
    }

    public void Clear()
    {
        IsPlaying = isEmitting = false;
        foreach (var swarm in swarms) swarm.Clear();
    }

    public override void Draw(DrawList list)
    {
        foreach (var swarm in swarms) swarm.Draw(list, Place, Now, Tint);
    }

    protected override void OnEnabled()
    {
        if (PlaysAtOnce) Play();
    }

    protected override void OnDisabled() => Clear();

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        Run(IsRealTime ? App.Time.RealDelta : App.Time.Delta);
        if (!IsDone()) return;
        Clear();
        Stopped.Raise();
        // A listener may have begun it anew.
        if (EndsItself && !IsPlaying) Object.Destroy();
    }

    void Run(float delta)
    {
        var time = (float)(Now - began);
        if (isEmitting)
            foreach (var swarm in swarms) swarm.Run(Place, cameFrom, Now, time, delta);
        cameFrom = Place.Position;
    }

    bool IsDone()
    {
        var time = (float)(Now - began);
        foreach (var swarm in swarms)
            if (isEmitting && !swarm.IsEmpty(time) || Now < swarm.LastEnd) return false;
        return true;
    }

    static void StopEmitting(SceneObject root)
    {
        foreach (var component in root.Components)
            if (component is Particles particles) particles.isEmitting = false;
        foreach (var child in root.Children) StopEmitting(child);
    }
}
