/// <summary>How a species of enemies differs from the average one of its level.</summary>
public sealed class EnemyBaseStats : Definition
{
    public float damageMultiplier = 1, healthMultiplier = 1;

    /// <summary>What a kill is worth before rarity.</summary>
    public int coinMultiplier = 1;
}
