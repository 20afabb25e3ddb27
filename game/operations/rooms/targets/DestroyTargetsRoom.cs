/*
 * Scatters targets around the start, counts the fallen ones as the main objective and raises
 * SE_OnAllTargetsDestroyed once none is left. Build leaves initializeOnEnter off, so the targets
 * come when the robot or SimulateRoutine calls Initialize. That fills toDestroyList first and
 * subscribes afterwards, because SetupListeners walks through this list. A target's death leads to
 * OnTargetDestroyed, which hides pointers, sets the objective's value and checks for the end.
 */
using Corvane.UI;
using static Corvane.Engine.Shapes;

/// <summary>A wide room full of targets, made for a vehicle. A robot lends the time for it, and nothing begins before it was asked.</summary>
public sealed class DestroyTargetsRoom : Room
{
    /// <summary>
    /// Bounds for chance: 1000 draws in one search and 12 searches make 12000 draws at most before
    /// the room takes what it has.
    /// </summary>
    const int MostTries = 1000, MostSearches = 12;

    /// <summary>Fewer than that, and the places of the template are used.</summary>
    const int FewestFound = 3;

    /// <summary>Where something stands already, a target moves aside by as much.</summary>
    const float NearestGround = 12;

    static readonly Color danger = Color.Hex("#FF4D5E");

    static readonly Model core = new Model("Target")
    {
        Cylinder(3.4f, 1, 0.85f, sides: 8).At(0, 0.5f, 0).In(Paint.Frame), Cylinder(2.2f, 2, 0.7f, sides: 8).At(0, 1.9f, 0).In(Paint.Steel),
        Sphere(2.1f, 14).At(0, 4.8f, 0).In(Paint.RedLight),
        Ring(2.9f, 0.7f, 0.86f, 12).At(0, 4.8f, 0).In(Paint.Frame), Ring(2.7f, 0.5f, 0.9f, 12).At(0, 4.8f, 0).Turned(90, 0, 0).In(Paint.Steel),
        Enumerable.Range(0, 3).Select(i => Box(0.6f, 6, 0.9f, 0.2f).At(Turn.Direction(i * 120).X * 2.9f, 3, Turn.Direction(i * 120).Z * 2.9f)
            .Turned(0, i * 120, 0).In(Paint.Frame)),
    }.Merge();

    /// <summary>
    /// Static fields are set from top to bottom, so core must stay above this one and this one
    /// above reactor, or null would be passed on.
    /// </summary>
    static readonly Template burst = PropTemplates.Broken("Target Burst", core, () => Effects.Explosion(12, danger), fling: 1.8f);

    static readonly Template reactor =
        PropTemplates.Prop("Reactor", core, 5, () => new DamageableObject { healthMultiplier = 2.4f, showsInCurrentTargetUI = true }, "barrel", burst);

    public static readonly Template Target = new("Target", () => PropTemplates.BuildTarget(reactor, 5));

    public Template destroyPrefab = Target;
    public List<DamageableObject> toDestroyList = [];

    /// <summary>How far from the start the targets lie, and how far from each other and from the start they are at least.</summary>
    public float radius = 260, minDistanceToAnotherTarget = 150, minDistanceToStartPosition = 80;

    /// <summary>Against the start, for when chance finds too few places.</summary>
    public List<Vector3> safetyList = [];

    public static Action? SE_OnAllTargetsDestroyed;

    /// <summary>
    /// The value is null where no BattleManager was there to show a pointer.
    /// </summary>
    readonly Dictionary<DamageableObject, TargetPointerBase?> pointers = [];

    public override string Progress => IsInitialized ? $"{toDestroyList.Count(target => target.CurrentHp <= 0)}/{toDestroyList.Count}" : "";
    public override Icon ProgressSign => IsInitialized && CheckAllDestroyed() ? Icons.Check : Icons.Burst;

    internal static SceneObject Build(Surroundings around)
    {
        // The eight spare places stand 45 degrees apart at 230; with unit directions, neighbours
        // are 2 * 230 * sin(22.5°), about 176, from each other, which keeps the minimum of 150.
        var room = new DestroyTargetsRoom
        {
            roomType = RoomType.DESTROY_TARGETS, initializeOnEnter = false, mainObjective = OperationRooms.Objective("destroy_targets"),
            possibleBonusObjectives = [OperationRooms.Objective("reach_combo"), OperationRooms.Objective("lose_no_health")],
            safetyList = [.. Enumerable.Range(0, 8).Select(i => Turn.Direction(i * 45) * 230)],
        };
        return new SceneObject("Target Room", room).With(DestroyTargetsBot.Build(room).At(new(0, 0, 12)));
    }

    public override void Initialize()
    {
        if (IsInitialized) return;
        base.Initialize();
        SpawnTargets((int)mainObjectiveValue!.TargetValue);
        SetupListeners();
    }

    /// <summary>Places as many as there are places for.</summary>
    public void SpawnTargets(int targetCount)
    {
        ClearTargets();
        // The spare list takes no notice of the wanted count. With four wanted, Take cuts its
        // eight places to four; with ten wanted, only eight targets appear.
        foreach (var position in RandomPositionsList(targetCount).Take(targetCount))
        {
            var target = destroyPrefab.Create(startPosition.Object);
            target.Place.LocalPosition = position;
            // The place was set relative to the start, but the ground is asked in world
            // coordinates. Only X and Z of the free spot are taken over; without one within 12 the
            // target stays put.
            if (App.Ground.TryNearest(target.Place.Position, out var free, NearestGround)) target.Place.Position = free with { Y = target.Place.Position.Y };
            toDestroyList.Add(target.Get<DamageableObject>()!);
        }
    }

    /// <summary>Places by chance, or those of the template when hardly any were found.</summary>
    public List<Vector3> RandomPositionsList(int positionCount)
    {
        // The first places may leave no room for the last ones.
        var positions = FindPositions(positionCount);
        // A search starts from an empty list each time. The first full one ends the loop,
        // otherwise the result of the twelfth counts.
        for (var searches = 1; searches < MostSearches && positions.Count < positionCount; searches++) positions = FindPositions(positionCount);
        // With one or two wanted, the count cannot reach FewestFound, so the spare places are used
        // then too.
        return positions.Count >= FewestFound ? positions : safetyList;
    }

    /// <summary>
    /// Compares squares, which spares the root: 150 becomes 22500, and a distance of exactly 150
    /// passes. An empty list passes as well, so the first place only has to keep away from the
    /// start.
    /// </summary>
    public bool CheckAgainstExistingPositions(Vector3 position, List<Vector3> existingPositions) =>
        existingPositions.TrueForAll(other => Vector3.DistanceSquared(position, other) >= minDistanceToAnotherTarget * minDistanceToAnotherTarget);

    /// <summary>
    /// True for an empty list too, so ProgressSign asks for IsInitialized first, or it would show
    /// the check before any target exists.
    /// </summary>
    public bool CheckAllDestroyed() => toDestroyList.TrueForAll(target => target.CurrentHp <= 0);

    public void ClearTargets()
    {
        CleanUpListeners();
        foreach (var target in toDestroyList) target.Object.Destroy();
        toDestroyList = [];
    }

    public void SetupListeners()
    {
        foreach (var target in toDestroyList)
        {
            target.E_OnZeroHealth += OnTargetDestroyed;
            pointers[target] = BattleManager.Instance.OrNone()?.ShowTargetPointer(BattleManager.TargetPointerType.Normal, target.Place.Position);
        }
    }

    public void CleanUpListeners()
    {
        // Removing a handler that was never added does nothing, so this may run before
        // SetupListeners and more than once.
        foreach (var target in toDestroyList) target.E_OnZeroHealth -= OnTargetDestroyed;
        foreach (var pointer in pointers.Values) BattleManager.Instance.OrNone()?.HideTargetPointer(pointer);
        pointers.Clear();
    }

    /// <summary>
    /// The event does not say who fell, so the whole list is looked through and counted afresh;
    /// pointers hidden earlier are hidden again.
    /// </summary>
    public void OnTargetDestroyed()
    {
        foreach (var (target, pointer) in pointers)
            if (target.CurrentHp <= 0) BattleManager.Instance.OrNone()?.HideTargetPointer(pointer);
        mainObjectiveValue!.SetValue(toDestroyList.Count(target => target.CurrentHp <= 0));
        if (CheckAllDestroyed()) SE_OnAllTargetsDestroyed.Raise();
    }

    /// <summary>
    /// There is no yield in here, so the targets take their damage as soon as this is called,
    /// before the caller steps through the returned routine.
    /// </summary>
    public override IEnumerator<Wait> SimulateRoutine()
    {
        if (!IsInitialized) Initialize();
        foreach (var target in toDestroyList) target.TakeDamage(new Damage(target.CurrentHp, DamageTarget.ENVIRONMENT));
        return base.SimulateRoutine();
    }

    List<Vector3> FindPositions(int positionCount)
    {
        var positions = new List<Vector3>();
        for (var tries = 0; tries < MostTries && positions.Count < positionCount; tries++)
        {
            // Pressing the point flat can bring it close to the start: (0.2, 0.9, 0.1) becomes
            // (52, 0, 26), only 58 away, and is dropped for the minimum of 80.
            var position = (App.Chance.InSphere() * radius) with { Y = 0 };
            if (position.LengthSquared() >= minDistanceToStartPosition * minDistanceToStartPosition && CheckAgainstExistingPositions(position, positions))
                positions.Add(position);
        }
        return positions;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        CleanUpListeners();
    }
}
