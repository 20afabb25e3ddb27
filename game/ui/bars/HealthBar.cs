namespace Corvane;

/// <summary>Shows a hero's health. It is written anew only when the health or its maximum changes.</summary>
public sealed class HealthBar : DisplayBar
{
    public HeroUnit? hero;

    float previousValue = -1, previousMax = -1;

    public void Setup(HeroUnit hero) => this.hero = hero;

    public override void UpdateDisplay(float val, float max)
    {
        val = MathF.Max(val, 0);
        if (val == previousValue && max == previousMax) return;
        (previousValue, previousMax) = (val, max);
        base.UpdateDisplay(val, max);
        label?.Text = ((int)val).ToString();
    }

    protected override void OnFrame()
    {
        if (hero.Exists()) UpdateDisplay(val = hero.CurrentHealth, max = hero.MaxHealth);
    }
}
