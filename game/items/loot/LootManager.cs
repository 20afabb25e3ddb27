/// <summary>Decides what drops, and puts it into the world.</summary>
public sealed class LootManager : Singleton<LootManager>
{
    /// <summary>Gives back what dropped, or nothing.</summary>
    public SceneObject? RollForDrop(Vector3 origin, EnemyRarity rarity, bool ignoreDropPercentage) => throw new NotImplementedException();
}
