/*
 * Walks through the end of a floor in one continuous run: into the boss room, past the entrance,
 * through the fight and on to what follows the kill. Frames run until the rift manager, and later
 * the room, are ready for the steps that use them. Each picture depends on the time run before it,
 * so a changed pause shifts the later ones.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The end of a floor: the stage, the boss's entrance, the pillar, the chest and the door.</summary>
sealed class FinalRooms : Sheet
{
    static readonly Vector2 screen = new(1600, 900);

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        (App.Canvas.ScreenSize, App.Cameras.Main.ScreenSize) = (screen, screen);
        foreach (var slot in ArtifactManager.serverData.loadoutDictionary.Keys) ArtifactManager.serverData.loadoutDictionary[slot] = "";
        App.Scenes.Load("Rift");
        while (!RiftManager.Instance.Exists() || !RiftManager.Instance.current_room.Exists()) App.RunFrame(1 / 60f);

        RiftManager.Instance.CurrentOperationData = RiftManager.Instance.floorPrefab.operationData[60];
        SpecialRooms.Enter(RoomKeys.BOSS_ROOM_1_VOLCANO);
        if (Next("door")) yield return Player.Look();
        // Needs Enter to have made a boss room current; the cast throws for any other kind.
        var room = (BossRoom)RiftManager.Instance.current_room!;
        SpecialRooms.Stand(room.entry.Place.Position, 2.5f);
        if (Next("entry")) yield return Player.Look();
        App.RunFor(0.9f);
        if (Next("entry")) yield return Player.Look();
        App.RunFor(1.9f);
        if (Next("entry")) yield return Player.Look();
        App.RunFor(1.2f);
        if (Next("entry")) yield return Player.Look();
        while (!room.IsInitialized) App.RunFrame(1 / 60f);
        HeroManager.localHero!.SetInvunerable(0);
        App.RunFor(2.5f);
        if (Next("fight")) yield return Player.Look();
        UnitManager.Instance.KillAllEnemies();
        // Added up, the pictures come 2.8, 4, 6.1, 7, 8.6, 10.4 and 19.4 seconds after the kill.
        foreach (var pause in (float[])[2.8f, 1.2f, 2.1f, 0.9f, 1.6f, 1.8f, 9])
        {
            App.RunFor(pause);
            if (Next("end")) yield return Player.Look();
        }
    }
}
