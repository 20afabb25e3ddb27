using Corvane.UI;

/// <summary>Frames the button that the arrow keys have come to.</summary>
public sealed class ChosenFrame : Component
{
    const float Margin = 7, Width = 5;

    readonly Panel frame = new() { Spot = Spot.TopLeft, Color = Color.Clear, Border = Color.White, BorderWidth = Width, Corner = Style.Corner + Margin,
        TakesTouch = false, IsHidden = true };

    Element? chosen, key;

    public static SceneObject Build()
    {
        var made = new ChosenFrame();
        return new SceneObject("chosen", made.frame, made);
    }

    protected override void OnLateFrame()
    {
        if (App.Touches.Keys.Chosen != chosen) Follow(App.Touches.Keys.Chosen);
        if (chosen is null) return;
        var area = chosen.CanvasArea.Shrink(-Margin);
        (frame.Position, frame.Size) = (area.Start, area.Size);
    }

    /// <summary>The frame would run through the sign of the button's own key. Enter presses it now.</summary>
    void Follow(Element? next)
    {
        key.OrNone()?.IsHidden = false;
        (chosen, key) = (next, next?.Object.Find("key")?.Get<Element>());
        frame.IsHidden = next is null;
        key?.IsHidden = true;
    }
}
