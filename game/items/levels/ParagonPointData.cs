/// <summary>One of the six slots for paragon points.</summary>
public sealed class ParagonPointData : Definition
{
    public int slotIndex;
    public float percentageGainPerPoint;
    public int cap = CurrentParagonPoints.statCap;
    [Wording] public string displayName = "";
    public Image? icon;
    public ServerObject? requiredItem;
}
