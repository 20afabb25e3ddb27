/*
 * Cycles at random through upgrade icons on a tinted tile. Build stacks the icon on the tile, and
 * OnEnabled draws the first pair at once. From then on OnFrame adds up time in timer and calls
 * Change whenever changeTime is reached; icon and color are picked independently.
 */
using Corvane.UI;

/// <summary>Shows one upgrade after the other, as a hint at what a revive brings.</summary>
public sealed class RandomBuffUIEffect : Component
{
    public readonly ImageBox iconImage = new() { Size = new(84) };
    public readonly Panel backingImage = new() { Size = new(132), Corner = Style.Corner, BorderWidth = 4, TakesTouch = false };

    /// <summary>What it chooses from; neither is ever empty.</summary>
    public List<Image> buffIcons = [.. App.Definitions.All<ArtifactData>().Select(artifact => artifact.icon).OfType<Image>()];

    public List<Color> buffBackgrouds = [Style.Rare, Style.Epic, Style.Legendary, Style.Mythic];

    public float changeTime = 0.4f, timer;
    public Vector3 punchVector = new(0.12f, 0.12f, 0);
    public float duration = 0.3f, elasticity = 1;
    public int vibration = 5;

    public SceneObject Build() => new SceneObject("upgrades", backingImage, this).With(new SceneObject("icon", iconImage));

    protected override void OnEnabled() => Change();

    protected override void OnFrame()
    {
        if ((timer += App.Time.Delta) >= changeTime) Change();
    }

    void Change()
    {
        // Starting from zero drops any time beyond changeTime, so a very long frame brings one
        // change, not several.
        timer = 0;
        iconImage.Image = App.Chance.Pick(buffIcons);
        var color = App.Chance.Pick(buffBackgrouds);
        (backingImage.Color, backingImage.LowerColor, backingImage.Border) = (Color.Lerp(Style.Ground, color, 0.25f), Color.Lerp(Style.Ground, color, 0.6f),
            color);
        // A punch cut off halfway would leave the tile at an odd size, so the scale goes back to
        // one first.
        Place.StopTweens();
        Place.LocalScale = Vector3.One;
        Place.PunchScale(punchVector, duration, vibration, elasticity);
    }
}
