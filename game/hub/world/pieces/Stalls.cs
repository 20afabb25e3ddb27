/*
 * Builds the vendors' booths as templates that are made once, when the class is first used. Stall
 * puts the common body together with the vendor's colour, light, sign and goods and hands it to
 * Piece.Square, which adds the motion, the collider and the obstacle to each object made from it.
 * The goods are mere looks from Case, Cell and Anvil; LayOut gives them their bodies. The clip
 * finds its models by name, so the names in bustle, Stall and Bar must stay alike.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>
/// The booths of the base. All come from one kit; a vendor's own are the colour, the light, the sign and what lies about.
/// Whoever runs one stands before it, at <see cref="Front"/>.
/// </summary>
static class Stalls
{
    /// <summary>How far before a booth its vendor stands.</summary>
    public const float Front = 4.6f;

    /// <summary>
    /// The footprint that blocks the way, centred on the object: it reaches z = 2.7, about where
    /// the counter ends at 2.75. The goods lie beyond it, and the vendor at 4.6 beyond them.
    /// </summary>
    const float Width = 8.6f, Depth = 5.4f;

    /// <summary>The fan turns, the sign floats, and the screen counts something.</summary>
    static readonly Clip bustle = new(6, pose =>
    {
        // Each wave runs a whole number of times per loop, and the fan makes six full turns, so
        // the end of the loop meets its beginning without a jump.
        var round = MathF.Tau * pose.Part;
        pose.Turn("Fan", 0, 360 * 6 * pose.Part, 0);
        pose.Shift("Sign", 0, 0.18f * MathF.Sin(round * 2), 0);
        // The bars stretch between 0.1 and 1 of their height, never to zero or below. A bar is 2
        // high with its foot at 1.9, so at full stretch it ends at 3.9, still on the screen, which
        // goes up to 4.35.
        pose.Stretch("Bar 1", 1, 0.55f + 0.45f * MathF.Sin(round * 3), 1);
        pose.Stretch("Bar 2", 1, 0.6f + 0.4f * MathF.Sin(round * 5 + 1), 1);
        pose.Stretch("Bar 3", 1, 0.55f + 0.4f * MathF.Sin(round * 4 + 3), 1);
    });

    /// <summary>
    /// Has to stand above the templates, as does bustle: static fields are set from top to bottom,
    /// and a template would otherwise take the unset value.
    /// </summary>
    static readonly Surface gold = Paint.Light("#FFC64A");

    public static readonly Template Stash = Stall("Stash Booth", Paint.Blue, Paint.CyanLight, Signs.Chest, Case(-3, Paint.Blue), Case(3.1f, Paint.Teal));
    public static readonly Template Upgrades = Stall("Upgrade Booth", Paint.Orange, Paint.OrangeLight, Signs.Arrows, Anvil(3), Case(-3.1f, Paint.Orange));
    public static readonly Template Crafting = Stall("Crafting Booth", Paint.Teal, Paint.GreenLight, Signs.Gear, Anvil(-3), Cell(3, Paint.GreenLight));
    public static readonly Template Training = Stall("Training Booth", Paint.Red, Paint.RedLight, Signs.Target, Cell(-3, Paint.RedLight), Case(3, Paint.Red));
    public static readonly Template Energy = Stall("Energy Booth", Paint.Yellow, gold, Signs.Bolt, Cell(-3.1f, gold), Cell(-2.1f, gold), Cell(3, gold));
    public static readonly Template LootBots = Stall("Loot Bot Booth", Paint.Green, Paint.GreenLight, Signs.Robot, Case(-3, Paint.Green),
        Cell(3, Paint.GreenLight));
    public static readonly Template Merchant = Stall("Merchant Booth", Paint.Violet, gold, Signs.Coin, Case(-3, Paint.Yellow), Case(3.1f, Paint.Violet));
    public static readonly Template Pets = Stall("Pet Booth", Paint.Lined("#FF7FB4"), Paint.Light("#FF7FC8"), Signs.Paw, Cell(3, Paint.VioletLight),
        Case(-3, Paint.Lined("#FF7FB4")));
    public static readonly Template Sales = Stall("Sales Booth", Paint.Lined("#2BB3FF"), Paint.VioletLight, Signs.Gem, Case(3, Paint.Violet),
        Case(-3.1f, Paint.Blue));
    public static readonly Template Quests = Stall("Quest Booth", Paint.Steel, gold, Signs.Mark, Cell(-3, gold), Case(3, Paint.Steel));

    /// <summary>
    /// The colour goes to the walls, the counter and every other strip of the awning (i = -2, 0 and
    /// 2), the light to whatever glows. The sign is built lying flat; its pitch of 50 degrees lifts
    /// the edge at -z, so that it faces forward and up. The body rises above 8, so Piece caps its
    /// collider there.
    /// </summary>
    static Template Stall(string name, Surface color, Surface light, Part[] sign, params Part[][] goods) => Piece.Square(name, Width, Depth, new Model(name)
    {
        Box(9.6f, 0.14f, 9.4f, 0.3f).At(0, 0.1f, 1.5f).In(Paint.Steel),
        Box(8.8f, 0.12f, 0.24f).At(0, 0.16f, 5.8f).In(light),
        Box(7.6f, 5.4f, 4, 0.05f).At(0, 2.7f, -0.7f).In(Paint.Shell),
        Box(1.1f, 6.3f, 4.8f, 0.2f, 0.95f).At(-3.8f, 3.1f, -0.7f).In(color),
        Box(1.1f, 6.3f, 4.8f, 0.2f, 0.95f).At(3.8f, 3.1f, -0.7f).In(color),
        Box(0.3f, 4.6f, 0.2f).At(-3.8f, 2.8f, 1.74f).In(light),
        Box(0.3f, 4.6f, 0.2f).At(3.8f, 2.8f, 1.74f).In(light),
        Box(5.8f, 2.7f, 0.3f, 0.1f).At(0, 3, 1.32f).In(Paint.Dark),
        Box(5.6f, 1.3f, 1.2f, 0.1f).At(0, 0.66f, 1.9f).In(Paint.Shade),
        Box(6, 0.26f, 1.6f, 0.2f).At(0, 1.4f, 1.95f).In(color),
        Box(6.2f, 0.5f, 3.6f, 0.2f).At(0, 5.6f, -0.8f).In(Paint.Shade),
        Box(2, 0.7f, 1.5f, 0.2f).At(-1.7f, 6.1f, -1.3f).In(Paint.Steel),
        Box(1.6f, 0.16f, 0.2f).At(-1.7f, 6.2f, -0.5f).In(light),
        Cylinder(0.08f, 3, 0.5f, 0, 6).At(-2.7f, 7, -1.9f).In(Paint.Steel),
        Sphere(0.2f, 8).At(-2.7f, 8.5f, -1.9f).In(Paint.RedLight),
        Enumerable.Range(-2, 5).Select(i => Box(1.32f, 0.2f, 2.5f, 0.1f).At(i * 1.32f, 4.74f, 2.46f).Turned(20, 0, 0).In(i % 2 == 0 ? color : Paint.Shell)),
        goods.SelectMany(parts => parts),
        Ring(0.96f, 0.5f, 0.84f, 12).At(1.8f, 6.05f, -1.2f).In(Paint.Frame),
        new Model("Fan", 1.8f, 6.1f, -1.2f) { Box(1.7f, 0.08f, 0.34f, 0.2f).In(Paint.Steel), Box(0.34f, 0.08f, 1.7f, 0.2f).In(Paint.Steel),
            Cylinder(0.24f, 0.24f, sides: 8).In(color) },
        Bar("Bar 1", -1.2f, light), Bar("Bar 2", 0, color with { Glow = color.Color.Times(0.5f) }), Bar("Bar 3", 1.2f, light),
        new Model("Sign", new(0, 7.9f, 0.9f), new(50, 0, 0))
        {
            Cylinder(1.9f, 0.34f, sides: 20).In(Paint.Frame), Ring(2.05f, 0.4f, 0.9f, 20).In(color),
            sign.Select(part => part with { Position = part.Position + new Vector3(0, 0.24f, 0), Surface = light }),
        },
    }, bustle, fill: LayOut);

    /// <summary>The goods on both sides of the vendor: without them a rider would get stuck between it and its booth.</summary>
    static void LayOut(SceneObject stall)
    {
        // The capsule is 3 high with its middle at 0.5, so it goes from -1 to 2: the lower cap is
        // in the ground and the round top ends at Height. The two bodies leave x from -2 to 2 free
        // for the vendor.
        const float Aside = 3, Ahead = 3.3f, Radius = 1, Height = 2;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            stall.With(new SceneObject("Goods", new CapsuleCollider { Radius = Radius, Height = Height + Radius, Centre = new(0, (Height - Radius) / 2, 0) },
                Obstacle.Round(Radius)).At(new(side * Aside, 0, Ahead)));
    }

    /// <summary>A bar of the screen, which grows from its foot.</summary>
    static Model Bar(string name, float x, Surface light) => new(name, x, 1.9f, 1.5f) { Box(0.7f, 2, 0.1f, 0).At(0, 1, 0).In(light) };

    /// <summary>
    /// Only x is open to the caller, since the depth is fixed to suit LayOut. Its bodies stand at x
    /// = -3 and 3 whatever the goods are, so x should stay near those.
    /// </summary>
    static Part[] Case(float x, Surface color) =>
    [
        Box(1.5f, 1.2f, 1.3f, 0.1f).At(x, 0.7f, 3.2f).In(Paint.Frame), Box(1.56f, 0.5f, 1.36f, 0.1f).At(x, 0.8f, 3.2f).In(color),
        Box(0.4f, 0.3f, 1.46f, 0.2f).At(x, 0.8f, 3.2f).In(Paint.Shell),
    ];

    static Part[] Cell(float x, Surface light) =>
    [
        Cylinder(0.5f, 0.3f, sides: 10).At(x, 0.25f, 3.1f).In(Paint.Frame), Cylinder(0.36f, 1.2f, sides: 10).At(x, 0.9f, 3.1f).In(light),
        Cylinder(0.5f, 0.3f, sides: 10).At(x, 1.6f, 3.1f).In(Paint.Steel),
    ];

    static Part[] Anvil(float x) =>
    [
        Box(1, 0.9f, 0.9f, 0.1f, 0.7f).At(x, 0.5f, 3.2f).In(Paint.Frame), Box(1.7f, 0.5f, 0.9f, 0.2f).At(x, 1.1f, 3.2f).In(Paint.Steel),
        Box(0.5f, 0.12f, 0.5f).At(x, 1.4f, 3.2f).In(Paint.OrangeLight),
    ];
}
