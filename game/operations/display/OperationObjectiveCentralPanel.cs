/*
 * Announces a room's level and objectives in large type, then fades out. ObjectiveDisplay fills
 * the lines and calls EntryAnimation after its delays; this class adds the fades, the sounds and
 * the exception for boss rooms.
 */
using Corvane.UI;

/// <summary>Says in the middle of the screen what there is to do in a room, and goes again. Bosses speak for themselves.</summary>
public sealed class OperationObjectiveCentralPanel : ObjectiveDisplay
{
    const float FadeTime = 0.2f, SecondsToBonus = 0.6f;

    static readonly ViewPart Part = new(() => new OperationObjectiveCentralPanel().Build(), viewName.riftView);

    public float showTime = 2;
    public SoundData? showObjectiveSFX = App.Definitions.Find<SoundData>("objective_shown");

    readonly Element canvasGroup = new() { Spot = Spot.All, Opacity = 0, Flow = new Column { Gap = 14, Across = Align.Middle } };

    /// <summary>
    /// The doubled braces survive interpolation as {0}, which ShowLevel then fills: "Level {0}"
    /// becomes "Level 7".
    /// </summary>
    protected override string LevelFormat => $"{CVLocalization.GetTranslation("Level")} {{0}}";

    SceneObject Build()
    {
        (levelText.TypeSize, levelText.Size, levelText.Outline) = (Style.Title, new(0, 84), Style.Ground.WithAlpha(0.7f));
        foreach (var line in (ReadOnlySpan<OperationObjectiveModule>)[mainObjective, bonusObjective])
            (line.objectiveText.TypeSize, line.objectiveText.Size, line.objectiveText.Outline) = (Style.Heading, new(0, 52), Style.Ground.WithAlpha(0.7f));
        parentObject = new SceneObject("banner", canvasGroup) { IsActive = false }
            .With(new SceneObject("level", levelText), mainObjective.Build(), bonusObjective.Build());
        return Screens.Display(this, Spot.Top, new(0, 230), new(1300, 260), null, parentObject);
    }

    public override void OnAssignedObjectives(Room room)
    {
        // Without the base call nothing is scheduled, so the banner stays hidden as the transition
        // to the room left it.
        if (room.roomType != RoomType.BOSS) base.OnAssignedObjectives(room);
    }

    public override void EntryAnimation()
    {
        Fade(0, 1);
        mainObjective.PopIn(0);
        bonusObjective.PopIn(SecondsToBonus);
        showObjectiveSFX?.PlaySound();
        this.PerformActionAfterDelay(() => showObjectiveSFX?.PlaySound(), SecondsToBonus);
        // With the default delays the banner enters 1.2 seconds after the objectives are assigned
        // and begins to fade at 3.2.
        this.PerformActionAfterDelay(HideAnimation, showTime);
    }

    /// <summary>
    /// Lowers the opacity but leaves parentObject active; the next transition deactivates it.
    /// </summary>
    public void HideAnimation() => Fade(1, 0);

    void Fade(float from, float to)
    {
        // A fade still running would go on pulling the opacity towards its old goal.
        canvasGroup.StopTweens();
        canvasGroup.Opacity = from;
        canvasGroup.FadeTo(to, FadeTime);
    }
}
