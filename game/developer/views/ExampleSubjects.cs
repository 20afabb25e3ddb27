/*
 * Opens a view for development after setting up the state it is about. The public Open first runs
 * the clean-up that the last subject left in end, then looks the view up in subjects and runs its
 * action, or just shows the view if it has none. The actions prepare managers, a run, a rival or
 * statistics, and whichever starts something lasting stores its undoing in end. ViewStart calls
 * this once the local hero and a current view exist, which many of the actions rely on.
 */
using _SCRIPTS.Arena;
using _SCRIPTS.PvP;
using Corvane.Models;
using static Corvane.viewName;

namespace Corvane;

/// <summary>For development: opens any view, and one that is about something with a sensible example of it, in the way in which the game opens it.</summary>
static class ExampleSubjects
{
    /// <summary>
    /// Used as the key into both modDict and operationData, and as the level in the statistics, so
    /// it has to exist in both.
    /// </summary>
    const int Operation = 30;
    /// <summary>
    /// FillBoards waits this long after the view has changed, so that an empty answer from the
    /// server comes first and does not wipe the example boards.
    /// </summary>
    const float SecondsToAnswer = 2;

    /// <summary>Ends what would go on by itself, and come over the next view.</summary>
    static Action? end;

    static readonly string[] prizes = ["artifact_42", "epic_lootbot", "SD"];

    /// <summary>
    /// The actions run only when their view is opened, so the managers need not exist when this
    /// table is built. Some keys open a different view and lay their subject over it, as
    /// ProcessingView does with the shop.
    /// </summary>
    static readonly Dictionary<viewName, Action> subjects = new()
    {
        [riftDetailScreen] = () => Open(riftEntryView, () => Find<RiftEntryDisplay>().modDict[Operation].OnEnterPressed()),
        [riftMapView] = () => { BeginRun(); Show(riftMapView); },
        [riftView] = () => { BeginRun(); Show(riftView); },
        [riftShopView] = () => { OperationShop.PortalList = RiftManager.Instance.GetRiftShopRolls(3); Show(riftShopView); },
        [deathOptionsView] = Fall,
        [riftCompletedView] = () => Open(riftCompletedView, () => RiftCompletedView.Instance.Show(EndRun(), null)),
        [arenaCompletedView] = () => Open(arenaCompletedView, () => ArenaCompletedView.Instance.Show(EndFight(), null)),
        [bossEntryView] = MeetBoss,
        [AbilitySelectPanel] = () => { AbilitySelectionPanel.displayedData = HeroManager.PlayedShip.abilityData[1]; Show(AbilitySelectPanel); },
        [PvPIntro] = () => PvPIntroPanel.Instance.StartIntro(PhotonManager.localPlayerManager!, InviteRival()),
        [PvPView] = Fight,
        [viewName.PvPEndPanel] = Win,
        [MatchingView] = () => Open(mainView, AwaitOpponent),
        [levelUpView] = () => Find<LevelUpScreen>().ClassLevelUp(PhotonManager.localPlayerManager!.classInfo.PlayerXpData),
        [prizeView] = () => PrizeManager.Instance.ShowPrizes([.. prizes.Select(id => PlayerPrizeReward.BuildPrize(id, 1))]),
        [itemDetailView] = () => { ItemDetailViewController.Instance.Setup(Hero.GetEquippedItemOfType(EquippableSlotType.Weapon)!); Show(itemDetailView); },
        [riftLeaderboardView] = () =>
            Open(riftLeaderboardView, () => ViewManager.instance.PerformActionAfterRealtimeDelay(FillBoards, SecondsToAnswer)),
        [purchaseHelperView] = () => Open(shopView, PurchaseHelper.Instance.ShowWhereToFind),
        [ProcessingView] = () => Open(shopView, ProcessingOverlay.Instance.Show),
        [dropPercentageView] = () => Open(dropPercentageView, () => Find<DropPercentageView>().Setup(LootManager.Instance.GetAllLootBotPercentages())),
        [craftingEffectView] = () =>
            Open(craftingView, () => CraftingEffectScreen.Instance.Setup(App.Definitions.Find<CraftingRecipe>("recipe_epic_lootbot")!, () => { })),
        [confirmationView] = () =>
            Open(riftView, () => ConfirmationPopup.Instance.Open(CVLocalization.GetTranslation("EndOperation"), accept: "Leave", decline: "Stay")),
        // One and the same artifact cannot lie in two slots, and the player is told so.
        [informationHelperView] =
            () => Open(viewName.ArtifactSelectionPanel, () => ArtifactManager.EquipArtifact(ArtifactManager.ArtifactSlotType.LOADOUT, "artifact_55", 1)),
    };

    public static void Open(viewName view)
    {
        end?.Invoke();
        // Cleared before the next subject runs, because that one may set its own. Left in place,
        // the old clean-up would run again at the next view, and revive a hero a second time, for
        // example.
        end = null;
        if (subjects.TryGetValue(view, out var open)) open();
        else Show(view);
    }

    static HeroEquippedItems Hero => HeroManager.localHero!.shipEquippedItems;

    static void Show(viewName view) => Open(view, null);
    /// <summary>
    /// Unlike the public Open, this does not consult subjects, so an action can open its own view
    /// without calling itself. What is passed as then runs as the view-changed callback.
    /// </summary>
    static void Open(viewName view, Action? then) => ViewManager.instance.ChangeViewWhenFree(view, viewChangedCallback: then);
    /// <summary>
    /// Takes the first one found and throws if the scenes hold none.
    /// </summary>
    static T Find<T>() where T : Component => App.Scenes.FindAll<T>()[0];

    /// <summary>A server on which nobody else has ever played answers with empty boards.</summary>
    static void FillBoards()
    {
        ExampleCompany.Gather();
        foreach (var board in Find<RiftLeaderboardDisplay>().Boards) board.UpdateLeaderboardDisplay();
    }

    /// <summary>
    /// The clean-up revives the hero and restores the mode, but the floor made by BeginRun stays
    /// for later views.
    /// </summary>
    static void Fall()
    {
        BeginRun();
        Game.SetCurrentGameMode(GameMode.Operation);
        HeroManager.localHero!.Die();
        end = () =>
        {
            HeroManager.localHero!.Revive(0);
            Game.SetCurrentGameMode(GameMode.FreeRoam);
        };
        Show(deathOptionsView);
    }

    static void MeetBoss()
    {
        BossScreen.Instance.Setup(App.Definitions.All<EnemyData>().First(enemy => enemy.id == Enemies.MIND_READER), null);
        // Read after Setup, since Stop is bound to the director that is current at this moment.
        end = BossScreen.Instance.currentDirector.Stop;
    }

    static void AwaitOpponent()
    {
        // Runs as the callback of the change to mainView, so end is set only then.
        MatchingOverlay.Instance.Show(CVLocalization.GetTranslation("Waiting for opponent..."));
        end = MatchingOverlay.Instance.Hide;
    }

    static void Fight()
    {
        (PvPManager.player1Lives, PvPManager.player2Lives, PvPManager.Instance.IsMatch) = (3, 2, true);
        Find<PvPHUD>().OnMatchInitalised(PhotonManager.localPlayerManager!, InviteRival());
        Game.SetCurrentGameMode(GameMode.Pvp);
        // Added with += because InviteRival has already put the rival's removal into end. A plain
        // assignment would leave the rival standing.
        end += () => Game.SetCurrentGameMode(GameMode.FreeRoam);
        Show(PvPView);
    }

    static void Win()
    {
        // With 2 lives against 0, PVPResult.Winner gives the local player, which agrees with
        // victory: true below.
        Find<PvPEndPanel>().OnMatchComplete(new(PhotonManager.localPlayerManager!, InviteRival(), 2, 0));
        Find<PvPEndPanel>().DebugStartEndRoutine(victory: true, 1292, 1304, VersusRank.Silver3, VersusRank.Silver4);
    }

    static PhotonPlayerManager InviteRival()
    {
        var rival = ExampleCompany.Invite();
        // This replaces end, so a subject with more to undo must add it after this call, as Fight
        // does.
        end = rival.Object.Destroy;
        return rival;
    }

    /// <summary>Three rooms of an operation are cleared, and the hero stands in the third.</summary>
    static void BeginRun()
    {
        var run = RiftManager.Instance;
        // A floor from an earlier view is kept, so going from the map to the rift view shows the
        // same run.
        if (run.current_floor.Exists()) return;
        run.CurrentOperationData = run.floorPrefab.operationData[Operation];
        // The level of the third room: the starting level and two more.
        run.currentRiftLevel = run.CurrentOperationData.GetStartingLevel() + 2;
        run.GenerateFloor(Operation, isInfiniteOperation: false);
        var floor = run.current_floor!;
        // Each pass builds a room, marks its cell completed and steps up if that cell is taken,
        // otherwise right. The neighbours are asked for only after current_room is set. The walk
        // ends after three rooms, or earlier at a cell that is missing or not taken.
        for (var (cell, left) = (floor.GetGridPosition(0, 0), 3); cell is { taken: true } && left > 0; left--)
        {
            run.current_room = floor.CreateRoom(cell, run.rooms[cell.roomKey], cell.roomKey);
            floor.SetDebugInfo(run.current_room);
            cell.completed = true;
            cell = run.current_grid_position_up is { taken: true } up ? up : run.current_grid_position_right;
        }
        run.ToggleRiftHudVisibility(visible: false, animated: false);
    }

    static OperationStatistics EndRun()
    {
        // Set here because this view opens without BeginRun.
        RiftManager.Instance.CurrentOperationData = RiftManager.Instance.floorPrefab.operationData[Operation];
        var run = new OperationStatistics { EnemiesKilled = 184, TimeTaken = new(0, 11, 42), Level = Operation, Completed = true };
        Collect(run.CollectedItems);
        return run;
    }

    static ArenaStatistics EndFight()
    {
        var fight = new ArenaStatistics { EnemiesKilled = 97, TimeTaken = new(0, 6, 18) };
        Collect(fight.CollectedItems);
        return fight;
    }

    static void Collect(Dictionary<ServerObject, int> collected)
    {
        // Picks items spread over the list, at 3, 14, 25 and so on up to 69, and fewer if the list
        // is shorter. Odd places count 2 and even ones 1.
        foreach (var (i, item) in DataStore.EquippableLookup.itemDataList.Index().Where(item => item.Index % 11 == 3).Take(7)) collected[item] = 1 + i % 2;
        // These ids must be known to DataStore, as a null key makes the dictionary throw.
        collected[DataStore.GetServerObjectById("CO")!] = 860;
        collected[DataStore.GetServerObjectById("epic_lootbot")!] = 1;
        collected[DataStore.GetServerObjectById("sapphite")!] = 6;
    }
}
