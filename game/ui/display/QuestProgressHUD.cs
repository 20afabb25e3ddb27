/*
 * Shows the description, progress and waiting reward of the quest that QuestManager tracks, with
 * one display for the main view and one for operations. OnTrackedQuestChanged moves the progress
 * subscription from the old quest to the new, and SetupView and UpdateProgress redraw from
 * currentTrackedQuest. Three things hide it independently: folding scales the panel, ShowParts
 * switches panel and letter, and ShowHUD and HideHUD act on the whole view.
 */
using _SCRIPTS.Quest;
using Corvane.UI;

/// <summary>The tracked quest while one plays, with how far it has come. A tap on the letter folds it away.</summary>
public sealed class QuestProgressHUD : UIPanel
{
    const float Width = 500, Height = 92, LetterSize = 64, FoldTime = 0.1f;

    /// <summary>Above it lie the ways to operations, chat and emotes, and in an operation its objectives and upgrades.</summary>
    static readonly ViewPart InWorld = new(() => new QuestProgressHUD().Build(306), Corvane.viewName.mainView),
        InOperation = new(() => new QuestProgressHUD().Build(396), Corvane.viewName.riftView);

    public readonly Label _questDescription = new() { TypeSize = Style.Small, Weight = TypeWeight.SemiBold, Across = Align.Start, Wraps = true,
        FitsHeight = true, LineHeight = 0.95f };
    public readonly Label _progress = new() { TypeSize = Style.Small, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 26) };
    public readonly Bar progressSlider = new() { Size = new(0, 12), Share = 1, Color = Style.Accent, LowerColor = Style.Rare,
        Ground = Style.Quiet.WithAlpha(0.35f) };
    public readonly SceneObject panel;

    /// <summary>Takes the place of the bar, which has nothing more to tell.</summary>
    readonly SceneObject reward = Parts.Words("QuestRewardWaits", Style.Small, Style.Good, TypeWeight.SemiBold).Wide();

    readonly SceneObject letter;
    /// <summary>
    /// Kept from OnStart, so that OnDestroyed leaves the same manager it subscribed to; null if
    /// there was none.
    /// </summary>
    QuestManager? quests;
    bool givesWay;

    public QuestProgressHUD()
    {
        // The panel begins at 32, under the middle of the 64 wide letter. Its left padding of 32 +
        // 16 = 48 puts the words 16 beyond the letter's edge.
        panel = new SceneObject("panel", new Panel
        {
            Spot = new Spot(0, 0), Position = new(LetterSize / 2, 0), Size = new(Width, 0), FitsHeight = true, Corner = Style.Corner,
            Color = Style.Panel.WithAlpha(0.72f), Border = Style.Line, TakesTouch = false,
            Flow = new Column { Gap = 6, Padding = new(LetterSize / 2 + 16, 10, 20, 12) },
        }, new CoversSigns()).With(new SceneObject("task", _questDescription),
            new SceneObject("progress", new Element { Size = new(0, 26), Flow = new Row { Gap = 12 } })
                .With(new SceneObject("bar", progressSlider), reward, new SceneObject("count", _progress)));
        // The letter folds and unfolds, so it has to stay usable after a click.
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(ToggleHud);
        letter = new SceneObject("letter",
            new Panel { Spot = Spot.TopLeft, Position = new(0, 6), Size = new(LetterSize), Corner = LetterSize / 2, Color = Style.Panel,
            Border = Style.Accent.WithAlpha(0.7f), BorderWidth = 3 }, button, new CoversSigns())
            .With(new SceneObject("icon", new ImageBox { Image = Icons.Quests, Size = new(34), Color = Style.Accent }));
    }

    public QuestBase? currentTrackedQuest { get; private set; }

    /// <summary>Only the letter is left of it.</summary>
    public bool IsFolded { get; private set; }

    public void OnTrackedQuestChanged(QuestBase? newTrackedQuest)
    {
        // Setting the same quest again would only repeat the work.
        if (newTrackedQuest == currentTrackedQuest) return;
        // The old quest goes first: once currentTrackedQuest is overwritten, its subscription can
        // no longer be removed.
        TryRemoveTrackedQuest();
        if (newTrackedQuest is not null) TrySetTrackedQuest(newTrackedQuest);
    }

    /// <summary>
    /// Expects that no other quest is held; call TryRemoveTrackedQuest before it.
    /// </summary>
    public void TrySetTrackedQuest(QuestBase quest)
    {
        currentTrackedQuest = quest;
        quest.E_questProgressed += UpdateProgress;
        SetupView();
    }

    /// <summary>
    /// Does not redraw, so the last words stay on screen when no quest follows.
    /// </summary>
    public void TryRemoveTrackedQuest()
    {
        currentTrackedQuest?.E_questProgressed -= UpdateProgress;
        currentTrackedQuest = null;
    }

    public void ToggleHud()
    {
        IsFolded = !IsFolded;
        panel.Place.StopTweens();
        // Only the width goes to zero, so the panel folds sideways and keeps its content up to
        // date meanwhile.
        panel.Place.ScaleTo(IsFolded ? new Vector3(0, 1, 1) : Vector3.One, FoldTime);
    }

    /// <summary>It is not seen for as long as its place is needed for something else.</summary>
    public void GiveWay(bool isNeeded)
    {
        // Remembered, so that a quest arriving in the meantime stays hidden until the place is
        // free again.
        givesWay = isNeeded;
        ShowParts();
    }

    /// <summary>Without a quest there is nothing to show.</summary>
    public void ShowHUD()
    {
        if (currentTrackedQuest is not null) Get<ViewElement>()!.Show();
    }

    public void HideHUD() => Get<ViewElement>()!.Hide();

    SceneObject Build(float top) => Screens.Display(this, Spot.TopLeft, new(36, top), new(Width + LetterSize / 2, Height), null, panel, letter);

    protected override void OnStart()
    {
        base.OnStart();
        // Nothing is to be seen before there was a quest; after that its last words stay until the next one.
        panel.IsActive = letter.IsActive = false;
        quests = QuestManager.Instance.OrNone();
        if (quests is null) return;
        quests.E_TrackedQuestChanged += OnTrackedQuestChanged;
        QuestManager.SE_ClaimsChanged += SetupView;
        Object.Add(new OnLanguageChanged { changeEvent = new Signal().Bind(SetupView) });
        // Takes up a quest tracked before this display began, on the same path as the event.
        OnTrackedQuestChanged(quests.trackedQuest);
    }

    protected override void OnDestroyed()
    {
        quests?.E_TrackedQuestChanged -= OnTrackedQuestChanged;
        QuestManager.SE_ClaimsChanged -= SetupView;
        // The quest can outlive the display and would go on calling it.
        TryRemoveTrackedQuest();
    }

    void ShowParts() => panel.IsActive = letter.IsActive = currentTrackedQuest is not null && !givesWay;

    void SetupView()
    {
        ShowParts();
        if (currentTrackedQuest is null) return;
        _questDescription.Text = currentTrackedQuest.GetDescription();
        // The number is not used: UpdateProgress reads everything from the quest and has the
        // parameter only to fit the event.
        UpdateProgress(0);
    }

    void UpdateProgress(float progress)
    {
        // Not null here: SetupView checks first, and a removed quest no longer calls.
        var quest = currentTrackedQuest!;
        // The count is rounded but the bar is not: 2.6 of 10 reads 3/10. Halves go to the even
        // number, so 2.5 reads 2.
        _progress.Text = $"{MathF.Round(quest.currentProgress)}/{MathF.Round(quest.completedValue)}";
        progressSlider.Value = quest.Progress;
        (progressSlider.Color, progressSlider.LowerColor) = quest.completed ? (Style.Good, Style.Good) : (Style.Accent, Style.Rare);
        // The inner assignment hands its value on, so exactly one of reward and bar is active.
        progressSlider.Object.IsActive = !(reward.IsActive = quest.IsCollectable);
    }
}
