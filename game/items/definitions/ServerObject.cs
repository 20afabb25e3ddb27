/// <summary>The base of everything that the server's catalogue knows. The name of its definition is its id everywhere.</summary>
public abstract class ServerObject : VisualizableObject, ILookupable
{
    [Wording] public string displayName = "", description = "";

    /// <summary>The id in saved records and player properties.</summary>
    public string localItemID => Id;

    /// <summary>The id in the server's catalogue.</summary>
    public string serverID => Id;

    /// <summary>The term of the name where it is shown translated.</summary>
    public string translatedDisplayNameKey => displayName;

    public virtual ServerObjectType serverObjectType => ServerObjectType.ITEM;

    public string LookupId => localItemID;

    /// <summary>Puts the model into the world, below a pickup or whatever else holds it.</summary>
    public virtual SceneObject SpawnLootModel(SceneObject parent)
    {
        var shown = modelPrefab!.Create(parent.Place.Position + worldOffset, parent);
        shown.Place.LocalScale = worldScale;
        return shown;
    }
}
