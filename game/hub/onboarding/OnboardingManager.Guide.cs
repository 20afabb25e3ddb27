using Corvane.Models;

// What the guide says after operations: to those who have beaten a boss, to beginners now and then, and once at length about artifacts.
public sealed partial class OnboardingManager
{
    const int LastBeginnersOperation = 9, ChanceOfTip = 10;
    const float SecondsToHint = 4;

    /// <summary>Where the player chooses its artifacts.</summary>
    const viewName CoresView = viewName.ArtifactSelectionPanel;

    public string operationInfoBotName = "Bingo";

    /// <summary>Each is given once in a run of the game.</summary>
    readonly List<string> availableGuideBotTipKeys = ["guidebot_tip_missions", "guidebot_tip_battlepass", "guidebot_tip_crafting", "guidebot_tip_fusing"];

    SceneObject? guideBotSpawn;

    /// <summary>The guide is there, and has something to say or to show.</summary>
    public bool IsGuiding => guideBotSpawn.Exists();

    /// <summary>The hero is back from a run, whatever came of it. Newcomers are shown around instead.</summary>
    public void OnOperationEnded(OperationStatistics operationStatistics)
    {
        if (isTutorialSession) return;
        if (CompletedOperation1ThisSession) StartRoutine(ShowOperation1CompletedDialog(tutorialInProgress: false));
        else if (operationStatistics.DefeatedBoss) ShowBossDefeatedGuideBotDialog(operationStatistics);
        else RandomGuideBotAppearance();
    }

    /// <summary>Leads the player to the artifacts, which the first operation brings.</summary>
    public IEnumerator<Wait> ShowOperation1CompletedDialog(bool tutorialInProgress)
    {
        CompletedOperation1ThisSession = false;
        ViewInteractionHelper.ToggleMovement(false);
        if (!tutorialInProgress) SpawnTutorialBotNearBaseCenter();
        yield return Say("guidebot_artifact_found", "guidebot_artifact_lore", "guidebot_artifact_uses");
        yield return Calm;
        yield return Wait.For(StartRoutine(LeadToArtifacts()));
        yield return Calm;
        yield return Say("guidebot_core_info", "guidebot_core_first_unlock");
        yield return Calm;
        ViewInteractionHelper.ToggleMovement(true);
        if (tutorialInProgress) yield return Wait.For(StartRoutine(LeadBack()));
        else DestroyGuideBot();
    }

    static Wait Calm => Wait.Until(() => !ViewManager.IS_IN_TRANSITION);

    static bool IsOpen(viewName view) => ViewManager.instance.CurrentView?.name == view;

    Wait Say(params string[] terms) =>
        Wait.For(StartRoutine(NPCManager.Instance.ShowMessagesRoutine(new(operationInfoBotName, Array.ConvertAll(terms, CVLocalization.GetTranslation)))));

    /// <summary>Through the menu, with nothing else to press. Should the menu close, the way begins anew.</summary>
    IEnumerator<Wait> LeadToArtifacts()
    {
        var menu = ViewInteractionHelper.FindWay(viewName.mainView, way => way.changeToView == viewName.fullMenuView);
        var artifacts = ViewInteractionHelper.FindWay(viewName.fullMenuView, way => way.changeToView == CoresView);
        Toggle(false);
        while (!IsOpen(CoresView))
        {
            yield return Wait.For(StartRoutine(Highlight.Use(menu, () => IsOpen(viewName.fullMenuView) || IsOpen(CoresView))));
            yield return Wait.For(StartRoutine(Highlight.Use(artifacts, () => !IsOpen(viewName.fullMenuView) && !ViewManager.IS_IN_TRANSITION)));
        }
        Toggle(true);

        static void Toggle(bool on)
        {
            ViewInteractionHelper.ToggleMainViewTouchEnabled(on, true);
            ViewInteractionHelper.ToggleViewTouchEnabled(viewName.fullMenuView, on);
        }
    }

    /// <summary>Straight into play, where the robot waits. Whoever looks around for longer is shown the way out.</summary>
    IEnumerator<Wait> LeadBack()
    {
        var back = ViewInteractionHelper.FindWay(CoresView, way => way.goToPrevious);
        back.Clicked.IsBuiltInOn = false;
        back.Clicked.Add(GoBack);
        SceneObject? light = null;
        var key = new KeyTouch { Key = Key.Enter };
        var hint = this.PerformActionAfterRealtimeDelay(() =>
        {
            light = Highlight.On(back.Object);
            back.Object.Add(key);
        }, SecondsToHint);
        yield return Wait.Until(() => IsOpen(viewName.mainView));
        hint.Stop();
        if (light.Exists())
        {
            light.Destroy();
            key.Destroy();
        }
        yield return Wait.EndOfFrame;
        yield return Calm;

        void GoBack()
        {
            back.Clicked.Remove(GoBack);
            back.Clicked.IsBuiltInOn = true;
            ViewManager.instance.ResetToMainView();
        }
    }

    void ShowBossDefeatedGuideBotDialog(OperationStatistics statistics)
    {
        Enemies boss;
        try
        {
            boss = OperationStatistics.OperationLevelToBoss(statistics.Level);
        }
        catch (ArgumentException)
        {
            return;
        }
        var line = $"guidebot_defeated_{boss.ToString().Replace("_", "").ToLowerInvariant()}_boss";
        StartRoutine(SpawnGuideBotShowDialogAndDestroy(boss == Enemies.DRAGON ? [line] : [line, "guidebot_defeated_boss_2"]));
    }

    void RandomGuideBotAppearance()
    {
        if (OperationManager.Instance.HighestOperationID() <= LastBeginnersOperation && RandomHelper.GetChance(ChanceOfTip)) ChooseRandomBeginnerDialog();
    }

    void ChooseRandomBeginnerDialog()
    {
        if (availableGuideBotTipKeys.Count == 0) return;
        var index = RandomHelper.GetInRange(0, availableGuideBotTipKeys.Count);
        var tip = availableGuideBotTipKeys[index];
        availableGuideBotTipKeys.RemoveAt(index);
        StartRoutine(SpawnGuideBotShowDialogAndDestroy([tip]));
    }

    IEnumerator<Wait> SpawnGuideBotShowDialogAndDestroy(string[] dialog)
    {
        SpawnTutorialBotNearBaseCenter();
        yield return Say(dialog);
        DestroyGuideBot();
    }

    void SpawnTutorialBotNearBaseCenter()
    {
        DestroyGuideBot();
        guideBotSpawn = TutorialBot.Template.Create(HeroManager.HOME_TELEPORT_LOCATION + new Vector3(10, 0, 0));
        guideBotSpawn.Get<TutorialBot>()!.LookAtPlayer();
    }

    void DestroyGuideBot() => guideBotSpawn.OrNone()?.Destroy();
}
