namespace Corvane.Engine;

/// <summary>
/// Shows the models below its object, live: a hero that turns, a prize that opens. They are part of the interface and not of the world, whatever their layer.
/// </summary>
public sealed class ModelBox : Element
{
    readonly ModelImage image;
    readonly View shot = new();

    public ModelBox() => image = new ModelImage(Gather) { IsLive = true, View = shot };

    /// <summary>The camera, seen from the box's object. A figure that stands there turned to yaw 0 looks into it.</summary>
    public View View { get; init; } = new View { FieldOfView = 24 }.Towards(new Vector3(0, 2.6f, 0), 14.5f, 180, 8);

    public Color Color { get; set => Repaint(ref field, value); } = Color.White;

    internal Visuals Visuals { get; } = new();

    protected internal override void Paint(Painter painter, Rect area)
    {
        shot.ScreenSize = area.Size * painter.Scale;
        image.Paint(painter, area, Color);
    }

    void Gather(DrawList list)
    {
        (shot.Position, shot.Rotation, shot.FieldOfView) = (View.Position + Place.Position, View.Rotation, View.FieldOfView);
        (shot.Near, shot.Far) = (View.Near, View.Far);
        Visuals.Gather(list, shot);
    }
}
