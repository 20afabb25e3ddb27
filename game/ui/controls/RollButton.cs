/// <summary>Lets the hero roll. It does so when the finger comes down, not when it leaves, and is faint while the hero cannot.</summary>
public sealed class RollButton : Component
{
    public void OnButtonPress()
    {
        if (HeroManager.localHero.OrNone() is { isRolling: false } hero) hero.Roll();
    }

    protected override void OnTouchDown(Finger finger) => OnButtonPress();

    protected override void OnFrame() => Get<Element>()!.Opacity = HeroManager.localHero.OrNone() is { CanRoll: true } && Get<Element>()!.IsTouchable ? 1 : 0.45f;
}
