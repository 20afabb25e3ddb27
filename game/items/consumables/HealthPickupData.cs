/// <summary>Heals the hero.</summary>
public sealed class HealthPickupData : ConsumableItemData
{
    /// <summary>In percent of the whole health.</summary>
    public float value = 25;

    public override void UsePickup()
    {
        base.UsePickup();
        HeroManager.localHero.OrNone()?.RegenHealth(value / 100);
        ShowOnHero();
    }
}
