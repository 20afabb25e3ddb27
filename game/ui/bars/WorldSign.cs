using Corvane.UI;

/// <summary>A line that hangs over a thing in the world. Without words there is none.</summary>
public sealed class WorldSign : Component
{
    const float OpeningTime = 0.15f;

    readonly Label label = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 40) };
    readonly Panel ground = new() { Size = new(0, 60), FitsWidth = true, Corner = 30, Color = Style.Panel.WithAlpha(0.8f), BorderWidth = 3,
        Flow = new Row { Gap = 12, Padding = new(18, 0, 22, 0) }, Order = -1, IsTouchable = false, IsHidden = true };

    public string Text
    {
        get => label.Text;
        set => (label.Text, ground.IsHidden) = (value, value.Length == 0);
    }

    /// <summary>Puts up a line, which stays.</summary>
    public IEnumerator<Wait> Open(string message)
    {
        Text = message;
        Place.LocalScale = Vector3.Zero;
        yield return Wait.For(Place.ScaleTo(1, OpeningTime));
    }

    /// <summary>Puts up a line in place of the one that is there, and takes it away after a while unless that is 0.</summary>
    public IEnumerator<Wait> Show(string message, float duration)
    {
        if (Text.Length > 0) yield return Wait.For(StartRoutine(Close()));
        yield return Wait.For(StartRoutine(Open(message)));
        if (duration == 0) yield break;
        yield return Wait.Seconds(duration);
        yield return Wait.For(StartRoutine(Close()));
    }

    IEnumerator<Wait> Close()
    {
        yield return Wait.For(Place.ScaleTo(0, OpeningTime));
        Text = "";
    }

    /// <summary>Hangs a sign over an object that is being built.</summary>
    public static WorldSign Over(SceneObject thing, float height, Icon icon, Color color)
    {
        var sign = new WorldSign();
        sign.ground.Border = color.WithAlpha(0.8f);
        thing.With(new SceneObject("sign", sign.ground, new WorldAnchor { Offset = new(0, height, 0) }, new ReadableSign(), sign).With(
            new SceneObject("icon", new ImageBox { Image = icon, Size = new(34), Color = color }), new SceneObject("text", sign.label)));
        return sign;
    }
}
