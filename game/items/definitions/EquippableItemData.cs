/// <summary>
/// The base of definitions that the hero can wear. Its <see cref="VisualizableObject.model"/> goes with the joints of the hero's figure: <c>figure.Wear(slot,
/// data.model)</c>; that of a weapon is held in the hand, on "Trigger_Right".
/// </summary>
public abstract class EquippableItemData : ItemData
{
    /// <summary>What covers an item that nobody has identified yet.</summary>
    public static readonly Surface UIUnidentifiedMaterial = new(Color.Hex("#1B1F3F"))
        { Rim = Color.Hex("#FFB02E"), Outline = Color.Hex("#FFB02E"), OutlineWidth = 0.06f };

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

    /// <summary>A gun is seen from the side, a backpack from behind.</summary>
    public override float BestSide => type switch { EquippableSlotType.Weapon => 72, EquippableSlotType.Backpack => 205, _ => base.BestSide };

    public override ServerObjectType serverObjectType => ServerObjectType.LOOT_ITEM;
    public override Template itemPrefab => EquippableItemSpawn.Template;

    /// <summary>A new copy at the level of the hero's class.</summary>
    public EquippableItem Roll()
    {
        var item = new EquippableItem(this);
        item.Roll();
        return item;
    }

    public override SceneObject SpawnItem(Vector3 position) => SpawnExisting(Roll(), position);

    public SceneObject SpawnItem(Vector3 position, int level) => SpawnExisting(new EquippableItem(this, level), position);

    public override SceneObject SpawnPredeterminedItem(Vector3 position, bool spawnAtMaxStats)
    {
        var item = new EquippableItem(this);
        item.PredeterminedRoll(spawnAtMaxStats);
        return SpawnExisting(item, position);
    }

    public override SceneObject SpawnExisting(EquippableItem? item, Vector3 position)
    {
        var pickup = SpawnItemObject(position);
        pickup.Get<EquippableItemSpawn>()!.Setup(item!);
        return pickup;
    }

    protected override bool KeepsImage => true;

    /// <summary>The item by itself, as it would sit on a body, but without one.</summary>
    protected override Template MakeTemplate() => new(Id, () =>
    {
        var figure = new Figure(HeroSkeleton.Joints);
        var mesh = new SceneObject("mesh", figure).At(pivotOffset);
        if (IsSeparate) specialPrefab!.Create(mesh);
        else figure.Wear(type.ToString(), model);
        return new SceneObject(Id).With(mesh);
    });

    /// <summary>Parts of the body are always worn, whatever the data say.</summary>
    bool IsSeparate => usesPrefab && specialPrefab is not null && type is (EquippableSlotType.Weapon or EquippableSlotType.Backpack);
}
