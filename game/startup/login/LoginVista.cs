/*
 * Builds the scene behind the login screen and lights it. Build puts together the camera, the pad
 * with the hero and some goods, the islands, the planet, the sky and a hovering drone. The
 * component itself only sways the camera each frame, and sets the shared App.Atmosphere when it is
 * created and puts it back when it is destroyed.
 */
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>What one sees behind the login screen: a hero at the edge of a landing pad above the clouds, on a morning before a long day.</summary>
public sealed class LoginVista : Component
{
    /// <summary>
    /// A full sway takes 26 seconds: the camera is 4 degrees to one side after 6.5, back in the
    /// middle after 13, and on the other side after 19.5.
    /// </summary>
    const float SwaySeconds = 26, SwayDegrees = 4;

    static readonly Surface deck = new(Color.Hex("#C9D3EA")) { Pattern = SurfacePattern.Tiles, Accent = Color.Hex("#2FB7B5") };
    static readonly Surface grass = new(Color.Hex("#56C79A")) { Rim = Color.Hex("#FFE2B0").WithAlpha(0.5f) };
    static readonly Surface cliff = new(Color.Hex("#8C84B8")) { Rim = Color.Hex("#FFC9A0").WithAlpha(0.5f) };
    static readonly Surface planet = new(Color.Hex("#C77AA8").Times(0.35f))
        { Glow = Color.Hex("#B0689C").Times(0.45f), Rim = Color.Hex("#FFD9D0").WithAlpha(0.4f), Outline = Color.Clear };
    static readonly Surface planetRing = new(Color.Hex("#FFD9B8")) { Glow = Color.Hex("#FFB48A").Times(0.1f), Outline = Color.Clear };

    /// <summary>
    /// The deck is 3 thick with its centre at -1.5, so its top lies at height 0. The hero, the
    /// things and the goods are placed at that height and would float or sink if the deck moved.
    /// </summary>
    static readonly Model pad = new("Pad")
    {
        Cylinder(17, 3, sides: 40).At(0, -1.5f, 0).In(deck),
        Ring(17.5f, 0.7f, 0.95f, 40).At(0, -0.6f, 0).In(Paint.CyanLight),
        Cylinder(14, 7, 0.6f, sides: 12).At(0, -6, 0).Turned(180, 0, 0).In(Paint.Frame),
        Ring(7, 0.14f, 0.94f, 32).At(0, 0.02f, 0).In(Paint.Orange),
    };

    static readonly Model world = new("Planet")
    {
        Sphere(33, 40).In(planet),
        Ring(60, 0.6f, 0.75f, 56).Turned(24, 0, 16).In(planetRing),
        Sphere(5, 20).At(-178, 28, 0).In(planet with { Glow = Color.Hex("#8F86CC").Times(0.5f) }),
    };

    /// <summary>
    /// The seed shapes the rocks and also turns the island, by 40 degrees for each unit: seed 11
    /// gives 440, which is the same as 80.
    /// </summary>
    static readonly (float X, float Y, float Z, float Size, int Seed)[] islands =
        [(-58, -10, 96, 13, 11), (52, -4, 118, 11, 12), (-22, -18, 150, 18, 13), (92, -16, 165, 20, 14), (-118, -4, 170, 17, 15), (26, -26, 84, 8, 16)];

    static readonly (Template Template, float X, float Z, float Yaw)[] things =
        [(Scenery.Lamp, -12.6f, 7, 130), (Scenery.Plant, -9.4f, 11, 40)];

    static readonly (Model Model, float X, float Z, float Yaw)[] goods =
        [(PropLooks.Crate, 10.4f, 6.6f, 20), (PropLooks.ItemCrate, 12.6f, 3.6f, 62), (PropLooks.Barrel, 8, 9.6f, 0)];

    CameraRig rig = null!;
    float yaw;

    public static SceneObject Build()
    {
        // The rig is handed to the LoginVista below, which needs it as soon as it is created. Time
        // scale is ignored here and the sway uses real time, so a halted game does not stop the
        // view.
        var view = new CameraRig { Yaw = 0, Pitch = 4, Distance = 25, FieldOfView = 34, IgnoresTimeScale = true, Lag = 0 };
        var hero = HeroRig.MenuModel.Build().At(new(-4.6f, 0, 2), 162);
        return new SceneObject("Vista", new LoginVista { rig = view }).With(
            new SceneObject("Camera", view).At(new(0, 2.4f, 0)),
            new SceneObject("Pad", new Figure(pad)), hero,
            new SceneObject("Planet", new Figure(world) { CastsShadow = false }).At(new(122, 40, 235)),
            new SceneObject("Sky", new LoginSky()),
            new SceneObject("Scout", new Hover { way = new(0, 0.8f, 0), seconds = 2.3f }).At(new(6.4f, 0.6f, 5), 205).With(GuardDrone.Template.Build()))
            .With([.. things.Select(t => t.Template.Build().At(new(t.X, 0, t.Z), t.Yaw)),
                .. goods.Select(g => new SceneObject("Goods", new Figure(g.Model)).At(new(g.X, 0, g.Z), g.Yaw)),
                .. islands.Select(i => Island(i.Size, i.Seed).At(new(i.X, i.Y, i.Z), i.Seed * 40))]);
    }

    protected override void OnCreated()
    {
        // The yaw from Build is kept as the middle of the sway. OnFrame adds to this value and not
        // to the last frame's yaw, so no error piles up.
        yaw = rig.Yaw;
        var air = App.Atmosphere;
        (air.Sun, air.SunLight, air.Ambient) = (Vector3.Normalize(new Vector3(-0.55f, -0.5f, 0.45f)), Color.Hex("#FFE3BE"), Color.Hex("#8583BE"));
        (air.Sky, air.Fog, air.FogStart, air.FogEnd) = (Color.Hex("#8FA8E8"), Color.Hex("#E9BFD0"), 60, 420);
        air.Vignette = Color.Hex("#0E1326").WithAlpha(0.4f);
    }

    /// <summary>The next scene finds the light as it was.</summary>
    protected override void OnDestroyed()
    {
        // The values come from a new Atmosphere and not from what was set before this scene.
        // Whatever OnCreated changes has to be listed here too, or it would stay on in the next
        // scene.
        var (air, plain) = (App.Atmosphere, new Atmosphere());
        (air.Sun, air.SunLight, air.Ambient, air.Sky, air.Fog) = (plain.Sun, plain.SunLight, plain.Ambient, plain.Sky, plain.Fog);
        (air.FogStart, air.FogEnd, air.Vignette) = (plain.FogStart, plain.FogEnd, plain.Vignette);
    }

    protected override void OnFrame() => rig.Yaw = yaw + SwayDegrees * MathF.Sin((float)(App.Time.RealNow / SwaySeconds * Math.Tau));

    /// <summary>
    /// Sizes and heights are all shares of the size, so an island keeps its proportions. The second
    /// rock takes the next seed to get another shape, and is sunk partly into the grass.
    /// </summary>
    static SceneObject Island(float size, int seed) => new("Island", new Figure(new Model("Island")
    {
        Rock(seed, size, size * 0.9f, size * 0.9f).At(0, -size * 0.5f, 0).In(cliff),
        Cylinder(size * 0.92f, size * 0.28f, 0.9f, 0.4f, 14).At(0, size * 0.18f, 0).In(grass),
        Rock(seed + 1, size * 0.3f, size * 0.5f, size * 0.3f).At(size * 0.3f, size * 0.4f, 0).In(cliff),
    }) { CastsShadow = false });
}
