/// <summary>Ice that has learned to walk. It cuts to both sides, lets spikes run over the ground, and calls down hail.</summary>
public sealed class Elemental : Boss
{
    static readonly Handle attackOne = "Attack 1", attackTwo = "Attack 2", lookAround = "Look Around", castSpell = "Cast Spell", channeling = "Channeling";

    /// <summary>
    /// Three strikes a round, four below 70 percent of its health and five below 30, over the usual
    /// five rounds.
    /// </summary>
    public static readonly Template Template = EnemyBody.Make("Elemental", ElementalLook.Template, height: 9.5f, girth: 2.8f,
        () => new Elemental { hasDeathAnimation = true, deathFXPrefab = ElementalLook.Wreck },
        () => [new BarrageAttack { areaDamagePrefab = BossZones.Hail, throwObject = BossZones.Icicle, barrageRandomRange = 12, numberOfAttacksPerBarrage = 3,
            damageSFX = App.Definitions.Find<SoundData>("elemental_hail") }]);

    public Template iceQuakeFX = BossZones.IceQuake;
    public BarrageAttack barrageAttack = null!;

    /// <summary>They gather at its heart before the hail.</summary>
    public Particles chargeBallPS = null!, charginPS = null!;

    /// <summary>Where the spikes begin.</summary>
    public Place iceQuakeFXSpawnTransform = null!;

    public void AttackOne() => Anim!.Fire(attackOne);
    public void AttackTwo() => Anim!.Fire(attackTwo);
    public void LookAroundAnimation() => Anim!.Fire(lookAround);
    public void CastSpellAnimation() => Anim!.Fire(castSpell);

    /// <summary>
    /// The rows are laid out along the forward axis of the quake, so it gets the direction of the
    /// body, but only the yaw: a tilt would drive the spikes into the floor or lift them off it.
    /// </summary>
    public void SpawnIceQuake() => Leave(iceQuakeFX, iceQuakeFXSpawnTransform.Position, "Quake").Place.Rotation = Turn.Yaw(Place.Yaw);

    public void ChargeRangeAttack()
    {
        charginPS.Play();
        chargeBallPS.Play();
    }

    public void BarrageAttack()
    {
        Anim!.Set(channeling, true);
        // The charge gives way as the first marks appear. The pose is held until the last round
        // has passed.
        StopCharging();
        barrageAttack.Play(() => Anim!.Set(channeling, false));
    }

    /// <summary>
    /// Fight reads the length of the barrage as it sets up the attacks, so the component must have
    /// been found by then. The spikes begin at the body's own place.
    /// </summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        barrageAttack = Get<BarrageAttack>()!;
        iceQuakeFXSpawnTransform = Place;
        chargeBallPS = ElementalLook.ChargeBall.Create(centralBodyTransform.Object).Get<Particles>()!;
        charginPS = ElementalLook.Charging.Create(centralBodyTransform.Object).Get<Particles>()!;
    }

    protected override Hunt Fight(BehaviourGraph graph)
    {
        // The barrage takes 1.2 of charging and five rounds of 1, so 6.2 in all. The last round is
        // marked at 5.2 and lands 1.8 later, at 7, when the next attack may have begun.
        var hunt = new Hunt(graph, this,
            new EnemyAttack("Barrage", () => Attack(Hail()), 1.2f + barrageAttack.Length) { After = EndHail },
            new EnemyAttack("Quake", () => Attack(Quake()), 0.5f),
            new EnemyAttack("Left", () => Cut(AttackOne, "Left"), 0.3f),
            new EnemyAttack("Right", () => Cut(AttackTwo, "Right"), 0.3f));
        // It looks around each time it goes back to wandering, and not just once.
        hunt.Wander.OnEnter(LookAroundAnimation);
        return hunt;
    }

    void Cut(Action move, string attack)
    {
        move();
        Strike(attack);
    }

    IEnumerator<Wait> Quake()
    {
        CastSpellAnimation();
        // The spikes wait until the cast is under way; the attack is given 0.5, so they are out
        // well before its end.
        yield return Wait.Seconds(0.2f);
        SpawnIceQuake();
    }

    IEnumerator<Wait> Hail()
    {
        ChargeRangeAttack();
        yield return Wait.Seconds(1.2f);
        BarrageAttack();
    }

    void StopCharging()
    {
        charginPS.StopEmitting();
        chargeBallPS.StopEmitting();
    }

    /// <summary>
    /// Does once more what the hail does in its own course, because an attack that ends within the
    /// first 1.2 has not reached BarrageAttack, and its charge would go on. Doing it twice does no
    /// harm.
    /// </summary>
    void EndHail()
    {
        StopCharging();
        Anim!.Set(channeling, false);
    }
}
