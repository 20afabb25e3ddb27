/// <summary>One tab of a <see cref="TabMenu"/>. The button beside it opens its page.</summary>
public sealed class TabButton : Component
{
    const float GlowTime = 0.2f, TintTime = 0.1f;

    public TabMenu? tabMenu;
    public TabContent? tabContent;

    /// <summary>Takes the colour of the open tab.</summary>
    public Panel? buttonImage;

    /// <summary>There only while the tab is open.</summary>
    public Element? borderImage;

    /// <summary>Fades in while the tab is open.</summary>
    public Element? glowImage;

    public Color highlightedButtonColor = Color.White;
    public Color defaultColor = Color.White;
    public SoundData? sfxData;

    public void OnButtonPressed(bool changeContent)
    {
        if (tabMenu is null || tabContent is null) return;
        tabMenu.DisplayContent(tabContent, changeContent);
        sfxData?.PlaySound();
    }

    public void SetAsHighlightedButton() => tabMenu?.SetButtonOnly(this);
    public void SetHighlighted() => Show(true);
    public void SetDefault() => Show(false);

    protected override void OnCreated() => Get<Button>()?.Clicked.Add(() => OnButtonPressed(changeContent: true));

    void Show(bool isOpen)
    {
        borderImage?.IsHidden = !isOpen;
        glowImage?.FadeTo(isOpen ? 1 : 0, GlowTime).RealTime();
        buttonImage?.ColorTo(isOpen ? highlightedButtonColor : defaultColor, TintTime).RealTime();
    }
}
