/*
 * Swaps one room after another into a running operation and pictures each from high above, some
 * also from close by, and at the end a row of portals and other things in an emptied room. Enter
 * replaces the current room, and Look or Player.Look then draws what stands there. Enter needs a
 * current room to leave, which is why Draw first runs frames until the operation has one. Build
 * times and triangle counts go to the console.
 */
using System.Diagnostics;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The rooms of operations, from above and from where the player stands.</summary>
sealed class RoomSheet : Sheet
{
    /// <summary>
    /// Rooms that also get two closer pictures, one at the hero and one at the first spawner.
    /// </summary>
    static readonly RoomKeys[] near = [RoomKeys.BASIC_ROOM_1, RoomKeys.BASIC_ROOM_4_ICE, RoomKeys.BASIC_ROOM_5_VOLCANO];

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        (App.Canvas.ScreenSize, App.Cameras.Main.ScreenSize) = (new(1280, 720), new(1280, 720));
        App.Scenes.Load("Rift");
        while (!RiftManager.Instance.Exists() || !RiftManager.Instance.current_room.Exists()) App.RunFrame(1 / 60f);
        foreach (var key in (RoomKeys[])[RoomKeys.BASIC_ROOM_1, RoomKeys.BASIC_ROOM_2_ICE, RoomKeys.BASIC_ROOM_3_VOLCANO, RoomKeys.BASIC_ROOM_4_ICE,
            RoomKeys.BASIC_ROOM_5_VOLCANO, RoomKeys.BASIC_ROOM_6])
        {
            Enter(key);
            if (Next($"{key}")) yield return Look(OperationRooms.Place, 190, 52);
            if (!near.Contains(key)) continue;
            // The view is turned by 45 degrees, so aiming 8 units ahead in that direction puts the
            // hero below the middle of the picture.
            if (Next($"{key} hero")) yield return Look(HeroManager.localHero!.Place.Position + Vector3.Transform(new(0, 0, 8), Turn.Yaw(45)), 62, 48);
            if (Next($"{key} enemies")) yield return Look(RiftManager.Instance.current_room!.spawners[0].Place.Position, 62, 48);
        }
        Next("things");
        yield return LookAtThings();
    }

    /// <summary>What can stand in a room beside enemies.</summary>
    static Picture LookAtThings()
    {
        Enter(RoomKeys.BASIC_ROOM_1);
        // Obstacles and units are cleared away first, so that they do not stand among the things.
        foreach (var obstacle in App.Scenes.FindAll<Obstacle>().ToArray()) obstacle.Object.Destroy();
        UnitManager.Instance.CleanAllActiveUnits();
        var middle = RiftManager.Instance.current_room!.Place;
        Template[] things = [OperationPortal.Template, Door.Template, ItemPortal.Template, StatPortal.Template, SmashableObject.Template, RiftObjects.Vein];
        for (var i = 0; i < things.Length; i++)
        {
            // Three to a row, 16 apart: the first row lies at z 8 and the second at -8, so thing 4
            // stands at (0, -8).
            var thing = things[i].Create(middle.ToWorld(new(i % 3 * 16 - 16, 0, i / 3 * -16 + 8)));
            if (thing.Get<ItemPortal>() is { } item)
            {
                item.riftItemData = DataStore.RiftItemDataList[5];
                item.Setup(requiresPurchase: true, showRiftMap: false);
            }
            if (thing.Get<StatPortal>() is { } stat) stat.Setup(DataStore.Artifacts.itemDataList[0], 1, requiresPurchase: false, showRiftMap: false);
            thing.Get<RiftPortal>()?.SetRarity(Rarity.RarityKey.epic);
        }
        PhotonManager.localPlayer!.Place.Position = middle.Position;
        App.RunFor(3);
        return Player.Look();
    }

    static void Enter(RoomKeys key)
    {
        var run = RiftManager.Instance;
        run.current_room!.Exit();
        // The clock covers building and entering the room and its first frame, but neither leaving
        // the old room nor the 0.6 seconds after.
        var watch = Stopwatch.StartNew();
        run.current_floor!.CreateRoom(new GridPosition(0, 0), OperationRooms.Templates[key], key).Enter();
        App.RunFrame(1 / 60f);
        Console.WriteLine($"{key} stands after {watch.ElapsedMilliseconds} ms");
        App.RunFor(0.6f);
    }

    static Picture Look(Vector3 point, float distance, float pitch)
    {
        var view = new View { ScreenSize = new(1280, 720), Far = 700 }.Towards(point, distance, 45, pitch);
        var list = new DrawList();
        App.Visuals.Gather(list, view);
        var air = App.Atmosphere;
        // The fog is moved back for far views and restored after the draw, as the atmosphere
        // belongs to the App. At distance 190 the start moves by 128 and the end by 256; at 62
        // nothing changes.
        var (start, end) = (air.FogStart, air.FogEnd);
        (air.FogStart, air.FogEnd) = (start + distance - 62, end + 2 * (distance - 62));
        var picture = new Picture(1280, 720);
        picture.Draw(list, view, air);
        (air.FogStart, air.FogEnd) = (start, end);
        // Each mesh counts once per placement, with three corners to a triangle. The division is
        // whole, so 12,999 triangles print as 12k.
        Console.WriteLine($"  {list.Meshes.Sum(m => m.Value.Count)} parts, {list.Meshes.Sum(m => m.Value.Count * m.Key.Corners.Length / 3) / 1000}k triangles");
        return picture;
    }
}
