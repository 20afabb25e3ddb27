/*
 * Builds and runs one card for another player, who comes either from the room or from the friends
 * list. Build comes first, then one of the Setup overloads fills in name, level and buttons, and
 * OnStart dresses the hero from what Setup stored. The buttons depend on the friend state and the
 * tags in friendInfo, the light also on whether the player is in the room. Status and invitation
 * events recompute both while the card lives. The button handlers pass the work on to
 * FriendsManager and PvPManager.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>
/// The card of another player: its hero, its name, and what one can do about it. Who is online stands in the light and waves, the others stand in the dark.
/// Names are shown as their players wrote them.
/// </summary>
public sealed class PlayerProfileModule : Component
{
    public const float Height = 620;
    const float PictureHeight = 400, SecondsBetweenWaves = 6;

    static readonly Color dark = new(0.3f, 0.34f, 0.56f), dim = new(0.5f, 0.54f, 0.7f);

    /// <summary>What was asked last, and about whom. It outlives the card, which is made anew with every list.</summary>
    static (SmallConfirmationPopup? Popup, string About) question;

    public readonly Label playerNameLabel = new() { IsPlain = true, TypeSize = Style.Small, Weight = TypeWeight.Bold, FitsWidth = true, Size = new(0, 44) };
    public readonly Label playerLevelLabel = new() { Spot = Spot.All, TypeSize = Style.Small, Weight = TypeWeight.Bold };
    public readonly Panel levelBacking = new() { Spot = Spot.TopLeft, Position = new(0, 8), Size = new(54, 40), Corner = 20, BorderWidth = 2 };
    public readonly Panel onlineImage = new() { Size = new(20), Corner = 10 };
    public readonly CVButton addButton, removeButton, acceptButton, declineButton, cancelButton, challengePVPButton, acceptPVPInviteButton;
    public Color onlineColor = Style.Good, offlineColor = Style.Line;

    /// <summary>The player of the room that is shown, if the card stands for one.</summary>
    public RealtimePlayer? photonPlayer;

    public string playerName = "";
    /// <summary>
    /// Null for somebody in the room who is on none of the friend lists; the handlers that need it
    /// then do nothing.
    /// </summary>
    public Friend? friendInfo;

    readonly Panel ground = new() { Corner = Style.WideCorner, BorderWidth = 3, Flow = new Column { Gap = 14, Padding = new(18, 12, 18, 18) } };
    readonly SceneObject away = Parts.Words("FriendAway", Style.Small, Style.Quiet).Wide();
    readonly CharacterUI hero = HeroRig.MenuModel.Build().Get<CharacterUI>()!;
    readonly ModelBox stage = new() { Spot = Spot.All, View = new View { FieldOfView = 24 }.Towards(new(0, 2.6f, 0), 15.5f, 180, 6) };

    public PlayerProfileModule()
    {
        // The hero stands for somebody else and gets its clothes in OnStart, so it must not take
        // up the local player.
        hero.SetLocalPlayerOnStart = false;
        away.Get<Label>()!.Across = Align.Middle;
        addButton = Choice("AddFriend", AddFriend, isMain: true);
        acceptButton = Choice("Accept", AcceptFriend, isMain: true);
        declineButton = Choice("Decline", RemoveFriend);
        cancelButton = Choice("WithdrawRequest", RemoveFriend);
        challengePVPButton = Choice("ChallengeFriend", SendPVPInvite, isMain: true);
        acceptPVPInviteButton = Choice("AcceptChallenge", AcceptPVPInvite, isMain: true);
        // Stays usable after a click, because RemoveFriend only asks, and the player may answer
        // no.
        removeButton = new CVButton { disableAfterClick = false };
        removeButton.Clicked.Bind(RemoveFriend);
    }

    /// <summary>
    /// Without friendInfo the comparison with true gives false, so a stranger in the room does not
    /// count as online.
    /// </summary>
    public bool IsOnline => friendInfo?.Tags.Contains(FriendsManager.OnlineTag) == true;
    public bool IsFriend => FriendsManager.StateOf(friendInfo) == FriendState.CONFIRMED;

    /// <summary>The shown player's figure in this room, whatever list the card is on.</summary>
    PhotonPlayerManager? InRoom =>
        PhotonManager.Instance.OrNone()?.photonPlayerList.Find(other => other.photonPlayer?.UserId == (photonPlayer?.UserId ?? friendInfo?.FriendPlayFabId));

    public SceneObject Build()
    {
        var remove = Parts.Sign(Icons.Close, removeButton);
        (remove.Get<Element>()!.Spot, remove.Get<Element>()!.Position, remove.Get<Element>()!.Size) = (Spot.TopRight, new(-4, 4), new(52));
        remove.Find("icon")!.Get<Element>()!.Size = new(22);
        return new SceneObject("player", ground, this).With(
            new SceneObject("picture", new Element { Size = new(0, PictureHeight) })
                .With(new SceneObject("stage", stage).With(hero.Object.At(default, 16)),
                    new SceneObject("level", levelBacking).With(new SceneObject("number", playerLevelLabel)), remove),
            new SceneObject("who", new Element { Size = new(0, 48), Flow = new Row { Gap = 12, Along = Align.Middle } }).With(
                new SceneObject("online", onlineImage),
                new SceneObject("name", playerNameLabel)),
            new SceneObject("choices", new Element { Share = 1, Flow = new Row { Gap = 12 } }).With(
                addButton.Object, acceptButton.Object, declineButton.Object, cancelButton.Object, acceptPVPInviteButton.Object, challengePVPButton.Object,
                away));
    }

    /// <summary>Shows a player of the room.</summary>
    public PlayerProfileModule Setup(RealtimePlayer photonPlayer)
    {
        // Stored before anything else, since InRoom looks for this player first and AddFriend
        // needs it.
        this.photonPlayer = photonPlayer;
        Name(photonPlayer.Nickname);
        // The overload for friends also replaces the nickname with the name from the list and sets
        // the buttons and the light.
        if (FriendsManager.GetFriendByID(photonPlayer.UserId) is { } friend) Setup(friend);
        else
        {
            SetButtonState(FriendState.NONE);
            UpdateOnlineIndicator();
        }
        // Has to follow the Setup above, which hides the level. A property that is missing or not
        // an int gives null, and the badge stays hidden.
        ShowLevel(photonPlayer.Properties.GetValueOrDefault(PhotonPlayerManager.LevelKey) as int?,
            photonPlayer.Properties.GetValueOrDefault(PhotonPlayerManager.PremiumKey) is true);
        return this;
    }

    /// <summary>Shows somebody on the list of friends and requests.</summary>
    public PlayerProfileModule Setup(Friend friendInfo)
    {
        this.friendInfo = friendInfo;
        // A friend without a display name is shown by account id, so the card is never nameless.
        Name(friendInfo.TitleDisplayName ?? friendInfo.FriendPlayFabId);
        ShowLevel(null, isPremium: false);
        SetButtonState(FriendsManager.StateOf(friendInfo));
        UpdateOnlineIndicator();
        return this;
    }

    /// <summary>
    /// Shows the answers that fit the state: add for NONE, remove for CONFIRMED, accept and decline
    /// for REQUESTER, withdraw for REQUESTEE. The fighting buttons depend on tags as well and are
    /// left to UpdatePVPState.
    /// </summary>
    public void SetButtonState(FriendState state)
    {
        addButton.Object.IsActive = state == FriendState.NONE;
        removeButton.Object.IsActive = state == FriendState.CONFIRMED;
        acceptButton.Object.IsActive = declineButton.Object.IsActive = state == FriendState.REQUESTER;
        cancelButton.Object.IsActive = state == FriendState.REQUESTEE;
        UpdatePVPState();
    }

    /// <summary>Those whom one can fight show it at a glance.</summary>
    public void UpdatePVPState()
    {
        // For a friend exactly one of the three below is shown: accept if invited, even when the
        // friend is offline, otherwise challenge if online, otherwise the words that the friend is
        // away. For others all three are hidden.
        var hasInvited = IsFriend && friendInfo!.Tags.Contains(PvPManager.RequesterTag);
        acceptPVPInviteButton.Object.IsActive = hasInvited;
        challengePVPButton.Object.IsActive = IsFriend && IsOnline && !hasInvited;
        away.IsActive = IsFriend && !IsOnline && !hasInvited;
    }

    public void UpdateOnlineIndicator()
    {
        // Asks for friendship too, so an online tag on a mere request does not light the card.
        var isOnline = IsOnline && IsFriend;
        onlineImage.Color = isOnline ? onlineColor : offlineColor;
        // Being in the same room is enough for the light, but the accent border below is kept for
        // online friends.
        var isHere = isOnline || InRoom is not null;
        stage.Color = isHere ? Color.White : IsFriend ? dark : dim;
        (ground.Color, ground.LowerColor) = (Color.Lerp(Style.Ground, isHere ? Style.Rare : Style.Line, 0.3f), Style.Ground);
        ground.Border = isOnline ? Style.Accent.WithAlpha(0.6f) : Style.Line;
        UpdatePVPState();
    }

    public void AddFriend()
    {
        // Cards made from the friends list have no photonPlayer, so nothing happens there.
        if (photonPlayer is not { } player) return;
        // Running Setup again looks the player up anew, so the buttons follow the state after the
        // request.
        FriendsManager.AddFriend(player.UserId, player.Nickname, () =>
        {
            // The new list may have replaced this card.
            if (!IsGone) Setup(player);
        });
    }

    /// <summary>Ends a friendship, denies a request or withdraws one, once the player has said that it means it.</summary>
    public void RemoveFriend()
    {
        // A second click about the same friend is ignored while its question is open. A click
        // about another friend gets past this line, and the older question is given up before the
        // new one appears.
        if (friendInfo is not { } friend || question.Popup.Exists() && question.About == friend.FriendPlayFabId) return;
        question.Popup.OrNone()?.GiveUp();
        // The answer uses the friend captured here, so it acts on the person named in the question
        // even if the card has since been replaced.
        var popup = ViewManager.instance.ShowSmallConfirmationPopup(CVLocalization.GetTranslation("Remove Friend"),
            $"{CVLocalization.GetTranslation("Are you sure you want to remove")} {TextTags.Literal(friend.TitleDisplayName ?? friend.FriendPlayFabId)}",
            () => FriendsManager.RemoveFriend(friend.FriendPlayFabId));
        popup?.NameAnswers("RemoveFriend", "Back");
        question = (popup, friend.FriendPlayFabId);
    }

    public void AcceptFriend()
    {
        if (friendInfo is not null) FriendsManager.AcceptFriendRequest(friendInfo.FriendPlayFabId);
    }

    public void SendPVPInvite()
    {
        if (friendInfo is not null) PvPManager.SendPVPInviteEvent(friendInfo.FriendPlayFabId);
    }

    public void AcceptPVPInvite()
    {
        if (friendInfo is not null) PvPManager.SendPVPAcceptEvent(friendInfo.FriendPlayFabId);
    }

    protected override void OnCreated()
    {
        // These events are static and would keep replaced cards alive, so OnDestroyed must undo
        // both subscriptions.
        ChatManager.E_OnStatusUpdated += OnStatusUpdated;
        FriendsManager.E_PVP_INVITE_STATUS += UpdatePVPState;
    }

    protected override void OnDestroyed()
    {
        ChatManager.E_OnStatusUpdated -= OnStatusUpdated;
        FriendsManager.E_PVP_INVITE_STATUS -= UpdatePVPState;
    }

    /// <summary>Who is in the room is seen as it is, a friend elsewhere as it was when the list was read.</summary>
    protected override void OnStart()
    {
        // Clears every slot first, so that nothing of the model's own outfit shows where the
        // player wears nothing.
        foreach (var slot in HeroRig.Slots) hero.TrySetPart(slot, null);
        // A missing list counts as empty, and ids that are unknown or cannot be worn are skipped.
        foreach (var id in friendInfo?.Worn ?? [])
            if (DataStore.GetItemDataById(id) is EquippableItemData worn) hero.TrySetPart(worn.type, worn);
        // Comes last, so that the state in the room wins over the clothes from the list.
        if (InRoom is { } inRoom) hero.SetNetworkState(inRoom);
        StartRoutine(Wave());
    }

    static CVButton Choice(string term, Action pressed, bool isMain = false)
    {
        var choice = Parts.Button(term, pressed, isMain, isRepeated: true).Wide();
        choice.Get<Element>()!.Size = new(0, 72);
        return choice.Get<CVButton>()!;
    }

    void Name(string name) => (playerName, playerNameLabel.Text) = (name, name);

    /// <summary>
    /// A null level hides the badge and leaves its text empty.
    /// </summary>
    void ShowLevel(int? level, bool isPremium)
    {
        levelBacking.Object.IsActive = level is not null;
        playerLevelLabel.Text = $"{level}";
        (levelBacking.Color, levelBacking.Border) = isPremium
            ? (Color.Lerp(Style.Legendary, Style.Ground, 0.55f), Style.Legendary) : (Style.Ground, Style.Quiet);
    }

    /// <summary>
    /// Neither argument is read: each card works its light out again from its own friendInfo and
    /// the room.
    /// </summary>
    void OnStatusUpdated(string user, bool online) => UpdateOnlineIndicator();

    IEnumerator<Wait> Wave()
    {
        while (true)
        {
            // The random part, drawn anew each round, keeps the cards out of step. With the fixed
            // 6 seconds below, waves come 6 to 12 seconds apart.
            yield return Wait.RealSeconds(App.Chance.Between(0, SecondsBetweenWaves));
            // Checked in each round, so a card set up again starts or stops waving without a new
            // routine.
            if (IsOnline) hero.Play(EmoteMoves.Wave);
            yield return Wait.RealSeconds(SecondsBetweenWaves);
        }
    }
}
