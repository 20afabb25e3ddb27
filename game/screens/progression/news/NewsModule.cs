/*
 * Turns one NewsItem into a card with picture, title, time and text. The labels and the picture
 * box exist as soon as the component does, so NewsPanel can call Setup to fill them first and
 * Build afterwards to place them in the scene. Build also puts the component itself on the card it
 * returns.
 */
using Corvane.Server.Contract;
using Corvane.UI;

/// <summary>One piece of news.</summary>
public sealed class NewsModule : Component
{
    public readonly Label title = new() { TypeSize = Style.Heading, Weight = TypeWeight.Bold, Across = Align.Start, Wraps = true, FitsHeight = true,
        Share = 1 };
    public readonly Label description = new() { TypeSize = Style.Body, Color = Style.Text.WithAlpha(0.85f), Across = Align.Start, Wraps = true,
        FitsHeight = true, LineHeight = 1.15f };
    public readonly Label timeStamp = new() { TypeSize = Style.Small, Weight = TypeWeight.SemiBold, Color = Style.Quiet, FitsWidth = true, Size = new(0, 34) };

    public readonly ImageBox picture = new() { Size = new(190)};

    public SceneObject Build()
    {
        var card = Parts.Card(new SceneObject("news", new Element { FitsHeight = true, Flow = new Row { Gap = 32 } }).With(
            new SceneObject("picture", picture),
            Parts.Column(Parts.Row(new SceneObject("title", title), new SceneObject("time", timeStamp)), new SceneObject("text", description)).Wide()));
        card.Add(this);
        return card;
    }

    /// <summary>The texts of a language may have what the server tells, by its own words. The picture is that of the thing whose id the news names.</summary>
    public void Setup(NewsItem newsItem)
    {
        var published = newsItem.Published.ToLocalTime();
        (title.Text, description.Text, timeStamp.Text) = (Translate(newsItem.Title), Translate(newsItem.Body), $"{published:m} {published:yyyy}");
        // The dimmed news icon stands in when the item names no picture, when no definition has
        // that id, or when the definition has no icon.
        var shown = newsItem.Picture is { } id ? App.Definitions.Find<VisualizableObject>(id)?.icon : null;
        (picture.Image, picture.Color) = shown is null ? (Icons.News, Style.Quiet.WithAlpha(0.5f)) : (shown, Color.White);
    }

    /// <summary>
    /// The server's text doubles as a key: if the texts know it, its translation is shown,
    /// otherwise the text as it came.
    /// </summary>
    static string Translate(string told) => App.Texts.Has(told) ? CVLocalization.GetTranslation(told) : told;
}
