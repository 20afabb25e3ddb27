/*
 * Tests the chat between the player's game, known to the server as "me", and a second client
 * called "friend". The constructor brings the player into a room, lets the friend subscribe to the
 * channel named after that room, and waits until the server has dealt with it. Messages travel
 * over a connection, so the tests run frames with RunUntil until the expected state is there. What
 * reaches the player privately is gathered in heard, and what the friend learns of the player's
 * status in announcements.
 */
namespace Corvane.Tests;

public sealed class ChatTests : RoomTest
{
    readonly ChatClient friend;
    readonly string hub;
    readonly List<(string Sender, ChatMessage Message)> heard = [];
    /// <summary>
    /// The message that came with each change of status: true asks for an answer, false is an
    /// answer and wants none, and null means that nothing was sent along.
    /// </summary>
    readonly List<bool?> announcements = [];

    public ChatTests()
    {
        PhotonManager.USE_PHOTON = true;
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        WorldLayers.Define();
        App.Load(typeof(PhotonManager).Assembly);
        DataStore.Initialise();
        App.Scenes.Add(new SceneObject("managers", new IEnumeratorObject(), new PoolManager(), new UnitManager(), new GameBalancer(), new HeroManager(),
            new PhotonManager()));
        (PhotonManager.Client.Nickname, PhotonManager.Client.Server, PhotonManager.Client.Ticket) = ("Mara", Server.Address, Server.Tickets.Issue("me"));

        friend = new ChatClient(Server.Address, Server.Tickets.Issue("friend"), GameSettingsData.NetworkVersion);
        friend.StatusChanged += (_, _, message) => announcements.Add(message);
        // Must come before the player connects, or the friend could miss the first announcement.
        friend.Watch("me");
        App.RunFrame(0.01f);
        PhotonManager.Instance.AttemptToJoinToRoom();
        // The manager may not exist for the first frames, hence OrNone.
        RunUntil(() => Chat.OrNone()?.chatClient is { IsConnected: true });
        // The name is known once the room is joined, and the friend needs it to subscribe to the
        // same channel.
        hub = PhotonManager.Client.Room!.Name;
        friend.Subscribe("GLOBAL", hub);
        AwaitSubscription();
        ChatManager.E_OnPrivateMessage += Hear;
    }

    static ChatManager Chat => ChatManager.Instance;

    public override void Dispose()
    {
        // The event is static and would otherwise go on calling into this finished test.
        ChatManager.E_OnPrivateMessage -= Hear;
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
        friend.Disconnect();
        App.Quit();
        base.Dispose();
    }

    /// <summary>The server does what one player asks in order, so the echo says that the friend listens by now.</summary>
    void AwaitSubscription()
    {
        var isBack = false;
        void Listen(string sender, string text) => isBack = true;
        friend.PrivateMessage += Listen;
        // The friend writes to itself over the connection that has just subscribed, so this
        // message is handled after the subscription.
        friend.SendPrivate("friend", "here");
        RunUntil(() => isBack);
        friend.PrivateMessage -= Listen;
    }

    void Hear(string sender, ChatMessage message) => heard.Add((sender, message));

    [Fact]
    public void The_latest_thirty_lines_of_a_room_are_read_by_all_who_are_there()
    {
        // Nobody says more than ten at once.
        for (var ten = 0; ten < 4; ten++)
        {
            var speaker = new ChatClient(Server.Address, Server.Tickets.Issue($"speaker {ten}"), GameSettingsData.NetworkVersion);
            speaker.Subscribe(hub);
            for (var i = 0; i < 10; i++) speaker.Publish(hub, new ChatMessage("Mara", $"line {ten}{i}", ChatMessageType.MESSAGE).ToJson());
            // Waits for the tenth line before the next speaker connects; lines of two connections
            // could otherwise arrive mixed.
            RunUntil(() => friend.Find(hub)!.Messages is [.., { Text: var last }] && last.Contains($"line {ten}9"));
            speaker.Disconnect();
        }
        var lines = friend.Find(hub)!.Messages;
        Assert.Equal((30, "speaker 1", """{"n":"Mara","m":"line 10","t":1}"""), (lines.Count, lines[0].Sender, lines[0].Text));
        Chat.TryGetChannel(ChatChannelType.ROOM);
        // The player's own view of the channel must hold the same number as the friend's.
        RunUntil(() => Chat.chatChannel!.Messages.Count == 30);
    }

    [Fact]
    public void What_is_said_without_a_connection_is_heard_after_the_next()
    {
        // Nothing connects the chat again by hand: sending has to keep both lines, restore the
        // connection and deliver them in order.
        Chat.chatClient!.Disconnect();
        foreach (var word in (string[])["one", "two"]) Chat.SendChatMessage(new ChatMessage("Mara", word, ChatMessageType.MESSAGE), ChatChannelType.ROOM);
        RunUntil(() => friend.Find(hub)!.Messages.Count == 2);
        Assert.Contains("two", friend.Find(hub)!.Messages[1].Text);
    }

    [Fact]
    public void An_open_window_is_written_anew_once_a_frame_however_many_speak()
    {
        var made = 0;
        var window = App.Scenes.FindAll<MiniChatDisplay>().Single();
        // The template counts how many lines the window builds, and must be in place before the
        // window opens.
        window.textModule = new Template("counted line", () =>
        {
            made++;
            return TextModule.Template.Build();
        });
        window.Open();
        friend.Publish(hub, new ChatMessage("", "first", ChatMessageType.MESSAGE).ToJson());
        RunUntil(() => window.modules.Count == 1);
        var seen = 0;
        ChatManager.E_onGetMessages += Count;
        for (var i = 0; i < 8; i++) friend.Publish(hub, new ChatMessage("", "more", ChatMessageType.MESSAGE).ToJson());
        // Real time passes without a frame, so that the messages can pile up and be handled
        // together.
        Thread.Sleep(500);
        made = 0;
        var frames = 0;
        for (; seen < 8; frames++) App.RunFrame(0.01f);
        ChatManager.E_onGetMessages -= Count;
        // The window then holds nine lines, the first and eight more. One full rewrite builds 9,
        // and one in every frame at most 9 * frames; when all eight are handled in a single frame,
        // exactly 9 are allowed.
        Assert.InRange(made, 9, 9 * frames);

        void Count() => seen++;
    }

    [Fact]
    public void Nobody_speaks_in_anothers_name_or_fills_the_window()
    {
        var line = new TextModule();
        App.Scenes.Add(new SceneObject("line", line.messageLabel, line));
        // The message claims to be from "The Boss", but the name shown has to be the sender passed
        // beside it.
        line.Initialise(new ChatMessage("The Boss", "a\nb" + new string('x', 1900), ChatMessageType.MESSAGE).ToJson(), "Mara", 20);
        Assert.StartsWith("<color=#00FFF8>Mara: </color>", line.messageLabel.Text);
        // The text has 1903 characters and must be cut to 200, with the line break taken out so
        // that it cannot fill more lines.
        Assert.Equal((200, false), (line.messageLabel.Text.Split("</color>")[1].Length, line.messageLabel.Text.Contains('\n')));
    }

    [Fact]
    public void What_is_no_message_and_what_the_player_sent_itself_is_not_heard()
    {
        Chat.SendPrivateMessageEvent("friend", new ChatMessage("Mara", "me", ChatMessageType.PVP_INVITE).ToJson());
        // One text that is no JSON and one without a name come before the valid message. The
        // friend's messages arrive in order, so both have been passed over by the time the valid
        // one is heard.
        friend.SendPrivate("me", "nonsense");
        friend.SendPrivate("me", """{"n":null,"m":"x","t":4}""");
        friend.SendPrivate("me", """{"n":"Friend","m":"friend","t":7}""");
        RunUntil(() => heard.Count > 0);
        Assert.Equal([("friend", new ChatMessage("Friend", "friend", ChatMessageType.PVP_READY))], heard);
    }

    [Fact]
    public void Who_comes_online_is_answered_once()
    {
        // The first announcement is the player's own, from connecting in the constructor.
        RunUntil(() => announcements.Count == 1);
        var isWatching = false;
        friend.PrivateMessage += (_, _) => isWatching = true;
        Chat.chatClient!.Watch("friend");
        // Sent over the same connection after Watch, so once it arrives the server knows that the
        // player watches the friend.
        Chat.SendPrivateMessageEvent("friend", "watching");
        RunUntil(() => isWatching);
        // This asks for an answer, and the game gives it with false. The next one does not ask, so
        // the third entry must be the null of SetOnlineStatus and not another answer.
        friend.AnnounceOnline(true);
        RunUntil(() => announcements.Count == 2);
        friend.AnnounceOnline(false);
        Chat.SetOnlineStatus();
        RunUntil(() => announcements.Count == 3);
        Assert.Equal([true, false, null], announcements);
    }

    /// <summary>Who was a friend is still watched until the next connection.</summary>
    [Fact]
    public void Only_friends_are_said_to_have_come_online()
    {
        var notice = MasterCanvas.Instance.Object.GetBelow<SocialNotification>(withInactive: true)!;
        var told = 0;
        ChatManager.E_OnStatusUpdated += Count;
        FriendsManager.friendList = [];
        // The friend is online but not in the list, so the status arrives and the notice has to
        // stay empty.
        Watch();
        Assert.Equal("", notice.text.Text);
        FriendsManager.friendList = [new("friend", "Juniper", ["confirmed"])];
        Watch();
        Assert.Equal("Juniper Online", notice.text.Text);
        FriendsManager.friendList = [];
        ChatManager.E_OnStatusUpdated -= Count;

        void Watch()
        {
            var before = told;
            // Watching again makes the server report the friend's status anew. Waiting for the
            // count to rise ensures that the notice has had its chance before it is read.
            Chat.chatClient!.Watch("friend");
            RunUntil(() => told > before);
        }

        void Count(string user, bool isOnline) => told++;
    }

    [Fact]
    public void After_a_move_to_another_room_one_talks_to_those_who_are_there()
    {
        PhotonManager.TransitionToSoloRoom();
        RunUntil(() => PhotonManager.Client.Room is { MaxPlayers: 1 });
        Chat.SendChatMessage(new ChatMessage("Mara", "hello", ChatMessageType.MESSAGE), ChatChannelType.ROOM);
        Chat.TryGetChannel(ChatChannelType.ROOM);
        // The player's line has been through the server when it shows up here, so an empty old
        // channel means that it went elsewhere and is not merely late.
        RunUntil(() => Chat.chatChannel!.Messages.Count == 1);
        Assert.Empty(friend.Find(hub)!.Messages);
    }

    /// <summary>A duel is fought in a room of its own.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_not_read_yet_comes_along_into_the_next_room_or_connection(bool changesRoom)
    {
        var window = App.Scenes.FindAll<MiniChatDisplay>().Single();
        friend.Publish(hub, new ChatMessage("", "read", ChatMessageType.MESSAGE).ToJson());
        RunUntil(() => Said() == "read");
        // Marks what is there as read. The line published after this is the one that has to come
        // along.
        window.UpdateDisplay();
        friend.Publish(hub, new ChatMessage("", "missed", ChatMessageType.MESSAGE).ToJson());
        RunUntil(() => Said() == "read missed");
        if (changesRoom) PhotonManager.TransitionToSoloRoom();
        else
        {
            Chat.chatClient!.Disconnect();
            Chat.ConnectChat();
        }
        // The line already read must be gone and the unread one kept, and the badge below must
        // count it as 1.
        RunUntil(() => Said() == "missed");
        Assert.Equal("1", window.Object.Parent!.Find("news")!.GetBelow<Label>()!.Text);

        static string Said()
        {
            // Chosen again at each call, since the channel can be another one after the move or
            // the new connection.
            Chat.TryGetChannel(ChatChannelType.ROOM);
            return string.Join(' ', (Chat.chatChannel?.Messages ?? []).Select(line => ChatMessage.TryRead(line.Text, out var message) ? message.message : ""));
        }
    }

    /// <summary>One says more than a line, and each letter of the next would be a key of the game.</summary>
    [Fact]
    public void The_cursor_stays_until_an_empty_line_ends_the_talk()
    {
        var window = App.Scenes.FindAll<MiniChatDisplay>().Single();
        window.Open();
        foreach (var line in (string[])["hello", "so what"])
        {
            App.Touches.Keys.Type(line);
            App.Touches.Keys.Press(Key.Enter);
            // Sending empties the field but keeps the focus, so the letters of the next line go
            // into the chat and not to the game.
            Assert.Equal(("", true), (window.inputField.Text, window.inputField.HasFocus));
        }
        RunUntil(() => friend.Find(hub)!.Messages.Count == 2);
        // Enter on an empty field sends nothing, and instead gives up the focus and hides the
        // field.
        App.Touches.Keys.Press(Key.Enter);
        Assert.Equal((false, false), (window.inputField.HasFocus, window.inputField.IsShown));
    }
}
