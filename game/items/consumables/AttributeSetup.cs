/// <summary>What a pickup does by an attribute: once, or for a while.</summary>
public sealed class AttributeSetup
{
    public ItemAttribute attribute = null!;

    /// <summary>Its moment comes once, and nothing stays.</summary>
    public bool executeOnly;

    /// <summary>Seconds for which it stays.</summary>
    public float duration = 1;
}
