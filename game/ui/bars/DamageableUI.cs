/// <summary>The health bar over a thing that can be shot to pieces. It is there from the first hit on.</summary>
public sealed class DamageableUI : Component
{
    const int MostMarkers = 9;

    public DamageableHealthBar healthBar = new();
    public IDamageable? damageable;

    /// <summary>Holds the bar.</summary>
    public SceneObject panel = null!;

    /// <summary>For a thing of a height. The result goes below the thing's object.</summary>
    public static SceneObject Build(float height)
    {
        var ui = new DamageableUI { healthBar = new DamageableHealthBar { breakPointSFX = App.Definitions.Find<SoundData>("breakpoint") } };
        ui.healthBar.bars.ShowAs(isEnemy: false);
        ui.panel = new SceneObject("panel", new Element { Size = new(160, 22) }) { IsActive = false }.With(ui.healthBar.Build(new(160, 20), MostMarkers));
        return new SceneObject("display", new Element { Order = UnitUI.BelowHeroes, IsTouchable = false }, new WorldAnchor { Offset = new(0, height, 0) }, ui)
            .With(ui.panel);
    }

    protected override void OnStart()
    {
        damageable = GetAbove<IDamageable>();
        if (damageable is null) return;
        healthBar.Initialise(damageable);
        damageable.E_TakeDamage += Appear;
    }

    protected override void OnDestroyed()
    {
        if (damageable is not null) damageable.E_TakeDamage -= Appear;
        healthBar.CleanUp();
    }

    /// <summary>The thing may have got its health only after the bar had begun to follow it. What is broken and still stands there has none.</summary>
    void Appear(Corvane.Damage damage)
    {
        if (damageable!.CurrentHp <= 0)
        {
            panel.IsActive = false;
            return;
        }
        if (panel.IsActive) return;
        panel.IsActive = true;
        healthBar.DropFromFull();
    }
}
