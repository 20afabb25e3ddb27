/*
 * Builds the turrets: two that follow a hero, and the vendor that PurchasableTurret sells. The
 * private Build hands the head and its muzzles to FollowerLooks.Build, which lets the head turn
 * and bob, then adds legs that stand still. A Turret also gets the component that brings it after
 * its hero. Muzzles are given in the space of the head and must be kept in step with the barrels
 * drawn in the model.
 */
using static Corvane.Engine.Shapes;
using static Corvane.Suit;
using static FollowerLooks;

/// <summary>The turrets. They cannot run, and do not see why they should.</summary>
static class TurretLooks
{
    /// <summary>
    /// How high the head and the gun stand above the ground; the legs are drawn from the ground up
    /// to meet them.
    /// </summary>
    const float Height = 2.7f;

    static readonly Surface moss = Paint.Lined("#4CC46A");
    static readonly Surface cap = Paint.Lined("#F0405A");

    /// <summary>
    /// Turret.Move makes it twice in a jump: where the turret shrinks away, and where it grows
    /// again.
    /// </summary>
    public static readonly Template Dust = new("Turret Dust", () => new SceneObject("Dust", Effects.SmokePuff(2.6f, Color.White.WithAlpha(0.9f)).AndEnd()));

    /// <summary>A toadstool with a gun below its hat.</summary>
    static readonly Model toadstool = new("Toadstool")
    {
        new Model("Body")
        {
            // Six spots stand 60 degrees apart on a circle of 1.24 about the hat, by turns 0.3 and
            // 0.4 in size. The muzzle at z 2.1 lies just ahead of the gun's light at 1.92.
            new Model("Shell")
            {
                Cylinder(0.9f, 1.4f, 0.86f, 0.3f, 10).In(Paint.Paper),
                Dome(1.9f, 1.3f, 14).At(0, 0.6f, 0).In(cap),
                Cylinder(1.8f, 0.2f, 0.7f, sides: 14).At(0, 0.54f, 0).Turned(180, 0, 0).In(Paint.Paper),
                Enumerable.Range(0, 6).Select(i => Sphere(0.3f + i % 2 * 0.1f, 8).At(Turn.Direction(i * 60).X * 1.24f, 1.4f, Turn.Direction(i * 60).Z * 1.24f)
                    .In(Paint.Paper)),
                Sphere(0.4f, 8).At(0, 1.86f, 0).In(Paint.Paper),
                Cylinder(0.28f, 1.2f, sides: 8).At(0, -0.3f, 1.3f).Turned(90, 0, 0).In(Paint.Steel), Cylinder(0.2f, 0.1f, sides: 8).At(0, -0.3f, 1.92f)
                    .Turned(90, 0, 0).In(Paint.GreenLight),
                Eyes(0.42f, 0.2f, 0.78f, 0.3f),
            },
        },
    };

    /// <summary>Two barrels, a short temper, and jowls.</summary>
    static readonly Model bulldog = new("Bulldog")
    {
        new Model("Body")
        {
            // Barrel, ear and tooth are described for one side and doubled by Both. The muzzles
            // are not: the template lists them at x 0.74 and -0.74.
            new Model("Shell")
            {
                Box(2.5f, 1.7f, 2.1f, 0.3f, 0.86f).In(Paint.Blue),
                Box(2.7f, 0.7f, 1, 0.3f).At(0, -0.5f, 0.9f).In(Paint.Shell),
                Both(
                    Cylinder(0.34f, 1.9f, sides: 10).At(0.74f, -0.3f, 1.9f).Turned(90, 0, 0).In(Paint.Steel), Ring(0.42f, 0.4f, 0.7f, 10).At(0.74f, -0.3f, 2.7f)
                        .Turned(90, 0, 0).In(Paint.Orange),
                    Cone(0.4f, 0.8f, 4).At(0.9f, 1.1f, -0.2f).Turned(-10, 0, -24).In(Paint.Blue), Cone(0.18f, 0.4f, 4).At(0.5f, -0.1f, 1.4f).In(Paint.Paper)),
                Box(0.6f, 0.34f, 0.3f, 0.3f).At(0, 0, 1.4f).In(Paint.Dark),
                Eyes(0.56f, 0.5f, 1, 0.3f),
            },
        },
    };

    /// <summary>A box that takes coins, and its work seriously.</summary>
    static readonly Model vendor = new("Vendor")
    {
        new Model("Body")
        {
            // Its muzzles are in BuildVendor, at z 2.4, a little ahead of the barrel lights at
            // 2.16.
            new Model("Shell")
            {
                Cylinder(1.3f, 1.9f, 0.94f, 0.2f, 8).In(Paint.Gold),
                Cylinder(1.36f, 0.3f, sides: 8).At(0, 0.88f, 0).In(Paint.Frame),
                Box(0.16f, 0.1f, 0.8f, 0).At(0, 1.05f, 0).In(Paint.Dark),
                Both(Cylinder(0.2f, 1.3f, sides: 8).At(0.5f, -0.4f, 1.5f).Turned(90, 0, 0).In(Paint.Steel),
                    Cylinder(0.14f, 0.1f, sides: 8).At(0.5f, -0.4f, 2.16f).Turned(90, 0, 0).In(Paint.OrangeLight)),
                Eyes(0.46f, 0.24f, 1.06f, 0.3f),
            },
        },
    };

    /// <summary>
    /// Three legs at 60, 180 and 300 degrees, the feet further out (1.1) than the struts (0.86).
    /// They are a figure of their own without an Animator, so the head's bobbing and kicks do not
    /// reach them.
    /// </summary>
    static readonly Model legs = new("Legs")
    {
        Cylinder(0.8f, 0.5f, 0.8f, sides: 8).At(0, 1.5f, 0).In(Paint.Frame),
        Enumerable.Range(0, 3).SelectMany(i => new[]
        {
            Capsule(0.22f, 1.7f).At(Turn.Direction(i * 120 + 60).X * 0.86f, 0.9f, Turn.Direction(i * 120 + 60).Z * 0.86f).Turned(0, i * 120 + 60, 0)
                .In(Paint.Steel),
            Cylinder(0.5f, 0.3f, 0.7f, sides: 8).At(Turn.Direction(i * 120 + 60).X * 1.1f, 0.15f, Turn.Direction(i * 120 + 60).Z * 1.1f).In(moss),
        }),
    };

    /// <summary>
    /// A lone muzzle is spelled new Vector3, since a bare new(...) would be taken for the whole
    /// span of muzzles.
    /// </summary>
    public static readonly Template Toadstool =
        new("Toadstool Turret", () => Build("Toadstool Turret", Gun(2.4f, 0.35f, 30), toadstool, new Vector3(0, -0.3f, 2.1f)));
    public static readonly Template Bulldog =
        new("Bulldog Turret", () => Build("Bulldog Turret", Gun(1.2f, 0.9f, 40), bulldog, new(0.74f, -0.3f, 3), new(-0.74f, -0.3f, 3)));

    /// <summary>
    /// PurchasableTurret is a shooter but no Turret, so it gets no TeleportToPlayer and stays at
    /// its pad.
    /// </summary>
    public static SceneObject BuildVendor(PurchasableTurret turret) =>
        Build("Purchasable Turret", turret, vendor, new(0.5f, -0.4f, 2.4f), new(-0.5f, -0.4f, 2.4f));

    /// <summary>
    /// Called inside the templates' factories, so that spawned turrets do not share one component.
    /// TurretData.Spawn fills in data afterwards.
    /// </summary>
    static Turret Gun(float shotsPerSecond, float damage, int range) =>
        new() { IsActive = true, AttacksPerSecond = shotsPerSecond, DamageMultiplier = damage, targetRange = range };

    static SceneObject Build(string name, ProjectileShooter gun, Model head, params ReadOnlySpan<Vector3> muzzles)
    {
        // With a drag of 0 FollowerBody skips Fly, which divides by drag, and the head only turns
        // where it stands.
        var turret = FollowerLooks.Build(name, gun, "turret_shot", head, new(0, Height, 0), drag: 0, muzzles).With(new SceneObject("Legs", new Figure(legs)));
        if (gun is Turret) turret.Add(new TeleportToPlayer());
        return turret;
    }
}
