/// <summary>
/// The base of definitions that the hero can wear. Its <see cref="VisualizableObject.model"/> goes with the joints of the hero's figure: <c>figure.Wear(slot, data.model)</c>;
/// that of a weapon is held in the hand, on "Trigger_Right".
/// </summary>
public abstract class EquippableItemData : ItemData
{
    /// <summary>What every rolled copy does beyond its stats. At most one, so that text and effect agree.</summary>
    public List<ItemAttribute> itemAttributes = [];

    /// <summary>Weapons and backpacks only: <see cref="specialPrefab"/> is carried in the place of the model, for what moves by itself.</summary>
    public bool usesPrefab;

    public Template? specialPrefab;

    /// <summary>Where <see cref="specialPrefab"/> sits on the joint that holds it.</summary>
    public Vector3 equippedPosition, equippedRotation, equippedScale = Vector3.One;

    public abstract EquippableSlotType type { get; }

    public bool UsesPrefab => usesPrefab;
    public Template? SpecialPrefab => specialPrefab;

    public override ServerObjectType serverObjectType => ServerObjectType.LOOT_ITEM;
}
