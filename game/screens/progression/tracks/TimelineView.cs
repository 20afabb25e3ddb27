using Corvane.UI;

/// <summary>A reward track as a page: a road with a prize at every step, and the player's vehicle where the player is.</summary>
public sealed class TimelineView : TabContent
{
    const float ScrollTime = 0.5f, RollTime = 1.2f, VehicleSize = 210, LeftOfTarget = 0.35f;

    /// <summary>From here on a button leads back to where something is waiting.</summary>
    const float FarAway = 2000;

    public readonly TimelineViewType viewType;
    public readonly List<TimelineMarkerBase> timelineMarkers = [];
    public readonly SceneObject autoscrollBackButton, autoscrollForwardButton;

    readonly ScrollView strip = new() { Spot = Spot.All, IsVertical = false, IsHorizontal = true };
    readonly ImageBox vehicle = new() { Spot = new Spot(0, 0.5f) with { Pivot = new(0.5f, 0.74f) }, Size = new(VehicleSize) };
    readonly SceneObject sky = new("sky", new Element { Spot = Spot.All }), steps;
    readonly TrackRoad road;
    VehicleData? shownVehicle;
    float laidWidth;
    bool isClaiming;

    public TimelineView(TimelineViewType viewType)
    {
        this.viewType = viewType;
        road = new TrackRoad(TimelineManager.GetPrizesOfType(viewType).Count);
        steps = new SceneObject("steps",
            new Element { Spot = Spot.LeftEdge, Size = new(TimelineManager.GetPrizesOfType(viewType).Count * TimelineMarkerBase.Width, 0) });
        strip.Scrolled += ShowPlace;
        (autoscrollBackButton, autoscrollForwardButton) = (Arrow(Icons.Back, Spot.Left), Arrow(Icons.Next, Spot.Right));
    }

    /// <summary>The page has come into view.</summary>
    public event Action? Shown;

    public List<TimelinePrizeData> PrizeDatas { get; private set; } = [];

    int Reached => PrizeDatas.Count(step => TimelineManager.IsReached(step.PrizeData));

    /// <summary>The first step whose own prize is still there; when there is none, the last one reached.</summary>
    int Target => PrizeDatas.FindIndex(step => !step.ServerData.standardCollected) is >= 0 and var next ? next : Math.Max(0, Reached - 1);

    public SceneObject Build() => new SceneObject("track", new Panel { Corner = Style.WideCorner, ClipsChildren = true, Border = Style.Line }, this).With(
        sky, new SceneObject("strip", strip).With(steps), autoscrollBackButton, autoscrollForwardButton);

    /// <summary>The road is long, and only built for whoever looks at it.</summary>
    public override void Show()
    {
        base.Show();
        if (GetAbove<ViewElement>() is { IsShown: true })
        {
            if (timelineMarkers.Count == 0) SpawnMarkers();
            UpdateTimelineUi();
            StartAutoScrollTimelineToNextPrize(useCurrentPositionAsStartingPoint: false);
        }
        Shown.Raise();
    }

    /// <summary>Shows the track as it stands with the player.</summary>
    public void UpdateTimelineUi()
    {
        if (timelineMarkers.Count == 0 || TimelineManager.Instance.OrNone() is not { } tracks) return;
        isClaiming = false;
        PrizeDatas = tracks.GetTimelinePrizeData(viewType);
        for (var i = 0; i < timelineMarkers.Count; i++) timelineMarkers[i].SetReward(PrizeDatas[i]);
        FillTimeline();
    }

    /// <summary>Takes everything that is waiting on this track.</summary>
    public void CollectAllAvailableRewards() => Collect(PrizeDatas);

    /// <summary>Brings the next prize that is still there into view; when all are taken, the last one reached.</summary>
    public void StartAutoScrollTimelineToNextPrize(bool useCurrentPositionAsStartingPoint)
    {
        if (PrizeDatas.Count == 0) return;
        var target = Target;
        if (!useCurrentPositionAsStartingPoint) strip.MoveTo(new(OffsetOf(Math.Max(0, target - 1)), 0));
        strip.Glide(OffsetOf(target), ScrollTime, s => s.Offset.X, (s, x) => s.MoveTo(new(x, 0))).Ease(Ease.InOutExpo).RealTime();
    }

    protected override void OnEnabled() => TimelineManager.SE_ClaimsChanged += UpdateTimelineUi;
    protected override void OnDisabled() => TimelineManager.SE_ClaimsChanged -= UpdateTimelineUi;

    protected override void OnFrame()
    {
        // The width is known once the page was laid out, and changes with the window.
        if (timelineMarkers.Count == 0 || strip.ActualSize.X == laidWidth) return;
        laidWidth = strip.ActualSize.X;
        ShowPlace();
    }

    void SpawnMarkers()
    {
        sky.With(road.BuildSky(steps.Get<Element>()!));
        steps.With(road.Build());
        foreach (var (i, step) in TimelineManager.GetPrizesOfType(viewType).Index())
        {
            var marker = TimelineMarkerBase.For(step);
            marker.rewardCollected += CollectReward;
            timelineMarkers.Add(marker);
            steps.With(marker.Build(new Element { Spot = new Spot(0, 0.5f) with { Pivot = new(0.5f) }, Position = new(Middle(i), 0),
                Size = new(TimelineMarkerBase.Width, 640) }));
        }
        steps.With(new SceneObject("vehicle", vehicle));
    }

    void CollectReward(TimelinePrizeData step) => Collect([step]);

    /// <summary>One claim at a time: the prizes are shown before the next one.</summary>
    void Collect(List<TimelinePrizeData> steps)
    {
        if (isClaiming) return;
        TimelineManager.Instance.Collect(steps);
        isClaiming = true;
        foreach (var marker in timelineMarkers) marker._collectButton.IsInteractive = false;
    }

    /// <summary>The vehicle drives to the last step that was reached.</summary>
    void FillTimeline()
    {
        ShowVehicle();
        var place = Reached > 0 ? Middle(Reached - 1) : 0;
        vehicle.MoveTo(new(MathF.Max(place, VehicleSize / 2), 0), RollTime).Ease(Ease.InOutCubic).RealTime();
        road.TravelTo(place, RollTime);
    }

    /// <summary>The one that the hero would summon.</summary>
    void ShowVehicle()
    {
        var ridden = HeroManager.localHero.OrNone()?.super.VehicleData ?? DataStore.VehicleLookup.itemDataList[0];
        if (ridden != shownVehicle) (shownVehicle, vehicle.Image) = (ridden, ModelImage.Of(ridden.modelPrefab!, yaw: 262));
    }

    void ShowPlace()
    {
        var (offset, width) = (strip.Offset.X, strip.ActualSize.X);
        road.Scroll(offset, width);
        foreach (var marker in timelineMarkers) marker.Get<Element>()!.IsHidden = TrackRoad.IsAway(marker.Get<Element>()!, offset, width);
        if (PrizeDatas.Count == 0) return;
        var away = Middle(Target) - offset;
        (autoscrollBackButton.IsActive, autoscrollForwardButton.IsActive) = (away <= -FarAway, away >= FarAway);
    }

    float OffsetOf(int step) => Math.Clamp(Middle(step) - strip.ActualSize.X * LeftOfTarget, 0, MathF.Max(0, strip.Way.X));

    static float Middle(int step) => (step + 0.5f) * TimelineMarkerBase.Width;

    SceneObject Arrow(Icon icon, Spot spot)
    {
        var button = new CVButton { disableAfterClick = false };
        button.Clicked.Bind(() => StartAutoScrollTimelineToNextPrize(useCurrentPositionAsStartingPoint: true));
        var arrow = Parts.Sign(icon, button);
        (arrow.Get<Element>()!.Spot, arrow.IsActive) = (spot, false);
        return arrow;
    }
}
