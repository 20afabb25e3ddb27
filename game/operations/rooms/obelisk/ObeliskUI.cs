using Corvane.UI;

/// <summary>The bar over a zone: how far its ruin has risen.</summary>
public sealed class ObeliskUI : Component
{
    const float Height = 12;

    public readonly Bar hpBar = new() { Size = new(190, 20), Color = AreaColor, LowerColor = Style.Rare, Ground = Style.Ground.WithAlpha(0.8f), Margin = 3,
        Order = -1, IsTouchable = false };
    public float timeLimit = 1;

    static Color AreaColor => Corvane.AreaLooks.Call;

    /// <summary>Hangs a bar over an object that is being built.</summary>
    public static ObeliskUI Over(SceneObject zone)
    {
        var bar = new ObeliskUI();
        zone.With(new SceneObject("progress", bar.hpBar, new WorldAnchor { Offset = new(0, Height, 0) }, bar));
        return bar;
    }

    public void Setup(float time) => timeLimit = time;
    public void UpdateTimeBar(float elapsedTime) => hpBar.Value = elapsedTime / timeLimit;
    public void ToggleVisibility(bool isVisible) => Object.IsActive = isVisible;
}
