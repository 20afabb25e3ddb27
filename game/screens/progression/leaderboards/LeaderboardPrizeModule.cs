/*
 * Shows one prize bracket of a board as a card, with the translated name of the bracket on the
 * left and a row of still reward tiles beside it. Setup fills both from a bracket number and a
 * chest name and returns the module, so that Build can follow in the same expression.
 */
using Corvane.UI;

/// <summary>What a season pays up to one place of a board.</summary>
public sealed class LeaderboardPrizeModule : Component
{
    const float TileSize = 120;

    readonly SceneObject rewardParent = new("rewards", new Element { Size = new(0, TileSize), FitsWidth = true, Flow = new Row { Gap = 16 } });
    readonly Label place = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, Across = Align.Start, Share = 1, Size = new(0, 50) };

    public SceneObject Build() =>
        new SceneObject("bracket",
            new Panel { Size = new(0, TileSize + 32), Corner = Style.Corner, Color = Style.Ground.WithAlpha(0.7f), Border = Style.Line,
            Flow = new Row { Gap = 24, Padding = new(28, 0) } }, this).With(
            new SceneObject("place", place), rewardParent);

    public LeaderboardPrizeModule Setup(int bracket, string chest)
    {
        // The number is part of the translation key, so bracket 10 looks up "Top_10".
        place.Text = CVLocalization.GetTranslation($"Top_{bracket}");
        rewardParent.Fill(BundleHelper.GetContainerPrizes(chest), prize => RewardModule.Still(prize, TileSize));
        return this;
    }
}
