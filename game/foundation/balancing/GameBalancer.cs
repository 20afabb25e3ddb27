/// <summary>The one way to every number of the balance.</summary>
public sealed class GameBalancer : Singleton<GameBalancer>
{
    public float GetAttackRngMin => throw new NotImplementedException();
    public float GetAttackRngMax => throw new NotImplementedException();
    public float GetHealthMultiplier => throw new NotImplementedException();
    public int CoinDropBase { get; private set; }
}
