using Corvane.UI;

/// <summary>One line for something that was used up at once, with the time for which it works.</summary>
public sealed class PickupModule : NotifModule
{
    public Bar slider = new() { Size = new(110, 12), Margin = 2, Color = Style.Accent, Ground = Style.Ground };
    public float duration, timeRemaining;

    public override SceneObject Build() => base.Build().With(new SceneObject("left", slider));

    public void Setup(string name, float duration)
    {
        this.duration = timeRemaining = duration;
        slider.Object.IsActive = duration > 0;
        Show(Icons.Bolt, name, duration);
    }

    protected override void OnFrame()
    {
        if (timeRemaining <= 0) return;
        timeRemaining -= App.Time.Delta;
        slider.Value = timeRemaining / duration;
    }
}
