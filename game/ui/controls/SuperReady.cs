using Corvane.UI;

/// <summary>Tells in the middle of the screen that the vehicle can be summoned.</summary>
public sealed class SuperReady : Component
{
    public float scaleDuration = 0.2f, showTime = 1;

    public static SceneObject Build() => new SceneObject("SuperReady",
        new Element { Spot = Spot.Top with { Pivot = new Vector2(0.5f) }, Position = new(0, 330), Size = new(900, 120), Flow = new Row { Gap = 24, Along = Align.Middle } }, new SuperReady())
        .With(
            new SceneObject("icon", new ImageBox { Image = Icons.Vehicle, Color = Style.Warm, Size = new(92) }),
            Parts.Words("VehicleReady", Style.Title, Style.Text, TypeWeight.Bold));

    public void Show()
    {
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

    protected override void OnDestroyed() => SuperManager.SE_SuperReady -= Show;
}
