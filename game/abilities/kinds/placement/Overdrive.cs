/*
 * Puts down a gun whose shooting is done by its TurretAbility, not by this class. The template
 * holds what is the same for every gun; Begin then gives the placed one its owner, rate and damage
 * and lifts it out of the ground. Lasts adds what items change to the duration.
 */
using static Corvane.Engine.Shapes;

/// <summary>A gun that rises, looks for enemies by itself, and fires as the hero would.</summary>
public sealed class Overdrive : PlacingAbility
{
    const float Height = 5;

    static readonly Model gun = new("Gun")
    {
        Box(1.9f, 1.3f, 2.4f, 0.2f, 0.86f).In(Paint.Shell),
        Box(2.1f, 0.3f, 1.4f, 0.3f).At(0, 0.3f, -0.2f).In(Paint.Blue),
        Sphere(0.42f).At(0, 0.2f, 1.2f).In(Paint.CyanLight),
        Barrel(1.1f), Barrel(-1.1f),
    };

    static readonly Model lift =
        new("Lift") { Cylinder(0.9f, 0.4f, 0.5f).At(0, -1, 0).In(Paint.Steel), Cone(0.55f, 1).At(0, -1.7f, 0).Turned(180, 0, 0).In(Paint.CyanLight) };

    /// <summary>
    /// The two muzzles have to stay the first children of the head, as firePositionList takes them
    /// by index. They sit at the barrels' x of 1.1 and -1.1, and at 2.4 just ahead of the tips,
    /// which end at 2.3.
    /// </summary>
    static readonly Template turret = new("Overdrive Turret", () =>
    {
        var head = new SceneObject("Gun", new Figure(gun))
            .With(new SceneObject("Muzzle").At(new(1.1f, 0, 2.4f)), new SceneObject("Muzzle").At(new(-1.1f, 0, 2.4f)));
        var shooter = new TurretAbility { IsActive = true, gunTransform = head.Place, firePositionList = [head.Children[0].Place, head.Children[1].Place],
            projectile = App.Definitions.Find<ProjectileData>("rifle_shot")! };
        var turret = new SceneObject("Overdrive", shooter, new Figure(lift)).With(head);
        turret.Place.LocalScale = new Vector3(1.5f);
        return turret;
    });

    public static readonly Template Template = Make("Overdrive", () => new Overdrive { turrentObject = turret, targetRadius = 3, Duration = 15 });

    /// <summary>Shots a second, and what items make of them and of its time.</summary>
    public float defaulAttackSpeed = 2, attributeAttackSpeedMultiplier = 1, attributeDurationChange;

    protected override float Lasts => Duration + attributeDurationChange;

    /// <summary>
    /// Rate and damage are worked out once, at placing, so a later change to these fields doesn't
    /// reach a gun that already stands. Without items the rate is 1 * 2 = 2 shots a second.
    /// </summary>
    protected override void Begin(SceneObject placed)
    {
        var gun = placed.Get<TurretAbility>()!;
        gun.Initialise(owner);
        gun.AttacksPerSecond = attributeAttackSpeedMultiplier * defaulAttackSpeed;
        gun.DamageMultiplier = data.damageMultiplier * AttributeDamageMultiplier;
        placed.Place.MoveBy(new(0, Height, 0), 0.2f).Ease(Ease.OutBack);
    }

    static Part[] Barrel(float x) =>
        [Cylinder(0.26f, 2.4f, sides: 8).At(x, 0, 1).Turned(90, 0, 0).In(Paint.Steel), Cylinder(0.34f, 0.4f, sides: 8).At(x, 0, 2.1f).Turned(90, 0, 0)
            .In(Paint.CyanLight)];
}
