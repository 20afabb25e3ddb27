/*
 * Shows the running season and its remaining time in a small button that leads to the season
 * screen. While enabled it listens to SeasonWatcher, whose updates reach Show and rewrite both
 * labels; a change of language asks the watcher for another update. Write is shared with the
 * season screen, so both word the time alike.
 */
using Corvane.UI;

/// <summary>The season and the time that it has left. A tap leads to all seasons.</summary>
public sealed class SeasonInfoButton : Component
{
    /// <summary>
    /// This is the key handed to GetTranslation, trailing space included, and not the finished
    /// text.
    /// </summary>
    public string seasonPrefix = "SEASON ";
    public readonly Label seasonNumberLabel = new() { TypeSize = Style.Small, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 32) };
    public readonly Label seasonEndsInText = new() { TypeSize = Style.Small, Color = Style.Quiet, FitsWidth = true, Size = new(0, 32) };

    public SceneObject Build() => new SceneObject("season", new Panel
    {
        Size = new(0, 60), FitsWidth = true, Corner = 30, Color = Style.Panel, Border = Style.Line, Flow = new Row { Gap = 14, Padding = new(18, 0, 24, 0) },
    }, this, new CVButton { disableAfterClick = false }, new ChangeView { changeToView = viewName.seasonInfoView }, new UIInteractionSoundPlayer()).With(
        new SceneObject("icon", new ImageBox { Image = SeasonPlanet.Sign, Size = new(36), Color = Style.Accent }),
        new SceneObject("number", seasonNumberLabel), new SceneObject("end", seasonEndsInText));

    /// <summary>What a season has left, with days, hours and minutes.</summary>
    public static string Write(TimeSpan? left) => $"{CVLocalization.GetTranslation("ends_in")} {(left is { } time ? NumberDisplay.Left(time) : "--")}";

    protected override void OnCreated() =>
        Object.Add(new OnLanguageChanged { changeEvent = new Signal().Bind(() => SeasonWatcher.Instance.OrNone()?.DoUpdateTimer()) });

    protected override void OnEnabled()
    {
        // The number is written before the watcher is looked for, so it appears even when there is
        // none.
        seasonNumberLabel.Text = $"{CVLocalization.GetTranslation(seasonPrefix)}{PlayfabManager.CurrentSeasonLBVersion}";
        if (SeasonWatcher.Instance.OrNone() is not { } watcher) return;
        // Subscribing comes first, so that an update raised by DoUpdateTimer already reaches Show.
        watcher.TimeUntilSeasonResetUpdated += Show;
        watcher.DoUpdateTimer();
    }

    protected override void OnDisabled()
    {
        // Each enabling adds a handler, so each disabling must take it away, or Show would run
        // several times for one update.
        if (SeasonWatcher.Instance.OrNone() is { } watcher) watcher.TimeUntilSeasonResetUpdated -= Show;
    }

    void Show(TimeSpan? left)
    {
        seasonNumberLabel.Text = $"{CVLocalization.GetTranslation(seasonPrefix)}{PlayfabManager.CurrentSeasonLBVersion}";
        seasonEndsInText.Text = Write(left);
    }
}
