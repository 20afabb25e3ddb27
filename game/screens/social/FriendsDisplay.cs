/// <summary>The player's friends, who wants to be one, and whom the player has asked: a card for each.</summary>
public sealed class FriendsDisplay : Component
{
    /// <summary>
    /// The position here is the friendType that RefreshList takes, and hints runs in the same
    /// order: 1 picks REQUESTER and "NoRequests". Change both together.
    /// </summary>
    static readonly FriendState[] tabs = [FriendState.CONFIRMED, FriendState.REQUESTER, FriendState.REQUESTEE];

    /// <summary>What is said where nobody is, tab after tab.</summary>
    static readonly string[] hints = ["NoFriends", "NoRequests", "NoSentRequests"];

    public readonly SceneObject contentParent = PlayerCards.Parent();
    public readonly List<PlayerProfileModule> modulelist = [];
    public int currentTab;

    readonly Label hint = PlayerCards.Hint();

    public SceneObject Build() => PlayerCards.Build(this, contentParent, hint);

    public void RefreshList(int friendType)
    {
        currentTab = friendType;
        // A number outside tabs empties the page instead of indexing past the arrays.
        var isKnown = friendType >= 0 && friendType < tabs.Length;
        PlayerCards.Show(contentParent, modulelist, isKnown ? FriendsManager.friendList.Where(friend => FriendsManager.StateOf(friend) == tabs[friendType])
            : [], (card, friend) => card.Setup(friend),
            hint, isKnown ? hints[friendType] : "");
    }

    public void RefreshCurrentTab() => RefreshList(currentTab);

    /// <summary>
    /// The event is static and would hold on to this list, so OnDestroyed has to take the handler
    /// off again.
    /// </summary>
    protected override void OnCreated() => FriendsManager.E_RefreshFriendsList += Refresh;
    protected override void OnDestroyed() => FriendsManager.E_RefreshFriendsList -= Refresh;
    protected override void OnEnabled() => RefreshCurrentTab();

    void Refresh()
    {
        // A hidden list can skip the news, because OnEnabled reads the friends afresh when it is
        // shown.
        if (Object.IsActive) RefreshCurrentTab();
    }
}
