/*
 * Builds a world that runs without a window for the tests derived from it, and gives them short
 * ways to spawn, kill, move the hero and wait. The constructor defines layers and loads content
 * first, then adds the managers and the floor, and brings in the hero last. Manager and Hero read
 * static references, so the helpers are of use only after that.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

/// <summary>A wide floor with all managers, the game's content, and a hero that takes what it is given.</summary>
public abstract class EnemyTest : HeadlessTest
{
    protected EnemyTest()
    {
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
        DataStore.Initialise();
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        foreach (var manager in (ReadOnlySpan<Component>)[new IEnumeratorObject(), new PoolManager(), new GameBalancer(), new UnitManager(), new HeroManager()])
            App.Scenes.Add(new SceneObject(manager.GetType().Name, manager));
        // The box is 6 high and centred at -3, so its top lies at height 0; the floor reaches from
        // -150 to 150 both ways.
        App.Scenes.Add(new SceneObject("floor", GroundPlate.Rectangle(300, 300), new BoxCollider { Size = new(300, 6, 300), Centre = new(0, -3, 0) })
            { Layer = WorldLayers.Terrain });
        PhotonPlayerManager.SpawnAlone(PhotonPlayerManager.Template, default);
        App.RunFor(0.1f);
    }

    protected static UnitManager Manager => UnitManager.Instance;
    protected static HeroUnit Hero => HeroManager.localHero!;

    protected static void MoveHero(Vector3 point) => Hero.cc.Place.Position = point;

    /// <summary>
    /// A refused spawn comes back as null despite the non-null return type, and shows only when the
    /// test uses it.
    /// </summary>
    protected static EnemyUnit Spawn(Enemies id, Vector3 position, EnemyRarity rarity = EnemyRarity.Basic, EnemyRank rank = EnemyRank.Minion,
        SpawnCaller caller = SpawnCaller.worldSpawner) =>
        Manager.TrySpawnUnit(1, id, rarity, rank, position, caller, 0)!;

    /// <summary>
    /// Deals just the health that is left, so the enemy dies through the ordinary damage path and
    /// its death events are raised.
    /// </summary>
    protected static void Kill(EnemyUnit enemy) => enemy.TakeDamage(new Damage(enemy.CurrentHp, DamageTarget.ENEMY));

    /// <summary>Runs until something has happened, and tells how long that took.</summary>
    protected static float Await(Func<bool> condition, float longest = 10)
    {
        var start = App.Time.Now;
        // The condition is asked before the first frame and once before each further one. One that
        // already holds costs no time, and callers may let it move things frame by frame.
        while (!condition())
        {
            Assert.True(App.Time.Now - start < longest, "It never happened");
            App.RunFrame(1 / 60f);
        }
        return (float)(App.Time.Now - start);
    }
}
