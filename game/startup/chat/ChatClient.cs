using Corvane.Server.Contract;

namespace Corvane;

/// <summary>One connection to the chat. What others say and do arrives on the main thread. Once it has ended, another client takes its place.</summary>
public sealed class ChatClient
{
    readonly Dictionary<string, ChatChannel> channels = [];
    readonly ServerLink link;

    public ChatClient(string server, string ticket, string gameVersion)
    {
        link = new ServerLink(server + IChatServer.Path, ticket);
        link.Ended += _ => (IsConnected, IsOver) = (false, true);
        link.OnAnswer<string>(nameof(IChatClient.Ready), OnReady);
        link.On(nameof(IChatClient.Replaced), Disconnect);
        link.On<string, string, string, string>(nameof(IChatClient.Published), OnPublished);
        link.On<string, string>(nameof(IChatClient.PrivateReceived), (sender, text) => PrivateMessage.Raise(sender, text));
        link.On<string, int, bool?>(nameof(IChatClient.StatusChanged),
            (user, status, message) => StatusChanged.Raise(user, status == ChatStatus.Online, message));
        link.Open(nameof(IChatServer.Enter), gameVersion);
    }

    public event Action? Connected;

    /// <summary>Something was said on a channel; it is there to be read.</summary>
    public event Action? Published;

    /// <summary>The sender's player id, and the text. What this player sends comes back too.</summary>
    public event Action<string, string>? PrivateMessage;

    /// <summary>A watched player, whether it is online, and what it added.</summary>
    public event Action<string, bool, bool?>? StatusChanged;

    public bool IsConnected { get; private set; }

    /// <summary>It could not connect, or has lost the connection.</summary>
    public bool IsOver { get; private set; }

    public ChatChannel? Find(string channel) => channels.GetValueOrDefault(channel);

    public void Subscribe(params string[] names)
    {
        foreach (var name in names) channels.TryAdd(name, new ChatChannel(name));
        link.Send(nameof(IChatServer.Subscribe), [names]);
    }

    public void Unsubscribe(params string[] names)
    {
        foreach (var name in names) channels.Remove(name);
        link.Send(nameof(IChatServer.Unsubscribe), [names]);
    }

    public void Publish(string channel, string text) => link.Send(nameof(IChatServer.Publish), channel, Checked(text));
    public void SendPrivate(string userId, string text) => link.Send(nameof(IChatServer.SendPrivate), userId, Checked(text));

    /// <summary>Tells everybody who watches this player that it is online.</summary>
    public void AnnounceOnline(bool? message) => link.Send(nameof(IChatServer.SetStatus), ChatStatus.Online, message);

    public void Watch(params string[] userIds) => link.Send(nameof(IChatServer.Watch), [userIds]);

    public void Disconnect()
    {
        (IsConnected, IsOver) = (false, true);
        link.Close();
    }

    static string Checked(string text)
    {
        RealtimeLimits.Text(text, RealtimeLimits.ChatTextLength, "A message");
        return text;
    }

    void OnReady(string userId)
    {
        IsConnected = true;
        Connected.Raise();
    }

    void OnPublished(string channel, string sender, string name, string text)
    {
        if (Find(channel) is not { } known) return;
        known.Add(sender, name, text);
        Published.Raise();
    }
}
