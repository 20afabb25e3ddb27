/// <summary>
/// Something that the hero can do beyond shooting. A finger presses it, holds it while it is aimed, and lets it go; then it is cast, unless it was aimed at no
/// place for it. A kind shows in <see cref="OnPressed"/>, <see cref="OnHeld"/> and <see cref="OnLetGo"/> what is coming, and does it in <see cref="Perform"/>:
/// that runs on every device of the room, from nothing but the packet of the cast. It stands on an object below its hero, and so where the hero is.
/// </summary>
public class Ability : Component
{
    /// <summary>What blasts of abilities reach.</summary>
    protected const DamageTarget EnemiesAndThings = DamageTarget.ENEMY | DamageTarget.ENVIRONMENT;

    /// <summary>How blasts throw those whom they hit: how high, for how long, how far.</summary>
    const float verticalPower = 3, time = 0.4f, distance = 10;

    public HeroUnit owner = null!;
    public AbilityData data = null!;

    /// <summary>Pressed, and not let go yet.</summary>
    public bool isActive;

    /// <summary>Seconds until it can be pressed again.</summary>
    public float currentCoolDownTime;

    /// <summary>The finger that holds it.</summary>
    public int touchID = Touches.None;

    /// <summary>Everybody in the room sees the cast.</summary>
    public bool networkSync = true;

    /// <summary>What the hero does at the cast.</summary>
    public AnimationData? animationData;

    /// <summary>Of the press, of the cast, and of the end of what it does.</summary>
    public SoundData? initialSFX, releaseSFX, finishSFX;

    /// <summary>Whom its hits may strike.</summary>
    public DamageTarget damageTarget = EnemiesAndThings;

    /// <summary>How fast the game runs while it is held.</summary>
    public float heldTimeScale = 1;

    const float MixTime = 0.2f;

    /// <summary>What was heard before the first of those that are held.</summary>
    static SoundManager.AUDIO_SNAPSHOTS formerMix;

    TimeRequest? slowMotion;

    public bool IsReady => currentCoolDownTime <= 0;

    // What the hero's items make of it. They are those of this device's player.
    public int Quantity => data.quantity + (int)Sum<QuantityAttribute>();
    public float AttributeDamageMultiplier => 1 + (int)Sum<AbilityDamageIncreaseItemAttribute>();
    public float AttributeStatusDamageMultiplier => 1 + (int)Sum<AbilityStatusDamageIncreaseItemAttribute>();

    /// <summary>A part of 1, and so never cut to a whole number.</summary>
    public float AttributeStatusChanceAddition => Sum<AbilityStatusChanceIncreaseItemAttribute>();

    public float AttributeStatusDurationAddition => (int)Sum<AbilityStatusDurationIncreaseItemAttribute>();
    public float AttributeCooldownReduction => (int)Sum<AbilityCooldownItemAttribute>();

    /// <summary>In a duel the opponent's device tells what the opponent's abilities do; here they are looked at, and strike nobody.</summary>
    public bool IsOnlySeen => owner.IsNetworked && !owner.isLocalPlayer;

    public void ExecutePress()
    {
        if (HeroManager.localHero.Exists()) Press();
    }

    public void Press()
    {
        if (!IsReady || isActive) return;
        isActive = true;
        if (heldTimeScale < 1) SlowDown();
        initialSFX?.PlaySound(Place.Position);
        OnPressed();
    }

    /// <summary>Casts it. Where it cannot be cast it is as if it had never been pressed.</summary>
    public virtual void Release()
    {
        if (!isActive) return;
        if (!CheckValid())
        {
            Cancel();
            return;
        }
        var packet = Pack();
        AttributeManager.ExecuteAttributes<OnUsingAbilityItemAttribute>(this);
        currentCoolDownTime = data.cooldownTime - AttributeCooldownReduction;
        Cancel();
        if (networkSync && PhotonManager.localPlayerManager.OrNone() is { } player) player.ExecuteAbility(this, packet);
        else Execute(packet);
    }

    /// <summary>Lets it go without a cast.</summary>
    public void Cancel()
    {
        if (!isActive) return;
        isActive = false;
        SpeedUp();
        OnLetGo();
    }

    /// <summary>Carries out a cast, on the caster's device and on all others.</summary>
    public void Execute(string dataPacket)
    {
        Log.Info($"Execute Ability - abilityID: {data.id}   dataPacket: {dataPacket}");
        releaseSFX?.PlaySound(Place.Position);
        if (animationData is not null) owner.character.CharacterAnimation.PlayAnimation(animationData, disableWeapon: true, speed: 1);
        Perform(dataPacket);
    }

    protected virtual void OnPressed() { }

    /// <summary>Each frame until it is let go.</summary>
    protected virtual void OnHeld() { }

    /// <summary>Whatever came of it: takes away what was only there for aiming.</summary>
    protected virtual void OnLetGo() { }

    protected virtual bool CheckValid() => true;

    /// <summary>What others must know of the cast to see the same.</summary>
    protected virtual string Pack() => "";

    protected virtual void Perform(string dataPacket) { }

    protected sealed override void OnFrame()
    {
        if (currentCoolDownTime > 0) currentCoolDownTime -= App.Time.Delta;
        if (isActive) OnHeld();
    }

    protected override void OnDisabled() => Cancel();

    /// <summary>A fresh hit, as strong as its description says. Heroes of others have no stats here; theirs strike as the local one.</summary>
    protected Damage RollHit() => RollHit(data.damageMultiplier * AttributeDamageMultiplier);

    protected Damage RollHit(float multiplier)
    {
        var hero = owner.heroStats is null ? HeroManager.localHero! : owner;
        return new Damage(hero.RollDamage(1, DamageTarget.ENEMY).value * multiplier, IsOnlySeen ? DamageTarget.NONE : damageTarget);
    }

    /// <summary>Hits all around a point, with the status of its definition.</summary>
    protected void Blast(Vector3 point, float radius, Damage hit) =>
        Explosion.ExplosionDamageAndStatus(IsOnlySeen ? DamageTarget.NONE : EnemiesAndThings, radius, hit, point, data.StatusEffect, data.statusDuration,
            data.statusChance, 0);

    /// <summary>The same, and throws them away from there.</summary>
    protected void BlastAway(Vector3 point, float radius, Damage hit) =>
        Explosion.ExplosionDamageForceAndStatus(IsOnlySeen ? DamageTarget.NONE : EnemiesAndThings, point, radius, hit, verticalPower, time, distance,
            data.StatusEffect, data.statusDuration, data.statusChance, 0);

    /// <summary>Lights up somebody whom the cast would strike, or puts the light out. The target of the hero's gun keeps it.</summary>
    protected void Mark(Unit? unit, bool isStruck)
    {
        if (unit.OrNone() is { } marked && (isStruck || owner.heroShooting.currentTarget != marked)) marked.SetTargetStatus(isStruck);
    }

    protected static void Shake(float duration, float amplitude, float frequency) =>
        MainCameraManager.Instance.OrNone()?.ShakeCamera(duration, amplitude, frequency);

    protected static SoundData? Sound(string id) => App.Definitions.Find<SoundData>(id);

    /// <summary>A template with nothing but the ability on it, which is all that most need.</summary>
    protected static Template Make(string name, Func<Ability> ability) => new(name, () => new SceneObject(name, ability()));

    /// <summary>The game runs slowly, and is heard to.</summary>
    void SlowDown()
    {
        slowMotion = App.Time.Request(heldTimeScale, this);
        if (SoundManager.Instance.OrNone() is not { CurrentSnapshot: not SoundManager.AUDIO_SNAPSHOTS.SLOW_MOTION } sounds) return;
        formerMix = sounds.CurrentSnapshot;
        sounds.TransitionToSnapshot(SoundManager.AUDIO_SNAPSHOTS.SLOW_MOTION, MixTime, setContextualBackingSnapShot: false);
    }

    void SpeedUp()
    {
        if (slowMotion is null) return;
        slowMotion.End();
        slowMotion = null;
        // Another one may be held still, and music that has begun meanwhile has brought its own mix.
        if (Array.Exists(owner.heroAbilities.Abilities, other => other?.slowMotion is not null)
            || SoundManager.Instance.OrNone() is not { CurrentSnapshot: SoundManager.AUDIO_SNAPSHOTS.SLOW_MOTION } sounds) return;
        sounds.TransitionToSnapshot(formerMix, MixTime, setContextualBackingSnapShot: false);
    }

    float Sum<T>() where T : ItemAttribute
    {
        if (owner is not { isLocalPlayer: true }) return 0;
        var sum = AttributeManager.GetAdditiveAttributeValue<T>(data);
        return sum > AttributeManager.minAdditiveAttribute ? sum : 0;
    }
}
