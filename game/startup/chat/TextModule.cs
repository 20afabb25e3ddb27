using Corvane.UI;

/// <summary>One line of the chat. What players wrote is shown as they wrote it.</summary>
public sealed class TextModule : Component
{
    /// <summary>No honest game sends more of either.</summary>
    const int LongestName = 14, LongestText = 200;

    const string NameColor = "<color=#00FFF8>", ItemColor = "<color=#FF8400>", End = "</color>";

    public static readonly Template Template = new("Chat Line", () =>
    {
        var line = new TextModule();
        return new SceneObject("line", new Element { FitsHeight = true, Flow = new Column() }, line).With(new SceneObject("message", line.messageLabel));
    });

    public Label messageLabel = new() { Color = Style.Text, Across = Align.Start, Wraps = true, FitsHeight = true };
    public Label senderLabel = new();

    /// <summary>The sender is named by the server. What the message says of it may be anything.</summary>
    public void Initialise(string message, string sender, float fontSize)
    {
        messageLabel.TypeSize = senderLabel.TypeSize = fontSize;
        if (!ChatMessage.TryRead(message, out var read))
        {
            Log.Warning($"{sender} sent a chat line that cannot be read");
            return;
        }
        var name = NameColor + Clean(sender, LongestName);
        messageLabel.Text = read.messageType == ChatMessageType.LEGENDARY_EVENT
            ? $"{name} {End}{Discovery(read.message)}" : $"{name}: {End}{Clean(read.message, LongestText)}";
    }

    static string Clean(string text, int longest) => TextTags.Literal(string.Concat(text.Take(longest).Select(c => char.IsControl(c) ? ' ' : c)));

    static string Discovery(string itemId) => DataStore.GetItemDataById(itemId) is { } item
        ? Texts.Fill(CVLocalization.GetTranslation("DiscoveredLegendary"), ("ITEM", $"{ItemColor}{CVLocalization.GetTranslation(item.displayName)}{End}"))
        : CVLocalization.GetTranslation("DiscoveredSomething");
}
