/// <summary>What a point of a room can hold beside enemies, and how often it holds anything.</summary>
public sealed class RiftObjectSpawnData : Definition
{
    /// <summary>So many levels above the hero count, and no more.</summary>
    const int MostLevels = 9;

    /// <summary>Templates of a <see cref="RiftObject"/>, and how often each comes.</summary>
    public Dictionary<Template, int> possibleObjects = [];

    /// <summary>In percent.</summary>
    public float chanceOfObject = 50;

    /// <summary>It comes more often where the run is harder than the hero's level asks for.</summary>
    public bool useOperationLevelDifferencePercentage;

    /// <summary>The object stands as in its template, not where the point is.</summary>
    public bool dontSetSpawnedObjectTransform;

    public void TrySpawnItem(Place point)
    {
        if (GetChance() < RandomHelper.GetInRange(0, 100) || possibleObjects.Count == 0) return;
        var template = WeightedRandomizer.From(possibleObjects).TakeOne();
        if (dontSetSpawnedObjectTransform) template.Create(point.Object);
        else template.Create(point.Position, point.Rotation, point.Object);
    }

    internal float GetChance()
    {
        if (!useOperationLevelDifferencePercentage || LootManager.Instance.OrNone() is not { } loot || RiftManager.Instance.OrNone() is not { } run)
            return chanceOfObject;
        var levels = run.currentRiftLevel - OperationManager.OperationFromPlayerLevel(HeroManager.Instance.GetClassLevel());
        return chanceOfObject * (1 + loot.ResourceDropPercentageIncreaseInPercent / 100f * Math.Clamp(levels, 0, MostLevels));
    }
}
