using Corvane.UI;

/// <summary>For development: what the stick is doing, and what the hero makes of it.</summary>
public sealed class DebugDisplay : Component
{
    public Label? displayText;
    public string displayString = "";

    public static SceneObject Build()
    {
        var label = Lines();
        return new SceneObject("controls", label, new DebugDisplay { displayText = label });
    }

    /// <summary>A text of several lines that is as high as it needs to be.</summary>
    internal static Label Lines() => new() { TypeSize = Style.Tiny, Color = Style.Quiet, Across = Align.Start, Wraps = true, FitsHeight = true };

    protected override void OnFrame()
    {
        if (Controls.instance.OrNone() is not { } controls) return;
        displayString = FormattableString.Invariant($"""
            speed: {controls.speed}
            previousAngle: {(int)controls.previousAngle}
            changeInAngle: {(int)controls.changeInAngle}
            currenDMag: {controls.currentDir.Length()}
            Speed Multiplier: {controls.SpeedMultiplier}
            heldDown: {controls.held_down}
            startpos: {controls.startPos}
            CurrentDirection: {controls.currentDir}
            valid Input: {controls.validInput}
            touchcount: {App.Touches.All.Length}
            VALIDtouchcount: {(controls.held_down ? 1 : 0)}

            """);
        displayText?.Text = displayString;
    }
}
