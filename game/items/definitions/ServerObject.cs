/// <summary>Something that a player can own. The game data and the server's catalog know it by the same id: the name of its entry in the data files.</summary>
public abstract class ServerObject : VisualizableObject, ILookupable
{
    public string displayName = "";
    public string description = "";

    public string serverID => Id;
    public string localItemID => Id;
    public string LookupId => localItemID;
    public virtual ServerObjectType serverObjectType => ServerObjectType.ITEM;
}
