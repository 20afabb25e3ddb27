/// <summary>
/// Watches over the enemies that a spawner has brought, until they die or leave play. Enemies are used again, so nothing of it stays on them.
/// </summary>
public sealed class SpawnedUnits
{
    readonly List<EnemyUnit> units = [];

    /// <summary>One of them is gone; true when it has died.</summary>
    public Action<bool>? Gone;

    public int Count => units.Count;
    public IReadOnlyList<EnemyUnit> Units => units;

    public void Add(EnemyUnit unit)
    {
        units.Add(unit);
        unit.E_UnitDied += Died;
        unit.OnEnemyUnitDespawned += Despawned;
    }

    /// <summary>Lets go of all of them.</summary>
    public void Clear()
    {
        while (units.Count > 0) Remove(units[^1]);
    }

    /// <summary>They hunt the hero only when they notice it.</summary>
    public void SetDefaultAggro()
    {
        foreach (var unit in units) unit.SetAggroBehaviour(EnemyUnit.AggroType.Default, savePrevious: true);
    }

    void Died(Corvane.Unit unit)
    {
        Remove((EnemyUnit)unit);
        Gone.Raise(true);
    }

    void Despawned(EnemyUnit unit)
    {
        Remove(unit);
        Gone.Raise(false);
    }

    void Remove(EnemyUnit unit)
    {
        units.Remove(unit);
        unit.E_UnitDied -= Died;
        unit.OnEnemyUnitDespawned -= Despawned;
    }
}
