/// <summary>Shoots up out of the ground, and goes back soon after.</summary>
sealed class Sprout : Component
{
    const float GrowTime = 0.1f, StayTime = 0.6f, ShrinkTime = 0.3f;

    public float Delay { get; init; }
    public float Size { get; init; } = 1;

    protected override void OnEnabled()
    {
        Place.LocalScale = default;
        Place.ScaleTo(Size, GrowTime).Ease(Ease.OutBack).Delay(Delay).Then(() => Place.ScaleTo(0, ShrinkTime).Delay(StayTime));
    }
}
