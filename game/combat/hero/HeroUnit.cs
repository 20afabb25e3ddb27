/// <summary>
/// A player's hero: its parts, what it wears, and what runs every frame. Every game in a room has a copy of it for each player,
/// but only one decides what befalls it; see <see cref="IsDecidedHere"/>.
/// </summary>
public sealed partial class HeroUnit : Unit
{
    /// <summary>Whoever is below has fallen off the world.</summary>
    const float LowestPlace = -4;

    public HeroAbilities heroAbilities = null!;
    public HeroShooting heroShooting = null!;

    /// <summary>What every step, roll and teleport goes through. It stands on the player's object, so that all of the player moves.</summary>
    public CharacterMover cc = null!;

    /// <summary>What shots and blows hit. It is off while the hero is invulnerable.</summary>
    public SphereCollider col = null!;

    public Character character = null!;
    public Super super = null!;
    public Orbiter orbiter = null!;

    /// <summary>The hero's class.</summary>
    public ShipData data = null!;

    public CurrentParagonPoints currentParagonPoints = new();
    public HeroEquippedItems shipEquippedItems = new();

    /// <summary>There are none until the hero is set up, and without them it counts as dead.</summary>
    public HeroStats? heroStats;

    public CurrentVitals currentVitals = new(0);
    public MovementData movementData = null!;
    public Particles takeDamagePS = null!;

    /// <summary>Others forbid it to walk and to roll.</summary>
    public bool restrictMovement;

    /// <summary>The computer plays it, as an opponent.</summary>
    public bool isAIPlayer;

    /// <summary>Raised with the hero and whether it is the local one.</summary>
    public static event Action<HeroUnit, bool>? E_ShipStart;

    public static event Action<HeroUnit, bool, WeaponItemData>? E_ShipEquippedWeapon;
    public static event Action<HeroUnit, bool, WeaponItemData>? E_ShipUnequippedWeapon;

    /// <summary>The player's object in the room. Without a room, and for heroes that the computer plays, there is none.</summary>
    public RoomObject? PhotonView { get; set; }

    public HeroAbilities HeroAbilities => heroAbilities;
    public HeroShooting HeroShooting => heroShooting;
    public Character Character => character;
    public Super Super => super;
    public Orbiter Orbiter => orbiter;
    public HeroStats? HeroStats => heroStats;
    public CurrentVitals CurrentVitals => currentVitals;

    public bool isLocalPlayer => HeroManager.localHero == this;

    /// <summary>Only an opponent is aimed at, and the display of a duel has both already.</summary>
    public override bool ShowsInCurrentTargetUI => false;

    /// <summary>Heroes fight each other now, and their copies shoot.</summary>
    public bool IsNetworked => Game.CurrentGameMode == GameMode.Pvp;

    public bool CanMove => !HasStatus(UnitStatus.FROZEN) && !HasStatus(UnitStatus.STUNNED) && !isTeleporting && !IsDead && !restrictMovement;

    public MovementData CurrentMovementData => super.IsActive ? super.VehicleData!.MovementData : movementData;
    public float MovementSpeed => super.IsActive ? super.MovementSpeedGameplayValue : heroStats?.MovementSpeed ?? 0;

    /// <summary>Seconds from rest to full speed.</summary>
    public float Acceleration => super.IsActive ? super.AccelerationGameplayValue : movementData.TimeToMax;

    /// <summary>Seconds from full speed to rest.</summary>
    public float Deceleration => super.IsActive ? super.DecelerationGameplayValue : movementData.TimeToZero;

    /// <summary>Whether hits, statuses and health of this hero are settled on this device. The copies of other players' heroes only follow.</summary>
    bool IsDecidedHere => PhotonView?.Owner is not { IsLocal: false };

    protected override void OnCreated()
    {
        base.OnCreated();
        if (isAIPlayer) InitialiseRemotePlayer(1);
        heroAbilities = Get<HeroAbilities>()!;
        heroShooting = Get<HeroShooting>()!;
        col = Get<SphereCollider>()!;
        cc = GetAbove<CharacterMover>()!;
        Anim = character.GetBelow<Animator>();
        currentRollCount = MaxRolls;
    }

    protected override void OnStart() => E_ShipStart.Raise(this, isLocalPlayer);

    protected override void OnFrame()
    {
        if (IsDead)
        {
            RemindOfWayBack();
            return;
        }
        if (isLocalPlayer)
        {
            RechargeRolls();
            if (Place.Position.Y < LowestPlace)
            {
                Die();
                return;
            }
        }
        if (isLocalPlayer || IsNetworked) heroShooting.RunUpdate();
    }

    /// <summary>Whatever was under way when the hero was taken away has ended with it.</summary>
    protected override void OnDisabled()
    {
        isRolling = false;
        EndJourneys();
        CloseDeathOptions();
        // Nor does it stand on a pad any more.
        if (isLocalPlayer && ActionManager.CurrentItem is { } pad) ActionManager.RemoveItem(pad);
    }

    /// <summary>Stands up another player's hero: an enemy in duels, company anywhere else.</summary>
    public void InitialiseRemotePlayer(int level)
    {
        var isOpponent = PhotonManager.IsDuelRoom;
        damageTarget = isOpponent ? DamageTarget.ENEMY : DamageTarget.PLAYER;
        Object.Layer = isOpponent ? WorldLayers.Enemy : WorldLayers.OtherPlayers;
    }

    /// <summary>Stands the hero up in the local player's object.</summary>
    public void SetPhotonCharacter()
    {
        Object.SetParent(PhotonManager.localPlayer, keepWorldPlace: false);
        Place.LocalPosition = default;
        cc = GetAbove<CharacterMover>()!;
        Object.IsActive = true;
    }

    /// <summary>Another hero takes its place. It may be gone already, with the player's object of the last room.</summary>
    public void Deactivate()
    {
        CloseDeathOptions();
        if (!IsGone) Object.IsActive = false;
    }

    public void SetHeroStats(HeroStats stats) => heroStats = stats;

    public void SetStatsFromLevel(int level) => heroStats = new HeroStats(data.GetScaledShipStats(level), this, setStats: true);

    public float GetBaseModifiedStat(ModifierStatType type, EquippableSlotType[]? exceptions) =>
        heroStats?.GetBaseModifiedStat(type, shipEquippedItems, exceptions) ?? 0;

    public void Equip(EquippableItem item)
    {
        shipEquippedItems.EquipItem(item);
        character.CharacterGear.TrySetPart(item.Type, item);
        if (item.ItemData is not WeaponItemData weapon) return;
        Hold(weapon);
        FillClip();
        E_ShipEquippedWeapon.Raise(this, isLocalPlayer, weapon);
    }

    /// <summary>Takes an item off. Without a gun of its own the hero has the one that it began with.</summary>
    public void UnEquip(EquippableItem item)
    {
        shipEquippedItems.UnEquipItem(item);
        character.CharacterGear.TrySetPart(item.Type, null);
        if (item.ItemData is not WeaponItemData weapon) return;
        Hold(heroShooting.DefaultWeaponItemData);
        E_ShipUnequippedWeapon.Raise(this, isLocalPlayer, weapon);
    }

    /// <summary>Puts on what the player has equipped.</summary>
    public void SetEquippedItems()
    {
        shipEquippedItems = new HeroEquippedItems();
        foreach (var slot in Enum.GetValues<EquippableSlotType>())
            if (HeroManager.Instance.equippedDictionary.GetValueOrDefault(slot) is { } item) Equip(item);
    }

    /// <summary>What the equipped items change about an ability. An item may change it in one way only.</summary>
    public List<AbilityData.AbilityItemAttributeModifierPair> GetAllAbilityItemAttributesAndModifiersById(string abilityId)
    {
        var changes = new List<AbilityData.AbilityItemAttributeModifierPair>();
        foreach (var item in shipEquippedItems.GetAllEquippedItems())
        {
            if (item?.GetAllAbilityAttributesAndModifiersById(abilityId) is not { Count: > 0 } found) continue;
            if (found.Count > 1) throw new NotImplementedException("Support for multiple attributes per item has not been implemented");
            changes.Add(found[0]);
        }
        return changes;
    }

    public void FillClip() => heroShooting.RemainingBullets = heroStats?.ClipSize ?? 0;

    void Hold(WeaponItemData weapon)
    {
        heroShooting.currentWeaponData = weapon;
        heroShooting.currentProjectileData = weapon == heroShooting.DefaultWeaponItemData ? data.projectile ?? weapon.projectileData : weapon.projectileData;
        character.SetFireTransform(weapon.fireOffset);
    }
}
