/*
 * Draws up to three steps of the class track around the one last reached, with a bar behind them
 * and a button to collect. Setup finds that step, rebuilds the markers, decides whether the button
 * shows and fills the bar from zero. Claim raises Claimed with the reached step; whoever listens
 * does the collecting and calls Setup again to renew the view.
 */
using Corvane.UI;

/// <summary>The prize of the class level just reached, between the one before and the next, with the way that the hero has come.</summary>
public sealed class MiniClassTimelineView : Component
{
    const float FillTime = 0.4f, Width = 900, Height = 340, Middle = 200, Side = 140;

    public readonly Bar slider = new() { Spot = Spot.Top, Position = new(0, 96), Size = new(Width, 20), Color = Color.Lerp(Style.Accent, Color.White, 0.2f),
        LowerColor = Style.Accent, Ground = Style.Line };

    readonly SceneObject markers = new("prizes", new Element { Spot = Spot.All });
    readonly SceneObject collect = Parts.Button("collect", () => { }, isMain: true);

    /// <summary>
    /// Null until Setup has found a reached step. The button is active only when this is set.
    /// </summary>
    TimelinePrizeData? reached;

    public SceneObject Build()
    {
        var place = collect.Get<Element>()!;
        (place.Spot, place.IsFree) = (Spot.Bottom, true);
        collect.Get<CVButton>()!.Clicked.Bind(Claim);
        return new SceneObject("class track", new Element { Size = new(Width, Height + Style.Tap) }, this)
            .With(new SceneObject("way", slider), markers, collect);
    }

    /// <summary>The player wants the prize.</summary>
    public event Action<TimelinePrizeData>? Claimed;

    /// <summary>The prize is still there.</summary>
    public bool HasPrize => collect.IsActive;

    /// <summary>
    /// Call it while HasPrize is true; otherwise there may be no reached step to hand over.
    /// </summary>
    public void Claim() => Claimed.Raise(reached!);

    public void Setup()
    {
        if (TimelineManager.Instance.OrNone() is not { } tracks) return;
        var steps = tracks.GetTimelinePrizeData(TimelineViewType.meteor);
        // Gives -1 when no step is reached yet, which the next two lines allow for.
        var at = steps.FindLastIndex(step => TimelineManager.IsReached(step.PrizeData));
        reached = at >= 0 ? steps[at] : null;
        // Offsets -1, 0 and 1 are kept where a step exists. At index 0 the left one falls away, at
        // the last index the right one, and at -1 just the first step remains, on the right.
        markers.Fill(Enumerable.Range(-1, 3).Where(offset => at + offset >= 0 && at + offset < steps.Count), offset => Marker(steps[at + offset], offset));
        collect.IsActive = reached is not null && TimelineManager.GetCollectableStates(reached).Standard;
        slider.Value = 0;
        SoundManager.Instance.OrNone()?.PlaySound(SoundManager.REWARD_SOUNDS.COINS, hasRandomVolume: true, hasRandomPitch: true, volume: 1, pitch: 1);
        slider.ValueTo(TimelineManager.GetXpProgressForPrizes(), FillTime).RealTime();
    }

    static SceneObject Marker(TimelinePrizeData step, int offset)
    {
        var size = offset == 0 ? Middle : Side;
        var tile = RewardModule.Still(step.PrizeData.Prize, size);
        tile.Get<Element>()!.Spot = Spot.Top;
        // The side markers stand 380 from the middle, (900 - 140) / 2, so their outer edges meet
        // the ends of the bar. The upper offset is 6 for the large tile and 36 for a small one,
        // which puts both centres at 106, the middle of the bar (96 + 20 / 2).
        return new SceneObject("step",
            new Element { Spot = Spot.Top, Position = new(offset * (Width - Side) / 2, 106 - size / 2), Size = new(size, size + 50) }).With(
            tile,
            new SceneObject("level",
                new Label { Spot = Spot.Bottom, Size = new(size, 40), Text = $"{step.PrizeData.CurrencyRequired}", TypeSize = Style.Body,
                Weight = TypeWeight.Bold, Color = offset == 0 ? Style.Accent : Style.Quiet }));
    }
}
