/*
 * Loads the training scene, moves the local hero to a fixed place and keeps Space held through
 * sixteen pictures while time runs on. Shots and rolls go in as keys through App.Touches, not as
 * calls on the hero. Seen draws the world through the main camera and then the canvas over it.
 */
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>A fight in the training ground as the player sees it, moment by moment. The hero shoots, and rolls aside now and then.</summary>
sealed class EnemyPlay : Sheet
{
    const int Moments = 16;

    public override IEnumerable<Picture> Draw()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        App.Scenes.Load("Training");
        App.RunFor(0.5f);
        HeroManager.localHero!.cc.Place.Position = new Vector3(-18, 0, -98);
        App.RunFor(3);
        var keys = App.Touches.Keys;
        keys.Press(Key.Space);
        for (var i = 0; i < Moments; i++)
        {
            // Rolls come at i = 4, 9 and 14, with W, S and W, and add 0.2 seconds to the gap.
            if (i % 5 == 4) Roll(i % 2 == 0 ? Key.W : Key.S);
            App.RunFor(0.4f);
            yield return Seen();
        }

        void Roll(Key way)
        {
            keys.Press(way);
            App.RunFor(0.1f);
            keys.Press(Key.Shift);
            App.RunFor(0.1f);
            keys.Lift(Key.Shift);
            keys.Lift(way);
        }
    }

    static Picture Seen()
    {
        var (list, view) = (new DrawList(), App.Cameras.Main);
        view.ScreenSize = new Vector2(1280, 720);
        App.Visuals.Gather(list, view);
        var picture = new Picture(1280, 720);
        picture.Draw(list, view, App.Atmosphere);
        picture.DrawCanvas();
        return picture;
    }
}
