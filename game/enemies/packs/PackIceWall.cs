namespace Corvane;

/// <summary>Walls of ice shut off the ways for a while.</summary>
public sealed class PackIceWall : SpawnerPackAbility
{
    /// <summary>Nobody is walled in.</summary>
    const float Room = 6;

    public Template iceObject = PackHazards.IceWall;
    public SoundData? startSFX;

    protected override void Spawn(List<Vector3> points)
    {
        var hero = HeroManager.localHero!.Place.Position;
        foreach (var point in points)
        {
            if (Vector3.Distance(point, hero) < Room) continue;
            iceObject.Create(point, Turn.Yaw(RandomHelper.GetInRange(0, 360)));
            startSFX?.PlaySound(point);
        }
    }
}
