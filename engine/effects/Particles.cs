namespace Corvane.Engine;

/// <summary>An effect of particles, one emitter a kind. It plays as soon as its object is active, and tells when the last particle is gone.</summary>
public sealed class Particles(params Emitter[] emitters) : Visual
{
    double began;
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

    /// <summary>Switches the supply of particles off and on; those that fly go on.</summary>
    public bool IsEmitting { get; set; }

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
            foreach (var emitter in emitters)
            {
                if (emitter.Bounds is not var (from, to)) continue;
                var half = (to - from).Length() / 2;
                var middle = (from + to) / 2;
                if (emitter.IsLocal) (middle, half) = (Place.ToWorld(middle), half * Place.Scale.X);
                (low, high) = (Vector3.Min(low, middle - new Vector3(half)), Vector3.Max(high, middle + new Vector3(half)));
            }
            return low.X > high.X ? (Place.Position, 0.5f) : ((low + high) / 2, (high - low).X / 2);
        }
    }

    /// <summary>Plays it from the beginning. Particles that still fly are not taken away.</summary>
    public void Play()
    {
        (IsPlaying, IsEmitting, began, cameFrom) = (true, true, Now, Place.Position);
        foreach (var emitter in emitters) emitter.Begin();
        Run(0);
    }

    /// <summary>No new particles come from this effect and those below it; what flies lives out its life.</summary>
    public void StopEmitting() => StopEmitting(Object);

    /// <summary>Lets out some particles of the main emitter at once, whether it plays or not.</summary>
    public void Emit(int count)
    {
        IsPlaying = true;
        Main.Emit(Place, default, Now, count);
    }

    public void Clear()
    {
        IsPlaying = IsEmitting = false;
        foreach (var emitter in emitters) emitter.Clear();
    }

    public override void Draw(DrawList list)
    {
        foreach (var emitter in emitters) emitter.Draw(list, Place, Now, Tint);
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
        if (!IsEmitting) return;
        var time = (float)(Now - began);
        foreach (var emitter in emitters) emitter.Run(Place, cameFrom, Now, time, delta);
        cameFrom = Place.Position;
    }

    bool IsDone()
    {
        var time = (float)(Now - began);
        foreach (var emitter in emitters)
            if (IsEmitting && !emitter.IsOver(time) || Now < emitter.LastEnd) return false;
        return true;
    }

    static void StopEmitting(SceneObject root)
    {
        foreach (var component in root.Components)
            if (component is Particles particles) particles.IsEmitting = false;
        foreach (var child in root.Children) StopEmitting(child);
    }
}
