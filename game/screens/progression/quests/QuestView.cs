/*
 * Draws one quest as a row with stamp, task, progress, rewards and an answer slot. The constructor
 * makes the buttons, Build puts the row together once, and UpdateQuest repaints everything that
 * changes with progress, tracking or collecting. The view changes nothing about the quest itself:
 * taps are passed on through the two click actions, and the owner calls UpdateQuest when something
 * has happened.
 */
using Corvane.UI;

/// <summary>
/// One quest as a letter: a stamp with its picture, the task, how far it has come, what it gives, and a button to follow it or to take the reward.
/// </summary>
public sealed class QuestView : Component
{
    const float StampSize = 112, RewardSize = 96, BarTime = 0.2f, ButtonWidth = 232;

    static readonly Color gold = Style.Legendary;

    public readonly QuestBase quest;
    public readonly Label _description = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, Across = Align.Start, Wraps = true, FitsHeight = true };
    public readonly Label _completedValue = new() { TypeSize = Style.Small, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 30) };
    /// <summary>
    /// All three share one slot at the end of the row; UpdateQuest decides which of them is active.
    /// </summary>
    public readonly SceneObject _trackButton, _collectButton, _finishedNotification;

    readonly Panel _moduleBacking = new() { FitsHeight = true, Corner = Style.WideCorner, BorderWidth = 3, Flow = new Row { Gap = 24, Padding = new(22, 14) } };
    readonly Bar _progressBar = new() { Size = new(0, 22), Share = 1, Color = Style.Accent, LowerColor = Style.Rare, Ground = Style.Line };
    readonly Label trackingText = new() { TypeSize = Style.Body, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 40) };

    public QuestView(QuestBase quest)
    {
        this.quest = quest;
        var track = new CVButton { disableAfterClick = false };
        // The action is read at the moment of the tap, so handlers may be added after the view is
        // constructed. The collect button works the same way.
        track.Clicked.Bind(() => E_ClickedQuestTrackButton.Raise(this));
        _trackButton = new SceneObject("track",
            new Panel { Size = new(ButtonWidth, Style.Tap), Corner = Style.Corner, Color = Style.Line, Border = Style.Quiet.WithAlpha(0.25f),
            Flow = new Row { Gap = 12, Along = Align.Middle } }, track, new UIInteractionSoundPlayer())
            .With(new SceneObject("icon", new ImageBox { Image = Icons.Marker, Size = new(30), Color = Style.Accent }), new SceneObject("text", trackingText));
        _collectButton = Parts.Button("CollectQuestReward", () => E_ClickedCollectButton.Raise(this), isMain: true);
        // Given the same size as the track button, so the slot keeps its measure when one replaces
        // the other.
        _collectButton.Get<Element>()!.Size = new(ButtonWidth, Style.Tap);
        _finishedNotification = new SceneObject("done",
            new Panel { Size = new(ButtonWidth - 20, 66), Corner = 10, Color = Color.Clear, Border = Style.Good.WithAlpha(0.8f), BorderWidth = 5,
            TakesTouch = false })
            .With(new SceneObject("text", new Label { Spot = Spot.All, TypeSize = Style.Body, Weight = TypeWeight.Bold, Color = Style.Good },
                new Wording("QuestDone")));
        _finishedNotification.Place.Angles = new(0, 0, -7);
    }

    public Action<QuestView>? E_ClickedQuestTrackButton, E_ClickedCollectButton;

    /// <summary>In an operation only what can be done there.</summary>
    bool CanBeTracked => Game.CurrentGameMode != GameMode.Operation || quest.data.IsInOperations;

    /// <summary>
    /// Places the view's own labels, bar and buttons under new parents, so it is meant to run once
    /// for each view.
    /// </summary>
    public SceneObject Build()
    {
        _description.Text = quest.GetDescription();
        var words = new SceneObject("words", new Element { Share = 1, FitsHeight = true, Flow = new Column { Gap = 4 } })
            .With(new SceneObject("task", _description));
        // Only quests bound to the world or to an operation get a line that tells where to go.
        if (quest.data.gameplayType is QuestData.GameplayType.world or QuestData.GameplayType.operation)
            words.With(new SceneObject("place", Parts.Text(quest.GetLocation(), Style.Small, Style.Quiet)));
        words.With(new SceneObject("progress", new Element { Size = new(0, 30), Flow = new Row { Gap = 18 } })
            .With(new SceneObject("bar", _progressBar), new SceneObject("count", _completedValue)));
        // Wide enough for two rewards: 2 * 96 + 12 = 204. They are sorted by server id with an
        // ordinal comparison, so the order does not depend on the player's language; each reward
        // needs its server object for that.
        var rewards = new SceneObject("rewards", new Element { Size = new(2 * RewardSize + 12, RewardSize), Flow = new Row { Gap = 12, Along = Align.End } })
            .With([.. quest.data.questRewards.OrderBy(prize => prize.serverObject!.serverID, StringComparer.Ordinal)
                .Select(prize => RewardModule.Still(prize, RewardSize))]);
        var letter = new SceneObject("letter", _moduleBacking, this).With(BuildStamp(), words, rewards,
            new SceneObject("answer", new Element { Size = new(ButtonWidth, Style.Tap), Flow = new Row { Along = Align.Middle } })
                .With(_trackButton, _collectButton, _finishedNotification));
        // Gives the letter a complete first look; whoever knows the tracked quest has to call this
        // again with the right value.
        UpdateQuest(isTracked: false);
        return letter;
    }

    /// <summary>Shows how the quest stands.</summary>
    public void UpdateQuest(bool isTracked)
    {
        // During an operation an open quest that cannot be done there shows no track button, and
        // its slot stays empty until there is a reward.
        _trackButton.IsActive = !quest.completed && CanBeTracked;
        _collectButton.IsActive = quest.IsCollectable;
        _finishedNotification.IsActive = quest.collected;
        // Rounded down, so that 4.9 of 5 reads "4 / 5" and not as if it were done.
        _completedValue.Text = $"{MathF.Floor(quest.currentProgress)} / {quest.completedValue}";
        // Runs in real time, so the bar also moves while the game is paused.
        _progressBar.ValueTo(quest.Progress, BarTime).RealTime();
        trackingText.Text = CVLocalization.GetTranslation(isTracked ? "Tracked" : "Track");
        trackingText.Color = isTracked ? Style.Accent : Style.Text;

        // A waiting reward outranks tracking: a tracked quest that can be collected is gold and
        // not in the accent colour. The same order holds for the backing, its border and its
        // shadow.
        var color = quest.IsCollectable ? gold : isTracked ? Style.Accent : Style.Line;
        (_moduleBacking.Color, _moduleBacking.LowerColor) = (Color.Lerp(Style.Ground, color, quest.IsCollectable ? 0.34f : 0.2f).WithAlpha(0.95f),
            Style.Ground.WithAlpha(0.8f));
        (_moduleBacking.Border, _moduleBacking.Shadow, _moduleBacking.ShadowSize) = (color, quest.IsCollectable ? gold.WithAlpha(0.45f) : Color.Clear, 34);
        // Gold while the reward waits, green once it is taken, otherwise the accent colour.
        _progressBar.Color = quest.IsCollectable ? gold : quest.collected ? Style.Good : Style.Accent;
        // A completed quest loses the second colour, so its bar is plain.
        _progressBar.LowerColor = quest.completed ? null : Style.Rare;
        _moduleBacking.Opacity = quest.collected ? 0.75f : 1;
    }

    public void ToggleButtons(bool isOn)
    {
        // Both buttons are switched, also the one that is inactive now, since UpdateQuest may
        // bring it up while the lock lasts.
        foreach (var button in (SceneObject[])[_trackButton, _collectButton]) button.Get<CVButton>()!.Switch(isOn);
    }

    /// <summary>White paper with a picture on it, stuck on by somebody in a hurry.</summary>
    SceneObject BuildStamp()
    {
        var stamp = new SceneObject("stamp",
            new Panel { Size = new(StampSize), Corner = 6, Color = Color.Hex("#F4EEDC"), Shadow = Color.Black.WithAlpha(0.4f), ShadowSize = 14, ShadowDrop = 4,
            TakesTouch = false }).With(
            new SceneObject("sky", new Panel { Spot = Spot.All, Size = new(-16), Corner = 3, Color = Color.Hex("#4C6FBF"), LowerColor = Color.Hex("#263469"),
                TakesTouch = false }),
            new SceneObject("picture", new ImageBox { Spot = Spot.All, Size = new(-24), Image = QuestPicture.Of(quest) }));
        // The tilt comes from the length of the id, so a quest keeps the same one each time it is
        // built: 10 characters give -3 degrees, 11 give 3.
        stamp.Place.Angles = new(0, 0, quest.data.Id.Length % 2 == 0 ? -3 : 3);
        return stamp;
    }
}
