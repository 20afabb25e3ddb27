/*
 * Shows a countdown as a bar and a text. OnFrame compares the timer with what was last drawn and
 * calls Show only when the state or the remaining seconds differ, so labels are not rewritten
 * every frame.
 */
using Corvane.UI;

/// <summary>A bar that fills while a countdown runs, with the seconds that are left.</summary>
public sealed class TimeDelayUI : Component
{
    public enum State { COMPLETE, EMPTY, IN_PROGRESS }

    public TimeDelay? timeDelayRef;
    /// <summary>
    /// Starts as COMPLETE, the enum's default, so the first frame finds another state and draws.
    /// </summary>
    public State current_state;
    public Bar bar = new() { Spot = Spot.All, Margin = 4, Color = Style.Accent, Ground = Style.Ground };
    public Label label = new() { Spot = Spot.All, TypeSize = Style.Small, Weight = TypeWeight.Bold, Outline = Style.Ground.WithAlpha(0.6f) };

    /// <summary>
    /// The seconds last drawn.
    /// </summary>
    int shown = -1;

    public SceneObject Build() =>
        new SceneObject("timer", new Element { Size = new(320, 40) }, this).With(new SceneObject("bar", bar), new SceneObject("text", label));

    public void SetComplete()
    {
        if (current_state != State.COMPLETE) Show(State.COMPLETE, 1, CVLocalization.GetTranslation("Complete"));
    }

    protected override void OnFrame()
    {
        if (timeDelayRef.OrNone() is not { } timer)
        {
            if (current_state != State.EMPTY) Show(State.EMPTY, 0, "");
        }
        else if (current_state != State.IN_PROGRESS || shown != timer.remainingSeconds)
        {
            shown = timer.remainingSeconds;
            // With 4 of 10 seconds left the bar stands at (10 - 4) / 10 = 0.6. A total of zero
            // gives an empty bar instead of a division by zero.
            Show(State.IN_PROGRESS, timer.totalSeconds > 0 ? (timer.totalSeconds - shown) / (float)timer.totalSeconds : 0, $"{shown}s");
        }
    }

    void Show(State state, float fill, string text) => (current_state, bar.Value, label.Text) = (state, fill, text);
}
