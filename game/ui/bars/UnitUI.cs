using Corvane.UI;

/// <summary>
/// The bars over an enemy, there from its first wound on, and the ring around it while it is the hero's target.
/// Put it on an enemy with <see cref="Build"/>; the enemy calls <see cref="Initialise"/> and <see cref="CleanUp"/> whenever it comes and goes.
/// </summary>
public sealed class UnitUI : Component
{
    /// <summary>The player's own health lies over that of everybody else.</summary>
    internal const int BelowHeroes = -2;

    public EnemyUnit? unit;
    public TargetRing targetRing = null!;

    /// <summary>Holds the bars.</summary>
    public SceneObject panel = null!;

    public TwinBar bars = new();
    public Label level = new() { Spot = Spot.All, TypeSize = Style.Tiny, Weight = TypeWeight.Bold, Color = Style.Text };

    /// <summary>A number has been shown.</summary>
    public bool takenDamage;

    /// <summary>For an enemy of a height and a girth. The result goes below the enemy's object.</summary>
    public static SceneObject Build(float height, float radius)
    {
        var around = TargetRing.Build(radius);
        var ui = new UnitUI { targetRing = around.Get<TargetRing>()! };
        ui.panel = new SceneObject("bars", new Element { Size = new(172, 28), Flow = new Row { Gap = 4 } }) { IsActive = false }.With(
            new SceneObject("level", new Panel { Size = new(40, 28), Corner = 14, Color = Style.Ground.WithAlpha(0.9f) })
                .With(new SceneObject("number", ui.level)),
            ui.bars.Build(new(128, 18)));
        return new SceneObject("display").With(around,
            new SceneObject("over", new Element { Order = BelowHeroes, IsTouchable = false }, new WorldAnchor { Offset = new(0, height, 0) }, ui)
                .With(ui.panel));
    }

    public void Initialise()
    {
        StopRoutines();
        unit ??= GetAbove<EnemyUnit>()!;
        Unfollow(unit);
        unit.E_AddHP += OnHeal;
        unit.E_TakeDamage += OnHit;
        unit.E_Targetted += targetRing.Show;
        (Object.IsActive, panel.IsActive, takenDamage) = (true, false, false);
        bars.Begin(unit);
        level.Text = unit.levelData.ToString();
        targetRing.Clear();
    }

    public void CleanUp()
    {
        if (unit is not null) Unfollow(unit);
        targetRing.Show(false);
        panel.IsActive = Object.IsActive = false;
    }

    void Unfollow(EnemyUnit unit)
    {
        unit.E_AddHP -= OnHeal;
        unit.E_TakeDamage -= OnHit;
        unit.E_Targetted -= targetRing.Show;
    }

    void OnHit(Damage damage)
    {
        panel.IsActive = unit!.CurrentHp != unit.InitialHp;
        bars.Hit(unit);
        takenDamage |= TwinBar.ShowNumber(unit, damage);
    }

    void OnHeal(float amount) => bars.Heal(unit!);
}
