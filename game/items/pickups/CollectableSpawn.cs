/// <summary>Loot that lies in the world: it turns, and shines in the colour of its rarity.</summary>
public abstract class CollectableSpawn : Component
{
    /// <summary>The local hero has collected so many of something.</summary>
    public static Action<ServerObject, int>? SE_ItemPickedUp;

    /// <summary>Of the light around it.</summary>
    public Vector3 particleSystemScale = Vector3.One;

    protected void Show(ServerObject definition, bool spins, bool shines)
    {
        var model = definition.SpawnLootModel(Object);
        if (shines) definition.rarityData.SpawnParticleSystem(Object, particleSystemScale);
        if (spins) model.Place.TurnBy(new Vector3(0, 720, 0), 0.4f).Ease(Ease.Linear).Then(() => model.Place.TurnBy(new Vector3(0, 360, 0), 3).Ease(Ease.Linear).Repeat());
    }
}
