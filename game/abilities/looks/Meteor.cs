/*
 * Builds templates for falling rocks. Make shapes the model once, and the template's function puts
 * it into each new object, with a Plunge, a trail and smoke. Plunge takes the place where the
 * object is put as the point of landing, starts from there plus "from", and creates "landing" on
 * arrival.
 */
using static Corvane.Engine.Shapes;

/// <summary>Burning rocks from the sky. They come from the far side of the picture, so that one sees them coming.</summary>
static class Meteor
{
    /// <summary>
    /// Has to stay above rock, whose initializer reads it.
    /// </summary>
    public static readonly Color Fire = Color.Hex("#FF7A33");

    static readonly Surface rock = new(Color.Hex("#7A3A3E")) { Glow = Fire.Times(0.25f), Rim = Color.Hex("#FFD24A"), Outline = Color.Hex("#3A1A14"),
        OutlineWidth = 0.06f };

    public static Template Make(string name, float size, Vector3 from, float seconds, Template? landing = null)
    {
        var model = new Model("Meteor") { Rock(7, size * 2, size * 2, size * 2).In(rock),
            Enumerable.Range(0, 5).Select(i => Rock(i, size, size * 0.8f, size).At(MathF.Sin(i * 1.9f) * size * 0.6f, MathF.Cos(i * 2.3f) * size * 0.6f,
            MathF.Sin(i * 3.1f) * size * 0.6f).In(Paint.OrangeLight)) };
        // Linear replaces the InQuad of Plunge, so the speed is even. The spin sits on a child,
        // apart from the parent that Plunge moves.
        return new(name, () => new SceneObject(name, new Plunge(from, seconds) { ease = Ease.Linear, landing = landing },
            new Trail { Width = size * 2.8f, Seconds = seconds * 0.35f, Color = Fire.WithAlpha(0.9f), End = Color.Hex("#FFD24A").WithAlpha(0),
                IsLight = false },
            new Particles(
                new Emitter { Rate = 110, Life = (0.2f, 0.45f), From = EmitFrom.Ball, Radius = size * 0.7f, Size = (size, size * 2), Sizes = [1, 0.8f, 0],
                    Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-200, 200),
                    Colors = [Color.Hex("#FFF3C4").Times(1.3f), Fire.Times(1.2f), Color.Hex("#5A6078").WithAlpha(0.4f)] }))
            .With(new SceneObject("Rock", new Figure(model), new AutoMove { endValue = new(360, 200, 0), duration = 0.7f, numberOfLoops = 9 })));
    }
}
