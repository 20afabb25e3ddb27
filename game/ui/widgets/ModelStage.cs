namespace Corvane.UI;

/// <summary>Shows any model in the interface, large and whole, wherever its own origin may be.</summary>
public static class ModelStage
{
    const float FieldOfView = 20, Fill = 0.86f;

    /// <summary>Puts something that was built, and is in no scene yet, into a box of its own. Gives the object that it turns about.</summary>
    public static SceneObject Show(SceneObject parent, SceneObject built)
    {
        var (least, most) = ModelImage.Measure(built);
        var half = (most - least) / 2;
        built.Place.LocalPosition -= least + half;
        // Wide enough for any side of it.
        var reach = new Vector2(half.X, half.Z).Length();
        var view = new View { FieldOfView = FieldOfView }.Towards(default, reach + MathF.Max(half.Y, reach) / Fill / MathF.Tan(FieldOfView * MathF.PI / 360), 180, 8);
        var middle = new SceneObject("middle").With(built);
        middle.SetLayerBelow(WorldLayers.UI);
        new SceneObject("model", new ModelBox { Spot = Spot.All, View = view }).With(middle).SetParent(parent, keepWorldPlace: false);
        return middle;
    }
}
