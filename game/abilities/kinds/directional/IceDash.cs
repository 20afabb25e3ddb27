/// <summary>The hero is at the other end of a line of ice, through whatever stood there. It never comes out where one cannot stand.</summary>
public sealed class IceDash : DirectionalAbility
{
    /// <summary>
    /// How much nearer each further try at a landing is. It is exact in binary, so 18 comes down to
    /// exactly 0 after 36 steps.
    /// </summary>
    const float Step = 0.5f;

    static readonly Template trail = new("Ice Dash Trail", () => new SceneObject("Trail", new SelfDestruct { selfdestruct_in = 1.2f }, new Particles(
        new Emitter { Burst = 26, Life = (0.4f, 0.9f), From = EmitFrom.Ball, Radius = 1.3f, Speed = (1, 4), Gravity = -3, Size = (0.5f, 1.3f),
            Sizes = [0.5f, 1, 0],
            Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-160, 160), Colors = [Color.White.Times(1.4f), Ice.Light.Times(1.3f)] },
        new Emitter { Burst = 5, Life = (0.4f, 0.8f), From = EmitFrom.Ball, Radius = 1, Speed = (0, 2), Size = (2, 3.6f), Sizes = [0.6f, 1, 0.8f, 0],
            Shape = SpriteShape.Smoke, Turned = (0, 360), Colors = [Color.White.WithAlpha(0.7f), Color.Hex("#DDF7FF").WithAlpha(0.4f)] })));

    public static readonly Template Template = Make("Ice Dash", () => new IceDash { networkSync = false, dashPS = trail, width = 3, length = 18,
        initialSFX = Sound("ability_aim"), releaseSFX = Sound("ice_dash"), animationData = AbilityMoves.Dash });

    /// <summary>A puff of cold; the way is lined with them.</summary>
    public Template dashPS = null!;

    /// <summary>
    /// Sets the landing. The template's length of 18 is written separately, so changing one leaves
    /// the other as it was.
    /// </summary>
    public float dashDistance = 18;

    /// <summary>
    /// Searches from the far end back, so the hero lands on the farthest walkable point tried, and
    /// what blocks the way between is not looked at. With 18 and 17.5 blocked and 17 free, it lands
    /// at 17.
    /// </summary>
    protected override void PostAnimation(Quaternion direction, int quantity)
    {
        var start = Place.Position;
        var way = Vector3.Transform(Vector3.UnitZ, direction);
        var distance = dashDistance;
        while (distance > 0 && !App.Ground.IsWalkable(start + way * distance)) distance -= Step;
        // One puff every 3 units: a dash of 18 leaves seven, and a distance of 0 still leaves one
        // at the hero.
        for (var at = 0f; at <= distance; at += 3) dashPS.Create(start + way * at + new Vector3(0, 1.6f, 0));
        // At 0 no walkable point was found ahead, and the hero stays.
        if (distance > 0) owner.InstantTeleport(start + way * distance);
    }
}
