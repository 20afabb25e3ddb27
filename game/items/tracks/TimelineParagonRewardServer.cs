/// <summary>The same for a step of the season's track, with the prize of the season pass.</summary>
public sealed class TimelineParagonRewardServer : TimelineRewardServer
{
    public bool ticketCollected;
}
