/*
 * Stands in the hub as a target that takes damage, reports it and plays a reaction, with no health
 * to lose here. Build puts the robot on the enemy layer and fills the animator and body centre
 * that the damage code and its callers use. A projectile's contact plays the sound, while
 * TakeDamage handles the value, so the two paths are separate.
 */
using Corvane.UI;

/// <summary>Takes every hit that the hero has, shows what it was worth, and never falls.</summary>
public sealed class DummyBot : VendorBot, IDummy
{
    static readonly RobotLook look = new(TrainingDummy.Model, TrainingDummy.Idle) { Voice = "dummy_bot", Light = Paint.RedLight, Hit = TrainingDummy.Hit,
        Size = 1.5f };

    public static readonly Template Template = new("Dummy Robot", () => new DummyBot { Name = "Dent" }.Build());

    public DamageTarget damageTarget = DamageTarget.ENEMY;
    public DamagePriority damagePriority;
    /// <summary>
    /// Looked up by name when the component is made; if nothing is found, hits stay silent.
    /// </summary>
    public SoundData? damageTakenSFX = App.Definitions.Find<SoundData>("crate_hit");
    public Animator anim = null!;

    static readonly Handle takeDamageHash = "Take Damage";

    /// <summary>Raised with the value of each hit.</summary>
    public event Action<DummyBot, float>? TookDamageEvent;

    public DamageTarget DamageTarget => damageTarget;
    public DamagePriority DamagePriority => damagePriority;
    public Place transform => Place;
    public Place centralBodyTransform { get; private set; } = null!;

    public void Talk() => StartRoutine(Say("dummy_1", "dummy_2"));

    public void TakeDamage(Damage damage)
    {
        // This comes first, so that listeners and the shown number get the value as it stands
        // after processing.
        damage.ProcessReceive(this);
        TookDamageEvent?.Invoke(this, damage.value);
        anim.Fire(takeDamageHash);
        ((IDummy)this).ShowHit(damage);
    }

    public void OnHitEffects(Projectile projectile) => damageTakenSFX?.PlaySound(Place.Position);

    protected override void OnContactEnter(Collider other)
    {
        // Contacts without a Projectile, such as a hero walking into it, are ignored.
        if (other.Get<Projectile>() is { } shot) OnHitEffects(shot);
    }

    SceneObject Build()
    {
        var built = Stand(look, Offer("Talk", Icons.Talk, Talk));
        var middle = new SceneObject("Middle").At(new(0, 2.4f, 0));
        (built.Layer, anim, centralBodyTransform) = (WorldLayers.Enemy, built.GetBelow<Animator>()!, middle.Place);
        // TakeDamage fires on the animator, so Build must have run before the first hit.
        return built.With(middle);
    }
}
