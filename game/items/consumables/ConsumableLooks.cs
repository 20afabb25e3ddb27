/*
 * Builds the models, ground glows and take-up effects of the consumables as static fields.
 * Outlines become meshes, meshes and basic shapes become painted models, and Glow and Used wrap
 * particles in templates whose factories build the scene objects. Static fields are set from top
 * to bottom, so colours and meshes have to stay above the models and templates that take them.
 */
using static Corvane.Engine.Shapes;

/// <summary>
/// What consumables look like, around them and on the hero that takes them. Each has a colour and a shape of its own, since they are told apart while running.
/// </summary>
static class ConsumableLooks
{
    /// <summary>
    /// Glows and effects take their colours from here, but three models repeat the hex value:
    /// Shield the blue, Chevrons the yellow, Watch the mint. Change both places, or a model and its
    /// glow no longer match.
    /// </summary>
    static readonly Color green = Color.Hex("#4CE0A0"), blue = Color.Hex("#3FA9FF"), violet = Color.Hex("#B46BFF"), cyan = Color.Hex("#00FFFD"),
        red = Color.Hex("#FF4D5E"), yellow = Color.Hex("#FFC64A"), mint = Color.Hex("#8CF5C8");

    /// <summary>
    /// The outline runs clockwise from the tip. The notch lies 0.35 under the tip (0.5 to 0.15) and
    /// each end is 0.35 high (0 to -0.35), so the arms are evenly thick.
    /// </summary>
    static readonly Mesh chevron = Meshes.Slab(0.06f, (0, 0.5f), (0.5f, 0), (0.5f, -0.35f), (0, 0.15f), (-0.5f, -0.35f), (-0.5f, 0));
    static readonly Mesh shield = Meshes.Slab(0.06f, (0, 0.6f), (0.5f, 0.44f), (0.5f, -0.06f), (0.3f, -0.42f), (0, -0.64f), (-0.3f, -0.42f), (-0.5f, -0.06f),
        (-0.5f, 0.44f));

    /// <summary>
    /// The green bars are 0.7 deep and the shell 0.6, so green stands out by 0.05 on either face
    /// instead of vanishing inside the shell.
    /// </summary>
    public static readonly Model Health = new("Health") { Box(0.6f, 1.7f, 0.6f, 0.2f).In(Paint.Shell), Box(1.7f, 0.6f, 0.6f, 0.2f).In(Paint.Shell),
        Box(0.3f, 1.3f, 0.7f, 0.2f).In(Paint.GreenLight), Box(1.3f, 0.3f, 0.7f, 0.2f).In(Paint.GreenLight) };
    public static readonly Model Shield = new("Shield")
        { Of(shield, 0.4f, 1.8f, 1.8f).Turned(0, 90, 0).In(Paint.Shell), Of(shield, 0.54f, 1.3f, 1.3f).Turned(0, 90, 0).In(Paint.Light("#3FA9FF")) };
    public static readonly Model Charge = new("Charge")
        { Sphere(0.6f, 12).In(Paint.VioletLight), Ring(0.96f, 0.2f, 0.84f, 18).Turned(24, 0, 16).In(Paint.Shell),
        Ring(0.96f, 0.2f, 0.84f, 18).Turned(-64, 0, 30).In(Paint.Shell) };
    /// <summary>
    /// Two four-sided cones, each 0.9 high and moved by half of that, meet base to base at the
    /// middle; the lower one is turned over to point down.
    /// </summary>
    public static readonly Model Mote = new("Mote") { Cone(0.5f, 0.9f, 4).At(0, 0.45f, 0).In(Paint.CyanLight),
        Cone(0.5f, 0.9f, 4).At(0, -0.45f, 0).Turned(180, 0, 0).In(Paint.CyanLight), Ring(0.86f, 0.12f, 0.86f, 16).In(Paint.Shell) };
    public static readonly Model Bolt = new("Bolt") { Of(ItemShapes.Bolt, 0.5f, 2, 2).Turned(0, 90, 0).In(Paint.RedLight),
        Ring(1, 0.16f, 0.86f, 18).Turned(90, 0, 0).In(Paint.Shell) };
    public static readonly Model Chevrons = new("Chevrons") { Of(chevron, 0.5f, 1.5f, 1.6f).At(0, 0.4f, 0).Turned(0, 90, 0).In(Paint.Light("#FFC64A")),
        Of(chevron, 0.5f, 1.5f, 1.6f).At(0, -0.4f, 0).Turned(0, 90, 0).In(Paint.Light("#FFC64A")) };

    /// <summary>Its hands stand where nobody expects them.</summary>
    public static readonly Model Watch = new("Watch") { Cylinder(0.95f, 0.36f, 0.94f, sides: 16).Turned(0, 0, 90).In(Paint.Shell),
        Cylinder(0.74f, 0.42f, sides: 16).Turned(0, 0, 90).In(Paint.Light("#8CF5C8")),
        Box(0.5f, 0.7f, 0.14f, 0.2f).At(0, 0.24f, 0).In(Paint.Dark), Box(0.5f, 0.14f, 0.5f, 0.2f).At(0, -0.02f, 0.2f).In(Paint.Dark),
        Cylinder(0.16f, 0.4f, sides: 8).At(0, 1.1f, 0).In(Paint.Shell) };

    /// <summary>
    /// Glow's pools live 1.4 seconds and come twice a second, so two or three overlap, and the
    /// light holds although each fades in and out. The burst of one shows it at once.
    /// </summary>
    static readonly Template watchGlow = Glow("Watch Glow", mint), hurried = Used("Hurried", () => Effects.Rise(SpriteShape.Ring, mint));
    static readonly Template healthGlow = Glow("Health Glow", green), shieldGlow = Glow("Shield Glow", blue), chargeGlow = Glow("Charge Glow", violet);
    static readonly Template moteGlow = Glow("Mote Glow", cyan), boltGlow = Glow("Bolt Glow", red), chevronGlow = Glow("Chevron Glow", yellow);

    static readonly Template healed = Used("Healed", () => Effects.Heal()), shielded = Used("Shielded", () => Effects.Rise(SpriteShape.Ring, blue)),
        charged = Used("Charged", () => Effects.Rise(SpriteShape.Star, violet));
    /// <summary>
    /// These three and the charge share the rising star, so colour alone tells them apart.
    /// </summary>
    static readonly Template learned = Used("Learned", () => Effects.Rise(SpriteShape.Star, cyan)),
        strengthened = Used("Strengthened", () => Effects.Rise(SpriteShape.Star, red)),
            quickened = Used("Quickened", () => Effects.Rise(SpriteShape.Star, yellow));

    /// <summary>A pool of light on the ground and motes that rise out of it, without the pillar of real loot.</summary>
    static Template Glow(string name, Color color) => new(name, () => new SceneObject(name, new Particles(
        new Emitter { Burst = 1, Rate = 2, Life = 1.4f, Middle = new(0, 0.12f, 0), Size = 5.4f, IsFlat = true,
            Colors = [color.WithAlpha(0), color.WithAlpha(0.45f), color.WithAlpha(0)], IsLocal = true },
        new Emitter { Burst = 1, Rate = 1, Life = 1.2f, Middle = new(0, 0.14f, 0), Size = 4.4f, Sizes = [0.3f, 0.85f, 1], Shape = SpriteShape.Ring,
            IsFlat = true,
            Colors = [color.WithAlpha(0), color.Times(1.2f), color.WithAlpha(0)], IsLocal = true },
        new Emitter { Rate = 5, Life = (0.7f, 1.2f), From = EmitFrom.Disc, Radius = 1.3f, Speed = (2, 4), Size = (0.3f, 0.6f), Sizes = [0.3f, 1, 0.9f, 0],
            Shape = SpriteShape.Star, Turned = (0, 90), Colors = [Color.White.Times(1.3f), color.Times(1.3f)] })));

    /// <summary>
    /// ShowOnHero keeps no hold of what it creates, so the effect has to end by itself, hence
    /// AndEnd.
    /// </summary>
    static Template Used(string name, Func<Particles> effect) => new(name, () => new SceneObject(name, effect().AndEnd()));
}
