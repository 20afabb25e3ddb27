/// <summary>Something that the shop of a run offers.</summary>
public abstract class RiftItemData : VisualizableObject
{
    [Wording] public string displayName = "";

    /// <summary>How it reads without a value, for whoever writes it.</summary>
    public string description { get; private set; } = "";

    /// <summary>What the rolled value can be, from X to Y.</summary>
    public Vector2 quantityRange;

    /// <summary>The price at a portal.</summary>
    public int cost;

    public PlayFabVirtualCurrency currency;

    /// <summary>Gives the hero what it was bought for.</summary>
    public virtual void UseItem(float value) { }

    /// <summary>Says what it gives with a rolled value.</summary>
    public virtual string GetDescription(float value) => $"{value}";

    public void RefreshDescription() => description = GetDescription(0);

    public virtual int GetQuantity() => (int)App.Chance.Between(quantityRange.X, quantityRange.Y);

    /// <summary>What counts in a description stands out.</summary>
    protected static string Describe(string term, string value, string name = "") =>
        Texts.Fill(CVLocalization.GetTranslation(term), ("VALUE", $"<color=#00FFFD>{value}</color>"), ("NAME", name));
}
