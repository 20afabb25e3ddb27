namespace Corvane;

/// <summary>The base of abilities that fill the ground around the hero with something, wave after wave, for as long as the pack is near.</summary>
public abstract class SpawnerPackAbility : PackAbility
{
    /// <summary>Nothing stands on water or in the air, though it may hang over the edge a little.</summary>
    const float Shore = 2;

    /// <summary>Seconds since the last wave. The first one comes at once.</summary>
    public float spawnTimer;

    public int spawnQuantity = 5;

    /// <summary>Around the hero.</summary>
    public int range = 30;

    public float timeBetweenSpawns = 7;

    /// <summary>The pack must be nearer to the hero than this.</summary>
    public float rangeFromPlayer = 50;

    public float minDistanceBetweenPositions = 12;

    protected abstract void Spawn(List<Vector3> points);

    protected override void OnCreated() => spawnTimer = timeBetweenSpawns;

    /// <summary>On real time: slow motion slows no wave. While the game stands still there is none, and none comes into the base.</summary>
    protected override void OnFrame()
    {
        if (HeroManager.localHero.OrNone() is not { IsDead: false } hero || App.Time.Scale <= 0
            || AreaManager.CurrentLocation == AreaManager.PlayerLocation.Base) return;
        spawnTimer += App.Time.RealDelta;
        if (spawnTimer <= timeBetweenSpawns) return;
        spawnTimer = 0;
        if (Vector3.Distance(pack.GetFirstPosition(), hero.Place.Position) >= rangeFromPlayer) return;
        var points = TransformUtility.GetPositions(hero.Place.Position, spawnQuantity, range, minDistanceBetweenPositions);
        points.RemoveAll(static point => !App.Ground.TryNearest(point, out _, within: Shore));
        Spawn(points);
    }
}
