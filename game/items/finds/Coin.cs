/*
 * Takes one loot coin from a hop through a short wait to the hero's purse. Setup needs the coin to
 * be placed already, since the jump is reckoned from its position; it also starts the timer that
 * sets isHoming. From then on OnFrame draws the coin to the local hero, and Collect pays it out
 * and returns it to the pool. Make replaces several of the field defaults with the template's own
 * numbers.
 */
using static Corvane.Engine.Shapes;

/// <summary>A coin that hops out of what was broken, lies there for a moment, and flies to the hero.</summary>
public sealed class Coin : PoolableObject
{
    static readonly Surface gold = new(Color.Hex("#FFC93C")) { Glow = Color.Hex("#FFB02E").Times(0.35f), Outline = Color.Hex("#8A4B00"), OutlineWidth = 0.05f };
    static readonly Surface shine = new(Color.Hex("#FFF0A8")) { Glow = Color.Hex("#FFE58A").Times(0.5f) };

    static readonly Model look = new("Coin")
    {
        Cylinder(0.6f, 0.22f, sides: 14).Turned(90, 0, 0).In(gold),
        Cylinder(0.4f, 0.28f, sides: 4).Turned(90, 0, 0).In(shine),
    };

    public static readonly Template Template = new("Coin", Make);

    public SoundData? collectCoinSFX;
    public SceneObject model = null!;
    public float yOffset = 0.2f;
    public float timeToRotate = 1;
    public float minJumpRadius = 2, maxJumpRadius = 6;
    public float minJumpPower = 1, maxJumpPower = 2;
    public int minNumJumps = 1, maxNumJumps = 3;
    public float minDuration = 1, maxDuration = 2;

    /// <summary>How fast it flies to the hero, in units a second.</summary>
    public float lerpSpeed = 1;

    public float timeBeforeMoveToPlayer = 3;
    public float pickUpDistance = 1;
    public bool isHoming;

    /// <summary>Sets out from where it was placed. It comes back to its pool only when it is collected.</summary>
    public void Setup()
    {
        Object.IsActive = true;
        isHoming = false;
        var target = Place.Position + new Vector3(0, yOffset, 0) + App.Chance.InSphere() * RandomHelper.GetInRange(minJumpRadius, maxJumpRadius);
        // A target below height 0 is mirrored upwards, so -1.5 becomes 1.5.
        target.Y = MathF.Abs(target.Y);
        model.Place.TurnBy(new(0, 360, 0), timeToRotate).Repeat();
        Place.JumpTo(target, RandomHelper.GetInRange(minJumpPower, maxJumpPower), RandomHelper.GetInRange(minNumJumps, maxNumJumps),
            RandomHelper.GetInRange(minDuration, maxDuration));
        // The template's jump is given at most 1.1 seconds and homing starts at 1.4, so the two do
        // not pull at the position together. Keep this delay longer than maxDuration.
        this.PerformActionAfterDelay(() => isHoming = true, timeBeforeMoveToPlayer);
    }

    protected override void OnFrame()
    {
        if (!isHoming || HeroManager.localHero.OrNone() is not { } hero) return;
        var way = hero.centralBodyTransform.Position - Place.Position;
        var distance = way.Length();
        // Capped at what is left, so that a slow frame cannot overshoot: at speed 45 a frame of
        // 0.1 seconds allows 4.5, but with 3 to go the step is 3.
        var step = MathF.Min(distance, lerpSpeed * App.Time.Delta);
        // At distance 0 the division would make the position NaN.
        if (distance > 0) Place.Position += way / distance * step;
        if (distance - step < pickUpDistance) Collect();
    }

    public void Collect()
    {
        isHoming = false;
        collectCoinSFX?.PlaySound(Place.Position);
        CurrencyManager.Instance.AddLootCoins(1);
        ReturnToPool();
    }

    static SceneObject Make()
    {
        var model = new SceneObject("Model", new Figure(look));
        var coin = new Coin { model = model, collectCoinSFX = App.Definitions.Find<SoundData>("coin"), minJumpPower = 2.5f, maxJumpPower = 5,
            minDuration = 0.6f,
            maxDuration = 1.1f, timeBeforeMoveToPlayer = 1.4f, lerpSpeed = 45, pickUpDistance = 1.2f };
        return new SceneObject("Coin", coin).With(model);
    }
}
