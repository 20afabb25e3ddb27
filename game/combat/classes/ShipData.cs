/// <summary>A hero class.</summary>
public sealed class ShipData : Definition, ILookupable
{
    public string ID = "";
    public string displayName = "", price = "", description = "";

    public string LookupId => ID;

    public ScaledHeroBaseStats GetScaledShipStats(int level) => throw new NotImplementedException();
}
