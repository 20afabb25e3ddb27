namespace Corvane.Engine;

/// <summary>
/// Plays cues from its object. Volume, pitch and place count for all that is still sounding, so a change is heard at once.
/// Without a sound card it behaves the same and nothing is heard.
/// </summary>
public sealed class SoundSource : Component
{
    Voice? main;

    public Cue? Cue { get; set; }
    public SoundGroup Group { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool IsLooping { get; set; }

    /// <summary>Begins its cue each time it becomes active: for what is heard wherever it is seen.</summary>
    public bool PlaysAtOnce { get; init; }

    /// <summary>0 sounds the same everywhere, 1 comes from the object's place.</summary>
    public float SpatialBlend { get; set; }

    /// <summary>Up to this distance it is at its loudest.</summary>
    public float MinDistance { get; set; }

    /// <summary>From this distance on it is not heard.</summary>
    public float MaxDistance { get; set; } = 100;

    /// <summary>How much the pitch follows the speed towards the listener; 1 is as in nature.</summary>
    public float DopplerLevel { get; set; }

    public bool IsPlaying => main is { IsOver: false, IsEnding: false };

    /// <summary>
    /// Plays the source's own cue from the beginning, in place of what it played before. A song that is just beginning again by itself goes on, so that it
    /// stays in time.
    /// </summary>
    public void Play()
    {
        if (IsPlaying && IsLooping && main!.Cue == Cue && main.IsBeginningAgain) return;
        Stop();
        if (Cue is not null) main = App.Sound.Begin(this, Cue, 1, IsLooping);
    }

    /// <summary>Plays a cue once, beside all else that the source plays.</summary>
    public void PlayOnce(Cue cue, float volume = 1) => App.Sound.Begin(this, cue, volume, isLooping: false);

    /// <summary>Ends the source's own cue. What was started by <see cref="PlayOnce"/> goes on.</summary>
    public void Stop()
    {
        if (main is not null) App.Sound.End(main);
        main = null;
    }

    protected override void OnEnabled()
    {
        if (PlaysAtOnce) Play();
    }

    internal override void LeaveWorld()
    {
        App.Sound.EndAll(this);
        main = null;
    }
}
