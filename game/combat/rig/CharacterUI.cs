/// <summary>Dresses the hero of a menu: as the local hero, whose changes it follows, or as another player of the room.</summary>
public sealed class CharacterUI : Component
{
    /// <summary>Outlines are thinner where a figure is shown large.</summary>
    public float outlineMultiplier = 0.6f;

    public bool SetLocalPlayerOnStart = true;
    public SceneObject? weaponInstance, backpackInstance;

    Figure figure = null!;
    Animator anim = null!;

    /// <summary>What is shown in a slot that holds no item.</summary>
    public Dictionary<EquippableSlotType, EquippableItemData> defaultEquippableData { get => field ??= HeroRig.DefaultGear; set; } = null!;

    public Place WeaponHolderTransform => figure.Holder(HeroRig.WeaponHolder).Place;
    public Place BackpackHolderTransform => figure.Holder(HeroRig.BackpackHolder).Place;

    public void SetCurrentGear(HeroUnit hero)
    {
        foreach (var slot in HeroRig.Slots) TrySetPart(slot, hero.shipEquippedItems.GetEquippedItemOfType(slot)?.ItemData, isLocalPlayer: true);
    }

    /// <summary>Follows the local hero only.</summary>
    public void TrySetPart(EquippableSlotType slot, EquippableItemData? itemData, bool isLocalPlayer)
    {
        if (isLocalPlayer) TrySetPart(slot, itemData);
    }

    public void TrySetPart(EquippableSlotType slot, EquippableItemData? itemData)
    {
        var data = itemData ?? defaultEquippableData[slot];
        if (slot == EquippableSlotType.Weapon) weaponInstance?.Destroy();
        if (slot == EquippableSlotType.Backpack) backpackInstance?.Destroy();
        var separate = HeroRig.Show(figure, data.type, data);
        if (separate is not null)
        {
            ItemData.ChangeOutline(separate, outlineMultiplier);
            separate.SetLayerBelow(Object.Layer);
        }
        if (slot == EquippableSlotType.Weapon) weaponInstance = separate;
        if (slot == EquippableSlotType.Backpack) backpackInstance = separate;
        if (data is WeaponItemData weapon) anim.Use(HeroRig.Handlings[weapon.weaponType]);
    }

    /// <summary>Shows what another player of the room wears.</summary>
    public void SetNetworkState(PhotonPlayerManager player)
    {
        if (player.photonPlayer?.Properties.GetValueOrDefault("g") is not string text || CharacterGear.GearServerState.Read(text) is not { } state) return;
        foreach (var slot in HeroRig.Slots)
            if (state.equippedDictionary.ContainsKey(slot)) TrySetPart(slot, state.Find(slot));
    }

    /// <summary>Lets the hero make a gesture, a number of times.</summary>
    public void Play(Clip gesture, int times = 1) => StartRoutine(Act(gesture, times));

    protected override void OnCreated()
    {
        figure = Get<Figure>()!;
        anim = Get<Animator>()!;
        figure.OutlineScale = outlineMultiplier;
        CharacterGear.OnTrySetPart += TrySetPart;
    }

    protected override void OnDestroyed() => CharacterGear.OnTrySetPart -= TrySetPart;

    protected override void OnStart()
    {
        if (!SetLocalPlayerOnStart) return;
        if (HeroManager.localHero.OrNone() is { } hero) SetCurrentGear(hero);
        else foreach (var slot in HeroRig.Slots) TrySetPart(slot, null);
    }

    IEnumerator<Wait> Act(Clip gesture, int times)
    {
        anim.Clips[HeroMoves.Action] = gesture;
        anim.Set("Action", true);
        yield return Wait.RealSeconds(gesture.Length * times);
        anim.Set("Action", false);
    }
}
