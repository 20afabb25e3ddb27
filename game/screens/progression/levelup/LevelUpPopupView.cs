/*
 * Shows a popup with the new level of a class or of the season, and bursts stars around the local
 * hero when it appears. The type of the data given to Setup decides which of the two it tells.
 */
using Corvane.UI;

/// <summary>Tells of a level for which no screen opens, and lets the hero shine.</summary>
public sealed class LevelUpPopupView : Popup
{
    const float Seconds = 3, Radius = 5;

    static readonly Template Template = new(nameof(popupViewName.levelUp), () => new LevelUpPopupView().Build(Icons.Star, Style.Accent, Seconds));
    static readonly Template shine = ZoneTemplates.Blast("Level Shine", () => ZoneTemplates.Burst(Radius, Style.Accent, SpriteShape.Star),
        ZoneCues.ElectricBlast);

    public override void Setup<T>(T data)
    {
        // ClassInfo gives the normal level and Player the paragon level. Data of another type
        // leaves both texts as they were.
        if (data is ClassInfo played)
            (title.Text, description.Text) = (CVLocalization.GetTranslation("Level increased!"), $"{played.PlayerXpData.normalLevel}");
        if (data is Player player)
            (title.Text, description.Text) = (CVLocalization.GetTranslation($"{ParagonXPLevel.seasonalLevelName} Level increased!"),
                $"{player.LevelData.paragonLevel}");
    }

    public override void ShowAppearedEffects()
    {
        base.ShowAppearedEffects();
        // Without a local hero the popup still appears, just without the burst.
        if (HeroManager.localHero.OrNone() is { } hero) shine.Create(hero.Place.Position, hero.Object);
    }
}
