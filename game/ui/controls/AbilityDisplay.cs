/// <summary>The four buttons of the abilities. Whenever they come up, each shows what its slot holds by then.</summary>
public sealed class AbilityDisplay(IReadOnlyList<AbilityButton> buttons) : UIPanel
{
    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        foreach (var button in buttons) button.SetAbility(HeroManager.localHero);
    }
}
