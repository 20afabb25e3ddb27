namespace Corvane;

static class PropertyTable
{
    /// <summary>Writes changes into a table of properties; null removes a key.</summary>
    public static void Merge(this Dictionary<string, object> table, IReadOnlyDictionary<string, object?> changes)
    {
        foreach (var (key, value) in changes)
        {
            if (value is null)
                table.Remove(key);
            else
                table[key] = value;
        }
    }
}
