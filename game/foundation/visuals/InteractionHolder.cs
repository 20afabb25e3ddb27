/// <summary>Knows where everybody walks, each frame, so that plants can give way to them.</summary>
public sealed class InteractionHolder : Component
{
    const int Most = 100;

    static readonly Vector3[] positions = new Vector3[Most];
    static int count;

    /// <summary>The hero, and all enemies in play.</summary>
    public static ReadOnlySpan<Vector3> Positions => positions.AsSpan(0, count);

    protected override void OnFrame()
    {
        count = 0;
        if (HeroManager.localHero.OrNone() is { } hero) positions[count++] = hero.Place.Position;
        if (UnitManager.Instance.OrNone() is not { } manager) return;
        foreach (var unit in manager.activeUnits)
            if (count < Most) positions[count++] = unit.Place.Position;
    }

    protected override void OnDisabled() => count = 0;
}
