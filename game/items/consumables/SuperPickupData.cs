/// <summary>Charges the vehicle.</summary>
public sealed class SuperPickupData : ConsumableItemData
{
    public override void UsePickup()
    {
        base.UsePickup();
        // Without a local hero nothing is charged, though sound and event still come.
        HeroManager.localHero.OrNone()?.super.AddOrbSuper();
    }
}
