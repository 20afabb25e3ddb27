/// <summary>Shows which version is running and, once connected, under which version it meets other players.</summary>
public sealed class VersionDisplay : Component
{
    public required Label versionText;

    protected override void OnStart()
    {
        PhotonManager.E_OnConnectedToMaster += UpdateText;
        UpdateText();
    }

    protected override void OnDestroyed() => PhotonManager.E_OnConnectedToMaster -= UpdateText;

    void UpdateText()
    {
        var client = PhotonManager.Client;
        versionText.Text = "v" + Game.Version + (client.IsConnected ? "-" + client.GameVersion : "");
    }
}
