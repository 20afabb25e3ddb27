/*
 * Starts the training scene headlessly on a 1600 by 900 canvas for the display tests that derive
 * from it, and hands them the hero, the views and lookups below the master canvas. The constructor
 * does all of the set-up, so a test body begins after half a second of game time. Game mode and
 * inventory items are static and would leak into the next test, so Dispose resets them.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

/// <summary>The hero in the training ground, behind the whole display.</summary>
public abstract class DisplayTest : HeadlessTest
{
    protected DisplayTest()
    {
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        App.Canvas.ScreenSize = new Vector2(1600, 900);
        App.Scenes.Load("Training");
        App.RunFor(0.5f);
    }

    protected static HeroUnit Hero => HeroManager.localHero!;
    protected static ViewManager Views => ViewManager.instance;
    protected static viewName Shown => Views.CurrentView!.name;

    public override void Dispose()
    {
        Game.SetCurrentGameMode(GameMode.FreeRoam);
        PlayfabManager.InventoryItems = [];
        base.Dispose();
    }

    /// <summary>
    /// Hidden panels are found too. A missing one comes back as null in spite of the return type
    /// and fails at its first use.
    /// </summary>
    protected static T Find<T>() where T : class => MasterCanvas.Instance.Object.GetBelow<T>(withInactive: true)!;

    /// <summary>Sets a stat of the hero as if its class gave it.</summary>
    protected static void Give(ModifierStatType type, float value)
    {
        Hero.heroStats!.scaledHeroBaseStats.scaledBaseDictionary[type] = value;
        // The dictionary holds only the base value, so the stats are set again from it here.
        Hero.heroStats.SetHeroStats();
    }

    /// <summary>Puts an enemy beside the hero that its gun will choose.</summary>
    private protected static EnemyUnit PutEnemy(float health = 1000)
    {
        var enemy = new EnemyUnit();
        var body = new SceneObject("enemy", enemy, new SphereCollider { Radius = 1, IsTrigger = true }) { Layer = WorldLayers.Enemy };
        App.Scenes.Add(body.With(UnitUI.Build(5, 2)).At(Hero.Place.Position + new Vector3(4, 0, 0)));
        enemy.centralBodyTransform = body.Place;
        enemy.InitializeHealth(health, 4);
        body.GetBelow<UnitUI>(withInactive: true)!.Initialise();
        return enemy;
    }
}
