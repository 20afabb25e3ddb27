/*
 * Tries the tools that developers use inside the game: the enemy scene, the display of numbers,
 * the levelling sheet and the test bench. Open starts the app afresh with or without the debug
 * flag and loads a scene, and Press taps a key for one frame. The tests then compare what a tool
 * shows with the managers behind it, or check that it leaves the player's record alone.
 */
using Corvane.Engine.Tests;

namespace Corvane.Tests;

public sealed class DeveloperToolTests : HeadlessTest
{
    /// <summary>
    /// The flag is set at the start, before content and scene are loaded, because tools may look at
    /// it as they wake. Canvas and camera get the same screen size, so a point on one is the same
    /// point on the other.
    /// </summary>
    static void Open(string scene, bool isForDevelopers = true)
    {
        App.Start(App.Options with { IsDebugBuild = isForDevelopers });
        App.Canvas.ScreenSize = App.Cameras.Main.ScreenSize = new Vector2(1280, 720);
        WorldLayers.Define();
        App.Load(typeof(HeroUnit).Assembly);
        App.Scenes.Load(scene);
        App.RunFor(1.5f);
    }

    /// <summary>
    /// A frame runs while the key is down and another after it is up, so the game sees both changes
    /// and a second tap counts anew.
    /// </summary>
    static void Press(Key key)
    {
        App.Touches.Keys.Press(key);
        App.RunFrame(1 / 60f);
        App.Touches.Keys.Lift(key);
        App.RunFrame(1 / 60f);
    }

    [Fact]
    public void In_the_enemy_scene_one_key_goes_through_all_kinds_and_another_brings_the_one_that_is_shown()
    {
        Open("EnemyTesting");
        var manager = UnitManager.Instance;
        var (first, seen) = (manager.debugSpawnUnit, new HashSet<Enemies>());
        // As many presses as there are kinds must show each kind once and end at the first again.
        for (var i = 0; i < Enum.GetValues<Enemies>().Length; i++)
        {
            Press(Key.I);
            seen.Add(manager.debugSpawnUnit);
        }
        Assert.Equal((first, Enum.GetValues<Enemies>().Length), (manager.debugSpawnUnit, seen.Count));
        Assert.Equal(viewName.mainView, ViewManager.instance.CurrentView!.name);

        // The extra press moves away from the first kind, so the spawned enemy shows that the
        // choice is followed and not a default.
        Press(Key.I);
        Press(Key.U);
        Assert.Contains(manager.activeUnits, unit => unit.data!.id == manager.debugSpawnUnit);
    }

    [Fact]
    public void Nothing_of_the_enemy_scene_comes_into_the_players_record()
    {
        Open("Training");
        HeroManager.Instance.SetLevels(12);
        HeroManager.Instance.Push();
        var record = HeroManager.Instance.SerializeData();
        Assert.Contains("12", record);

        App.Scenes.Add(new SceneObject("tool", new EnemyTestingHelper()));
        App.RunFor(1.5f);
        // The helper has put the class at level 1 for this session, while the record taken before
        // still says 12.
        Assert.Equal(1, HeroManager.Instance.GetClassLevel());
        HeroManager.Instance.AddXP(100);
        HeroManager.Instance.Push();
        // Even after gained experience and a push the record has to be the same text as before.
        Assert.Equal(record, HeroManager.Instance.SerializeData());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_developers_see_the_numbers_at_the_press_of_a_key(bool isDeveloper)
    {
        Open("Training", isDeveloper);
        Press(Key.P);
        App.RunFrame(1 / 60f);
        // For players the display is inactive, and a search without inactive objects would not
        // find it.
        var display = MasterCanvas.Instance.GetBelow<PhotonPropertyDisplay>(withInactive: true)!;
        Assert.Equal((isDeveloper, isDeveloper), (display.isActive, display.displayParent.IsActiveInScene));
        if (!isDeveloper) return;

        var hero = HeroManager.localHero!;
        Assert.Contains($"<color=red>Damage:</color> {hero.heroStats!.Damage}\n<color=red>Crit: </color>", display.statsText.Text);
        Assert.EndsWith($"\n<color=blue>MaxRolls: </color>{hero.MaxRolls}\n", display.statsText.Text);

        // The key has to be down while the text is made, so it is held here and not tapped.
        App.Touches.Keys.Press(Key.W);
        App.RunFor(0.2f);
        Assert.Contains("heldDown: True", display.displayParent.GetBelow<DebugDisplay>()!.displayString);
        App.Touches.Keys.Lift(Key.W);
        Press(Key.P);
        Assert.False(display.displayParent.IsActiveInScene);
    }

    [Fact]
    public void The_list_of_attributes_follows_what_is_at_work_on_the_hero()
    {
        Open("Training");
        Press(Key.P);
        var list = MasterCanvas.Instance.GetBelow<AttributeDebugDisplay>()!;
        var attribute = App.Definitions.All<ItemAttribute>()[0];
        // Both entries share one definition and differ in their id, so removing "one" shows that
        // the list goes by id.
        foreach (var id in (ReadOnlySpan<string>)["one", "two"]) AttributeManager.AddAttribute(new ActiveAttribute(attribute, default, 50, id));
        Assert.Equal(AttributeManager.ActiveAttributeList, list.modules.Select(module => module.activeAttribute!));
        Assert.StartsWith($"<color=orange>[{default(AttributeType)}]</color>  || ", list.modules[^1].description.Text);
        AttributeManager.RemoveAttribute("one");
        Assert.Equal(AttributeManager.ActiveAttributeList, list.modules.Select(module => module.activeAttribute!));
    }

    /// <summary>
    /// An item level of 0 yields no experience, and so no count of items and no hours. Level 1
    /// needs no items, and no energy leaves the hours at 0 instead of dividing by it.
    /// </summary>
    [Theory]
    [InlineData(10, 5, 17, true, true)]
    [InlineData(1, 5, 17, true, false)]
    [InlineData(10, 0, 17, false, false)]
    [InlineData(10, 5, 0, true, false)]
    public void The_levelling_sheet_never_divides_by_nothing(int level, int itemLevel, int energy, bool hasItems, bool hasHours)
    {
        Open("Training");
        var sheet = new BalanceTesting { fuseRewardScaler = FuseRewardScaler.Instance, level = level, itemLevel = itemLevel, energyPerHour = energy };
        sheet.UpdateValues();
        Assert.Equal(itemLevel == 0, sheet.xpForFuse == 0);
        Assert.Equal(hasItems && level > 1, sheet.requiredAmountOfItemsUpToLevel > 0);
        Assert.Equal(hasHours, sheet.minimumRequiredHoursForLevel > 0);
    }

    [Fact]
    public void On_the_test_bench_the_drone_goes_to_where_one_clicks()
    {
        Open("TestBench");
        var walker = App.Scenes.FindAll<Walker>().Single();
        var goal = new Vector3(-5, 0, -9);
        // The goal is turned into the pixel where the camera shows it, so the click has to find
        // its way back to the same place on the ground.
        var pixel = App.Cameras.Main.ToScreen(goal);
        App.Touches.Press(new(pixel.X, pixel.Y)).Lift();
        App.RunFor(4);
        Assert.InRange(Vector3.Distance(goal, walker.Place.Position), 0, 1);
    }
}
