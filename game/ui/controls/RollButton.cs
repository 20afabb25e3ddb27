/// <summary>Lets the hero roll. It does so when the finger comes down, not when it leaves, and is faint while the hero cannot.</summary>
public sealed class RollButton : Component
{
    ImageBox icon = null!;

    public void OnButtonPress()
    {
        if (HeroManager.localHero.OrNone() is { isRolling: false } hero) hero.Roll();
    }

    protected override void OnCreated() => icon = Object.Find("icon")!.Get<ImageBox>()!;

    protected override void OnTouchDown(Finger finger) => OnButtonPress();

    protected override void OnFrame() => icon.Opacity = HeroManager.localHero.OrNone() is { CanRoll: true } ? 1 : 0.45f;
}
