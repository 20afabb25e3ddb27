/*
 * Builds the nest as a breakable prop and lets enemies out of it when it is damaged. The base
 * class calls OnHitBreakPoint, which spawns a few Splish around the nest, each with a splash. The
 * models and the splash are made once and shared by the nests built from Template.
 */
using static Corvane.Engine.Shapes;

/// <summary>A pool among rocks that lets out some of its brood whenever it has lost a part of its health.</summary>
public sealed class EnemyNest : DamageableObject
{
    static readonly Surface water = new(Color.Hex("#2B4C9E")) { Glow = Color.Hex("#FF4D5E").Times(0.25f), Rim = Color.Hex("#FF4D5E").WithAlpha(0.6f) };

    static readonly Model look = new("Nest")
    {
        Cylinder(2.3f, 0.5f, sides: 10).At(0, 0.5f, 0).In(water),
        Enumerable.Range(0, 9).Select(i => Stone(i, 2.5f, 1.1f + 0.3f * (i % 3))),
        Enumerable.Range(0, 4).Select(i => Sphere(0.34f + 0.1f * (i % 2), 8).At(Turn.Direction(i * 100).X * 1.2f, 0.84f, Turn.Direction(i * 100).Z * 1.2f)
            .In(Paint.RedLight)),
    };

    /// <summary>
    /// The same nine indices as in the whole nest, so the colours match, but nearer to the middle
    /// and all of one size.
    /// </summary>
    static readonly Model pieces = new("Nest Pieces") { Enumerable.Range(0, 9).Select(i => Stone(i, 1.6f, 0.9f)) };

    static readonly Template splash = new("Nest Splash", () => new SceneObject("Nest Splash", Spray(1)));

    /// <summary>
    /// Takes look and pieces as arguments while the class is initialised, so both must be declared
    /// above it or they would be null here.
    /// </summary>
    public static readonly Template Template =
        PropTemplates.Prop("Enemy Nest", look, 5, () => new EnemyNest { healthMultiplier = 3, healthBreakpointDivision = 4, waterSpawnPrefab = splash },
        "nest", PropTemplates.Broken("Nest Broken", pieces, () => Spray(2.4f)));

    public float spawnRadius = 6;

    /// <summary>How high over the nest's place the brood appears.</summary>
    public float yPosition;

    /// <summary>The second is hardly ever reached.</summary>
    public Vector2 enemyQuantityRange = new(3, 6);

    public Template waterSpawnPrefab = null!;

    protected override void OnHitBreakPoint(int breakpoint)
    {
        base.OnHitBreakPoint(breakpoint);
        // The cast cuts off the fraction: 5.9 becomes 5, so the default range gives 3 to 5 as a
        // rule.
        for (var count = (int)App.Chance.Between(enemyQuantityRange.X, enemyQuantityRange.Y); count > 0; count--)
        {
            // The with applies to the offset before the sum, so yPosition counts from the nest: at
            // a height of 2 and with yPosition 0 they appear at 2. Flattening a point of the
            // sphere puts them anywhere from the middle out to spawnRadius.
            var point = Place.Position + (App.Chance.OnSphere() * spawnRadius) with { Y = yPosition };
            UnitManager.Instance.TrySpawnUnit(HeroManager.Instance.GetClassLevel(), Enemies.SPLISH, EnemyRarity.Basic, EnemyRank.Minion, point,
                SpawnCaller.riftWorldSpawner, 1);
            waterSpawnPrefab.Create(point, Quaternion.Identity);
        }
    }

    static Part Stone(int index, float distance, float size)
    {
        // Nine stones at steps of 40 degrees close the full circle of 360.
        var way = Turn.Direction(index * 40) * distance;
        return Rock(index + 3, size, size * 0.9f, size).At(way.X, size * 0.4f, way.Z).In(index % 2 == 0 ? Paint.Stone : Paint.PaleStone);
    }

    /// <summary>
    /// Size scales the spread, speed and drops, but not life or gravity. The broken nest's 2.4
    /// throws at 28.8 to 52.8 where a spawn splash throws at 12 to 22.
    /// </summary>
    static Particles Spray(float size)
    {
        var foam = Color.Hex("#C9F1FF");
        return new Particles(
            new Emitter { Burst = 1, Life = 0.4f, Middle = new(0, 0.12f, 0), Size = 6 * size, Sizes = [0.2f, 0.8f, 1], Shape = SpriteShape.Ring, IsFlat = true,
                Colors = [foam, foam.WithAlpha(0)] },
            new Emitter { Burst = 18, Life = (0.4f, 0.7f), From = EmitFrom.Disc, Radius = size, Speed = (12 * size, 22 * size), Angle = 24, Gravity = 55,
                Size = (0.4f * size, 0.9f * size), Sizes = [1, 0.8f, 0], Shape = SpriteShape.Disc, Colors = [Color.White, foam] }).AndEnd();
    }
}
