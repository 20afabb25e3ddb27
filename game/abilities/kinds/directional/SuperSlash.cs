/*
 * Sends out one or more cutting zones at once, each turned a further 90 degrees from the aim.
 * PostAnimation creates a zone for each cut and ties its damage to the ability through Initialise.
 * A zone joins a damage box over the whole length, a crescent blade that flies along it, and scars
 * on the ground timed to follow. Box, blade, scars and aim share Length and Width, and Seconds
 * paces both blade and scars, so the parts stay in step when a constant changes.
 */
using static Corvane.Engine.Shapes;

/// <summary>Cuts that fly out from the hero: the first the way that it points, each further one at a right angle to the last.</summary>
public sealed class SuperSlash : DirectionalAbility
{
    const float Length = 20, Width = 8, Seconds = 0.26f;

    static readonly Color steel = Color.Hex("#13E0C8");
    static readonly Surface edge = new(Color.Hex("#5FF0DC")) { Glow = steel.Times(0.5f), Rim = Color.White };

    /// <summary>A crescent as broad as the cut, with its edge ahead.</summary>
    static readonly Model blade = new("Blade") { Enumerable.Range(-6, 13).Select(Piece) };

    /// <summary>
    /// The blade is placed at z 19 and its Plunge has an offset of -18, so its way lies between z 1
    /// and 19. The zone must outlive its scars: the last starts after 0.2275 seconds and its sparks
    /// live up to 0.6, which ends at about 0.83, just within the 0.9 of SelfDestruct.
    /// </summary>
    static readonly Template slash = new("Super Slash Zone", () => new SceneObject("Slash",
        new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true },
        new BoxCollider { Size = new(Width, 6, Length), Centre = new(0, 3, Length / 2), IsTrigger = true },
        new SelfDestruct { selfdestruct_in = 0.9f },
        new Particles([.. Enumerable.Range(0, 8).SelectMany(Scar)]))
    { Layer = WorldLayers.Zones }.With(
        new SceneObject("Blade", new Figure(blade) { CastsShadow = false }, new Plunge(new(0, 0, 2 - Length), Seconds) { ease = Ease.Linear },
            new Trail { Width = Width * 0.85f, Seconds = 0.2f, Color = steel.WithAlpha(0.55f), End = steel.WithAlpha(0), IsLight = false })
                .At(new(0, 2, Length - 1))));

    public static readonly Template Template = Make("Super Slash", () => new SuperSlash
    {
        length = Length, width = Width, areaDamage = slash, slashSFX = Sound("slash"), initialSFX = Sound("ability_aim"), animationData = AbilityMoves.Cut,
        animationDelay = AbilityMoves.CutTime,
    });

    /// <summary>One for each cut.</summary>
    public Template areaDamage = slash;

    public SoundData? slashSFX;

    protected override int Count => Quantity;

    protected override void PostAnimation(Quaternion direction, int quantity)
    {
        // Cut 0 follows the aim, 1 to 3 stand at 90, 180 and 270 degrees, and a fifth would lie on
        // the first again. With a quantity of 0 no zone appears, though sound and shake still
        // come.
        for (var i = 0; i < quantity; i++) areaDamage.Create<AreaDamage>(Place.Position, direction * Turn.Yaw(90 * i)).Initialise(this);
        slashSFX?.PlaySound(Place.Position);
        Shake(0.4f, 2, 1);
    }

    static Part Piece(int index)
    {
        // Index runs from -6 to 6, so this runs from -1 at one tip through 0 in the middle to 1 at
        // the other.
        var aside = index / 6f;
        // 2.8 in the middle, thinning to 0.56 at both tips.
        var thick = 2.8f * (1 - aside * aside * 0.8f);
        // Taking off half the thickness puts the front edges on one curve, before the turn: z 0 in
        // the middle, -3 at the tips. Pieces are 0.73 wide but only 0.64 apart, so they overlap
        // and leave no gaps.
        return Box(Width / 11, 0.3f, thick, 0.1f).At(aside * Width * 0.48f, 0, -aside * aside * 3 - thick / 2).Turned(0, aside * 26, 0).In(edge);
    }

    /// <summary>What it leaves on the ground, as far as it has come.</summary>
    static Emitter[] Scar(int index)
    {
        // Index 0 lies at z 1.25 without delay, index 7 at z 18.75 after 0.2275 seconds. The even
        // delays suit the blade's linear ease; another ease would pull the two apart.
        var (at, delay) = (new Vector3(0, 0.14f, (index + 0.5f) * Length / 8), index * Seconds / 8);
        return
        [
            new() { Burst = 1, Delay = delay, Life = 0.5f, Middle = at, Size = Width, Sizes = [1, 0.8f, 0.1f], Shape = SpriteShape.Disc, IsFlat = true,
                Colors = [Color.White.WithAlpha(0.9f), steel.WithAlpha(0.7f), steel.WithAlpha(0)] },
            new() { Burst = 6, Delay = delay, Life = (0.3f, 0.6f), From = EmitFrom.Disc, Radius = Width * 0.45f, Middle = at, Speed = (6, 18), Angle = 50,
                Drag = 2,
                Size = (0.4f, 0.8f), Sizes = [1, 0], Streak = 0.06f, Colors = [Color.White.Times(1.4f), steel.Times(1.2f)] },
        ];
    }
}
