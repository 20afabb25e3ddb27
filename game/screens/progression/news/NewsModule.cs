using System.Globalization;
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>One piece of news.</summary>
public sealed class NewsModule : Component
{
    public readonly Label title = new() { TypeSize = 38, Weight = TypeWeight.Bold, Across = Align.Start, Wraps = true, FitsHeight = true, Share = 1 };
    public readonly Label description = new() { TypeSize = Style.Body, Color = Style.Text.WithAlpha(0.85f), Across = Align.Start, Wraps = true, FitsHeight = true, LineHeight = 1.15f };
    public readonly Label timeStamp = new() { TypeSize = Style.Small, Weight = TypeWeight.SemiBold, Color = Style.Quiet, FitsWidth = true, Size = new(0, 34) };

    public SceneObject Build()
    {
        var card = Parts.Card(Parts.Row(new SceneObject("title", title), new SceneObject("time", timeStamp)), new SceneObject("text", description));
        card.Add(this);
        return card;
    }

    /// <summary>The time is told as this device tells times.</summary>
    public void Setup(NewsItem newsItem) =>
        (title.Text, description.Text, timeStamp.Text) = (newsItem.Title, newsItem.Body, newsItem.Published.ToLocalTime().ToString("g", CultureInfo.CurrentCulture));
}
