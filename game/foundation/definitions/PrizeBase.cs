namespace Corvane;

/// <summary>A prize with its place in a list of rewards.</summary>
public class PrizeBase
{
    public int rewardId;
    public Prize Prize = new();
}
