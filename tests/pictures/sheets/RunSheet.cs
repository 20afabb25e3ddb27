/*
 * Plays a single operation from the first room to the results and pictures its stages on the way.
 * Each stage depends on the one before: the enemies are killed before the portal is looked for,
 * the portal is chosen before the map, and the map before the next room. Time runs on even where
 * Next skips a picture.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>A run as the player sees it: the way in, the objectives, the open portal, the map and the results.</summary>
sealed class RunSheet : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        (App.Canvas.ScreenSize, App.Cameras.Main.ScreenSize) = (new(1600, 900), new(1600, 900));
        App.Scenes.Load("Rift");
        // The manager is kept from here on, because the pickups and the exit at the end go through
        // it.
        var run = WaitFor(() => RiftManager.Instance.OrNone() is { current_room: not null } run ? run : null);
        App.RunFor(2.8f);
        if (Next("first room")) yield return Player.Look();
        var radar = App.Scenes.FindAll<PlayerRadar>()[0];
        radar.StartRoutine(radar.DisplayRadarRoutine());
        App.RunFor(1.1f);
        if (Next("radar")) yield return Player.Look();
        UnitManager.Instance.KillAllEnemies();
        App.RunFor(6);
        if (Next("cleared")) yield return Player.Look();
        var portal = App.Scenes.FindAll<OperationPortal>().First();
        PhotonManager.localPlayer!.Place.Position = portal.Place.Position + new Vector3(-3, 0, -3);
        App.RunFor(1);
        if (Next("portal")) yield return Player.Look();
        portal.OnChosen();
        App.RunFor(2);
        if (Next("map")) yield return Player.Look();
        Map.Instance.SimulateMapSelection();
        App.RunFor(0.7f);
        if (Next("chosen room")) yield return Player.Look();
        App.RunFor(5);
        if (Next("next room")) yield return Player.Look();
        // These pickups are reported before the exit, so that the run ends with something gained.
        run.OnItemPickedUp(App.Definitions.Find<VirtualCurrencyData>("CO")!, 240);
        run.OnItemPickedUp(DataStore.EquippableLookup.itemDataList[3], 1);
        run.OnItemPickedUp(DataStore.LootBotLookup.itemDataList[2], 2);
        run.ExitRift();
        App.RunFor(2);
        if (Next("end")) yield return Player.Look();
    }

    /// <summary>
    /// Asks before each frame, so nothing runs if the object is already there. There is no time
    /// limit: the condition has to come true sooner or later.
    /// </summary>
    static T WaitFor<T>(Func<T?> find) where T : class
    {
        while (true)
        {
            if (find() is { } found) return found;
            App.RunFrame(1 / 60f);
        }
    }
}
