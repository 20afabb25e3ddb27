using Corvane.UI;

/// <summary>Frames the button that the arrow keys have come to.</summary>
public sealed class ChosenFrame : Component
{
    const float Margin = 7, Width = 5;

    readonly Panel frame = new() { Spot = Spot.TopLeft, Color = Color.Clear, Border = Color.White, BorderWidth = Width, Corner = Style.Corner + Margin,
        TakesTouch = false, IsHidden = true };

    public static SceneObject Build()
    {
        var made = new ChosenFrame();
        return new SceneObject("chosen", made.frame, made);
    }

    protected override void OnLateFrame()
    {
        var chosen = App.Touches.Keys.Chosen;
        frame.IsHidden = chosen is null;
        if (chosen is null) return;
        var area = chosen.CanvasArea.Shrink(-Margin);
        (frame.Position, frame.Size) = (area.Start, area.Size);
    }
}
