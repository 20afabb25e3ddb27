using Corvane.UI;

/// <summary>
/// Announces the area that the hero comes to: its name slides down out of a line of light. Those around the base stand before the hero leaves it, and are
/// announced then.
/// </summary>
public sealed class LocationNotification : UIPanel
{
    const float Height = 110, SlideTime = 1, SecondsShown = 2, FadeTime = 0.25f;

    static readonly ViewPart Part = new(() => new LocationNotification().Build(), Corvane.viewName.mainView);

    public readonly Label messageLabel = new() { Spot = Spot.TopEdge, Position = new(0, -Height), Size = new(0, Height), TypeSize = Style.Title,
        Weight = TypeWeight.Bold,
        Outline = Style.Ground.WithAlpha(0.6f), OutlineWidth = 6 };

    readonly Element window = new() { Spot = Spot.All, Opacity = 0, ClipsChildren = true };
    readonly List<Outskirt> ahead = [];
    AreaManager? areas;

    SceneObject Build() => Screens.Display(this, Spot.Top, new(0, 232), new(1000, Height), null, new SceneObject("window", window).With(
        new SceneObject("name", messageLabel),
        new SceneObject("light", new Panel { Spot = Spot.Top, Size = new(520, 5), Corner = 2, Color = Style.Accent, TakesTouch = false })));

    public void UpdateDisplay(AreaData areaData)
    {
        ResetNotification();
        messageLabel.Text = CVLocalization.GetTranslation(areaData.displayName);
        window.Opacity = 1;
        window.FadeTo(0, FadeTime).Delay(SecondsShown - FadeTime);
        messageLabel.MoveTo(default, SlideTime).Ease(Ease.OutCubic);
        this.PerformActionAfterDelay(ResetNotification, SecondsShown);
    }

    public void ResetNotification()
    {
        window.StopTweens();
        messageLabel.StopTweens();
        (window.Opacity, messageLabel.Position, messageLabel.Text) = (0, new Vector2(0, -Height), "");
    }

    protected override void OnStart()
    {
        base.OnStart();
        AreaManager.E_OnPlayerLocationChanged += OnPlayerLocationChanged;
    }

    protected override void OnDestroyed()
    {
        AreaManager.E_OnPlayerLocationChanged -= OnPlayerLocationChanged;
        Listen(null);
    }

    /// <summary>The areas come and go with their scene, the display stays.</summary>
    protected override void OnFrame()
    {
        var current = AreaManager.Instance.OrNone();
        if (current != areas) Listen(current);
    }

    void Listen(AreaManager? current)
    {
        if (areas is not null) areas.E_AreaLoaded -= OnAreaLoaded;
        areas = current;
        if (areas is not null) areas.E_AreaLoaded += OnAreaLoaded;
    }

    void OnAreaLoaded(AreaData area)
    {
        if (AreaManager.CurrentLocation == AreaManager.PlayerLocation.Base && Outskirts.All.FirstOrDefault(outskirt => outskirt.Area == area) is { } outskirt)
            ahead.Add(outskirt);
        else UpdateDisplay(area);
    }

    /// <summary>
    /// Several may stand by now. The hero goes to the nearest, unless it rides out to sea: an area stands for a while after it was out of sight.
    /// </summary>
    void OnPlayerLocationChanged(AreaManager.PlayerLocation location)
    {
        if (location == AreaManager.PlayerLocation.Base) return;
        ahead.RemoveAll(outskirt => areas?.loadedAreas.Contains(outskirt.Area.sceneName) != true);
        if (location == AreaManager.PlayerLocation.Outskirts && PhotonManager.localPlayer.OrNone() is { Place: var here }
            && ahead.MinBy(outskirt => Vector3.Distance(outskirt.Centre, here.Position)) is { } next
            && Vector3.Distance(next.Centre, here.Position) < Outskirt.Reach + OpenWorld.Sight) UpdateDisplay(next.Area);
        ahead.Clear();
    }
}
