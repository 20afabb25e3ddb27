/*
 * Plays the hero through held keys and pictures him from near in two parts: five scenes of
 * movement and shooting, then four guns fired in turn. Each scene presses its keys, runs time in
 * small steps and lifts the keys again, so nothing stays held for the next one. Near aims afresh
 * at the hero's place for each picture, so he stays in the middle as he moves.
 */
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The hero at play, seen from near: a run, shots to the side of the way and standing still, a reload and a roll, moment by moment.</summary>
sealed class HeroPlay : Sheet
{
    const int Moments = 6;

    public override IEnumerable<Picture> Draw()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        App.Scenes.Load("Training");
        App.RunFor(0.5f);

        (float Seconds, Key[] Keys)[] scenes = [(0.05f, [Key.D]), (0.05f, [Key.D, Key.Space]), (0.04f, [Key.Space]), (0.3f, []), (0.08f, [Key.Shift])];
        foreach (var (seconds, keys) in scenes)
        {
            foreach (var key in keys) App.Touches.Keys.Press(key);
            // A lead before the first picture: where seconds is 0.04, the six come 0.14 to 0.34
            // seconds after the press.
            App.RunFor(0.1f);
            for (var i = 0; i < Moments; i++)
            {
                App.RunFor(seconds, 0.01f);
                if (Next(keys.Length == 0 ? "rest" : string.Join(' ', keys))) yield return Near();
            }
            foreach (var key in keys) App.Touches.Keys.Lift(key);
        }
        App.RunFor(2);
        // The barrels beside him go up.
        HeroManager.localHero!.isInvunerable = true;
        foreach (var gun in new[] { "rifle_dustwalker", "shotgun_barn_knocker", "sniper_crow_glass", "default_weapon" })
        {
            HeroManager.localHero!.Equip(new EquippableItem(DataStore.EquippableLookup[gun]!, level: 1));
            App.RunFor(0.6f);
            // The gun before it fires; up to five more pictures follow while Space is held.
            if (Next(gun)) yield return Near(300);
            App.Touches.Keys.Press(Key.Space);
            for (var i = 0; i < Moments - 1; i++)
            {
                App.RunFor(0.15f, 0.01f);
                if (Next(gun)) yield return Near(300);
            }
            App.Touches.Keys.Lift(Key.Space);
        }
    }

    static Picture Near(float yaw = 45)
    {
        var view = new View { FieldOfView = 26, ScreenSize = new Vector2(300, 320) }
            .Towards(HeroManager.localHero!.Place.Position + new Vector3(0, 2.4f, 0), 24, yaw, 40);
        var list = new DrawList();
        App.Visuals.Gather(list, view);
        var picture = new Picture(300, 320);
        picture.Draw(list, view, App.Atmosphere);
        return picture;
    }
}
