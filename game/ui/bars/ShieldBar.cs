namespace Corvane;

/// <summary>Shows a hero's shield. Without one the bar is not there.</summary>
public sealed class ShieldBar : DisplayBar
{
    public HeroUnit? hero;

    public void Setup(HeroUnit hero) => this.hero = hero;

    public override void UpdateDisplay(float val, float max)
    {
        base.UpdateDisplay(val, max);
        bar.IsHidden = max <= 0;
    }

    protected override void OnFrame()
    {
        if (hero.Exists()) UpdateDisplay(val, max);
    }
}
