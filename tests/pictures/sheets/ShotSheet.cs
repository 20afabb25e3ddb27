using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The shots of the game on their way from the gun to a target, on pale and on dark ground.</summary>
sealed class ShotSheet : Sheet
{
    static readonly string[] kinds = ["Rifle", "Pistol", "Shotgun", "Sniper", "Follower", "Vehicle", "Enemy"];

    public override IEnumerable<Picture> Draw()
    {
        foreach (var ground in new[] { "#C3CFE2", "#2A2440" })
        {
            App.Start(new AppOptions { Seed = 1 });
            App.Templates.Collect(typeof(ProjectileData).Assembly);
            App.Scenes.Add(new SceneObject("pools", new PoolManager()));
            for (var i = 0; i < kinds.Length; i++) Fire(kinds[i], Turn.Direction(225) * (i * 6 - 20));
            yield return Look(Color.Hex(ground));
        }
    }

    static void Fire(string kind, Vector3 at)
    {
        var data = new ProjectileData
        {
            projectile = App.Templates.Find($"{kind} Shot")!, muzzle = App.Templates.Find($"{kind} Muzzle"), collision = App.Templates.Find($"{kind} Impact")!, speed = 80,
        };
        at.Y = 2.4f;
        var way = Turn.Direction(135);
        data.Fire(new Damage(), at - way * 22, Turn.Yaw(135), way);
        var hit = PoolManager.Instance.GetPooledObject(data.collision);
        hit.Place.Position = at + way * 20;
        hit.Activate();
    }

    static Picture Look(Color ground)
    {
        App.RunFor(0.06f, 0.01f);
        var view = new View { Rotation = Turn.Euler(48, 45, 0) };
        view.Position = new Vector3(0, 2, 0) - view.Forward * 62;
        var list = new DrawList();
        list.Add(Shapes.Floor, Matrix4x4.CreateScale(200), new Surface(ground), castsShadow: false);
        App.Visuals.Gather(list, view);
        var picture = new Picture(1280, 720);
        picture.Draw(list, view, new Atmosphere());
        return picture;
    }
}
