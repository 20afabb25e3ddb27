/// <summary>Gives back a part of the hero's health.</summary>
public sealed class HealthItemData : RiftItemData
{
    public override void UseItem(float value) => HeroManager.localHero.OrNone()?.RegenHealth(value / 100);
    public override string GetDescription(float value) => Describe("SupplyHeals", $"{value}%");
}
