/// <summary>What the levels of a run ask for, and what enemies give. Experience lies in the world as orbs of a few worths.</summary>
public sealed class OperationXPLevelData : Definition
{
    /// <summary>The experience with which each level begins, from level 1 on, which begins with none.</summary>
    public Dictionary<int, int> levelThresholds = [];

    public float baseXPMultiplier = 1;

    /// <summary>What an orb of each tier looks like, and what it is worth; the poorest first.</summary>
    public Dictionary<int, Template> tierToPrefab = [];

    public Dictionary<int, int> tierToXPReward = [];

    /// <summary>Whoever is not listed gives what its level says.</summary>
    public Dictionary<EnemyRarity, float> enemyRarityXPMultipliers = [];

    public Curve enemyLevelXPCurve = new(new Vector2(1, 1), new Vector2(60, 1));

    public Dictionary<int, int> LevelThresholds => levelThresholds;
    public float BaseXPMultiplier => baseXPMultiplier;
    public int MaxLevel => levelThresholds.Count;

    /// <summary>For whoever tunes the levels: a curve in steps of a hundred.</summary>
    public void FillDictionary(int maxLevel, float expo, float multiplier, int subtract)
    {
        levelThresholds.Clear();
        for (var level = 1; level <= maxLevel; level++) levelThresholds[level] = (int)(MathF.Pow(expo, level) * multiplier) / 100 * 100 - subtract;
    }

    public float GetXPRarityMultiplier(EnemyUnit unit) => enemyRarityXPMultipliers.GetValueOrDefault(unit.rarity, 1);
    public int TotalXPFromEnemy(EnemyUnit unit) => (int)(enemyLevelXPCurve.ClampedEvaluation(unit.levelData) * baseXPMultiplier * GetXPRarityMultiplier(unit));
    public int TotalXPFromPlayerLevel() => (int)(enemyLevelXPCurve.ClampedEvaluation(HeroManager.Instance.GetClassLevel()) * baseXPMultiplier);

    public void SpawnOperationXP(EnemyUnit unit) => SpawnOperationXP(TotalXPFromEnemy(unit), unit.Place.Position);
    public void SpawnOperationXPFromHeroLevel(float multiplier, Vector3 position) => SpawnOperationXP((int)(TotalXPFromPlayerLevel() * multiplier), position);

    /// <summary>In as few orbs as possible. What is less than the poorest of them is lost.</summary>
    public void SpawnOperationXP(int amount, Vector3 position)
    {
        foreach (var (tier, reward) in tierToXPReward.Reverse())
            for (; amount >= reward; amount -= reward)
            {
                var orb = (BuffXp)PoolManager.Instance.GetPooledObject(tierToPrefab[tier]);
                orb.SetPositionRotation(position, Quaternion.Identity);
                orb.Setup(reward);
                WorldSpawnManager.spawnedPooledObjects.Add(orb);
            }
    }
}
