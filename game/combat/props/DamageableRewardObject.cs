/// <summary>A thing that pays coins when it is destroyed.</summary>
public class DamageableRewardObject : DamageableObject
{
    public int coins;

    /// <summary>Raised for each, wherever it stood.</summary>
    public static event Action? DamageableItemDestroyed;

    /// <summary>Destroys it as if it had been shot, once.</summary>
    public virtual void Simulate()
    {
        CurrentHp = 0;
        OnZeroHealth();
    }

    protected override void OnZeroHealth()
    {
        base.OnZeroHealth();
        DropCoins();
        RaiseDestroyed();
    }

    protected void DropCoins() => PoolManager.Instance.SpawnCoins(Game.GetCoinValue(coins), centralBodyTransform.Position);

    protected static void RaiseDestroyed() => DamageableItemDestroyed.Raise();
}
