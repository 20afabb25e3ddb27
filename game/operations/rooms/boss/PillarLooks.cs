/*
 * Makes the models, effects and cameras of a mini-boss pillar and hands them to its
 * MiniBossPortal. The models are static and shared between pillars, while Dress makes new scene
 * objects for each one. Dress first fills the fields of the portal and then hangs the same objects
 * under the built pillar, so the portal can switch parts that are already in the scene. The
 * portal's start positions for the lids are read on the way and have to be set before the call. At
 * first the column stands; the stump and the chest are inactive and both cameras are disabled.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What the pillar, the chest and all that is seen when they open are made of.</summary>
static class PillarLooks
{
    static readonly Color gold = AreaLooks.Done, dust = Color.Hex("#D5DBF0");
    /// <summary>
    /// Static fields are filled from top to bottom, so these surfaces have to stay above the models
    /// that use them. Moved below, they would still be unset when the models are built.
    /// </summary>
    static readonly Surface wine = Paint.Lined("#7A1E4C"), deepWine = Paint.Lined("#54123A"), metal = Paint.Lined("#FFC23A"), shine = Paint.Light("#FFC64A");

    static readonly Model foot = new Model("Foot")
    {
        Cylinder(6.6f, 0.6f, 0.95f, soft: 0, sides: 8).At(0, 0.3f, 0).In(Paint.Frame), Ring(6.2f, 0.74f, 0.93f, 8).At(0, 0.32f, 0).In(shine),
        Cylinder(4.4f, 1.1f, 0.9f, sides: 8).At(0, 0.55f, 0).In(Paint.Stone),
    }.Merge();

    /// <summary>
    /// Left without Merge, unlike the other models here, and used twice: as the standing figure and
    /// as the source of the flying debris. The bars of light are 4.9 deep against 4.6 for the
    /// shaft, so they stand out by 0.15 on each side; made no deeper than the shaft, they would
    /// vanish in it.
    /// </summary>
    static readonly Model column = new("Column")
    {
        Box(4.6f, 9, 4.6f, 0.2f, 0.8f).At(0, 5.4f, 0).In(Paint.PaleStone), Box(5.2f, 1.2f, 5.2f, 0.2f).At(0, 1.6f, 0).In(Paint.Stone),
        Box(4.8f, 1, 4.8f, 0.2f).At(0, 10, 0).In(Paint.Stone),
        Box(1.2f, 5.4f, 4.9f).At(0, 5.4f, 0).In(shine), Box(4.9f, 5.4f, 1.2f).At(0, 5.4f, 0).In(shine), Rock(3, 1.7f, 2.2f, 1.7f).At(0, 12, 0).In(shine),
        Box(1.4f, 2.4f, 1.4f, 0.3f, 0.5f).At(2.2f, 11.2f, 2.2f).In(Paint.Stone), Box(1.4f, 2.4f, 1.4f, 0.3f, 0.5f).At(-2.2f, 11.2f, 2.2f).In(Paint.Stone),
        Box(1.4f, 2.4f, 1.4f, 0.3f, 0.5f).At(2.2f, 11.2f, -2.2f).In(Paint.Stone), Box(1.4f, 2.4f, 1.4f, 0.3f, 0.5f).At(-2.2f, 11.2f, -2.2f).In(Paint.Stone),
    };

    /// <summary>
    /// Takes the place of the column on the same foot. Its slab is 0.6 high around 0.8, so its top
    /// lies at 1.1, level with the top of the foot.
    /// </summary>
    static readonly Model stump = new Model("Stump")
        { Box(5.2f, 0.6f, 5.2f, 0.2f).At(0, 0.8f, 0).In(Paint.Stone), Rock(4, 1.5f, 0.8f, 1.2f).At(3.6f, 0.8f, 2.4f).In(Paint.PaleStone),
        Rock(8, 1.2f, 0.7f, 1.4f).At(-3.8f, 0.8f, 1.4f).In(Paint.PaleStone) }.Merge();

    /// <summary>
    /// The glowing slab is 0.2 thick around 3.12 and ends at 3.22, just above the metal rim, which
    /// ends at 3.15. A lower slab would be hidden by the rim when the lids open.
    /// </summary>
    static readonly Model chest = new Model("Great Chest")
    {
        Box(7.6f, 3, 5, 0.14f, 1.06f).At(0, 1.5f, 0).In(wine), Box(7.9f, 0.6f, 5.3f, 0.1f).At(0, 0.4f, 0).In(metal),
        Box(7.9f, 0.5f, 5.4f, 0.1f).At(0, 2.9f, 0).In(metal),
        Box(1, 3.1f, 5.3f, 0.1f).At(-3.1f, 1.5f, 0).In(metal), Box(1, 3.1f, 5.3f, 0.1f).At(3.1f, 1.5f, 0).In(metal),
        Box(7, 0.2f, 4.5f, 0).At(0, 3.12f, 0).In(shine),
        Box(1.9f, 1.7f, 0.5f, 0.2f).At(0, 2.1f, -2.6f).In(metal), Sphere(0.5f, 10).At(0, 2.1f, -2.86f).In(shine),
    }.Merge();

    /// <summary>
    /// One half of the cover. Dress uses it twice, and two halves of 3.8 make up the 7.6 of the
    /// chest's width, so both sizes have to change together.
    /// </summary>
    static readonly Model lid = new Model("Lid")
        { Box(3.8f, 2.1f, 5.1f, 0.14f, 0.74f).At(0, 1, 0).In(deepWine), Box(0.8f, 2.2f, 5.3f, 0.14f, 0.76f).At(-0.9f, 1.02f, 0).In(metal),
        Box(0.8f, 2.2f, 5.3f, 0.14f, 0.76f).At(0.9f, 1.02f, 0).In(metal), Box(3.9f, 0.4f, 5.4f, 0.1f).At(0, 0.14f, 0).In(metal) }.Merge();

    /// <summary>Fills a pillar with all that its sequence switches on and off.</summary>
    public static void Dress(SceneObject built, MiniBossPortal portal)
    {
        (portal.defaultPillar, portal.brokenPillar) = (new SceneObject("Column", new Figure(column)),
            new SceneObject("Broken", new Figure(stump)) { IsActive = false }
            .With(new SceneObject("Pieces", new Debris(column) { Speed = (12, 34), Lift = (14, 40), Life = (1.4f, 2.4f) })));
        (portal.chestLidLeft, portal.chestLidRight) = (new SceneObject("Left", new Figure(lid)).At(portal.chestLidLeftStartPosition),
            new SceneObject("Right", new Figure(lid)).At(portal.chestLidRightStartPosition));
        portal.treasureFX = AreaLooks.Hidden("Treasure", Treasure());
        // The lids and the treasure are children of the chest, so they cannot be seen before it is
        // switched on. They have to be assigned above, since With takes the objects as they are
        // now.
        portal.chestObject = new SceneObject("Chest", new Figure(chest)) { IsActive = false }
            .With(portal.chestLidLeft, portal.chestLidRight, portal.treasureFX);

        portal.activateParticleSystem = AreaLooks.Hidden("Awake", AreaLooks.Glow(6, gold));
        (portal.smokePS1, portal.smokePS2) = (AreaLooks.Hidden("Smoke", Effects.SmokePuff(7, dust)), AreaLooks.Hidden("Blast", Effects.Explosion(9, gold)));
        portal.beamFX = AreaLooks.Hidden("Beam", Beam());
        (portal.chestOpenSmokePS, portal.chestHitGroundPS) =
            (AreaLooks.Hidden("Dust", Effects.SmokePuff(6, dust)), AreaLooks.Hidden("Impact", AreaLooks.Triumph(5, gold)));

        (portal.pillarCam, portal.chestCam) = (Camera(52, 24), Camera(40, 30));
        // Each shake is given the rig beside it, so the rigs have to be made first. The shakes are
        // then fetched back from the views for the portal.
        var (pillarView, chestView) = (new SceneObject("Pillar View", portal.pillarCam, new CameraShake { VirtualCamera = portal.pillarCam }).At(new(0, 7, 0)),
            new SceneObject("Chest View", portal.chestCam, new CameraShake { VirtualCamera = portal.chestCam }).At(new(0, 4, -3)));
        (portal.pillarCamShake, portal.chestCamShake) = (pillarView.Get<CameraShake>()!, chestView.Get<CameraShake>()!);

        var front = new SceneObject("Prizes").At(new(0, 3, -4));
        // The prizes start at z -4, which is 1.5 in front of the chest's box, whose front is at
        // -2.5. Closer in, they would appear inside the chest.
        portal.LootChestSpawnTransform = front.Place;
        // The collider and the obstacle sit on a body of their own, so the pillar keeps blocking
        // the way whichever of column, stump and chest is shown.
        built.With(new SceneObject("Foot", new Figure(foot)),
            new SceneObject("Body", new CapsuleCollider { Radius = 4, Height = 18, Centre = new(0, 5, 0) }, Obstacle.Round(4)),
            portal.defaultPillar, portal.brokenPillar, portal.chestObject, portal.activateParticleSystem, portal.smokePS1, portal.smokePS2, portal.beamFX,
            portal.chestOpenSmokePS, portal.chestHitGroundPS, pillarView, chestView, front);
    }

    /// <summary>
    /// Starts disabled, so that making a pillar does not take the view away from the hero; the rig
    /// has to be enabled when its part of the sequence comes.
    /// </summary>
    static CameraRig Camera(float distance, float pitch) =>
        new() { IsEnabled = false, Priority = 10, Distance = distance, Pitch = pitch, Yaw = OperationRooms.Yaw, Lag = 0 };

    /// <summary>Light gathers in the cracks before it breaks.</summary>
    static Particles Beam() => new(
        new Emitter { Burst = 1, Life = 1.3f, Size = 9, Sizes = [0.1f, 0.6f, 1.3f], Height = 70,
            Colors = [gold.WithAlpha(0), gold.WithAlpha(0.7f), Color.White], IsLight = true },
        new Emitter { Rate = 60, Length = 1, Life = (0.3f, 0.6f), From = EmitFrom.Ball, Radius = 13, Middle = new(0, 6, 0), IsOutward = true,
            Speed = (-26, -16), Size = (0.4f, 0.8f), Streak = 0.08f, Colors = [gold.WithAlpha(0), Color.White.Times(1.3f)] });

    /// <summary>What is in the chest cannot wait: light, stars, and coins that are only seen.</summary>
    static Particles Treasure() => new(
        new Emitter { Burst = 1, Rate = 1.6f, Life = 1.8f, Middle = new(0, 3, 0), Size = 7, Height = 34,
            Colors = [gold.WithAlpha(0), gold.WithAlpha(0.6f), gold.WithAlpha(0)], IsLight = true, IsLocal = true },
        new Emitter { Burst = 36, Rate = 26, Length = 2.6f, Life = (0.9f, 1.7f), From = EmitFrom.Disc, Radius = 2.4f, Middle = new(0, 3, 0), Angle = 32,
            Speed = (20, 38), Drag = 0.6f, Gravity = 46, Size = (0.6f, 1.1f), Sizes = [0.5f, 1, 0.9f, 0], Shape = SpriteShape.Disc,
            Colors = [Color.White.Times(1.3f), gold.Times(1.2f), gold] },
        new Emitter { Burst = 12, Rate = 14, Life = (0.8f, 1.5f), From = EmitFrom.Disc, Radius = 3.4f, Middle = new(0, 3, 0), Speed = (4, 12),
            Size = (0.7f, 1.6f), Sizes = [0.2f, 1, 0], Shape = SpriteShape.Star, Turned = (0, 90), Spin = (-90, 90),
            Colors = [Color.White.Times(1.3f), gold.Times(1.2f)] });
}
