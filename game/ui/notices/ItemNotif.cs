using Corvane.UI;

/// <summary>The name over something that lies in the world. It stays exactly there, for as long as the thing does.</summary>
public sealed class ItemNotif : Notif
{
    public ItemNotif() => (label.TypeSize, label.Weight) = (Style.Small, TypeWeight.SemiBold);

    public override void Setup(string text, Color color, Place target, Vector3 offset, Image? sprite, float scaleMultiplier, Action? disableAction)
    {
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
        if (!isActive) return;
        if (target.Exists()) Follow(instant: true);
        else OnFinish();
    }
}
