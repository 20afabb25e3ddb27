/*
 * Builds the visible shapes of gates and offer stands, without any behaviour: the components that
 * use them add pads and actions themselves. Portal and Door share the model from Gate and the clip
 * whirl, and differ in surfaces and light; Stand has its own model and the clip hover. All three
 * go through Build, which joins model, motion and ground light. Clips find the parts they move by
 * name, so a part renamed in a model must be renamed in its clip too.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What leads on and out of the rooms of a run.</summary>
static class PortalLooks
{
    static readonly Surface veil = new(Color.Hex("#5BE4FF").WithAlpha(0.34f)) { Glow = Color.Hex("#2A8BFF").Times(0.45f), Rim = Color.Clear };
    static readonly Surface goldVeil = new(Color.Hex("#FFD27A").WithAlpha(0.4f)) { Glow = Color.Hex("#FFA62B").Times(0.5f), Rim = Color.Clear };

    /// <summary>
    /// Whirl makes a whole turn and Ring one full sine wave, so both end in the pose they began in.
    /// The three names are those of the nested models in Gate.
    /// </summary>
    static readonly Clip whirl = new(3, pose =>
    {
        pose.Turn("Whirl", 0, -360 * pose.Part, 0);
        pose.Turn("Claws", 0, 120 * pose.Part, 0);
        pose.Shift("Ring", 0, 0.2f * MathF.Sin(MathF.Tau * pose.Part), 0);
    });

    static readonly Clip hover = new(4, pose =>
    {
        pose.Turn("Offer", 0, 360 * pose.Part, 0);
        pose.Shift("Offer", 0, 0.25f * MathF.Sin(MathF.Tau * pose.Part), 0);
    });

    /// <summary>A standing ring of light that faces the player.</summary>
    public static SceneObject Portal() => Build("Portal", Gate("Portal", Paint.Shell, Paint.Teal, Paint.CyanLight, veil), whirl, Color.Hex("#4FD8FF"));

    /// <summary>The same in gold: here the run ends well.</summary>
    public static SceneObject Door() => Build("Door", Gate("Door", Paint.Frame, Paint.Yellow, Paint.OrangeLight, goldVeil), whirl, Color.Hex("#FFC64A"));

    /// <summary>A stand over which the offer turns.</summary>
    public static SceneObject Stand() => Build("Stand", new Model("Stand")
    {
        Cylinder(2.4f, 0.6f, 0.9f, sides: 8).At(0, 0.3f, 0).In(Paint.Frame), Ring(2.2f, 0.3f, 0.8f, 8).At(0, 0.62f, 0).In(Paint.VioletLight),
        Cylinder(1.3f, 1.6f, 0.7f, sides: 8).At(0, 1.3f, 0).In(Paint.Shell), Cylinder(0.9f, 0.2f, sides: 8).At(0, 2.2f, 0).In(Paint.VioletLight),
        new Model("Offer", 0, 4, 0) { Rock(9, 0.9f, 1.2f, 0.9f).In(Paint.VioletLight), Ring(1.6f, 0.14f, 0.9f, 16).In(Paint.Violet) },
    }, hover, Color.Hex("#B46BFF"));

    /// <summary>
    /// The first emitter lays a flat glow on the ground: the burst lights it at once, and at 2 a
    /// second with a life of 1.6 about three overlap, which hides that each fades in from nothing
    /// and out again. The second lets small stars rise from a disc.
    /// </summary>
    static SceneObject Build(string name, Model look, Clip motion, Color light) => new SceneObject(name, new Figure(look), new SceneryMotion(motion)).With(
        new SceneObject("Light", new Particles(
            new Emitter { Burst = 1, Rate = 2, Life = 1.6f, Middle = new(0, 0.14f, 0), Size = 12, IsFlat = true,
                Colors = [light.WithAlpha(0), light.WithAlpha(0.5f), light.WithAlpha(0)], IsLocal = true },
            new Emitter { Rate = 9, Life = (0.8f, 1.6f), From = EmitFrom.Disc, Radius = 3, Speed = (2, 6), Size = (0.3f, 0.7f), Sizes = [0.3f, 1, 0],
                Shape = SpriteShape.Star, Turned = (0, 90), Colors = [Color.White.Times(1.3f), light.Times(1.4f)] })));

    /// <summary>
    /// Ring is tipped by 90 degrees, so what lies flat around its Y axis stands upright, and
    /// turning Whirl or Claws about Y spins them in the plane of the gate. The nine strokes of
    /// Whirl form three layers of three, as i / 3 is a whole-number division: i = 4 is in layer 1,
    /// at 4 * 120 + 40 = 520, that is 160 degrees, 1.7 from the middle and 0.9 long.
    /// </summary>
    static Model Gate(string name, Surface shell, Surface trim, Surface light, Surface veil) => new(name)
    {
        Cylinder(3.4f, 0.4f, 0.94f, sides: 8).At(0, 0.2f, 0).In(Paint.Frame), Ring(3.2f, 0.3f, 0.86f, 8).At(0, 0.36f, 0).In(light),
        Box(5, 1, 1.6f, 0.25f, 0.9f).At(0, 0.8f, 0).In(shell),
        new Model("Ring", new(0, 4.6f, 0), new(90, 0, 0))
        {
            Ring(3.7f, 1.1f, 0.84f, 22).In(shell), Ring(3.1f, 1.3f, 0.93f, 22).In(light), Cylinder(3, 0.1f, soft: 0, sides: 22).In(veil),
            new Model("Claws") { Enumerable.Range(0, 4)
                .Select(i => Box(1, 1.4f, 1.1f, 0.2f).At(Turn.Direction(i * 90).X * 3.5f, 0, Turn.Direction(i * 90).Z * 3.5f).Turned(0, i * 90, 0).In(trim)) },
            new Model("Whirl") { Enumerable.Range(0, 9)
                .Select(i => Box(0.16f, 0.16f, 1.2f - i / 3 * 0.3f, 0.2f)
                .At(Turn.Direction(i * 120 + i / 3 * 40).X * (0.9f + i / 3 * 0.8f), 0, Turn.Direction(i * 120 + i / 3 * 40).Z * (0.9f + i / 3 * 0.8f))
                .Turned(0, i * 120 + i / 3 * 40 + 62, 0).In(light)) },
        },
    };
}
