/// <summary>Shows the way to something that may move, for as long as that is there.</summary>
public sealed class TargetPointerTransform : TargetPointerBase
{
    const float HeroDistance = 6, TurnTime = 0.1f;

    public static readonly Template Template = MakeTemplate("Moving Target Pointer", Color.Hex("#FFC64A").Times(1.2f), () => new TargetPointerTransform());

    public Place? lookAtPoint;

    /// <summary>
    /// Overloads the base method that takes a fixed point. Follow reads the position from this
    /// Place each frame, and LookAtPoint plays no part here.
    /// </summary>
    public void SetLookAtTarget(Place point) => lookAtPoint = point;

    protected override void Follow(Vector3 hero)
    {
        if (lookAtPoint.OrNone() is not { } target) return;
        var way = (target.Position - Place.Position) with { Y = 0 };
        // With a TurnTime of 0.1, a frame of 0.02 s closes a fifth of the angle that is left, and
        // one of 0.1 s or longer closes all of it.
        if (way.LengthSquared() > 1e-6f) Place.Rotation = Quaternion.Slerp(Place.Rotation, Turn.Towards(way), MathF.Min(1, App.Time.Delta / TurnTime));
        GoBeside(hero, target.Position, HeroDistance);
        CheckDistance(hero, target.Position);
    }
}
