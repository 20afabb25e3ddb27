/*
 * Calls up the defined drones, turrets and pets and one orbiter around the hero, runs the scene so
 * that they get to work, and pictures them singly and then together. Look only draws and runs no
 * time, so the close pictures share one moment. The three wide ones at the end are 0.7 seconds
 * apart.
 */
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Everybody who fights beside the hero: each close by, and then all together at work.</summary>
sealed class FollowerSheet : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        App.Scenes.Load("Training");
        App.RunFor(1);
        var hero = HeroManager.localHero!;
        hero.SetInvunerable(0);
        foreach (var drone in App.Definitions.All<DroneData>()) DroneManager.Instance.SpawnDrone(drone);
        foreach (var turret in App.Definitions.All<TurretData>()) TurretManager.Instance.SpawnTurret(turret, hero);
        hero.orbiter.Initialise(App.Definitions.All<OrbiterData>()[0]);
        // Pets start in a row, 3 apart: i = 2 stands at x = -14.
        foreach (var (i, pet) in App.Definitions.All<PetData>().Index()) pet.SpawnPet(new(-20 + i * 3, 0, 0), PhotonManager.localPlayerManager!);
        App.RunFor(2.5f);
        foreach (var follower in DroneManager.ActiveDrones.Concat<ProjectileShooter>(TurretManager.ActiveTurrets))
            if (Next(follower.Object.Name))
                yield return Look(follower.GetBelow<FollowerBody>()!.Place.Position, pitch: 24, yaw: 215, distance: 13, follower.Object.Name);
        // The yaw is added to the pet's own, so each pet is seen from the same side whichever way
        // it faces.
        foreach (var pet in App.Scenes.FindAll<Pet>())
            if (Next(pet.Object.Name)) yield return Look(pet.Place.Position + Vector3.UnitY * 2, 24, pet.Place.Yaw + 200, 13, pet.Object.Name);
        if (Next("orb")) yield return Look(hero.orbiter.slots[0].OrbiterObject!.Place.Position, 24, 215, 10, "orb");
        foreach (var _ in Enumerable.Range(0, 3))
        {
            if (Next("all")) yield return Look(hero.Place.Position, 62, 45, 48, "");
            // Runs even when Next declines the picture, so the later ones keep their moment.
            App.RunFor(0.7f);
        }
    }

    static Picture Look(Vector3 point, float pitch, float yaw, float distance, string words)
    {
        var view = new View { ScreenSize = new(480, 330) }.Towards(point, pitch, yaw, distance);
        var list = new DrawList();
        App.Visuals.Gather(list, view);
        var picture = new Picture(480, 330);
        picture.Draw(list, view, App.Atmosphere);
        // The wide pictures pass no words and stay without a caption.
        if (words.Length > 0) picture.Write(words, 12, 10);
        return picture;
    }
}
