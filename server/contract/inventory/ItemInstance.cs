namespace Corvane.Server.Contract;

/// <summary>One thing that a player owns. <see cref="RemainingUses"/> is the size of a stack and absent for things that are not counted.</summary>
public sealed class ItemInstance
{
    public string? Annotation { get; set; }
    public List<string>? BundleContents { get; set; }
    public string? BundleParent { get; set; }
    public string? CatalogVersion { get; set; }
    public Dictionary<string, string>? CustomData { get; set; }
    public string? DisplayName { get; set; }
    public DateTime? Expiration { get; set; }
    public string? ItemClass { get; set; }
    public string ItemId { get; set; } = "";
    public string ItemInstanceId { get; set; } = "";
    public DateTime? PurchaseDate { get; set; }
    public int? RemainingUses { get; set; }
    public string? UnitCurrency { get; set; }
    public uint UnitPrice { get; set; }
    public int? UsesIncrementedBy { get; set; }
}
