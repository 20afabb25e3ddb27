/// <summary>A thing that somebody wants back. Only the hero of this device can pick it up, once.</summary>
public sealed class QuestItemSpawn : Component
{
    const float Reach = 2.6f, Height = 2.2f;

    public QuestItemData itemData = null!;
    public bool _collected;

    /// <summary>It is gone, whoever took it away.</summary>
    public Action<QuestItemSpawn>? E_QuestItemSpawnDestroyed;

    /// <summary>A thing of this kind was picked up, whatever it lay there for.</summary>
    public static event Action<QuestItemData>? SE_QuestItemCollected;

    internal static Template MakeTemplate(string name, Model look) => new(name, () =>
    {
        var model = new SceneObject("Model", new Figure(look)).At(new(0, Height, 0));
        var built = new SceneObject(name, new SphereCollider { Radius = Reach, Centre = new(0, 1.5f, 0), IsTrigger = true }, new QuestItemSpawn(),
            new QuestObjectSpawn()) { Layer = WorldLayers.Thresholds };
        return built.With(model, new SceneObject("Glow", Effects.LootGlow(AreaLooks.Done)), new SceneObject("Beam", Beam()), QuestItemUI.Build());
    });

    public void PickUp()
    {
        if (_collected) return;
        _collected = true;
        SoundManager.Instance.OrNone()?.PlaySound(SoundManager.MISC_SOUNDS.COLLECTED_QUEST_ITEM, hasRandomVolume: false, hasRandomPitch: false, volume: 1,
            pitch: 1);
        SE_QuestItemCollected.Raise(itemData);
        Get<QuestObjectSpawn>()!.Vanish();
    }

    protected override void OnStart() => Object.Find("Model")!.Place.SpinAsLoot();

    protected override void OnDestroyed() => E_QuestItemSpawnDestroyed.Raise(this);

    protected override void OnContactEnter(Collider other) => PickUp();

    /// <summary>No arrow leads to it, so it has to be seen from afar.</summary>
    static Particles Beam() =>
        new(new Emitter { Burst = 1, Rate = 1.4f, Life = 1.6f, Size = 1.6f, Height = 30,
            Colors = [AreaLooks.Done.WithAlpha(0), AreaLooks.Done.WithAlpha(0.4f), AreaLooks.Done.WithAlpha(0)], IsLight = true, IsLocal = true });
}
