namespace Corvane.Engine;

/// <summary>Keeps the element on its object over a point of the world: a health bar, a name, a notice. It is seen when the camera shows the thing.</summary>
public sealed class WorldAnchor : Component
{
    /// <summary>What the element follows; without it, the object of the world that it was put on.</summary>
    public SceneObject? Target { get; set; }

    public Vector3 Offset { get; set; }

    /// <summary>Keeps the element on the screen, this far from its edge, while the point is outside.</summary>
    public float? Margin { get; set; }

    protected override void OnLateFrame()
    {
        // Below a screen that covers the world nobody sees it move.
        if (!App.Cameras.IsOn) return;
        if (Object.Element is not { } element || (Target ?? Object.Parent).OrNone() is not { } target) return;
        var view = App.Cameras.Main;
        var point = view.ToScreen(target.Place.Position + Offset);
        element.IsOutOfView = point.Z <= 0 || !view.Shows(target.Layer);
        if (element.IsOutOfView) return;
        var at = new Vector2(point.X, point.Y) / view.ScreenSize * App.Canvas.Size;
        if (Margin is { } margin) at = Vector2.Clamp(at, new Vector2(margin), App.Canvas.Size - new Vector2(margin));
        if (element.Parent is { } parent) at = parent.FromPixels(at * App.Canvas.Scale);
        element.Spot = Spot.TopLeft with { Pivot = element.Spot.Pivot };
        element.Position = at;
    }
}
