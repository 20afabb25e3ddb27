/// <summary>How many coins a drop is worth, by those of the enemy that left it.</summary>
public sealed class CoinPickupData : Definition
{
    public float minCoinsMultiplier = 1, maxCoinsMultiplier = 1;

    /// <summary>Up to but without the most.</summary>
    public int RollCoinsAmount(int coinsFromEnemy) =>
        RandomHelper.GetInRange(Scale(coinsFromEnemy, minCoinsMultiplier), Scale(coinsFromEnemy, maxCoinsMultiplier));

    static int Scale(int coins, float multiplier) => (int)MathF.Round(coins * multiplier, MidpointRounding.ToEven);
}
