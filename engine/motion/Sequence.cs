namespace Corvane.Engine;

/// <summary>
/// A cut-scene: tracks that move objects as a pure function of time, and signals that call methods on the way. A track belongs to the object of its name
/// below this one, or to whatever is bound to it while running. Its end is signalled in every way of running, since fights begin from it.
/// </summary>
public sealed class Sequence(float length, params Track[] tracks) : Component, IWaitable
{
    readonly List<(float Time, Action Call)> signals = [];
    bool isPaused;
    bool isOnStart;

    public float Length { get; } = length;

    /// <summary>Where the sequence stands. Setting it changes nothing to be seen before <see cref="Show"/> or <see cref="Play"/>.</summary>
    public float Time { get; set; }

    /// <summary>Goes on while the game's time stands still.</summary>
    public bool IsRealTime { get; set; }

    /// <summary>Between <see cref="Play"/> and the end, also while paused.</summary>
    public bool IsPlaying { get; private set; }

    public bool IsOver => !IsPlaying;

    /// <summary>Raised when it has played to its end, and never by <see cref="Stop"/>.</summary>
    public Signal Ended { get; } = new();

    /// <summary>Calls a method when the sequence plays past a time.</summary>
    public Sequence At(float time, Action call)
    {
        var index = signals.FindIndex(signal => signal.Time > time);
        signals.Insert(index < 0 ? signals.Count : index, (time, call));
        return this;
    }

    /// <summary>Gives a track its object. Of several tracks of one name the first is meant; a name without a track binds nothing.</summary>
    public void Bind(string track, SceneObject? subject) => Array.Find(tracks, t => t.Name == track)?.Bind(subject);

    /// <summary>Puts everything to where it is at this time, without playing and without signals.</summary>
    public void Show()
    {
        foreach (var track in tracks) track.Show(Object, Time);
    }

    /// <summary>Plays from where it stands; from the beginning when it stands at the end.</summary>
    public void Play()
    {
        if (Time >= Length) Time = 0;
        (IsPlaying, isPaused, isOnStart) = (true, false, true);
        Show();
    }

    public void Pause() => isPaused = true;
    public void Resume() => isPaused = false;

    /// <summary>Ends it where it stands, without its end signal.</summary>
    public void Stop() => IsPlaying = false;

    protected override void OnFrame()
    {
        if (!IsPlaying || isPaused) return;
        var from = Time;
        Time = MathF.Min(Length, from + (IsRealTime ? App.Time.RealDelta : App.Time.Delta));
        if (Length - Time < Clock.Tolerance) Time = Length;
        Show();
        CallSignals(from, Time);
        if (!IsPlaying || Time < Length) return;
        IsPlaying = false;
        Ended.Raise();
    }

    protected override void OnDisabled() => Stop();

    void CallSignals(float from, float to)
    {
        var isFirst = isOnStart;
        isOnStart = false;
        for (var i = 0; i < signals.Count && IsPlaying; i++)
        {
            var (time, call) = signals[i];
            if ((time > from || isFirst && time == from) && time <= to) call.Raise();
        }
    }
}
