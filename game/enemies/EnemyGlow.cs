using Corvane.UI;

/// <summary>
/// A soft red light on the ground, as wide as the enemy above it. It tells whoever hurts from all that only shines, also where both have the colours of their
/// world.
/// </summary>
sealed class EnemyGlow(EnemyUnit unit, float girth) : Visual
{
    /// <summary>Above whatever lies flat on the ground, and below the marks of blows.</summary>
    const float Lift = 0.19f;

    /// <summary>It fades towards its edge, which therefore lies outside of the body.</summary>
    const float Width = 6.2f;

    /// <summary>Of one that stands alone. Where several lights meet, each is weaker, or the ground would be red and nobody told apart.</summary>
    const float Strength = 0.8f, Crowding = 0.6f;

    public override (Vector3 Centre, float Radius) Reach => (Place.Position, Width / 2 * girth * Place.Scale.X);

    public override void Draw(DrawList list)
    {
        if (unit.CurrentHp <= 0 || unit.unitRenderer is { IsHidden: true }) return;
        var color = Style.Danger.WithAlpha(Strength / (1 + Crowding * CountNeighbours()));
        list.Add(new Sprite(Place.Position + new Vector3(0, Lift, 0), new Vector2(Width * girth * Place.Scale.X), color, SpriteShape.Soft)
            { Lies = Quaternion.Identity });
    }

    int CountNeighbours()
    {
        var (count, near) = (0, Reach.Radius);
        if (UnitManager.Instance.OrNone() is not { } units) return 0;
        foreach (var other in units.activeUnits)
            if (other != unit && Vector3.DistanceSquared(other.Place.Position, Place.Position) < near * near) count++;
        return count;
    }
}
