/// <summary>A ball of force. It throws back whoever stands near when it goes up, and turns away every shot until it comes down.</summary>
public sealed class MindReaderShield : Component
{
    /// <summary>
    /// The blast reaches 10, well beyond the ball of 5.2, so a hero is thrown before touching the
    /// shell.
    /// </summary>
    const float Size = 5.2f, BlastRadius = 10, BlastDamage = 5;

    static readonly Color violet = Color.Hex("#B46BFF");

    public static readonly Template Template = new("Mind Shield", () =>
    {
        // The ring is as wide as twice BlastRadius, 20, and so shows how far the blast reaches.
        // Neither these particles nor the shell play by themselves; Use starts them.
        var burst = new SceneObject("Burst", new Particles(
            new Emitter { Burst = 1, Life = 0.45f, Middle = new(0, -3.8f, 0), Size = BlastRadius * 2, Sizes = [0.2f, 0.8f, 1], Shape = SpriteShape.Ring,
                IsFlat = true,
                Colors = [Color.White.Times(1.4f), violet.Times(1.3f), violet.WithAlpha(0)] },
            new Emitter { Burst = 24, Life = (0.3f, 0.5f), From = EmitFrom.Ball, Radius = Size, IsOutward = true, Speed = (14, 26), Drag = 3,
                Size = (0.3f, 0.6f),
                Streak = 0.07f, Colors = [Color.White.Times(1.4f), violet.Times(1.4f)] }) { PlaysAtOnce = false });
        // Drawn 5.2 * 2.1 = 10.92 wide, just over the 10.4 of the collider, so shots turn at about
        // the edge that is seen. The particles are local, to move and grow with the shell.
        var shell = new SceneObject("Shell", new Particles(
            new Emitter { Burst = 1, Rate = 3, Life = 0.9f, Size = Size * 2.1f, Sizes = [0.94f, 1, 0.97f], Shape = SpriteShape.Disc,
                Colors = [violet.WithAlpha(0), violet.WithAlpha(0.2f), violet.WithAlpha(0)], IsLocal = true },
            new Emitter { Burst = 1, Rate = 3, Life = 0.9f, Size = Size * 2.1f, Shape = SpriteShape.Ring,
                Colors = [violet.Times(1.3f).WithAlpha(0), violet.Times(1.3f), violet.Times(1.3f).WithAlpha(0)], IsLocal = true },
            new Emitter { Rate = 26, Life = (0.3f, 0.6f), From = EmitFrom.Ball, Radius = Size, Size = (0.4f, 0.9f), Sizes = [0.2f, 1, 0],
                Shape = SpriteShape.Star,
                Turned = (0, 90), Colors = [Color.White.Times(1.4f), violet.Times(1.4f)], IsLocal = true }) { PlaysAtOnce = false });
        // The collider starts disabled, which means that a new shield is down until Use is called.
        // It is a trigger: it notices shots but does not push anything.
        return new SceneObject("Mind Shield",
            new SphereCollider { Radius = Size, IsTrigger = true, IsEnabled = false },
            new MindReaderShield
            {
                shieldPS = shell.Get<Particles>()!,
                expandPS = burst.Get<Particles>()!,
                deflectSFX = App.Definitions.Find<SoundData>("mind_deflect"),
                finishSFX = App.Definitions.Find<SoundData>("mind_shield_down"),
            }).With(shell, burst);
    });

    static readonly Template flash = new("Shield Flash", () => new SceneObject("Shield Flash", Effects.ImpactSparks(violet, 1.2f).AndEnd()));

    public Particles shieldPS = null!, expandPS = null!;

    /// <summary>How those who stand near are thrown: how high, for how long, and how far.</summary>
    public float verticalPower = 3, time = 0.4f, distance = 10;

    /// <summary>The speed with which shots fly on.</summary>
    public float deflectForce = 10;

    public SphereCollider sphereCollider = null!;
    public SoundData? deflectSFX, finishSFX;
    public Template deflectPS = flash;

    /// <summary>
    /// The collider is the only record of whether the shield is up. Whatever switches it changes
    /// this answer too.
    /// </summary>
    public bool IsUp => sphereCollider.IsEnabled;

    /// <summary>
    /// Throws the hero back once, at the start. From then on the collider does the work, until
    /// Finish or SwitchOff disables it.
    /// </summary>
    public void Use()
    {
        shieldPS.Play();
        expandPS.Play();
        Explosion.ExplosionDamageAndForce(DamageTarget.PLAYER, Place.Position, BlastRadius, new Damage(BlastDamage, DamageTarget.PLAYER), verticalPower, time,
            distance);
        sphereCollider.IsEnabled = true;
        var shell = shieldPS.Place;
        // An earlier growth that still runs would pull at the same scale, so it is stopped before
        // the shell starts again from nothing.
        shell.StopTweens();
        shell.LocalScale = default;
        shell.ScaleTo(1, 0.2f).Ease(Ease.OutBack);
    }

    /// <summary>
    /// The way down that is heard. SwitchOff does the same in silence, for a boss that is only
    /// being made ready.
    /// </summary>
    public void Finish()
    {
        SwitchOff();
        finishSFX?.PlaySound(Place.Position);
    }

    public void SwitchOff()
    {
        sphereCollider.IsEnabled = false;
        shieldPS.StopEmitting();
    }

    protected override void OnCreated() => sphereCollider = Get<SphereCollider>()!;

    protected override void OnContactEnter(Collider other)
    {
        // Only shots are turned away. A hero who walks in triggers this as well and is let
        // through.
        if (other.Get<Projectile>() is not { } shot) return;
        var way = shot.Place.Position - Place.Position;
        // The shot flies straight out from the middle: one that is 5.2 to the right gets the
        // direction (1, 0, 0). A shot right at the middle has no direction, and normalizing a zero
        // vector would give NaN.
        shot.Deflect(way.Length() > 1e-5f ? Vector3.Normalize(way) : default, deflectForce);
        deflectSFX?.PlaySound(shot.Place.Position);
        deflectPS.Create(shot.Place.Position);
    }
}
