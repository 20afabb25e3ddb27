/// <summary>Keeps the pools: one for each template. A pool that nobody has used for minutes is cleared; the next request begins a new one.</summary>
public sealed class PoolManager : OdinSerializedSingleton<PoolManager>
{
    public readonly Dictionary<Template, PoolList> PoolDictionary = [];

    /// <summary>Of a <see cref="Coin"/>.</summary>
    public Template coinPrefab = Coin.Template;

    public float destroyUnusedPoolCheckFrequency = 60;
    public float destroyUnusedPoolAfterTime = 300;
    public float destroyUnusedPoolTimer;

    /// <summary>An idle copy, still inactive. The caller places and activates it.</summary>
    public PoolableObject GetPooledObject(Template template) => Pool(template).Take();

    /// <summary>Makes copies ahead of time, unless the template has a pool already.</summary>
    public void CreatePool(Template template, int capacity)
    {
        if (PoolDictionary.ContainsKey(template)) return;
        var pool = Pool(template);
        for (var i = 0; i < capacity; i++) pool.Add();
    }

    /// <summary>Scatters coins at once. One stands for as many as the balance says.</summary>
    public void SpawnCoins(int amount, Vector3 position)
    {
        if (amount < 1) return;
        for (var count = CountCoins(amount, GameBalancer.Instance.CoinDropBase); count > 0; count--) SpawnCoin(position);
    }

    /// <summary>Scatters them one after the other. Whoever stops it hands over the rest at once.</summary>
    public Routine SpawnCoinsRoutine(int amount, Vector3 position, float timeBetweenCoins, bool useCoinDropBase) =>
        StartRoutine(SpawnCoins(CountCoins(amount, useCoinDropBase ? GameBalancer.Instance.CoinDropBase : 1), position, timeBetweenCoins));

    /// <summary>Brings the coins that still fly to the hero at once.</summary>
    public static void CollectCoins() => App.Scenes.FindAll<Coin>().ForEach(coin => coin.Collect());

    /// <summary>Takes back all orbs, of every worth.</summary>
    public void ReturnAllBuffXpToPool()
    {
        foreach (var orb in App.Scenes.FindAll<BuffXp>()) orb.ReturnToPool();
    }

    public void DestroyUnusedPools()
    {
        foreach (var (template, pool) in PoolDictionary.ToArray())
            if (App.Time.Now - pool.lastTimeUsed > destroyUnusedPoolAfterTime) TryDestroyPoolableListAndRemoveKey(template);
    }

    public void TryDestroyPoolableListAndRemoveKey(Template template)
    {
        if (!PoolDictionary.TryGetValue(template, out var pool)) return;
        DestroyPooledList(pool);
        if (pool.list.Count == 0) PoolDictionary.Remove(template);
    }

    /// <summary>Destroys what is idle. What somebody still uses stays in the pool.</summary>
    public static void DestroyPooledList(PoolList pool)
    {
        foreach (var copy in pool.list)
            if (!copy.IsGone && !copy.Object.IsActiveInScene) copy.Object.Destroy();
        pool.list.RemoveAll(copy => copy.IsGone);
    }

    protected override void OnFrame()
    {
        destroyUnusedPoolTimer += App.Time.Delta;
        if (destroyUnusedPoolTimer <= destroyUnusedPoolCheckFrequency) return;
        destroyUnusedPoolTimer = 0;
        DestroyUnusedPools();
    }

    /// <summary>How many pickups stand for an amount: at least one.</summary>
    internal static int CountCoins(int amount, int worth) =>
        worth == 0 ? 1 : Math.Max(1, (int)Math.Round((double)amount / worth, MidpointRounding.ToEven));

    PoolList Pool(Template template)
    {
        if (!PoolDictionary.TryGetValue(template, out var pool)) PoolDictionary[template] = pool = new PoolList(template, Object);
        return pool;
    }

    IEnumerator<Wait> SpawnCoins(int count, Vector3 position, float pause)
    {
        try
        {
            for (; count > 0; count--)
            {
                SpawnCoin(position);
                yield return Wait.Seconds(pause);
            }
        }
        finally
        {
            if (count > 1) CurrencyManager.Instance.OrNone()?.AddLootCoins(count - 1);
        }
    }

    void SpawnCoin(Vector3 position)
    {
        var coin = (Coin)GetPooledObject(coinPrefab);
        coin.SetPositionRotation(position, Quaternion.Identity);
        coin.Setup();
    }
}
