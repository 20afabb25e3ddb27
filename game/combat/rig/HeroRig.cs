/// <summary>
/// The hero's figure: the one that plays, and the one that stands in menus. What they wear when a slot is empty is the gear that everybody begins with.
/// </summary>
static class HeroRig
{
    /// <summary>The joint that holds the gun, and with it all that goes with the right hand.</summary>
    public static readonly Handle WeaponHolder = "Trigger_Right";

    public static readonly Handle BackpackHolder = "Back";

    public static readonly Template MenuModel = new("Menu Hero", () => new SceneObject("Menu Hero",
        new Figure(HeroSkeleton.Joints), new Animator(HeroMoves.Graph) { IsRealTime = true }, new CharacterUI()));

    /// <summary>Empty cases that jump out of the gun, one with each shot.</summary>
    public static readonly Template Shells = new("Hero Shells", () => new SceneObject("Shells", new Particles(new Emitter
    {
        Life = (0.5f, 0.7f), Middle = new(0.1f, 0.4f, 0.2f), Direction = new(1, 1.1f, -0.3f), Angle = 14, Speed = (9, 13), Gravity = 46, Size = (0.34f, 0.42f),
        Sizes = [1, 1, 0.9f, 0],
        Shape = SpriteShape.Square, Turned = (0, 360), Spin = (-900, 900),
        Colors = [Color.Hex("#FFE9A8").Times(1.4f), Color.Hex("#FFB640"), Color.Hex("#C77A1E")],
    }) { PlaysAtOnce = false }));

    /// <summary>What the feet stir up: a little with each step, and a burst where a roll lands.</summary>
    public static readonly Template Dust = new("Hero Dust", () => new SceneObject("Dust", new TrailSystem(), new Particles(new Emitter
    {
        Burst = 7, Life = (0.3f, 0.5f), From = EmitFrom.Disc, Radius = 0.4f, Middle = new(0, 0.3f, 0), IsOutward = true, Speed = (1, 3), Drag = 3, Gravity = -5,
        Size = (0.7f, 1.2f), Sizes = [0.4f, 1, 0.8f, 0],
        Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-60, 60), Colors = [Color.White.WithAlpha(0.5f), Color.White.WithAlpha(0.25f)],
    }) { PlaysAtOnce = false }));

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
        [EquippableSlotType.Legs, EquippableSlotType.Body, EquippableSlotType.Arms, EquippableSlotType.Helmet, EquippableSlotType.Backpack,
            EquippableSlotType.Weapon];

    /// <summary>The gear of empty slots: the definitions without a rarity, one for each slot.</summary>
    public static Dictionary<EquippableSlotType, EquippableItemData> DefaultGear =>
        DataStore.EquippableLookup.itemDataList.FindAll(item => item.rarityData.rarity == Rarity.RarityKey.none).DistinctBy(item => item.type)
            .ToDictionary(item => item.type);

    /// <summary>The figure that plays, to be put into a hero.</summary>
    public static SceneObject Build()
    {
        var gear = new CharacterGear();
        var animation = new CharacterAnimation
        {
            velocityMultiplier = 1, footStepsSFX = App.Definitions.Find<SoundData>("footsteps"), rollLandSFX = App.Definitions.Find<SoundData>("roll_landing"),
        };
        var animator = new Animator(HeroMoves.Graph) { KeepsState = true, Aims = { new Aim("Chest") { Pointer = "Muzzle", Limit = 75 } } };
        return new SceneObject("Rig", new Character { characterAnimation = animation, characterGear = gear })
            .With(new SceneObject("Model", new Figure(HeroSkeleton.Joints), animator, gear, animation));
    }

    /// <summary>
    /// Puts a definition on a figure: most go with its joints, some are objects of their own below the joint that holds them. Gives back such an object.
    /// </summary>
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
        // Who hides the figure hides it as well.
        held.SetLayerBelow(figure.Object.Layer);
        Hide(held, figure.IsHidden);
        return held;
    }

    /// <summary>Hides all that is seen of an object, or shows it again. Everything else about it goes on.</summary>
    public static void Hide(SceneObject thing, bool isHidden)
    {
        var visuals = new List<Visual>();
        thing.CollectBelow(visuals, withInactive: true);
        foreach (var visual in visuals) visual.IsHidden = isHidden;
    }
}
