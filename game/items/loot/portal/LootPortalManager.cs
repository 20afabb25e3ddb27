using static Rarity;

/// <summary>
/// Shows how a loot bot is opened: the selected one shakes and bursts, and what was in it dives into the pool and rises again. The player has it all by then.
/// A tap skips the wait for the burst, and later the rest that each item has for itself.
/// </summary>
public sealed partial class LootPortalManager : Singleton<LootPortalManager>
{
    const float SecondsBetweenOrbs = 0.1f, SecondsToSplash = 0.7f, SecondsOfSplash = 2;
    const float SecondsPerItem = 1, SecondsPerPickup = 0.3f;

    /// <summary>Until the reveal of prizes covers the stage.</summary>
    const float SecondsToReveal = 0.8f;

    /// <summary>Orbs go on below the pool, so that they fall into it steeply.</summary>
    static readonly Vector3 depth = new(0, -15, 0);

    /// <summary>The one that stands on the stage.</summary>
    public static LootBotOpener? SelectedBot;

    /// <summary>What is in the bot that is being opened.</summary>
    public static List<ItemData> rolledItemDatas = [];

    /// <summary>What the player has got for each of them.</summary>
    public static List<PlayerPrizeReward> rewards = [];

    public required Sequence director;
    public required PortalCamera portalCamera;
    public required SceneObject[] _lootSpawnPositions;
    public required Dictionary<string, LootBotOpener> lootBotDictionary;

    /// <summary>One for each item, where its orb meets the pool.</summary>
    public required Particles[] smallSplashPSArray;

    /// <summary>Covers the screen during the show, and takes the taps that skip.</summary>
    public required SceneObject skipArea;

    /// <summary>The moonstones for an artifact that the player has in its highest rank already.</summary>
    public Dictionary<RarityKey, int> moonStoneDictionary = new()
    {
        [RarityKey.common] = 5, [RarityKey.rare] = 15, [RarityKey.epic] = 40, [RarityKey.legendary] = 120, [RarityKey.mythic] = 300,
    };

    /// <summary>Just before the burst.</summary>
    public float firstSkipTime = PortalScene.Burst - 0.15f;

    public float jumpPower = 16, jumpDuration = 1.15f;
    public Action? callBackAction;

    readonly List<SceneObject> spawnedLoot = [];
    bool isHurried;

    /// <summary>Raised with everything that an opening brought.</summary>
    public event Action<List<ItemData>>? E_RolledItems;

    /// <summary>A bot is being opened, perhaps while nobody watches any more. There is room for one.</summary>
    public bool IsPlaying { get; private set; }

    public void SetSelectedBot(string itemID)
    {
        if (!lootBotDictionary.TryGetValue(itemID, out var opener) || opener == SelectedBot) return;
        SelectedBot.OrNone()?.Object.IsActive = false;
        SelectedBot = opener;
        opener.BotFallIn();
        director.Bind(PortalScene.CameraTrack, portalCamera.Object);
        director.Bind(PortalScene.MoveTrack, opener.Object);
        director.Bind(PortalScene.LookTrack, opener.Object);
    }

    /// <summary>Plays the opening of the selected bot; the callback comes when it is over, and lets the loot appear.</summary>
    public void StartGemBreakdown(Action? callback)
    {
        callBackAction = callback;
        ViewManager.instance.HideCurrentView();
        portalCamera.Object.IsActive = true;
        portalCamera.Show(PortalCamera.Opening);
        skipArea.IsActive = IsPlaying = true;
        Rewind();
        director.Play();
    }

    public void Skip()
    {
        if (director.Time < firstSkipTime) director.Time = firstSkipTime;
        else isHurried = true;
    }

    public void OnLootBotExplode() => StartRoutine(Burst());

    public void OnLootBotEnd() => callBackAction?.Invoke();

    /// <summary>What the player gets for the contents of a bot. An artifact that can rise no further turns into moonstones; the reveal shows both.</summary>
    public List<PlayerPrizeReward> MakeRewards(List<ItemData> contents)
    {
        PrizeViewController.duplicateRewards.Clear();
        var made = new List<PlayerPrizeReward>();
        foreach (var definition in contents)
        {
            if (definition is ArtifactData artifact && artifact.GetRank() + made.Count(prize => prize.serverObject == artifact) >= artifact.MaxRank)
            {
                Log.Info("Duplicate Artifact over max");
                PrizeViewController.duplicateRewards.Add(new PlayerPrizeReward(artifact, 1) { maxedDuplicate = true });
                made.Add(PlayerPrizeReward.BuildPrize(nameof(PlayFabVirtualCurrency.MS), moonStoneDictionary.GetValueOrDefault(artifact.rarityData.rarity, 1)));
            }
            else made.Add(new PlayerPrizeReward(definition, 1)
                { item = definition is EquippableItemData equipment ? LootManager.RollForGacha(equipment) : null });
        }
        return made;
    }

    /// <summary>Lets the items appear one by one, and then shows them as prizes.</summary>
    public IEnumerator<Wait> SpawnLoot()
    {
        portalCamera.Show(PortalCamera.Loot);
        for (var i = 0; i < rolledItemDatas.Count; i++)
        {
            SpawnLootAtPosition(rolledItemDatas[i], rewards[i].item, i);
            yield return Rest(SecondsPerItem);
        }
        StartRoutine(CollectLoot());
    }

    public void SpawnLootAtPosition(ItemData data, EquippableItem? item, int position)
    {
        var at = _lootSpawnPositions[position % _lootSpawnPositions.Length].Place.Position;
        spawnedLoot.Add(data is PetData pet ? ShowPet(pet, at) : item is null
            ? LootManager.Instance.SpawnItemAtPosition(data, at) : LootManager.SpawnItemAtPositionForGacha(item, at));
        data.rarityData.portalCollectPS.Create(at);
        if (SoundOf(data.rarityData.rarity) is { } sound)
            SoundManager.Instance.OrNone()?.PlaySound(sound, hasRandomVolume: true, hasRandomPitch: true, volume: 1, pitch: 1);
    }

    public IEnumerator<Wait> CollectLoot()
    {
        yield return Rest(0.2f);
        foreach (var pickup in spawnedLoot)
        {
            if (pickup.Get<EquippableItemSpawn>() is { } equipment) equipment.itemSpawnData.ItemData.rarityData.SpawnPickUpParticleSystem(pickup.Place);
            pickup.Destroy();
            yield return Rest(SecondsPerPickup);
        }
        spawnedLoot.Clear();
        if (skipArea.IsActive) Reveal(rolledItemDatas, rewards);
        else RevealLater(rolledItemDatas, rewards);
        yield return Wait.Seconds(SecondsToReveal);
        skipArea.IsActive = IsPlaying = false;
        portalCamera.Show(PortalCamera.Choice);
        Rewind();
    }

    /// <summary>Shows what was in a bot to somebody who has not seen the show to its end, once nothing else goes on.</summary>
    public void RevealLater(List<ItemData> contents, List<PlayerPrizeReward> rewards) => ViewManager.instance.PerformActionAfterCondition(
        () => Reveal(contents, rewards),
        () => !IsPlaying && ViewManager.IsAtRest && ViewManager.instance.CurrentView?.name is viewName.mainView or viewName.lootBotView);

    public static Template GetOrbFromRarity(RarityKey rarity) => PortalScene.Orbs.GetValueOrDefault(rarity) ?? PortalScene.Orbs[RarityKey.common];

    protected override void OnDestroyed()
    {
        if (Instance == this) SelectedBot = null;
        base.OnDestroyed();
    }

    /// <summary>Shows what an opening brought, and lets others hear of the best.</summary>
    void Reveal(List<ItemData> contents, List<PlayerPrizeReward> rewards)
    {
        E_RolledItems.Raise(contents);
        foreach (var item in contents)
            FirebaseAnalyticsService.Instance.OrNone()?.LogRavenholdLootCollectedEvent(item.localItemID, $"{item.rarityData.rarity}");
        foreach (var prize in rewards)
            if (prize.serverObject!.rarityData.rarity == RarityKey.legendary)
                ChatManager.Instance.OrNone()?.SendLegendaryItemEvent(prize.serverObject.localItemID);
        PrizeManager.Instance.ShowPrizes(rewards);
    }

    /// <summary>It looks at whoever has found it.</summary>
    static SceneObject ShowPet(PetData data, Vector3 at)
    {
        var pet = data.SpawnLootPet(at + Vector3.UnitY);
        pet.Place.Rotation = Turn.Yaw(CollectableSpawn.TowardsPlayer);
        return pet;
    }

    IEnumerator<Wait> Burst()
    {
        SelectedBot!.Explode();
        var start = SelectedBot.Place.Position + 3 * Vector3.UnitY;
        var count = Math.Min(rolledItemDatas.Count, _lootSpawnPositions.Length);
        for (var i = 0; i < count; i++)
        {
            var orb = GetOrbFromRarity(rolledItemDatas[i].rarityData.rarity).Create(start);
            orb.Place.JumpTo(_lootSpawnPositions[i].Place.Position + depth, jumpPower, 1, jumpDuration).Then(orb.Destroy);
            yield return Wait.Seconds(i < count - 1 ? SecondsBetweenOrbs : SecondsToSplash);
        }
        for (var i = 0; i < count; i++)
        {
            smallSplashPSArray[i].Tint = rolledItemDatas[i].rarityData.color;
            smallSplashPSArray[i].Object.IsActive = true;
            PortalScene.Play("loot_splash");
            yield return Wait.Seconds(SecondsBetweenOrbs);
        }
        yield return Wait.Seconds(SecondsOfSplash);
        foreach (var splash in smallSplashPSArray) splash.Object.IsActive = false;
    }

    /// <summary>The next tap ends it.</summary>
    Wait Rest(float seconds)
    {
        isHurried = false;
        var end = App.Time.Now + seconds;
        return Wait.Until(() => isHurried || App.Time.Now >= end);
    }

    void Rewind()
    {
        director.Stop();
        director.Time = 0;
        director.Show();
    }

    static SoundManager.REWARD_SOUNDS? SoundOf(RarityKey rarity) => rarity switch
    {
        RarityKey.common => SoundManager.REWARD_SOUNDS.COMMON_LOOT,
        RarityKey.rare => SoundManager.REWARD_SOUNDS.RARE_LOOT,
        RarityKey.epic => SoundManager.REWARD_SOUNDS.EPIC_LOOT,
        RarityKey.legendary => SoundManager.REWARD_SOUNDS.LEGENDARY_LOOT,
        _ => null,
    };
}
