/*
 * Builds the templates for shots, muzzle flashes and impacts once, when the class is first used,
 * from a few shared builders. Shot, EnemyShot and Barb make a model straight away and keep it in a
 * lambda, so the objects made from one template share that model but get components of their own.
 * Muzzle and Impact go through Once, which makes a short effect with a time after which it returns
 * to the pool. Hero shots go on the layer OwnShots, enemy shots on EnemyShots.
 */
using static Corvane.Engine.Shapes;

/// <summary>
/// What flies out of the guns of the game, what flashes where it leaves, and what is seen where it ends. Red comes from enemies, every other colour from the
/// hero and its friends.
/// </summary>
static class ShotTemplates
{
    /// <summary>
    /// The colours have to stay above the templates: static fields are set in written order, and
    /// Shot and EnemyShot read their colour while the template fields are being set.
    /// </summary>
    static readonly Color cyan = Color.Hex("#19E3FF");
    static readonly Color mint = Color.Hex("#3DF5B0");
    static readonly Color orange = Color.Hex("#FF9A2E");
    static readonly Color ember = Color.Hex("#FF6A1F");
    static readonly Color violet = Color.Hex("#A45BFF");
    static readonly Color blue = Color.Hex("#3F8CFF");
    static readonly Color red = Color.Hex("#FF3B5C");

    /// <summary>
    /// Thickness and length shape the bolt, trail is in seconds. None of them changes what the shot
    /// hits, since the collider of Shot has a fixed radius.
    /// </summary>
    static readonly Template rifleShot = Shot("Rifle Shot", cyan, thickness: 0.36f, length: 3.2f, trail: 0.1f);
    static readonly Template rifleMuzzle = Muzzle("Rifle Muzzle", cyan, 1.15f);
    static readonly Template rifleImpact = Impact("Rifle Impact", cyan, 1.1f);

    static readonly Template pistolShot = Shot("Pistol Shot", mint, thickness: 0.46f, length: 1.9f, trail: 0.09f);
    static readonly Template pistolMuzzle = Muzzle("Pistol Muzzle", mint, 1.05f);
    static readonly Template pistolImpact = Impact("Pistol Impact", mint, 1.05f);

    static readonly Template shotgunShot = Shot("Shotgun Shot", orange, thickness: 0.42f, length: 1.3f, trail: 0.07f);
    static readonly Template shotgunMuzzle = Muzzle("Shotgun Muzzle", orange, 1.7f);
    static readonly Template shotgunImpact = Impact("Shotgun Impact", orange, 1);

    static readonly Template sniperShot = Shot("Sniper Shot", violet, thickness: 0.42f, length: 5.2f, trail: 0.24f);
    static readonly Template sniperMuzzle = Muzzle("Sniper Muzzle", violet, 1.6f);
    static readonly Template sniperImpact = Impact("Sniper Impact", violet, 1.7f);

    static readonly Template followerShot = Shot("Follower Shot", blue, thickness: 0.32f, length: 1.7f, trail: 0.08f);
    static readonly Template followerMuzzle = Muzzle("Follower Muzzle", blue, 0.7f);
    static readonly Template followerImpact = Impact("Follower Impact", blue, 0.75f);

    static readonly Template clusterShot = Shot("Cluster Shot", mint, thickness: 0.6f, length: 2.2f, trail: 0.5f);
    /// <summary>
    /// Goes to Once directly, because Impact would give it sparks and 0.6 seconds; the explosion
    /// gets twice that.
    /// </summary>
    static readonly Template clusterImpact = Once<CollisionEffect>("Cluster Impact", 1.2f, () => Effects.Explosion(2.4f, mint));

    static readonly Template vehicleShot = Shot("Vehicle Shot", ember, thickness: 0.75f, length: 3.6f, trail: 0.14f);
    static readonly Template vehicleMuzzle = Muzzle("Vehicle Muzzle", ember, 2);
    static readonly Template vehicleImpact = Once<CollisionEffect>("Vehicle Impact", 1.5f, () => Effects.Explosion(3.4f, ember));

    static readonly Template enemyShot = EnemyShot("Enemy Shot", Color.White);
    /// <summary>
    /// Peas keep size 1, so their collider has a radius of 0.6. The orbs below, at 1.4, reach 0.84.
    /// </summary>
    static readonly Template frostPea = EnemyShot("Frost Pea", Color.Hex("#7FE3FF"), status: UnitStatus.FROZEN, statusTime: 1.5f);
    static readonly Template firePea = EnemyShot("Fire Pea", Color.Hex("#FFD24A"), status: UnitStatus.BURNED, statusTime: 3);
    static readonly Template frostOrb = EnemyShot("Frost Orb", Color.Hex("#7FE3FF"), 1.4f, UnitStatus.FROZEN, 1);
    static readonly Template fireOrb = EnemyShot("Fire Orb", Color.Hex("#FFD24A"), 1.4f, UnitStatus.BURNED, 3);
    /// <summary>
    /// Has the yellow heart of the fire shots but leaves status at NONE; its size, 1.8 against 1.4
    /// at most, tells it from them.
    /// </summary>
    static readonly Template largeEnemyShot = EnemyShot("Large Enemy Shot", Color.Hex("#FFD24A"), 1.8f);
    static readonly Template thoughtShot = EnemyShot("Thought Shot", Color.Hex("#D9A8FF"), 1.7f);
    static readonly Template inkBarb = Barb("Ink Barb", Color.Hex("#FF4FB0"));
    /// <summary>
    /// Uses the same pink as the bag of the Ink Barb; change both together to keep them matching.
    /// </summary>
    static readonly Template inkBurst = Once<CollisionEffect>("Ink Burst", 1.2f, () => ZoneTemplates.Burst(3, Color.Hex("#FF4FB0"), SpriteShape.Disc));
    static readonly Template enemyMuzzle = Muzzle("Enemy Muzzle", red, 1.1f);
    static readonly Template enemyImpact = Impact("Enemy Impact", red, 1.3f);

    /// <summary>A bolt of light with a bright heart, and the way it came for a moment behind it.</summary>
    static Template Shot(string name, Color color, float thickness, float length, float trail)
    {
        // The centre lies at thickness - length / 2, so a longer bolt grows backwards from the
        // collider at the origin: -1.24 for the rifle, -2.18 for the sniper. The white heart is
        // raised by 0.6 of the thickness, or the coloured capsule would hide it.
        var bolt = new Model("Bolt")
        {
            Capsule(thickness, length).At(0, 0, thickness - length / 2).Turned(90, 0, 0)
                .In(new Surface(color) { Glow = color.Times(0.3f), Outline = color.Times(0.35f), OutlineWidth = 0.07f }),
            Capsule(thickness * 0.55f, length * 0.8f).At(0, thickness * 0.6f, thickness - length * 0.45f).Turned(90, 0, 0)
                .In(new Surface(Color.White) { Glow = Color.White.Times(0.6f) }),
        };
        // The collider takes its radius from Projectile.Thickness, not from the parameter, so a
        // fat vehicle bolt hits no wider than a thin follower one. Trail and glow do follow the
        // look: at 0.36 thick the glow is 4.32 wide.
        return new(name, () => new SceneObject(name,
            new Projectile(), new Body { IsShot = true }, new SphereCollider { Radius = Projectile.Thickness, IsTrigger = true },
            new Figure(bolt) { CastsShadow = false },
            new Trail { Width = thickness * 1.7f, Seconds = trail, Color = color.WithAlpha(0.85f), End = color.WithAlpha(0), IsLight = false },
            new Particles(Glow(color, thickness * 12)))
        { Layer = WorldLayers.OwnShots });
    }

    /// <summary>A ball with a heart that tells what else it does to whom it hits.</summary>
    static Template EnemyShot(string name, Color heart, float size = 1, UnitStatus status = UnitStatus.NONE, float statusTime = 0)
    {
        // The heart is shifted up and forward by about 0.32 of the size, so it pokes out of the
        // red ball instead of vanishing inside it.
        var orb = new Model("Orb")
        {
            Sphere(0.6f * size).In(new Surface(red) { Glow = red.Times(0.3f), Outline = Color.Hex("#5A0A20"), OutlineWidth = 0.1f }),
            Sphere(0.4f * size).At(0, 0.16f * size, 0.28f * size).In(new Surface(heart) { Glow = heart.Times(0.5f) }),
        };
        // Here the collider grows with the ball, 0.6 times size, so what is seen is what hits. The
        // status travels on the Projectile; with the defaults it is NONE for 0 seconds.
        return new(name, () => new SceneObject(name,
            new Projectile { status = status, statusTime = statusTime }, new Body { IsShot = true },
            new SphereCollider { Radius = 0.6f * size, IsTrigger = true },
            new Figure(orb), new Trail { Width = size, Seconds = 0.2f, Color = Color.Lerp(red, heart, 0.25f).WithAlpha(0.8f), End = red.WithAlpha(0),
                IsLight = false },
            new Particles(Glow(red, 4 * size)))
        { Layer = WorldLayers.EnemyShots });
    }

    /// <summary>A thorn that looks at whom it follows, with a bag of something behind it.</summary>
    static Template Barb(string name, Color bag)
    {
        // The cone is turned 90 degrees to lie along Z, the axis on which it sits 0.9 ahead of the
        // bag. The bag stays at the origin, where the collider is.
        var thorn = new Model("Barb")
        {
            Cone(0.42f, 1.7f, 6).At(0, 0, 0.9f).Turned(90, 0, 0)
                .In(new Surface(red) { Glow = red.Times(0.3f), Outline = Color.Hex("#5A0A20"), OutlineWidth = 0.1f }),
            Sphere(0.74f).In(new Surface(bag) { Glow = bag.Times(0.5f), Outline = Color.Hex("#5A0A20"), OutlineWidth = 0.1f }),
        };
        // With impactOnTimeOut a barb that meets nothing still ends in an impact. The collider,
        // 0.8, fits closely around the bag of 0.74 and leaves the tip of the thorn outside.
        return new(name, () => new SceneObject(name,
            new Projectile { faceTarget = true, impactOnTimeOut = true }, new Body { IsShot = true }, new SphereCollider { Radius = 0.8f, IsTrigger = true },
            new Figure(thorn), new Trail { Width = 1.1f, Seconds = 0.3f, Color = bag.WithAlpha(0.8f), End = red.WithAlpha(0), IsLight = false },
            new Particles(Glow(red, 6)))
        { Layer = WorldLayers.EnemyShots });
    }

    static Template Muzzle(string name, Color color, float size) =>
        Once<MuzzleEffect>(name, 0.4f, () => Effects.MuzzleFlash(color, size));

    static Template Impact(string name, Color color, float size) =>
        Once<CollisionEffect>(name, 0.6f, () => Effects.ImpactSparks(color, size));

    /// <summary>
    /// The look comes as a function and is called inside the lambda, so every copy gets particles
    /// of its own; a finished Particles would be shared by all copies. The seconds must outlast the
    /// effect, or it is cut short when it returns to the pool.
    /// </summary>
    static Template Once<T>(string name, float seconds, Func<Particles> look) where T : PoolableObject, new() =>
        new(name, () => new SceneObject(name, new T { returnToPoolTime = seconds }, look()));

    /// <summary>Light around something that flies, for as long as it does.</summary>
    static Emitter Glow(Color color, float size) =>
        new() { Burst = 1, Life = 60, Size = size, Colors = [color.WithAlpha(0.28f)], IsLocal = true, IsLight = true };
}
