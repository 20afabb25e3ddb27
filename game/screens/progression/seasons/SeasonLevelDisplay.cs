/*
 * Shows the season level in a badge with a bar for the progress to the next one. While enabled it
 * listens to two static events of ParagonXPLevel, for gained experience and for a reset, and both
 * lead to Show, which reads the local player's level data afresh.
 */
using Corvane.UI;

/// <summary>The player's level of the season, with the way to the next one.</summary>
public sealed class SeasonLevelDisplay : Component
{
    const float FillTime = 0.2f;

    public readonly Label _levelText = new() { Spot = Spot.All, TypeSize = Style.Small, Weight = TypeWeight.Bold };
    public readonly Bar _levelFill = new() { Size = new(100, 12), Color = Style.Epic, Ground = Style.Quiet.WithAlpha(0.35f) };

    public SceneObject Build() => new SceneObject("season level", new Element { Size = new(0, 60), FitsWidth = true, Flow = new Row { Gap = 12 } }, this).With(
        new SceneObject("badge",
            new Panel { Size = new(56, 44), Corner = 14, Color = Color.Lerp(Style.Ground, Style.Epic, 0.4f), Border = Style.Epic, TakesTouch = false })
            .With(new SceneObject("level", _levelText)),
        new SceneObject("way", _levelFill));

    protected override void OnEnabled()
    {
        ParagonXPLevel.SE_EntityReceivedXP += Show;
        ParagonXPLevel.SE_PlayerParagonLevelReset += Show;
        // The events tell only of changes, so the present state is drawn once by hand.
        Show();
    }

    protected override void OnDisabled()
    {
        // The events are static and would keep hold of this component, and go on calling it, if
        // the handlers stayed.
        ParagonXPLevel.SE_EntityReceivedXP -= Show;
        ParagonXPLevel.SE_PlayerParagonLevelReset -= Show;
    }

    void Show()
    {
        // Without a player manager or level data the labels keep what they last showed.
        if (PlayerManager.Instance.OrNone()?.LocalPlayer.LevelData is not { } level) return;
        _levelText.Text = $"{level.paragonLevel}";
        _levelFill.ValueTo(level.GetProgressFraction(), FillTime).RealTime();
    }
}
