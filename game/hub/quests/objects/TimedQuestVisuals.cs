/// <summary>A place in the world that waits for quests.</summary>
public sealed class TimedQuestVisuals : Component
{
    const float Width = 8;

    /// <summary>What stands here stands below it, and arrows lead to it.</summary>
    public Place questObjectsSpawnPoint = null!;

    public SceneObject rewardSpawnParticles = AreaLooks.Hidden("Triumph", AreaLooks.Triumph(Width, AreaLooks.Done));
    public Place rewardSpawnPoint = null!;

    /// <summary>Where enemies come from.</summary>
    public List<Place> enemySpawns = [];

    public static SceneObject Build()
    {
        var visuals = new TimedQuestVisuals();
        var (objects, reward) = (new SceneObject("Objects"), new SceneObject("Reward").At(new(0, 0, -4)));
        var spot = new SceneObject("Quest Spot", visuals).With(objects, reward, visuals.rewardSpawnParticles);
        (visuals.questObjectsSpawnPoint, visuals.rewardSpawnPoint) = (objects.Place, reward.Place);
        visuals.enemySpawns = AreaLooks.Gates(spot, (-14, 0), (14, 0), (0, 14), (-10, -10), (10, -10));
        return spot;
    }

    public void SpawnReward(EnemyRarity enemyRarity)
    {
        LootManager.Instance.OrNone()?.RollForDrop(rewardSpawnPoint.Position, enemyRarity, ignoreDropPercentage: true);
        rewardSpawnParticles.IsActive = true;
    }
}
