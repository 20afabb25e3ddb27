/*
 * Runs the login screen by reacting to events. OnStart subscribes to the backend and the room
 * connection and puts the view into its loading state; the loaded profile then decides the path.
 * Without a display name the player gets the name panel, and the name is checked here before the
 * backend is asked to store it; with one the player is greeted. Both paths end in Join, after
 * which connection events move the state text and the bar. Failures raise a panel, and
 * OnRetryLoginPressed takes the retryable ones down and starts over through Begin.
 */
using System.Globalization;
using Corvane.Server.Contract;
using Corvane.UI;

namespace Corvane;

/// <summary>
/// The screen that one sees while the game logs in. A new player chooses a name here, and a known one is greeted; then it leads on into the hub.
/// Whatever stands in the way is said here too.
/// </summary>
public sealed partial class StartPanelController : Component
{
    /// <summary>
    /// Both bounds are allowed lengths. The message in NameIsValid spells out the same numbers, and
    /// SetRandomUsername counts on the upper one, so all three change together.
    /// </summary>
    const int ShortestName = 6, LongestName = 14;
    const float FillTime = 1, AreaTime = 0.4f, SecondsPerTip = 6;
    /// <summary>
    /// The share of the bar that belongs to the login itself; the steps of joining a room use the
    /// fixed values above it.
    /// </summary>
    const float ProfileFill = 0.3f;

    /// <summary>
    /// Sizes of the highlighted area while a name is chosen, while a known player is greeted with
    /// tips, and while there is only the bar.
    /// </summary>
    static readonly Vector2 nameArea = new(1430, 390), joinArea = new(1430, 260), plainArea = new(1430, 200);

    /// <summary>Terms, shown in turn while the player is on the way into the hub.</summary>
    public List<string> tips = [.. Enumerable.Range(1, 10).Select(number => $"LoginTip{number}")];

    /// <summary>
    /// Both word lists are read while the component is constructed, so the definitions must be
    /// loaded by then.
    /// </summary>
    public List<string> nouns = App.Definitions.Find<PlayerNameWords>("player_names")!.nouns;
    public List<string> adjectives = App.Definitions.Find<PlayerNameWords>("player_names")!.adjectives;

    /// <summary>
    /// Set by Join and cleared by Begin. OnDisconnected offers a retry for an ordinary loss only
    /// while this is set.
    /// </summary>
    bool isJoining;

    static PlayfabManager Backend => PlayfabManager.Instance;

    string Name => _playerNameInputField.Text;

    public void OnRetryLoginPressed()
    {
        // The overlay for a banned account and the view that asks for an update are not among
        // these and stay up.
        _retryConnectionPanel.IsActive = _serverFaultPanel.IsActive = _diskFaultPanel.IsActive = _otherGamePanel.IsActive =
            _noAccountPanel.IsActive = false;
        // Comes before the reset because it clears isJoining: a disconnection reported during the
        // reset then does not bring the retry panel back.
        Begin();
        Backend.OrNone()?.ResetConnection();
    }

    public void OnPlayerNameEdited(string value)
    {
        // The old complaint was about the old text, so any edit removes it; the full check waits
        // until the name is submitted.
        _validationErrorText.Object.IsActive = false;
        ToggleConfirmNameButton(value.Length > 0);
    }

    /// <summary>Offers a name of two words and a number. A pair that is too long is drawn again.</summary>
    public void SetRandomUsername()
    {
        string words;
        // At least one pair in the lists must fit into 12 letters, or this would not end.
        do words = Draw(adjectives) + Draw(nouns);
        while (words.Length > 12);
        // The limit is the first number with a digit too many for 14 characters. Twelve letters
        // leave two digits, so it is 100; eleven leave three, so it is 1000; ten or fewer get up
        // to four.
        var limit = words.Length switch { 12 => 100, 11 => 1000, _ => 10_000 };
        _playerNameInputField.Offer(words + App.Chance.Whole(10, limit).ToString(CultureInfo.InvariantCulture));
        // Calls the edit handler directly, so that the offered name clears an old complaint and
        // can be confirmed at once.
        OnPlayerNameEdited(Name);
    }

    public void SubmitPlayerName()
    {
        // The cheap rules come first and show their own message; the word list is searched only
        // for a name that keeps them.
        if (!NameIsValid()) return;
        if (BadWordList.FindsAny(Name, "_global", "english"))
        {
            SetValidationErrorText("Please try again");
            return;
        }
        // Both buttons stay off until the answer comes, so that a second press cannot send another
        // request or change the name meanwhile.
        ToggleConfirmNameButton(false);
        ToggleGenerateNameButton(false);
        // Subscribed for this one request. Acceptance and refusal both take it off again;
        // otherwise a second attempt would run the handler twice and join twice.
        PlayfabManager.E_UpdateDisplayNameSuccess += OnNameAccepted;
        Backend.UpdateDisplayName(Name, OnNameRefused);
    }

    public void ToggleConfirmNameButton(bool on) => Toggle(_confirmNameButton, on);
    public void ToggleGenerateNameButton(bool on) => Toggle(_generateNameButton, on);

    /// <summary>The first rule that the name breaks is shown.</summary>
    internal bool NameIsValid()
    {
        // The order decides which message wins: "ab c" has four characters and is told about its
        // length, while "abc def" has seven and is told about the space.
        var broken = string.IsNullOrWhiteSpace(Name) ? "Please try again"
            : Name.Length is < ShortestName or > LongestName ? "Must be between 6-14 characters"
            : Name.Contains(' ') ? "Cannot use spaces"
            : !CheckLetterOrDigit() ? "Cannot use symbols"
            : null;
        if (broken is null) _validationErrorText.Object.IsActive = false;
        else SetValidationErrorText(broken);
        return broken is null;
    }

    protected override void OnStart()
    {
        PlayfabManager.LoginFailed += OnLoginFailed;
        Backend.E_GetPlayerProfileSuccess += OnProfileLoaded;
        Backend.E_IncorrectAppVersion += OnUpdateRequired;
        Backend.E_CheckInProgress += OnCheckIn;
        PhotonManager.E_OnPlayerEnteredRoom += OnPlayerEntered;
        PhotonManager.E_OnConnectedToMaster += OnConnected;
        PhotonManager.E_OnAttemptToJoinRoom += OnJoinAttempt;
        PhotonManager.Client.Disconnected += OnDisconnected;
        HideGame(true);
        // The screen that the player was called away from may cover the world.
        App.Cameras.IsOn = true;
        Begin();
    }

    protected override void OnDestroyed()
    {
        HideGame(false);
        PlayfabManager.LoginFailed -= OnLoginFailed;
        PlayfabManager.E_UpdateDisplayNameSuccess -= OnNameAccepted;
        PhotonManager.E_OnPlayerEnteredRoom -= OnPlayerEntered;
        PhotonManager.E_OnConnectedToMaster -= OnConnected;
        PhotonManager.E_OnAttemptToJoinRoom -= OnJoinAttempt;
        PhotonManager.Client.Disconnected -= OnDisconnected;
        // The remaining events belong to the backend instance, not to its class, so they can be
        // reached only while it exists.
        if (!Backend.Exists()) return;
        Backend.E_GetPlayerProfileSuccess -= OnProfileLoaded;
        Backend.E_IncorrectAppVersion -= OnUpdateRequired;
        Backend.E_CheckInProgress -= OnCheckIn;
    }

    /// <summary>Whoever comes here out of the game has its canvas still.</summary>
    static void HideGame(bool isHidden) => MasterCanvas.Instance.OrNone()?.Get<Element>()!.IsHidden = isHidden;

    static string Draw(List<string> words) => App.Chance.Pick(words).FirstCharToUpper();

    static void Toggle(CVButton button, bool on)
    {
        // The button is switched only on a real change, since the edit handler asks for the same
        // state again and again while the player types.
        if (button.IsInteractive != on) button.Switch(on);
    }

    bool CheckLetterOrDigit() => DisplayName.HasOnlyLettersAndDigits(Name);

    void SetValidationErrorText(string term) => ShowValidationError(CVLocalization.GetTranslation(term));

    /// <summary>
    /// Expects text that is ready to be read; a term goes through SetValidationErrorText, which
    /// translates it first.
    /// </summary>
    void ShowValidationError(string text)
    {
        _validationErrorText.Text = text;
        _validationErrorText.Object.IsActive = true;
        // The player goes on writing.
        _playerNameInputField.TakeFocus();
    }

    /// <summary>The screen as it is while the game logs in.</summary>
    void Begin()
    {
        isJoining = false;
        // Ends the tips of an earlier greeting, which would otherwise go on for ever.
        StopRoutines();
        _nameSelectionPanel.IsActive = _playerName.Object.IsActive = _tipText.Object.IsActive = false;
        _loadingBar.IsActive = true;
        _playfabIDText.Text = "";
        _stateText.Text = CVLocalization.GetTranslation("Loading...");
        // A tween that is still running would overwrite the zero set next.
        _fill.StopTweens();
        _fill.Value = 0;
        highlightArea.SizeTo(plainArea, AreaTime);
    }

    void OnLoginFailed(int error)
    {
        switch (error)
        {
            case ErrorCode.AccountBanned:
                _bannedIDText.Text = DeviceIdentifier.Reference(PlayfabManager.cachedAttemptedLoginID);
                _bannedOverlay.IsActive = true;
                break;
            case ErrorCode.PlayedElsewhere:
                _otherGamePanel.IsActive = true;
                break;
            case ErrorCode.AccountNotFound:
                _noAccountPanel.IsActive = true;
                break;
            case ErrorCode.NotStarted:
                // This code and the two for the disk show the backend's own message, so LastError
                // must be set before the event is raised.
                _serverFaultText.Text = Backend.LastError!.Message;
                _serverFaultPanel.IsActive = true;
                break;
            case ErrorCode.NoIdentity or ErrorCode.NothingSaved:
                _diskFaultText.Text = Backend.LastError!.Message;
                _diskFaultPanel.IsActive = true;
                break;
            // Every code without a case of its own is treated as something that a new attempt may
            // cure.
            default:
                _retryConnectionPanel.IsActive = true;
                break;
        }
    }

    void OnUpdateRequired() => updateAppView.IsActive = true;

    /// <summary>
    /// Scales the progress of the login into its share of the bar: a part of 0.5 fills it to 0.15.
    /// </summary>
    void OnCheckIn(float part) => Fill(part * ProfileFill);

    void OnProfileLoaded()
    {
        // A blank name marks a new player. The profile must be in place before the event is
        // raised.
        if (string.IsNullOrWhiteSpace(PlayfabManager.PlayerProfile!.DisplayName)) AskForName();
        else Greet(PlayfabManager.PlayerProfile.DisplayName);
    }

    void AskForName()
    {
        highlightArea.SizeTo(nameArea, AreaTime).Then(() =>
        {
            _nameSelectionPanel.IsActive = true;
            _loadingBar.IsActive = false;
        });
        // Does not wait for the area to grow, so the field is already filled when the panel
        // appears.
        SetRandomUsername();
    }

    void Greet(string name)
    {
        highlightArea.SizeTo(joinArea, AreaTime).Then(() => StartRoutine(TipRoutine()));
        _playerName.Text = CVLocalization.GetTranslation("WelcomeBack").Replace("{[NAME]}", name);
        _playerName.Object.IsActive = true;
        _playfabIDText.Text = PlayfabManager.PlayerProfile!.PlayerId;
        _stateText.Text = CVLocalization.GetTranslation("Retrieving Profile...");
        Fill(ProfileFill);
        // Comes last, because the events that joining sets off write their own text and fill over
        // the ones set here.
        Join();
    }

    void OnNameAccepted(string name)
    {
        PlayfabManager.E_UpdateDisplayNameSuccess -= OnNameAccepted;
        _loadingBar.IsActive = true;
        _nameSelectionPanel.IsActive = false;
        highlightArea.SizeTo(plainArea, AreaTime);
        // The nickname is set before joining, so that the room is entered under the new name.
        PhotonManager.Client.Nickname = name;
        Join();
    }

    /// <summary>A name that somebody has is refused until it is changed; anything else may go well the next time.</summary>
    void OnNameRefused(RequestError error)
    {
        PlayfabManager.E_UpdateDisplayNameSuccess -= OnNameAccepted;
        // A box over the field says so, and wants the keys.
        if (Backend.IsOver) return;
        ToggleGenerateNameButton(true);
        // A taken name cannot be sent again as it stands; OnPlayerNameEdited turns the button on
        // once the text changes.
        ToggleConfirmNameButton(error.Code != ErrorCode.NameTaken);
        // Known codes have their own terms. Any other message is translated if the texts hold it
        // as a term, and shown as it is if not.
        if (error.Code == ErrorCode.NameTaken) SetValidationErrorText("Username not available");
        else if (error.Code == ErrorCode.NoAnswer) SetValidationErrorText("Please try again");
        else if (App.Texts.Has(error.Message)) SetValidationErrorText(error.Message);
        else ShowValidationError(error.Message);
    }

    void Join()
    {
        // Set before the call, so that a connection lost during it already counts as a failed
        // join.
        isJoining = true;
        if (PhotonManager.USE_PHOTON) PhotonManager.Instance.AttemptToJoinToRoom();
        else PhotonManager.Instance.EnterWithoutConnectingToPhoton();
    }

    void OnJoinAttempt() => Show("Joining...", 0.95f);
    void OnConnected() => Show("Connected", 0.8f);
    void OnPlayerEntered(RealtimePlayer player) => Show("Connecting...", 0.7f);

    /// <summary>The account is there, but the rooms are not: the way begins anew.</summary>
    void OnDisconnected(DisconnectCause cause)
    {
        // These two causes are final and are shown at any time. The others matter only during a
        // join, and a requested disconnection raises nothing.
        if (cause == DisconnectCause.Replaced) _otherGamePanel.IsActive = true;
        else if (cause == DisconnectCause.Forgotten) _noAccountPanel.IsActive = true;
        else if (isJoining && cause != DisconnectCause.Requested) _retryConnectionPanel.IsActive = true;
    }

    void Show(string term, float fill)
    {
        _stateText.Text = CVLocalization.GetTranslation(term);
        Fill(fill);
    }

    void Fill(float part) => _fill.ValueTo(part, FillTime).Ease(Ease.OutCubic);

    IEnumerator<Wait> TipRoutine()
    {
        _tipText.Object.IsActive = true;
        // Goes round until the routine is stopped: with ten tips, index 9 is followed by 0. An
        // empty list ends it before the remainder is taken.
        for (var index = 0; tips.Count > 0; index = (index + 1) % tips.Count)
        {
            _tipText.Text = CVLocalization.GetTranslation(tips[index]);
            yield return Wait.RealSeconds(SecondsPerTip);
        }
    }
}
