/*
 * Brings up the loading screens, the transition, the waiting overlays and the chat one after
 * another over the training scene, and pictures them with Login.Take. All share the same managers
 * and views, so each is closed or left to run out before the next opens. GoOn does this for the
 * loading screen, whether or not a picture was taken.
 */
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>What lies over the game while the player waits, and the chat.</summary>
sealed class Overlays : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        DataStore.Initialise();
        App.Canvas.ScreenSize = new(1280, 720);
        App.Scenes.Load("Training");
        App.RunFor(1);
        App.Scenes.Add(new SceneObject("rooms", new PhotonManager(), new ChatManager()));
        App.Scenes.Add(TransitionScreen.Build());

        for (var page = 0; page < LoadingScreen.Instance.viewContent.Count; page++)
        {
            // The page number is stored before the screen opens, so that it is there to be read
            // when the screen is shown.
            App.Preferences.Set("INDEX_KEY", page);
            LoadingScreen.Instance.ShowLoadingScreen(null, null, null);
            // Page 0 stays in the unfinished state and later pages are marked as loaded, so both
            // states get pictured.
            LoadingScreen.Instance.HasCompletedLoading = page > 0;
            App.RunFor(3);
            if (Next("loading")) yield return Login.Take();
            GoOn();
        }

        App.Scenes.Add(new SceneObject("Operations", new RiftManager()));
        foreach (var operation in (string[])["violet_deep", "white_silence", "ember_works"])
        {
            // Mode and operation are set before the loading screen opens, as it takes no operation
            // as an argument.
            Game.SetCurrentGameMode(GameMode.Operation);
            RiftManager.Instance.CurrentOperationData = App.Definitions.Find<FloorData>(operation);
            LoadingScreen.Instance.ShowLoadingScreen(null, null, null);
            App.RunFor(1);
            if (Next($"loading {operation}")) yield return Login.Take();
            GoOn();
        }
        // Puts the mode back, or the rest of the sheet would still run as an operation.
        Game.SetCurrentGameMode(GameMode.FreeRoam);

        TransitionScreen.Instance.ShowTransition(null, null, null, hasLoadingCompleted: true);
        // The two pictures fall 0.35 and 1.35 seconds into the transition; three more seconds let
        // it pass before the next overlay.
        App.RunFor(0.35f);
        if (Next("transition")) yield return Login.Take();
        App.RunFor(1);
        if (Next("transition")) yield return Login.Take();
        App.RunFor(3);

        ViewManager.instance.ShowReconnectingView();
        App.RunFor(0.5f);
        if (Next("reconnecting")) yield return Login.Take();
        ViewManager.instance.HideReconnectingView();
        MatchingOverlay.Instance.Show(CVLocalization.GetTranslation("Waiting for opponent..."));
        App.RunFor(0.5f);
        if (Next("matching")) yield return Login.Take();
        MatchingOverlay.Instance.Hide();

        App.Scenes.FindAll<MiniChatDisplay>().Single().Open();
        foreach (var (name, text) in new[]
            { ("Mara", "Anybody up for an operation?"), ("GrumpyDelta871", "Sure. Give me a minute to sell my junk, the bag is full again."),
            ("Mara", "Meet you at the <b>pad</b>") })
            App.Scenes.FindAll<MiniChatDisplay>().Single().Add(name, new ChatMessage(name, text, ChatMessageType.MESSAGE).ToJson());
        App.RunFor(0.5f);
        if (Next("chat")) yield return Login.Take();
    }

    /// <summary>Taps as a player does. Before that, nothing else opens.</summary>
    static void GoOn()
    {
        var loading = LoadingScreen.Instance;
        // Both flags are set before OnFinishedLoading, so neither the minimum wait nor the loading
        // is still outstanding when it runs.
        loading.HasWaitedMiniumTime = loading.HasCompletedLoading = true;
        loading.OnFinishedLoading();
        ViewManager.instance.GoToPreviousView();
        App.RunFor(1);
    }
}
