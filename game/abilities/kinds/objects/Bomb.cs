using static Corvane.Engine.Shapes;

/// <summary>A thrown bomb: it flies in one arc, or bounces once on the way, and bursts at its end. It hurts as the ability does that threw it.</summary>
public sealed class Bomb : Component
{
    /// <summary>It lies there for a moment.</summary>
    const float Rest = 0.1f;

    public float explosionRadius = 6;

    /// <summary>Seconds from the throw to the landing, and of an arc without a bounce.</summary>
    public float explosionTime = 1.1f, travelTime = 1;

    /// <summary>How high the two arcs are, and their parts of the time.</summary>
    public float firstJumpPower = 7, secondJumpPower = 3.5f, firstJumpPercentage = 0.6f, secondJumpPercentage = 0.4f;

    public Ease throwEase = Ease.Linear, travelEase = Ease.Linear;
    public Template explosionFX = null!;
    public Template? bounceFX;
    public SoundData? spawnSFX, bounceSFX, explodeSFX;
    public DamageTarget damageTarget = DamageTarget.ENEMY | DamageTarget.ENVIRONMENT;

    /// <summary>What its burst does to the camera: for how long, and how far.</summary>
    public (float Duration, float Amplitude) shake = (0.8f, 1);

    /// <summary>After a bounce it lies there until somebody shoots it.</summary>
    public bool waitsForShot;

    /// <summary>Of whoever threw it; one that was thrown by nobody hurts by its definition alone.</summary>
    Ability? ability;

    AbilityData data = null!;

    /// <summary>A bomb with a fuse in a colour, that reaches so far.</summary>
    public static Template Make(string name, float radius, Color color, float size = 1)
    {
        var bounce = new Template(name + " Bounce",
            () => new SceneObject("Bounce", new Particles(new Emitter { Burst = 1, Life = 0.35f, Middle = new(0, 0.15f, 0), Size = 6 * size,
            Sizes = [0.2f, 0.8f, 1], Shape = SpriteShape.Ring, IsFlat = true, Colors = [Color.White.Times(1.3f), color.Times(1.2f), color.WithAlpha(0)] })
                .AndEnd()));
        var burst = new Template(name + " Burst", () => new SceneObject("Burst", Effects.Explosion(radius, color).AndEnd()));
        var glow = new Surface(color.Times(0.3f)) { Glow = color.Times(1.2f) };
        var model = new Model("Bomb")
        {
            Sphere(0.9f).In(Paint.Dark),
            Ring(0.94f, 0.3f, 0.9f).Turned(0, 0, 20).In(glow),
            Cylinder(0.3f, 0.4f).At(0, 0.95f, 0).In(Paint.Steel),
            Sphere(0.2f, 8).At(0, 1.24f, 0).In(glow),
        };
        return new Template(name, () => Sized(size, new SceneObject(name,
            new Bomb { explosionRadius = radius, explosionFX = burst, bounceFX = bounce, spawnSFX = App.Definitions.Find<SoundData>("bomb_throw"),
                bounceSFX = App.Definitions.Find<SoundData>("bomb_bounce"), explodeSFX = App.Definitions.Find<SoundData>("explosion") },
            new Figure(model), new Trail { Width = 1.1f * size, Seconds = 0.22f * size, Color = color.WithAlpha(0.7f), End = color.WithAlpha(0) })));
    }

    /// <summary>Lets it bounce at a point and land at another.</summary>
    public void Initialise(Ability ability, Vector3 endPosition, Vector3 bouncePos)
    {
        this.ability = ability;
        Initialise(ability.data, endPosition, bouncePos);
    }

    public void Initialise(AbilityData data, Vector3 endPosition, Vector3 bouncePos)
    {
        Begin(data);
        Place.TurnBy(new Vector3(540, 180, 0), explosionTime);
        StartRoutine(Bounce(bouncePos, endPosition));
    }

    /// <summary>Lets it fly to a point in one arc. It bursts after its own time, however long the flight was.</summary>
    public void Initialise(Ability ability, Vector3 endPosition)
    {
        this.ability = ability;
        Begin(ability.data);
        Place.JumpTo(endPosition, firstJumpPower, 1, travelTime).Ease(travelEase);
        this.PerformActionAfterDelay(Explode, explosionTime);
    }

    static SceneObject Sized(float size, SceneObject bomb)
    {
        bomb.Place.LocalScale = new Vector3(size);
        return bomb;
    }

    void Begin(AbilityData data)
    {
        this.data = data;
        spawnSFX?.PlaySound(Place.Position);
    }

    IEnumerator<Wait> Bounce(Vector3 bounce, Vector3 end)
    {
        var seconds = explosionTime * firstJumpPercentage;
        Place.JumpTo(bounce, firstJumpPower, 1, seconds).Ease(throwEase);
        yield return Wait.Seconds(seconds);
        bounceSFX?.PlaySound(Place.Position);
        bounceFX?.Create(bounce);
        seconds = explosionTime * secondJumpPercentage;
        Place.JumpTo(end, secondJumpPower, 1, seconds).Ease(throwEase);
        yield return Wait.Seconds(seconds + Rest);
        if (!waitsForShot) Explode();
    }

    public void Explode()
    {
        explodeSFX?.PlaySound(Place.Position);
        MainCameraManager.Instance.OrNone()?.ShakeCamera(shake.Duration, shake.Amplitude, 0.5f);
        explosionFX.Create(Place.Position);
        var hit = HeroManager.localHero!.RollDamage(1, DamageTarget.ENEMY).value * data.damageMultiplier * (ability?.AttributeDamageMultiplier ?? 1);
        if (ability is not { IsOnlySeen: true })
            Explosion.ExplosionDamageAndStatus(damageTarget, explosionRadius, new Damage(hit, damageTarget), Place.Position, data.StatusEffect,
                data.statusDuration, data.statusChance, 0);
        Object.Destroy();
    }
}
