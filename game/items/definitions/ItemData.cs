/// <summary>The base of definitions that can lie in the world to be picked up.</summary>
public abstract class ItemData : ServerObject
{
    /// <summary>The pickup; it carries a <see cref="CollectableSpawn"/>.</summary>
    public virtual Template itemPrefab => ItemSpawn.Template;

    public SceneObject SpawnItemObject(Vector3 position) => itemPrefab.Create(position, Quaternion.Identity);

    /// <summary>Lays it into the world.</summary>
    public virtual SceneObject SpawnItem(Vector3 position)
    {
        var pickup = SpawnItemObject(position);
        pickup.Get<ItemSpawn>()!.Setup(this);
        return pickup;
    }

    /// <summary>A copy with the best or the worst rolls; only equipment has any.</summary>
    public virtual SceneObject? SpawnPredeterminedItem(Vector3 position, bool spawnAtMaxStats) => null;

    /// <summary>Lays an item into the world that was rolled before. Whatever is not rolled ignores the item.</summary>
    public virtual SceneObject SpawnExisting(EquippableItem? item, Vector3 position) => SpawnItem(position);

    /// <summary>Covers every figure of a model with one surface, for what nobody has identified yet.</summary>
    public static void ChangeRendererMaterials(SceneObject model, Surface material) => ForEach(model, figure => figure.Cover = material);

    public static void ChangeOutline(SceneObject model, float multiplier) => ForEach(model, figure => figure.OutlineScale *= multiplier);

    static void ForEach(SceneObject model, Action<Figure> change)
    {
        var figures = new List<Figure>();
        model.CollectBelow(figures);
        figures.ForEach(change);
    }
}
