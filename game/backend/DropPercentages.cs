/// <summary>The chance in percent that an enemy drops something, by its rarity. Until the server has sent them nothing drops.</summary>
public record struct DropPercentages(float BasicEnemyDrop, float PackEnemyDrop, float ElitePackEnemyDrop, float UltraPackEnemyDrop, float SpecialEnemyDrop);
