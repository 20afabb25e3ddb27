using Corvane.Server.Contract;

// Who the player is to others, and the end of the account.
public sealed partial class PlayfabManager
{
    public static Profile? PlayerProfile;

    static bool hasProfile;

    public Action? E_GetPlayerProfileSuccess;
    public static Action<string>? E_UpdateDisplayNameSuccess;

    public void GetPlayerProfile(Action callback) => Ask(new ReadProfile(), result =>
    {
        OnGetProfileSuccess(result);
        callback();
    }, callback);

    public void OnGetProfileSuccess(Profile result)
    {
        PlayerProfile = result;
        hasProfile = true;
        PhotonManager.Client.Nickname = result.DisplayName ?? "";
        E_GetPlayerProfileSuccess.Raise();
    }

    /// <summary>Asks for a name. Whoever asks hears of the refusal of this very name; errors of other requests are none.</summary>
    public void UpdateDisplayName(string newName, Action<RequestError>? refused = null) =>
        Client.Send(new SetDisplayName(newName), result =>
        {
            PlayerProfile = PlayerProfile! with { DisplayName = result.DisplayName };
            E_UpdateDisplayNameSuccess.Raise(result.DisplayName);
        }, error =>
        {
            PlayFabError(error);
            refused?.Invoke(error);
        });

    public void SetProfileLanguage(string language) => Ask(new SetLanguage(language), _ => { });

    /// <summary>Deletes the player's account for good and ends the program.</summary>
    public void Finale() => Ask(new DeletePlayer(), OnDeletePlayerResult);

    public void OnDeletePlayerResult(Done result) => CloseApplication();

    public void CloseApplication()
    {
        Client.ForgetCredentials();
        App.Quit();
    }
}
