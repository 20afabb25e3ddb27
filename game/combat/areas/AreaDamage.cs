/// <summary>
/// A zone that hurts whoever enters it, and whoever stays if it is told to. It needs a trigger collider on the layer of zones.
/// A slow that it gives is taken back exactly once: when the target leaves, when its time is up, or when the zone ends.
/// </summary>
public class AreaDamage : Component
{
    const float StayInterval = 0.2f;

    /// <summary>The ability whose zone this is.</summary>
    public AbilityData? data;

    /// <summary>A first hit has landed; those who come later are spared unless <see cref="allowMultipleTriggers"/>. Only the zone's user clears it.</summary>
    public bool triggered;

    public bool isActive;

    /// <summary>Whoever stays loses about the damage in each second.</summary>
    public bool damageOnStay;

    public bool slowOnStay;

    /// <summary>How long it is active; 0 or less is until it is removed.</summary>
    public float timeoutInSeconds = 0.1f;

    public float setActiveDelay;
    public UnitStatus status;
    public float statusEffectTime = 5;
    public float damage;

    /// <summary>The damage per second of the status, or for enemies hit by the hero a factor on the hero's damage.</summary>
    public float statusDamage;

    /// <summary>From 0 to 1, for enemies. A hero always gets the status.</summary>
    public float statusChance;

    public DamageTarget damageTarget;
    public bool allowMultipleTriggers;

    /// <summary>Added to the speed of whoever is inside: below 0 for a slow.</summary>
    public float speedMultiplier = 1;

    /// <summary>Seconds after which a slow ends even inside; 0 is as long as the target stays.</summary>
    public float speedDuration;

    public float damageMultiplier = 1;
    public float attributeDamageMultiplier = 1;
    public float attributeStatusDamageMultiplier = 1;
    public float attributeStatusChanceAddition;
    public float attributeStatusDurationAddition;

    /// <summary>Who is inside; kept only by zones that do something to those who stay.</summary>
    public readonly List<IDamageable> inAreaList = [];

    readonly List<Slow> slows = [];
    float stayTimer;
    Collider col = null!;

    /// <summary>It wants to know who is inside, and who leaves.</summary>
    protected virtual bool MindsStaying => damageOnStay || slowOnStay;

    protected override void OnCreated() => col = Get<Collider>()!;

    /// <summary>For attacks, mines and items, whose caller has rolled the damage.</summary>
    public void Initialise(float damage, float statusDamage, float statusEffectTime, UnitStatus status)
    {
        (this.damage, this.statusDamage, this.statusEffectTime, this.status) = (damage, statusDamage, statusEffectTime, status);
        StopRoutines();
        Release();
        if (setActiveDelay > 0)
        {
            OnSetInactive();
            this.PerformActionAfterDelay(OnSetActive, setActiveDelay);
        }
        else OnSetActive();
        if (timeoutInSeconds > 0) this.PerformActionAfterDelay(OnSetInactive, timeoutInSeconds + setActiveDelay);
    }

    /// <summary>For abilities. Zones of other players' heroes are only looked at: each device deals its own hero's damage.</summary>
    public void Initialise(Ability ability)
    {
        var hero = HeroManager.localHero;
        if (hero is null || ability.owner != hero) return;
        data = ability.data;
        (status, statusEffectTime, statusDamage, statusChance) = (data.StatusEffect, data.statusDuration, data.statusDamageMultiplier, data.statusChance);
        damageMultiplier = data.damageMultiplier;
        attributeDamageMultiplier = ability.AttributeDamageMultiplier;
        attributeStatusDamageMultiplier = ability.AttributeStatusDamageMultiplier;
        attributeStatusChanceAddition = ability.AttributeStatusChanceAddition;
        attributeStatusDurationAddition = ability.AttributeStatusDurationAddition;
        damage = hero.RollDamage(1, DamageTarget.ENEMY).value * damageMultiplier * attributeDamageMultiplier;
        StopRoutines();
        Release();
        isActive = true;
        this.PerformActionAfterDelay(EndAbility, timeoutInSeconds);
    }

    public void SetStatusEffectTime(float newValue) => statusEffectTime = newValue;

    public virtual void OnSetActive()
    {
        isActive = true;
        col.IsEnabled = true;
    }

    public virtual void OnSetInactive()
    {
        isActive = false;
        col.IsEnabled = false;
        Release();
    }

    /// <summary>Somebody entered and was hit.</summary>
    protected virtual void OnEntered(IDamageable target) { }

    protected virtual void OnLeft(IDamageable target) { }

    protected virtual void OnDamageOnStayCall() { }

    protected override void OnContactEnter(Collider other)
    {
        if (!isActive || triggered && !allowMultipleTriggers || other.Get<IDamageable>() is not { } target || !target.DamageTarget.IsWithin(damageTarget))
            return;
        if (target is EnemyUnit or HeroUnit)
        {
            target.TakeDamage(Hit(damage));
            if (status != UnitStatus.NONE) GiveStatus(target);
            // Whoever enters in the same step is still hit.
            this.PerformActionAtEndOfFixedUpdate(() => triggered = true);
        }
        else if (target.DamageTarget == DamageTarget.NONE) return;
        else target.TakeDamage(Hit(damage));

        if (slowOnStay) SlowDown(target);
        if (MindsStaying) inAreaList.Add(target);
        OnEntered(target);
    }

    protected override void OnContactExit(Collider other)
    {
        if (!isActive || !MindsStaying || other.Get<IDamageable>() is not { } target || !inAreaList.Remove(target)) return;
        EndSlow(target);
        OnLeft(target);
    }

    protected override void OnFrame()
    {
        if (!isActive) return;
        for (var i = slows.Count - 1; i >= 0; i--)
            if (slows[i].EndsAt <= App.Time.Now) EndSlow(slows[i].Target);
        if (!damageOnStay) return;
        stayTimer += App.Time.Delta;
        if (stayTimer < StayInterval) return;
        stayTimer -= StayInterval;
        inAreaList.RemoveAll(static target => !target.Exists() || !target.transform.Object.IsActiveInScene);
        for (var i = inAreaList.Count - 1; i >= 0; i--)
            // A death may have emptied the zone.
            if (i < inAreaList.Count) inAreaList[i].TakeDamage(Hit(damage * StayInterval));
        OnDamageOnStayCall();
    }

    protected override void OnDisabled() => Release();

    void EndAbility()
    {
        isActive = false;
        Release();
    }

    Damage Hit(float value) => new(value, damageTarget) { origin = Place.Position };

    void GiveStatus(IDamageable target)
    {
        var (seconds, perSecond) = (statusEffectTime, statusDamage);
        if (target is EnemyUnit)
        {
            if (App.Chance.Part() >= statusChance + attributeStatusChanceAddition) return;
            seconds += attributeStatusDurationAddition;
            perSecond *= HeroManager.localHero!.RollDamage(1, DamageTarget.ENEMY).value * attributeStatusDamageMultiplier;
        }
        target.SetStatus(new StatusDamage(status, seconds, perSecond, damageTarget));
    }

    void SlowDown(IDamageable target)
    {
        target.ChangeSpeedMultiplier(speedMultiplier, 0);
        if (target is HeroUnit hero)
            NotifLayer.ShowNotif(CVLocalization.GetTranslation("Slowed"), NotifLayer.NotifType.TEXT, Color.White, hero, new Vector3(0, 6, 0));
        var endsAt = speedDuration > 0 ? App.Time.Now + speedDuration : double.PositiveInfinity;
        slows.Add(new Slow(target, target.transform.Object.Life, speedMultiplier, endsAt));
    }

    void EndSlow(IDamageable target)
    {
        var at = slows.FindIndex(slow => slow.Target == target);
        if (at < 0) return;
        slows[at].TakeBack();
        slows.RemoveAt(at);
    }

    /// <summary>Lets go of all who are inside.</summary>
    void Release()
    {
        inAreaList.Clear();
        foreach (var slow in slows) slow.TakeBack();
        slows.Clear();
    }

    readonly record struct Slow(IDamageable Target, int Life, float Multiplier, double EndsAt)
    {
        /// <summary>In its next life a target begins at its own speed, and nothing is to be given back.</summary>
        public void TakeBack()
        {
            if (Target.Exists() && Target.transform.Object.Life == Life) Target.RemoveSpeedMultiplier(Multiplier);
        }
    }
}
