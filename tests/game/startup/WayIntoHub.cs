namespace Corvane.Tests;

/// <summary>Plays the game from its start into the hub, as a player does who takes the first name that is offered and has been through the tutorial.</summary>
static class WayIntoHub
{
    public static void Play(bool isNew = false)
    {
        App.Scenes.Load("Launcher");
        App.RunFrame(0.01f);
        GoOn(isNew);
    }

    public static void GoOn(bool isNew = false)
    {
        var login = App.Scenes.FindAll<StartPanelController>().Single();
        Patience.Until(() => PhotonManager.localPlayer.Exists(), () =>
        {
            if (login.Exists() && login._nameSelectionPanel.IsActive && login._confirmNameButton.IsInteractive)
            {
                if (!isNew) PlayfabManager.Instance.SetTutorialCompleted();
                login.SubmitPlayerName();
            }
            App.RunFrame(0.01f);
        });
    }
}
