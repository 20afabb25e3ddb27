/// <summary>Marks the root of an area's scene. With the area go the enemies that came into play there, since there is no ground left for them.</summary>
sealed class Area(Outskirt outskirt) : Component
{
    const float Surroundings = 100;

    public readonly AreaData data = outskirt.Area;

    protected override void OnDestroyed()
    {
        if (UnitManager.Instance.OrNone() is not { } units) return;
        units.DespawnEnemies(units.activeUnits.Where(unit => Vector3.Distance(unit.Place.Position, outskirt.Centre) < Surroundings).ToArray());
    }
}
