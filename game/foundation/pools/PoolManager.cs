/// <summary>Keeps the pools: one for each template.</summary>
public sealed class PoolManager : OdinSerializedSingleton<PoolManager>
{
    /// <summary>An idle copy, still inactive. The caller places and activates it.</summary>
    public PoolableObject GetPooledObject(Template template) => throw new NotImplementedException();

    public void SpawnCoins(int amount, Vector3 position) => throw new NotImplementedException();
}
