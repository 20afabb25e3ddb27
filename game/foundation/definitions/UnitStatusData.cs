/// <summary>How a status is shown.</summary>
public sealed class UnitStatusData : Definition
{
    public UnitStatus status;
    public Image spriteIcon = null!;
    [Wording] public string displayName = "";
}
