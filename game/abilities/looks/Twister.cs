/*
 * Builds a whirlwind from two nested layers of rings and a cloud of dust, each turned by its own
 * AutoMove. Layer puts the rings of one layer into a single model, and Ribbon sizes, shifts and
 * tilts each by its index. The layers turn at different speeds, 0.5 and 0.34 seconds a round, and
 * so slide past each other. Build sets no lifetime; whoever calls it has to end the object.
 */
using static Corvane.Engine.Shapes;

/// <summary>A whirlwind: rings that turn over each other, the wider the higher, and what it has torn along.</summary>
static class Twister
{
    const int Rings = 7;

    public static SceneObject Build(float radius, float height, Color color, SpriteShape pieces) =>
        new SceneObject("Twister").With(
            Layer(radius, height, new Surface(color.Times(0.8f)) { Glow = color.Times(0.35f), Rim = Color.White }, 0, 0.5f),
            Layer(radius * 0.8f, height * 0.94f, new Surface(Color.Lerp(color, Color.White, 0.5f)) { Glow = color.Times(0.5f) }, 40, 0.34f),
            // What belongs to something that turns goes round with it.
            new SceneObject("Dust", Spin(0.6f), new Particles(
                new Emitter { Rate = 34, Life = (0.7f, 1.1f), From = EmitFrom.Rim, Radius = radius * 0.5f, Speed = (height * 0.6f, height),
                    Direction = new(0, 1, 0),
                    Angle = 14, Size = (radius * 0.16f, radius * 0.34f), Sizes = [0.3f, 1, 0.9f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360),
                    Spin = (-160, 160),
                    IsLocal = true, Colors = [Color.White.WithAlpha(0.9f), color.Times(1.1f), color.Times(0.7f).WithAlpha(0.6f)] },
                new Emitter { Rate = 26, Life = (0.6f, 1), From = EmitFrom.Rim, Radius = radius * 0.75f, Speed = (height * 0.5f, height * 0.9f), Angle = 20,
                    Size = (0.5f, 1.1f), Sizes = [1, 1, 0], Shape = pieces, Turned = (0, 90), Spin = (-300, 300), IsLocal = true,
                    Colors = [Color.White.Times(1.4f), color.Times(1.3f)] },
                new Emitter { Rate = 5, Life = 0.5f, Middle = new(0, 0.14f, 0), Size = radius * 2, Sizes = [1, 0.7f, 0.3f], Shape = SpriteShape.Ring,
                    IsFlat = true,
                    IsLocal = true, Colors = [color.WithAlpha(0), color.Times(1.2f), color.WithAlpha(0)] })));

    static SceneObject Layer(float radius, float height, Surface surface, float turned, float seconds) =>
        new SceneObject("Rings", Spin(seconds), new Figure(new Model("Rings") { Enumerable.Range(0, Rings).Select(i => Ribbon(i, radius, height, surface)) })
            { Opacity = 0.55f, CastsShadow = false }).At(default, turned);

    /// <summary>A ring that sits askew, so that one sees it turn.</summary>
    static Part Ribbon(int index, float radius, float height, Surface surface)
    {
        // How far up the ring sits, from 0 to 1: 0.6 / 7 = 0.09 for the lowest, 6.6 / 7 = 0.94 for
        // the highest. With it the radius grows from 0.29 to 0.96 of the full one.
        var part = (index + 0.6f) / Rings;
        // Steps of 130 degrees give the seven rings seven different directions, so none is shifted
        // the same way as another.
        var aside = Turn.Direction(index * 130) * radius * 0.1f;
        // A band is half as high as the distance between two rings, which leaves gaps to see
        // through. The tilts run through 7, 1, -5 and -8, 8, so neighbours never lean alike.
        return Ring(radius * (0.22f + 0.78f * part), height / Rings * 0.5f, 0.8f).At(aside.X, height * part, aside.Z)
            .Turned(7 - index % 3 * 6, 0, index % 2 * 16 - 8).In(surface);
    }

    /// <summary>
    /// Makes a new one for each call, as the layers and the dust each need their own.
    /// </summary>
    static AutoMove Spin(float seconds) => new() { endValue = new(0, 360, 0), duration = seconds, numberOfLoops = 200 };
}
