/*
 * Leads the hero through rooms with a task or a shop of their own and pictures each before, during
 * or after its event. Enter swaps the room inside one running operation, Stand moves the hero and
 * lets time pass, and Screen turns offsets to the rooms' direction. Each block relies on the room
 * entered just before it, since the casts fail in a room of another type.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The rooms that have something of their own in them, as the player meets them.</summary>
sealed class SpecialRooms : Sheet
{
    static readonly Vector2 screen = new(1600, 900);

    /// <summary>
    /// Read anew at each use, because Enter replaces the room and a stored one would be out of
    /// date.
    /// </summary>
    static Room Room => RiftManager.Instance.current_room!;
    static HeroUnit Hero => HeroManager.localHero!;

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        (App.Canvas.ScreenSize, App.Cameras.Main.ScreenSize) = (screen, screen);
        foreach (var slot in ArtifactManager.serverData.loadoutDictionary.Keys) ArtifactManager.serverData.loadoutDictionary[slot] = "";
        App.Scenes.Load("Rift");
        while (!RiftManager.Instance.Exists() || !RiftManager.Instance.current_room.Exists()) App.RunFrame(1 / 60f);

        Enter(RoomKeys.DEFEND_ROOM_1);
        if (Next("defend room")) yield return Player.Look();
        Stand(((DefendAreaRoom)Room).DefendRiftArea.Place.Position, 9);
        if (Next("defending")) yield return Player.Look();
        ((DefendAreaRoom)Room).DefendRiftArea.ShowFinished();
        App.RunFor(1);
        if (Next("defended")) yield return Player.Look();

        Enter(RoomKeys.WAVE_ROOM_1_ICE);
        Stand(((SurviveWavesRoom)Room).SurviveWavesArea.Place.Position + Screen(0, -9), 1);
        if (Next("wave room")) yield return Player.Look();
        ((SurviveWavesRoom)Room).SurviveWavesArea.Activate();
        App.RunFor(3);
        if (Next("wave")) yield return Player.Look();

        Enter(RoomKeys.OBELISK_ROOM_1_VOLCANO);
        if (Next("obelisk room")) yield return Player.Look();
        var zones = ((ObeliskRoom)Room).room.zones;
        // Eight seconds inside the zone let it react before the picture.
        Stand(zones[0].Place.Position + Screen(0, -4), 8);
        if (Next("obelisk zone")) yield return Player.Look();

        Enter(RoomKeys.DESTROY_TARGETS_ROOM_1);
        if (Next("target room")) yield return Player.Look();
        App.Scenes.FindAll<DestroyTargetsBot>().Single().Talk();
        App.RunFor(1);
        if (Next("target robot")) yield return Player.Look();
        // The robot has two lines to click through before its targets are visited.
        for (var line = 0; line < 2; line++)
        {
            NPCManager.Instance.npcTextDialogView.OnOkButtonClicked();
            App.RunFor(0.2f);
        }
        App.RunFor(2);
        Stand(((DestroyTargetsRoom)Room).toDestroyList[0].Place.Position + Screen(0, -14), 1);
        if (Next("target")) yield return Player.Look();

        Enter(RoomKeys.BASIC_ROOM_1);
        // Quests the room brought along are removed, so that only the one spawned below is there.
        foreach (var quest in App.Scenes.FindAll<OperationQuest>()) quest.Object.Destroy();
        foreach (var template in (Template[])[OperationQuestChargeMachine.Template, OperationQuestFindItems.Template])
        {
            var spawner = Room.Object.GetBelow<OperationQuestSpawner>()!;
            spawner.SpawnQuest(template);
            UnitManager.Instance.DespawnAllEnemies();
            Stand(spawner.activeQuest!.interactiveItem.Place.Position + Screen(0, -5), 1);
            if (Next(template.Name)) yield return Player.Look();
            // Cleared before the next template is spawned from the same spawner.
            spawner.activeQuest.Object.Destroy();
        }

        Enter(RoomKeys.BASIC_ROOM_1);
        UnitManager.Instance.DespawnAllEnemies();
        // Surprises stand 15 apart, at x -22, -7, 8 and so on. The hero then stands at x -7, eight
        // units in front of the second.
        foreach (var (i, template) in App.Definitions.Find<RiftObjectSpawnData>("surprises")!.possibleObjects.Keys.Index())
            template.Create(Room.startPosition.Position + Screen(15 * i - 22, 15), Quaternion.Identity, Room.Object);
        Stand(Room.startPosition.Position + Screen(-7, 7), 1);
        if (Next("surprises")) yield return Player.Look();

        Enter(RoomKeys.MINI_BOSS_ROOM_DEEPSPACE);
        Stand(((MiniBossRoom)Room).portal.Place.Position + Screen(0, -7), 1);
        if (Next("mini boss room")) yield return Player.Look();

        Enter(RoomKeys.SHOP_ROOM_1_ICE);
        if (Next("shop room")) yield return Player.Look();
        // The first picture falls 0.4 seconds into the purchase, the other three seconds later.
        OperationShop.modules[1].OnApplyButtonPress();
        App.RunFor(0.4f);
        if (Next("purchase")) yield return Player.Look();
        App.RunFor(3);
        if (Next("after a purchase")) yield return Player.Look();
    }

    /// <summary>
    /// Raises the transition event while the old room is still current, then leaves it, builds the
    /// new one and enters it. The five seconds let the arrival finish before anyone is moved. A
    /// current room must exist.
    /// </summary>
    internal static void Enter(RoomKeys key)
    {
        var run = RiftManager.Instance;
        RiftManager.E_StartTransitionToRoom.Raise();
        run.current_room!.Exit();
        run.current_floor!.CreateRoom(new GridPosition(0, 0), OperationRooms.Templates[key], key).Enter();
        App.RunFor(5);
        Hero.SetInvunerable(0);
    }

    internal static Vector3 Screen(float x, float z) => Vector3.Transform(new(x, 0, z), Turn.Yaw(OperationRooms.Yaw));

    /// <summary>
    /// Keeps the height of the hero's controller, so only the ground position of the point counts.
    /// The wait is cut into steps of at most one second, with SetInvunerable(0) after each: 2.5
    /// seconds run as 1, 1 and 0.5. With zero seconds the hero is only moved.
    /// </summary>
    internal static void Stand(Vector3 point, float seconds)
    {
        Hero.InstantTeleport(point with { Y = Hero.cc.Place.Position.Y });
        for (; seconds > 0; seconds--)
        {
            App.RunFor(MathF.Min(1, seconds));
            Hero.SetInvunerable(0);
        }
    }
}
