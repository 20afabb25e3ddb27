namespace Corvane.UI;

/// <summary>The controls over the world, built from the common parts: the stick for the left thumb, round buttons for the right one. Each shows the key that presses it too.</summary>
public static class ControlParts
{
    const float Radius = 110;

    /// <summary>The stick with the corner of the screen in which it can be taken hold of.</summary>
    public static SceneObject Stick()
    {
        var rest = new Vector2(270, 560);
        var holder = Disc(2.2f * Radius, rest, Style.Panel.WithAlpha(0.4f), Style.Quiet.WithAlpha(0.45f));
        var knob = Disc(0.9f * Radius, rest, Color.Lerp(Style.Quiet, Color.White, 0.35f).WithAlpha(0.85f), Color.White.WithAlpha(0.7f));
        knob.TakesTouch = false;
        var arrow = new Element { Spot = OnCorner, Position = rest, Size = new Vector2(3.6f * Radius), Opacity = 0 };
        return new SceneObject("stick", new Element { Spot = Spot.BottomLeft, Size = new Vector2(1000, 820), TakesTouch = true, IsForFingers = true }, new ThumbstickUI
        {
            holder = holder, thumbstick = knob, directionalImage = arrow, thumbstickMaxMagnitude = Radius, dragOverMaxMag = 20, overMaxSmoothing = 12,
            defaultColSize = new(620, 420), defaultColOffset = new(480, 480), tabletColSize = new(520, 420), tabletColOffset = new(420, 500),
        })
        .With(
            new SceneObject("base", holder, new KeyStick { Reach = Radius }),
            new SceneObject("direction", arrow).With(new SceneObject("arrow", new ImageBox { Image = Icons.Arrow, Color = Style.Accent, Spot = Spot.Top, Size = new Vector2(44) })),
            new SceneObject("knob", knob));
    }

    public static SceneObject Fire() =>
        Button("fire", Icons.Fire, new(-210, -210), 220, new KeyTouch { Key = Key.Space, TakesWorldClicks = true }, new ShootButton(), Style.Accent);

    public static SceneObject Roll() => Button("roll", Icons.Roll, new(-430, -130), 132, new KeyTouch { Key = Key.Shift }, new RollButton());

    /// <summary>A round button in the lower right corner, with what it does.</summary>
    public static SceneObject Button(string name, Icon icon, Vector2 position, float size, KeyTouch key, Component control, Color? color = null)
    {
        var button = Parts.Round(name, icon, Spot.BottomRight, position, size, key, color);
        button.Add(control);
        button.Add(new PushReleaseButton());
        return button;
    }

    static Spot OnCorner => Spot.TopLeft with { Pivot = new Vector2(0.5f) };

    static Panel Disc(float size, Vector2 position, Color color, Color border) => new()
    {
        Spot = OnCorner, Position = position, Size = new Vector2(size), Corner = size / 2, Color = color, Border = border, BorderWidth = 4, IsForFingers = true,
    };
}
