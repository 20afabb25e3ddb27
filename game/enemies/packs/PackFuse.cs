namespace Corvane;

/// <summary>Something that will burst: it swells on a mark as wide as the blast, blinks, and is gone in it. What the blast does is up to others.</summary>
sealed class PackFuse : Component
{
    public float seconds, radius;

    /// <summary>What is seen of the blast.</summary>
    public required Template blast;

    Figure figure = null!;

    protected override void OnCreated() => figure = Get<Figure>()!;

    protected override void OnEnabled()
    {
        EnemyMark.Show(PackHazards.WideMark, Place.Position, radius, growTime: 0.3f, seconds);
        Place.LocalScale = new(0.3f);
        Place.ScaleTo(1, seconds * 0.8f).Ease(Ease.OutBack);
        this.PerformActionAfterDelay(Burst, seconds);
    }

    /// <summary>Faster and faster.</summary>
    protected override void OnFrame()
    {
        seconds -= App.Time.Delta;
        figure.Flash = Color.White.WithAlpha(seconds % 0.4f < 0.12f || seconds < 0.3f ? 0.7f : 0);
    }

    void Burst()
    {
        blast.Create(Place.Position);
        Object.Destroy();
    }
}
