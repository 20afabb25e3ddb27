using static Corvane.Engine.Shapes;

/// <summary>Cuts that fly out from the hero: the first the way that it points, each further one at a right angle to the last.</summary>
public sealed class SuperSlash : DirectionalAbility
{
    const float Length = 20, Width = 8, Seconds = 0.22f;

    static readonly Color steel = Color.Hex("#13E0C8");
    static readonly Surface edge = new(Color.White) { Glow = steel.Times(0.9f) };

    /// <summary>A crescent as broad as the cut, with its edge ahead.</summary>
    static readonly Model blade = new("Blade") { Enumerable.Range(-6, 13).Select(Piece) };

    static readonly Template slash = new("Super Slash Zone", () => new SceneObject("Slash",
        new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true },
        new BoxCollider { Size = new(Width, 6, Length), Centre = new(0, 3, Length / 2), IsTrigger = true },
        new SelfDestruct { selfdestruct_in = 0.9f },
        new Particles(Enumerable.Range(0, 8).Select(Scar).ToArray()))
    { Layer = WorldLayers.Zones }.With(
        new SceneObject("Blade", new Figure(blade) { CastsShadow = false }, new Plunge(new(0, 0, 2 - Length), Seconds),
            new Trail { Width = Width * 0.5f, Seconds = 0.12f, Color = steel.WithAlpha(0.5f), End = steel.WithAlpha(0) }).At(new(0, 2, Length - 1))));

    public static readonly Template Template = Make("Super Slash", () => new SuperSlash
    {
        length = Length, width = Width, areaDamage = slash, slashSFX = Sound("slash"), initialSFX = Sound("ability_aim"), animationData = AbilityMoves.Cut, animationDelay = AbilityMoves.CutTime,
    });

    /// <summary>One for each cut.</summary>
    public Template areaDamage = slash;

    public SoundData? slashSFX;

    protected override int Count => Quantity;

    protected override void Strike(Quaternion direction, int count)
    {
        for (var i = 0; i < count; i++) areaDamage.Create<AreaDamage>(Place.Position, direction * Turn.Yaw(90 * i)).Initialise(this);
        slashSFX?.PlaySound(Place.Position);
        Shake(0.4f, 2, 1);
    }

    static Part Piece(int index)
    {
        var aside = index / 6f;
        var thick = 1.7f * (1 - aside * aside * 0.8f);
        return Box(Width / 12, 0.16f, thick, 0.1f).At(aside * Width * 0.48f, 0, -aside * aside * 3 - thick / 2).Turned(0, aside * 26, 0).In(edge);
    }

    /// <summary>What it leaves on the ground, as far as it has come.</summary>
    static Emitter Scar(int index) => new()
    {
        Burst = 5, Delay = index * Seconds / 8, Life = (0.3f, 0.55f), From = EmitFrom.Disc, Radius = Width * 0.4f, Middle = new(0, 0.3f, (index + 0.5f) * Length / 8), Speed = (4, 12), Angle = 50, Drag = 2,
        Size = (0.5f, 1.1f), Sizes = [1, 0], Shape = SpriteShape.Spark, Turned = (0, 180), Colors = [Color.White.Times(1.4f), steel.Times(1.3f)],
    };
}
