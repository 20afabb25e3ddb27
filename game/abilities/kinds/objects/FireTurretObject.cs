/// <summary>Comes up when it is put down, and turns its gun for as long as it stands.</summary>
public sealed class FireTurretObject : Component
{
    const float Rise = 5, RiseTime = 0.2f;

    public Place gunTransform = null!;

    protected override void OnStart()
    {
        gunTransform.TurnBy(new(0, 360, 0), 1).Ease(Ease.Linear).Repeat();
        Place.MoveBy(new(0, Rise, 0), RiseTime).Ease(Ease.OutBack);
    }
}
