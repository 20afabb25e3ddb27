using static Corvane.Engine.Shapes;

/// <summary>The hero of a screen, on a plate of its own, large and live. In a narrow place it stands farther away.</summary>
static class HeroStage
{
    const float Distance = 16.8f;

    /// <summary>Below this part of the height, the plate would leave the picture at its sides, and so would the gun of a hero that cheers.</summary>
    const float NarrowestShape = 0.8f;

    static readonly Model plate = new("Plate")
    {
        Cylinder(2.15f, 0.3f, sides: 40).At(0, -0.34f, 0).In(Paint.Frame),
        Ring(2.05f, 0.1f, 0.93f, 40).At(0, -0.02f, 0).In(new Surface(Corvane.UI.Style.Accent) { Glow = Corvane.UI.Style.Accent.Times(0.7f) }),
    };

    /// <param name="light">What shines behind a hero that has won something.</param>
    public static SceneObject Build(Element room, CharacterUI hero, Corvane.UI.Beams? light = null) =>
        new SceneObject("stage", room).With(light is null ? [] : [light.Build()])
            .With(new SceneObject("hero", new ModelBox { Spot = Spot.All }, new Corvane.UI.StageCamera(Distance, middle: 2.45f, pitch: 7, NarrowestShape)).With(
            hero.Object.At(default, 16), new SceneObject("plate", new Figure(plate))));
}
