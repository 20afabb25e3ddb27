/// <summary>Something that can be put among the enemies without being one of a species.</summary>
public sealed class UnitData : Definition
{
    public Template unitPrefab = null!;

    /// <summary>It stands below the manager of the enemies.</summary>
    public SceneObject Spawn(Vector3 position) => unitPrefab.Create(position, Quaternion.Identity, UnitManager.Instance.Object);
}
