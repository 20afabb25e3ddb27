/// <summary>The base of definitions that can lie in the world to be picked up.</summary>
public abstract class ItemData : ServerObject
{
    /// <summary>What lies there.</summary>
    public Template? itemPrefab;
}
