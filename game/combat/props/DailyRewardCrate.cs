/// <summary>The box of the daily reward. It only tells that it is open; what it gives is the backend's business.</summary>
public sealed class DailyRewardCrate : DamageableRewardObject
{
    public event Action? CrateCollected;

    protected override void OnZeroHealth()
    {
        DestroyDamageableObject();
        CrateCollected.Raise();
    }
}
