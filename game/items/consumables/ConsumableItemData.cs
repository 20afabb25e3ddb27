/// <summary>Something that works at once when the local hero walks into it. The backend never hears of it.</summary>
public abstract class ConsumableItemData : VisualizableObject
{
    public Component SpawnItem(Vector3 position) => throw new NotImplementedException();
}
