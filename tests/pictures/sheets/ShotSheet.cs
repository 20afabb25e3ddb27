/*
 * Fires each kind of shot down its own lane at its own target, three times in a row, so that one
 * picture shows three stages of flight. The App is started afresh with the same seed for each
 * ground colour, which is why templates, layers and managers are set up inside the loop.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Every kind of shot in the air and on its targets, on pale and on dark ground.</summary>
sealed class ShotSheet : Sheet
{
    static readonly string[] kinds = ["Rifle", "Pistol", "Shotgun", "Sniper", "Follower", "Vehicle", "Enemy"];

    public override IEnumerable<Picture> Draw()
    {
        foreach (var ground in new[] { "#C3CFE2", "#2A2440" })
        {
            App.Start(new AppOptions { Seed = 1 });
            App.Templates.Collect(typeof(ProjectileData).Assembly);
            WorldLayers.Define();
            App.Scenes.Add(new SceneObject("managers", new PoolManager(), new UnitManager()));
            for (var i = 0; i < kinds.Length; i++) PutTarget(Lane(i) + Turn.Direction(135) * 20);

            // One that has just hit, one on its way, and one that leaves the gun.
            foreach (var wait in new[] { 0.2f, 0.18f, 0.04f })
            {
                for (var i = 0; i < kinds.Length; i++) Fire(kinds[i], Lane(i) + new Vector3(0, 2.4f, 0) - Turn.Direction(135) * 22);
                App.RunFor(wait, 0.01f);
            }
            yield return FigureStage.Look(Color.Hex(ground), 62);
        }
    }

    /// <summary>
    /// Lanes lie 6.5 apart, from -21 for the first to 18 for the seventh.
    /// </summary>
    static Vector3 Lane(int number) => Turn.Direction(225) * (number * 6.5f - 21);

    static void PutTarget(Vector3 at)
    {
        var target = new EnemyUnit { damageTarget = DamageTarget.ALL };
        var body = new CapsuleCollider { Radius = 1.2f, Height = 5, Centre = new Vector3(0, 2.5f, 0) };
        // 315 degrees is the opposite of the shots' 135, so the target faces the gun.
        App.Scenes.Add(new SceneObject("target", target, body).At(at, 315));
        App.Templates.Find("Training Dummy")!.Create(target.Object);
        target.InitializeHealth(1000, 1);
    }

    static void Fire(string kind, Vector3 at)
    {
        var data = new ProjectileData
        {
            projectile = App.Templates.Find($"{kind} Shot")!, muzzle = App.Templates.Find($"{kind} Muzzle"), collision = App.Templates.Find($"{kind} Impact")!,
            speed = 115,
        };
        // Gun and target are 42 units apart. At speed 115 the three shots have had 0.42, 0.22 and
        // 0.04 seconds, enough for about 48, 25 and 5 units, so only the first has arrived.
        data.Fire(new Damage(1, DamageTarget.ALL), at, Turn.Yaw(135), Turn.Direction(135));
    }
}
