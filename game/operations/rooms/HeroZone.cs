/// <summary>
/// The base of places in which the hero has to stand. Their time runs only while it is inside and alive. Who is revived inside need not come in again.
/// The object carries the trigger; the camera steps back while the hero is there.
/// </summary>
public abstract class HeroZone : Component
{
    const float WideView = 1.15f, ViewTime = 0.3f;

    /// <summary>The hero that has come, and has not left since. It may lie there dead, or be gone to another room.</summary>
    HeroUnit? visitor;

    public bool Completed { get; protected set; }

    /// <summary>Whoever reads the results of a run holds nothing any more.</summary>
    public bool IsHeroInside => visitor.OrNone() is { IsDead: false } && RiftManager.Instance.OrNone() is not { IsLeaving: true };

    protected abstract void OnHeroCame();
    protected virtual void OnHeroLeft() { }

    protected override void OnEnabled() => Game.SE_OnChangedGameMode += OnGameModeChanged;

    protected override void OnDisabled()
    {
        Game.SE_OnChangedGameMode -= OnGameModeChanged;
        if (visitor is not null) SetView(isWide: false);
    }

    protected override void OnContactEnter(Collider other)
    {
        if (!IsEnabled || !other.IsLocalHero()) return;
        visitor = HeroManager.localHero;
        SetView(isWide: true);
        OnHeroCame();
    }

    protected override void OnContactExit(Collider other)
    {
        if (IsEnabled && other.IsLocalHero()) Leave();
    }

    /// <summary>Whoever is taken into a run or a duel does not walk off.</summary>
    void OnGameModeChanged(GameMode mode) => Leave();

    void Leave()
    {
        if (visitor is null) return;
        visitor = null;
        SetView(isWide: false);
        OnHeroLeft();
    }

    static void SetView(bool isWide) => MainFollowCamera.Instance.OrNone()?.SetCamDistance(isWide ? WideView : 1, ViewTime);
}
