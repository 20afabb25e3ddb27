/*
 * Models a wooden bench with some tools and renders it as the backdrop of the crafting view. The
 * model is put together once from simple shapes, and Build turns it into a picture that fills its
 * room, seen through a fixed camera.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>The bench seen from above, on which the blueprints lie.</summary>
static class Workbench
{
    const int Planks = 9;
    /// <summary>
    /// The planks are spaced evenly about the middle, from -9.2 to 9.2. Each is 2 percent narrower
    /// than its step, which leaves a thin gap.
    /// </summary>
    const float PlankDepth = 2.3f;

    static readonly Surface wood = Paint.Lined("#8A5A3C"), otherWood = Paint.Lined("#7C4F35"), grip = Paint.Lined("#FF8A2B"), steel = Paint.Lined("#C3CCE6");

    /// <summary>
    /// The small leftovers are scattered by remainders, so they lie the same each time: number 3
    /// lands at x = 12.6 + 5.1 % 5 = 12.7.
    /// </summary>
    static readonly Model bench = new("Bench")
    {
        Enumerable.Range(0, Planks)
            .Select(i => Box(44, 0.6f, PlankDepth * 0.98f, 0.1f).At(0, -0.3f, (i - (Planks - 1) / 2f) * PlankDepth).In(i % 2 == 0 ? wood : otherWood)),
        // A spanner, a hammer, and what was left over.
        Box(0.5f, 0.24f, 4, 0.3f).At(15.6f, 0.12f, 5.6f).Turned(0, 24, 0).In(steel), Ring(0.8f, 0.3f, 0.5f, 10).At(14.8f, 0.14f, 3.8f).In(steel),
        Ring(0.66f, 0.3f, 0.5f, 10).At(16.4f, 0.14f, 7.4f).In(steel),
        Cylinder(0.28f, 4.6f, sides: 8).At(-14.6f, 0.3f, -6.4f).Turned(0, 64, 90).In(grip), Box(1, 0.9f, 2.4f, 0.2f).At(-12.7f, 0.45f, -7.3f).Turned(0, -26, 0)
            .In(Paint.Frame),
        Enumerable.Range(0, 7).Select(i => Cylinder(0.26f, 0.2f, sides: 6).At(12.6f + i * 1.7f % 5, 0.1f, -6.8f + i * 1.1f % 3)
            .In(i % 2 == 0 ? steel : Paint.Brass)),
        Ring(1.3f, 0.1f, 0.9f, 24).At(17.4f, 0.02f, -2).In(Paint.Lined("#5E3A26")),
    };

    public static SceneObject Build() =>
        new("bench", new ImageBox
            { Spot = Spot.All, Color = new Color(0.72f, 0.72f, 0.8f),
            Image = ModelImage.Of(bench, new View { FieldOfView = 26 }.Towards(default, 40, 180, 89)) });
}
