/// <summary>
/// Loot that lies in the world until the local hero walks into it: it turns above the ground, shines in the colour of its rarity, and bears its name.
/// Other players' heroes pass through it.
/// </summary>
public abstract class CollectableSpawn : Component
{
    const float Reach = 2.6f;
    const float Height = 2.2f;

    /// <summary>Larger than it is worn, to be seen from afar.</summary>
    const float Size = 1.4f;

    const float SecondsToGrow = 0.35f;

    /// <summary>What does not turn looks at the camera.</summary>
    internal const float TowardsPlayer = 225;

    static readonly Vector3 nameOffset = new(0, 6, 0);

    /// <summary>The local hero has collected so many of something.</summary>
    public static Action<ServerObject, int>? SE_ItemPickedUp;

    /// <summary>It can be collected once.</summary>
    public bool Collected;

    /// <summary>The player has got already what it holds, and only sees it come.</summary>
    public bool IsGranted;

    /// <summary>Of the light around it.</summary>
    public Vector3 particleSystemScale = Vector3.One;

    public Action? E_ItemPickedUp;

    public ServerObject Definition { get; private set; } = null!;

    public virtual void PickUp()
    {
        if (!Collected) Use();
    }

    /// <summary>Gives what it holds.</summary>
    public abstract void Use();

    protected static Template MakeTemplate(string name, Func<CollectableSpawn> make) => new(name, () =>
        new SceneObject(name, make(), new SphereCollider { Radius = Reach, Centre = new(0, 1.5f, 0), IsTrigger = true }) { Layer = WorldLayers.Zones });

    protected void Show(ServerObject definition, bool spins, bool shines, string? name = null)
    {
        Definition = definition;
        var holder = new SceneObject("model").At(new Vector3(0, spins ? Height : 0, 0));
        holder.Place.LocalScale = new Vector3(Size / 4);
        holder.SetParent(Object, keepWorldPlace: false);
        var model = definition.SpawnLootModel(holder).Place;
        holder.Place.ScaleTo(Size, SecondsToGrow).Ease(Ease.OutBack);
        if (shines) definition.rarityData.SpawnParticleSystem(Object, particleSystemScale);
        if (spins) model.SpinAsLoot();
        else model.LocalRotation = Turn.Yaw(TowardsPlayer);
        if (name is not null) NotifLayer.ShowNotif(name, NotifLayer.NotifType.ITEM, Color.White, this, nameOffset, null, E_ItemPickedUp);
    }

    /// <summary>It is the player's now.</summary>
    protected void Finish(ServerObject definition, int quantity, bool bursts)
    {
        Collected = true;
        E_ItemPickedUp.Raise();
        SE_ItemPickedUp.Raise(definition, quantity);
        PlaySound(SoundManager.INVENTORY_SOUND_NAME.PICKUP);
        if (bursts) definition.rarityData.SpawnPickUpParticleSystem(Place);
        Object.Destroy();
    }

    protected static void PlaySound(SoundManager.INVENTORY_SOUND_NAME sound) => SoundManager.Instance.OrNone()?.PlaySound(sound);

    protected override void OnContactEnter(Collider other)
    {
        if (other.Object.Layer == WorldLayers.LocalPlayer) PickUp();
    }
}
