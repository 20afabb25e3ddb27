/// <summary>
/// The base of places in which the hero has to stand. Their time runs only while it is inside and alive. Who is revived inside need not come in again.
/// The object carries the trigger; the camera steps back while the hero is there.
/// </summary>
public abstract class HeroZone : Component
{
    const float WideView = 1.15f, ViewTime = 0.3f;

    bool wasRevived;

    public bool Completed { get; protected set; }
    public bool IsHeroInside { get; private set; }

    protected abstract void OnHeroCame();
    protected virtual void OnHeroLeft() { }

    /// <summary>It got up again in the zone.</summary>
    protected virtual void OnHeroBack() { }

    protected static void SetView(bool isWide) => MainFollowCamera.Instance.OrNone()?.SetCamDistance(isWide ? WideView : 1, ViewTime);

    protected override void OnEnabled()
    {
        HeroUnit.SE_PlayerDied += OnPlayerDied;
        HeroUnit.PlayerRevived += OnPlayerRevived;
    }

    protected override void OnDisabled()
    {
        HeroUnit.SE_PlayerDied -= OnPlayerDied;
        HeroUnit.PlayerRevived -= OnPlayerRevived;
    }

    protected override void OnContactEnter(Collider other)
    {
        if (!IsEnabled || !other.IsLocalHero()) return;
        IsHeroInside = true;
        SetView(isWide: true);
        OnHeroCame();
    }

    protected override void OnContactStay(Collider other)
    {
        if (!wasRevived || !IsEnabled || !other.IsLocalHero()) return;
        (IsHeroInside, wasRevived) = (true, false);
        OnHeroBack();
    }

    protected override void OnContactExit(Collider other)
    {
        if (!IsEnabled || !other.IsLocalHero()) return;
        IsHeroInside = false;
        SetView(isWide: false);
        OnHeroLeft();
    }

    void OnPlayerDied(HeroUnit hero, bool isLocalPlayer) => IsHeroInside &= !isLocalPlayer;
    void OnPlayerRevived(HeroUnit hero, bool isLocalPlayer) => wasRevived |= isLocalPlayer;
}
