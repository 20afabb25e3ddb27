using Corvane.Models.Playfab;
using static Rarity;

/// <summary>
/// Decides what drops, and puts it into the world. Its weights are those of the server's random tables and its chances those of the title data.
/// It takes them once: what moves the chances during play has to outlast a second login.
/// </summary>
public sealed partial class LootManager : Singleton<LootManager>
{
    /// <summary>Levels apart from which a run is no harder, and no easier.</summary>
    const int MostLevelSteps = 9;

    static readonly (EnemyRarity Enemy, string Table)[] enemyTables =
    [
        (EnemyRarity.Basic, "basic_enemy_loot"), (EnemyRarity.Pack, "pack_enemy_loot"), (EnemyRarity.ElitePack, "elite_pack_enemy_loot"),
        (EnemyRarity.UltraPack, "ultra_pack_enemy_loot"), (EnemyRarity.Special, "special_enemy_loot"),
    ];

    readonly Dictionary<EnemyRarity, DropEvaluator> enemyEvaluators = [];
    readonly Dictionary<RarityKey, RandomResultTable> itemListings = [];
    readonly Dictionary<RarityKey, DropEvaluator> lootBotEvaluators = [];
    readonly Dictionary<RarityKey, List<RollRarity>> lootBotPercentages = [];

    /// <summary>What runs can give, the common ones and those of the ultra rift.</summary>
    public readonly RiftDropEvaluator _regularRiftEvaluator = new(), _ultraRiftEvaluator = new();

    /// <summary>The factor on chances outside of a run.</summary>
    public float WorldDropRateModifierFraction = 0.5f;

    /// <summary>
    /// How much a chance rises, in percent of itself, with each level by which the run is ahead of the hero's class; and how much it falls when it is behind.
    /// </summary>
    public int DropPercentageIncreaseInPercent => 5;

    public int DropPercentageDecreaseInPercent => 10;

    /// <summary>The same for the places of crafting materials.</summary>
    public int ResourceDropPercentageIncreaseInPercent => 2;

    public int ResourceDropPercentageDecreaseInPercent => 10;

    /// <summary>Takes over what the check-in has read, if it has not done so before.</summary>
    public void Initialise()
    {
        if (enemyEvaluators.Count == 0 && PlayfabManager.LootTables is { } tables) SetDropTables(tables);
    }

    /// <summary>Builds everything from the tables and chances as they are now. A table that is missing lets nothing drop.</summary>
    public void SetDropTables(RandomResultTables tables)
    {
        foreach (var (enemy, table) in enemyTables) enemyEvaluators[enemy] = ReadWeights(Find(table), "_items");
        SetChances();
        foreach (var rarity in DataStore.RolledRarities)
        {
            itemListings[rarity] = Find($"{rarity}_items");
            lootBotEvaluators[rarity] = ReadWeights(Find($"{rarity}_bot_table"), "_items_bot");
            lootBotPercentages[rarity] = lootBotEvaluators[rarity].GetRarityList();
        }
        _regularRiftEvaluator.GenerateRollables(Find("regular_rift_table").Nodes);
        _ultraRiftEvaluator.GenerateRollables(Find("ultra_rift_table").Nodes);

        RandomResultTable Find(string id) => tables.Tables.GetValueOrDefault(id) ?? new RandomResultTable(id, []);
    }

    /// <summary>Takes over the chances of the title data, which may come later than the tables.</summary>
    public void SetChances()
    {
        foreach (var (enemy, table) in enemyEvaluators) table.DropPercentage = ChanceOf(enemy);
    }

    /// <summary>Rolls whether an enemy leaves something, and what. Gives back the pickup, or nothing.</summary>
    public SceneObject? RollForDrop(Vector3 origin, EnemyRarity rarity, bool ignoreDropPercentage)
    {
        if (GetDropTable(rarity) is not { } table) return null;
        var evaluator = new DropEvaluator(table);
        evaluator.DropPercentageModifier += GetDropPercentageModifier(evaluator);
        if (!ignoreDropPercentage && GetRelativeLootShouldDropPercentage(evaluator) < App.Chance.Part() * 100) return null;
        return PerformPercentageRoll(GetRarityList(evaluator)) is { } rolled && GetResultTableListing(rolled.rarity) is { } listing
            && PerformPercentageRoll(GetItemRolls(listing)) is { } kind && DataStore.GetItemsOfRarityAndType(kind.itemType, kind.rarity) is { Count: > 0 } items
                ? App.Chance.Pick(items).SpawnItem(origin) : null;
    }

    public DropEvaluator? GetDropTable(EnemyRarity rarity) => enemyEvaluators.GetValueOrDefault(rarity);

    public static List<RollRarity> GetRarityList(DropEvaluator evaluator) => evaluator.GetRarityList();

    /// <summary>Draws one entry, each as often as its part of the whole says. Nothing comes of an empty list, or of one without weights.</summary>
    public static T? PerformPercentageRoll<T>(List<T> rolls) where T : RollRarity
    {
        var draw = (float)App.Chance.Part();
        var sum = 0f;
        foreach (var roll in rolls.OrderByDescending(roll => roll.percentage))
        {
            sum += roll.percentage;
            if (draw < sum) return roll;
        }
        return null;
    }

    /// <summary>The percentage points by which a run moves a chance. The first time through an operation, being ahead of it costs nothing.</summary>
    public float GetDropPercentageModifier(DropEvaluator evaluator)
    {
        if (RiftManager.Instance.OrNone() is not { riftInProgress: true } run) return 0;
        var steps = Math.Clamp(run.currentRiftLevel - HeroManager.Instance.GetClassLevel(), -MostLevelSteps, MostLevelSteps);
        if (steps >= 0) return evaluator.DropPercentage * steps * DropPercentageIncreaseInPercent / 100;
        return IsFirstTime(run.CurrentOperationData) ? 0 : evaluator.DropPercentage * steps * DropPercentageDecreaseInPercent / 100;
    }

    /// <summary>The chance as it is tested, in percent.</summary>
    public float GetRelativeLootShouldDropPercentage(DropEvaluator evaluator) =>
        BattleManager.InRift ? evaluator.DropPercentage : Math.Clamp(evaluator.DropPercentage * WorldDropRateModifierFraction, 1, 100);

    /// <summary>The kinds of items of a rarity. Whoever asks for them is about to drop something: one hears how rare it is.</summary>
    public RandomResultTable? GetResultTableListing(RarityKey rarity)
    {
        if (!itemListings.TryGetValue(rarity, out var listing)) return null;
        var sound = rarity switch
        {
            RarityKey.common => SoundManager.REWARD_SOUNDS.COMMON_LOOT,
            RarityKey.rare => SoundManager.REWARD_SOUNDS.RARE_LOOT,
            RarityKey.epic => SoundManager.REWARD_SOUNDS.EPIC_LOOT,
            _ => SoundManager.REWARD_SOUNDS.LEGENDARY_LOOT,
        };
        SoundManager.Instance.OrNone()?.PlaySound(sound, hasRandomVolume: true, hasRandomPitch: true, volume: 1, pitch: 1);
        return listing;
    }

    /// <summary>Moves the chance of all enemies of a rarity, until it is taken back.</summary>
    public void ApplyEnemyDropTableModifier(EnemyRarity rarity, float modifier) => GetDropTable(rarity)?.DropPercentageModifier += modifier;

    public void ApplyEnemyDropTableModifier(float modifier)
    {
        foreach (var evaluator in enemyEvaluators.Values) evaluator.DropPercentageModifier += modifier;
    }

    public void RemoveEnemyDropTableModifier(EnemyRarity rarity, float modifier) => ApplyEnemyDropTableModifier(rarity, -modifier);
    public void RemoveEnemyDropTableModifier(float modifier) => ApplyEnemyDropTableModifier(-modifier);

    static float ChanceOf(EnemyRarity rarity)
    {
        var chances = PlayfabManager.DropPercentages;
        return rarity switch
        {
            EnemyRarity.Basic => chances.BasicEnemyDrop,
            EnemyRarity.Pack => chances.PackEnemyDrop,
            EnemyRarity.ElitePack => chances.ElitePackEnemyDrop,
            EnemyRarity.UltraPack => chances.UltraPackEnemyDrop,
            _ => chances.SpecialEnemyDrop,
        };
    }

    /// <summary>The weights of the nodes that are called by a rarity and an ending.</summary>
    static DropEvaluator ReadWeights(RandomResultTable table, string ending)
    {
        return new DropEvaluator
        {
            commonWeight = WeightOf(RarityKey.common), rareWeight = WeightOf(RarityKey.rare), epicWeight = WeightOf(RarityKey.epic),
            legendaryWeight = WeightOf(RarityKey.legendary), mythicWeight = WeightOf(RarityKey.mythic),
        };

        int WeightOf(RarityKey rarity) => table.Nodes.Find(node => node.ResultItem == rarity + ending)?.Weight ?? 0;
    }

    /// <summary>The nodes that name a rarity and a kind of item, such as "rare_helmet".</summary>
    static List<ItemRoll> GetItemRolls(RandomResultTable listing)
    {
        var rolls = new List<ItemRoll>();
        foreach (var node in listing.Nodes)
        {
            if (node.ResultItemType == ResultTableNodeType.TableId || node.ResultItem.Split('_') is not [var rarityName, var typeName, ..]) continue;
            if (!Enum.TryParse<RarityKey>(rarityName, out var rarity) || rarity == RarityKey.none || !Enum.TryParse<ItemType>(typeName, out var type)
                || type == ItemType.none) continue;
            rolls.Add(new ItemRoll(type, node.Weight, rarity));
        }
        RollRarity.SetPercentages(rolls);
        return rolls;
    }

    static bool IsFirstTime(FloorData? floor) =>
        floor is { operationType: OperationType.REGULAR } && OperationManager.Instance.OrNone()?.HasCompletedOperation(floor.id) != true;
}
