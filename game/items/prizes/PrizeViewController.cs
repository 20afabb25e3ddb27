/// <summary>The prize reveal: shows the player what it has been given, one thing after another.</summary>
public sealed class PrizeViewController : Component
{
    /// <summary>The completion runs when the player has seen everything.</summary>
    public void ShowPrizes(List<PlayerPrizeReward> prizes, Action? onComplete) => throw new NotImplementedException();
}
