using System.Text.Json;
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>
/// Keeps the records of the hero classes, sets up the hero of this device from the one that is played, and holds what the player has equipped.
/// </summary>
public sealed partial class HeroManager : PlayFabSingleton<HeroManager>
{
    public const string FirstClass = "ship_1";
    const float SecondsHome = 0.2f;

    /// <summary>The hero of this device; nothing until the player has spawned.</summary>
    public static HeroUnit? localHero;

    /// <summary>The home of all heroes in the hub.</summary>
    public static readonly Vector3 HOME_TELEPORT_LOCATION = new(120, 0, -28);

    /// <summary>Where the player's object appears next.</summary>
    public static Vector3 CURRENT_TELEPORT_LOCATION = HOME_TELEPORT_LOCATION;

    /// <summary>Heroes come without the abilities of the artifacts: an operation is begun bare, and brings them itself.</summary>
    public static bool SkipApplyAbilitiesOnRespawn => Game.CurrentGameMode == GameMode.Operation;

    internal SaveSlot Slot { get; }

    /// <summary>The light of the hub.</summary>
    public EffectsData? effectsData;

    /// <summary>The classes that are being played, by their ids.</summary>
    public readonly Dictionary<string, ClassInfo> ships = [];

    /// <summary>The records of all classes that the player has, one for each.</summary>
    public List<ClassInfo.ServerData> savedClassInfoList = [];

    public string savedCurrentShipID = FirstClass;

    /// <summary>What the player wears, by slot; every hero is dressed from it.</summary>
    public Dictionary<EquippableSlotType, EquippableItem?> equippedDictionary = [];

    public HeroManager() => Slot = new SaveSlot(() => ServerDictionary);

    public static event Action<ClassInfo>? SE_ClassInfoInitialised;
    public static event Action<HeroUnit>? SE_HeroInitialised;

    /// <summary>Raised by the hero's <see cref="HeroEquippedItems"/>.</summary>
    public static Action<EquippableItem>? SE_HeroEquippedItem, SE_HeroUnEquippedItem;

    public static event Action? E_TeleportPlayerHome;

    public IReadOnlyList<ShipData> allShipData => DataStore.ShipLookup.itemDataList;

    public Dictionary<string, string> ServerDictionary => new()
    {
        [UserDataKeys.ShipData] = SerializeData(),
        [UserDataKeys.CurrentShip] = savedCurrentShipID,
    };

    /// <summary>The class whose heroes are stood up. One that this game does not know is played as the first.</summary>
    public static ShipData PlayedShip =>
        DataStore.ShipLookup[Instance.OrNone()?.savedCurrentShipID ?? FirstClass] ?? App.Definitions.Find<ShipData>(FirstClass)!;

    ClassInfo? PlayedClass => ships.GetValueOrDefault(savedCurrentShipID);

    public static bool IsLocalHero(HeroUnit unit) => unit == localHero;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Instance != this) return;
        localHero = null;
        CURRENT_TELEPORT_LOCATION = HOME_TELEPORT_LOCATION;
        effectsData = App.Definitions.Find<EffectsData>("hub_light");
        RemoveAllItems();
    }

    protected override void OnStart() => PlayfabManager.Instance.OrNone()?.TimedSaves.Add(() => Push());

    public override void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        TakeProgress();
        if (Slot.HasToRead()) DeserializeData(userData, null);
        ServerDataInitialized = true;
    }

    /// <summary>Reads the records out of the player's saved data. Until the tutorial is done, every login begins anew.</summary>
    public void DeserializeData(IReadOnlyDictionary<string, UserDataSlot> result, Action? callback)
    {
        Slot.Clear();
        savedClassInfoList = PlayfabManager.Instance.HasCompletedTutorial ? Slot.Read<List<ClassInfo.ServerData>>(result, UserDataKeys.ShipData) ?? [] : [];
        if (savedClassInfoList.Count == 0) savedClassInfoList.Add(new ClassInfo.ServerData(FirstClass));
        savedCurrentShipID = result.GetValueOrDefault(UserDataKeys.CurrentShip)?.Value ?? FirstClass;
        foreach (var (id, played) in ships) played.LoadData(GetRecord(id));
        callback?.Invoke();
    }

    /// <summary>Reads the records again. When that fails, everything stays as it is.</summary>
    public void Pull() => PlayfabManager.Instance.GetUserData([UserDataKeys.ShipData, UserDataKeys.CurrentShip], result => DeserializeData(result, null));

    /// <summary>Writes the records if they have changed.</summary>
    public void Push(Action? callback = null)
    {
        TakeProgress();
        Slot.Push(callback);
    }

    public string SerializeData()
    {
        TakeProgress();
        return JsonSerializer.Serialize(savedClassInfoList, Wire.Json);
    }

    /// <summary>Makes a hero that of this device: from the record of its class, with the player's gear on.</summary>
    public void InitialiseClassInfo(ClassInfo classInfo, HeroUnit hero)
    {
        TakeProgress();
        ships.Clear();
        ships[hero.data.ID] = classInfo;
        savedCurrentShipID = hero.data.ID;
        classInfo.LoadData(GetRecord(savedCurrentShipID));

        localHero?.Deactivate();
        localHero = hero;
        hero.SetPhotonCharacter();
        hero.heroStats = new HeroStats(hero.data.GetScaledShipStats(classInfo.PlayerXpData.normalLevel), hero, setStats: false);
        hero.heroStats.E_OnHeroStatChanged += hero.character.CharacterAnimation.OnLocalHeroStatsChanged;
        hero.SetEquippedItems();
        hero.heroStats.SetListener(hero);
        hero.FillClip();
        hero.character.CharacterGear.SetCurrentGear(hero);
        hero.character.CharacterGear.Get<Figure>()!.Silhouette = Style.Accent.WithAlpha(0.6f);
        hero.SetShipCurrentVitals(new CurrentVitals(hero.MaxHealth));
        var atWork = AttributeManager.Release();
        if (!SkipApplyAbilitiesOnRespawn) ArtifactManager.ApplyAbilities();
        AttributeManager.GiveBack(atWork);

        SE_ClassInfoInitialised.Raise(classInfo);
        SE_HeroInitialised.Raise(hero);
        if (!Slot.CanWrite) AlertModule.Instance.OrNone()?.Show(CVLocalization.GetTranslation("ClassRecordsUnreadable"), AlertType.ERROR, 6);
    }

    public void TeleportPlayerHome(bool reviveOnFinish, Action? onCompleteAction = null)
    {
        E_TeleportPlayerHome.Raise();
        App.Ground.TryNearest(HOME_TELEPORT_LOCATION, out var home);
        localHero!.Teleport(home, SecondsHome, reviveOnFinish, onCompleteAction);
        if (effectsData is not null) EffectsManager.ApplySettings(effectsData);
    }

    /// <summary>
    /// For each frame in which nothing may hurt the hero: a roll or a buff ends all that keeps it safe, and after a lost connection it is another one.
    /// </summary>
    public static void KeepSafe()
    {
        if (localHero.OrNone() is { isInvunerable: false } hero) hero.SetInvunerable(0);
    }

    public ClassInfo.ServerData? GetClassInfoServerData(string shipId) => savedClassInfoList.Find(record => record.id == shipId);
    public ClassInfo.ServerData? GetCurrentShipServerData() => GetClassInfoServerData(savedCurrentShipID);
    public ShipData? GetCurrentShipData() => GetCurrentShipServerData() is { } record ? DataStore.ShipLookup[record.id] : null;

    /// <summary>Takes over the season's points of a record that the backend has changed. All else in it may have gone on here since.</summary>
    public void ReplaceRecord(ClassInfo.ServerData record)
    {
        GetRecord(record.id).currentParagonPointsServerData = record.currentParagonPointsServerData;
        ships.GetValueOrDefault(record.id)?.hero.currentParagonPoints.Load(record.currentParagonPointsServerData);
    }

    public int GetClassLevel() => PlayedClass?.PlayerXpData.normalLevel ?? GetCurrentShipServerData()?.levelServerData?.normalLevel ?? 1;

    /// <summary>The part of the way to the next class level.</summary>
    public float GetClassProgress() => PlayedClass?.PlayerXpData.GetProgressFraction() ?? 0;

    /// <summary>The levels of the season and of the class together.</summary>
    public int GetCombinedLevel() => PlayerManager.Instance.GetSeasonLevel() + GetClassLevel();

    public void AddXP(int amount) => PlayedClass?.AddXP(amount);
    public int GetNextLevelXp() => PlayedClass?.PlayerXpData.NextLevelXP() ?? 0;

    public void Add(EquippableItem item) => equippedDictionary[item.Type] = item;

    public void RemoveAllItems() => equippedDictionary = HeroEquippedItems.Slots.ToDictionary(slot => slot, _ => (EquippableItem?)null);

    /// <summary>Equips what the player's saved inventory says. An item that cannot be restored leaves its slot empty.</summary>
    public void Generate(EquippedBagData bag)
    {
        RemoveAllItems();
        foreach (var (slot, saved) in bag.equippedCustomDataDictionary)
        {
            if (saved is null) continue;
            var item = new EquippableItem();
            if (item.ConstructServerItem(saved)) equippedDictionary[slot] = item;
        }
    }

    public bool HasItemOfTypeEquipped(EquippableSlotType slot) => equippedDictionary.GetValueOrDefault(slot) is not null;

    public List<EquippableItem> GetBagItemsByRarity(Rarity.RarityKey rarity) =>
        [.. equippedDictionary.Values.OfType<EquippableItem>().Where(item => item.ItemData.rarityData.rarity == rarity)];

    public void UpgradeItem(EquippableItem item, int level) => equippedDictionary.GetValueOrDefault(item.Type)?.CustomItemData.SetLevel(level);

    /// <summary>Takes an item off and out of the player's possession at once. Without a server, on the training ground, the item is only here.</summary>
    public void ImmediateUnEquipRemove(EquippableItem item)
    {
        localHero!.UnEquip(item);
        equippedDictionary[item.Type] = null;
        PlayfabManager.Instance.OrNone()?.RemovePlayerLootStaggered([item]);
    }

    /// <summary>The mean level of what the local hero wears.</summary>
    public int GetAverageLevelOfEquippedGear()
    {
        var worn = localHero?.shipEquippedItems.GetAllEquippedItems().OfType<EquippableItem>().ToArray() ?? [];
        return worn.Length == 0 ? 0 : (int)Math.Round(worn.Average(item => item.LevelData.level));
    }

    /// <summary>The record of a class, a fresh one when it was never played.</summary>
    ClassInfo.ServerData GetRecord(string id)
    {
        if (GetClassInfoServerData(id) is { } known) return known;
        var record = new ClassInfo.ServerData(id);
        savedClassInfoList.Add(record);
        return record;
    }

    /// <summary>Takes what has changed in the class that is played into its record.</summary>
    void TakeProgress()
    {
        foreach (var played in ships.Values)
        {
            if (!played.HasDirtyData()) continue;
            played.SaveData();
            Slot.IsDirty = true;
        }
    }
}
