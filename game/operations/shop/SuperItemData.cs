/// <summary>Charges a part of the super.</summary>
public sealed class SuperItemData : RiftItemData
{
    public override void UseItem(float value) => HeroManager.localHero.OrNone()?.AddSuperPercentage(value / 100);
    public override string GetDescription(float value) => Describe("SupplyCharges", $"{value}%");
}
