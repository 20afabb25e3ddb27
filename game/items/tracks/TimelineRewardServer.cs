/// <summary>Whether the player has taken the prize of a step. Its members are keys of the saved claims.</summary>
public class TimelineRewardServer
{
    public int rewardId;
    public bool standardCollected;
}
