/// <summary>A step of a reward track and what the player has taken of it.</summary>
public sealed record TimelinePrizeData(TimelinePrize PrizeData, TimelineRewardServer ServerData)
{
    /// <summary>The prize of the season pass; the class track has none.</summary>
    public Prize? TicketPrize => (PrizeData as ParagonTimelinePrize)?.TicketPrize;

    public bool IsTicketCollected => ServerData is TimelineParagonRewardServer { ticketCollected: true };
}
