/*
 * Shows one step of a reward track with its prize tile, the currency it requires and a sign to
 * collect it. For picks the kind of marker and runs Setup, then Build places the parts, and
 * SetReward brings the state up to date whenever the player's progress changes. A tap raises
 * rewardCollected with the step from the last SetReward; the marker claims nothing itself. The
 * static helpers take a tile as argument, so that TimelineDoubleMarker can use them for its second
 * tile.
 */
using Corvane.UI;

/// <summary>A step of a reward track: what it gives, when it is reached, and whether that was taken. A tap takes it.</summary>
public class TimelineMarkerBase : Component
{
    /// <summary>The room that a step has on the road.</summary>
    public const float Width = 232;

    /// <summary>How far the tiles stand from the middle of the road.</summary>
    protected const float Aside = 204;

    const float TileSize = 164, LargeTileSize = 212;

    public readonly RewardModule rewardModule;
    public readonly ImageBox claimImage = Sign(Icons.Check, Style.Good);
    public readonly Label currencyRequiredLabel = new() { Spot = Spot.All, TypeSize = Style.Small, Weight = TypeWeight.Bold };
    /// <summary>
    /// The button does not switch itself off after a tap. SetReward decides whether it can be
    /// pressed, and TimelineView turns it off while a claim is running.
    /// </summary>
    public readonly CVButton _collectButton = new() { disableAfterClick = false, showDisabledAlpha = false };

    readonly float tileSize;
    readonly SceneObject collect;
    readonly Panel milestone = new() { Color = Style.Ground, Position = new(0, 70), Size = new(96, 40), Corner = 12, BorderWidth = 3, TakesTouch = false };

    /// <summary>Every tenth step gives more, and shows it.</summary>
    protected TimelineMarkerBase(bool isLarge)
    {
        // Must be set before the next line, since Tile and the place of the collect sign both
        // depend on it. The sign lands at 204 + 82 + 12 = 298, or at 322 for a large step.
        tileSize = isLarge ? LargeTileSize : TileSize;
        (rewardModule, collect) = (Tile(), MakeCollect(Aside + tileSize / 2 + 12));
    }

    /// <summary>Raised with the step that the player wants to take.</summary>
    public event Action<TimelinePrizeData>? rewardCollected;

    /// <summary>
    /// Null until the first SetReward, which therefore has to come before any tap.
    /// </summary>
    public TimelinePrizeData Data { get; private set; } = null!;

    public static TimelineMarkerBase For(TimelinePrize step)
    {
        // Steps 10, 20, 30 and so on are large.
        var isLarge = step.rewardId % 10 == 0;
        TimelineMarkerBase marker = step is ParagonTimelinePrize ? new TimelineDoubleMarker(isLarge) : new TimelineMarkerBase(isLarge);
        marker.Setup(step);
        return marker;
    }

    public virtual SceneObject Build(Element place)
    {
        _collectButton.Clicked.Bind(OnGoalClicked);
        place.TakesTouch = true;
        return new SceneObject("step", place, this, _collectButton, new UIInteractionSoundPlayer()).With(
            new SceneObject("milestone", milestone).With(new SceneObject("required", currencyRequiredLabel)), Beside(rewardModule, claimImage, Aside), collect);
    }

    public virtual void Setup(TimelinePrize step)
    {
        Show(rewardModule, step.Prize);
        currencyRequiredLabel.Text = step.CurrencyRequired.ToString("N0");
    }

    /// <summary>Shows what can be taken, and what was.</summary>
    public virtual void SetReward(TimelinePrizeData step)
    {
        Data = step;
        var (standard, ticket) = TimelineManager.GetCollectableStates(step);
        var isReached = TimelineManager.IsReached(step.PrizeData);
        Mark(rewardModule, claimImage, standard, step.ServerData.standardCollected);
        // One button serves the whole step, so a single prize that is waiting, standard or ticket,
        // is enough to switch it on.
        collect.IsActive = _collectButton.IsInteractive = standard || ticket;
        (milestone.Color, milestone.Border) = isReached ? (Color.Lerp(Style.Ground, Style.Accent, 0.35f), Style.Accent) : (Style.Ground, Style.Line);
    }

    public void OnGoalClicked() => rewardCollected?.Invoke(Data);

    protected static void Mark(RewardModule tile, ImageBox sign, bool isCollectable, bool isCollected)
    {
        tile.ToggleParticles(isCollectable);
        tile.ToggleBackground(isCollected);
        sign.IsHidden = !isCollected;
        // Only tiles with a live model have this component; the others skip the call.
        tile.Get<TimelineGoalModel>()?.Show(isCollectable, isCollected);
    }

    protected static void Show(RewardModule tile, Prize prize)
    {
        // Without a server object there is nothing to set up, and the tile stays as it was made.
        if (prize.serverObject is null) return;
        tile.Setup(prize, showDisplayName: false, showRarityHighlight: true);
        tile.rarityTag.IsActive = false;
    }

    /// <summary>
    /// Normal tiles are still, large ones are not and show their prize at 1.15 times the scale.
    /// Comparing floats with == works here because tileSize is a plain copy of one of the two
    /// constants.
    /// </summary>
    protected RewardModule Tile() =>
        new(tileSize / RewardModule.Size) { IsStill = tileSize == TileSize, visualScaleMultiplier = tileSize == TileSize ? 1 : 1.15f };

    protected static ImageBox Sign(Icon icon, Color color) => new() { Size = new(64), Image = icon, Color = color, IsHidden = true };

    /// <summary>A tile beside the road, with the sign that lies on it.</summary>
    protected static SceneObject Beside(RewardModule tile, ImageBox sign, float aside)
    {
        var built = tile.Build();
        built.Get<Element>()!.Position = new(0, aside);
        // Setup has to run before this, as the tile is asked for the model of its prize. The
        // component goes on the tile's own object, where Mark looks for it.
        if (tile.TryGetCurrentObject() is { } model) built.Add(new TimelineGoalModel(model.Place));
        return built.With(new SceneObject("sign", sign));
    }

    static SceneObject MakeCollect(float below) => new SceneObject("collect", new Panel
    {
        Position = new(0, below), Size = new(0, 44), FitsWidth = true, Corner = 22, Color = Style.Accent, Flow = new Row { Padding = new(20, 0) },
        TakesTouch = false,
    }).With(Parts.Words("collect", Style.Small, Style.Ground, TypeWeight.Bold));
}
