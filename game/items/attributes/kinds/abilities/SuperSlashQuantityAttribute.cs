/// <summary>More cuts.</summary>
public sealed class SuperSlashQuantityAttribute : QuantityAttribute
{
    /// <summary>
    /// Fixed for this kind, whatever the item was rolled to.
    /// </summary>
    protected override bool TellsTotal => false;
}
