using Corvane.Server.Contract;

namespace Corvane.Server;

static class PropertyTable
{
    /// <summary>Writes changes into a table of properties; null removes a key. The table stays within its limit or as it was.</summary>
    public static void Merge(this Dictionary<string, object?> table, Dictionary<string, object?> changes)
    {
        var added = changes.Count(c => c.Value is not null && !table.ContainsKey(c.Key));
        RealtimeLimits.Number(table.Count + added, 0, RealtimeLimits.PropertiesPerOwner, "The count of properties");
        foreach (var (key, value) in changes)
        {
            if (value is null)
                table.Remove(key);
            else
                table[key] = value;
        }
    }
}
