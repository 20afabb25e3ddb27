// Who may come near the hero: a few at a time, while the others wait around them. So one sees whom one fights, and by whom one is hit.
public sealed partial class UnitManager
{
    const int MostNear = 3;
    const float SecondsBetweenTurns = 0.5f;

    /// <summary>Whoever is there stays, unless another is nearer by so much.</summary>
    const float Advantage = 4;

    readonly List<EnemyUnit> near = [];
    float sinceTurns;

    protected override void OnFrame()
    {
        sinceTurns += App.Time.Delta;
        if (sinceTurns < SecondsBetweenTurns) return;
        sinceTurns = 0;
        near.Clear();
        while (near.Count < MostNear && FindNext() is { } next) near.Add(next);
        foreach (var unit in activeUnits) unit.isWaiting = unit.TakesTurns && unit.NoticesHero && !near.Contains(unit);
    }

    EnemyUnit? FindNext()
    {
        EnemyUnit? nearest = null;
        var least = float.PositiveInfinity;
        foreach (var unit in activeUnits)
        {
            if (!unit.TakesTurns || !unit.NoticesHero || near.Contains(unit)) continue;
            var distance = unit.HeroDistance - (unit.isWaiting ? 0 : Advantage);
            if (distance < least) (nearest, least) = (unit, distance);
        }
        return nearest;
    }
}
