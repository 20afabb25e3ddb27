/// <summary>A row of tabs, each with its page. One page is always open: at first that of the first tab.</summary>
public sealed class TabMenu : Component
{
    public List<TabButton> tabButtons = [];

    public TabContent? currentContent { get; private set; }

    /// <summary>Highlights the tab of a page, and opens the page unless only the tabs shall change.</summary>
    public void DisplayContent(TabContent? content, bool changeContent)
    {
        if (content == currentContent) return;
        Highlight(button => button.tabContent == content);
        if (changeContent)
        {
            currentContent?.Hide();
            content?.Show();
        }
        currentContent = content;
    }

    public void SetButtonOnly(TabButton button) => Highlight(other => other == button);

    protected override void OnCreated()
    {
        foreach (var button in tabButtons) button.tabMenu = this;
        if (tabButtons.Count > 0) DisplayContent(tabButtons[0].tabContent, changeContent: true);
    }

    void Highlight(Func<TabButton, bool> isChosen)
    {
        foreach (var button in tabButtons)
            if (isChosen(button)) button.SetHighlighted(); else button.SetDefault();
    }
}
