/*
 * Counts level-ups as their events arrive and shows them on up to two pages, the hero's first and
 * the season's after it. The first counted level starts the routine BeginOpenView, which waits for
 * a quiet moment, changes to this view, writes a page, waits in AddTapToProceed for the player,
 * and finally goes back to the previous view. Advance merely sets a flag that this routine waits
 * for. Closing the screen stops the routine and clears the counters, except when a prize view lies
 * over it.
 */
using Corvane.UI;

/// <summary>
/// Celebrates levels: a page for the hero's, with the prize that it brings, and one for those of the season that were gained in the bag together with it.
/// Season levels won anywhere else are told by a popup, which does not stop the fight.
/// </summary>
public sealed class LevelUpScreen : UIPanel
{
    const float SecondsToOpen = 0.1f, SecondsToTap = 1, PopTime = 0.4f, SecondsToSimulate = 1;

    static readonly ViewPart Part = new(() => new LevelUpScreen().Build(), viewName.levelUpView);

    public readonly Label levelText = new() { Spot = Spot.All, TypeSize = Style.Display, Weight = TypeWeight.Bold };
    public readonly Label levelTypeText = new() { TypeSize = Style.Title, Weight = TypeWeight.Bold, Size = new(0, 80) };
    public readonly Label trophiesEarned = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 54) };
    public readonly CVButton closePanelBackgroundButton = new() { disableAfterClick = false, animationMode = CVButton.AnimationMode.None,
        showDisabledAlpha = false };
    public readonly MiniClassTimelineView classTimeline = new();
    public readonly OperationCompletedTimelineView seasonTimeline = new();
    public readonly LevelUpAbilityUnlockedView levelUpAbilityUnlockedView = new();

    readonly CharacterUI hero = HeroRig.MenuModel.Build().Get<CharacterUI>()!;
    readonly Beams light = new() { Opacity = 0.14f };
    readonly Panel ground = new() { Spot = Spot.All, Order = 2, Color = Style.Ground, LowerColor = Style.Ground,
        Flow = new Row { Padding = new(0, 52, 72, 52), Across = Align.Stretch } };
    readonly Panel badge = new() { Size = new(200), Corner = 100, Color = Style.Ground.WithAlpha(0.6f), BorderWidth = 10 };
    readonly SceneObject classPage, seasonPage;
    readonly SceneObject goOn, collect;

    /// <summary>
    /// Levels counted since the last reset. They decide which pages are shown, which abilities are
    /// listed and how many trophies are written.
    /// </summary>
    int normalLevelsGained, seasonLevelsGained;
    /// <summary>
    /// viewIsOpening stays true from the first counted level until the screen has closed, so it
    /// covers the whole show and not just the opening. canTap and canContinue belong to the page
    /// now in view.
    /// </summary>
    bool canTap, canContinue, viewIsOpening, isClassLevelWritten;

    public LevelUpScreen()
    {
        // A tap on the background turns the page even if a prize is waiting. The line "Press to
        // Collect" goes through CollectOrAdvance instead.
        closePanelBackgroundButton.Clicked.Bind(Advance);
        (goOn, collect) = (Line("Press to Continue", Advance), Line("Press to Collect", CollectOrAdvance));
        // The timeline view just reports the wish. The collecting happens here, and the change
        // comes back through SE_ClaimsChanged to ShowClassTrack.
        classTimeline.Claimed += step => TimelineManager.Instance.Collect([step]);
        classPage = new SceneObject("hero page", new Element { FitsHeight = true, Flow = new Column { Gap = 28, Across = Align.Middle } })
            .With(classTimeline.Build(), levelUpAbilityUnlockedView.Build());
        var trophies = new SceneObject("trophies", new Element { Size = new(0, 60), Flow = new Row { Gap = 16, Along = Align.Middle } }).With(
            new SceneObject("sign", new ImageBox { Image = Icons.Trophy, Size = new(50), Color = Style.Warm }), new SceneObject("amount", trophiesEarned));
        seasonPage = new SceneObject("season page", new Element { FitsHeight = true, Flow = new Column { Gap = 40 } })
            .With(trophies, Parts.Card(seasonTimeline.Build()));
    }

    static int TrophiesPerLevel => GameBalancer.Instance.gameplaySettings.trophiesGainedPerSeasonLevel;

    /// <summary>
    /// False during a transition too, so a page cannot end while the view is still moving in or
    /// out.
    /// </summary>
    static bool IsOnTop => ViewManager.instance.CurrentView?.name == viewName.levelUpView && !ViewManager.IS_IN_TRANSITION;

    /// <summary>The prize of a page is being shown, and the page comes back after it.</summary>
    static bool IsCovered => ViewManager.instance.TryGetPreviousView()?.name == viewName.levelUpView;

    /// <summary>A level that comes when its page is written already is told by a popup.</summary>
    public void ClassLevelUp(XPLevel xpLevel)
    {
        if (isClassLevelWritten)
        {
            ViewManager.instance.ShowLevelUpPopup(PhotonManager.localPlayerManager!.classInfo);
            return;
        }
        // Levels that come before the page is written share it: two in a row leave 2 here and open
        // the screen once.
        normalLevelsGained++;
        Open();
    }

    public void SeasonLevelUp()
    {
        // Season levels are counted just while the inventory is the current view; in any other
        // view they go to the popup and leave the counter alone.
        if (ViewManager.instance.CurrentView?.name != viewName.inventoryView)
        {
            ViewManager.instance.ShowSeasonLevelUpPopup();
            return;
        }
        seasonLevelsGained++;
        Open();
    }

    /// <summary>Turns the page, or closes the screen after the last one.</summary>
    public void Advance() => canContinue = true;

    protected override void OnCreated()
    {
        // These events are static and keep a reference to this screen, so each subscription here
        // needs its counterpart in OnDestroyed.
        XPLevel.E_EntityLeveledUp += ClassLevelUp;
        ParagonXPLevel.SE_PlayerParagonLeveledUp += SeasonLevelUp;
        TimelineManager.SE_ClaimsChanged += ShowClassTrack;
    }

    protected override void OnDestroyed()
    {
        XPLevel.E_EntityLeveledUp -= ClassLevelUp;
        ParagonXPLevel.SE_PlayerParagonLeveledUp -= SeasonLevelUp;
        TimelineManager.SE_ClaimsChanged -= ShowClassTrack;
    }

    /// <summary>Whatever closes the screen ends the pages too: nobody must be sent back twice.</summary>
    protected override void OnPanelClose()
    {
        base.OnPanelClose();
        // When a prize view covers this one, the panel closes but the routine has to live on,
        // because it is still waiting for the tap on the page that comes back.
        if (IsCovered) return;
        // The routine must stop before the counters are cleared. With viewIsOpening false again,
        // the next level can start a new one.
        StopRoutines();
        (normalLevelsGained, seasonLevelsGained, viewIsOpening, isClassLevelWritten) = (0, 0, false, false);
    }

    SceneObject Build()
    {
        disableMainCamera = true;
        classPage.IsActive = seasonPage.IsActive = false;
        return new SceneObject("Level Up", ground, new ViewElement { In = Entrance.Fade }, this, closePanelBackgroundButton,
            new KeyTouch { TakesAnyKey = true }).With(
            HeroStage.Build(new Element { Size = new(684, 0) }, hero, light),
            new SceneObject("side", new Element { Share = 1, Flow = new Column { Gap = 16, Along = Align.Middle } }).With(
                new SceneObject("kind", levelTypeText), new SceneObject("level", new Element { Size = new(0, 230), Flow = new Row { Along = Align.Middle } })
                    .With(new SceneObject("badge", badge).With(new SceneObject("number", levelText))), classPage, seasonPage,
                new SceneObject("foot", new Element { Size = new(0, 50), Flow = new Row { Along = Align.Middle } }).With(goOn, collect)));
    }

    /// <summary>
    /// Makes a line that can be touched or answered by any key, with one wording for touch and
    /// another for keys. ShowLine decides which of the two lines is active.
    /// </summary>
    static SceneObject Line(string termOfKeys, Action pressed)
    {
        var button = new Button();
        button.Clicked.Bind(pressed);
        return new SceneObject("go on", new Label { TypeSize = Style.Body, Color = Style.Quiet, FitsWidth = true, Size = new(0, 40), TakesTouch = true },
            new Wording("Tap to Continue", termOfKeys), button, new KeyTouch { TakesAnyKey = true });
    }

    /// <summary>Keys take the prize first, since nobody can see which of the two they mean. A finger has a button for it.</summary>
    void CollectOrAdvance()
    {
        // After a claim by key, HasPrize turns false once the claims have changed, the other line
        // takes over, and the next key turns the page.
        if (App.Touches.AreByKeys) classTimeline.Claim();
        else Advance();
    }

    void Open()
    {
        // Later levels just raise their counter; a second routine would show the pages twice and
        // go back twice.
        if (viewIsOpening) return;
        viewIsOpening = true;
        StartRoutine(BeginOpenView());
    }

    /// <summary>
    /// Runs the whole show from the first level to the way back. Each page is written completely
    /// before the wait for its tap begins.
    /// </summary>
    IEnumerator<Wait> BeginOpenView()
    {
        // The short delay gathers levels that arrive together, since the counters are read after
        // it.
        yield return Wait.RealSeconds(SecondsToOpen);
        // Prizes that are being shown would be gone when one comes back to them.
        yield return Wait.Until(() => ViewManager.IsAtRest && ViewManager.instance.CurrentView?.name != viewName.prizeView);
        ViewManager.instance.ChangeView(viewName.levelUpView);
        if (normalLevelsGained > 0)
        {
            Show("Hero Level Up", HeroManager.Instance.GetClassLevel(), Style.Accent, classPage);
            ShowClassTrack();
            // The lower bound is the level before the gains. At level 10 with 2 gained, abilities
            // with an unlock level above 8 qualify, so 9 and 10 are listed, provided that
            // IsUnlocked holds as well.
            levelUpAbilityUnlockedView.BuildModules(
                [.. HeroManager.PlayedShip.abilityData.Where(ability => ability.IsUnlocked() && ability.unlockLevel > HeroManager.Instance.GetClassLevel()
                - normalLevelsGained)]);
            // From here on a class level would no longer be part of the text and the ability list,
            // so ClassLevelUp sends it to the popup.
            isClassLevelWritten = true;
            yield return Wait.For(StartRoutine(AddTapToProceed()));
        }
        // With no class levels this is the first page; otherwise it follows once the hero's page
        // has been tapped away.
        if (seasonLevelsGained > 0)
        {
            Show("Season Level Up", PlayerManager.Instance.GetSeasonLevel(), SeasonPlanet.ColorOf(PlayfabManager.CurrentSeasonLBVersion), seasonPage);
            // If a level brought 50 trophies, three levels would read "+150".
            trophiesEarned.Text = $"+{(TrophiesPerLevel * seasonLevelsGained).ToString("N0")}";
            // Started without waiting for it, so the bar and the gains move while the tap is
            // already being timed.
            StartRoutine(seasonTimeline.Setup(TrophiesPerLevel, 0, 0));
            yield return Wait.For(StartRoutine(AddTapToProceed()));
        }
        // Leaving closes the panel, and OnPanelClose resets the state for the next level.
        ViewManager.instance.GoToPreviousView();
    }

    /// <summary>
    /// Activates the given page and hides the other, then writes the parts that both share:
    /// heading, number and colours.
    /// </summary>
    void Show(string term, int level, Color color, SceneObject page)
    {
        (classPage.IsActive, seasonPage.IsActive) = (page == classPage, page == seasonPage);
        (levelTypeText.Text, levelText.Text, badge.Border) = (CVLocalization.GetTranslation(term), $"{level}", color);
        (ground.Color, light.Color) = (Color.Lerp(Style.Ground, color, 0.28f), color);
        // The badge starts at scale zero and grows to full size. It runs in real time, so a slowed
        // or halted game clock does not hold it up.
        badge.Place.LocalScale = default;
        badge.Place.ScaleTo(1, PopTime).Ease(Ease.OutBack).RealTime();
        hero.Play(EmoteMoves.Cheer, times: 2);
        App.Definitions.Find<SoundData>("legendary_loot")?.PlaySound();
    }

    /// <summary>
    /// Runs when the page is written and again whenever claims change. The timeline comes first,
    /// because ShowLine reads HasPrize, which Setup renews.
    /// </summary>
    void ShowClassTrack()
    {
        if (classPage.IsActive) classTimeline.Setup();
        ShowLine();
    }

    void ShowLine()
    {
        // HasPrize keeps its value from the hero's page, so it counts only while that page is
        // active. On the season page the plain line is shown.
        var hasPrize = classPage.IsActive && classTimeline.HasPrize;
        (goOn.IsActive, collect.IsActive) = (canTap && !hasPrize, canTap && hasPrize);
    }

    /// <summary>Nobody taps a page away that has only just come.</summary>
    IEnumerator<Wait> AddTapToProceed()
    {
        // For the first second the background takes no click and both lines are hidden.
        canTap = closePanelBackgroundButton.IsInteractive = false;
        ShowLine();
        yield return Wait.RealSeconds(SecondsToTap);
        (canTap, closePanelBackgroundButton.IsInteractive, canContinue) = (true, true, false);
        ShowLine();
        // In a debug build with a running simulation the page turns itself after a second.
        if (App.Options.IsDebugBuild && RiftManager.ContinueSimulation) this.PerformActionAfterDelay(Advance, SecondsToSimulate);
        // Both must hold: an Advance made while a prize is on top is kept and takes effect when
        // this view is back and at rest.
        yield return Wait.Until(() => canContinue && IsOnTop);
        App.Definitions.Find<SoundData>("button_tap")?.PlaySound();
    }
}
