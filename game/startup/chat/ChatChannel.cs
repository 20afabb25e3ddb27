namespace Corvane;

/// <summary>A channel that this player listens to, with the latest of what was said there.</summary>
public sealed class ChatChannel(string name)
{
    const int MostMessages = 30;

    readonly List<(string Sender, string Name, string Text)> messages = [];

    /// <summary>How many there have been since the player has looked, also those that are forgotten by now.</summary>
    int unread;

    public string Name => name;

    /// <summary>The oldest first, with the player ids and names of who said it.</summary>
    public IReadOnlyList<(string Sender, string Name, string Text)> Messages => messages;

    public IEnumerable<(string Sender, string Name, string Text)> Unread => messages.TakeLast(unread);

    public void MarkRead() => unread = 0;

    internal void Add(string sender, string name, string text)
    {
        unread++;
        if (messages.Count == MostMessages) messages.RemoveAt(0);
        messages.Add((sender, name, text));
    }
}
