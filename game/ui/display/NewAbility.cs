/*
 * Grows a small sign to full size and shrinks it again when an AbilityAssignAttribute is applied.
 * Whether it is seen rests on the scale of parentTransform alone, which Build sets, so Build has
 * to run before Show or Hide. Hide drops whatever Show has started once a hero is initialised.
 */
using Corvane.UI;

/// <summary>Pops up by the ability buttons when the hero's gear has given it another one.</summary>
public sealed class NewAbility : UIPanel
{
    static readonly ViewPart Part = new(() => new NewAbility().Build(), ViewPart.OverPlay);

    public Place parentTransform = null!;
    public float scaleDuration = 0.2f, showTime = 1;

    SceneObject Build()
    {
        var ground = new Panel { Spot = Spot.All, Corner = 36, Color = Style.Panel, Border = Style.Accent, BorderWidth = 3,
            Shadow = Style.Accent.WithAlpha(0.3f),
            TakesTouch = false, Flow = new Row { Gap = 12, Along = Align.Middle } };
        var sign = new SceneObject("sign", ground).With(new SceneObject("icon", new ImageBox { Image = Icons.Burst, Size = new(36), Color = Style.Accent }),
            Parts.Words("NewAbility", weight: TypeWeight.Bold));
        parentTransform = sign.Place;
        parentTransform.LocalScale = default;
        return Screens.Display(this, Spot.BottomRight, new(-36, -540), new(330, 72), null, sign);
    }

    public void Show()
    {
        parentTransform.StopTweens();
        parentTransform.LocalScale = default;
        parentTransform.ScaleTo(1, scaleDuration);
        // Both tweens start from this call: with 0.2 and 1 the sign is full at 0.2 s, begins to
        // shrink at 1 s and is gone at 1.2 s. Keep showTime above scaleDuration, or the two would
        // pull at the same scale.
        parentTransform.ScaleTo(0, scaleDuration).Delay(showTime);
    }

    protected override void OnStart()
    {
        base.OnStart();
        AbilityAssignAttribute.OnAbilityAssignAttributeApplied += Show;
        HeroManager.SE_HeroInitialised += Hide;
    }

    protected override void OnDestroyed()
    {
        AbilityAssignAttribute.OnAbilityAssignAttributeApplied -= Show;
        HeroManager.SE_HeroInitialised -= Hide;
    }

    void Show(AbilityData ability) => Show();

    /// <summary>What a hero begins with is no news: it comes back after every run, and after a lost connection.</summary>
    void Hide(HeroUnit hero)
    {
        // Also drops the shrinking that still waits for its delay.
        parentTransform.StopTweens();
        parentTransform.LocalScale = default;
    }
}
