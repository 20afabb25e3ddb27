/// <summary>Something that is only shown, such as the picture of an offer.</summary>
public sealed class CatalogItemData : VisualizableObject
{
    public string id => Id;
    public VisualType itemType => displayType;
}
