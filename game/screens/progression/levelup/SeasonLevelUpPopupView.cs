/*
 * Shows a popup with the season level and, as it appears, sets off an explosion against enemies
 * around the local hero. The damage comes from the hero's own roll, and a star burst of the same
 * radius makes the reach visible.
 */
using Corvane.UI;

/// <summary>Tells of a season level during play, and throws back whoever stands too near to the hero at that moment.</summary>
public sealed class SeasonLevelUpPopupView : Popup
{
    const float Seconds = 3, Radius = 15, Strength = 5;

    static readonly Template Template = new(nameof(popupViewName.seasonLevelUp), () => new SeasonLevelUpPopupView().Build(Icons.Level, Style.Epic, Seconds));
    static readonly Template burst = ZoneTemplates.Blast("Level Burst", () => ZoneTemplates.Burst(Radius, Style.Epic, SpriteShape.Star),
        ZoneCues.ElectricBlast);

    public override void Setup() =>
        (title.Text, description.Text) = (CVLocalization.GetTranslation("Season Level Up!"), $"{PlayerManager.Instance.GetSeasonLevel()}");

    public override void ShowAppearedEffects()
    {
        base.ShowAppearedEffects();
        // Without a local hero there is neither damage nor burst, but the popup has already
        // appeared.
        if (HeroManager.localHero.OrNone() is not { } hero) return;
        // The rolled value is multiplied by 5, so a roll of 10 deals 50.
        var blast = new Damage(hero.RollDamage(1, DamageTarget.ENEMY).value * Strength, DamageTarget.ENEMY);
        Explosion.ExplosionDamageAndForce(DamageTarget.ENEMY, hero.Place.Position, Radius, blast, verticalPower: 1, time: 1, power: 1);
        burst.Create(hero.Place.Position, hero.Object);
    }
}
