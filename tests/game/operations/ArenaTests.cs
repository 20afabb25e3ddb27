/*
 * Takes the hero through visits to the arena, from free roam to the fight, the results and home
 * again. The constructor first ends the run that the base class started, since the arena is
 * entered from outside a run. Enter and Leave then drive the screens step by step, waiting for
 * each view to be open and its transition over before going on. Leave also checks the state in
 * which the player is back home, so the tests end with it where they can.
 */
using _SCRIPTS.Arena;

namespace Corvane.Tests;

public sealed class ArenaTests : OperationTest
{
    static ArenaManager Manager => ArenaManager.Instance;
    static Arena Arena => Manager.arena!;

    public ArenaTests()
    {
        Run.ExitRift();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView && !ViewManager.IS_IN_TRANSITION);
        LeaveResults();
        Await(() => Run.current_floor is null);
        App.RunFor(3);
    }

    /// <summary>
    /// The loading screen is closed by hand once it is ready. The hero is made invulnerable so that
    /// enemies cannot end the test; whoever needs it to die calls RemoveInvunerability first.
    /// </summary>
    static void Enter()
    {
        Manager.Begin(Manager.data[0]);
        Await(() => LoadingScreen.Instance.IsReady);
        LoadingScreen.Instance.OnFinishedLoading();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.arenaView && !ViewManager.IS_IN_TRANSITION);
        Hero.SetInvunerable(0);
    }

    /// <summary>
    /// Leaving and closing the results are both called twice, and the second call must not disturb
    /// the first. The results have to stay open, with the same time, for secondsToRead.
    /// </summary>
    static void Leave(string time, float secondsToRead = 0)
    {
        Manager.ExitArena(forcedQuit: false);
        Manager.ExitArena(forcedQuit: false);
        Await(() => ViewManager.instance.CurrentView?.name == viewName.arenaCompletedView && !ViewManager.IS_IN_TRANSITION);
        App.RunFor(secondsToRead);
        Assert.Equal((time, viewName.arenaCompletedView), (ArenaCompletedView.Instance.timeTakenValueText.Text, ViewManager.instance.CurrentView!.name));
        ArenaCompletedView.Instance.ProgressClicked();
        ArenaCompletedView.Instance.ProgressClicked();
        Await(() => Game.CurrentGameMode == GameMode.FreeRoam);
        App.RunFor(3);
        Assert.Equal((false, false, viewName.mainView), (Hero.IsDead, Arena.Object.IsActive, ViewManager.instance.CurrentView!.name));
        Assert.Empty(UnitManager.Instance.activeUnits);
        Assert.True(Vector3.Distance(Hero.Place.Position, HeroManager.HOME_TELEPORT_LOCATION) < 20);
    }

    [Fact]
    public void The_longer_one_lasts_the_stronger_they_come_and_death_stops_the_clock()
    {
        // The second visit expects the same numbers, so level, kills and clock must start afresh.
        for (var visits = 0; visits < 2; visits++)
        {
            Enter();
            Await(() => Arena.arenaTime >= 25, 30);
            Assert.Equal((1, 2), (Manager.ArenaLevel, Manager.CurrentEnemyLevelIncrease));
            Assert.Equal(3, UnitManager.Instance.activeUnits[^1].levelData);
            // Both numbers are read before KillAll: nobody has been killed yet, and the count must
            // then grow by those who were there.
            var (enemies, killed) = (UnitManager.Instance.activeUnits.Count, Arena.GetEnemiesKilled());
            KillAll();
            Assert.Equal((0, enemies), (killed, Arena.GetEnemiesKilled()));
            Hero.RemoveInvunerability();
            Hero.Die();
            // The clock stops at the death, so the results still say 00:25 after five more
            // seconds.
            var time = Arena.GetTimeInMilliseconds();
            App.RunFor(5);
            Assert.Equal(time, Arena.GetTimeInMilliseconds());
            Leave("00:25");
        }
    }

    /// <summary>The energy is paid while the player looks at something else.</summary>
    [Fact]
    public void Nothing_that_was_open_on_the_way_lies_over_the_fight()
    {
        // The detail screen is reached through the entry display, as a player would, which leaves
        // both screens opened before the fight.
        foreach (var next in (viewName[])[viewName.riftEntryView, viewName.riftDetailScreen])
        {
            if (next == viewName.riftDetailScreen) App.Scenes.FindAll<RiftEntryDisplay>().Single().modDict[1].OnEnterPressed();
            else ViewManager.instance.ChangeView(next);
            Await(() => ViewManager.instance.CurrentView?.name == next && !ViewManager.IS_IN_TRANSITION);
        }
        Enter();
        // The elements shown must be exactly those of the arena view, so one left over from an
        // earlier screen fails here.
        Assert.Equal(ViewManager.instance.CurrentView!.elements, App.Scenes.FindAll<ViewElement>().Where(element => element.IsShown));
    }

    [Fact]
    public void Whoever_gives_up_comes_home_alive()
    {
        Enter();
        App.RunFor(2);
        Hero.RemoveInvunerability();
        var deaths = 0;
        HeroUnit.SE_PlayerDied += Count;
        // Somebody comes meanwhile, and a roll that began before ends what kept it safe.
        Hero.SetInvunerable(3);
        // Sixty seconds on the results are far more than the 3 of the protection, so it runs out
        // while they are open and an enemy could then kill the hero.
        Leave("00:02", secondsToRead: 60);
        // The event is static and would keep calling this handler in later tests.
        HeroUnit.SE_PlayerDied -= Count;
        Assert.Equal((0, false), (deaths, Hero.isInvunerable));

        void Count(HeroUnit hero, bool isLocalPlayer) => deaths++;
    }

    /// <summary>
    /// It passes if entering an unknown name throws nothing.
    /// </summary>
    [Fact]
    public void An_unknown_arena_is_none() => Manager.EnterSolo("nowhere");
}
