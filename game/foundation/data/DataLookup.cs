using System.Diagnostics.CodeAnalysis;

/// <summary>The definitions of one folder by their ids. An unknown id leads to nothing, and that is no error.</summary>
public sealed class DataLookup<T> where T : Definition, ILookupable
{
    public readonly Dictionary<string, T> itemData = [];
    public readonly List<T> itemDataList = [];

    public T? this[string? id] => id is null ? null : itemData.GetValueOrDefault(id);

    /// <summary>Fills the table, once. Two definitions with one id stop the start, since the game would go on with half its data.</summary>
    public void Initialise(string path)
    {
        foreach (var item in App.Definitions.All<T>(path))
            if (!itemData.TryAdd(item.LookupId, item))
                throw new ContentException([$"{item}: expected an id of its own, but \"{item.LookupId}\" is also the id of {itemData[item.LookupId]}"]);
        itemDataList.AddRange(itemData.Values);
    }

    public bool Get(string? id, [NotNullWhen(true)] out T? item)
    {
        item = this[id];
        return item is not null;
    }
}
