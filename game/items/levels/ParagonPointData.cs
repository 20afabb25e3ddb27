/// <summary>One of the six slots for paragon points: what its points do for the hero.</summary>
public sealed class ParagonPointData : Definition
{
    public int slotIndex;
    public StatData stat = null!;

    /// <summary>Percent of the stat.</summary>
    public float percentageGainPerPoint;

    public int cap = CurrentParagonPoints.statCap;
    [Wording] public string displayName = "";
    public Image? icon;
    public ServerObject? requiredItem;
}
