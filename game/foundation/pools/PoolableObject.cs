/// <summary>The base of everything short-lived that is used again: shots, effects, coins.</summary>
public class PoolableObject : Component
{
    /// <summary>The return that <see cref="Activate"/> has arranged. Who returns earlier stops it.</summary>
    protected Routine? co;

    /// <summary>Seconds after which it returns by itself; 0 or less is never.</summary>
    public float returnToPoolTime = 3;

    public event Action<PoolableObject>? E_ReturnedToPool;

    /// <summary>Where it waits until it is needed again. One without a pool stays where it is.</summary>
    internal SceneObject? Home { get; set; }

    public virtual void Activate()
    {
        Object.IsActive = true;
        if (returnToPoolTime > 0) co = this.PerformActionAfterDelay(ReturnToPool, returnToPoolTime);
    }

    public void SetPositionRotation(Vector3 position, Quaternion rotation) => (Place.Position, Place.Rotation) = (position, rotation);

    public virtual void ReturnToPool()
    {
        E_ReturnedToPool.Raise(this);
        GoHome();
    }

    /// <summary>Hides it, and takes it away from whatever it clung to.</summary>
    internal void GoHome()
    {
        Object.IsActive = false;
        if (Home.Exists()) Object.SetParent(Home);
    }
}
