using static Corvane.Engine.Shapes;

/// <summary>A bomb that can also be shot: then it bursts at once. The hero's gun prefers it to everything else for as long as there is one.</summary>
public sealed class ShootableBomb : DamageableObject
{
    Bomb bomb = null!;

    /// <summary>One of a colour, that reaches so far. It lies there for a while before it bursts by itself.</summary>
    public static Template Make(string name, float radius, Color color)
    {
        var burst = new Template(name + " Burst", () => new SceneObject("Burst", ZoneTemplates.Burst(radius, color, SpriteShape.Star).AndEnd()));
        var glow = new Surface(color.Times(0.4f)) { Glow = color.Times(1.2f), Rim = Color.White };
        var cage = new Surface(Color.White) { Glow = Color.White.Times(0.3f) };
        var core = new Model("Spark") { Sphere(0.8f).In(glow), Ring(1.3f, 0.14f, 0.88f).Turned(70, 0, 0).In(cage),
            Ring(1.3f, 0.14f, 0.88f).Turned(0, 0, 70).In(cage) };
        return new(name, () => new SceneObject(name,
            new Bomb
            {
                explosionRadius = radius, explosionTime = 3, travelTime = 1, damageTarget = DamageTarget.ENEMY, shake = (0.2f, 1), explosionFX = burst,
                spawnSFX = App.Definitions.Find<SoundData>("bomb_throw"), explodeSFX = App.Definitions.Find<SoundData>("spark_bursts"),
            },
            new ShootableBomb { damagePriority = DamagePriority.LEVEL_1, scaleHealthForPlayerLevel = false }, new SphereCollider { Radius = 1.3f },
            new Trail { Width = 1.2f, Seconds = 0.3f, Color = color.WithAlpha(0.7f), End = color.WithAlpha(0) },
            new Particles(new Emitter { Rate = 16, Life = (0.08f, 0.18f), From = EmitFrom.Ball, Radius = 1, IsOutward = true, Speed = (8, 16),
                Size = (0.2f, 0.4f),
                Streak = 0.07f, Colors = [Color.White.Times(1.6f), color.Times(1.4f)] }))
        { Layer = WorldLayers.Enemy }.With(new SceneObject("Core", new Figure(core), new AutoMove { endValue = new(360, 360, 0), numberOfLoops = 10 })));
    }

    public void Initialise(Ability ability, Vector3 endPosition) => bomb.Initialise(ability, endPosition);

    /// <summary>One that bounces bursts only when it is shot.</summary>
    public void Initialise(Ability ability, Vector3 endPosition, Vector3 bouncePos)
    {
        bomb.waitsForShot = true;
        bomb.Initialise(ability, endPosition, bouncePos);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        bomb = Get<Bomb>()!;
    }

    protected override void OnFrame() => HeroShooting.priorityTargetting = true;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        HeroShooting.priorityTargetting = false;
    }

    protected override void OnZeroHealth()
    {
        base.OnZeroHealth();
        bomb.Explode();
    }
}
