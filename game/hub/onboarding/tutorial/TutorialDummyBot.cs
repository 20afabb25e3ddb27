/*
 * Takes hits without ever losing health, and passes the value of each one on to whoever listens.
 * Build puts together the body, the scaled figure and a hidden sign with a progress bar, and fills
 * the fields that are null until then. Damage and contact are separate paths: TakeDamage raises
 * the event and plays the animation, while a touching projectile only makes the sound. The sum of
 * the hits is not kept here, so the bar moves only when Progress is set from outside.
 */
using Corvane.UI;

/// <summary>What the new player learns to shoot at. It counts every hit, and bears none of them a grudge.</summary>
public sealed class TutorialDummyBot : Component, IDummy
{
    const float Size = 1.7f, SignHeight = 8;

    static readonly ClipGraph moves = new(new ClipLayer("Body").State("Idle", TrainingDummy.Idle).Once("Take Damage", TrainingDummy.Hit, blend: 0.02f));
    static readonly Handle takeDamageHash = "Take Damage";

    /// <summary>
    /// Each use of the template runs Build on a new component, so dummies share the clip graph but
    /// have their own animator and bar.
    /// </summary>
    public static readonly Template Template = new("Tutorial Dummy", () => new TutorialDummyBot().Build());

    public DamageTarget damageTarget = DamageTarget.ENEMY;
    public DamagePriority damagePriority;
    public SoundData? damageTakenSFX = App.Definitions.Find<SoundData>("crate_hit");
    public readonly Animator anim = new(moves);

    /// <summary>Says what is wanted of it, during the lesson only.</summary>
    public SceneObject uiCanvas = null!;

    readonly Bar progress = new() { Size = new(220, 18), Color = Style.Accent, LowerColor = Style.Rare, Ground = Style.Ground.WithAlpha(0.8f), Margin = 3,
        Value = 0 };

    /// <summary>Raised with the value of each hit.</summary>
    public event Action<TutorialDummyBot, float>? TookDamageEvent;

    public DamageTarget DamageTarget => damageTarget;
    public DamagePriority DamagePriority => damagePriority;
    public Place transform => Place;
    public Place centralBodyTransform { get; private set; } = null!;

    /// <summary>How much of the lesson is done, from 0 to 1.</summary>
    public float Progress { set => progress.ValueTo(value, 0.1f); }

    public void TakeDamage(Damage damage)
    {
        TookDamageEvent?.Invoke(this, damage.value);
        anim.Fire(takeDamageHash);
        ((IDummy)this).ShowHit(damage);
    }

    /// <summary>
    /// Sounds on contact with a projectile, so damage that arrives without one is silent here.
    /// </summary>
    public void OnHitEffects() => damageTakenSFX?.PlaySound(Place.Position);

    protected override void OnContactEnter(Collider other)
    {
        if (other.Get<Projectile>() is not null) OnHitEffects();
    }

    SceneObject Build()
    {
        var middle = new SceneObject("Middle").At(new(0, 3.6f, 0));
        centralBodyTransform = middle.Place;
        var figure = new SceneObject("Model", new Figure(TrainingDummy.Model), anim).At(default, Hub.Yaw + 180);
        // Only the figure is scaled; the collider and the middle keep the measures given here.
        figure.Place.LocalScale = new(Size);
        // The sign starts inactive, and nothing in this class switches it on. Its offset of 8
        // clears the capsule, which is 7 high around a centre at 3.5 and so reaches from 0 to 7.
        uiCanvas = new SceneObject("sign", new Element { Size = new(220, 18), Order = -1, IsTouchable = false },
            new WorldAnchor { Offset = new(0, SignHeight, 0) }) { IsActive = false }.With(new SceneObject("progress", progress));
        return new SceneObject("Tutorial Dummy", new CapsuleCollider { Radius = 1.9f, Height = 7, Centre = new(0, 3.5f, 0) }, this)
            { Layer = WorldLayers.Enemy }.With(middle, figure, uiCanvas);
    }
}
