/// <summary>One of the tabs that share the list of friends.</summary>
public sealed class FriendsTab : TabContent
{
    readonly FriendsDisplay list;
    readonly int tab;

    public FriendsTab(FriendsDisplay list, int tab) => (this.list, this.tab, fakeContent) = (list, tab, true);

    public override void Show()
    {
        list.Object.IsActive = true;
        list.RefreshList(tab);
    }

    public override void Hide() => list.Object.IsActive = false;
}
