using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>
/// The bars over an enemy, there from its first wound on, and the ring around it while it is the hero's target.
/// Put it on an enemy with <see cref="Build"/>; the enemy calls <see cref="Initialise"/> and <see cref="CleanUp"/> whenever it comes and goes.
/// </summary>
public sealed class UnitUI : Component
{
    const float TurnTime = 3, RingTime = 0.15f;

    static readonly Surface light = new(Style.Danger) { Glow = Style.Danger.Times(0.8f), Outline = Color.Clear };

    static readonly Model ring = new("Target Ring")
    {
        Ring(1, 0.06f, 0.9f, 32).In(light),
        Enumerable.Range(0, 4).Select(i => Wedge(0.26f, 0.06f, 0.34f).Turned(0, i * 90, 0).At(MathF.Sin(i * MathF.PI / 2) * 0.82f, 0, MathF.Cos(i * MathF.PI / 2) * 0.82f).In(light)),
    };

    public EnemyUnit? unit;
    public Place targetRing = null!;

    /// <summary>Holds the bars.</summary>
    public SceneObject panel = null!;

    public TwinBar bars = new();
    public Label level = new() { Spot = Spot.All, TypeSize = 19, Weight = TypeWeight.Bold, Color = Style.Text };

    /// <summary>A number has been shown.</summary>
    public bool takenDamage;

    float ringSize;

    /// <summary>For an enemy of a height and a girth. The result goes below the enemy's object.</summary>
    public static SceneObject Build(float height, float radius)
    {
        var ui = new UnitUI { ringSize = radius };
        var around = new SceneObject("ring", new Figure(ring) { CastsShadow = false }).At(new Vector3(0, 0.15f, 0));
        ui.targetRing = around.Place;
        ui.panel = new SceneObject("bars", new Element { Size = new(172, 28), Flow = new Row { Gap = 4 } }) { IsActive = false }.With(
            new SceneObject("level", new Panel { Size = new(40, 28), Corner = 14, Color = Style.Ground.WithAlpha(0.9f) }).With(new SceneObject("number", ui.level)),
            ui.bars.Build(new(128, 18)));
        return new SceneObject("display").With(around,
            new SceneObject("over", new Element { Order = -1, IsTouchable = false }, new WorldAnchor { Offset = new(0, height, 0) }, ui).With(ui.panel));
    }

    public void Initialise()
    {
        StopRoutines();
        unit ??= GetAbove<EnemyUnit>()!;
        Unfollow(unit);
        unit.E_AddHP += OnHeal;
        unit.E_TakeDamage += OnHit;
        unit.E_Targetted += OnTarget;
        (Object.IsActive, panel.IsActive, takenDamage) = (true, false, false);
        bars.Begin(unit);
        level.Text = unit.levelData.ToString();
        targetRing.StopTweens();
        targetRing.LocalScale = default;
    }

    public void CleanUp()
    {
        if (unit is not null) Unfollow(unit);
        OnTarget(false);
        panel.IsActive = Object.IsActive = false;
    }

    void Unfollow(EnemyUnit unit)
    {
        unit.E_AddHP -= OnHeal;
        unit.E_TakeDamage -= OnHit;
        unit.E_Targetted -= OnTarget;
    }

    void OnHit(Damage damage)
    {
        panel.IsActive = unit!.CurrentHp != unit.InitialHp;
        bars.Hit(unit);
        takenDamage |= TwinBar.ShowNumber(unit, damage);
    }

    void OnHeal(float amount) => bars.Heal(unit!);

    void OnTarget(bool isTarget)
    {
        targetRing.StopTweens();
        targetRing.ScaleTo(isTarget ? ringSize : 0, RingTime);
        if (isTarget) targetRing.TurnBy(new Vector3(0, 360, 0), TurnTime).Ease(Ease.Linear).Repeat();
    }
}
