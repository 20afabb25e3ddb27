/// <summary>The base of everything that the server's catalogue knows.</summary>
public abstract class ServerObject : VisualizableObject, ILookupable
{
    /// <summary>The id in saved records and player properties.</summary>
    public string localItemID => Id;

    /// <summary>The id in the server's catalogue.</summary>
    public string serverID => Id;

    public string LookupId => localItemID;
}
