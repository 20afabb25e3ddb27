/// <summary>
/// Drifts from one to the next of those whom it shall visit, as long as they live, and goes round so many times. Nobody has to wait for it, but everybody has
/// to get past it.
/// </summary>
public sealed class FireBladeDisc : Component
{
    const int Passes = 5;

    /// <summary>In a second.</summary>
    public float discSpeed = 5;

    public void Visit(IReadOnlyList<Unit> units) => StartRoutine(Fly(units));

    IEnumerator<Wait> Fly(IReadOnlyList<Unit> units)
    {
        for (var pass = 0; pass < Passes; pass++)
            foreach (var unit in units)
            {
                if (unit is not { IsOn: true }) continue;
                var point = unit.centralBodyTransform.Position;
                var seconds = Vector3.Distance(Place.Position, point) / discSpeed;
                Place.MoveTo(point, seconds).Ease(Ease.Linear);
                yield return Wait.Seconds(seconds);
            }
        Object.Destroy();
    }
}
