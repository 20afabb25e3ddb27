using static Rarity;

// What a run puts into its rooms beside enemies, and what it rolls for.
public sealed partial class RiftManager
{
    const float CrateRadius = 25, PortalRadius = 15, HeroDistance = 7, RoomAround = 5;
    const float SecondsBetweenCoins = 0.05f, SecondsBetweenPrizes = 1;
    const float PrizeFlight = 3, PrizeHeight = 5, PrizeEdgeDistance = 10;

    Routine? coinsOfChest;

    public static float rareChance = 50, epicChance = 75, legendaryChance = 95;

    public Template operationPortal = OperationPortal.Template;
    public Template bonusCrate = PropTemplates.BonusCrate, bonusCrateOperationXP = PropTemplates.ExperienceCrate;

    /// <summary>
    /// Lets the chest at the end throw out what is in it, one kind a second. Gives what the player is to be granted at once, whatever becomes of the pickups:
    /// all but coins and gear.
    /// </summary>
    public List<Prize> SpawnPrizes(Vector3 spawnPosition)
    {
        var granted = new List<Prize>();
        var floor = current_floor!.floorData;
        var isPaid = OperationManager.Instance.HasCollectedOperationRewards(floor.id);
        Log.Info($"Prizes of {floor.Id}, {(isPaid ? "once more" : "for the first time")}");
        var delay = 0f;
        foreach (var prize in isPaid ? floor.SecondaryPrizes : floor.firstTimePrizes)
        {
            if (prize.serverObject is VirtualCurrencyData { localItemID: CurrencyManager.COIN_ID })
                coinsOfChest = PoolManager.Instance.SpawnCoinsRoutine(prize.quantity, spawnPosition, SecondsBetweenCoins, useCoinDropBase: false);
            else if (prize.serverObject is ItemData item && item.serverObjectType is not (ServerObjectType.CRAFTING_ITEM or ServerObjectType.PET))
            {
                SpawnPrize(item, prize.quantity, spawnPosition, delay, granted);
                delay += SecondsBetweenPrizes;
            }
        }
        return granted;
    }

    /// <summary>Who leaves a won floor takes its prizes along, wherever they lie, and also when the chest is not open yet.</summary>
    public void TakePrizesAlong()
    {
        if (Game.CurrentGameMode != GameMode.Operation) return;
        if (current_room.OrNone() is FinalRoom room) room.OpenChest();
        if (!currentOperationStatistics.Completed) return;
        coinsOfChest?.Stop();
        foreach (var pickup in App.Scenes.FindAll<CollectableSpawn>().ToArray()) pickup.PickUp();
    }

    /// <summary>Throws a prize to where there is room around it.</summary>
    public void JumpToPosition(Vector3 spawnPosition, SceneObject? go, float delay)
    {
        if (go is null) return;
        go.Place.Position = spawnPosition;
        go.Place.JumpTo(Controls.GetBestPositionFromEdge(spawnPosition, PrizeEdgeDistance), PrizeHeight, 1, PrizeFlight).Delay(delay);
    }

    /// <summary>One crate in two holds something useful in place of the coins.</summary>
    public SceneObject SpawnBonusCrate(SceneObject parent)
    {
        var crate = bonusCrate.Create(NearHero(CrateRadius), Quaternion.Identity, parent);
        crate.Get<BonusCrate>()!.setBonusIndex = App.Chance.Whole(0, 2);
        return crate;
    }

    public SceneObject SpawnBonusCrateOperationXP(SceneObject parent) => bonusCrateOperationXP.Create(NearHero(CrateRadius), Quaternion.Identity, parent);
    public SceneObject SpawnOperationPortal() => operationPortal.Create(NearHero(PortalRadius));

    public static RarityKey RollBuffRarity() => GetBuffRarity(RandomHelper.GetInRangeMaxInclusive(1, 100));

    /// <summary>What the shop of a run offers: nothing twice, and of what heals or charges only one each. There are fewer when the game has no more.</summary>
    public List<RiftItemData> GetRiftShopRolls(int numberOfRolls)
    {
        var rolls = new List<RiftItemData>();
        while (rolls.Count < numberOfRolls && DataStore.RiftItemDataList.Exists(IsNew))
            if (DataStore.GetRiftItemOfRarity(RollBuffRarity()) is { } item && IsNew(item)) rolls.Add(item);
        return rolls;

        bool IsNew(RiftItemData item) =>
            !rolls.Exists(other => other == item || item is HealthItemData && other is HealthItemData || item is SuperItemData && other is SuperItemData);
    }

    internal static RarityKey GetBuffRarity(int roll) =>
        roll >= legendaryChance ? RarityKey.legendary : roll > epicChance ? RarityKey.epic : roll > rareChance ? RarityKey.rare : RarityKey.common;

    void SpawnPrize(ItemData prize, int quantity, Vector3 position, float delay, List<Prize> granted)
    {
        if (prize is VirtualCurrencyData currency)
        {
            JumpToPosition(position, Grant(currency.SpawnItem(position, quantity), currency, quantity), delay);
            return;
        }
        for (; quantity > 0; quantity--)
        {
            var found = prize is RandomArtifactData any ? AnyOf(DataStore.GetArtifactItemsOfRarity(any.rarityData.rarity)) : prize;
            var pickup = found is EquippableItemData gear
                ? LootManager.Instance.SpawnItem(gear.rarityData.rarity, SlotOf(gear), HeroManager.Instance.GetClassLevel())
                : Grant(found.SpawnItem(position), found, 1);
            if (found is not LootBotData) JumpToPosition(position, pickup, delay);
        }

        SceneObject Grant(SceneObject pickup, ItemData item, int count)
        {
            pickup.Get<CollectableSpawn>()!.IsGranted = true;
            granted.Add(new Prize(item, count));
            return pickup;
        }
    }

    /// <summary>Gear without a slot stands for any of its rarity. Backpacks are not among them.</summary>
    internal static EquippableSlotType SlotOf(EquippableItemData gear) =>
        gear.type == EquippableSlotType.None ? (EquippableSlotType)RandomHelper.GetInRange((int)EquippableSlotType.Weapon, (int)EquippableSlotType.Backpack)
            : gear.type;

    static T AnyOf<T>(List<T> items) => items[RandomHelper.GetInRange(0, items.Count)];

    /// <summary>A point about the hero, neither under its feet nor against a rock if there is any other.</summary>
    static Vector3 NearHero(float radius)
    {
        const int MostTries = 20;
        var (centre, point) = (HeroManager.localHero.OrNone()?.Place.Position ?? HeroManager.CURRENT_TELEPORT_LOCATION, default(Vector3));
        for (var tries = 0; tries < MostTries; tries++)
        {
            point = NavMeshHelper.GetPositionOnNavMesh(centre, radius, returnInitialPositionOnFail: true, insideUnitSphere: true);
            if (Vector3.Distance(point, centre) > HeroDistance && App.Ground.RoomAround(point) > RoomAround) break;
        }
        return point;
    }
}
