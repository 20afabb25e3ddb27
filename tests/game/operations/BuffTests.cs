/*
 * Checks how experience in a run becomes levels, how levels open the pick of an artifact, and how
 * a pick gets along with whatever else happens at that moment. Own fills the loadout from which
 * the cards are dealt, AddXP brings the level, and AwaitCards waits until the cards can be read.
 * Much of the risk lies in timing, since a pick stops game time and takes over the view while
 * rooms change, the hero dies or the run ends. The tests therefore watch the current view, the
 * time scale and the number of waiting picks together.
 */
namespace Corvane.Tests;

public sealed class BuffTests : OperationTest
{
    static OperationXPLevelData Levels => BuffXpManager.operationXPLevelData!;
    static IReadOnlyList<BuffXp> Orbs => App.Scenes.FindAll<BuffXp>();

    /// <summary>
    /// Puts the artifacts into the loadout from key 4 on. The number of them is also the number of
    /// cards that a pick can deal, up to what is dealt at once.
    /// </summary>
    static void Own(params string[] artifacts)
    {
        for (var slot = 0; slot < artifacts.Length; slot++) ArtifactManager.serverData.loadoutDictionary[slot + 4] = artifacts[slot];
    }

    /// <summary>
    /// A title is empty until its card has turned, so it takes both the count and the titles to
    /// know that the cards are ready.
    /// </summary>
    static void AwaitCards(int count) =>
        Await(() => RiftBuffSelect.modules.Count == count && RiftBuffSelect.modules.TrueForAll(card => card.title.Text.Length > 0));

    /// <summary>
    /// The thresholds are 0, 100, 200, 400, 600 and 1000. So 99 is still level 1, 450 lies past the
    /// fourth and is level 4, and 5000 stops at the last, level 6. Gaining several levels at once
    /// still gives one pick.
    /// </summary>
    [Theory]
    [InlineData(99, 1, 0)]
    [InlineData(100, 2, 1)]
    [InlineData(450, 4, 1)]
    [InlineData(5000, 6, 1)]
    public void Experience_reaches_levels_and_opens_one_pick_at_a_time(int amount, int level, int picks)
    {
        Levels.FillDictionary(6, 1.5f, 100, 100);
        Assert.Equal([0, 100, 200, 400, 600, 1000], Levels.LevelThresholds.Values);
        BuffXpManager.AddXP(amount);
        Assert.Equal((level, picks), (BuffXpManager.currentLevel, RiftBuffSelect.levelCount));
        // Must hold beyond the last threshold too, where no next level exists to measure against.
        Assert.InRange(BuffXpManager.GetPercentageThroughCurrentLevel(), 0, 1);
    }

    /// <summary>Orbs fly on while the hero goes to the next room, or dies. The pick makes time stand still, and must not lock the player out.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_pick_can_be_taken_whatever_happens_at_the_same_time(bool isTravelling)
    {
        Own("artifact_66");
        Await(() => !TransitionScreen.IsCovering && !ViewManager.IS_IN_TRANSITION);
        var room = Room;
        if (isTravelling) Run.EnterRoom(Run.current_floor!.GetGridPosition(0, 1)!);
        else
        {
            Hero.RemoveInvunerability();
            Hero.Die();
        }
        // Long enough for the journey or the death to have begun, so that the experience arrives
        // in the middle of it.
        App.RunFor(0.3f);
        // With the game's own thresholds, 60 is enough for one level.
        BuffXpManager.AddXP(60);
        AwaitCards(1);
        // Neither the transition nor the blocker may lie over the cards, for time stands still and
        // nothing else would take them away.
        Assert.Equal((isTravelling, false, false), (Room != room, TransitionScreen.IsCovering, ViewManager.instance.viewBlocker!.IsActive));
    }

    /// <summary>The last orbs reach a hero that has left. A pick in front of the results would end with nobody to close them.</summary>
    [Fact]
    public void Nothing_comes_between_a_run_that_is_over_and_its_results()
    {
        Own("artifact_66");
        Run.ExitRift();
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftCompletedView && !ViewManager.IS_IN_TRANSITION);
        BuffXpManager.AddXP(60);
        App.RunFor(3);
        Assert.Equal(viewName.riftCompletedView, ViewManager.instance.CurrentView!.name);
        LeaveResults();
        Await(() => Game.CurrentGameMode == GameMode.FreeRoam);
    }

    [Fact]
    public void A_pick_that_comes_while_the_hero_leaves_waits_for_it_in_the_next_room()
    {
        Own("artifact_66");
        Await(() => !TransitionScreen.IsCovering && !ViewManager.IS_IN_TRANSITION);
        var room = Room;
        BuffXpManager.AddXP(60);
        // The hero leaves in the same frame in which the pick becomes due, before its view could
        // open.
        Run.EnterRoom(Run.current_floor!.GetGridPosition(0, 1)!);
        Await(() => Room != room);
        // A time scale of 0 with the transition gone shows that the pick has opened in the new
        // room.
        Await(() => !TransitionScreen.IsCovering && App.Time.Scale == 0);
        AwaitCards(1);
    }

    [Fact]
    public void A_card_can_be_taken_before_it_has_turned()
    {
        Own("artifact_66");
        BuffXpManager.AddXP(60);
        // Waits for the artifact of the card and not for its title, so the button is pressed
        // before the card can be read.
        Await(() => RiftBuffSelect.modules is [{ artifactData: not null }]);
        RiftBuffSelect.modules[0].OnApplyButtonPress();
        Await(() => ViewManager.instance.CurrentView!.name == viewName.riftView);
        Assert.Equal(1, Assert.Single(ArtifactManager.chosenArtifacts).Value);
    }

    /// <summary>The keys of the abilities are those of the cards, Enter takes the only one, and a fight does not stop before a pick.</summary>
    [Fact]
    public void A_key_takes_a_card_only_once_all_can_be_read()
    {
        Own("artifact_66", "artifact_68", "artifact_74");
        BuffXpManager.AddXP(60);
        // The condition itself presses the keys at each check, so they are tried all the while the
        // cards turn.
        Await(() =>
        {
            Press(Key.Enter);
            Press(Key.Digit1);
            return RiftBuffSelect.modules.Count == 3 && RiftBuffSelect.modules.TrueForAll(card => card.title.Text.Length > 0);
        });
        Assert.Empty(ArtifactManager.chosenArtifacts);
        Await(() =>
        {
            Press(Key.Digit1);
            return ArtifactManager.chosenArtifacts.Count > 0;
        }, longest: 1);

        static void Press(Key key)
        {
            App.Touches.Keys.Press(key);
            // One frame has to run between press and lift, or the game would not see the key down.
            App.RunFrame(1 / 60f);
            App.Touches.Keys.Lift(key);
        }
    }

    /// <summary>Two screens over each other would leave the results without a button that works.</summary>
    [Fact]
    public void A_run_that_ends_while_a_card_is_taken_shows_its_results()
    {
        Own("artifact_66");
        BuffXpManager.AddXP(60);
        AwaitCards(1);
        RiftBuffSelect.modules[0].OnApplyButtonPress();
        // Ends the run while the taken card is still closing its view. The results must win, with
        // time running again.
        App.RunFor(0.7f);
        Run.ExitRift();
        App.RunFor(5);
        Assert.Equal((viewName.riftCompletedView, 1), (ViewManager.instance.CurrentView!.name, App.Time.Scale));
        LeaveResults();
        Await(() => Game.CurrentGameMode == GameMode.FreeRoam);
    }

    [Fact]
    public void Without_anything_to_pick_the_game_goes_on()
    {
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftView && !ViewManager.IS_IN_TRANSITION);
        // Opens the view without any artifact in the loadout. It has to close by itself, as there
        // is no card whose button could do it.
        ViewManager.instance.ChangeView(viewName.buffSelectView);
        Await(() => ViewManager.instance.CurrentView?.name == viewName.buffSelectView);
        Await(() => ViewManager.instance.CurrentView?.name == viewName.riftView && !ViewManager.IS_IN_TRANSITION);
        Assert.True(App.Time.Scale > 0);
    }

    [Fact]
    public void Orbs_wait_where_they_lie_until_the_hero_comes_near()
    {
        Await(() => !Hero.isTeleporting);
        Levels.SpawnOperationXP(63, Hero.Place.Position + new Vector3(30, 0, 0));
        // The amount is split into the largest orbs first: 63 = 2 * 25 + 2 * 5 + 3 * 1, which
        // makes seven.
        Assert.Equal([25, 25, 5, 5, 1, 1, 1], Orbs.Select(orb => orb.xpReward).OrderDescending());
        App.RunFor(5);
        Assert.Equal((7, 0), (Orbs.Count, BuffXpManager.currentXP));
        // Sends the orbs to the hero from any distance, which their wait at 30 units shows they
        // would not do alone.
        BuffXp.ReleaseAll();
        App.RunFor(4);
        Assert.Equal((0, 63), (Orbs.Count, BuffXpManager.currentXP));

        // The same ones again: nothing of their last flight is left.
        Levels.SpawnOperationXP(7, Hero.Place.Position + new Vector3(30, 0, 0));
        App.RunFor(4);
        // 7 = 5 + 1 + 1 makes three orbs. They stay put, so the experience is still 63.
        Assert.Equal((3, 63), (Orbs.Count, BuffXpManager.currentXP));
        Run.current_floor!.EnterRoom(Run.current_floor.GetGridPosition(1, 0)!);
        Assert.Empty(Orbs);
    }

    [Fact]
    public void The_game_waits_while_one_picks_and_goes_on_stronger()
    {
        Own("artifact_66", "artifact_68");
        // Acts as a pick that is already waiting, so the new level makes it two.
        RiftBuffSelect.levelCount = 1;
        BuffXpManager.AddXP(60);
        AwaitCards(2);
        Assert.Equal((0, 2), (App.Time.Scale, RiftBuffSelect.levelCount));
        var (chosen, other) = (RiftBuffSelect.modules[0], RiftBuffSelect.modules[1]);
        var artifact = chosen.artifactData!;
        chosen.OnApplyButtonPress();
        // A second press on the same card must neither raise its rank again nor use up the other
        // pick.
        chosen.OnApplyButtonPress();
        Assert.Equal((1, 1), (ArtifactManager.chosenArtifacts[artifact], RiftBuffSelect.levelCount));
        Assert.Contains(AttributeManager.ActiveAttributeList, active => active.artifactID == artifact.localItemID
            && active.attributeType == AttributeType.GAME_MODE);
        Assert.Equal((artifact, 1), (BuffHUD.Instance.modules[0].ArtifactData, BuffHUD.Instance.modules[0].Rank));

        // The second pick is dealt in the same panel.
        Await(() => other.IsGone);
        AwaitCards(ArtifactManager.GetPossibleArtifacts().Count);
        Assert.Equal(viewName.buffSelectView, ViewManager.instance.CurrentView!.name);
        RiftBuffSelect.modules[0].OnApplyButtonPress();
        Await(() => ViewManager.instance.CurrentView!.name == viewName.riftView && !ViewManager.IS_IN_TRANSITION);
        // With the last pick taken, time runs again and nothing is left waiting.
        Assert.Equal((1, 0, false), (App.Time.Scale, RiftBuffSelect.levelCount, RiftBuffSelect.isShowing));
        // The protection that covers the return to the fight has to run out by itself.
        App.RunFor(4);
        Assert.False(Hero.isInvunerable);
    }

    /// <summary>One that is not owned has its first rank all the same.</summary>
    [Theory]
    [InlineData("artifact_66", 0, 1)]
    [InlineData("artifact_66", 1, 2)]
    [InlineData("artifact_66", 5, 3)]
    [InlineData("artifact_55", 5, 3)]
    public void An_artifact_is_offered_as_long_as_it_has_a_rank_to_give(string id, int copies, int picks)
    {
        Own(id);
        PlayfabManager.InventoryItems = [new Corvane.Server.Contract.ItemInstance { ItemId = id, RemainingUses = copies }];
        var artifact = DataStore.Artifacts[id]!;
        // Each round takes the only card offered, which raises its rank by one. No copy allows one
        // rank, one copy two, and five copies three. After that it is no longer dealt, and a pick
        // with nothing to deal refuses to open.
        for (var rank = 1; rank <= picks; rank++)
        {
            Assert.Equal(artifact, Assert.Single(ArtifactManager.GetRiftBuffRolls()).artifactData);
            ArtifactManager.AddArtifact(artifact);
        }
        Assert.Empty(ArtifactManager.GetRiftBuffRolls());
        Assert.False(RiftBuffSelect.TryShow());
        PlayfabManager.InventoryItems = [];
    }

    [Fact]
    public void A_pick_after_death_revives_and_costs_no_level()
    {
        Own("artifact_66");
        Hero.RemoveInvunerability();
        Hero.Die();
        // Opened directly and not through a level, so no pick is waiting and taking the card must
        // leave the count at 0, not below.
        Assert.True(RiftBuffSelect.TryShow(revives: true));
        AwaitCards(1);
        RiftBuffSelect.modules[0].OnApplyButtonPress();
        Assert.Equal((false, 0), (Hero.IsDead, RiftBuffSelect.levelCount));
        Await(() => ViewManager.instance.CurrentView!.name == viewName.riftView);
    }
}
