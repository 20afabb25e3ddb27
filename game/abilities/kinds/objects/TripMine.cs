using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>A zone that waits for the first to come too near, and bursts under it.</summary>
public sealed class TripMine : AreaDamage
{
    const float Radius = 3, SecondsToEnd = 30;

    /// <summary>Only enemies have to fear it.</summary>
    static readonly Color light = Style.Accent;

    static readonly Model mine = new("Mine")
    {
        Cylinder(1, 0.5f, 0.7f, sides: 8).At(0, 0.25f, 0).In(Paint.Frame),
        Sphere(0.4f, 8).At(0, 0.56f, 0).In(Paint.CyanLight),
        Enumerable.Range(0, 4).Select(i => Box(0.3f, 0.24f, 0.9f).At(Turn.Direction(i * 90 + 45).X, 0.14f, Turn.Direction(i * 90 + 45).Z)
            .Turned(0, i * 90 + 45, 0).In(Paint.Steel)),
    };

    /// <summary>Of radius 1; it is made as large as the mine says.</summary>
    static readonly Template burst = ZoneTemplates.Blast("Mine Blast", () => Effects.Explosion(1.4f, light), HitCues.Explosion);

    public static readonly Template Template = new("Trip Mine", () =>
    {
        var ring = new SceneObject("Ring", new Marker { Shape = MarkerShape.Ring, Radius = Radius, Color = light.WithAlpha(0.7f) }) { IsActive = false };
        return new SceneObject("Trip Mine",
            new TripMine { damageTarget = DamageTarget.ENEMY, timeoutInSeconds = 0, ringEffect = ring },
            new SphereCollider { Radius = Radius, IsTrigger = true }, new Figure(mine), new SelfDestruct { selfdestruct_in = SecondsToEnd })
        { Layer = WorldLayers.Zones }.With(ring);
    });

    /// <summary>Shown while it is armed.</summary>
    public SceneObject ringEffect = null!;

    public Template explosionFX = burst;

    /// <summary>Of the blast.</summary>
    public float scale = 4;

    public override void OnSetActive()
    {
        base.OnSetActive();
        ringEffect.IsActive = true;
    }

    protected override void OnEntered(IDamageable target)
    {
        explosionFX.Create(Place.Position, scale);
        Object.Destroy();
    }
}
