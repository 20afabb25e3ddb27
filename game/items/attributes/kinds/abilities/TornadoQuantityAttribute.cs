/// <summary>More tornadoes.</summary>
public sealed class TornadoQuantityAttribute : QuantityAttribute
{
    /// <summary>
    /// A constant answer, so neither roll nor quantity changes it.
    /// </summary>
    protected override bool TellsTotal => false;
}
