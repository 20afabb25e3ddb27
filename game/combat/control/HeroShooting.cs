/// <summary>
/// The hero's gun. While the trigger is held it takes the nearest target in range, turns to it and fires as fast as the stats allow;
/// the clip reloads when it is empty, and after a pause in firing. In duels every game runs the opponent's gun too, by the trigger that the opponent sends.
/// </summary>
public sealed class HeroShooting : Component, IStreamed
{
    public HeroUnit hero = null!;
    public Character character = null!;

    /// <summary>Looks where the hero aims. Shots fly along it while there is no target.</summary>
    public SceneObject directionParent = null!;

    /// <summary>Degrees against the hero, as they were when it last aimed.</summary>
    public Vector3 directionParentRotation;

    /// <summary>The trigger. Whoever holds it says so: the fire button, or the opponent's game.</summary>
    public bool ShootingHeld;

    public int RemainingBullets;

    /// <summary>Seconds left of the reload, until the next shot, and until the gun reloads by itself; 0 when nothing is awaited.</summary>
    public float currentReloadingTime, currentShootWaitTime, currentAutoReloadTime;

    /// <summary>The pause in firing after which the gun reloads by itself.</summary>
    public float autoReloadTimeout = 1;

    /// <summary>Guns look for nothing but targets of a priority above the default.</summary>
    public static bool priorityTargetting;

    public IDamageable? currentTarget;

    /// <summary>What the last search found, and what belongs to the target.</summary>
    public Collider? targetCollider, currentTargetCollider;

    /// <summary>Seconds since the last search, and between two while the trigger is free.</summary>
    public float targetTimer, targetUpdate = 0.1f;

    public int ray_layer_mask = UnitManager.EnemyMask;

    /// <summary>What an opponent's hero shoots at: the hero of this device.</summary>
    public int remote_player_layer_mask = 1 << WorldLayers.LocalHero;

    public WeaponItemData currentWeaponData = null!;
    public ProjectileData currentProjectileData = null!;

    /// <summary>The gun of a hero that has none of its own.</summary>
    public WeaponItemData defaultWeaponItemData = null!;

    readonly Collider?[] inRangeEnemies = new Collider?[12];
    Routine? reload;

    /// <summary>Raised with the hero and whether it is the local one.</summary>
    public static event Action<HeroUnit, bool>? SE_HeroWeaponFired, SE_HeroWeaponReloaded, SE_EnemyTargeted, SE_CurrentTargetLost;

    public WeaponItemData DefaultWeaponItemData => defaultWeaponItemData;
    public bool IsReloading => currentReloadingTime > 0;
    public bool EnemyInRange => targetCollider is not null;
    public float Range => hero.super.IsActive ? hero.super.Range : Stat(ModifierStatType.Range);

    /// <summary>From 1 at the start of a reload down to 0.</summary>
    public float CurrentReloadPercentage => Stat(ModifierStatType.Reload_Time) is > 0 and var time ? currentReloadingTime / time : 0;

    /// <summary>From 0 to 1.</summary>
    public float CurrentAmmoPercentage => hero.heroStats is null ? 0 : (float)RemainingBullets / ClipSize;

    /// <summary>Heroes fight each other in this room.</summary>
    public static bool IsNetworked => PhotonManager.IsDuelRoom;

    int ClipSize => Math.Max(1, (int)Stat(ModifierStatType.Clip_Size));

    public void SetWeaponData(WeaponItemData data) => currentWeaponData = data;
    public void SetProjectileData(ProjectileData data) => currentProjectileData = data;

    /// <summary>One frame of the gun; the hero calls it while it lives.</summary>
    public void RunUpdate()
    {
        targetTimer += App.Time.Delta;
        if (targetTimer >= targetUpdate || ShootingHeld)
        {
            UpdateFindingTarget();
            targetTimer = 0;
        }
        if (ShootingHeld) UpdateFacingTarget();
        else LookAhead();
        character.CharacterAnimation.HoldingFire(ShootingHeld);
        UpdateShooting();
    }

    public void UpdateFindingTarget()
    {
        Array.Clear(inRangeEnemies);
        var found = App.Physics.Overlap(Place.Position, Range, inRangeEnemies, hero.isLocalPlayer ? ray_layer_mask : remote_player_layer_mask,
            withTriggers: true);
        targetCollider = Choose(inRangeEnemies.AsSpan(0, found));
        if (targetCollider is null) LoseTarget();
        else if (targetCollider != currentTargetCollider) Take(targetCollider);
    }

    public void UpdateFacingTarget()
    {
        if (currentTarget.OrNone() is not { } target)
        {
            character.CharacterAnimation.StopIK();
            return;
        }
        var aim = target.centralBodyTransform;
        directionParent.Place.LookAt(aim.Position with { Y = 0 });
        character.CharacterAnimation.UpdateIK(aim);
        // Felt only in a roll: otherwise the pace of firing replaces it in the same frame.
        Slow(Controls.defaultTargetSpeedMultiplier);
        directionParentRotation = ToPositive(Turn.ToEuler(directionParent.Place.LocalRotation));
    }

    /// <summary>A hero that rolls neither fires nor waits.</summary>
    public void UpdateShooting()
    {
        if (hero.isRolling) return;
        if (currentShootWaitTime > 0) currentShootWaitTime -= App.Time.Delta;
        if (IsReloadDue()) Reload();
        if (ShootingHeld) Fire();
        Slow(ShootingHeld ? Controls.defaultShootingSpeedMultiplier : Controls.defaultSpeedMultiplier);
    }

    public void Fire()
    {
        if (hero.heroStats is null || hero.CurrentHealth <= 0) return;
        if (RemainingBullets <= 0) return;
        // The vehicle takes no bullets, after which the gun would begin anew.
        if (!hero.super.IsActive) CancelReload();
        var rate = hero.super.IsActive ? hero.super.AttackSpeed : Stat(ModifierStatType.Fire_Rate) * Stat(ModifierStatType.Attack_Speed) / 100;
        if (rate <= 0 || currentShootWaitTime > 0) return;
        // What the last frame was too long is made up for, so that the gun is as fast at any frame rate.
        currentShootWaitTime += 1 / rate;
        character.CharacterAnimation.Shoot(true);
        FireCurrentProjecile();
        if (!hero.super.IsActive) UseBullet();
        SE_HeroWeaponFired.Raise(hero, hero.isLocalPlayer);
    }

    public void FireCurrentProjecile()
    {
        var from = character.FireTransform.Position;
        var rotation = directionParent.Place.Rotation;
        var direction = directionParent.Place.Forward;
        if (currentTarget.OrNone() is { } target)
        {
            var aim = target.centralBodyTransform.Position;
            // The gun sticks out. Beside a rock it would fire into that, at somebody who stands in full view.
            if (!Projectile.HasWay(from, aim) && Projectile.HasWay(hero.centralBodyTransform.Position, aim)) from = hero.centralBodyTransform.Position;
            var way = aim - from;
            direction = way.Length() < 1e-5f ? default : Vector3.Normalize(way);
            // Some guns reach farther than enemies notice. Whoever is shot at comes, even if a rock takes the shots.
            if (target is EnemyUnit enemy) enemy.isAggro = true;
        }
        if (hero.super.IsActive)
        {
            hero.super.Fire(rotation, currentTarget);
            return;
        }
        var (layer, mask) = hero.isLocalPlayer ? (Projectile.PROJECTILE_LAYER, DamageTarget.ENEMY) : (Projectile.ENEMY_PROJECTILE_LAYER, DamageTarget.PLAYER);
        // Items are the local player's: an opponent's copy has nothing of them.
        var ricochets = hero.isLocalPlayer ? (int)AttributeManager.GetAdditiveAttributeValue<RicochetItemAttribute>() : 0;
        currentProjectileData.Fire(hero.RollShot(GetDamageMultiplierFromWeaponType(), mask), from, rotation, direction, 1, setLayer: true, layer, ricochets);
    }

    public float GetDamageMultiplierFromWeaponType() => currentWeaponData.weaponType switch
    {
        WeaponType.RIFLE => Stat(ModifierStatType.Damage_With_Rifles) + 1,
        WeaponType.SNIPER => Stat(ModifierStatType.Damage_With_Snipers) + 1,
        WeaponType.SHOTGUN => Stat(ModifierStatType.Damage_With_Shotguns) + 1,
        WeaponType.PISTOL => Stat(ModifierStatType.Damage_With_Pistols) + 1,
        _ => 1,
    };

    /// <summary>Fills the clip after a while. One that is under way begins anew.</summary>
    public void Reload()
    {
        CancelReload();
        currentAutoReloadTime = 0;
        reload = StartRoutine(FillClip());
    }

    public void CancelReload()
    {
        reload?.Stop();
        reload = null;
        currentReloadingTime = 0;
    }

    public void Write(BinaryWriter state)
    {
        if (!IsNetworked) return;
        state.Write(ShootingHeld);
        state.Write(directionParentRotation.X);
        state.Write(directionParentRotation.Y);
        state.Write(directionParentRotation.Z);
    }

    public void Read(BinaryReader state)
    {
        if (!IsNetworked) return;
        ShootingHeld = state.ReadBoolean();
        directionParentRotation = new Vector3(state.ReadSingle(), state.ReadSingle(), state.ReadSingle());
    }

    protected override void OnCreated()
    {
        hero = Get<HeroUnit>()!;
        character = hero.character;
        defaultWeaponItemData ??= (WeaponItemData)HeroRig.DefaultGear[EquippableSlotType.Weapon];
        (currentWeaponData, currentProjectileData) = (defaultWeaponItemData, hero.data?.projectile ?? defaultWeaponItemData.projectileData);
        character.SetFireTransform(defaultWeaponItemData.fireOffset);
        directionParent = new SceneObject("Aim");
        directionParent.SetParent(Object, keepWorldPlace: false);
    }

    protected override void OnStart()
    {
        if (hero.isLocalPlayer) RemainingBullets = ClipSize;
    }

    protected override void OnDisabled()
    {
        CancelReload();
        LoseTarget();
        currentAutoReloadTime = 0;
    }

    /// <summary>After a pause in firing, and whenever the clip is empty, for whatever reason.</summary>
    bool IsReloadDue()
    {
        if (currentAutoReloadTime <= 0) return RemainingBullets <= 0 && !IsReloading && hero.heroStats is not null;
        currentAutoReloadTime -= App.Time.Delta;
        return currentAutoReloadTime <= 0;
    }

    /// <summary>The nearest; of those with a priority, when only they count, the last.</summary>
    Collider? Choose(ReadOnlySpan<Collider?> found)
    {
        Collider? chosen = null;
        var nearest = float.MaxValue;
        foreach (var collider in found)
        {
            if (priorityTargetting)
            {
                if (collider!.Get<IDamageable>() is { DamagePriority: > DamagePriority.DEFAULT }) chosen = collider;
                continue;
            }
            var distance = Vector3.DistanceSquared(collider!.Place.Position, Place.Position);
            if (distance < nearest) (nearest, chosen) = (distance, collider);
        }
        return chosen;
    }

    void Take(Collider collider)
    {
        currentTarget.OrNone()?.SetTargetStatus(false);
        currentTargetCollider = collider;
        currentTarget = collider.Get<IDamageable>();
        if (currentTarget is null) return;
        SE_EnemyTargeted.Raise(hero, hero.isLocalPlayer);
        currentTarget.SetTargetStatus(true);
    }

    void LoseTarget()
    {
        LookAhead();
        currentTargetCollider = null;
        if (currentTarget is null) return;
        currentTarget.OrNone()?.SetTargetStatus(false);
        currentTarget = null;
        SE_CurrentTargetLost.Raise(hero, hero.isLocalPlayer);
    }

    void LookAhead()
    {
        character.CharacterAnimation.StopIK();
        directionParent.Place.LocalRotation = Quaternion.Identity;
    }

    void UseBullet()
    {
        RemainingBullets--;
        currentAutoReloadTime = RemainingBullets == 0 ? 0 : autoReloadTimeout;
        if (RemainingBullets > 0 || !hero.isLocalPlayer) return;
        currentWeaponData.emptyClipSFX?.PlaySound();
        AttributeManager.ExecuteAttributes<OnEmptyClipItemAttribute>(hero);
    }

    IEnumerator<Wait> FillClip()
    {
        character.CharacterAnimation.Reload();
        currentReloadingTime = Stat(ModifierStatType.Reload_Time);
        currentWeaponData.reloadSFX?.PlaySound();
        while (currentReloadingTime > 0)
        {
            yield return Wait.NextFrame;
            currentReloadingTime -= App.Time.Delta;
        }
        currentReloadingTime = 0;
        RemainingBullets = ClipSize;
        SE_HeroWeaponReloaded.Raise(hero, hero.isLocalPlayer);
    }

    void Slow(float multiplier)
    {
        if (hero.isLocalPlayer) Controls.instance.OrNone()?.SpeedMultiplier = multiplier;
    }

    float Stat(ModifierStatType type) => hero.heroStats?.GetHeroStat(type) ?? 0;

    static Vector3 ToPositive(Vector3 degrees) => new((degrees.X + 360) % 360, (degrees.Y + 360) % 360, (degrees.Z + 360) % 360);
}
