namespace Corvane.UI;

/// <summary>
/// The frames in which views stand. Each takes the panel that brings it to life and what lies in it, and comes with the way in and out, the title and the way
/// back.
/// The title is the text of the view's own name. A screen is a panel that builds itself into such a frame and fills itself when it opens:
/// <code>
/// sealed class NewsPanel : UIPanel
/// {
///     static readonly ViewPart Part = new(() => new NewsPanel().Build(), viewName.newsView);
///
///     readonly SceneObject list = Parts.Column();
///
///     SceneObject Build() => Screens.Full(viewName.newsView, this, Parts.Scroll(list));
///
///     protected override void OnPanelOpen()
///     {
///         base.OnPanelOpen();
///         list.Fill(PlayfabManager.Instance.newsResult ?? [], news => Parts.Card(new SceneObject("title", Parts.Text(news.Title))));
///     }
/// }
/// </code>
/// </summary>
public static class Screens
{
    /// <summary>A screen that covers the world.</summary>
    public static SceneObject Full(viewName view, UIPanel panel, params ReadOnlySpan<SceneObject> body)
    {
        panel.disableMainCamera = true;
        var ground = new Panel { Spot = Spot.All, Order = 1, Color = Color.Lerp(Style.Ground, Style.Line, 0.55f), LowerColor = Style.Ground,
            Flow = new Column { Padding = new Edges(64, 36), Gap = 28 } };
        return new SceneObject(view.ToString(), ground, new ViewElement { In = Entrance.Fade with { Seconds = 0.2f } }, panel).With(
            Parts.Row(Parts.BackArrow(), Parts.Words(view.ToString(), Style.Title, weight: TypeWeight.Bold)),
            new SceneObject("line", new Panel { Size = new Vector2(0, 3), Color = Style.Accent.WithAlpha(0.35f) }),
            new SceneObject("body", new Element { Share = 1, Flow = new Column { Gap = 24 } }).With(body));
    }

    /// <summary>A box in the middle, over whatever is there.</summary>
    public static SceneObject Box(UIPanel panel, float width, params ReadOnlySpan<SceneObject> body)
    {
        var box = Parts.Cover();
        (box.Size, box.FitsHeight, box.Flow) = (new Vector2(width, 0), true, new Column { Padding = new Edges(48, 40), Gap = 28 });
        var (view, veil) = (new ViewElement { In = Entrance.Grow with { Seconds = 0.2f } }, new Panel { Spot = Spot.All, Size = new Vector2(1200) });
        // The words of another screen would be read beside its own.
        view.InStarted += () => veil.Color = Style.Ground.WithAlpha(App.Cameras.IsOn ? 0.6f : 0.88f);
        return new SceneObject(panel.GetType().Name, new Element { Spot = Spot.All, Order = 2, TakesTouch = true }, view, panel).With(
            new SceneObject("veil", veil), new SceneObject("box", box).With(body));
    }

    /// <summary>A part of the display over the world. It lets touches through where nothing lies on it.</summary>
    public static SceneObject Display(UIPanel panel, Spot spot, Vector2 position, Vector2 size, Flow? flow = null, params ReadOnlySpan<SceneObject> body) =>
        new SceneObject(panel.GetType().Name, new Element { Spot = spot, Position = position, Size = size, Flow = flow },
            new ViewElement { In = Entrance.Fade with { Seconds = 0.15f } }, panel).With(body);
}
