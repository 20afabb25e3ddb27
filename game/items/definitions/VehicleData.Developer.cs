// Any vehicle at any time, for those who make and test them.
public sealed partial class VehicleData
{
    /// <summary>Seats the hero in it at once. The player's choice changes with it, but is not saved.</summary>
    public void DebugActivate()
    {
        var hero = HeroManager.localHero!;
        if (!VehicleManager.IsEquipped(localItemID))
        {
            VehicleManager.EquipVehicle(localItemID, SetDirty: false);
            hero.super.Equip(localItemID);
        }
        hero.DebugActivateSuper();
    }

    /// <summary>Lets the ride end in a second.</summary>
    public void DebugDeactivate() => HeroManager.localHero!.super.TimeRemaining = 1;
}
