using static Corvane.Engine.Shapes;

/// <summary>
/// An orb of experience. It hops out of an enemy and lies where it lands until the hero comes near or the room lets it go; then it swings out, and flies to the
/// hero wherever that runs.
/// </summary>
public sealed class BuffXp : PoolableObject
{
    public static readonly Template Small = Make("Small Experience", 0.62f, Color.Hex("#5CF2B8")),
        Medium = Make("Medium Experience", 0.9f, Color.Hex("#59B8FF")), Large = Make("Large Experience", 1.25f, Color.Hex("#C98BFF"));

    public Particles ps = null!;
    public SceneObject model = null!;
    public SoundData? collectCoinSFX;

    /// <summary>The height at which it lies.</summary>
    public float yOffset = 1;

    public float minJumpRadius = 2, maxJumpRadius = 6;
    public float minJumpPower = 1, maxJumpPower = 2;
    public int minNumJumps = 1, maxNumJumps = 3;
    public float minDuration = 1, maxDuration = 2;
    public float lerpSpeed = 1;
    public float timeBeforeMoveToPlayer = 3;
    public float pickUpDistance = 1;

    /// <summary>Seconds since it has noticed the hero.</summary>
    public float homingTimer;

    /// <summary>At first it swings out to so far from the hero, for so long.</summary>
    public float repulseTime = 1, repulseDistance = 5;

    public int xpReward;
    public bool isHoming;

    bool hasBeenInRange;

    /// <summary>It flies to the hero from wherever it lies.</summary>
    public bool HasBeenInRange { get => hasBeenInRange; set => hasBeenInRange = value; }

    /// <summary>Lets go of all that lie about: the room is done.</summary>
    public static void ReleaseAll()
    {
        foreach (var orb in App.Scenes.FindAll<BuffXp>()) orb.HasBeenInRange = true;
    }

    /// <summary>Begins anew, whatever became of its last life.</summary>
    public void Setup(int xpReward)
    {
        this.xpReward = xpReward;
        (isHoming, hasBeenInRange, homingTimer) = (false, false, 0);
        Object.IsActive = true;
        Place.StopTweens();
        var landing = Place.Position + App.Chance.InSphere() * RandomHelper.GetInRange(minJumpRadius, maxJumpRadius);
        landing.Y = yOffset;
        Place.JumpTo(landing, RandomHelper.GetInRange(minJumpPower, maxJumpPower), RandomHelper.GetInRange(minNumJumps, maxNumJumps),
            RandomHelper.GetInRange(minDuration, maxDuration));
        model.Place.StopTweens();
        model.Place.TurnBy(new(0, 360, 0), 1.4f).Ease(Ease.Linear).Repeat();
        this.PerformActionAfterDelay(() => isHoming = true, timeBeforeMoveToPlayer);
    }

    protected override void OnFrame()
    {
        if (!isHoming || HeroManager.localHero.OrNone() is not { } hero) return;
        var way = Place.Position - hero.centralBodyTransform.Position;
        var distance = way.Length();
        hasBeenInRange |= distance <= BuffXpManager.xpPickUpRange;
        if (!hasBeenInRange) return;
        homingTimer += App.Time.Delta;
        var step = lerpSpeed * App.Time.Delta;
        if (homingTimer < repulseTime)
        {
            var outside = hero.centralBodyTransform.Position + (distance > 0 ? way / distance : Vector3.UnitX) * repulseDistance;
            Place.Position = Vector3.Lerp(Place.Position, outside, Math.Clamp(step, 0, 1));
        }
        else if (distance > 0) Place.Position -= way / distance * MathF.Min(distance, step);
        if (distance < pickUpDistance) Collect();
    }

    void Collect()
    {
        isHoming = false;
        collectCoinSFX?.PlaySound(Place.Position);
        ReturnToPool();
        BuffXpManager.AddXP(xpReward);
    }

    static Template Make(string name, float size, Color color)
    {
        var shell = new Surface(color.Times(0.9f)) { Glow = color.Times(0.55f), Outline = Color.Lerp(color, Color.Hex("#10152E"), 0.75f), OutlineWidth = 0.05f,
            Rim = Color.White };
        var look = new Model("Experience")
            { Cone(size * 0.62f, size, 4).At(0, size / 2, 0).In(shell), Cone(size * 0.62f, size, 4).At(0, -size / 2, 0).Turned(180, 0, 0).In(shell) };
        return new Template(name, () =>
        {
            var model = new SceneObject("Model", new Figure(look));
            var glow = new Particles(
                new Emitter { Burst = 1, Rate = 2.4f, Life = 0.9f, Size = size * 4.6f,
                    Colors = [color.WithAlpha(0), color.WithAlpha(0.45f), color.WithAlpha(0)], IsLight = true, IsLocal = true },
                new Emitter { Rate = 5, Life = (0.3f, 0.6f), From = EmitFrom.Ball, Radius = size * 0.5f, Speed = (0.5f, 2), Size = (0.25f, 0.5f),
                    Sizes = [1, 0], Shape = SpriteShape.Star, Colors = [Color.White, color] });
            var orb = new BuffXp { model = model, ps = glow, collectCoinSFX = App.Definitions.Find<SoundData>("buff_experience"), minJumpPower = 3,
                maxJumpPower = 6, minDuration = 0.6f, maxDuration = 1.1f, timeBeforeMoveToPlayer = 1.3f, repulseTime = 0.22f, lerpSpeed = 42,
                pickUpDistance = 1.4f };
            return new SceneObject(name, orb, glow).With(model);
        });
    }
}
