/*
 * Hides the banner at zero scale on creation and grows it in Show, which
 * SuperManager.SE_SuperReady calls. A delayed action shrinks it after showTime, and OnFrame sets
 * it back to zero as soon as the local hero's super is active.
 */
using Corvane.UI;

/// <summary>Tells in the middle of the screen that the vehicle can be summoned.</summary>
public sealed class SuperReady : Component
{
    public float scaleDuration = 0.2f, showTime = 1;

    public static SceneObject Build()
    {
        var ground = Parts.Panel(52);
        (ground.Spot, ground.Position, ground.Size, ground.FitsWidth) = (Spot.Top with { Pivot = new Vector2(0.5f) }, new(0, 300), new(0, 104), true);
        (ground.Flow, ground.Border, ground.BorderWidth, ground.TakesTouch) = (new Row { Gap = 20, Padding = new Edges(40, 0) }, Style.Warm, 4, false);
        return new SceneObject("SuperReady", ground, new SuperReady()).With(
            new SceneObject("icon", new ImageBox { Image = Icons.Vehicle, Color = Style.Warm, Size = new(68) }),
            Parts.Words("VehicleReady", Style.Heading, Style.Text, TypeWeight.Bold));
    }

    public void Show()
    {
        // Stops a tween still running on the scale, so that a repeated call begins from zero
        // again.
        Place.StopTweens();
        Place.LocalScale = Vector3.Zero;
        Place.ScaleTo(1, scaleDuration).Ease(Ease.OutBack);
        this.PerformActionAfterDelay(() => Place.ScaleTo(0, scaleDuration), showTime);
    }

    protected override void OnCreated()
    {
        Place.LocalScale = Vector3.Zero;
        SuperManager.SE_SuperReady += Show;
    }

    /// <summary>Nobody who has called it already need be told.</summary>
    protected override void OnFrame()
    {
        // The default vector is zero, the same hidden state that OnCreated sets.
        if (Place.LocalScale != default && HeroManager.localHero.OrNone() is { super.IsActive: true }) Place.LocalScale = default;
    }

    /// <summary>
    /// Undoes the subscription of OnCreated; the event would otherwise go on calling Show on a
    /// destroyed component.
    /// </summary>
    protected override void OnDestroyed() => SuperManager.SE_SuperReady -= Show;
}
