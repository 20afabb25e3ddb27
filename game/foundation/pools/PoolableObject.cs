/// <summary>The base of everything short-lived that is used again: shots, effects, coins.</summary>
public class PoolableObject : Component
{
    /// <summary>Seconds after which it returns by itself; 0 or less is never.</summary>
    public float returnToPoolTime = 3;

    public event Action<PoolableObject>? E_ReturnedToPool;

    public virtual void Activate() => throw new NotImplementedException();

    public virtual void ReturnToPool() => E_ReturnedToPool.Raise(this);
}
