/// <summary>
/// The base of what several bosses can do. It stands beside the boss, hits as hard as that, and ends with it: what has not come down by then never does.
/// </summary>
public abstract class BaseAttack : Component
{
    public EnemyUnit enemyUnit = null!;

    /// <summary>Seconds from the call until it is over.</summary>
    public abstract float Length { get; }

    /// <summary>The boss has come into play.</summary>
    public virtual void Initialise()
    {
        enemyUnit.E_UnitDied += CleanUp;
        enemyUnit.E_UnitCleaned += CleanUp;
    }

    /// <summary>Begins. At the end, unless the boss falls first, it says so.</summary>
    public abstract void Play(Action? onComplete = null);

    public virtual void CleanUp(Unit unit)
    {
        enemyUnit.E_UnitDied -= CleanUp;
        enemyUnit.E_UnitCleaned -= CleanUp;
        StopRoutines();
    }

    protected override void OnCreated() => enemyUnit ??= Get<EnemyUnit>()!;
    protected override void OnEnabled() => Initialise();
}
