/// <summary>Who else is in the room, told apart by their accounts: two players may look and be called alike.</summary>
public sealed class RoomPlayersDisplay : TabContent
{
    public readonly SceneObject contentParent = PlayerCards.Parent();
    public readonly List<PlayerProfileModule> modulelist = [];

    readonly Label hint = PlayerCards.Hint();

    /// <summary>How many were in the room when the list was made.</summary>
    int known;

    static int Present => PhotonManager.Instance.OrNone()?.photonPlayerList.Count ?? 0;

    public SceneObject Build() => PlayerCards.Build(this, contentParent, hint);

    public void GenerateList()
    {
        known = Present;
        PlayerCards.Show(contentParent, modulelist,
            (PhotonManager.Instance.OrNone()?.photonPlayerList ?? []).Where(player => player.photonPlayer is { IsLocal: false }),
            (card, player) => card.Setup(player.photonPlayer!),
            hint, "NobodyHere");
    }

    protected override void OnCreated() => FriendsManager.E_RefreshFriendsList += Refresh;
    protected override void OnDestroyed() => FriendsManager.E_RefreshFriendsList -= Refresh;
    protected override void OnEnabled() => GenerateList();

    protected override void OnFrame()
    {
        if (Present != known) GenerateList();
    }

    void Refresh()
    {
        if (Object.IsActive) GenerateList();
    }
}
