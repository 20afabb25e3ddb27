/*
 * Follows loot from the chance that something drops, through the nested tables that choose it, to
 * the item on the ground and in the hero's bag. The constructor sets the drop percentages, puts
 * the LootManager into the scene and gives it small tables, so the expected shares can be worked
 * out by hand. Tests on chances go through TestedChance, and those about runs call StartRun first.
 * Rolls are random, so counts are checked against ranges wide enough that a miss is very rare.
 */
using Corvane.Models.Playfab;
using static Rarity;

namespace Corvane.Tests;

/// <summary>Whether something drops, and what.</summary>
public sealed class DropTests : HeroTest
{
    /// <summary>
    /// Field initialisers run before the base constructor, so this is created before HeroTest has
    /// set anything up; it joins the scene only in the constructor below.
    /// </summary>
    readonly LootManager loot = new();

    public DropTests()
    {
        // Basic and UltraPack are 20 and 250, a ratio of 12.5 that a test below relies on. The 1
        // and the 250 lie where the limits of 1 and 100 take effect once halved.
        PlayfabManager.DropPercentages = new() { BasicEnemyDrop = 20, PackEnemyDrop = 1, ElitePackEnemyDrop = 100, UltraPackEnemyDrop = 250,
            SpecialEnemyDrop = 100 };
        Put("loot", default, loot);
        // A node may name an item or another table. Several names lead nowhere on purpose: there
        // is no table for mythic_items or epic_items, and none for the loot of Pack enemies.
        loot.SetDropTables(Tables(
            ("basic_enemy_loot", "common_items 3, rare_items 1"), ("special_enemy_loot", "mythic_items 1"), ("ultra_pack_enemy_loot", "epic_items 1"),
            ("elite_pack_enemy_loot", "legendary_items 1"), ("legendary_items", "legendary_helmet 1"),
            ("common_items", "common 50, commons_weapon 50, common_Pet 1, common_lootbot 0, rare_helmet 3"), ("rare_items", "rare_lootbot 1"),
            ("rare_bot_table", "common_items_bot 50, rare_items_bot 35, epic_items_bot 10, legendary_items_bot 5")));
    }

    /// <summary>
    /// Builds tables from text such as "metal 3, sapphite 1": nodes are split at a comma and a
    /// space, then each into a name and a whole-number weight. Every node is marked as an item id,
    /// even if it names a table. A table id given twice keeps the later nodes.
    /// </summary>
    static RandomResultTables Tables(params ReadOnlySpan<(string Id, string Nodes)> tables)
    {
        var all = new OrderedDictionary<string, RandomResultTable>();
        foreach (var (id, nodes) in tables)
            all[id] = new RandomResultTable(id,
                [.. nodes.Split(", ").Select(node => node.Split(' '))
                .Select(node => new ResultTableNode(ResultTableNodeType.ItemId, node[0], int.Parse(node[1])))]);
        return new RandomResultTables(all);
    }

    /// <summary>
    /// Sets the class level to 20, so the run levels in the tests are to be read as above or below
    /// 20.
    /// </summary>
    void StartRun(int level, OperationType type)
    {
        Put("run", default, new RiftManager { riftInProgress = true, currentRiftLevel = level, CurrentOperationData = new FloorData { operationType = type } });
        Player.classInfo.PlayerXpData.normalLevel = 20;
    }

    /// <summary>
    /// Adds the manager's modifier to a fresh evaluator before asking for the chance, so nothing
    /// carries over from one call to the next. The rarity must have a drop table.
    /// </summary>
    float TestedChance(EnemyRarity rarity)
    {
        var evaluator = new DropEvaluator(loot.GetDropTable(rarity)!);
        evaluator.DropPercentageModifier += loot.GetDropPercentageModifier(evaluator);
        return loot.GetRelativeLootShouldDropPercentage(evaluator);
    }

    [Fact]
    public void The_loot_of_whoever_dies_in_a_leap_lies_on_the_ground()
    {
        Game.SetCurrentGameMode(GameMode.Operation);
        var spider = PutEnemy(new(20, 9, 0));
        spider.rarity = EnemyRarity.ElitePack;
        // A single roll may give nothing, so there are twenty. The enemy hangs at height 9, while
        // the loot must lie between 0 and 1.
        foreach (var _ in Enumerable.Range(0, 20)) UnitManager.Instance.RollLootDrop(spider);
        // From here on the name means the things lying in the scene, not the LootManager field.
        var loot = App.Scenes.FindAll<CollectableSpawn>().ToArray();
        Assert.NotEmpty(loot);
        Assert.All(loot, item => Assert.InRange(item.Place.Position.Y, 0, 1));
    }

    [Fact]
    public void What_runs_can_give_is_drawn_by_its_weight()
    {
        loot.SetDropTables(Tables(("regular_rift_table", "metal 3, sapphite 1"), ("ultra_rift_table", "starcore 1")));
        var drawn = loot._regularRiftEvaluator.Roll(400)!;
        // Metal has 3 of 4 parts, so about 300 of 400 are expected. The table with one entry then
        // gives it twice, which shows that a draw does not use an entry up.
        Assert.InRange(drawn.Count(prize => prize.ID == "metal"), 260, 340);
        Assert.Equal(["starcore", "starcore"], loot._ultraRiftEvaluator.Roll(2)!.Select(prize => prize.ID));
        Assert.Null(new RiftDropEvaluator().Roll(1));
    }

    /// <summary>
    /// Runs 2 and 12 levels above the hero raise 20 to 22 and 29. Below the hero a REGULAR run
    /// keeps 20, while INFINITE falls to 14 at 3 levels and END_GAME to 2 at 19 levels.
    /// </summary>
    [Theory]
    [InlineData(32, OperationType.REGULAR, 29)]
    [InlineData(22, OperationType.REGULAR, 22)]
    [InlineData(20, OperationType.REGULAR, 20)]
    [InlineData(17, OperationType.INFINITE, 14)]
    [InlineData(1, OperationType.END_GAME, 2)]
    [InlineData(17, OperationType.REGULAR, 20)]
    public void In_a_run_the_chance_follows_how_hard_it_is(int runLevel, OperationType type, float expected)
    {
        StartRun(runLevel, type);
        Assert.Equal(expected, TestedChance(EnemyRarity.Basic), 0.001f);
        // In a run the chance is not held to 100: at level 32 it is 12.5 * 29 = 362.5. The table's
        // own percentage must still be 20 afterwards.
        Assert.Equal(12.5f * expected, TestedChance(EnemyRarity.UltraPack), 0.01f);
        Assert.Equal(20, loot.GetDropTable(EnemyRarity.Basic)!.DropPercentage);
    }

    [Fact]
    public void Outside_of_runs_chances_are_halved_and_kept_between_1_and_100()
    {
        // Halving gives 10, 0.5 and 125, and the limits turn the last two into 1 and 100.
        Assert.Equal([10, 1, 100], new[] { EnemyRarity.Basic, EnemyRarity.Pack, EnemyRarity.UltraPack }.Select(TestedChance));
        loot.ApplyEnemyDropTableModifier(10);
        loot.ApplyEnemyDropTableModifier(EnemyRarity.Basic, 4);
        // Modifiers are added before halving: (20 + 10 + 4) / 2 = 17 and (1 + 10) / 2 = 5.5. Once
        // the 10 is taken back, Basic keeps its own 4: 24 / 2 = 12.
        Assert.Equal([17, 5.5f], new[] { EnemyRarity.Basic, EnemyRarity.Pack }.Select(TestedChance));
        loot.RemoveEnemyDropTableModifier(10);
        Assert.Equal([12, 1], new[] { EnemyRarity.Basic, EnemyRarity.Pack }.Select(TestedChance));
    }

    [Fact]
    public void What_drops_follows_the_tables()
    {
        // The chance is skipped here, so nothing drops only where the tables lead to a pet: 3/4 *
        // 1/4 of 4000 is 750. The rare bot has 1/4, about 1000.
        var drops = Enumerable.Range(0, 4000).Select(_ => loot.RollForDrop(default, EnemyRarity.Basic, ignoreDropPercentage: true)).ToArray();
        // Of the common ones a quarter is a pet, which does not drop; the others are helmets of another rarity.
        Assert.InRange(drops.Count(drop => drop is null), 650, 850);
        Assert.InRange(drops.Count(drop => drop?.Get<BotSpawn>() is { itemSpawnData.Id: "rare_lootbot" }), 900, 1100);
        Assert.All(drops.Select(drop => drop?.Get<EquippableItemSpawn>()).OfType<EquippableItemSpawn>(), drop =>
            Assert.Equal((EquippableSlotType.Helmet, RarityKey.rare), (drop.itemSpawnData.Type, drop.itemSpawnData.ItemData.rarityData.rarity)));

        // Now the halved chance of 10 % applies as well, and 1 - 0.1875 = 0.8125 of those hits
        // leave something: about 325 in 4000.
        var byChance = Enumerable.Range(0, 4000).Count(_ => loot.RollForDrop(default, EnemyRarity.Basic, ignoreDropPercentage: false) is not null);
        Assert.InRange(byChance, 4000 * 0.1 * 0.8125 - 70, 4000 * 0.1 * 0.8125 + 70);
    }

    [Fact]
    public void What_an_enemy_of_an_operation_leaves_is_the_heros_who_walks_over_it()
    {
        StartRun(20, OperationType.REGULAR);
        Put("bag", default, new InventoryManager());
        var enemy = PutEnemy(new(30, 0, 0));
        enemy.rarity = EnemyRarity.ElitePack;
        // Rolled before the mode is Operation, this must leave nothing; only the second roll
        // counts, which is why exactly one item is found.
        UnitManager.Instance.RollLootDrop(enemy);
        Game.SetCurrentGameMode(GameMode.Operation);
        UnitManager.Instance.RollLootDrop(enemy);
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        Assert.Single(App.Scenes.FindAll<EquippableItemSpawn>());

        Player.Place.Position = new(30, 0, 0);
        Step(2);
        Assert.Equal(ItemState.unidentified, Assert.Single(InventoryManager.Instance.bag).CustomItemData.State);
        Assert.Empty(App.Scenes.FindAll<EquippableItemSpawn>());
    }

    /// <summary>
    /// Each rarity fails at its own place: Pack has no nodes, while Special and UltraPack name a
    /// table that does not exist.
    /// </summary>
    [Theory]
    [InlineData(EnemyRarity.None)]
    [InlineData(EnemyRarity.Pack)]
    [InlineData(EnemyRarity.Special)]
    [InlineData(EnemyRarity.UltraPack)]
    public void A_table_that_leads_nowhere_drops_nothing(EnemyRarity rarity) => Assert.Null(loot.RollForDrop(default, rarity, ignoreDropPercentage: true));

    [Fact]
    public void The_odds_of_a_loot_bot_are_those_of_its_table()
    {
        // The weights add up to 100, so 50 becomes 0.5. The fifth entry is 0 because the table
        // names nothing for it.
        Assert.Equal([0.5f, 0.35f, 0.1f, 0.05f, 0], loot.GetLootBotPercentages(RarityKey.rare)!.Select(roll => roll.percentage));
        Assert.Equal(15, loot.GetAllLootBotPercentages().Count);
        Assert.Null(loot.GetLootBotPercentages(RarityKey.mythic));
    }

    [Fact]
    public void What_a_loot_bot_gives_is_named_by_an_item_or_by_its_rarity()
    {
        var items = LootManager.GetItemDatasFromIDs(["rifle_sunder_hymn", "rare_items_bot", "epic_items_bot"]);
        Assert.Equal(("rifle_sunder_hymn", RarityKey.rare, RarityKey.epic), (items[0].Id, items[1].rarityData.rarity, items[2].rarityData.rarity));
        Assert.IsType<EquippableItemData>(items[1], exactMatch: false);
        // One id that cannot be resolved empties the whole result, including the rare item that
        // could have been found.
        Assert.Empty(LootManager.GetItemDatasFromIDs(["mythic_items_bot", "rare_items_bot"]));
    }

    /// <summary>
    /// Items come 5 levels ahead, 52 to 57, but stop at 60: level 58 does not give 63.
    /// </summary>
    [Theory]
    [InlineData(52, 57)]
    [InlineData(58, 60)]
    public void Items_out_of_a_loot_bot_are_ahead_of_the_hero(int classLevel, int itemLevel)
    {
        Player.classInfo.PlayerXpData.normalLevel = classLevel;
        Assert.Equal(itemLevel, LootManager.RollForGacha(DataStore.EquippableLookup["helmet_tin_bonnet"]!).LevelData.level);
    }

    [Fact]
    public void Clearing_away_loot_leaves_everything_else()
    {
        // Currency is not loot in this sense and has to outlast the clearing, unlike the armour
        // and the loot bot.
        var kept = DataStore.VirtualCurrencyLookup["CO"]!.SpawnItem(new(20, 0, 0), 5);
        var items = new[] { loot.SpawnItem(RarityKey.epic, EquippableSlotType.Legs, 10), DataStore.LootBotLookup["epic_lootbot"]!.SpawnItem(new(20, 0, 0)) };
        Assert.Null(loot.SpawnItem(RarityKey.mythic, EquippableSlotType.Weapon, 10));
        Assert.Null(loot.SpawnItem(RarityKey.epic, EquippableSlotType.None, 10));
        loot.RemoveAllLoot();
        Assert.All(items, item => Assert.True(item!.IsGone));
        Assert.False(kept.IsGone);
    }
}
