namespace Corvane.UI;

/// <summary>Shows any model in the interface, large and whole, wherever its own origin may be and whatever the shape of its frame.</summary>
public sealed class ModelStage : Component
{
    const float FieldOfView = 20, Fill = 0.88f;

    readonly ModelBox box = new() { Spot = Spot.All, View = new View { FieldOfView = FieldOfView } };

    /// <summary>From the middle up, and to any side, since the model may turn.</summary>
    readonly float height, width;

    Vector2 size;

    ModelStage(float height, float width) => (this.height, this.width) = (height, width);

    /// <summary>Puts something that was built, and is in no scene yet, into a box of its own. Gives the object that it turns about.</summary>
    public static SceneObject Show(SceneObject parent, SceneObject built)
    {
        var (least, most) = ModelImage.Measure(built);
        var half = (most - least) / 2;
        built.Place.LocalPosition -= least + half;
        var middle = new SceneObject("middle").With(built);
        middle.SetLayerBelow(WorldLayers.UI);
        var stage = new ModelStage(half.Y, new Vector2(half.X, half.Z).Length());
        new SceneObject("model", stage.box, stage).With(middle).SetParent(parent, keepWorldPlace: false);
        return middle;
    }

    /// <summary>Turns what stands on a stage to a side and back again, over and over, about where it looks best.</summary>
    public static void Sway(SceneObject shown, float bestSide, float degrees, float seconds)
    {
        shown.Place.LocalRotation *= Turn.Yaw(bestSide - degrees);
        shown.Place.LocalTurnTo(shown.Place.LocalRotation * Turn.Yaw(2 * degrees), seconds).Ease(Ease.InOutSine).RealTime().BackAndForth();
    }

    protected override void OnEnabled() => Frame();
    protected override void OnFrame() => Frame();

    void Frame()
    {
        if (size == box.ActualSize) return;
        size = box.ActualSize;
        var distance = width + MathF.Max(height, width * size.Y / MathF.Max(1, size.X)) / Fill / MathF.Tan(FieldOfView * MathF.PI / 360);
        box.View.Towards(default, distance, 180, 8);
    }
}
