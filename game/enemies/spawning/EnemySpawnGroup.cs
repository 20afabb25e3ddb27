namespace _SCRIPTS.Spawning;

/// <summary>Enemies that came into play together at one place.</summary>
public sealed class EnemySpawnGroup
{
    /// <summary>None for a group for which there was no room.</summary>
    public EnemyRarity Rarity { get; set; }

    public List<EnemyUnit> Units { get; set; } = [];

    public bool IsPack => Rarity is EnemyRarity.Pack or EnemyRarity.ElitePack or EnemyRarity.UltraPack;
}
