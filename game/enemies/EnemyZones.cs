/// <summary>What enemies do to the ground around them, in one blow. Bosses have their own.</summary>
static class EnemyZones
{
    /// <summary>
    /// The colliders below are 0.3 smaller than these radii, so a quake strikes within 8.7 and the
    /// leaves within 10.7, just inside what is drawn.
    /// </summary>
    const float QuakeRadius = 9, LeafRadius = 11;

    /// <summary>
    /// Kept above the templates because static fields are set from top to bottom; a template that
    /// ran its look at once would otherwise find empty colours.
    /// </summary>
    static readonly Color dust = Color.Hex("#B9A98C"), fire = Color.Hex("#FF7A33"), ice = Color.Hex("#7FE3FF"), leaf = Color.Hex("#7BD43A");

    /// <summary>
    /// The look goes in as a function, which runs inside the builder, so every quake built gets
    /// particles of its own.
    /// </summary>
    public static readonly Template DustQuake = Quake("Metalon Quake", () => Effects.Explosion(QuakeRadius, dust));
    public static readonly Template FireQuake = Quake("Firelon Quake", () => Effects.Explosion(QuakeRadius, fire));
    /// <summary>
    /// Only the look differs from the other two quakes; reach and blow come from the same helper.
    /// </summary>
    public static readonly Template IceQuake = Quake("Icelon Quake", () => ZoneTemplates.EnemyBurst(QuakeRadius, ice, SpriteShape.Star));

    /// <summary>The leaves turn for a second, and then cut.</summary>
    public static readonly Template Leaves = new("Leaf Storm", () => new SceneObject("Leaf Storm",
        Blow(), new SphereCollider { Radius = LeafRadius - 0.3f, IsTrigger = true, IsEnabled = false }, new Particles(
            new Emitter { Burst = 20, Rate = 70, Length = 1.05f, Life = (0.5f, 0.9f), From = EmitFrom.Rim, Radius = LeafRadius * 0.9f, Speed = (3, 9),
                Middle = new(0, 0.4f, 0), Size = (1.6f, 3), Sizes = [0.4f, 1, 0.6f, 0], Shape = SpriteShape.Arrow, Turned = (0, 360), Spin = (-500, 500),
                Colors = [leaf.Times(1.2f), leaf, Color.Hex("#2F9E44")] },
            new Emitter { Burst = 90, Delay = 1, Life = (0.35f, 0.7f), From = EmitFrom.Disc, Radius = LeafRadius * 0.9f, Middle = new(0, 1, 0),
                IsOutward = true,
                Speed = (16, 34), Drag = 3, Size = (1.8f, 3.4f), Sizes = [1, 0.8f, 0], Shape = SpriteShape.Arrow, Turned = (0, 360), Spin = (-700, 700),
                Colors = [Color.White.Times(1.2f), leaf.Times(1.2f), leaf] },
            new Emitter { Burst = 1, Delay = 1, Life = 0.35f, Middle = new(0, 0.14f, 0), Size = LeafRadius * 2, Sizes = [0.4f, 0.95f, 1],
                Shape = SpriteShape.Ring,
                IsFlat = true, Colors = [Color.White.Times(1.3f), leaf.Times(1.2f), leaf.WithAlpha(0)] }).AndEnd()) { Layer = WorldLayers.Zones });

    /// <summary>
    /// The collider is on from the start, so the blow can land at once, whereas the leaves begin
    /// with theirs switched off.
    /// </summary>
    static Template Quake(string name, Func<Particles> look) => new(name, () => new SceneObject(name,
        Blow(), new SphereCollider { Radius = QuakeRadius - 0.3f, IsTrigger = true }, look().AndEnd()) { Layer = WorldLayers.Zones });

    /// <summary>
    /// A method and not a shared field, so each zone built holds its own AreaDamage and none is
    /// attached to two objects.
    /// </summary>
    static AreaDamage Blow() => new() { damageTarget = DamageTarget.PLAYER, allowMultipleTriggers = true, timeoutInSeconds = 0.15f };
}
