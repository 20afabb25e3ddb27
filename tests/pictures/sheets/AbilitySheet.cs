/*
 * Plays the hero's abilities one after another in the training scene and takes four pictures of
 * each. Every round puts the hero back to the origin, builds the ability in slot 0, presses it,
 * releases it and destroys it again. The answers of Next go unused, because After also moves the
 * game on, so all moments are played even when a picture is not asked for.
 */
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Every ability of the first class in four moments: aimed, cast, striking, and at its end.</summary>
sealed class AbilitySheet : Sheet
{
    const int Width = 480, Height = 330;

    /// <summary>
    /// Lies on the diagonal between x and z, at the same 45 degrees as the hero's yaw, about 20
    /// away from the origin.
    /// </summary>
    static readonly Vector3 target = new(14, 0, 14);

    static HeroUnit Hero => HeroManager.localHero!;

    public override IEnumerable<Picture> Draw()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        App.Scenes.Load("Training");
        App.RunFor(1);
        Hero.SetInvunerable(0);
        foreach (var data in Hero.data.abilityData.Where(data => data.ability is not null))
        {
            PhotonManager.localPlayer!.Place.Position = new(0, 0, 0);
            PhotonManager.localPlayer.Place.Yaw = 45;
            App.RunFor(0.5f);
            var ability = Hero.heroAbilities.ConstructAbility(data.id, 0)!;
            if (data.PetData is { } pet) PhotonManager.localPlayerManager!.PlayerPetManager.SpawnLocalPlayerPet(pet);
            ability.Press();
            // The aim is set between press and release, so that the first picture shows it and the
            // release uses it.
            if (ability is AimedAbility aimed) aimed.dir = aimed.GetDragTo(target);
            Next(data.GetTitle());
            // Abilities that are held get the longest time before their first picture, and those
            // of a single press the shortest.
            yield return After(data.type switch { AbilityControlType.HOLD => 0.95f, AbilityControlType.SINGLE_PRESS => 0.2f, _ => 0.5f }, data.id);
            ability.Release();
            if (ability is FlameThrower) App.Touches.Keys.Press(Key.Space);
            // The same title is given four times, so Number ends the later names in -2, -3 and -4.
            // These pictures are taken 0.16, 0.58 and 1.48 seconds after the release.
            Next(data.GetTitle());
            yield return After(0.16f, data.GetTitle());
            Next(data.GetTitle());
            yield return After(0.42f, "");
            Next(data.GetTitle());
            yield return After(0.9f, "");
            // Runs for every ability, though only the flame thrower pressed the key, so that it is
            // never still down in the next round.
            App.Touches.Keys.Lift(Key.Space);
            // Gives effects four seconds to run out before slot 0 is emptied for the next ability.
            App.RunFor(4);
            Hero.heroAbilities.TryDestroyAbility(0);
        }
    }

    /// <summary>
    /// Lets the time pass first and then draws the world from a fixed place between hero and
    /// target, without the canvas. Empty words write nothing.
    /// </summary>
    static Picture After(float seconds, string words)
    {
        App.RunFor(seconds);
        var view = new View { ScreenSize = new(Width, Height) }.Towards(new(6, 2, 6), 62, 45, 48);
        var list = new DrawList();
        App.Visuals.Gather(list, view);
        var picture = new Picture(Width, Height);
        picture.Draw(list, view, App.Atmosphere);
        if (words.Length > 0) picture.Write(words, 12, 10);
        return picture;
    }
}
