/*
 * Runs the game headless against a backend and checks that the bag, the stash and the worn items
 * agree with what the server keeps. A test makes finds or changes, lets simulated time pass with
 * App so that calls go out, and then reads InventoryOnServer or starts the game again with
 * RestartGame. Names put into Failing or Unanswered break those calls until the list is cleared.
 * TakeSent hands out the calls made since it was last asked, so it is also called just to forget
 * earlier ones.
 */
using Corvane.Server.Contract;

namespace Corvane.Tests;

/// <summary>
/// What the player has found must be there after the next start, once, and as it was; also when the connection fails or the game ends in the middle.
/// </summary>
public sealed class LootSyncTests : BackendTest
{
    /// <summary>
    /// These are matched as text against the calls that go out, so the spelling has to be that of
    /// the call and not that of the dictionary.
    /// </summary>
    const string Add = "addPlayerLootStaaggered", Modify = "modifyPlayerLoot";

    /// <summary>
    /// The hero has to be spawned before the core scene counts as loaded. The closing TakeSent
    /// drops the calls of the login, so that each test counts its own.
    /// </summary>
    public LootSyncTests()
    {
        WorldLayers.Define();
        StartGame();
        Gateway.SetTutorialCompleted();
        PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, default);
        Gateway.OnCoreSceneLoaded();
        App.RunFrame(0.01f);
        TakeSent();
    }

    /// <summary>
    /// Looked up at each use, because a manager held in a variable could still be the one from
    /// before RestartGame.
    /// </summary>
    static InventoryManager Bag => InventoryManager.Instance;
    static StashManager Stash => StashManager.Instance;
    static HeroUnit Hero => HeroManager.localHero!;

    /// <summary>With the way to the next one, in percent.</summary>
    static (int, int) SeasonLevel => (PlayerManager.Instance.GetSeasonLevel(), (int)PlayerManager.Instance.LocalPlayer.LevelData.GetLevelProgressAsPercent());

    /// <summary>
    /// Goes the way of a real find, through an object in the world, and returns the item that
    /// object carried. Tests change this very item later and expect the change to be saved.
    /// </summary>
    static EquippableItem PickUp(string id)
    {
        var pickup = DataStore.EquippableLookup[id]!.SpawnItem(default).Get<EquippableItemSpawn>()!;
        pickup.PickUp();
        return pickup.itemSpawnData;
    }

    /// <summary>
    /// The item leaves the bag first, otherwise it would be in the bag and on the hero at once.
    /// </summary>
    static void Equip(EquippableItem item)
    {
        Bag.Remove(item);
        Hero.Equip(item);
    }

    static List<EquippableItem> Fill(int count) => [.. Enumerable.Range(0, count).Select(_ => PickUp("helmet_tin_bonnet"))];

    /// <summary>
    /// Leaves out the instance id, which an item lacks until the server has answered. The state is
    /// in it, so an item that comes back in the wrong place differs.
    /// </summary>
    static string Describe(EquippableItem item) => $"{item.ItemData.Id} {item.LevelData.level} {item.CustomItemData.State} {item.CustomItemData.Stats}";

    /// <summary>
    /// Counts by the beginning of the call's text and uses up the list: a second count sees only
    /// what was sent after the first.
    /// </summary>
    int Sent(string function) => TakeSent().Count(call => call.StartsWith(function, StringComparison.Ordinal));

    [Fact]
    public void What_was_found_worn_and_stored_is_there_after_the_next_start()
    {
        var (kept, stored, worn) = (PickUp("rifle_sunder_hymn"), PickUp("helmet_tin_bonnet"), PickUp("helmet_tin_bonnet"));
        // None of them has an id yet.
        Stash.Stash(stored);
        Equip(worn);
        // Taken after stashing and equipping, so the states to be found again are those of the
        // stash and the slot.
        string[] before = [Describe(kept), Describe(stored), Describe(worn)];
        App.RunFor(2.2f);

        RestartGame();
        var wornNow = HeroManager.Instance.equippedDictionary[EquippableSlotType.Helmet]!;
        Assert.Equal(before, new[] { Assert.Single(Bag.bag), Assert.Single(Stash.bag), wornNow }.Select(Describe));
        // The stored and the worn helmet are of the same kind, so only the id tells that the right
        // one is worn.
        Assert.Equal(worn.CustomItemData.PlayFabInstanceId, wornNow.CustomItemData.PlayFabInstanceId);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_find_during_an_outage_arrives_later_and_once(bool hasArrived)
    {
        // An unanswered call has done its work on the server though the game hears nothing; a
        // failing one has not. The game can't tell them apart and has to send again in both cases.
        var broken = hasArrived ? Unanswered : Failing;
        broken.Add(Add);
        var item = PickUp("rifle_sunder_hymn");
        App.RunFor(2.2f);
        Assert.Empty(item.CustomItemData.PlayFabInstanceId ?? "");
        // Changed while the item has no id, so the new level must travel with the repeated call or
        // follow it.
        item.CustomItemData.SetLevel(9);
        broken.Clear();
        App.RunFor(4.2f);

        RestartGame();
        // Single catches the repeated call adding a second rifle, and level 9 catches it sending
        // the old state.
        Assert.Equal(9, Assert.Single(Bag.bag).LevelData.level);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_fused_never_comes_back(bool isFresh)
    {
        // For a fresh item the adding itself fails, so it is fused before the server knows it;
        // otherwise the server has it and the exchange fails.
        Failing.Add(isFresh ? Add : "exchange");
        var item = PickUp("helmet_tin_bonnet");
        App.RunFrame(0.01f);
        Bag.ImmediateRemove(item);
        App.RunFor(2.2f);
        Failing.Clear();
        App.RunFor(2.1f);
        Assert.Empty(InventoryOnServer().Items);
        // From here a whole interval must pass without a call, or the game would go on repeating
        // something already settled.
        TakeSent();
        App.RunFor(2.2f);
        Assert.Empty(TakeSent());
    }

    /// <summary>
    /// Unheard calls never reach the server, unanswered ones do but the answer is lost, and refused
    /// ones meet a piece the server no longer has.
    /// </summary>
    public enum Outage { None, Unheard, Unanswered, Refused }

    /// <summary>Levels, trophies and what is left of the pieces have to agree, whenever the game is killed.</summary>
    [Theory]
    [InlineData(Outage.None, 0, false)]
    [InlineData(Outage.None, 0, true)]
    [InlineData(Outage.Unheard, 3, false)]
    [InlineData(Outage.Unheard, 3, true)]
    [InlineData(Outage.Unanswered, 2, false)]
    [InlineData(Outage.Refused, 0, true)]
    public void Whoever_is_killed_while_it_fuses_has_either_the_piece_or_what_it_brings(Outage outage, int left, bool isInRun)
    {
        // Only the first is worth a level.
        List<EquippableItem> pieces = [PickUp("rifle_sunder_hymn"), .. Fill(2)];
        PlayerManager.Instance.AddSeasonXP(1500);
        App.RunFor(2.2f);
        App.Scenes.Add(new SceneObject("run", new RiftManager { riftInProgress = isInRun }));
        if (outage == Outage.Unheard) Failing.Add("exchange");
        if (outage == Outage.Unanswered) Unanswered.Add("exchange");
        // Removes the second piece on the server behind the game's back, so that its exchange is
        // refused. The pieces after it must still go through.
        if (outage == Outage.Refused) Call("removePlayerLootStaggered", new RemovePlayerLootStaggered(pieces[1].CustomItemData.PlayFabInstanceId!));
        // Holds the level before the first piece and after each one, so index n is the level with
        // n pieces fused.
        var levels = new List<(int, int)> { SeasonLevel };
        foreach (var piece in pieces)
        {
            PlayerManager.Instance.AddXP(piece);
            Bag.ImmediateRemove(piece);
            // No App.Quit follows, so whatever was neither saved nor sent by now is lost with the
            // restart.
            Gateway.Save();
            levels.Add(SeasonLevel);
        }
        var trophies = Currency.LocalTrophies;
        App.RunFor(outage == Outage.None ? 0.1f : 5);
        // The trophies were given at once with the experience; answers and repeated calls must not
        // change them.
        Assert.Equal(trophies, Currency.LocalTrophies);

        RestartGame();
        // With 3 left nothing was fused and levels[0] counts; with 2 left one exchange got
        // through, giving levels[1]; with 0 left it is levels[3].
        Assert.Equal((left, levels[3 - left]), (Bag.bag.Count, SeasonLevel));
        // Each level above the first is worth five trophies, so level 3 has to come with 10.
        Assert.Equal(5 * (PlayerManager.Instance.GetSeasonLevel() - 1), Currency.LocalTrophies);
        // The hero's class gains only from fused pieces. With all three left it must stand at its
        // start, whatever the season experience added above.
        Assert.Equal(left < 3, HeroManager.Instance.savedClassInfoList[0].levelServerData is { normalLevel: > 1 } or { ProgressPercent: > 0 });
    }

    [Fact]
    public void Who_fuses_and_ends_the_game_at_once_has_fused_it_all()
    {
        var pieces = Fill(5);
        App.RunFor(0.1f);
        foreach (var piece in pieces)
        {
            PlayerManager.Instance.AddXP(piece);
            Bag.ImmediateRemove(piece);
        }
        var reached = SeasonLevel;
        // No frame has run since the pieces were fused, so quitting itself must send everything
        // that waits.
        App.Quit();
        Assert.Empty(InventoryOnServer().Items);
        RestartGame();
        Assert.Equal(reached, SeasonLevel);
    }

    [Fact]
    public void A_change_while_another_is_being_saved_is_saved_as_well()
    {
        var item = PickUp("helmet_tin_bonnet");
        App.RunFrame(0.01f);
        item.CustomItemData.SetLevel(5);
        // The call leaves with level 5 and the level becomes 6 before the answer is in. That
        // answer must not mark the newer change as saved.
        Gateway.playFabInventoryManager.Push();
        item.CustomItemData.SetLevel(6);
        App.RunFor(2.2f);
        Assert.Equal("6", Assert.Single(InventoryOnServer().Items).CustomData!["Level"]);

        // A failed call has to leave the item marked as changed, so that the next round sends
        // level 7 again.
        Failing.Add(Modify);
        item.CustomItemData.SetLevel(7);
        App.RunFor(2.2f);
        Failing.Clear();
        App.RunFor(2.2f);
        Assert.Equal("7", Assert.Single(InventoryOnServer().Items).CustomData!["Level"]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Many_changes_go_six_at_a_time_but_when_the_game_ends_at_once(bool isQuitting)
    {
        // Fourteen items make three calls, of 6, 6 and 2. One goes at once and two within the next
        // 0.35 seconds, while quitting can't wait for such pauses.
        var items = Fill(14);
        App.RunFor(0.1f);
        TakeSent();
        items.ForEach(item => item.CustomItemData.SetLevel(20));
        if (isQuitting)
        {
            App.Quit();
        }
        else
        {
            Gateway.playFabInventoryManager.Push();
            App.RunFor(0.1f);
            Assert.Equal(1, Sent(Modify));
            App.RunFor(0.35f);
            Assert.Equal(2, Sent(Modify));
        }
        Assert.All(InventoryOnServer().Items, item => Assert.Equal("20", item.CustomData!["Level"]));
    }

    [Fact]
    public void A_full_bag_leaves_finds_where_they_are_and_won_items_go_into_the_stash()
    {
        Fill(Bag.capacity);
        App.RunFor(0.1f);
        var pickup = DataStore.EquippableLookup["rifle_sunder_hymn"]!.SpawnItem(default);
        pickup.Get<EquippableItemSpawn>()!.PickUp();
        App.RunFrame(0.01f);
        Assert.False(pickup.IsGone);

        // With room for one in the stash, the first prize goes there and the second into the bag
        // beyond its capacity, since a prize is not refused.
        Stash.capacity = 1;
        var isGranted = false;
        // The two characters of the text merely make two prizes, each with its own roll.
        Gateway.GivePlayerPrizesStaggered(
            [.. "12".Select(_ => PrizeManager.CreateItemPlayerPrize(DataStore.EquippableLookup["rifle_sunder_hymn"]!.Roll(), 1))],
            success => isGranted = success);
        App.RunFrame(0.01f);
        Assert.Equal((true, 1, Bag.capacity + 1), (isGranted, Stash.bag.Count, Bag.bag.Count));

        RestartGame();
        Assert.Equal("rifle_sunder_hymn", Assert.Single(Stash.bag).ItemData.Id);
        // The bag shows no more than its capacity after the restart, yet the server still keeps
        // the item above it: the full bag, one stashed and one over.
        Assert.Equal((Bag.capacity, Bag.capacity + 2), (Bag.bag.Count, InventoryOnServer().Items.Count));
    }

    [Fact]
    public void Two_items_in_one_slot_become_one_that_is_worn_and_one_in_the_bag()
    {
        // Sent past the game's own managers, because they would not let two helmets be worn at
        // once.
        var record = new { CustomId = "helmet_tin_bonnet", Level = 1, Stats = "{}", State = "equipped", PlayfabItemId = "helmet_tin_bonnet" };
        Call("addPlayerLoot", new { itemList = new[] { record, record } });
        RestartGame();
        Assert.True(HeroManager.Instance.HasItemOfTypeEquipped(EquippableSlotType.Helmet));
        Assert.Equal(ItemState.none, Assert.Single(Bag.bag).CustomItemData.State);
        Gateway.playFabInventoryManager.Push();
        App.RunFrame(0.01f);
        // The correction made while loading must reach the server too, or the conflict would come
        // back at each start.
        Assert.Equal(["equipped", "none"], InventoryOnServer().Items.Select(item => item.CustomData!["State"]));
    }

    [Fact]
    public void Grants_at_the_same_time_add_up_in_one_stack()
    {
        // No frame runs between these grants, so all are under way together. Metal makes 2 + 3 + 5
        // = 10 and the bots 1 + 1 + 4 + 1 = 7; the rare weapon adds no stack.
        Gateway.GrantResource("metal", 2);
        Gateway.GrantResource("metal", 3);
        Gateway.AddCatalogItem(Rarity.RarityKey.rare, ItemType.lootbot);
        Gateway.AddCatalogItem("rare_lootbot", null, null);
        Gateway.AddCatalogItem(Rarity.RarityKey.rare, ItemType.weapon);
        PrizeManager.Instance.GivePrizes([Prize.BuildPrize("rare_lootbot", 4), Prize.BuildPrize("metal", 5)], "", combinedPrizes: false,
            addCurrentViewToStack: true, hideCurrentView: true);
        PrizeManager.Instance.GivePrizes([Prize.BuildPrize("rare_lootbot", 1)], "", combinedPrizes: false, addCurrentViewToStack: true, hideCurrentView: true);
        App.RunFor(0.3f);
        Assert.Equal([("metal", 10), ("rare_lootbot", 7)], PlayfabManager.InventoryItems.Select(item => (item.ItemId, item.RemainingUses!.Value)).Order());
        Assert.Equal([("metal", 10), ("rare_lootbot", 7)], InventoryOnServer().Items.Select(item => (item.ItemId, item.RemainingUses!.Value)).Order());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Mined_material_is_neither_lost_nor_counted_twice(bool hasArrived)
    {
        // If the grant arrived, repeating it must not make 8 metal; if it failed, leaving it out
        // would make none.
        var broken = hasArrived ? Unanswered : Failing;
        broken.Add("GrantResource");
        Gateway.GrantResource("metal", 4);
        Gateway.GrantResource("sapphite", 1);
        App.RunFor(2.5f);
        broken.Clear();
        App.RunFor(2.5f);
        Assert.Equal((4, 1), (PlayfabManager.GetConsumableItemCount("metal"), PlayfabManager.GetConsumableItemCount("sapphite")));
        Assert.Equal([4, 1], InventoryOnServer().Items.Select(item => item.RemainingUses));
    }

    [Theory]
    [InlineData("A12", new[] { "A11", "A1" })]
    [InlineData("A9 B1 C1 D5", new[] { "A9B1", "C1D5" })]
    [InlineData("A9 B3", new[] { "A9B2", "B1" })]
    public void Many_prizes_go_out_in_calls_that_follow_each_other(string prizes, string[] calls)
    {
        // One letter for each kind keeps the cases short: "A9 B3" means nine common and three rare
        // bots.
        var ids = new Dictionary<char, string> { ['A'] = "common_lootbot", ['B'] = "rare_lootbot", ['C'] = "epic_lootbot", ['D'] = "legendary_lootbot" };
        var rewards = prizes.Split(' ').Select(text => PlayerPrizeReward.BuildPrize(ids[text[0]], int.Parse(text[1..]))).ToList();
        // Kept to show that splitting a reward over several calls leaves the caller's own object
        // unchanged.
        var first = rewards[0].quantity;
        var answers = new List<bool>();
        Gateway.GivePlayerPrizesStaggered([PlayerPrizeReward.BuildPrize("CO", 50), .. rewards], answers.Add);
        App.RunFor(0.1f);
        var sent = TakeSent().Where(call => call.StartsWith("grantCatalogItems", StringComparison.Ordinal));
        // Splitting at an id gives one part more than it occurs, so 12 parts mean 11 bots. A kind
        // may fill a call up to eleven, but with ten in it the next kind begins a new call.
        Assert.Equal(calls, sent.Select(call => string.Concat(ids.Select(id => (id.Key, Count: call.Split(id.Value).Length - 1)).Where(id => id.Count > 0)
            .Select(id => $"{id.Key}{id.Count}"))));
        Assert.Equal((550, first), (Currency.LocalCoins, rewards[0].quantity));
        // However many calls it takes, the caller is answered once.
        Assert.Equal([true], answers);
    }

    [Fact]
    public void A_loot_bot_gives_three_items_and_what_cannot_be_opened_nothing()
    {
        var opened = new List<int>();
        // There is no such bot yet. The callback must still come, with an empty list, or whoever
        // waits for it would wait on.
        LootManager.Instance.RollForLootBotItem("epic_lootbot", items => opened.Add(items.Count));
        App.RunFrame(0.01f);
        Gateway.AddCatalogItem("epic_lootbot", null, null);
        App.RunFrame(0.01f);
        LootManager.Instance.RollForLootBotItem("epic_lootbot", items => opened.Add(items.Count));
        App.RunFrame(0.01f);
        Assert.Equal([0, 3], opened);
        Assert.Equal(1, PlayfabManager.BotOpenData!["epic_lootbot"]);

        StackUses? left = null;
        Gateway.ConsumeItem("epic_lootbot", 1, answer => left = answer);
        App.RunFrame(0.01f);
        // Fails as well if no answer came, because left is then still null.
        Assert.Equal(0, left!.RemainingUses);
    }
}
