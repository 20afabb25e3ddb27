/*
 * Keeps the room's level and objectives at the top left. ObjectiveDisplay shows and fills the
 * panel, then calls EntryAnimation; it stays until the next transition or the end of the rift
 * hides it. Boss rooms are shown here too, as OnAssignedObjectives is not overridden.
 */
using Corvane.UI;

/// <summary>The objectives of the room, at the side for as long as it lasts.</summary>
public sealed class OperationObjectivePanel : ObjectiveDisplay
{
    const float SecondsToBonus = 0.2f;

    static readonly ViewPart Part = new(() => new OperationObjectivePanel().Build(), viewName.riftView);

    /// <summary>
    /// Leaves {0} for ShowLevel to fill, as in "Level - 7".
    /// </summary>
    protected override string LevelFormat => $"{CVLocalization.GetTranslation("Level")} - {{0}}";

    SceneObject Build()
    {
        (levelText.TypeSize, levelText.Size) = (Style.Small, new(0, 32));
        var ground = Parts.Panel(20);
        (ground.FitsWidth, ground.FitsHeight, ground.Flow, ground.TakesTouch) =
            (true, true, new Column { Padding = new(24, 16), Gap = 8, Across = Align.Start }, false);
        parentObject = new SceneObject("objectives", ground, new CoversSigns()) { IsActive = false }
            .With(new SceneObject("level", levelText), mainObjective.Build(), bonusObjective.Build());
        return Screens.Display(this, Spot.TopLeft, new(36, 150), new(620, 180), new Column { Across = Align.Start }, parentObject);
    }

    /// <summary>
    /// The base class has set both lines to zero scale by now, so they stay unseen until they pop
    /// in, the bonus a little later.
    /// </summary>
    public override void EntryAnimation()
    {
        mainObjective.PopIn(0);
        bonusObjective.PopIn(SecondsToBonus);
    }
}
