/*
 * Adds a second tile for the prize of the season pass to the step of a track. Each override lets
 * the base handle the standard prize first and then does the same for the ticket prize.
 */
using Corvane.UI;

/// <summary>A step of the season's track. What the season pass adds stands on the other side of the road.</summary>
public sealed class TimelineDoubleMarker : TimelineMarkerBase
{
    public readonly RewardModule ticketRewardModule;
    public readonly ImageBox ticketRewardClaimedImage = Sign(Icons.Check, Style.Good);

    readonly ImageBox locked = new() { Spot = Spot.TopRight, Position = new(-10, 10), Size = new(34), Image = Icons.Lock, Color = Style.Text };

    internal TimelineDoubleMarker(bool isLarge) : base(isLarge) => ticketRewardModule = Tile();

    /// <summary>
    /// The negative distance puts this tile at -204, opposite the standard one at 204.
    /// </summary>
    public override SceneObject Build(Element place) =>
        base.Build(place).With(Beside(ticketRewardModule, ticketRewardClaimedImage, -Aside).With(new SceneObject("locked", locked)));

    public override void Setup(TimelinePrize step)
    {
        base.Setup(step);
        // The cast holds because For makes this marker only for a ParagonTimelinePrize.
        Show(ticketRewardModule, ((ParagonTimelinePrize)step).TicketPrize);
    }

    public override void SetReward(TimelinePrizeData step)
    {
        base.SetReward(step);
        Mark(ticketRewardModule, ticketRewardClaimedImage, TimelineManager.GetCollectableStates(step).Ticket, step.IsTicketCollected);
        // The lock also goes once the ticket prize was taken.
        locked.IsHidden = PlayfabManager.PlayerHasPremiumPass || step.IsTicketCollected;
    }
}
