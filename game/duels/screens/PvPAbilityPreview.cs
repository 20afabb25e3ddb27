using Corvane.UI;

/// <summary>An ability that a fighter has brought.</summary>
public sealed class PvPAbilityPreview : Component
{
    public readonly ImageBox icon = new() { Size = new(68) };
    public AbilityData? data;

    public SceneObject Build() =>
        new SceneObject("ability",
            new Panel { Size = new(92), Corner = 46, Color = Style.Ground.WithAlpha(0.8f), Border = Style.Quiet.WithAlpha(0.6f), BorderWidth = 3 }, this)
            .With(new SceneObject("icon", icon));

    /// <summary>An empty slot shows nothing, and not what was there before.</summary>
    public void Setup(AbilityData? data) => (this.data, icon.Image) = (data, data?.icon);
}
