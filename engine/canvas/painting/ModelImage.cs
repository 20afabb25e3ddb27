namespace Corvane.Engine;

/// <summary>A picture of models, taken by a camera of its own: once, or every frame while it is live.</summary>
public sealed class ModelImage(Action<DrawList> draw) : Image
{
    public View View { get; init; } = new() { Position = new Vector3(0, 2, -10) };

    /// <summary>Taken anew for every frame in which it is on the canvas.</summary>
    public bool IsLive { get; init; }

    /// <summary>Rises when a still picture must be taken again.</summary>
    public int Version { get; private set; }

    /// <summary>The size in pixels at which it was last seen.</summary>
    public Vector2 Size { get; private set; }

    public void Draw(DrawList list) => draw(list);

    /// <summary>The models have changed: take the picture again.</summary>
    public void Renew() => Version++;

    internal override void Paint(Painter painter, Rect area, Color color)
    {
        Size = Vector2.Max(Size, painter.ToPixels(area.Size));
        painter.Model(this, area, color);
    }
}
