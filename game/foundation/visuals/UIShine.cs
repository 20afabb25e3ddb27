/// <summary>Plays an animation again and again: a gleam that runs over a button.</summary>
public sealed class UIShine : Component
{
    public required TweenAnimation tween;
    public float delayBetweenAnimations = 1;
    public float timer;

    protected override void OnFrame()
    {
        timer += App.Time.Delta;
        if (timer < delayBetweenAnimations) return;
        timer = 0;
        tween.Restart();
    }
}
