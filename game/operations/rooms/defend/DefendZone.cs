using Corvane.UI;

/// <summary>
/// The base of zones that the hero has to hold. While it stands inside, time runs and enemies come; outside both wait. Beating enough of them ends it, too.
/// </summary>
public abstract class DefendZone : HeroZone
{
    /// <summary>How lively the glow is while the zone is held, and while it is not.</summary>
    const float HeldGlow = 4, LeftGlow = 1;

    /// <summary>What is left of the time, over the zone.</summary>
    public WorldSign _state = null!;

    public Marker _boundary = null!;
    public SoundData? completedSFX = App.Definitions.Find<SoundData>("area_won");
    public Particles glowZone = null!;
    public ContinuousSpawner continuousSpawner = null!;

    /// <summary>Seconds for which it still has to be held.</summary>
    public float timeRemaining;

    int shownTenths = -1;

    /// <summary>All the seconds for which it has to be held.</summary>
    protected abstract float WholeTime { get; }

    /// <summary>It was held long enough. Called once.</summary>
    protected abstract void OnHeld();

    public void ShowFinished()
    {
        if (Completed) return;
        Completed = true;
        OnHeld();
        completedSFX?.PlaySound();
        IsEnabled = false;
        glowZone.Object.Destroy();
        continuousSpawner.Destroy();
        _boundary.Object.IsActive = false;
    }

    /// <summary>Puts the zone together, with what else stands in it.</summary>
    protected SceneObject Build(string name, float radius, ContinuousSpawner spawner, params ReadOnlySpan<SceneObject> more)
    {
        (continuousSpawner, _boundary, glowZone) = (spawner, new Marker { Radius = radius, Color = AreaLooks.Call }, AreaLooks.Glow(radius, AreaLooks.Call));
        var built = new SceneObject(name, new SphereCollider { Radius = radius, IsTrigger = true }, spawner, this) { Layer = WorldLayers.Zones }.With(
            new SceneObject("Frame", new Figure(AreaLooks.Frame(radius))), new SceneObject("Boundary", _boundary).At(new(0, AreaLooks.Lift, 0)),
            new SceneObject("Glow", glowZone)).With(more);
        _state = WorldSign.Over(built, 11, Icons.Shield, AreaLooks.Call);
        return built;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        continuousSpawner.AllEnemiesKilled += ShowFinished;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        continuousSpawner.AllEnemiesKilled -= ShowFinished;
    }

    protected override void OnHeroCame()
    {
        continuousSpawner.StartSpawning();
        glowZone.Main.Rate = HeldGlow;
        var ring = _boundary.Place;
        ring.StopTweens();
        ring.LocalScale = Vector3.One;
        ring.ScaleTo(1.1f, 0.3f).Then(() => ring.ScaleTo(1, 0.1f));
    }

    protected override void OnHeroLeft()
    {
        glowZone.Main.Rate = LeftGlow;
        continuousSpawner.StopSpawning();
    }

    protected override void OnFrame()
    {
        if (!IsHeroInside || Completed) return;
        timeRemaining -= App.Time.Delta;
        ShowTime();
        _boundary.Fill = 1 - timeRemaining / WholeTime;
        if (timeRemaining <= 0) ShowFinished();
    }

    /// <summary>Writes a new text only when there is something new to read.</summary>
    void ShowTime()
    {
        var tenths = (int)(MathF.Max(0, timeRemaining) * 10);
        if (tenths == shownTenths) return;
        shownTenths = tenths;
        _state.Text = $"{tenths / 10f:0.0}s";
    }
}
