using static Corvane.Engine.Shapes;

/// <summary>The hero of a screen, on a plate of its own, large and live. In a narrow place it stands farther away.</summary>
sealed class HeroStage : Component
{
    const float Distance = 16.8f;

    /// <summary>Below this part of the height, the plate would leave the picture at its sides.</summary>
    const float NarrowestShape = 0.72f;

    static readonly Model plate = new("Plate")
    {
        Cylinder(2.15f, 0.3f, sides: 40).At(0, -0.34f, 0).In(Paint.Frame),
        Ring(2.05f, 0.1f, 0.93f, 40).At(0, -0.02f, 0).In(new Surface(Corvane.UI.Style.Accent) { Glow = Corvane.UI.Style.Accent.Times(0.7f) }),
    };

    readonly ModelBox box = new() { Spot = Spot.All, View = new View { FieldOfView = 24 } };
    Vector2 size;

    public static SceneObject Build(Element room, CharacterUI hero)
    {
        var stage = new HeroStage();
        return new SceneObject("stage", room).With(new SceneObject("hero", stage.box, stage).With(hero.Object.At(default, 16), new SceneObject("plate", new Figure(plate))));
    }

    protected override void OnEnabled() => Frame();
    protected override void OnFrame() => Frame();

    void Frame()
    {
        if (size == box.ActualSize) return;
        size = box.ActualSize;
        box.View.Towards(new(0, 2.6f, 0), Distance * MathF.Max(1, NarrowestShape * size.Y / MathF.Max(1, size.X)), 180, 7);
    }
}
