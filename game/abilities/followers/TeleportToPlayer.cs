/// <summary>Keeps its object near the hero of this device: left too far behind, it comes after it.</summary>
public sealed class TeleportToPlayer : Component
{
    const float DistanceFromEdge = 5;

    /// <summary>Seconds from one look to the next, and how far away is too far.</summary>
    public float distanceCheckFrequency = 1, teleportDistance = 40;

    public float distanceToPlayer, distanceCheckTimer;

    /// <summary>How it gets to where it shall be. Without anything it is there at once.</summary>
    public Action<Vector3>? Jump;

    protected override void OnFrame()
    {
        distanceCheckTimer += App.Time.Delta;
        if (distanceCheckTimer <= distanceCheckFrequency) return;
        distanceCheckTimer = 0;
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        distanceToPlayer = Vector3.Distance(Place.Position, hero.Place.Position);
        if (distanceToPlayer <= teleportDistance) return;
        var point = Controls.GetBestPositionFromEdge(hero.Place.Position, DistanceFromEdge);
        if (Jump is null) Place.Position = point;
        else Jump(point);
    }
}
