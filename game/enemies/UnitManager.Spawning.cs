using _SCRIPTS.Spawning;
using Corvane.Models.Spawning;
using Corvane.Units;

// How enemies come into play, and how they leave it without dying.
public sealed partial class UnitManager
{
    const int PackSize = 3;

    static readonly List<Vector3> way = [];

    /// <summary>Brings one enemy into play, unless there are too many. Nobody pays for it, but whoever calls may see to that.</summary>
    public EnemyUnit? TrySpawnUnit(int unitLevel, Enemies id, EnemyRarity rarity, EnemyRank rank, Vector3 position, SpawnCaller caller, float randomRadius)
    {
        if (IsFull) return null;
        var offset = App.Chance.InCircle() * randomRadius;
        var unit = GetUnitFromPool(id);
        unit.SetAggroBehaviour(StartingAggro(caller), savePrevious: true);
        unit.Place.Position = Reachable(position, position + new Vector3(offset.X, 0, offset.Y));
        activeUnits.Add(unit);
        unit.Activate(unitLevel, rarity, rank, caller);
        if (!unit.Place.Position.IsOffScreen(App.Cameras.Main)) unit.data!.SpawnSpawnParticleSystem(unit.Place);
        return unit;
    }

    /// <summary>Makes an enemy that is used only once.</summary>
    public EnemyUnit SpawnOutsideOfPool(Vector3 position, SpawnCaller caller, Enemies id, EnemyRarity rarity, EnemyRank rank)
    {
        var unit = Make(id, position, pooled: false);
        unit.Activate(GetUnitLevel(caller), rarity, rank, caller);
        activeUnits.Add(unit);
        return unit;
    }

    /// <summary>Spreads enemies over groups. The first takes what cannot be divided evenly, and what is left after that is dropped.</summary>
    public SpawnDetails? SpawnEnemyGroups(SpawnArgs args)
    {
        var (groups, enemies) = (args.GroupAmount, args.EnemyAmount);
        if (groups <= 0 || enemies < groups || args.Positions.Count == 0) return null;
        var first = (enemies + groups - 1) / groups;
        var other = groups > 1 ? (enemies - first) / (groups - 1) : 0;
        var details = new SpawnDetails();
        var packs = 0;
        for (var group = 0; group < groups && args.Data.possibleUnits.Count > 0; group++)
        {
            var position = args.SpawnPositionOffScreenOnly ? TryGetRandomOffScreenPosition(args.Positions) : args.Positions[0];
            var id = args.Data.mixesSpecies ? args.Data.possibleUnits[group % args.Data.possibleUnits.Count] : App.Chance.Pick(args.Data.possibleUnits);
            var spawned = SpawnEnemyGroup(id, position, args.Radius, args.Caller, args.Data, group == 0 ? first : other, args.CanSpawnPacks
                && packs < args.PackSpawnLimit, args.ChanceOfPackLeader);
            if (spawned.IsPack) packs++;
            details.Enemies.Add(spawned);
        }
        return details;
    }

    /// <summary>One species at one place: so many basic enemies, or by chance a pack.</summary>
    public EnemySpawnGroup SpawnEnemyGroup(Enemies id, Vector3 position, float radius, SpawnCaller caller, SpawnData data, int enemyAmount,
        bool allowPackRarity, int chanceOfEnemyGroupLeader)
    {
        var rarity = EnemyRarity.Basic;
        if (allowPackRarity && RandomHelper.GetChance(data.chanceOfPack))
            rarity = PackRoll(data.NormalPackWeight, data.ElitePackWeight, data.UltraPackWeight) ?? rarity;
        var units = rarity == EnemyRarity.Basic
            ? SpawnBasicEnemies(id, position, radius, caller, data, enemyAmount)
            : SpawnPackEnemies(id, rarity, position, radius, caller, data, PackSize, RandomHelper.GetChance(chanceOfEnemyGroupLeader));
        return new EnemySpawnGroup { Rarity = units.Count > 0 ? rarity : EnemyRarity.None, Units = units };
    }

    public static EnemyRarity? PackRoll(int chanceOfPack, int chanceOfElitePack, int chanceOfUltraPack) =>
        WeightedRandomizer.From(new Dictionary<EnemyRarity, int>
    {
        [EnemyRarity.Pack] = chanceOfPack,
        [EnemyRarity.ElitePack] = chanceOfElitePack,
        [EnemyRarity.UltraPack] = chanceOfUltraPack,
    }).TakeOne();

    public List<EnemyUnit> SpawnPackEnemies(Enemies id, EnemyRarity packRarity, Vector3 position, float radius, SpawnCaller caller, SpawnData data,
        int enemyAmount, bool hasLeader)
    {
        var members = new List<EnemyUnit>();
        for (var i = 0; i < enemyAmount; i++)
        {
            var rank = hasLeader && i == 0 ? EnemyRank.Leader : EnemyRank.Minion;
            if (TrySpawnUnit(GetUnitLevel(caller), id, packRarity, rank, position, caller, radius) is { } member) members.Add(member);
        }
        if (members.Count == 0) return members;
        var pack = new EnemyPack();
        pack.Initialize(members, data.overrideAbility);
        pack.PackWiped += HandlePackWiped;
        activePacks.Add(pack);
        return members;
    }

    public List<EnemyUnit> SpawnBasicEnemies(Enemies id, Vector3 position, float radius, SpawnCaller caller, SpawnData data, int enemyAmount)
    {
        var units = new List<EnemyUnit>();
        for (; enemyAmount > 0; enemyAmount--)
        {
            if (TrySpawnUnit(GetUnitLevel(caller), id, EnemyRarity.Basic, EnemyRank.Minion, position, caller, radius) is not { } unit) continue;
            unit.E_UnitDied += FireUnitDiedEvents;
            units.Add(unit);
        }
        return units;
    }

    /// <summary>Any of the points that the player does not see, or else the one farthest from the hero.</summary>
    public Vector3 TryGetRandomOffScreenPosition(IReadOnlyList<Vector3> positions)
    {
        var camera = App.Cameras.Main;
        var unseen = positions.Where(position => position.IsOffScreen(camera)).ToArray();
        if (unseen.Length > 0) return App.Chance.Pick(unseen);
        return HeroManager.localHero.OrNone() is { } hero ? positions.MaxBy(position => Vector3.DistanceSquared(position, hero.Place.Position)) : positions[0];
    }

    /// <summary>The ability that a pack is told to have, if its species can have it, or one by chance.</summary>
    public PackAbility? CreatePackAbility(EnemyPack pack, EnemyPackAbility overrideAbility)
    {
        if (pack.PackParticipants is not [{ data: { } species }, ..]) return null;
        var id = overrideAbility == EnemyPackAbility.NONE ? species.GetRandomPackAbility() : overrideAbility;
        if (!species.HasPackAbility(id) || !packAbilityDictionary.TryGetValue(id, out var template)) return null;
        var ability = template.Create<PackAbility>(Place.Position, Quaternion.Identity);
        ability.Activate(pack);
        return ability;
    }

    /// <summary>Takes an enemy out of play, with its whole pack if it has one.</summary>
    public void DespawnEnemy(EnemyUnit? unit)
    {
        if (unit is not { isActive: true }) return;
        if (unit.rarity is not (EnemyRarity.Pack or EnemyRarity.ElitePack or EnemyRarity.UltraPack)) Despawn(unit);
        else if (activePacks.Find(pack => pack.Holds(unit)) is { } pack)
        {
            EndPack(pack);
            foreach (var member in pack.PackParticipants)
                if (pack.Holds(member)) Despawn(member);
        }
    }

    public void DespawnEnemies(IEnumerable<EnemyUnit?> units)
    {
        foreach (var unit in units) DespawnEnemy(unit);
    }

    public void DespawnAllEnemies() => DespawnEnemies(activeUnits.ToArray());

    /// <summary>Empties the field without anybody hearing of it.</summary>
    public void CleanAllActiveUnits()
    {
        foreach (var pack in activePacks.ToArray()) EndPack(pack);
        foreach (var unit in activeUnits.ToArray())
        {
            unit.E_UnitDied -= FireUnitDiedEvents;
            unit.Clean();
        }
        activeUnits.Clear();
    }

    /// <summary>Every enemy takes as much as it has left. A death may kill others meanwhile.</summary>
    public void KillAllEnemies()
    {
        foreach (var unit in activeUnits.ToArray().Reverse())
            if (unit.isActive && unit.CurrentHp > 0) unit.TakeDamage(new Damage(unit.CurrentHp, DamageTarget.ENEMY));
    }

    /// <summary>The species of a table that a player of this level may be sent after.</summary>
    public List<KeyValuePair<Enemies, EnemyData>> GetPossibleEnemies(SpawnData data) => GetPossibleEnemies(data, HeroManager.Instance.GetClassLevel());

    /// <summary>The same for the level of the run, if there is one, without those that were met often enough.</summary>
    public List<KeyValuePair<Enemies, EnemyData>> GetPossibleEnemies(SpawnData data, IReadOnlyDictionary<Enemies, int> records)
    {
        var level = RiftManager.Instance.OrNone() is { riftInProgress: true } run ? run.currentRiftLevel : HeroManager.Instance.GetClassLevel();
        return GetPossibleEnemies(data, level).FindAll(entry => IsUnderSpawnLimit(entry.Key, records));
    }

    public bool IsUnderSpawnLimit(Enemies id, IReadOnlyDictionary<Enemies, int> records) =>
        !spawnLimits.TryGetValue(id, out var limit) || !records.TryGetValue(id, out var met) || met < limit;

    List<KeyValuePair<Enemies, EnemyData>> GetPossibleEnemies(SpawnData data, int level) =>
        [.. enemyUnits.Where(entry => data.possibleUnits.Contains(entry.Key) && entry.Value.spawnLevel <= level)];

    static EnemyUnit.AggroType StartingAggro(SpawnCaller caller) =>
        caller is SpawnCaller.worldWaveSpawner or SpawnCaller.riftWaveSpawner or SpawnCaller.arenaWaveSpawner
        ? EnemyUnit.AggroType.AlwaysAggro : EnemyUnit.AggroType.Default;

    /// <summary>The point itself, or as near to it as one can walk from the group's place. Nobody is to stand behind a wall.</summary>
    static Vector3 Reachable(Vector3 from, Vector3 point) => App.Ground.FindPath(from, point, way) == PathKind.None || way.Count == 0 ? point : way[^1];

    void Despawn(EnemyUnit unit)
    {
        unit.E_UnitDied -= FireUnitDiedEvents;
        unit.SetUnitDespawned();
    }

    void EndPack(EnemyPack pack)
    {
        pack.PackWiped -= HandlePackWiped;
        activePacks.Remove(pack);
        pack.Dissolve();
    }
}
