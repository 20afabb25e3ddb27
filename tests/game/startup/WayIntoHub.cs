namespace Corvane.Tests;

/// <summary>Plays the game from its start into the hub, as a player does who takes the first name that is offered.</summary>
static class WayIntoHub
{
    public static void Play()
    {
        App.Scenes.Load("Launcher");
        App.RunFrame(0.01f);
        GoOn();
    }

    public static void GoOn()
    {
        var login = App.Scenes.FindAll<StartPanelController>().Single();
        for (var frames = 0; !PhotonManager.localPlayer.Exists(); frames++)
        {
            Assert.True(frames < 3000, "The game does not get into the hub");
            if (login.Exists() && login._nameSelectionPanel.IsActive && login._confirmNameButton.IsInteractive) login.SubmitPlayerName();
            App.RunFrame(0.01f);
            Thread.Sleep(1);
        }
    }
}
