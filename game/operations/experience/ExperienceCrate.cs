/// <summary>What the run drops for a favour done to somebody. It is full of experience.</summary>
public sealed class ExperienceCrate : DamageableRewardObject
{
    /// <summary>So many times what an enemy of the hero's level gives: about a room full of them.</summary>
    public float xpMultiplier = 9;

    protected override void OnZeroHealth()
    {
        DestroyDamageableObject();
        BuffXpManager.operationXPLevelData?.SpawnOperationXPFromHeroLevel(xpMultiplier, Place.Position);
        RaiseDestroyed();
    }
}
