// What the hero deals and takes, how it dies and comes back.
public sealed partial class HeroUnit
{
    const float SecondsToDeathOptions = 3;

    /// <summary>What another player's device may at most do to this hero with one status: seconds, and the share of its health that a tick takes.</summary>
    const float LongestSentStatus = 10, HeaviestSentTick = 0.02f;

    /// <summary>The share of its whole health that one sent hit can take, and all of a second together: the strongest pet and an ability take less.</summary>
    const float HeaviestSentHit = 0.25f, HeaviestSentSecond = 0.75f;

    /// <summary>As many plain shots fell a hero in a duel, whatever the two wear and however far they are.</summary>
    const float ShotsToFall = 40;

    /// <summary>For so long after a thaw nothing freezes the hero again, so that packs cannot hold it in ice for ever. Opponents in duels can.</summary>
    const float SecondsWithoutIce = 8;

    static readonly Handle flinch = "Take Damage";

    /// <summary>The share of health that is kept while the stats are computed anew.</summary>
    public float healthPercentagePreStatUpdate = 1;

    Routine? deathOptions;

    /// <summary>When the second of the sent hits began, and what they have taken since.</summary>
    (double Since, float Share) sentHits = (double.NegativeInfinity, 0);

    /// <summary>When ice can befall the hero again.</summary>
    double nextIce;

    /// <summary>For how long it has lain dead in a view of play, without a way back.</summary>
    float secondsForgotten;

    public static event Action<HeroUnit, bool>? SE_PlayerDied;
    public static event Action<HeroUnit, bool>? PlayerRevived;

    /// <summary>The player went home from the death screen, which raises it.</summary>
    public static Action<HeroUnit, bool>? PlayerRevivedAtBase;

    /// <summary>A hit got through; the last argument is what it took.</summary>
    public static event Action<HeroUnit, bool, float>? E_TakeHealthDamage;

    public static event Action<HeroUnit, bool>? E_HealthRecovery;

    /// <summary>A status has befallen a hero that this device decides about.</summary>
    public static event Action<HeroUnit, bool>? SE_AddStatusEffect;

    /// <summary>The last hit that got through. It is there when <see cref="E_TakeHealthDamage"/> tells of it.</summary>
    public Damage? LastHit { get; private set; }

    public bool IsDead => CurrentHealth == 0;

    public float CurrentHealth
    {
        get => heroStats is null ? 0 : currentVitals.currentHealth;
        set => currentVitals.currentHealth = MathF.Max(0, value);
    }

    public float MaxHealth => heroStats?.Health ?? 0;

    /// <summary>From 0 to 100.</summary>
    public float CurrentHealthPercentage => MaxHealth > 0 ? CurrentHealth / MaxHealth * 100 : 0;

    public override float CurrentHp { get => CurrentHealth; protected set => CurrentHealth = value; }
    public override float InitialHp { get => MaxHealth; protected set { } }

    /// <summary>A fresh hit of this hero, rolled by its stats. Every hit that it deals is one.</summary>
    public Damage RollDamage(float multiplier, DamageTarget damageTarget)
    {
        var stats = heroStats!;
        var balance = GameBalancer.Instance;
        var from = (int)MathF.Round(stats.Damage * balance.GetAttackRngMin);
        var to = (int)MathF.Round(stats.Damage * balance.GetAttackRngMax);
        var rolled = App.Chance.Whole(from, to);
        var isLucky = RollForLuckyHit();
        var isCritical = RollForCrit();
        // Items are the local player's: what an opponent's copy rolls must not set them off.
        if (isLucky && isLocalPlayer) AttributeManager.ExecuteAttributes<OnLuckyHitItemAttribute>(this);
        if (isCritical) Sound(SoundManager.BATTLE_SOUNDS.CRITICAL_HIT);
        return new Damage((isCritical ? stats.CritDamage : 1) * rolled * multiplier, damageTarget, isCritical, isLucky);
    }

    /// <summary>A shot of this hero's gun. That of an opponent weighs as much against this device's hero as the other way round.</summary>
    public Damage RollShot(float multiplier, DamageTarget damageTarget)
    {
        var shot = RollDamage(multiplier, damageTarget);
        shot.isShot = true;
        return isLocalPlayer ? shot : shot.Mulitply(HeroManager.localHero!.MaxHealth / (ShotsToFall * heroStats!.Damage));
    }

    public bool RollForLuckyHit() => heroStats!.LuckyHit >= RandomHelper.GetRandomPercentTruncated();
    public bool RollForCrit() => heroStats!.CritChance >= RandomHelper.GetRandomPercentTruncated();
    public bool RollForDodgeChance() => heroStats!.DodgeChance >= RandomHelper.GetRandomPercentTruncated();

    public override void TakeDamage(Damage damage)
    {
        if (IsDead || isInvunerable) return;
        if (!IsDecidedHere)
        {
            TellOwner(damage);
            return;
        }
        if (RollForDodgeChance())
        {
            NotifLayer.ShowNotif(CVLocalization.GetTranslation("Dodged"), NotifLayer.NotifType.TEXT, Color.White, this, new Vector3(0, 8.2f, 0));
            return;
        }
        CloseMenus();
        if (super.IsActive && damage.source != DamageSource.BURN) ShakeRide();

        var reduction = data.statModifierMultiplierScaler.GetArmorDamageReductionPercentage(heroStats!.Armor);
        var taken = MathF.Max(1, MathF.Ceiling(damage.value * (1 - reduction / 100)));
        LastHit = damage;
        E_TakeHealthDamage.Raise(this, isLocalPlayer, taken);
        takeDamagePS.Play();
        Anim?.Fire(flinch);
        if (CurrentHealth - taken <= 0)
        {
            Die();
            Sound(SoundManager.BATTLE_SOUNDS.DEATH);
            return;
        }
        CurrentHealth -= taken;
        Sound(SoundManager.BATTLE_SOUNDS.HEALTH_DAMAGE);
    }

    /// <summary>Lets a status befall the hero, or asks the device that decides about it to do so.</summary>
    public override void SetStatus(StatusDamage statusDamage)
    {
        if (statusDamage.status == UnitStatus.FROZEN && !IsNetworked && App.Time.Now < nextIce) return;
        if (IsDecidedHere)
        {
            Suffer(statusDamage);
            return;
        }
        if (IsNetworked) PhotonView!.CallOthers(nameof(PhotonPlayerManager.NetworkedStatusDamage), statusDamage.ToJson());
        ShowStatus(statusDamage.status);
    }

    public override void RemoveStatus(UnitStatus status)
    {
        base.RemoveStatus(status);
        if (status == UnitStatus.FROZEN) nextIce = App.Time.Now + SecondsWithoutIce;
    }

    /// <summary>
    /// Takes a status that another player's device sent. It is never sent on, and it counts in duels only, as far as a duel can do such a thing.
    /// </summary>
    public void ReceiveStatus(StatusDamage sent)
    {
        if (!IsNetworked || !Enum.IsDefined(sent.status) || !float.IsFinite(sent.time) || !float.IsFinite(sent.damagePerSecond)) return;
        if (!IsDecidedHere)
        {
            ShowStatus(sent.status);
            return;
        }
        var time = Math.Clamp(sent.time, 0, LongestSentStatus);
        var tick = Math.Clamp(sent.damagePerSecond, 0, MaxHealth * HeaviestSentTick);
        Suffer(new StatusDamage(sent.status, time, tick, sent.targetType));
    }

    /// <summary>Takes a hit that another player's device sent: in duels only, and no more than a duel can deal.</summary>
    public void ReceiveDamage(Damage sent)
    {
        if (!IsNetworked || !float.IsFinite(sent.value) || sent.value < 0) return;
        if (App.Time.Now - sentHits.Since >= 1) sentHits = (App.Time.Now, 0);
        var share = MathF.Min(MathF.Min(sent.value, HeaviestSentHit), HeaviestSentSecond - sentHits.Share);
        if (share <= 0) return;
        sentHits.Share += share;
        sent.value = share * MaxHealth;
        TakeDamage(sent);
    }

    /// <summary>Shows how another player's hero is, as its own device has settled it: it is seen to be hit, and to fall.</summary>
    public void FollowHealth(float share)
    {
        if (heroStats is null || IsDecidedHere) return;
        var (wasDead, isHit) = (IsDead, share * MaxHealth < CurrentHealth - 1);
        SetCurrentHealth(share);
        if (wasDead || !isHit) return;
        takeDamagePS.Play();
        Anim?.Fire(flinch);
        if (!IsDead) return;
        // Nobody aims at the fallen; it can be hit again when it is revived.
        col.IsEnabled = false;
        SetShooting(false);
        deathFXPrefab?.Create(Place.Position);
        character.CharacterAnimation.Die();
    }

    public void Die()
    {
        CurrentHealth = 0;
        SetShooting(false);
        if (super.IsActive) super.Die();
        deathFXPrefab?.Create(Place.Position);
        SE_PlayerDied.Raise(this, isLocalPlayer);
        LieDead();
    }

    /// <summary>Shows the dead hero, and its player the way back.</summary>
    public void LieDead()
    {
        character.CharacterAnimation.Die();
        if (!isLocalPlayer) return;
        if (IsNetworked) this.PerformActionAfterDelay(RespawnInDuel, SecondsToDeathOptions);
        else OpenDeathOptions();
    }

    public void SetShooting(bool state) => character.CharacterAnimation.Shoot(state);

    public void Revive(float invunerabilityTime)
    {
        if (IsNetworked && IsDecidedHere) PhotonView?.CallOthers(nameof(PhotonPlayerManager.Revive));
        else character.CharacterAnimation.ResetCharacter();
        PostRevive(invunerabilityTime);
    }

    public void PostRevive(float invunerabilityTime)
    {
        CloseDeathOptions();
        character.CharacterAnimation.Revive();
        SetInvunerable(invunerabilityTime);
        SetCurrentHealth(1);
        PlayerRevived.Raise(this, isLocalPlayer);
    }

    /// <summary>Nothing hits the hero for so many seconds; 0 is until somebody ends it. The first end that comes ends all.</summary>
    public void SetInvunerable(float time)
    {
        isInvunerable = true;
        col.IsEnabled = false;
        if (time > 0) this.PerformActionAfterDelay(RemoveInvunerability, time);
    }

    public void RemoveInvunerability()
    {
        isInvunerable = false;
        col.IsEnabled = true;
    }

    public void SetShipCurrentVitals(CurrentVitals vitals) => currentVitals = vitals;

    /// <summary>Sets the health to a share of the whole, which may be more than 1.</summary>
    public void SetCurrentHealth(float fraction) => CurrentHealth = MaxHealth * fraction;

    public void SetCurrentHealthRaw(float health) => CurrentHealth = health;

    /// <summary>Heals by a share of the whole. The dead are beyond it.</summary>
    public void RegenHealth(float fraction)
    {
        if (IsDead || CurrentHealth >= MaxHealth) return;
        CurrentHealth = MathF.Min(MaxHealth, CurrentHealth + MaxHealth * fraction);
        E_HealthRecovery.Raise(this, isLocalPlayer);
    }

    /// <summary>Called in every frame, it heals a twentieth of the whole in a second.</summary>
    public void RegenHealth() => RegenHealth(0.05f * App.Time.Delta);

    public void PreStatUpdate()
    {
        if (heroStats is { initialised: true }) healthPercentagePreStatUpdate = CurrentHealthPercentage / 100;
    }

    public void UpdatedStat()
    {
        if (heroStats is not { initialised: true }) return;
        SetCurrentHealth(healthPercentagePreStatUpdate);
        heroShooting.RemainingBullets = Math.Min(heroShooting.RemainingBullets, heroStats.ClipSize);
    }

    /// <summary>Only the opponent's device can settle what this player's abilities do to it. A hit travels as the part of the health that it takes.</summary>
    void TellOwner(Damage damage)
    {
        if (!IsNetworked || damage.isShot || HeroManager.localHero?.heroStats is not { Damage: > 0 } stats) return;
        var hit = new Damage(damage.value / (stats.Damage * ShotsToFall), damage.damageTarget, damage.crit);
        PhotonView!.CallOthers(nameof(PhotonPlayerManager.NetworkedDamage), hit.ToJson());
    }

    /// <summary>Whatever the status is meant for, it befalls a hero.</summary>
    void Suffer(StatusDamage statusDamage)
    {
        if (Befall(statusDamage)) SE_AddStatusEffect.Raise(this, isLocalPlayer);
    }

    /// <summary>The owner's device counts for real; here it is only seen.</summary>
    void ShowStatus(UnitStatus status)
    {
        if (status != UnitStatus.NONE && !isInvunerable && !HasStatus(status)) UnitManager.Instance.CreateStatus(status, Object).SetVisuals(this);
    }

    void ShakeRide() => super.Place.LocalRotation = Turn.Euler(App.Chance.Whole(-5, 5), App.Chance.Whole(-5, 5), App.Chance.Whole(-5, 5));

    void RespawnInDuel()
    {
        if (IsDead) PvPManager.Instance.OrNone()?.RespawnPlayer();
    }

    /// <summary>
    /// Blocks all touches until the death screen comes. A hero that lives again by then, or is taken away, frees them. While an upgrade is picked time stands
    /// still, and the pick may be the one that revives.
    /// </summary>
    void OpenDeathOptions()
    {
        if (ViewManager.instance.OrNone() is not { } views || views.CurrentView?.name == viewName.buffSelectView) return;
        views.SetViewBlocker(true);
        deathOptions = StartRoutine(ShowDeathOptions(views));
    }

    IEnumerator<Wait> ShowDeathOptions(ViewManager views)
    {
        yield return Wait.Seconds(SecondsToDeathOptions);
        // A change of view that runs would swallow this one.
        yield return Wait.Until(() => !ViewManager.IS_IN_TRANSITION);
        deathOptions = null;
        views.ChangeView(viewName.deathOptionsView, viewChangedCallback: () => views.SetViewBlocker(false));
    }

    /// <summary>
    /// Another view may have taken the place of the death screen, such as a shop that the hero was just about to enter. Nobody is left lying there.
    /// </summary>
    void RemindOfWayBack()
    {
        var isForgotten = isLocalPlayer && !IsNetworked && deathOptions is null && !ViewManager.IS_IN_TRANSITION
            && ViewManager.instance.OrNone()?.CurrentView?.name is viewName.mainView or viewName.riftView or viewName.arenaView;
        secondsForgotten = isForgotten ? secondsForgotten + App.Time.Delta : 0;
        if (secondsForgotten < SecondsToDeathOptions) return;
        secondsForgotten = 0;
        OpenDeathOptions();
    }

    void CloseDeathOptions()
    {
        if (deathOptions is null) return;
        deathOptions.Stop();
        deathOptions = null;
        ViewManager.instance.OrNone()?.SetViewBlocker(false);
    }

    /// <summary>Under fire nobody reads menus. What belongs to the fight itself, or ends it, stays.</summary>
    static void CloseMenus()
    {
        if (ViewManager.instance.OrNone() is { } views
            && views.CurrentView?.name is not (viewName.bossEntryView or viewName.TutorialView or viewName.confirmationView or viewName.deathOptionsView
            or viewName.loadingView or viewName.riftCompletedView or viewName.arenaCompletedView or viewName.PvPIntro or viewName.PvPEndPanel))
                views.ResetToMainView();
    }

    static void Sound(SoundManager.BATTLE_SOUNDS sound) =>
        SoundManager.Instance.OrNone()?.PlaySound(sound, hasRandomVolume: true, hasRandomPitch: true, volume: 1, pitch: 1);
}
