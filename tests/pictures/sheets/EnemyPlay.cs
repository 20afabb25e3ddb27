using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>A fight in the training ground as the player sees it, moment by moment: the hero stands and shoots.</summary>
sealed class EnemyPlay : Sheet
{
    const int Moments = 12;

    public override IEnumerable<Picture> Draw()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        DataStore.Initialise();
        App.Scenes.Load("Training");
        App.RunFor(0.5f);
        HeroManager.localHero!.cc.Place.Position = new Vector3(-18, 0, -98);
        App.RunFor(3);
        App.Touches.Keys.Press(Key.Space);
        for (var i = 0; i < Moments; i++)
        {
            App.RunFor(0.35f);
            yield return Seen();
        }
    }

    static Picture Seen()
    {
        var list = new DrawList();
        App.Cameras.Main.ScreenSize = new Vector2(1280, 720);
        App.Visuals.Gather(list, App.Cameras.Main);
        var picture = new Picture(1280, 720);
        picture.Draw(list, App.Cameras.Main, App.Atmosphere);
        picture.DrawCanvas();
        return picture;
    }
}
