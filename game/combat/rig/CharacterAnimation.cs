/// <summary>
/// Drives the hero's figure. The legs follow its movement whichever way the body looks: where it runs, or at the target while it fires.
/// Actions such as emotes and casts are clips that come along with their data; whatever they switch off comes back when they end, however they end.
/// </summary>
public sealed class CharacterAnimation : Component
{
    const float TurnSharpness = 16, AimSharpness = 30;

    /// <summary>How long a hero that runs on keeps its eyes on what it has fired at.</summary>
    const float SecondsOfLook = 0.3f;

    /// <summary>Slower than this it stands.</summary>
    const float SlowestStep = 0.1f;

    const int DustOfStep = 1;

    /// <summary>Between the end of an action and the first step.</summary>
    const float SecondsToMove = 0.1f;

    static readonly Handle velX = "VelX", velZ = "VelZ", move = "move", attackSpeed = "AttackSpeed", reloadSpeed = "ReloadSpeed";
    static readonly Handle holdingFire = "HoldingFire", action = "Action", shooting = "Shooting", reload = "Reload", roll = "Roll", revive = "Revive",
        @throw = "Throw", die = "Die";

    public Animator anim = null!;
    public Vector3 velocity;
    public Vector3 lastPos;
    public CharacterMover? characterController;
    public CharacterGear? characterGear;
    public bool useLocomotion = true;

    /// <summary>Stands for the clips of actions, and the one that stands in for it now.</summary>
    public Clip defaultClip = HeroMoves.Action, currentClip = HeroMoves.Action;

    public float defaultSpeed = 1;

    /// <summary>Mounting and leaving the vehicle.</summary>
    public AnimationData jumpData = HeroMoves.Jump;

    /// <summary>What the measured movement of other players' heroes is divided by.</summary>
    public float velocityMultiplier = 2;

    public SoundData? rollLandSFX, footStepsSFX;
    public bool PlayFootsteps = true;
    public Dictionary<WeaponType, ClipSet> weaponAnimatorControllers = HeroRig.Handlings;
    public WeaponType currentWeaponType;

    /// <summary>Seconds that a reload takes at speed 1.</summary>
    public Dictionary<WeaponType, float> weaponTypeAnimationTimes = new()
    {
        [WeaponType.PISTOL] = 1.15f, [WeaponType.RIFLE] = 2.2f, [WeaponType.SNIPER] = 2.19f, [WeaponType.SHOTGUN] = 2.12f,
    };

    Routine? currentAction;
    Character character = null!;
    Particles shells = null!, dust = null!;
    bool hidesWeapon, stopsMovement;

    /// <summary>Where the body looks, and where the hero was turned to when it last aimed elsewhere.</summary>
    float yaw, yawLeft = float.NaN;

    double lookEnd;

    public Vector3 Velocity => velocity;

    /// <summary>Whether it is the figure of this device's hero.</summary>
    public bool IsLocal => HeroManager.localHero is { } hero && hero.character == character;

    /// <summary>The aim of the gun; the body turns along.</summary>
    Aim GunAim => anim.Aims[0];

    bool IsAiming => GunAim is { Weight: > 0, Target: { IsGone: false } };

    public void Shoot(bool enable)
    {
        if (!enable) return;
        UpdateAttackAndReloadSpeed();
        anim.Fire(shooting);
        shells.Emit(1);
    }

    public void HoldingFire(bool isHeld) => anim.Set(holdingFire, isHeld);

    public void Reload()
    {
        UpdateAttackAndReloadSpeed();
        anim.Fire(reload);
    }

    public void Throw() => anim.Fire(@throw);
    public void Revive() => anim.Fire(revive);

    public void Die()
    {
        anim.Clear(revive);
        anim.Fire(die);
        StopIK();
    }

    /// <summary>Everybody in the room sees the hero roll.</summary>
    public void Roll() => PhotonManager.localPlayerManager.OrNone()?.Roll();

    public void RollAnimation()
    {
        yaw = character.Place.Yaw;
        anim.Fire(roll);
    }

    public void Jump() => PlayAnimation(jumpData, disableWeapon: true, speed: 1);

    public void UpdateIK(Place target) => (GunAim.Target, GunAim.Weight) = (target, 1);
    public void StopIK() => GunAim.Weight = 0;

    public void ResetCharacter()
    {
        Shoot(false);
        StopIK();
        characterController?.Move(default);
    }

    /// <summary>Plays the clip of an action. Only that of this device's hero holds the controls, and a figure that is hidden plays none.</summary>
    public void PlayAnimation(AnimationData data, bool disableWeapon, float speed)
    {
        if (!Object.IsActiveInScene || Get<Figure>()!.IsHidden) return;
        EndAction();
        anim.Clips[defaultClip] = currentClip = data.clip;
        anim.Speed = data.speed;
        anim.Set(action, true);
        anim.Play(action);
        (hidesWeapon, stopsMovement) = (disableWeapon, IsLocal && !data.allowMovement);
        if (hidesWeapon) characterGear?.ToggleWeaponVisibility(false);
        if (stopsMovement) Controls.instance.OrNone()?.IsEnabled = false;
        currentAction = StartRoutine(Act(data.length / data.speed));
    }

    /// <summary>Lets the hands hold, aim and reload as a kind of gun wants it.</summary>
    public void ChangeOverrideController(WeaponType weaponType)
    {
        currentWeaponType = weaponType;
        anim.Use(weaponAnimatorControllers[weaponType]);
        if (currentClip != defaultClip) anim.Clips[defaultClip] = currentClip;
        UpdateAttackAndReloadSpeed();
    }

    /// <summary>The hands are as fast as the gun: a reload takes the time that the hero's stats say. Of other heroes only the look is known.</summary>
    public void UpdateAttackAndReloadSpeed()
    {
        if (currentWeaponType == WeaponType.NONE) return;
        var length = weaponTypeAnimationTimes[currentWeaponType];
        var stats = IsLocal ? HeroManager.localHero!.heroStats : null;
        var reloadTime = stats?.GetHeroStat(ModifierStatType.Reload_Time) ?? 0;
        anim.Set(attackSpeed, stats is null ? 1 : stats.GetHeroStat(ModifierStatType.Attack_Speed) / 100);
        anim.Set(reloadSpeed, reloadTime > 0 ? length / reloadTime : length);
    }

    /// <summary>A buff that comes in the middle of a reload counts at once.</summary>
    public void OnLocalHeroStatsChanged(ModifierStatType type, float value)
    {
        if (type is ModifierStatType.Reload_Time or ModifierStatType.Attack_Speed) UpdateAttackAndReloadSpeed();
    }

    public void OnFootstep()
    {
        if (!anim.Is(move)) return;
        dust.Emit(DustOfStep);
        if (PlayFootsteps) footStepsSFX?.PlaySound(Place.Position);
    }

    public void OnRollLand()
    {
        dust.Get<TrailSystem>()!.Burst();
        rollLandSFX?.PlaySound(Place.Position);
    }

    protected override void OnCreated()
    {
        character = GetAbove<Character>()!;
        anim = Get<Animator>()!;
        characterController = GetAbove<CharacterMover>();
        characterGear = Get<CharacterGear>();
        shells = HeroRig.Shells.Create(Get<Figure>()!.Holder(HeroRig.WeaponHolder)).Get<Particles>()!;
        dust = HeroRig.Dust.Create(Object).Get<Particles>()!;
        anim.On(nameof(OnFootstep), OnFootstep);
        anim.On(nameof(OnRollLand), OnRollLand);
        (lastPos, yaw) = (Place.Position, Place.Yaw);
    }

    protected override void OnFrame()
    {
        Face();
        if (!useLocomotion) return;
        Measure();
        var local = Vector3.Transform(velocity, Quaternion.Inverse(Place.Rotation));
        anim.Set(move, velocity.Length() > SlowestStep);
        anim.Set(velX, local.X);
        anim.Set(velZ, local.Z);
    }

    /// <summary>The player's object turns at once, the body a little later.</summary>
    protected override void OnLateFrame() => Place.Yaw = yaw;

    protected override void OnDisabled()
    {
        StopIK();
        EndAction();
    }

    /// <summary>At the target, or where the hero is turned to. One that stands goes on looking where it has fired, until it goes or is turned.</summary>
    void Face()
    {
        var isAiming = IsAiming && !anim.IsIn(roll);
        var ahead = character.Place.Yaw;
        if (isAiming) (yawLeft, lookEnd) = (ahead, App.Time.Now + SecondsOfLook);
        else if (yawLeft != ahead || velocity.Length() > SlowestStep && App.Time.Now > lookEnd) yawLeft = float.NaN;
        else return;
        var wanted = isAiming ? Turn.YawOf(GunAim.Target!.Position - Place.Position) : ahead;
        yaw += Turn.Difference(yaw, wanted) * (1 - MathF.Exp(-(isAiming ? AimSharpness : TurnSharpness) * App.Time.Delta));
        Place.Yaw = yaw;
    }

    void Measure()
    {
        if (IsLocal)
        {
            velocity = characterController?.Velocity ?? default;
            return;
        }
        var way = Place.Position - lastPos;
        if (way.LengthSquared() < 1e-10f || App.Time.Delta == 0)
        {
            velocity = default;
            return;
        }
        velocity = way / App.Time.Delta / velocityMultiplier;
        lastPos = Place.Position;
    }

    IEnumerator<Wait> Act(float seconds)
    {
        yield return Wait.Seconds(seconds);
        EndClip();
        yield return Wait.Seconds(SecondsToMove);
        EndAction();
    }

    void EndClip()
    {
        anim.Set(action, false);
        anim.Clips.Remove(defaultClip);
        currentClip = defaultClip;
        anim.Speed = defaultSpeed;
        if (hidesWeapon) characterGear?.ToggleWeaponVisibility(true);
        hidesWeapon = false;
    }

    void EndAction()
    {
        if (currentAction is null) return;
        currentAction.Stop();
        currentAction = null;
        EndClip();
        if (stopsMovement) Controls.instance.OrNone()?.IsEnabled = true;
        stopsMovement = false;
    }
}
