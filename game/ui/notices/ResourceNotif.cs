/// <summary>An amount with its icon that rises from where it was won.</summary>
public sealed class ResourceNotif : Notif
{
    const float RiseTime = 1, GrowTime = 0.6f, FadeOutTime = 0.6f;

    public ResourceNotif() => rise = 100;

    public override void Setup(string text, Color color, Place target, Vector3 offset, Image? sprite, float scaleMultiplier, Action? disableAction)
    {
        Appear(text, Color.White, target, offset, sprite);
        label.Place.MoveBy(new Vector3(0, -rise, 0), RiseTime);
        Grow(scaleMultiplier, GrowTime).Then(() => label.FadeTo(0, FadeOutTime).Then(OnFinish));
    }
}
