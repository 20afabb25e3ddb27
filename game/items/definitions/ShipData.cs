/// <summary>A class of heroes.</summary>
public sealed class ShipData : Definition, ILookupable
{
    public string displayName = "";
    public string description = "";

    /// <summary>
    /// Lookups go by the definition's own Id, which LookupId passes on.
    /// </summary>
    public string ID => Id;
    public string LookupId => ID;
}
