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
        Patience.Until(() => PhotonManager.localPlayer.Exists(), () =>
        {
            if (login.Exists() && login._nameSelectionPanel.IsActive && login._confirmNameButton.IsInteractive) login.SubmitPlayerName();
            App.RunFrame(0.01f);
        });
    }
}
