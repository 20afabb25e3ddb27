/*
 * Makes a pod that bursts when the local player touches it, and pays coins if it holds them.
 * Template builds the object with its look, glow and sign as children and hands them to the
 * component; OnContactEnter then does everything in one pass, effects first and coins last. The
 * object outlives its look for a short while so that the sign can be read, and is then destroyed.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>Bursts when somebody runs into it, and may spill coins.</summary>
public sealed class SmashableObject : Component
{
    const float SecondsToGo = 2, CoinHeight = 4, InfoHeight = 9;

    static readonly Color gold = Color.Hex("#FFC64A");

    static readonly Model pod = new("Pod")
    {
        Cylinder(1.2f, 0.4f, 0.8f, sides: 8).At(0, 0.2f, 0).In(Paint.Frame),
        Sphere(1.3f, 12).At(0, 1.7f, 0).In(new Surface(gold.WithAlpha(0.5f)) { Glow = gold.Times(0.4f), Rim = Color.White }),
        Rock(5, 0.6f, 0.7f, 0.6f).At(0, 1.7f, 0).In(Paint.OrangeLight),
    };

    static readonly Template burst = new("Pod Burst", () => new SceneObject("Pod Burst", Effects.ImpactSparks(gold, 2.4f).AndEnd()));

    /// <summary>A bubble with coins in it.</summary>
    public static readonly Template Template = new("Coin Pod", () =>
    {
        var (look, glow) = (new SceneObject("Look", new Figure(pod)), new SceneObject("Glow", Effects.LootGlow(gold)));
        var worth = new Label { Spot = Spot.All, TypeSize = Style.Small, Weight = TypeWeight.Bold, Color = Style.Legendary,
            Outline = Style.Ground.WithAlpha(0.8f),
            OutlineWidth = 4 };
        // Starts inactive, so the reward stays unseen until OnContactEnter switches it on.
        var sign = new SceneObject("Worth", new Element { Size = new(200, 40), Order = -1, IsTouchable = false },
            new WorldAnchor { Offset = new(0, InfoHeight, 0) })
            { IsActive = false }.With(new SceneObject("text", worth));
        // The trigger is centred 1.5 up with a radius of 1.8, so it reaches from 0.3 below the
        // object's origin to 3.3 above.
        return new SceneObject("Coin Pod", new SphereCollider { Radius = 1.8f, Centre = new(0, 1.5f, 0), IsTrigger = true },
            new SmashableObject { _explosionPS = burst, _essencePS = glow, renderersParent = look, coinLootParticles = true, _canvasObject = sign,
                _info = worth,
                _smashSFX = App.Definitions.Find<SoundData>("plant_broken") }) { Layer = WorldLayers.Zones }.With(look, glow, sign);
    });

    /// <summary>
    /// This, _essencePS and renderersParent must be set before the first contact. Sound, label and
    /// sign may be null and are then skipped.
    /// </summary>
    public Template _explosionPS = null!;

    /// <summary>What plays about it while it is whole.</summary>
    public SceneObject _essencePS = null!;

    /// <summary>What is seen of it.</summary>
    public SceneObject renderersParent = null!;

    public SoundData? _smashSFX;

    /// <summary>Jumps when it bursts, and says what was in it.</summary>
    public Label? _info;

    /// <summary>There from the burst on.</summary>
    public SceneObject? _canvasObject;

    /// <summary>There are coins in it, so many times what an enemy drops.</summary>
    public bool coinLootParticles;

    public int coinRewardMutliplier = 2;
    public bool smashed;

    protected override void OnContactEnter(Collider other)
    {
        // The collider stays until the object is destroyed, so without the flag a second contact
        // would pay again.
        if (smashed || other.Object.Layer != WorldLayers.LocalPlayer) return;
        smashed = true;
        _explosionPS.Create(Place.Position);
        _essencePS.Destroy();
        _canvasObject?.IsActive = true;
        _info?.Place.PunchScale(new Vector3(2), 1, vibrato: 2, elasticity: 0.1f);
        renderersParent.IsActive = false;
        this.PerformActionAfterDelay(Object.Destroy, SecondsToGo);
        _smashSFX?.PlaySound(Place.Position);
        if (!coinLootParticles) return;
        // With a drop base of 10 and a multiplier of 2, GetCoinValue is given 20. Its result goes
        // both to the sign and to the pool, so the two agree.
        var coins = Game.GetCoinValue(GameBalancer.Instance.CoinDropBase * coinRewardMutliplier);
        _info?.Text = $"+{coins}";
        PoolManager.Instance.SpawnCoins(coins, Place.Position + new Vector3(0, CoinHeight, 0));
    }
}
