namespace Corvane.UI;

/// <summary>
/// Looks at whoever stands in the <see cref="ModelBox"/> beside it. Such frames were made for windows of 16 to 9; a higher window makes them higher and not
/// wider, and whoever grew with the frame would lose its arms. So the camera steps back there, and the feet stay where they are. A frame that is wider than
/// high has room for them.
/// </summary>
/// <param name="distance">From where it looks, in front of the one who stands there.</param>
/// <param name="middle">The height at which it looks.</param>
/// <param name="pitch">So many degrees from above.</param>
/// <param name="narrowest">The part of the height that the frame must be wide for the whole figure; 0 where it may lose its sides.</param>
public sealed class StageCamera(float distance, float middle, float pitch, float narrowest = 0) : Component
{
    const float FieldOfView = 24, WidthToHeight = 16 / 9f;

    static readonly float halfHeight = MathF.Tan(FieldOfView / 2 * MathF.PI / 180);

    Vector2 framed;

    protected override void OnCreated() => Look();

    protected override void OnFrame()
    {
        if (Get<ModelBox>()!.ActualSize != framed) Look();
    }

    void Look()
    {
        var box = Get<ModelBox>()!;
        framed = box.ActualSize;
        var scale = framed.X > framed.Y ? 1 : MathF.Max(1, App.Canvas.Size.Y / App.Canvas.Size.X * WidthToHeight);
        if (framed.X > 0) scale = MathF.Max(scale, narrowest * framed.Y / framed.X);
        box.View.FieldOfView = FieldOfView;
        box.View.Towards(new(0, middle + (scale - 1) * distance * halfHeight, 0), distance * scale, 180, pitch);
    }
}
