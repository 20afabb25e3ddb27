/// <summary>Offers something out of the shop of a run, priced in the thing's own currency. It is gone once it has given.</summary>
public sealed class ItemPortal : RiftPortal
{
    public static readonly Template Template = MakeTemplate("Item Portal", () => new ItemPortal());

    public RiftItemData riftItemData = null!;

    /// <summary>What the thing is worth here.</summary>
    public float rolledValue;

    /// <summary>Where nobody has said what is for sale, it is something out of the run's shop.</summary>
    protected override void OnStart()
    {
        if (riftItemData is not null || RiftManager.Instance.GetRiftShopRolls(1) is not [var rolled]) return;
        (riftItemData, rolledValue) = (rolled, rolled.GetQuantity());
        SetRarity(rolled.rarityData.rarity);
        Setup(requiresPurchase: true, showRiftMap: false);
    }

    public override void Setup(bool requiresPurchase, bool showRiftMap)
    {
        cost = riftItemData.cost;
        base.Setup(requiresPurchase, showRiftMap);
        (icon.Image, description.Text) =
            (riftItemData.icon, $"{CVLocalization.GetTranslation(riftItemData.displayName)}: {riftItemData.GetDescription(rolledValue)}");
        if (DataStore.VirtualCurrencyLookup[riftItemData.currency.ToString()] is { } money)
            (currencyIcon.Image, currencyIcon.Color) = (money.icon, Color.White);
    }

    public override void OnChosen()
    {
        if (!requiresPurchase || TryPay(riftItemData.currency.ToString(), riftItemData.cost)) OnSuccess();
    }

    public override void OnSuccess()
    {
        base.OnSuccess();
        riftItemData.UseItem(rolledValue);
        Object.Destroy();
    }
}
