/*
 * Sends a burning saw from the hero to the units around the aim. Strike collects colliders with a
 * physics query, creates the disc, ties its AreaDamage to this ability and gives its FireBladeDisc
 * the units to visit. The damage comes from the trigger sphere on the disc, not from Strike.
 * Sphere, ring marker and trail are sized by Reach, so what is seen keeps to what is hit.
 */
using static Corvane.Engine.Shapes;

/// <summary>A large burning saw that visits everybody around its mark, again and again, in no hurry.</summary>
public sealed class FireBlade : TargetAbility
{
    /// <summary>It is slow, so it saws all that is near it.</summary>
    const float Reach = 5;

    static readonly Color fire = Color.Hex("#FF7A33");

    /// <summary>
    /// The nine teeth stand 40 degrees apart, 2.2 from the middle; tooth 3, for example, sits at
    /// 120 degrees and is turned to 178, so that it leans along the way of the turn.
    /// </summary>
    static readonly Model saw = new("Saw")
    {
        Ring(2, 0.36f, 0.55f, 18).In(Paint.Steel),
        Ring(1.2f, 0.5f, 0.6f, 14).In(Paint.OrangeLight),
        Enumerable.Range(0, 9).Select(i => Cone(0.4f, 1.3f, 4).At(Turn.Direction(i * 40).X * 2.2f, 0, Turn.Direction(i * 40).Z * 2.2f)
            .Turned(90, i * 40 + 58, 0).In(Paint.OrangeLight)),
    };

    static readonly Template blade = new("Fire Blade Disc", () => new SceneObject("Fire Blade",
        new FireBladeDisc(), new AreaDamage { damageTarget = EnemiesAndThings, allowMultipleTriggers = true, damageOnStay = true, timeoutInSeconds = 600 },
        new SphereCollider { Radius = Reach, IsTrigger = true }, new Marker { Shape = MarkerShape.Ring, Radius = Reach, Color = fire.WithAlpha(0.6f) },
        new Trail { Width = Reach, Seconds = 1.2f, Color = fire.WithAlpha(0.8f), End = Color.Hex("#E0401F").WithAlpha(0) },
        new SoundSource { Cue = PowerCues.Blade, SpatialBlend = 1, IsLooping = true, MaxDistance = 70, PlaysAtOnce = true },
        new Particles(new Emitter { Rate = 70, Life = (0.2f, 0.5f), From = EmitFrom.Rim, Radius = Reach * 0.8f, IsOutward = true, Speed = (8, 18),
            Gravity = 20, Size = (0.3f, 0.6f),
            Sizes = [1, 0], Streak = 0.05f, Colors = [Color.Hex("#FFF3C4").Times(1.4f), fire.Times(1.3f)] }))
    { Layer = WorldLayers.Zones }.With(Saw()));

    public static readonly Template Template = Make("Fire Blade", () => new FireBlade
    {
        networkSync = false, targetRadius = 40, targetObjectPrefab = AimMarks.Range, initialSFX = Sound("ability_aim"), releaseSFX = Sound("bomb_throw"),
        animationData = AbilityMoves.Cut,
    });

    public Template discObject = blade;

    /// <summary>
    /// One buffer serves each cast, and its ten slots limit how many colliders a query can bring
    /// back.
    /// </summary>
    readonly Collider?[] inRangeEnemies = new Collider?[10];

    static SceneObject Saw()
    {
        // Ten thousand turns of 0.2 seconds make 2000 seconds, so the saw does not stop turning
        // before the 600 seconds of its damage have run out.
        var turning = new SceneObject("Saw", new Figure(saw), new AutoMove { endValue = new(0, 360, 0), duration = 0.2f, numberOfLoops = 10_000 });
        // Takes 2.9 as the radius of the model and stretches it to Reach, a factor of about 1.72.
        turning.Place.LocalScale = new Vector3(Reach / 2.9f);
        return turning;
    }

    protected override void Strike(Vector3 aim, int count)
    {
        App.Physics.Overlap(aim, targetRadius, inRangeEnemies, UnitManager.EnemyMask);
        var disc = discObject.Create(Place.Position + new Vector3(0, 1.6f, 0), Quaternion.Identity);
        disc.Get<AreaDamage>()!.Initialise(this);
        // Empty slots and colliders without a Unit both give null, which OfType drops; the list
        // may therefore be empty.
        disc.Get<FireBladeDisc>()!.Visit([.. inRangeEnemies.Select(found => found?.Get<Unit>()).OfType<Unit>()]);
    }
}
