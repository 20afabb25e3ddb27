/// <summary>A consumable that lies in the world. It works once, for the local hero alone.</summary>
public sealed class ConsumableSpawn : Component
{
    const float ShrinkTime = 0.2f;

    /// <summary>Bosses lose many of a kind. Those that lie so near to each other share one name, or nobody would see the fight for names.</summary>
    const float SharedNameDistance = 12;

    public static readonly Template Template = new("Consumable Pickup", () =>
        new SceneObject("Pickup", new ConsumableSpawn(), new SphereCollider { Radius = 2.4f, Centre = new(0, 1.2f, 0), IsTrigger = true })
            { Layer = WorldLayers.Zones });

    public bool Collected;
    public ConsumableItemData spawnData = null!;
    public Action? PickedUp;

    public void Setup(ConsumableItemData data)
    {
        spawnData = data;
        var hover = new ModelHover { topPos = 0.5f, upTime = 0.9f, downTime = 0.9f };
        var holder = new SceneObject("Hover", hover);
        holder.SetParent(Object, keepWorldPlace: false);
        var model = data.SpawnLootModel(holder);
        hover.StartNew();
        data.SpawnParticleSystem(Object);
        model.Place.SpinAsLoot();
        var name = CVLocalization.GetTranslation(data.itemName);
        if (NotifLayer.Instance.OrNone()?.IsNamed(name, Place.Position, SharedNameDistance) == true) return;
        NotifLayer.ShowNotif(name, NotifLayer.NotifType.ITEM, Color.White, this, data.TagOffset, null, PickedUp);
    }

    public void PickUp()
    {
        if (Collected) return;
        Collected = true;
        Use();
        Place.ScaleTo(0, ShrinkTime).Then(Object.Destroy);
        PickedUp.Raise();
    }

    public void Use() => spawnData.UsePickup();

    protected override void OnContactEnter(Collider other)
    {
        if (other.Object.Layer == WorldLayers.LocalPlayer) PickUp();
    }
}
