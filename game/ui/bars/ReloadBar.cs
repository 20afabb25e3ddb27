/// <summary>Shows over another player's hero how far its reload is. The local one sees that on its own display.</summary>
public sealed class ReloadBar : Component
{
    /// <summary>There only while the hero reloads.</summary>
    public required Bar fill;

    public HeroUnit? hero;

    public void Setup(HeroUnit? hero)
    {
        this.hero = hero;
        Object.IsActive = hero is { isLocalPlayer: false };
    }

    protected override void OnFrame()
    {
        if (!hero.Exists()) return;
        var part = hero.heroShooting.CurrentReloadPercentage;
        fill.IsHidden = part is <= 0 or >= 1;
        if (!fill.IsHidden) fill.Value = part;
    }
}
