using _SCRIPTS.Spawning;
using Corvane.Models.Spawning;

/// <summary>Who may come, how many, and how often as a pack.</summary>
public sealed class SpawnData : Definition
{
    public List<Enemies> possibleUnits = [];

    /// <summary>Of the groups that come together each is of the next species, instead of any.</summary>
    public bool mixesSpecies;

    /// <summary>In percent, for each group that may be a pack.</summary>
    public int chanceOfPack = 2;

    public int chanceOfPackLeader = 5;
    public int NormalPackWeight = 70, ElitePackWeight = 25, UltraPackWeight = 5;
    public int groupsAmountMin = 1, groupsAmountMax = 2;

    /// <summary>Over all groups. Fewer enemies than groups are nobody.</summary>
    public int enemiesAmountMin = 4, enemiesAmountMax = 6;

    /// <summary>The most packs that come at once. 0 allows none.</summary>
    public int packSpawnLimit;

    /// <summary>What every pack can do whose species can; without it each pack has one by chance.</summary>
    public EnemyPackAbility overrideAbility;

    public SpawnDetails? SpawnEnemies(IReadOnlyList<Vector3> positions, float radius, SpawnCaller caller, bool canSpawnPacks)
    {
        ValidateSpawnDataAmounts();
        var groups = RandomHelper.GetInRangeMaxInclusive(groupsAmountMin, groupsAmountMax);
        return Spawn(positions, radius, caller, groups, RandomHelper.GetInRangeMaxInclusive(enemiesAmountMin, enemiesAmountMax), canSpawnPacks);
    }

    /// <summary>One group of so many enemies, or one pack.</summary>
    public SpawnDetails? SpawnEnemyGroupWithOverride(IReadOnlyList<Vector3> positions, float radius, SpawnCaller caller, int enemiesToSpawnOverride,
        bool canSpawnPacks)
    {
        ValidateSpawnDataAmounts();
        return Spawn(positions, radius, caller, 1, enemiesToSpawnOverride, canSpawnPacks);
    }

    /// <summary>Raises what is too low for what stands before it.</summary>
    public void ValidateSpawnDataAmounts()
    {
        groupsAmountMax = Math.Max(groupsAmountMax, groupsAmountMin);
        enemiesAmountMin = Math.Max(enemiesAmountMin, groupsAmountMin);
        enemiesAmountMax = Math.Max(enemiesAmountMax, enemiesAmountMin);
    }

    SpawnDetails? Spawn(IReadOnlyList<Vector3> positions, float radius, SpawnCaller caller, int groups, int enemies, bool canSpawnPacks) =>
        UnitManager.Instance.SpawnEnemyGroups(new SpawnArgs
    {
        GroupAmount = groups,
        EnemyAmount = enemies,
        Positions = positions,
        Radius = radius,
        Caller = caller,
        Data = this,
        CanSpawnPacks = canSpawnPacks,
        PackSpawnLimit = packSpawnLimit,
        ChanceOfPackLeader = chanceOfPackLeader,
    });
}
