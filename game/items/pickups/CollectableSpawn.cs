/// <summary>Loot that lies in the world: it turns above the ground, and shines in the colour of its rarity.</summary>
public abstract class CollectableSpawn : Component
{
    /// <summary>The local hero has collected so many of something.</summary>
    public static Action<ServerObject, int>? SE_ItemPickedUp;

    const float Height = 2.2f;

    /// <summary>Larger than it is worn, to be seen from afar.</summary>
    const float Size = 1.4f;

    /// <summary>What does not turn looks at the camera.</summary>
    const float TowardsPlayer = 225;

    /// <summary>Of the light around it.</summary>
    public Vector3 particleSystemScale = Vector3.One;

    protected void Show(ServerObject definition, bool spins, bool shines)
    {
        var holder = new SceneObject("model").At(new Vector3(0, spins ? Height : 0, 0));
        holder.Place.LocalScale = new Vector3(Size);
        holder.SetParent(Object, keepWorldPlace: false);
        var model = definition.SpawnLootModel(holder);
        if (shines) definition.rarityData.SpawnParticleSystem(Object, particleSystemScale);
        if (!spins) model.Place.LocalRotation = Turn.Yaw(TowardsPlayer);
        else model.Place.TurnBy(new Vector3(0, 720, 0), 0.4f).Ease(Ease.Linear).Then(() => model.Place.TurnBy(new Vector3(0, 360, 0), 3).Ease(Ease.Linear).Repeat());
    }
}
