using Corvane;

/// <summary>The hero's figure: the one that plays, and the one that stands in menus. What they wear when a slot is empty is the gear that everybody begins with.</summary>
static class HeroRig
{
    /// <summary>The joint that holds the gun, and with it all that goes with the right hand.</summary>
    public static readonly Handle WeaponHolder = "Trigger_Right";

    public static readonly Handle BackpackHolder = "Back";

    public static readonly Template MenuModel = new("Menu Hero", () => new SceneObject("Menu Hero",
        new Figure(HeroSkeleton.Joints), new Animator(HeroMoves.Graph) { IsRealTime = true }, new CharacterUI()));

    /// <summary>What the hands do with each kind of gun, in place of what they do with a rifle.</summary>
    public static readonly Dictionary<WeaponType, ClipSet> Handlings = new()
    {
        [WeaponType.RIFLE] = [],
        [WeaponType.SNIPER] = HeroMoves.Sniper.InPlaceOf(HeroMoves.Rifle),
        [WeaponType.SHOTGUN] = HeroMoves.Shotgun.InPlaceOf(HeroMoves.Rifle),
        [WeaponType.PISTOL] = HeroMoves.Pistol.InPlaceOf(HeroMoves.Rifle),
    };

    /// <summary>In the order in which a hero is dressed.</summary>
    public static readonly EquippableSlotType[] Slots =
        [EquippableSlotType.Legs, EquippableSlotType.Body, EquippableSlotType.Arms, EquippableSlotType.Helmet, EquippableSlotType.Backpack, EquippableSlotType.Weapon];

    /// <summary>The gear of empty slots: the definitions without a rarity, one for each slot.</summary>
    public static Dictionary<EquippableSlotType, EquippableItemData> DefaultGear =>
        DataStore.EquippableLookup.itemDataList.FindAll(item => item.rarityData.rarity == Rarity.RarityKey.none).DistinctBy(item => item.type).ToDictionary(item => item.type);

    /// <summary>The figure that plays, to be put into a hero.</summary>
    public static SceneObject Build()
    {
        var (animation, gear) = (new CharacterAnimation { velocityMultiplier = 1 }, new CharacterGear());
        var animator = new Animator(HeroMoves.Graph) { KeepsState = true, Aims = { new Aim("Chest") { Pointer = "Muzzle", Limit = 75 } } };
        return new SceneObject("Rig", new Character { characterAnimation = animation, characterGear = gear })
            .With(new SceneObject("Model", new Figure(HeroSkeleton.Joints), animator, gear, animation));
    }

    /// <summary>Puts a definition on a figure: most go with its joints, some are objects of their own below the joint that holds them. Gives back such an object.</summary>
    public static SceneObject? Show(Figure figure, EquippableSlotType slot, EquippableItemData data)
    {
        var holder = slot switch
        {
            EquippableSlotType.Weapon => WeaponHolder,
            EquippableSlotType.Backpack => BackpackHolder,
            _ => default,
        };
        var isSeparate = data is { UsesPrefab: true, SpecialPrefab: not null } && holder != default;
        figure.Wear(slot.ToString(), isSeparate ? null : data.model, on: slot == EquippableSlotType.Weapon ? WeaponHolder : default);
        if (!isSeparate) return null;
        var held = data.SpecialPrefab!.Create(figure.Holder(holder));
        held.Place.LocalPosition = data.equippedPosition;
        held.Place.LocalRotation = Turn.Euler(data.equippedRotation);
        held.Place.LocalScale = data.equippedScale;
        return held;
    }
}
