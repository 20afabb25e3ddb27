/*
 * Puts the hero through one event after another in the training scene and pictures each a moment
 * later. Direct calls set the events off, and After runs the given time before it draws, so
 * consecutive calls add up. The answer of Next is not used, so no picture is left out. Portrait
 * comes last and draws only the canvas.
 */
using Corvane.Engine.Desktop;
using Corvane.UI;

namespace Corvane.Pictures;

/// <summary>What befalls the local hero, moment by moment: hit, frozen, rolling, gone by a teleport, arriving, falling and dead.</summary>
sealed class HeroSheet : Sheet
{
    static HeroUnit Hero => HeroManager.localHero!;

    public override IEnumerable<Picture> Draw()
    {
        App.Load(typeof(HeroUnit).Assembly);
        WorldLayers.Define();
        DataStore.Initialise();
        App.Scenes.Load("Training");
        App.RunFor(1);

        Hero.TakeDamage(new Damage(100, DamageTarget.PLAYER));
        Next("hurt");
        yield return After(0.08f);
        Next("hurt");
        // 0.23 seconds after the hit, counting the 0.08 before.
        yield return After(0.15f);
        Hero.SetStatus(new StatusDamage(UnitStatus.FROZEN, 0, 0, DamageTarget.PLAYER));
        Next("frozen");
        yield return After(0.6f);
        App.RunFor(1);
        Hero.Roll();
        Next("roll");
        yield return After(0.25f);
        App.RunFor(1);
        // The pictures come 0.15 and 0.55 seconds after this call, on either side of the 0.4
        // passed here.
        Hero.Teleport(Hero.Place.Position + new Vector3(-8, 0, 8), 0.4f, reviveOnFinish: false);
        Next("teleport");
        yield return After(0.15f);
        Next("teleport");
        yield return After(0.4f);
        App.RunFor(1);
        // Death comes after the other events because nothing here brings him back.
        Hero.Die();
        Next("death");
        yield return After(0.4f);
        Next("death");
        yield return After(1);
        Next("portrait");
        yield return Portrait();
    }

    static Picture Portrait()
    {
        App.Scenes.Add(new SceneObject("page", new Panel { Spot = Spot.All, Color = Style.Ground }).With(
            new SceneObject("icon", new ImageBox { Size = new(1000), Image = Hero.data.icon })));
        App.RunFrame(0.1f);
        var picture = new Picture(640, 400);
        picture.DrawCanvas();
        return picture;
    }

    static Picture After(float seconds)
    {
        App.RunFor(seconds);
        var view = new View { Rotation = Turn.Euler(45, 45, 0) };
        // Stands 34 back along the view from a point 2 above the hero's place, which keeps him in
        // the middle.
        view.Position = Hero.Place.Position + new Vector3(0, 2, 0) - view.Forward * 34;
        var list = new DrawList();
        App.Visuals.Gather(list, view);
        var picture = new Picture(640, 400);
        picture.Draw(list, view, App.Atmosphere);
        return picture;
    }
}
