/*
 * Puts two lists on one page behind four tabs. The first three tabs are FriendsTab objects that
 * share a single FriendsDisplay and differ only in the number they hand it, while the room list is
 * a tab itself. Build wires them to one TabMenu, and OnPanelOpen refreshes whichever list is
 * showing.
 */
using Corvane.UI;

/// <summary>The player's company: friends and requests, and who else is around.</summary>
public sealed class SocialPanel : UIPanel
{
    static readonly ViewPart Part = new(() => new SocialPanel().Build(), viewName.socialView);

    public readonly FriendsDisplay friends = new();
    public readonly RoomPlayersDisplay roomPlayers = new();

    /// <summary>The lists follow the time: somebody has come or gone since the last look.</summary>
    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        // The shared list remembers its tab in currentTab, so its being active is all that has to
        // be asked here.
        if (friends.Object.IsActive) friends.RefreshCurrentTab();
        else roomPlayers.GenerateList();
    }

    SceneObject Build()
    {
        var (menu, row) = (new TabMenu(), Parts.Row());
        var (list, room) = (friends.Build(), roomPlayers.Build());
        list.IsActive = room.IsActive = false;
        var page = new SceneObject("pages", new Element { Share = 1, Flow = new Column { Gap = 24 } }, menu).With(row, list, room);
        foreach (var (i, term) in ((string[])["TabFriends", "TabRequests", "TabSent"]).Index())
        {
            // The number must match the order of the states in FriendsDisplay: 0 for friends, 1
            // for requests, 2 for those sent.
            var tab = new FriendsTab(friends, i);
            page.With(new SceneObject(term, new Element { IsFree = true }, tab));
            row.With(Parts.Tab(menu, tab, term, null));
        }
        row.With(Parts.Tab(menu, roomPlayers, "TabRoom", null));
        row.Find("TabRequests")!.With(new CustomUINotification(badges => badges.HasFriendNotification).Build());
        var screen = Screens.Full(viewName.socialView, this, page);
        screen.Find("row")!.With(new SceneObject("space", new Element { Share = 1 }), new PlayerDisplayName().Build(), new PlayerDisplayID().Build());
        return screen;
    }
}
