/*
 * Lays out a scene for trying the hero: the managers, a main island with scenery, props and
 * targets, and a pier to a second island where enemies spawn. Build hands out the objects one by
 * one, managers first, and makes new ones each time it is enumerated. Most positions are written
 * out as x and z on the ground at height 0, with the main island centred on the origin.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>An island to try the hero on: things to walk around, water to stop at, and targets that take all that it has.</summary>
static class TrainingGround
{
    const float Width = 96, Depth = 76;

    /// <summary>The island behind the pier, where enemies come.</summary>
    const float WildsWidth = 70;

    /// <summary>
    /// The main island ends at z -38 and the pier is 30 long, so this island begins at -68 and has
    /// its middle at -103. A pier of another length needs changes here and in Build.
    /// </summary>
    static readonly Vector3 wilds = new(-18, 0, -Depth / 2 - 30 - WildsWidth / 2);

    /// <summary>How far the water lies below the land.</summary>
    const float WaterDepth = 2.4f;

    static readonly Surface land = new(Color.Hex("#C3CFE2")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#2FB7B5") };
    static readonly Surface water = new(Color.Hex("#2A86C8")) { Pattern = SurfacePattern.Ice, Accent = Color.Hex("#6FD6F2"), PatternSize = 22,
        Rim = Color.Clear };

    /// <summary>
    /// Build is handed over, not run. Things and Props are filled further down, so enumerating it
    /// while this field is being set would find them null.
    /// </summary>
    public static readonly SceneTemplate Scene = new("Training", 90, Build);

    public static IEnumerable<SceneObject> Build()
    {
        foreach (var manager in Managers()) yield return manager;

        yield return Plate("Land", Width, Depth);
        yield return Plate("Pier", 12, 30).At(new(-18, 0, -Depth / 2 - 15));
        // The box is 1 thick and centred half a unit deeper than WaterDepth, which puts its
        // surface at -2.4. It reaches to 200 on each side, past the far shore of the wilds at z
        // -138.
        yield return new SceneObject("Water", new BoxCollider { Size = new(400, 1, 400), Centre = new(0, -WaterDepth - 0.5f, 0) },
            new Figure(new Model("Water") { Box(400, 1, 400, 0).At(0, -WaterDepth - 0.5f, 0).In(water) }) { CastsShadow = false })
                { Layer = WorldLayers.Water };

        foreach (var (template, radius, x, z, yaw) in Things) yield return Thing(template, radius, x, z, yaw);
        foreach (var (template, x, z, yaw) in Props) yield return template.Build().At(new(x, 0, z), yaw);
        yield return Target(14, 14);
        yield return Target(24, 6);
        yield return Target(8, 26);
        yield return Target(30, 24, new(-24, 0, 0), 3.2f);
        yield return Target(36, -24, new(0, 0, 20), 2);
        yield return PurchasableTurret.Template.Build().At(new(-30, 0, -22), 45);

        yield return Plate("Wilds", WildsWidth, WildsWidth).At(wilds);
        // The trigger covers the whole island, and TrainingFight starts and stops the spawner as
        // the local hero enters and leaves. Both components must share this object, because
        // TrainingFight looks for the spawner there and makes the object's own place the spawn
        // position.
        yield return new SceneObject("Fight", new BoxCollider { Size = new(WildsWidth, 10, WildsWidth), IsTrigger = true }, new TrainingFight(),
            new ContinuousSpawner
        {
            continuousSpawnData = App.Definitions.Find<SpawnData>("training_enemies")!,
            spawnCaller = SpawnCaller.worldSpawner,
            maximumSimlutaniousEnemies = 6,
            EnemySpawnLimitActive = false,
        }) { Layer = WorldLayers.Zones }.At(wilds);

        yield return EnemyNest.Template.Build().At(wilds + new Vector3(22, 0, -20));
        yield return new SceneObject("Start", new TrainingStart());
    }

    /// <summary>All that a scene needs to be played without a login.</summary>
    public static IEnumerable<SceneObject> Managers()
    {
        // As this is an iterator, the data is loaded when the first object is asked for, not when
        // the method is called, and still before any manager is made.
        DataStore.Initialise();
        yield return new SceneObject("Routines", new IEnumeratorObject());
        yield return new SceneObject("Pools", new PoolManager());
        yield return new SceneObject("Sounds", new SoundManager());
        yield return new SceneObject("Enemies", new UnitManager());
        yield return new SceneObject("Coins", new CurrencyManager());
        yield return new SceneObject("Balance", new GameBalancer());
        yield return new SceneObject("Heroes", new HeroManager());
        yield return new SceneObject("Player", new PlayerManager(), new OperationManager());
        yield return new SceneObject("Quests", new _SCRIPTS.Quest.QuestManager());
        yield return new SceneObject("Inventory", new InventoryManager(), new StashManager());
        yield return new SceneObject("Loot", new LootManager(), new TrainingLoot());
        yield return MainCameraManager.Template.Build();
        yield return Controls.Template.Build();
        yield return PortalScene.Build();
        yield return GameCanvas.Template.Build();
    }

    /// <summary>
    /// Radius sets the size of the collider and obstacle that Thing adds, not that of the model, so
    /// it has to be matched to the template by hand.
    /// </summary>
    static readonly (Template Template, float Radius, float X, float Z, float Yaw)[] Things =
    [
        (Scenery.Rocks, 2.2f, -30, -8, 0), (Scenery.Rocks, 2.2f, 22, -28, 120), (Scenery.Rocks, 2.2f, -38, 28, 60),
        (Scenery.Lamp, 0.7f, 0, 8, 225), (Scenery.Lamp, 0.7f, -27, -35, 45), (Scenery.Lamp, 0.7f, 42, 32, 225),
        (Scenery.Plant, 0.8f, -6, -24, 0), (Scenery.Plant, 0.8f, -26, 20, 70), (Scenery.Plant, 0.8f, 32, -10, 140), (Scenery.Plant, 0.8f, -42, 4, 20),
    ];

    /// <summary>What breaks, blows up or hurts. The barrels stand so that one sets off the next.</summary>
    static readonly (Template Template, float X, float Z, float Yaw)[] Props =
    [
        (PropTemplates.Crate, -14, 16, 12), (PropTemplates.Crate, -17, 13.4f, 50), (PropTemplates.ItemCrate, -11.4f, 18.4f, 80),
        (PropTemplates.BonusCrate, -22, 26, 30),
        (PropTemplates.LootBox, -4, 20, 200), (PropTemplates.LootBox, 2, 24, 225),
        (PropTemplates.Barrel, 6, -14, 0), (PropTemplates.Barrel, 9, -15.4f, 40), (PropTemplates.Barrel, 22, -16, 10), (PropTemplates.Barrel, 35, -22, 70),
        (PropTemplates.ExplodePlant, 40, 12, 0), (PropTemplates.FirePlant, -40, -24, 0), (PropTemplates.FreezePlant, 20, 32, 0),
        (PropTemplates.Trap, -10, -16, 0), (ResourceTemplates.Sapphite, -38, 14, 0), (ResourceTemplates.Volcanite, -34, 18, 0),
    ];

    /// <summary>
    /// Run is called for targets that stand still too, with a zero way and zero seconds, and after
    /// At, when the target is already in its place.
    /// </summary>
    static SceneObject Target(float x, float z, Vector3 way = default, float seconds = 0)
    {
        var target = TrainingTarget.Template.Build().At(new(x, 0, z), 225);
        target.Get<TrainingTarget>()!.Run(way, seconds);
        return target;
    }

    /// <summary>
    /// The top lies at height 0 and the body goes down to -6, well below the water, so no gap shows
    /// at the shore. The frame sticks out by 0.4 all round but is not part of the collider.
    /// </summary>
    static SceneObject Plate(string name, float width, float depth) =>
        new(name, GroundPlate.Rectangle(width, depth), new BoxCollider { Size = new(width, 6, depth), Centre = new(0, -3, 0) },
        new Figure(new Model(name)
        {
            Box(width, 6, depth, 0).At(0, -3, 0).In(land),
            Box(width + 0.8f, 0.8f, depth + 0.8f, 0.2f).At(0, -0.7f, 0).In(Paint.Frame),
        })) { Layer = WorldLayers.Terrain };

    /// <summary>
    /// The model is put below an object that carries the collider and obstacle, so place and yaw
    /// apply to all of them. The capsule stands on the ground and is 5 high, whatever the model's
    /// height.
    /// </summary>
    static SceneObject Thing(Template template, float radius, float x, float z, float yaw) =>
        new SceneObject(template.Name, new CapsuleCollider { Radius = radius, Height = 5, Centre = new(0, 2.5f, 0) }, Obstacle.Round(radius))
            .With(template.Build()).At(new(x, 0, z), yaw);
}
