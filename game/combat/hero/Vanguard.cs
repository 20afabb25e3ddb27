using Corvane;

/// <summary>The hero of the first class, as it stands in a player's object.</summary>
static class Vanguard
{
    static readonly Color light = Color.Hex("#00FFFD");

    public static readonly Template Template = new("Vanguard", Build);

    static readonly Template teleport = new("Hero Teleport", () => new SceneObject("Hero Teleport", Effects.Teleport(light).AndEnd()));

    public static SceneObject Build()
    {
        var rig = HeroRig.Build();
        var body = new SceneObject("Body").At(new Vector3(0, 2.6f, 0));
        var hit = new SceneObject("Hit", Sparks());
        var ride = new SceneObject("Ride", new Super());
        var hero = new HeroUnit
        {
            damageTarget = DamageTarget.PLAYER,
            data = App.Definitions.Find<ShipData>(HeroManager.FirstClass)!,
            movementData = App.Definitions.Find<MovementData>("hero_movement")!,
            character = rig.Get<Character>()!,
            super = ride.Get<Super>()!,
            orbiter = new Orbiter(),
            centralBodyTransform = body.Place,
            takeDamagePS = hit.Get<Particles>()!,
            teleportEffect = teleport,
        };
        return new SceneObject("Vanguard",
            new SphereCollider { Radius = 1.6f, Centre = new(0, 2.6f, 0) }, hero, new ClassInfo { hero = hero }, new HeroAbilities { hero = hero }, hero.orbiter, new HeroShooting())
            { Layer = WorldLayers.OtherPlayers }.With(rig, body, hit, ride);
    }

    /// <summary>Chips of armour fly off where the hero is hit.</summary>
    static Particles Sparks() => new(
        new Emitter { Burst = 1, Life = 0.14f, Middle = new(0, 2.8f, 0), Size = 4.5f, Sizes = [0.5f, 1, 0.3f], Shape = SpriteShape.Star, Turned = (0, 90), Colors = [Color.White.Times(1.5f), Color.Hex("#FF5A4D").Times(1.3f)], IsLocal = true },
        new Emitter { Burst = 9, Life = (0.25f, 0.5f), From = EmitFrom.Ball, Radius = 0.9f, Middle = new(0, 2.8f, 0), IsOutward = true, Speed = (10, 22), Drag = 3, Gravity = 40, Size = (0.25f, 0.55f), Sizes = [1, 0.9f, 0], Shape = SpriteShape.Square, Turned = (0, 90), Spin = (-500, 500), Colors = [Color.White.Times(1.3f), light.Times(1.2f), Color.Hex("#FF5A4D")] })
    { PlaysAtOnce = false };
}
