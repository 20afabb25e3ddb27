/*
 * Fills the running game from the tables at the top of the class. Fill is the way in: it adds the
 * managers if the arena's is not initialized, calls Give only for an empty bag and Dress only for
 * a hero who wears nothing, and then gathers the company. So a player who already has things keeps
 * them. Give sets levels, currencies, items, artifacts, quests and claimed rewards, and leaves the
 * bag to FillBag.
 */
using _SCRIPTS.Quest;
using Corvane.Server.Contract;

namespace Corvane;

/// <summary>For development: makes the player somebody in the middle of the game, who has a bit of everything.</summary>
static class ExampleAccount
{
    /// <summary>
    /// Level is the hero's level, that of each worn piece, and the highest among the pieces in the
    /// bag.
    /// </summary>
    const int Level = 20, LastOperation = 20, Pieces = 36, DaysClaimed = 9;

    static readonly string[] worn =
        ["rifle_longwatch", "helmet_emberwake_helm", "body_emberwake_shell", "arms_emberwake_fists", "legs_emberwake_greaves", "backpack_emberwake_bellows"];

    /// <summary>By slot.</summary>
    static readonly string[] carried = ["artifact_55", "artifact_31", "artifact_42", "artifact_37", "artifact_66", "artifact_68", "artifact_74", "artifact_34"];

    /// <summary>
    /// Serves two methods: Give equips the artifact in its slot, and Dress loads the points for the
    /// same slot. Slot 2 is left out.
    /// </summary>
    static readonly (int Slot, string Artifact, int Points)[] season = [(0, "artifact_38", 9), (1, "artifact_23", 5), (3, "artifact_17", 3)];

    /// <summary>How far each quest of the day is.</summary>
    static readonly float[] progress = [0, 1, 0.4f, 0, 0.7f];

    static readonly Dictionary<string, int> balances = new() { ["CO"] = 52_480, ["SD"] = 1_320, ["EN"] = 43, ["TR"] = 265, ["MS"] = 140, ["DU"] = 60 };

    static readonly Dictionary<string, int> owned = new()
    {
        ["rare_lootbot"] = 7, ["epic_lootbot"] = 4, ["legendary_lootbot"] = 1, ["metal"] = 214, ["sapphite"] = 37, ["amythite"] = 24, ["circuitry"] = 18,
        ["pet_cinder"] = 1, ["pet_volt"] = 1, ["pet_nova"] = 1, ["vehicle_admiral"] = 2, ["vehicle_ironclad"] = 1,
    };

    /// <summary>
    /// Needs a local hero already in place, for it is used without a check.
    /// </summary>
    public static void Fill()
    {
        if (!ArenaManager.IsInitialized)
            foreach (var manager in OperationScenes.Managers()) App.Scenes.Add(manager);
        if (InventoryManager.Instance.bag.Count == 0) Give();
        if (HeroManager.localHero!.shipEquippedItems.GetAllEquippedItems().All(item => item is null)) Dress(HeroManager.localHero);
        ExampleCompany.Gather();
    }

    /// <summary>
    /// An artifact's amount follows from its index: 1, 2, 3, and again 1. Those with 3 are the ones
    /// left out, unless a loadout names them.
    /// </summary>
    static void Give()
    {
        HeroManager.Instance.SetLevels(Level);
        // Whoever shows the level hears of experience only.
        HeroManager.Instance.AddXP(1);
        if (RiftManager.InstanceIsInitialized) HeroManager.Instance.SetOperationCompleteUpTo(LastOperation);
        // Of the artifacts every third is still to be found.
        var things = owned.Concat(DataStore.Artifacts.itemDataList.Index()
            .Where(found => found.Index % 3 != 2 || carried.Contains(found.Item.localItemID) || season.Any(slot => slot.Artifact == found.Item.localItemID))
            .Select(found => KeyValuePair.Create(found.Item.serverID, 1 + found.Index % 3))).ToList();
        var account = PlayfabManager.Instance;
        // With a ticket, everything is granted as prizes through the account. Without one, the
        // quests begin alone and the inventory is put together here from the same tables.
        if (account.Client.Ticket is not null)
            account.GivePlayerPrizesStaggered([.. balances.Concat(things).Select(thing => PlayerPrizeReward.BuildPrize(thing.Key, thing.Value))], null);
        else
        {
            QuestManager.Instance.BeginAlone();
            account.SetUserInventory(new([.. things.Select(Own)], balances, new() { [CurrencyManager.ENERGY_ID] = new(900, 60) }));
        }
        FillBag();
        // Some are there from the beginning.
        foreach (var (slot, id) in carried.Index().Where(artifact => !ArtifactManager.IsArtifactAlreadyAssigned(artifact.Item)))
            ArtifactManager.EquipArtifact(ArtifactManager.ArtifactSlotType.LOADOUT, id, slot);
        foreach (var (slot, id, _) in season) ArtifactManager.EquipArtifact(ArtifactManager.ArtifactSlotType.SEASON_LOADOUT, id, slot);
        // The shares repeat after five quests, and the product is rounded down: a goal of 5 at 0.7
        // gives 3.5, so 3. Only a share of exactly 1 marks the quest as completed.
        foreach (var (i, quest) in QuestManager.Instance.activeQuests.dailyQuests.Index())
            (quest.currentProgress, quest.completed) = (MathF.Floor(quest.completedValue * progress[i % progress.Length]), progress[i % progress.Length] == 1);
        foreach (var day in DailyLoginRewardManager.Instance.serverData!.LoginRewards.Take(DaysClaimed)) day.Claimed = true;
        // Here and for the bots below, a value that is already there is kept.
        PlayfabManager.DailyRewardsUtcTimestampData.DailyLoginReward ??= 0;
        foreach (var claim in TimelineManager.Instance.serverData.paragonRewards.Take(DaysClaimed)) claim.standardCollected = true;
        PlayfabManager.BotOpenData ??= new() { ["legendary_lootbot"] = 13 };
    }

    static void FillBag()
    {
        // Pieces without a rarity are left out. At least one must remain, since the loop below
        // takes a remainder by their count.
        var found = DataStore.EquippableLookup.itemDataList.FindAll(item => item.rarityData.rarity != Rarity.RarityKey.none);
        for (var i = 0; i < Pieces; i++)
        {
            // Steps of seven mix the kinds: of 10 found, the indexes run 0, 7, 4, 1. Levels climb
            // from 1 to 20 and start over, so the last piece, i = 35, has level 16.
            var item = new EquippableItem(found[i * 7 % found.Count], 1 + i % Level);
            // Of what nobody knows, every second piece has been identified.
            if (i % 2 == 0) item.CustomItemData.SetState(ItemState.none);
            InventoryManager.Instance.Add(item, overrideBagLimit: true);
            // Takes nine of the 36, at 3, 7 and so on up to 35. These are all odd, so the stash
            // gets only pieces whose state was not set above.
            if (i % 4 == 3) StashManager.Instance.Stash(item);
        }
    }

    static void Dress(HeroUnit hero)
    {
        foreach (var id in worn)
        {
            var item = new EquippableItem(DataStore.EquippableLookup[id]!, Level);
            // Each piece passes through the bag and is taken out before it is put on, so that it
            // is not held twice.
            InventoryManager.Instance.Add(item, overrideBagLimit: true);
            InventoryManager.Instance.Remove(item);
            hero.Equip(item);
        }
        hero.currentParagonPoints.Load(new() { paragonStats = [.. season.Select(slot => new ParagonStat(slot.Slot, slot.Points))] });
    }

    /// <summary>
    /// The item's id doubles as the id of its instance, so each kind makes one stack, with its
    /// amount in RemainingUses.
    /// </summary>
    static ItemInstance Own(KeyValuePair<string, int> thing) => new() { ItemId = thing.Key, ItemInstanceId = thing.Key, RemainingUses = thing.Value };
}
