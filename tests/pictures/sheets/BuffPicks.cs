/*
 * Plays one continuous run through a rift, from dropped experience to a chosen buff, and then
 * enters the arena. Each step builds on the one before, so only the drawing depends on Next, while
 * the actions and waits always happen. Loops run single frames until the room or the loading
 * screen is ready.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Experience, the pick of a buff, and the arena.</summary>
sealed class BuffPicks : Sheet
{
    static readonly Vector2 screen = new(1600, 900);

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        (App.Canvas.ScreenSize, App.Cameras.Main.ScreenSize) = (screen, screen);
        // The artifacts are put into the loadout before the rift loads.
        var loadout = ArtifactManager.serverData.loadoutDictionary;
        (loadout[5], loadout[6]) = ("artifact_74", "artifact_81");
        App.Scenes.Load("Rift");
        while (!RiftManager.Instance.Exists() || !RiftManager.Instance.current_room.Exists()) App.RunFrame(1 / 60f);
        App.RunFor(3);
        BuffXpManager.operationXPLevelData!.SpawnOperationXP(59, HeroManager.localHero!.Place.Position + SpecialRooms.Screen(0, 12));
        App.RunFor(1.2f);
        if (Next("experience")) yield return Player.Look();
        BuffXpManager.AddXP(60);
        App.RunFor(0.7f);
        if (Next("level up")) yield return Player.Look();
        App.RunFor(2.6f);
        if (Next("choice")) yield return Player.Look();
        // Takes the first buff on offer, which needs the choice opened by the level up above.
        RiftBuffSelect.modules[0].OnApplyButtonPress();
        UnitManager.Instance.DespawnAllEnemies();
        App.RunFor(0.5f);
        if (Next("chosen")) yield return Player.Look();
        App.RunFor(3);
        if (Next("afterwards")) yield return Player.Look();

        // Only the values of keys already present are replaced, so no key is added while they are
        // walked.
        foreach (var slot in loadout.Keys) loadout[slot] = "";
        ArenaManager.Instance.Begin(ArenaManager.Instance.data[0]);
        while (!LoadingScreen.Instance.IsReady) App.RunFrame(1 / 60f);
        // Called by hand once loading is ready, before the arena gets its two seconds to run.
        LoadingScreen.Instance.OnFinishedLoading();
        App.RunFor(2);
        HeroManager.localHero!.SetInvunerable(0);
        App.RunFor(8);
        if (Next("arena")) yield return Player.Look();
    }
}
