/// <summary>What the managers of drones and turrets have in common.</summary>
static class FollowerList
{
    /// <summary>Sends away those who match.</summary>
    public static void Dismiss<T>(this List<T> followers, Predicate<T> match) where T : ProjectileShooter
    {
        foreach (var follower in followers.FindAll(match))
        {
            followers.Remove(follower);
            follower.Object.Destroy();
        }
    }
}
