/*
 * Shows one picked artifact as a framed icon with its rank in a badge. BuffHUD builds a fixed row
 * of these, hidden at first; Setup fills and shows one, and SetDefault empties and hides it for
 * the next run.
 */
using Corvane.UI;

/// <summary>One artifact that was picked in this run, with its rank.</summary>
public sealed class BuffModule : Component
{
    const float Size = 60;

    public readonly Label rankLabel = new() { Spot = Spot.All, TypeSize = Style.Tiny, Weight = TypeWeight.Bold, Color = Style.Ground };
    public readonly ImageBox icon = new() { Size = new(Size * 0.8f) };

    readonly Panel ground = new() { Size = new(Size), Corner = 14, BorderWidth = 2.5f, TakesTouch = false };

    /// <summary>
    /// Null marks a free place. BuffHUD takes the first module that is free or already holds the
    /// artifact, so a repeated pick raises the rank in place.
    /// </summary>
    public ArtifactData? ArtifactData { get; private set; }
    public int Rank { get; private set; }

    public SceneObject Build() => new SceneObject("buff", ground, this) { IsActive = false }.With(
        new SceneObject("icon", icon),
        new SceneObject("badge",
            new Panel { Spot = Spot.BottomRight, Position = new(6, 6), Size = new(26), Corner = 13, Color = Style.Legendary, TakesTouch = false })
            .With(new SceneObject("rank", rankLabel)));

    public void SetDefault()
    {
        (ArtifactData, Rank, rankLabel.Text) = (null, 0, "");
        Object.IsActive = false;
    }

    public void Setup(ArtifactData artifact, int rank)
    {
        (ArtifactData, Rank, rankLabel.Text, icon.Image) = (artifact, rank, rank.ToString(), artifact.icon);
        var color = artifact.rarityData.color;
        (ground.Color, ground.LowerColor, ground.Border) = (Color.Lerp(Style.Ground, color, 0.2f), Color.Lerp(Style.Ground, color, 0.5f), color);
        Object.IsActive = true;
        // A repeated pick can arrive while the last pop is still running, and two tweens would
        // then fight over the scale.
        Place.StopTweens();
        Place.LocalScale = Vector3.Zero;
        Place.ScaleTo(1, 0.25f).Ease(Ease.OutBack);
    }
}
