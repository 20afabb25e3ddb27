/*
 * Draws one season as a tile with its planet, name and a gift mark, and reports a press to whoever
 * listens. Setup stores the season and sets the look, Build puts the layers together and ties the
 * button to OnButtonClicked. The tile does not mark itself as chosen: its owner does so through
 * SetHighlighted.
 */
using Corvane.UI;

/// <summary>A season in the list of all, under its planet.</summary>
public sealed class SeasonInfoGridButton : Component
{
    const float GlowTime = 0.2f;

    public readonly Label seasonName = new() { Spot = Spot.BottomEdge, Position = new(0, -14), Size = new(-16, 34), TypeSize = Style.Small,
        Weight = TypeWeight.Bold };
    /// <summary>
    /// Glow and border cover the whole tile, so they let touches through to the button beneath.
    /// </summary>
    public readonly Panel innerGlow = new() { Spot = Spot.All, Corner = Style.WideCorner, Color = Style.Accent.WithAlpha(0.16f), TakesTouch = false,
        Opacity = 0 };
    public readonly Panel border = new() { Spot = Spot.All, Corner = Style.WideCorner, Color = Color.Clear, Border = Style.Accent, BorderWidth = 5,
        TakesTouch = false, IsHidden = true };
    public readonly CVButton button = new() { disableAfterClick = false };

    readonly ImageBox planet = new() { Position = new(0, -16), Size = new(144) },
        gift = new() { Spot = Spot.TopRight, Position = new(-14, 14), Size = new(38), Image = Icons.Gift, Color = Style.Accent };

    /// <summary>The player has chosen this season.</summary>
    public event Action<SeasonInfoGridButton>? OnButtonClicked;

    /// <summary>
    /// Null until Setup has run, so Setup must come before the tile can be pressed or read.
    /// </summary>
    public SeasonHistoryEntry seasonHistory { get; private set; } = null!;

    public SceneObject Build()
    {
        // The event is read at the moment of the press, so handlers added after Build are called
        // as well.
        button.Clicked.Bind(() => OnButtonClicked.Raise(this));
        return new SceneObject("season", new Panel { Corner = Style.WideCorner, Color = Style.Ground.WithAlpha(0.6f), Border = Style.Line }, button,
            new UIInteractionSoundPlayer(), this).With(
            new SceneObject("glow", innerGlow), new SceneObject("planet", planet), new SceneObject("name", seasonName), new SceneObject("gift", gift),
            new SceneObject("border", border));
    }

    /// <summary>A season that the player has missed stays in the dark. One that still owes something says so.</summary>
    public SeasonInfoGridButton Setup(SeasonHistoryEntry season, bool isMissed, bool owes)
    {
        seasonHistory = season;
        seasonName.Text = $"{CVLocalization.GetTranslation("Season")} {season.SeasonVersion}";
        (planet.Image, planet.Color, gift.IsHidden) = (SeasonPlanet.PictureOf(season.SeasonVersion), isMissed ? Style.Line : Color.White, !owes);
        // A missed season has its planet and name dimmed. The gift depends on owes alone, so the
        // caller decides that a missed season owes nothing.
        seasonName.Color = isMissed ? Style.Quiet : Style.Text;
        return this;
    }

    public void SetHighlighted(bool on)
    {
        // The border switches at once, while the glow takes 0.2 seconds of real time to follow.
        border.IsHidden = !on;
        innerGlow.FadeTo(on ? 1 : 0, GlowTime).RealTime();
    }
}
