/*
 * Draws one badge tile with picture, name and count, tinted by the badge's rarity. Build puts the
 * parts together and Setup fills them; Setup returns the item itself, so that a caller can chain
 * Build after it.
 */
using Corvane.UI;

/// <summary>A badge that the player has won, and how often.</summary>
public sealed class LeaderboardRankGridItem : Component
{
    public readonly ImageBox icon = new() { Size = new(0, 150) };
    public readonly Label itemName = new() { TypeSize = Style.Small, Weight = TypeWeight.SemiBold, Wraps = true, Size = new(0, 64) };
    public readonly Label itemCountText = new() { Spot = Spot.TopRight, Position = new(-18, 12), IsFree = true, TypeSize = Style.Body,
        Weight = TypeWeight.Bold, Color = Style.Legendary, FitsWidth = true, Size = new(0, 40) };

    readonly Panel ground = new() { Corner = Style.WideCorner, Flow = new Column { Padding = new(16, 18), Gap = 6 } };

    public SceneObject Build() =>
        new SceneObject("badge", ground, this).With(new SceneObject("icon", icon), new SceneObject("name", itemName), new SceneObject("count", itemCountText));

    public LeaderboardRankGridItem Setup(ServerObject badge, int count)
    {
        // One rarity colour tints the whole tile: the ground takes 12 percent of it above and 40
        // percent below, which makes a gradient, and the border takes it at 0.7 opacity.
        var color = badge.rarityData.color;
        (ground.Color, ground.LowerColor, ground.Border) = (Color.Lerp(Style.Ground, color, 0.12f), Color.Lerp(Style.Ground, color, 0.4f),
            color.WithAlpha(0.7f));
        (icon.Image, itemName.Text, itemCountText.Text) = (badge.icon, CVLocalization.GetTranslation(badge.translatedDisplayNameKey), $"{count}");
        return this;
    }
}
