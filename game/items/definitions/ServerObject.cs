/// <summary>The base of everything that the server's catalogue knows. Both ids are the name of the definition's entry, unless its data says otherwise.</summary>
public abstract class ServerObject : VisualizableObject, ILookupable
{
    /// <summary>The id in saved records and player properties.</summary>
    public string localItemID { get => field.Length > 0 ? field : Id; set; } = "";

    /// <summary>The id in the server's catalogue.</summary>
    public string serverID { get => field.Length > 0 ? field : Id; set; } = "";

    public string LookupId => localItemID;

    /// <summary>How a prize of this kind is granted.</summary>
    public virtual ServerObjectType serverObjectType => ServerObjectType.ITEM;
}
