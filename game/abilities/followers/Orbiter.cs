/// <summary>
/// A ring of small fires, or whatever else an item brings, that turns about the hero and hurts whom it touches. It does not turn with the hero.
/// </summary>
public sealed class Orbiter : Component
{
    public float radius = 10, yOffset = 0.5f;
    public int capacity = 3, currentObjectCount;

    /// <summary>Seconds until one that is missing is replaced, and how many of them are over.</summary>
    public float respawnTime = 5, respawnTimer;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 10;

    public OrbiterData? data;
    public bool isActive;
    public readonly List<OrbiterSlot> slots = [];

    /// <summary>What the orbs hang on.</summary>
    public Place pivotTransform = null!;

    float yaw;

    public bool AtMax => currentObjectCount >= capacity;

    /// <summary>Fills the ring, in place of what was there.</summary>
    public void Initialise(OrbiterData data)
    {
        ResetOrbiter();
        this.data = data;
        for (var i = 0; i < capacity; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / capacity);
            slots.Add(new OrbiterSlot(new(cos * radius, yOffset, sin * radius)));
        }
        for (var i = 0; i < capacity; i++) TryAdd();
        isActive = true;
    }

    public void ResetOrbiter()
    {
        RemoveAll();
        slots.Clear();
        isActive = false;
    }

    /// <summary>Takes an orb from the pool into the last empty slot.</summary>
    public void TryAdd()
    {
        if (slots.FindLast(slot => slot.OrbiterObject is null) is not { } slot) return;
        var orb = (OrbiterObject)PoolManager.Instance.GetPooledObject(data!.orb);
        orb.Object.SetParent(pivotTransform.Object);
        orb.Place.LocalPosition = slot.LocalPosition;
        orb.Place.LocalRotation = Turn.Towards(new(slot.LocalPosition.Z, 0, -slot.LocalPosition.X));
        orb.Activate();
        orb.Initialise(data);
        orb.E_ReturnedToPool += Forget;
        slot.OrbiterObject = orb;
        currentObjectCount++;
    }

    public void Remove(OrbiterObject orb)
    {
        Forget(orb);
        orb.ReturnToPool();
    }

    public void RemoveAll()
    {
        foreach (var slot in slots)
            if (slot.OrbiterObject is { } orb) Remove(orb);
    }

    public void RemoveFirst()
    {
        if (slots.Find(slot => slot.OrbiterObject is not null)?.OrbiterObject is { } orb) Remove(orb);
    }

    protected override void OnCreated()
    {
        var pivot = new SceneObject("Orbits");
        pivot.SetParent(Object, keepWorldPlace: false);
        pivotTransform = pivot.Place;
    }

    protected override void OnFrame()
    {
        if (!isActive || AtMax) return;
        respawnTimer += App.Time.Delta;
        if (respawnTimer < respawnTime) return;
        respawnTimer = 0;
        TryAdd();
    }

    protected override void OnLateFrame()
    {
        if (!isActive) return;
        yaw = (yaw + App.Time.Delta * rotationSpeed) % 360;
        pivotTransform.Rotation = Turn.Yaw(yaw);
    }

    /// <summary>It has gone back to its pool, or is about to.</summary>
    void Forget(PoolableObject orb)
    {
        orb.E_ReturnedToPool -= Forget;
        if (slots.Find(slot => slot.OrbiterObject == orb) is not { } slot) return;
        slot.OrbiterObject = null;
        currentObjectCount--;
    }
}
