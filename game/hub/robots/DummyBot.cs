using Corvane.UI;

/// <summary>Takes every hit that the hero has, shows what it was worth, and never falls.</summary>
public sealed class DummyBot : VendorBot, IDamageable
{
    static readonly Vector3 noticeOffset = new(0, 12, 0);

    static readonly RobotLook look = new(TrainingDummy.Model, TrainingDummy.Idle) { Voice = "dummy_bot", Light = Paint.RedLight, Hit = TrainingDummy.Hit, Size = 1.5f };

    public static readonly Template Template = new("Dummy Robot", () => new DummyBot { Name = "Dent" }.Build());

    public DamageTarget damageTarget = DamageTarget.ENEMY;
    public DamagePriority damagePriority;
    public SoundData? damageTakenSFX = App.Definitions.Find<SoundData>("crate_hit");
    public Animator anim = null!;

    static readonly Handle takeDamageHash = "Take Damage";

    /// <summary>Raised with the value of each hit.</summary>
    public event Action<DummyBot, float>? TookDamageEvent;

    public DamageTarget DamageTarget => damageTarget;
    public DamagePriority DamagePriority => damagePriority;
    public Place transform => Place;
    public Place centralBodyTransform { get; private set; } = null!;
    public float CurrentHp { get; set; } = 1;
    public float InitialHp { get; set; } = 1;
    public float[] HealthBreakpoints { get; set; } = [];
    public bool ShowsInCurrentTargetUI => false;
    public Action<float>? E_AddHP { get; set; }
    public Action<Damage>? E_TakeDamage { get; set; }
    public Action<bool>? E_Targetted { get; set; }
    public Action<int>? E_HitBreakPoint { get; set; }

    public void Talk() => StartRoutine(Say("dummy_1", "dummy_2"));

    public void TakeDamage(Damage damage)
    {
        damage.ProcessReceive(this);
        TookDamageEvent?.Invoke(this, damage.value);
        anim.Fire(takeDamageHash);
        NotifLayer.Instance.OrNone()?.GetNotif(NotifLayer.NotifType.TEXT)?.Setup(damage, 1, Place, noticeOffset);
    }

    public void OnHitEffects(Projectile projectile) => damageTakenSFX?.PlaySound(Place.Position);

    public void InitializeHealth(float initialHealth, int breakPoints) { }
    public void SetTargetStatus(bool status) { }
    public void SetStatus(StatusDamage statusDamage) { }
    public bool HasStatus(UnitStatus status) => false;
    public void JumpToLocation(Vector3 targetPosition, float jumpPower, int numberOfJumps, float time) { }
    public void ChangeSpeedMultiplier(float multiplier, float duration) { }
    public void RemoveSpeedMultiplier(float multiplier) { }

    protected override void OnContactEnter(Collider other)
    {
        if (other.Get<Projectile>() is { } shot) OnHitEffects(shot);
    }

    SceneObject Build()
    {
        var built = Stand(look, Offer("Talk", Icons.Talk, Talk));
        var middle = new SceneObject("Middle").At(new(0, 2.4f, 0));
        (built.Layer, anim, centralBodyTransform) = (WorldLayers.Enemy, built.GetBelow<Animator>()!, middle.Place);
        return built.With(middle);
    }
}
