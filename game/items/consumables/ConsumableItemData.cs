/// <summary>Something that works at once when the local hero walks into it. The backend never hears of it.</summary>
public abstract class ConsumableItemData : VisualizableObject
{
    /// <summary>So far from the edge of the ground it appears at least.</summary>
    const float EdgeDistance = 5;

    [Wording] public string itemName = "";

    /// <summary>Of a <see cref="ConsumableSpawn"/>.</summary>
    public Template itemPrefab = ConsumableSpawn.Template;

    /// <summary>What is seen around it, and on the hero that takes it.</summary>
    public Template? particleSystemPrefab, consumeParticles;

    public SoundData? consumeSFX, spawnSFX;

    /// <summary>It jumps out of what held it.</summary>
    public bool useForceOnSpawn = true;

    /// <summary>Where its name stands.</summary>
    public Vector3 TagOffset;

    public Vector3 particleSystemScale = Vector3.One;

    /// <summary>The list of what works for a while shows it for so many seconds.</summary>
    public bool showNotif;

    public float notificationDuration = 1;

    public static event Action<ConsumableItemData>? SE_ConsumableItemPickedUp;

    public ConsumableSpawn SpawnItem(Vector3 position)
    {
        spawnSFX?.PlaySound();
        var pickup = SpawnItemObject(position).Get<ConsumableSpawn>()!;
        pickup.Setup(this);
        if (useForceOnSpawn) pickup.Place.TossFrom(position);
        return pickup;
    }

    public SceneObject SpawnItemObject(Vector3 position) => itemPrefab.Create(Controls.GetBestPositionFromEdge(position, EdgeDistance), Quaternion.Identity);

    /// <summary>What the hero does with it.</summary>
    public virtual void UsePickup()
    {
        consumeSFX?.PlaySound();
        ShowOnHero();
        SE_ConsumableItemPickedUp.Raise(this);
    }

    /// <summary>Drops it before the hero's feet.</summary>
    public virtual void SpawnOnPlayer()
    {
        var hero = HeroManager.localHero!.Place;
        SpawnItem(hero.Position + (hero.Forward + hero.Up) * 5);
    }

    public SceneObject SpawnLootModel(SceneObject parent) => Sized(modelPrefab!.Create(parent.Place.Position + worldOffset, parent));
    public SceneObject SpawnLootModel(Vector3 position) => Sized(modelPrefab!.Create(position + worldOffset));

    public SceneObject? SpawnParticleSystem(SceneObject parent)
    {
        var effect = particleSystemPrefab?.Create(parent);
        effect?.Place.LocalScale = particleSystemScale;
        return effect;
    }

    protected void ShowOnHero()
    {
        if (HeroManager.localHero.OrNone() is { } hero) consumeParticles?.Create(hero.Place.Position);
    }

    SceneObject Sized(SceneObject model)
    {
        model.Place.LocalScale = worldScale;
        return model;
    }
}
