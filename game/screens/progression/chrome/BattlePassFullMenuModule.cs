using Corvane.UI;

/// <summary>The tile of the full menu that says how far the next prize of the season is, and leads to all of them.</summary>
public sealed class BattlePassFullMenuModule : Component
{
    readonly OperationCompletedTimelineView timelineView = new();

    public SceneObject Build()
    {
        var tile = Parts.Card(timelineView.Build());
        foreach (var part in (Component[])[this, new CVButton { disableAfterClick = false }, new ChangeView { changeToView = viewName.timelineView },
            new UIInteractionSoundPlayer()]) tile.Add(part);
        return tile;
    }

    public void Setup() => StartRoutine(timelineView.Setup(0, 0, 0));
}
