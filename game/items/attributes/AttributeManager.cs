/// <summary>The attributes that are at work, and the moments at which they act.</summary>
public static class AttributeManager
{
    /// <summary>Runs every active attribute of a kind, in the order in which they became active.</summary>
    public static void ExecuteAttributes<T>(object argument) where T : ItemAttribute => throw new NotImplementedException();

    /// <summary>The sum of all active attributes of a kind, never 0.</summary>
    public static float GetAdditiveAttributeValue<T>(object? data = null) where T : ItemAttribute => throw new NotImplementedException();

    public static float GetMultiplicitiveAttributeValue<T>() where T : ItemAttribute => throw new NotImplementedException();
}
