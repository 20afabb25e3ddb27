/*
 * Drives the launcher's login screen against a server, from the request for a name to the arrival
 * in a room, and through what can stop a player on the way: no server, one that cannot start, a
 * second game on the same account, rooms that refuse, and a ban. A test opens the scene, plays
 * frames until a panel shows, submits a name or presses retry, and then reads the panels and the
 * error text. Tests that change the server program or the environment put them back in a finally
 * block, since both outlive the test.
 */
using Corvane.Server;
using Corvane.Server.Contract;

namespace Corvane.Tests;

public sealed class LoginScreenTests : BackendTest
{
    /// <summary>
    /// Filled by Open, which has to run before the other helpers are used.
    /// </summary>
    StartPanelController screen = null!;

    public LoginScreenTests()
    {
        PhotonManager.USE_PHOTON = true;
        PhotonManager.PHOTON_ROOM_TYPE = PhotonRoomType.MULTIPLAYER;
    }

    bool IsAskingForName => screen.Exists() && screen._nameSelectionPanel.IsActive;

    /// <summary>
    /// Null while the error text is hidden, even if an earlier message is still in it.
    /// </summary>
    string? Complaint => screen._validationErrorText.Object.IsActive ? screen._validationErrorText.Text : null;

    public override void Dispose()
    {
        App.Quit();
        base.Dispose();
    }

    void Open()
    {
        App.Scenes.Load("Launcher");
        App.RunFrame(0.01f);
        screen = App.Scenes.FindAll<StartPanelController>().Single();
    }

    static void RunUntil(Func<bool> condition) => Patience.Until(condition, () => App.RunFrame(0.02f));

    void Submit(string name)
    {
        // Text set from code is followed by the edit handler and the submit by hand, in the order
        // in which a player would cause them. The frame at the end gives the answer time to
        // arrive.
        screen._playerNameInputField.Text = name;
        screen.OnPlayerNameEdited(name);
        screen.SubmitPlayerName();
        App.RunFrame(0.02f);
    }

    static void Fail(RequestError error) => Assert.Fail(error.Message);

    static string Text(string term) => CVLocalization.GetTranslation(term);

    [Fact]
    public void A_new_player_enters_only_with_a_name_that_is_free_and_fit_to_read()
    {
        Open();
        RunUntil(() => IsAskingForName);
        foreach (var (name, message) in new[]
        {
            ("     ", "Please try again"), ("Rov12", "Must be between 6-14 characters"), ("RoverRoverRover", "Must be between 6-14 characters"),
            ("Red Rover1", "Cannot use spaces"), ("Rover_12", "Cannot use symbols"),
            ("\u3164\u3164\u3164\u3164\u3164\u3164", "Cannot use symbols"), ("BigShit12", "Please try again"),
        })
        {
            Submit(name);
            Assert.Equal(Text(message), Complaint);
        }
        // The names so far were turned down on this side, without asking the server.
        Assert.DoesNotContain("SetDisplayName", TakeSent());

        var other = new BackendClient(PlayfabManager.ServerAddress);
        // The name is asked for only in the answer to the login, so two requests follow one
        // another and two frames are played for them.
        other.Send(new LogIn("another-players-device", CreateAccount: true), _ => other.Send(new SetDisplayName("Rover12"), _ => { }, Fail), Fail);
        App.RunFrame(0.02f);
        App.RunFrame(0.02f);
        Submit("Rover12");
        Assert.Equal(Text("Username not available"), Complaint);
        // A taken name cannot be confirmed again, while generating another stays possible.
        Assert.Equal((true, false), (screen._generateNameButton.IsInteractive, screen._confirmNameButton.IsInteractive));

        // The second letter only looks like a Latin o; it is Cyrillic, which makes the name a
        // mixture of two alphabets.
        Submit("Rоver12");
        Assert.Equal(Text("Cannot mix alphabets"), Complaint);

        // With no answer to the request, the button has to stay usable, so that the same name can
        // be sent again below.
        Unanswered.Add("SetDisplayName");
        Submit("Rover13");
        Assert.Equal((Text("Please try again"), true), (Complaint, screen._confirmNameButton.IsInteractive));
        Unanswered.Clear();
        Submit("Rover13");
        RunUntil(() => PhotonManager.localPlayer.Exists());
        Assert.Equal("Rover13", PhotonManager.Client.Room!.Players[0].Nickname);
    }

    [Fact]
    public void Every_name_that_is_offered_can_be_taken()
    {
        Open();
        var refused = new List<string>();
        for (var i = 0; i < 3000; i++)
        {
            screen.SetRandomUsername();
            var name = screen._playerNameInputField.Text;
            // Refused names are collected instead of stopping at the first, so a failure lists
            // them together.
            if (!screen.NameIsValid() || BadWordList.FindsAny(name, "_global", "english")) refused.Add(name);
        }
        Assert.Empty(refused);
    }

    [Fact]
    public void Without_a_server_the_player_tries_again_until_one_is_there()
    {
        StopServer();
        Open();
        RunUntil(() => screen._retryConnectionPanel.IsActive);
        screen.OnRetryLoginPressed();
        // The panel goes away at once, so the wait below ends on a second failure and not on the
        // first one.
        Assert.False(screen._retryConnectionPanel.IsActive);
        RunUntil(() => screen._retryConnectionPanel.IsActive);
        RestartServer();
        screen.OnRetryLoginPressed();
        RunUntil(() => IsAskingForName);
    }

    [Fact]
    public void A_server_that_does_not_start_says_why()
    {
        // The setup steers the server's data folder through XDG_DATA_HOME, which Windows does not
        // use.
        if (OperatingSystem.IsWindows()) return;
        StopServer();
        var (program, home) = (CompanionServer.Program, Environment.GetEnvironmentVariable("XDG_DATA_HOME"));
        CompanionServer.Program = Path.Combine(AppContext.BaseDirectory, "Corvane.Server");
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", DataFolder);
        Directory.CreateDirectory(Path.Combine(DataFolder, "Corvane"));
        // A plain file takes the path that the server needs, so its start fails, and the message
        // has to name that path.
        File.WriteAllText(Path.Combine(DataFolder, "Corvane", "server"), "in the way");
        try
        {
            Open();
            RunUntil(() => screen._serverFaultPanel.IsActive);
        }
        finally
        {
            Environment.SetEnvironmentVariable("XDG_DATA_HOME", home);
            CompanionServer.Program = program;
        }
        Assert.Contains(Path.Combine(DataFolder, "Corvane", "server"), screen._serverFaultText.Text);
    }

    [Fact]
    public void A_server_that_the_system_does_not_let_start_is_told_of_too()
    {
        StopServer();
        var program = CompanionServer.Program;
        CompanionServer.Program = Path.Combine(DataFolder, "unpacked without the right to run");
        // The file exists but is empty and has no permission to run, so it is the system that
        // refuses and not the server.
        File.WriteAllText(CompanionServer.Program, "");
        try
        {
            Open();
            RunUntil(() => screen._serverFaultPanel.IsActive);
        }
        finally
        {
            CompanionServer.Program = program;
        }
        Assert.Contains("unpacked without the right to run", screen._serverFaultText.Text);
    }

    [Fact]
    public void Who_plays_on_elsewhere_before_the_hub_is_told_so_and_begins_anew()
    {
        Open();
        RunUntil(() => IsAskingForName);
        var other = new BackendClient(PlayfabManager.ServerAddress);
        // The same device identity logs in a second time, after this game did, so this game is the
        // older of the two.
        other.Send(new LogIn(DeviceIdentifier.Read(DataFolder), CreateAccount: true, "other"), _ => { }, Fail);
        App.RunFrame(0.02f);
        Submit("Rover13");
        RunUntil(() => screen._otherGamePanel.IsActive);
        // The name was not at fault, so the screen must not blame it.
        Assert.Null(Complaint);
        screen.OnRetryLoginPressed();
        Assert.True(App.IsStartingAnew);
    }

    [Fact]
    public void When_the_account_is_there_but_the_rooms_are_not_the_way_begins_anew()
    {
        Open();
        RunUntil(() => IsAskingForName);
        // Only the ticket for the rooms is spoiled; the login itself still stands. Arriving in a
        // room after the retry shows that another ticket was fetched.
        PhotonManager.Client.Ticket = "outdated";
        Submit("Rover13");
        RunUntil(() => screen._retryConnectionPanel.IsActive);
        screen.OnRetryLoginPressed();
        RunUntil(() => PhotonManager.localPlayer.Exists());
    }

    [Fact]
    public void Who_may_not_play_is_told_why()
    {
        Open();
        // The handler is called directly, so no server with a different version is needed.
        Gateway.OnVersionChecked(new Models.Playfab.VersionCheckInfo(true, "2.0.0"));
        Assert.True(screen.updateAppView.IsActive);

        RunUntil(() => IsAskingForName);
        // The ban is written straight into the server's database, which is closed again before the
        // retry logs in.
        using (var database = new Database(ServerData))
            Accounts.SetBanned(database, Gateway._playfabId, true);
        screen.OnRetryLoginPressed();
        RunUntil(() => screen._bannedOverlay.IsActive);
        Assert.Equal(DeviceIdentifier.Reference(DeviceIdentifier.Read(DataFolder)), screen._bannedIDText.Text);
    }
}
