/*
 * Shows one chat channel at a time, either as a window of lines or as a folded button with a count
 * of unread ones. ChatManager raises an event for new messages: an open window only notes it and
 * rebuilds its lines on the next frame, while a folded one counts them on its badge. The channel
 * is fetched by calling TryGetChannel and then reading chatChannel, which is shared state in
 * ChatManager, so the call has to come right before the read. Open, Fold and Say move between the
 * two looks.
 */
using Corvane.UI;

/// <summary>The small chat of the hub. It is folded to a button, opens with the enter key, and talks to those around or to everybody.</summary>
public sealed class MiniChatDisplay : Component
{
    /// <summary>
    /// Its width is also what Fold passes to MakeRoom, so a change here moves the notifications
    /// too.
    /// </summary>
    static readonly Vector2 size = new(640, 460);

    public static readonly ViewPart Part = new(() => new MiniChatDisplay().Build(), viewName.mainView);

    public Template textModule = TextModule.Template;
    public SceneObject contentParent = new("lines", new Element { Flow = new Column { Gap = 8, Padding = new(4) } });
    public readonly List<TextModule> modules = [];
    public TextField inputField = null!;
    public Label connectedToText = Parts.Text("", Style.Small, Style.Quiet, TypeWeight.SemiBold);
    public float fontSize = Style.Small;
    public ChatChannelType currentChannel = ChatChannelType.ROOM;

    readonly Label news = new() { Spot = Spot.All, TypeSize = Style.Tiny, Color = Style.Ground, Weight = TypeWeight.Bold };
    SceneObject window = null!, opener = null!, badge = null!;
    ScrollView scroll = null!;
    /// <summary>
    /// Set by OnMessages while the window is open and cleared by UpdateDisplay, so ten messages
    /// within one frame cost a single rebuild.
    /// </summary>
    bool hasNewLines;

    /// <summary>A text with a bad word stays in the field, to be written otherwise.</summary>
    public void SendMessage()
    {
        var text = inputField.Text;
        if (string.IsNullOrWhiteSpace(text) || BadWordList.FindsAny(text, "_global", "english")) return;
        // The line is not added here. It shows up once the channel has it and the manager raises
        // its event.
        ChatManager.Instance.SendChatMessage(new ChatMessage(PhotonManager.Client.Nickname, text, ChatMessageType.MESSAGE), currentChannel);
        inputField.Text = "";
    }

    public void ToggleChatChannel()
    {
        // Only ROOM and GLOBAL take turns. A display set to OTHER stays there.
        if (currentChannel == ChatChannelType.OTHER) return;
        ChangeCurrentChannel(currentChannel == ChatChannelType.ROOM ? ChatChannelType.GLOBAL : ChatChannelType.ROOM);
    }

    public void ChangeCurrentChannel(ChatChannelType newChannel)
    {
        currentChannel = newChannel;
        UpdateDisplay();
        NameChannel();
    }

    /// <summary>
    /// Destroys the lines and makes them anew from the channel, then scrolls to the end and marks
    /// all as read. Without a channel the window is left empty.
    /// </summary>
    public void UpdateDisplay()
    {
        hasNewLines = false;
        ChatManager.Instance.TryGetChannel(currentChannel);
        foreach (var module in modules) module.Object.Destroy();
        modules.Clear();
        var channel = ChatManager.Instance.chatChannel;
        // The text is still JSON here and is read by TextModule. The sender's id is dropped, since
        // the line needs only the name.
        foreach (var (_, name, text) in channel?.Messages ?? []) Add(name, text);
        scroll.Progress = Vector2.One;
        channel?.MarkRead();
        badge.IsActive = false;
    }

    internal void Add(string name, string text)
    {
        var line = textModule.Create(contentParent).Get<TextModule>()!;
        line.Initialise(text, name, fontSize);
        modules.Add(line);
    }

    protected override void OnStart()
    {
        NameChannel();
        // Whoever comes back from elsewhere finds the display as it always is.
        GetAbove<ViewElement>()!.OutStarted += () => Fold(true);
        Object.Add(new OnLanguageChanged { changeEvent = new Signal().Bind(NameChannel) });
        ChatManager.E_onGetMessages += OnMessages;
    }

    /// <summary>Many may speak within a frame, and the lines are all made anew.</summary>
    protected override void OnFrame()
    {
        if (hasNewLines) UpdateDisplay();
    }

    /// <summary>
    /// The event is static and would otherwise go on calling, and keep in memory, a display that is
    /// gone.
    /// </summary>
    protected override void OnDestroyed() => ChatManager.E_onGetMessages -= OnMessages;

    /// <summary>
    /// Runs at the start, on a change of channel and on a change of language, because the
    /// translated texts are copied into the labels.
    /// </summary>
    void NameChannel()
    {
        inputField.Hint = CVLocalization.GetTranslation("SaySomething");
        if (currentChannel != ChatChannelType.OTHER)
            connectedToText.Text = CVLocalization.GetTranslation(currentChannel == ChatChannelType.ROOM
                ? "Connected to room chat" : "Connected to global chat");
    }

    /// <summary>Nobody reads a folded window, so its button tells how many lines others have written since.</summary>
    void OnMessages()
    {
        if (window.IsActive)
        {
            hasNewLines = true;
            return;
        }
        ChatManager.Instance.TryGetChannel(currentChannel);
        // Own lines come back through the channel and are left out: five unread lines, two of them
        // the player's, give a 3. At zero the badge is hidden.
        var count = ChatManager.Instance.chatChannel?.Unread.Count(line => line.Sender != PhotonManager.Client.LocalPlayer.UserId) ?? 0;
        (news.Text, badge.IsActive) = ($"{count}", count > 0);
    }

    internal void Open()
    {
        // On the training ground there is nobody to talk to.
        if (!ChatManager.Instance.Exists()) return;
        // The window has to be active before UpdateDisplay marks the lines as read, so that later
        // messages go to the lines and not to the badge.
        Fold(false);
        UpdateDisplay();
        inputField.TakeFocus();
    }

    /// <summary>
    /// Keeps exactly one of window and opener active, and has the other displays of the hub make
    /// way: notifications get 640 while the window is open and 0 when it is folded.
    /// </summary>
    void Fold(bool isFolded)
    {
        (window.IsActive, opener.IsActive) = (!isFolded, isFolded);
        foreach (var gains in App.Scenes.FindAll<VisualNotif>()) gains.MakeRoom(isFolded ? 0 : size.X);
        foreach (var task in App.Scenes.FindAll<QuestProgressHUD>()) task.GiveWay(!isFolded);
    }

    SceneObject Build()
    {
        opener = Parts.Round("chat", Icons.Talk, Spot.TopLeft, new(96, 474), Style.Tap, new KeyTouch { Key = Key.Enter });
        opener.Get<Button>()!.Clicked.Bind(Open);
        badge = new SceneObject("news", new Panel { Spot = Spot.TopRight, Position = new(8, -8), Size = new(38), Corner = 19, Color = Style.Accent,
            TakesTouch = false }) { IsActive = false }.With(new SceneObject("count", news));
        opener.With(badge);

        var field = Parts.Field("", _ => Say());
        inputField = field.GetBelow<TextField>()!;
        (inputField.MaxLength, inputField.TypeSize, field.Get<Element>()!.Size) = (200, Style.Small, new(0, 64));
        // Enter is bound here and on the opener as well. The two do not compete, since one of them
        // is inactive at any time.
        inputField.Object.Add(new KeyTouch { Key = Key.Enter });
        inputField.Left += () => Fold(true);

        var lines = Parts.Scroll(contentParent);
        scroll = lines.Get<ScrollView>()!;
        var ground = Parts.Panel();
        (ground.Spot, ground.Position, ground.Size, ground.Flow) = (Spot.TopLeft, new(32, 420), size, new Column { Padding = new(24, 20), Gap = 14 });
        connectedToText.Share = 1;
        var close = Small(Icons.Close, () => Fold(true));
        close.Add(new KeyTouch { Key = Key.Escape });
        window = new SceneObject("window", ground) { IsActive = false }.With(
            Parts.Row(new SceneObject("channel", connectedToText), Small(Icons.Swap, ToggleChatChannel), close),
            lines, field);
        // The component gets an object of its own beside the window, so folding the window does
        // not deactivate it and messages are still counted.
        return Screens.Display(new UIPanel(), Spot.All, default, default, null, opener, window, new SceneObject("chat", this));
    }

    /// <summary>The window stays open for the answer, and keys go on typing. A line without words closes it.</summary>
    void Say()
    {
        // Has to be read before SendMessage, which empties the field after sending. Read later,
        // each sent line would look blank and close the window.
        var isBlank = string.IsNullOrWhiteSpace(inputField.Text);
        SendMessage();
        if (isBlank) Fold(true);
        else inputField.TakeFocus();
    }

    static SceneObject Small(Icon icon, Action pressed)
    {
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(pressed);
        var sign = Parts.Sign(icon, button);
        sign.Get<Element>()!.Size = new(56);
        sign.Find("icon")!.Get<Element>()!.Size = new(26);
        return sign;
    }
}
