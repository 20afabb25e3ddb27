/*
 * Stuns the enemies that the aim has picked, waits for half of the stun, and then puts running
 * chickens in the place of those that do not survive the second step. Strike only starts the Hex
 * routine. Hex goes twice over one array of units, taken before its first wait, so both passes
 * deal with the same enemies in the same order. Stun and Change each handle a single enemy. A unit
 * can go away between the passes, so IsOn is asked anew in each.
 */
using static Corvane.Engine.Shapes;

/// <summary>Stuns the enemies under its mark; then the weak ones among them go on as chickens.</summary>
public sealed class ChickenHex : TargetSelectAbility
{
    /// <summary>Below this part of its health an enemy is weak.</summary>
    const float Weak = 0.3f;

    public static readonly Template Template =
        Make("Chicken Hex", () => new ChickenHex { networkSync = false, targetRadius = 8, initialSFX = Sound("ability_aim"),
        releaseSFX = Sound("hex"), animationData = AbilityMoves.Call });

    static readonly Color magic = Color.Hex("#B46BFF");

    static readonly Model hen = new("Hen")
    {
        Sphere(0.9f).At(0, 1, 0).In(Paint.Shell),
        Box(1, 0.7f, 0.5f, 0.3f, 0.6f).At(0, 1.6f, -0.8f).Turned(-40, 0, 0).In(Paint.Shell),
        Sphere(0.5f).At(0, 2, 0.6f).In(Paint.Shell),
        Box(0.14f, 0.4f, 0.5f, 0.3f).At(0, 2.56f, 0.56f).In(Paint.Red),
        Cone(0.2f, 0.5f, 6).At(0, 1.96f, 1.2f).Turned(90, 0, 0).In(Paint.Orange),
        Sphere(0.1f, 6).At(0.3f, 2.14f, 0.94f).In(Paint.Dark), Sphere(0.1f, 6).At(-0.3f, 2.14f, 0.94f).In(Paint.Dark),
        Box(0.3f, 0.7f, 1, 0.3f).At(0.86f, 1.1f, -0.1f).Turned(0, 0, 16).In(Paint.Shade), Box(0.3f, 0.7f, 1, 0.3f).At(-0.86f, 1.1f, -0.1f).Turned(0, 0, -16)
            .In(Paint.Shade),
        Cylinder(0.08f, 0.5f, sides: 6).At(0.3f, 0.2f, 0).In(Paint.Orange), Cylinder(0.08f, 0.5f, sides: 6).At(-0.3f, 0.2f, 0).In(Paint.Orange),
    };

    static readonly Template feathers = new("Feathers", () => new SceneObject("Feathers", Effects.SmokePuff(2.4f, Color.White).AndEnd()));
    static readonly Template chicken = new("Hex Chicken", () => new SceneObject("Chicken", new Figure(hen), new RunAway(),
        new Chicken { destroyParticleSystem = feathers, destroySFX = Sound("chicken") }, new SelfDestruct { selfdestruct_in = 2.5f }));
    static readonly Template stars = new("Hex Stun", () => new SceneObject("Stun", Effects.ImpactSparks(magic, 1.3f).AndEnd()));
    static readonly Template change = ZoneTemplates.Blast("Hex Change", () => ZoneTemplates.Burst(4, magic, SpriteShape.Star), ZoneCues.ElectricBlast);

    public Template stunFX = stars, chickenChangeFX = change, chickenPrefab = chicken;
    public SoundData? sfx = Sound("chicken"), stunSfx;

    protected override void Strike(Vector3 aim, int count) => StartRoutine(Hex());

    IEnumerator<Wait> Hex()
    {
        // A slot without a unit stays in the array as null; the pattern tests in both loops pass
        // over it.
        var enemies = Array.ConvertAll(inRangeEnemies, EnemyOf);
        for (var i = 0; i < enemies.Length; i++)
        {
            // The first Quantity slots share one frame and each later slot waits for a frame of
            // its own, empty or not: with a Quantity of 3, slots 0 to 2 go at once and slot 3 a
            // frame later.
            if (i >= Quantity) yield return Wait.NextFrame;
            if (enemies[i] is { IsOn: true } enemy) Stun(enemy);
        }
        // Half of the stun has to be left for the second pass, because an EnemyUnit is changed
        // only while it still has STUNNED.
        yield return Wait.Seconds(data.statusDuration / 2);
        for (var i = 0; i < enemies.Length; i++)
        {
            if (i >= Quantity) yield return Wait.NextFrame;
            if (enemies[i] is not { IsOn: true } unit) continue;
            // Only the opponent's own device knows whether the opponent is stunned, and nobody makes a chicken of a player.
            if (unit is not EnemyUnit enemy) unit.TakeDamage(RollHit());
            else if (enemy.HasStatus(UnitStatus.STUNNED)) Change(enemy);
        }
    }

    void Stun(Unit enemy)
    {
        enemy.SetStatus(new StatusDamage(UnitStatus.STUNNED, data.statusDuration, 0, DamageTarget.ALL));
        stunSfx?.PlaySound(enemy.Place.Position);
        stunFX.Create(enemy.Place.Position + Vector3.UnitY);
    }

    /// <summary>The weak are gone at once; the others take a hit, and whoever does not survive it is a chicken too.</summary>
    void Change(EnemyUnit enemy)
    {
        // Read before the damage, so that the chicken and its effects appear where the enemy stood
        // when it was hit.
        var point = enemy.Place.Position;
        if (enemy.currentHPPercentage < Weak)
        {
            // This has to be set before the deadly hit, since the death may be played as soon as
            // the damage is taken.
            enemy.ignoreDeathAnimation = true;
            enemy.TakeDamage(new Damage(enemy.CurrentHp, damageTarget));
        }
        else enemy.TakeDamage(RollHit());
        // The health that is left decides, not the branch taken: a unit at 0.25 is hit for all its
        // health and normally passes, while one at 0.8 that survives its roll leaves here as it
        // is.
        if (enemy.CurrentHp > 0) return;
        chickenPrefab.Create(point with { Y = 0 }, Turn.Yaw(App.Chance.Between(0, 360)));
        chickenChangeFX.Create(point with { Y = 0 });
        sfx?.PlaySound(point);
    }
}
