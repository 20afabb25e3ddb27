using Corvane.UI;

/// <summary>The name over something that lies in the world. It stays exactly there, for as long as the thing does.</summary>
public sealed class ItemNotif : Notif
{
    const float Height = 40;

    readonly WorldAnchor anchor = new();

    public ItemNotif()
    {
        (label.TypeSize, label.Weight, label.Size, label.FitsWidth) = (Style.Small, TypeWeight.SemiBold, new(0, Height), true);
        // No larger than the name, since others keep clear of it.
        (Element.Size, Element.FitsWidth, Element.Flow) = (new(0, Height), true, new Row());
    }

    public override SceneObject Build()
    {
        var built = base.Build();
        built.Add(anchor);
        built.Add(new ReadableSign());
        return built;
    }

    public override void Setup(string text, Color color, Place target, Vector3 offset, Image? sprite, float scaleMultiplier, Action? disableAction)
    {
        (anchor.Target, anchor.Offset) = (target.Object, offset);
        Appear(text, color, target, offset, sprite: null);
        Grow(scaleMultiplier, 0.4f);
    }

    protected override void SetDefault()
    {
        base.SetDefault();
        Place.LocalScale = default;
    }

    protected override void OnLateFrame()
    {
        if (isActive && !target.Exists()) OnFinish();
    }
}
