/*
 * Builds the scene objects that pack abilities put on the ground or on units, and maps each listed
 * EnemyPackAbility to a template carrying its ability component. An ability takes its hazard from
 * here as a field default, creates it at a point, and does the hurting itself or sets the damage
 * on what it created. The bombs and the charge run on PackFuse, which shows the mark, swells the
 * figure and then creates the blast handed to it. Static fields are set from top to bottom, so
 * whatever an initialiser reads directly has to stand above it.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What packs do with the ground, and the templates of their abilities. All of it ends by itself.</summary>
static class PackHazards
{
    /// <summary>
    /// Both radii here only size marks and effects. The hurting uses separate constants: 17 again
    /// in PackDeathExplosion and PackTornadoPull, 14 again in PackIceExplosion. Change them
    /// together, or the mark no longer shows where it hurts. With the default seven seconds between
    /// waves, traps that live for nine overlap the next wave by about two, while orbs, which come
    /// two seconds after their warning and live for seven, go about when the next ones appear.
    /// </summary>
    const float FreezeRadius = 14, BlastRadius = 17, TrapDelay = 1.2f, TrapLife = 9, OrbLife = 7, WallLife = 6;

    /// <summary>
    /// The surfaces below read ice as the class is initialised, so it must stay above them; further
    /// down it would still be a default colour when they copy from it.
    /// </summary>
    static readonly Color ice = Color.Hex("#7FE3FF"), fire = Color.Hex("#FF7A33"), sand = Color.Hex("#FFE3B0"), gold = Color.Hex("#FFC93C");
    static readonly Surface crystal = new(ice) { Glow = ice.Times(0.15f), Outline = Color.Hex("#1450B8"), OutlineWidth = 0.08f };
    static readonly Surface snow = new(Color.White) { Glow = ice.Times(0.1f), Outline = Color.Hex("#1450B8"), OutlineWidth = 0.08f };

    /// <summary>
    /// Only what is seen. PackFuse creates it after the charge's three seconds, while
    /// PackDeathExplosion deals the damage on a timer of its own with the same length.
    /// </summary>
    static readonly Template chargeBlast = new("Pack Charge Blast", () => new SceneObject("Pack Charge Blast", Effects.Explosion(BlastRadius, fire).AndEnd()));
    static readonly Template iceBlast =
        new("Ice Bomb Blast", () => new SceneObject("Ice Bomb Blast", ZoneTemplates.EnemyBurst(FreezeRadius, ice, SpriteShape.Star).AndEnd()));

    /// <summary>Sparks and arrows that a fast one leaves behind.</summary>
    public static readonly Template Haste = new("Pack Haste", () => new SceneObject("Pack Haste", new UnitSign(), new Particles(
        new Emitter { Rate = 6, Life = (0.5f, 0.8f), From = EmitFrom.Disc, Radius = 1.8f, Middle = new(0, 1, 0), Speed = (5, 9), Size = (1.1f, 1.7f),
            Sizes = [0.3f, 1, 0], Shape = SpriteShape.Arrow, Colors = [Color.White.Times(1.3f), gold.Times(1.2f), gold] },
        new Emitter { Rate = 22, Life = (0.25f, 0.45f), From = EmitFrom.Ball, Radius = 1.5f, Middle = new(0, 1.4f, 0), Size = (0.5f, 1), Sizes = [1, 0],
            Colors = [gold.WithAlpha(0.7f), gold.WithAlpha(0)] })));

    /// <summary>As wide to each side as it is scaled.</summary>
    public static readonly Template WideMark = new("Wide Mark", () => new SceneObject("Wide Mark", new Marker { Radius = 1 }));

    /// <summary>Ticks for three seconds, and goes up.</summary>
    public static readonly Template Charge =
        new("Pack Charge", () => new SceneObject("Pack Charge", new PackFuse { seconds = 3, radius = BlastRadius, blast = chargeBlast },
        new Figure(new Model("Charge")
        {
            Sphere(1, 10).At(0, 1, 0).In(Paint.Dark), Ring(1.1f, 0.3f, 0.8f, 10).At(0, 1, 0).In(Paint.RedLight),
            Cylinder(0.3f, 0.5f).At(0, 2, 0).In(Paint.Steel),
            Sphere(0.24f, 8).At(0, 2.4f, 0).In(Paint.OrangeLight),
        })));

    /// <summary>
    /// Smoke and a whirl without any force in them; the pull comes from PackTornadoPull. The first
    /// emitter starts on the rim of the blast and has a negative outward speed, so its smoke runs
    /// towards the middle and shows which way one is drawn.
    /// </summary>
    public static readonly Template Tornado = new("Pack Tornado", () => new SceneObject("Pack Tornado", new Particles(
        new Emitter { Burst = 40, Rate = 80, Length = 0.9f, Life = (0.5f, 1), From = EmitFrom.Rim, Radius = BlastRadius, IsOutward = true, Speed = (-30, -18),
            Middle = new(0, 0.6f, 0), Size = (1.2f, 2.6f), Sizes = [0.3f, 1, 0.6f, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-200, 200),
            Colors = [sand.WithAlpha(0.2f), sand, Color.White.WithAlpha(0.4f)] },
        new Emitter { Burst = 20, Rate = 60, Length = 1, Life = (0.4f, 0.8f), From = EmitFrom.Rim, Radius = 2, Speed = (14, 30), Angle = 14,
            Size = (1.6f, 3.4f),
            Sizes = [0.4f, 1, 1, 0], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-400, 400),
            Colors = [sand, Color.White.WithAlpha(0.8f), sand.WithAlpha(0)] }).AndEnd())
        .With(new SceneObject("Whirl", new Sprout()).With(Twister.Build(6, 13, sand, SpriteShape.Disc))));

    /// <summary>Grows for a second and a half, and bursts.</summary>
    public static readonly Template IceBomb =
        new("Ice Bomb", () => new SceneObject("Ice Bomb", new PackFuse { seconds = 1.5f, radius = FreezeRadius, blast = iceBlast },
        new Figure(new Model("Ice Bomb")
        {
            Cone(1, 4.6f, 5).At(0, 1.9f, 0).In(crystal), Cone(0.7f, 3, 5).At(0.9f, 1.1f, 0.3f).Turned(0, 0, -24).In(snow),
            Cone(0.7f, 3, 5).At(-0.8f, 1.1f, 0.4f).Turned(10, 0, 24).In(crystal), Cone(0.6f, 2.6f, 5).At(0, 0.9f, -0.9f).Turned(-26, 0, 0).In(snow),
        })));

    /// <summary>Stops everybody and every shot until it has melted.</summary>
    public static readonly Template IceWall = new("Ice Wall", () =>
    {
        // The same collider goes to the scene object and to DisableCollision, which gets 6.7
        // seconds against the 6 of MeltingWall. It is 12 wide and stands on the ground, being 6
        // high with its centre at 3. The six blocks sit at -5, -3 and so on up to 5, each 2.3
        // wide, so neighbours overlap and cover that width. Their heights come from i * 7 % 4 and
        // run 5, 6.5, 6, 5.5, 5, 6.5.
        var wall = new BoxCollider { Size = new(12, 6, 2), Centre = new(0, 3, 0) };
        // What is left of it in the end bars nobody's way.
        return new SceneObject("Ice Wall", wall, new DisableCollision { c = wall, disable_in = WallLife + 0.7f }, new MeltingWall { seconds = WallLife },
        new Figure(new Model("Ice Wall")
        {
            Enumerable.Range(0, 6).Select(i => Box(2.3f, 5 + i * 7 % 4 * 0.5f, 2, 0.2f, 0.7f).At(i * 2 - 5, 2.3f, i % 2 * 0.3f).Turned(0, i * 17, i % 3 * 4 - 4)
                .In(i % 2 == 0 ? crystal : snow)),
        })) { Layer = WorldLayers.Default };
    });

    /// <summary>
    /// PackElectricOrb hangs the orb on this holder, 5 to the side, so turning the holder makes the
    /// orb circle. At 3.2 seconds a turn, a life of 7 gives a little over two rounds.
    /// </summary>
    public static readonly Template OrbHolder =
        new("Orb Holder", () => new SceneObject("Orb Holder", new Turntable(), new SelfDestruct { selfdestruct_in = OrbLife }));

    /// <summary>
    /// It carries no damage yet: PackMotionTrap calls Initialise right after creating it. It also
    /// looks up the Marker on the root and fills it over setActiveDelay, so the marker has to stay
    /// on the same object as the MotionTrap.
    /// </summary>
    public static readonly Template SpikeTrap = new("Spike Trap", () =>
    {
        // Nine cones in a grid of three by three: i % 3 gives the column and i / 3 the row, so i =
        // 5 lands at (1.5, 0). The plate's red studs use the same sums and lie under the spikes.
        // The offset of -3 is repeated as spikeStartPosition below, so change both.
        var spikes = new SceneObject("Spikes",
            new Figure(new Model("Spikes")
            { Enumerable.Range(0, 9).Select(i => Cone(0.34f, 2.6f, 5).At((i % 3 - 1) * 1.5f, 1.2f, (i / 3 - 1) * 1.5f).In(Paint.Shell)) })).At(new(0, -3, 0));
        // Inactive at first, so the burst does not play when the trap is laid. MotionTrap receives
        // it as ps.
        var splinters = new SceneObject("Splinters", new Particles(new Emitter { Burst = 18, Life = (0.25f, 0.5f), From = EmitFrom.Disc, Radius = 2,
            Speed = (16, 34), Angle = 24, Gravity = 70, Size = (0.3f, 0.6f), Sizes = [1, 0], Streak = 0.05f,
            Colors = [Color.White.Times(1.4f), Color.Hex("#FF4D5E").Times(1.3f)] })) { IsActive = false };
        // Spikes and splinters are handed to MotionTrap and also added as children, so they stand
        // where the trap stands. The trigger's radius of 2.6 is half the plate's width: it touches
        // the edges but leaves out the corners.
        return new SceneObject("Spike Trap",
            new MotionTrap
            {
                ps = splinters,
                damageTarget = DamageTarget.PLAYER, allowMultipleTriggers = true, setActiveDelay = TrapDelay, timeoutInSeconds = 0,
                spike = spikes.Place, spikeStartPosition = new(0, -3, 0), enterSFX = App.Definitions.Find<SoundData>("trap_out"),
                exitSFX = App.Definitions.Find<SoundData>("trap_in"),
            },
            new SphereCollider { Radius = 2.6f, IsTrigger = true }, new SelfDestruct { selfdestruct_in = TrapLife },
            new Marker { Radius = 3.1f, Shape = MarkerShape.Ring },
            new Figure(new Model("Plate") { Box(5.2f, 0.24f, 5.2f, 0.2f).At(0, 0.06f, 0).In(Paint.Frame),
                Enumerable.Range(0, 9).Select(i => Cylinder(0.46f, 0.1f, sides: 8).At((i % 3 - 1) * 1.5f, 0.2f, (i / 3 - 1) * 1.5f).In(Paint.RedLight)) }))
            { Layer = WorldLayers.Zones }.With(spikes, splinters);
    });

    /// <summary>The templates of the abilities. What hurts shows itself first, for it hurts a lot.</summary>
    public static readonly Dictionary<EnemyPackAbility, Template> Abilities = new()
    {
        [EnemyPackAbility.SPEED] = Ability("Pack Speed", () => new PackSpeedIncrease { displayName = "PackSpeed" }),
        [EnemyPackAbility.TORNADO] = Ability("Pack Tornado Pull",
            () => new PackTornadoPull { displayName = "PackTornado", startSFX = Sound("pack_warning"), explodeSFX = Sound("pack_tornado") }),
        [EnemyPackAbility.DEATH_EXPLOSION] = Ability("Pack Death Explosion",
            () => new PackDeathExplosion { displayName = "PackDeathExplosion", startSFX = Sound("pack_fuse"), explodeSFX = Sound("pack_explosion") }),
        [EnemyPackAbility.ICE_FREEZE] = Ability("Pack Ice Explosion",
            () => new PackIceExplosion { displayName = "PackIceFreeze", startSFX = Sound("pack_ice"), explodeSFX = Sound("pack_ice_burst") }),
        [EnemyPackAbility.ICE_WALL] = Ability("Pack Ice Wall", () => new PackIceWall { displayName = "PackIceWall", startSFX = Sound("pack_ice") }),
        [EnemyPackAbility.ELECTRIC_ORB] = Ability("Pack Electric Orb", () => new PackElectricOrb { displayName = "PackElectricOrb" }),
        [EnemyPackAbility.MOTION_TRAP] = Ability("Pack Motion Trap", () => new PackMotionTrap { displayName = "PackMotionTrap" }),
    };

    /// <summary>
    /// The factory calls ability() on each run, so no two objects share a component, and the sounds
    /// are looked up then rather than when the dictionary is filled.
    /// </summary>
    static Template Ability(string name, Func<PackAbility> ability) => new(name, () => new SceneObject(name, ability()));
    /// <summary>
    /// May give null for an unknown id; the abilities play their sounds with ?. and stay silent
    /// then.
    /// </summary>
    static SoundData? Sound(string id) => App.Definitions.Find<SoundData>(id);
}
