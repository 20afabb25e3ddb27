/// <summary>The hero of the first class, as it stands in a player's object.</summary>
static class Vanguard
{
    static readonly Color light = Color.Hex("#00FFFD");
    static readonly Color hurt = Color.Hex("#FF5A4D");
    /// <summary>
    /// Shared by the hit sphere, the body that others aim at and the bursts, so that a shot aimed
    /// at the hero meets its collider. Move them together.
    /// </summary>
    static readonly Vector3 middle = new(0, 2.6f, 0);

    /// <summary>
    /// Static fields are set in the order in which they are written, so teleport and death are
    /// still null while this one is made. Build reads both, and must not run before they are set.
    /// </summary>
    public static readonly Template Template = new("Vanguard", Build);

    /// <summary>The class's picture: its hero in the suit that it begins with.</summary>
    public static readonly Image Portrait = new ModelImage(Pose) { Yaw = 160, Pitch = 8 };

    static readonly Template teleport = new("Hero Teleport", () => new SceneObject("Hero Teleport", Effects.Teleport(light).AndEnd()));
    static readonly Template death = new("Hero Death", () => new SceneObject("Hero Death", Collapse()));

    /// <summary>Enemies keep so far away that one still sees the hero.</summary>
    const float Room = 1.8f;

    /// <summary>
    /// The children come first, because the hero is given references to their components.
    /// HeroUnit.OnCreated looks up the collider, abilities and shooting beside itself, so these
    /// belong on the root and not on a child. The CharacterMover is not built here: the hero finds
    /// it above itself, in the player's object.
    /// </summary>
    public static SceneObject Build()
    {
        var rig = HeroRig.Build();
        // Becomes centralBodyTransform, the point that turrets, ricochets and sticking shots take
        // as their target.
        var body = new SceneObject("Body").At(middle);
        var hit = new SceneObject("Hit", Sparks());
        var ride = new SceneObject("Ride", new Super());
        // Both definitions have to be loaded by now, since the hero reads its class and movement
        // from them later without a null check. The damage target and the layer below are only a
        // start: InitialiseRemotePlayer turns both to the enemy's in a duel room.
        var hero = new HeroUnit
        {
            damageTarget = DamageTarget.PLAYER,
            data = App.Definitions.Find<ShipData>(HeroManager.FirstClass)!,
            movementData = App.Definitions.Find<MovementData>("hero_movement")!,
            character = rig.Get<Character>()!,
            super = ride.Get<Super>()!,
            orbiter = new Orbiter { rotationSpeed = 55 },
            centralBodyTransform = body.Place,
            takeDamagePS = hit.Get<Particles>()!,
            teleportEffect = teleport,
            deathFXPrefab = death,
        };
        // With its centre at 2.6 and a radius of 1.6, the sphere reaches from 1.0 to 4.2 above the
        // hero's origin. The walker's radius of 1.8 is 0.2 wider than that.
        return new SceneObject("Vanguard",
            new SphereCollider { Radius = 1.6f, Centre = middle }, hero, new ClassInfo { hero = hero }, new HeroAbilities { hero = hero }, hero.orbiter,
            new HeroShooting())
            { Layer = WorldLayers.OtherPlayers }.With(rig, body, hit, ride, new SceneObject("Room", new Walker { Radius = Room, IsCarried = true }));
    }

    /// <summary>
    /// Draws a bare figure on the hero's joints, without a HeroUnit, so the picture needs no stats,
    /// vehicle or player.
    /// </summary>
    static void Pose(DrawList list)
    {
        var figure = new Figure(HeroSkeleton.Joints);
        // The figure gets a scene object to belong to; the object itself is not needed by name, as
        // the steps below go through the figure.
        _ = new SceneObject("Portrait", figure);
        // The gear has to be on before the figure is drawn. It comes from HeroRig.DefaultGear, so
        // a change there shows in the portrait too.
        foreach (var (slot, gear) in HeroRig.DefaultGear) HeroRig.Show(figure, slot, gear);
        figure.Draw(list);
    }

    /// <summary>A burst around the hero, and chips of armour that fly off it.</summary>
    static Particles Sparks() => new(
        new Emitter { Burst = 1, Life = 0.13f, Middle = middle, Size = 7.5f, Sizes = [0.5f, 1, 0.4f], Shape = SpriteShape.Star, Turned = (0, 90),
            Colors = [Color.White.Times(1.5f), hurt.Times(1.4f)], IsLocal = true },
        new Emitter { Burst = 1, Life = 0.24f, Middle = new(0, 0.15f, 0), Size = 8, Sizes = [0.4f, 0.9f, 1], Shape = SpriteShape.Ring, IsFlat = true,
            Colors = [hurt.Times(1.3f), hurt.WithAlpha(0)], IsLocal = true },
        new Emitter { Burst = 12, Life = (0.3f, 0.6f), From = EmitFrom.Ball, Radius = 1, Middle = middle, IsOutward = true, Speed = (12, 26), Drag = 3,
            Gravity = 45,
            Size = (0.35f, 0.75f), Sizes = [1, 0.9f, 0], Shape = SpriteShape.Square, Turned = (0, 90), Spin = (-500, 500),
            Colors = [Color.White.Times(1.3f), hurt.Times(1.2f), hurt] })
    { PlaysAtOnce = false };

    /// <summary>The suit gives up: its light goes out in sparks, and smoke stays.</summary>
    static Particles Collapse() => new Particles(
        new Emitter { Burst = 1, Life = 0.3f, Middle = middle, Size = 12, Sizes = [0.3f, 1, 0.2f], Shape = SpriteShape.Star, Turned = (0, 90),
            Colors = [Color.White.Times(1.6f), light.Times(1.4f)] },
        new Emitter { Burst = 1, Life = 0.5f, Middle = new(0, 0.15f, 0), Size = 14, Sizes = [0.2f, 0.8f, 1], Shape = SpriteShape.Ring, IsFlat = true,
            Colors = [light.Times(1.4f), light.WithAlpha(0)] },
        new Emitter { Burst = 22, Life = (0.4f, 0.9f), From = EmitFrom.Ball, Radius = 0.8f, Middle = middle, IsOutward = true, Speed = (8, 22), Drag = 2,
            Gravity = 34,
            Size = (0.3f, 0.6f), Sizes = [1, 0], Streak = 0.08f, Colors = [Color.White.Times(1.5f), light.Times(1.4f), hurt] },
        new Emitter { Rate = 7, Length = 1.6f, Delay = 0.5f, Life = (0.9f, 1.5f), From = EmitFrom.Disc, Radius = 0.9f, Middle = new(0, 0.6f, 0), Speed = (2, 4),
            Size = (1, 2.2f), Sizes = [0.3f, 0.9f, 1.1f], Shape = SpriteShape.Smoke, Turned = (0, 360), Spin = (-30, 30),
            Colors = [Color.Hex("#4A5068").WithAlpha(0), Color.Hex("#4A5068").WithAlpha(0.6f), Color.Hex("#6A7088").WithAlpha(0)] }).AndEnd();
}
