namespace Corvane.Engine;

/// <summary>Keeps the element on its object over a point of the world: a health bar, a name, a notice. It is seen when the camera shows the thing.</summary>
public sealed class WorldAnchor : Component
{
    /// <summary>What the element follows; without it, the object of the world that it was put on.</summary>
    public SceneObject? Target { get => (field ?? Object.Parent).OrNone(); set; }

    public Vector3 Offset { get; set; }

    /// <summary>Keeps the whole element on the screen, this far from its edge, for as long as the point is there.</summary>
    public float? Margin { get; set; }

    protected override void OnLateFrame()
    {
        // Below a screen that covers the world nobody sees it move.
        if (!App.Cameras.IsOn) return;
        if (Object.Element is not { } element || Target is not { } target) return;
        var view = App.Cameras.Main;
        var point = view.ToScreen(target.Place.Position + Offset);
        element.IsOutOfView = point.Z <= 0 || !view.Shows(target.Layer);
        if (element.IsOutOfView) return;
        var at = new Vector2(point.X, point.Y) / view.ScreenSize * App.Canvas.Size;
        if (Margin is { } margin) at = KeepWhole(element, at, new Vector2(margin));
        if (element.Parent is { } parent) at = parent.FromPixels(at * App.Canvas.Scale);
        element.Spot = Spot.TopLeft with { Pivot = element.Spot.Pivot };
        element.Position = at;
    }

    /// <summary>An element whose point leaves the screen goes with it, from where it was last held.</summary>
    static Vector2 KeepWhole(Element element, Vector2 point, Vector2 margin)
    {
        var (size, onScreen) = (element.CanvasArea.Size, Vector2.Clamp(point, default, App.Canvas.Size));
        var before = element.Spot.Pivot * size;
        return Vector2.Clamp(onScreen - before, margin, Vector2.Max(margin, App.Canvas.Size - size - margin)) + before + point - onScreen;
    }
}
