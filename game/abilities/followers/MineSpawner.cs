/// <summary>Strews mines around the hero of this device, wave after wave of real time. While the game stands still it does too.</summary>
public sealed class MineSpawner : Component
{
    /// <summary>What a mine hangs on, and goes round with.</summary>
    static readonly Template carousel = new("Mine Carousel", () => new SceneObject("Carousel",
        new AutoMove { endValue = new(0, 360, 0), duration = 6, numberOfLoops = 5 }, new SelfDestruct { selfdestruct_in = 30 }));

    public int spawnQuantity = 5, range = 30;
    public float timeBetweenSpawns = 7, minDistanceBetweenPositions = 12;

    /// <summary>Of an <see cref="AreaDamage"/>.</summary>
    public Template mineObject = TripMine.Template;

    public Template rotationParent = carousel;

    /// <summary>Where the mine hangs against that.</summary>
    public Vector3 orbOffset = new(0, 0, 2);

    /// <summary>A factor on the hero's damage.</summary>
    public float damageMultiplier = 1;

    /// <summary>Seconds since the last wave; the first comes at once.</summary>
    public float? spawnTimer;

    public void Setup(float damageMultiplier) => this.damageMultiplier = damageMultiplier;

    protected override void OnFrame()
    {
        if (App.Time.Scale == 0 || HeroManager.localHero.OrNone() is not { IsDead: false } hero) return;
        spawnTimer = (spawnTimer ?? timeBetweenSpawns) + App.Time.RealDelta;
        if (spawnTimer <= timeBetweenSpawns) return;
        spawnTimer = 0;
        foreach (var position in TransformUtility.GetPositions(hero.Place.Position, spawnQuantity, range, minDistanceBetweenPositions)) Lay(position, hero);
    }

    void Lay(Vector3 position, HeroUnit hero)
    {
        var parent = rotationParent.Create(position, Quaternion.Identity);
        var mine = mineObject.Create<AreaDamage>(position + orbOffset, Quaternion.Identity, parent);
        mine.Initialise(hero.RollDamage(1, DamageTarget.ENEMY).value * damageMultiplier, 0, 0, UnitStatus.STUNNED);
    }
}
