/*
 * Shows one ability as a pill with its icon and title, tinted in the ability's own colour. Setup
 * returns the module so that Build can be chained to it.
 */
using Corvane.UI;

/// <summary>An ability that a new level has brought within reach.</summary>
public sealed class LevelUpScreenAbilityModule : Component
{
    /// <summary>
    /// Public because the grid around these tiles uses it as the height of its cells.
    /// </summary>
    public const float Height = 84;

    public readonly ImageBox abilityIcon = new() { Size = new(56) };
    public readonly Label abilityName = new() { TypeSize = Style.Small, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 40) };

    /// <summary>
    /// A corner of half the height, 42 of 84, rounds the ends completely.
    /// </summary>
    readonly Panel ground =
        new() { Corner = Height / 2, BorderWidth = 3, TakesTouch = false, Flow = new Row { Gap = 14, Padding = new(10, 0), Along = Align.Middle } };

    public SceneObject Build() => new SceneObject("ability", ground, this).With(new SceneObject("icon", abilityIcon), new SceneObject("name", abilityName));

    public LevelUpScreenAbilityModule Setup(AbilityData ability)
    {
        (abilityIcon.Image, abilityName.Text) = (ability.icon, ability.GetTitle());
        (ground.Color, ground.LowerColor, ground.Border) = (Color.Lerp(Style.Ground, ability.Color, 0.3f), Color.Lerp(Style.Ground, ability.Color, 0.7f),
            ability.Color);
        return this;
    }
}
