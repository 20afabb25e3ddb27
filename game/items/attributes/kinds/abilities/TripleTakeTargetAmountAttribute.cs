/// <summary>More targets.</summary>
public sealed class TripleTakeTargetAmountAttribute : QuantityAttribute
{
    /// <summary>
    /// The same for each item of this kind, however rolled.
    /// </summary>
    protected override bool TellsTotal => false;
}
