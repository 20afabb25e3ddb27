namespace Corvane.UI;

/// <summary>The parts that all screens are put together from, in the one look of the game. They are plain objects: change what they return where a screen needs more.</summary>
public static class Parts
{
    /// <summary>An invisible rectangle that holds others.</summary>
    public static SceneObject Frame(string name, Spot spot, Vector2 position, Vector2 size, Flow? flow = null) =>
        new(name, new Element { Spot = spot, Position = position, Size = size, Flow = flow });

    /// <summary>The dark translucent ground of a screen or a part of the display.</summary>
    public static Panel Panel(float corner = Style.WideCorner) => new()
    {
        Color = Color.Lerp(Style.Panel, Style.Line.WithAlpha(Style.Panel.A), 0.22f), LowerColor = Style.Panel, Corner = corner,
        Border = Style.Line.WithAlpha(0.9f), Shadow = Color.Black.WithAlpha(0.35f), ShadowSize = 28, ShadowDrop = 8,
    };

    public static Label Text(string text, float size = Style.Body, Color? color = null, TypeWeight weight = TypeWeight.Medium) =>
        new() { Text = text, TypeSize = size, Color = color ?? Style.Text, Weight = weight, Across = Align.Start, Size = new Vector2(0, size * 1.3f) };

    /// <summary>A button for screens. The main one of a screen carries the accent colour.</summary>
    public static SceneObject Button(string text, Action pressed, bool isMain = false, Icon? icon = null)
    {
        var button = new Button();
        button.Clicked.Bind(pressed);
        var ground = isMain
            ? new Panel { Color = Color.Lerp(Style.Accent, Color.White, 0.25f), LowerColor = Color.Lerp(Style.Accent, Style.Rare, 0.35f), Shadow = Style.Accent.WithAlpha(0.25f) }
            : new Panel { Color = Color.Lerp(Style.Line, Style.Quiet, 0.18f), LowerColor = Style.Line, Border = Style.Quiet.WithAlpha(0.25f) };
        (ground.Corner, ground.Size) = (Style.Corner, new Vector2(320, Style.Tap));
        ground.Flow = new Row { Gap = 12, Padding = new Edges(28, 0), Along = Align.Middle };
        var color = isMain ? Style.Ground : Style.Text;
        var made = new SceneObject(text, ground, button);
        if (icon is not null) made.With(new SceneObject("icon", new ImageBox { Image = icon, Color = color, Size = new Vector2(36) }));
        return made.With(new SceneObject("text", new Label { Text = text, TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = color, FitsWidth = true, Size = new Vector2(0, 40) }));
    }

    /// <summary>A round button of the display over the world, with the key that presses it.</summary>
    public static SceneObject Round(string name, Icon icon, Spot spot, Vector2 position, float size, KeyTouch key, Color? color = null) =>
        new SceneObject(name,
            new Panel
            {
                Spot = spot with { Pivot = new Vector2(0.5f) }, Position = position, Size = new Vector2(size), Corner = size / 2,
                Color = Color.Lerp(Style.Panel, Style.Line, 0.5f).WithAlpha(0.72f), LowerColor = Style.Panel.WithAlpha(0.72f),
                Border = (color ?? Style.Quiet).WithAlpha(0.55f), BorderWidth = 3, Shadow = Color.Black.WithAlpha(0.3f), ShadowSize = 16, ShadowDrop = 4,
            }, key, new Button())
            .With(new SceneObject("icon", new ImageBox { Image = icon, Color = color ?? Style.Text, Size = new Vector2(size * 0.5f) }), KeyCap(key.Key));

    /// <summary>Shows the key of the button that it lies on.</summary>
    public static SceneObject KeyCap(Key key) =>
        new SceneObject("key", new Panel
        {
            Spot = Spot.Bottom with { Pivot = new Vector2(0.5f) }, Size = new Vector2(0, 34), FitsWidth = true, Flow = new Row { Padding = new Edges(11, 0) },
            Color = Style.Ground.WithAlpha(0.92f), Corner = 10, Border = Style.Quiet.WithAlpha(0.5f), TakesTouch = false,
        })
        .With(new SceneObject("name", new Label { Text = NameOf(key), TypeSize = 20, Weight = TypeWeight.Bold, Color = Style.Text, FitsWidth = true, Size = new Vector2(0, 34) }));

    /// <summary>A line to type into.</summary>
    public static SceneObject Field(string hint, Action<string>? submitted = null)
    {
        var field = new TextField { Spot = Spot.All, Size = new Vector2(-48, 0), Hint = hint, HintColor = Style.Quiet.WithAlpha(0.7f), CaretColor = Style.Accent, Color = Style.Text };
        field.Submitted += submitted;
        return new SceneObject("field", new Panel { Color = Style.Ground.WithAlpha(0.75f), Corner = Style.Corner, Border = Style.Line, Size = new Vector2(400, 80) })
            .With(new SceneObject("text", field));
    }

    public static string NameOf(Key key) => key switch
    {
        >= Key.Digit0 and <= Key.Digit9 => ((char)key).ToString(),
        Key.Escape => "Esc",
        _ => key.ToString(),
    };
}
