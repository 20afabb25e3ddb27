using Corvane.UI;

/// <summary>
/// The base of the boxes that tell of one occasion. Each is made from its template when it is asked for, waits for its turn and for a view on which it does not
/// disturb, and is gone when it has hidden itself.
/// </summary>
public class Popup : Component
{
    public ViewElement uiElement = null!;
    public Label title = Parts.Text("", Style.Body, weight: TypeWeight.Bold);
    public Label description = new() { TypeSize = Style.Small, Color = Style.Quiet, Wraps = true, FitsHeight = true, Across = Align.Start };

    /// <summary>Without it the popup comes at once, whatever the player does.</summary>
    public bool HasAcceptableViews { get; init; } = true;

    public List<viewName> AcceptableViews { get; init; } = [viewName.riftView, viewName.mainView, viewName.arenaView];

    /// <summary>A card that slides in at the upper right, clear of the hero and beside the combo, with what else it shall hold.</summary>
    public SceneObject Build(Icon icon, Color color, float seconds, params ReadOnlySpan<SceneObject> more)
    {
        var ground = Parts.Panel();
        (ground.Spot, ground.Position, ground.Size, ground.FitsHeight) = (Spot.TopRight, new(-372, 256), new(540, 0), true);
        (ground.Flow, ground.Border, ground.BorderWidth) = (new Column { Padding = new(32, 26), Gap = 24 }, color.WithAlpha(0.7f), 3);
        (title.FitsHeight, title.Wraps) = (true, true);
        var words = Parts.Column(new SceneObject("title", title), new SceneObject("text", description));
        (words.Get<Element>()!.Share, words.Get<Element>()!.Flow) = (1, new Column { Gap = 4 });
        return new SceneObject("Popup", ground, new ViewElement { In = Entrance.From(160, 0) with { Ease = Ease.OutBack }, HidesAfter = seconds },
            new CoversSigns(), this).With(
            Parts.Row(new SceneObject("icon", new ImageBox { Image = icon, Color = color, Size = new(64) }), words)).With(more);
    }

    public virtual void Setup() { }
    public virtual void Setup<T>(T data) { }

    public virtual void Setup(string title, string description, Action? acceptAction, Action? declineAction) =>
        (this.title.Text, this.description.Text) = (title, description);

    /// <summary>Called when it comes into view.</summary>
    public virtual void ShowAppearedEffects() => App.Definitions.Find<SoundData>("screen_open")?.PlaySound();

    protected override void OnCreated()
    {
        uiElement = Get<ViewElement>()!;
        uiElement.InStarted += ShowAppearedEffects;
    }
}
