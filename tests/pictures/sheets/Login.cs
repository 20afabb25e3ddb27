/*
 * Steps the login screen through its states without a working server. Draw loads the launcher,
 * then sets panels and texts by hand or raises the events a server's answer would cause, and
 * pictures each state with Take. Each state is built on the one before, so panels that would cover
 * the next are switched off in between. Take is also used by other sheets.
 */
using System.Reflection;
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>The login screen in all that it has to say.</summary>
sealed class Login : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        // Port 1 on this machine normally has no listener, so connecting fails. It is set before
        // the launcher loads, ahead of any attempt to connect.
        PlayfabManager.ServerAddress = "http://127.0.0.1:1";
        App.Scenes.Load("Launcher");
        App.RunFor(0.5f);
        foreach (var shape in (Vector2[])[new(1600, 720), new(960, 720)])
        {
            App.Canvas.ScreenSize = shape;
            App.RunFor(0.1f);
            if (Next("no server")) yield return Take();
        }
        App.Canvas.ScreenSize = new(1280, 720);
        var screen = App.Scenes.FindAll<StartPanelController>().Single();
        if (Next("no server")) yield return Take();

        screen._retryConnectionPanel.IsActive = false;
        screen._serverFaultText.Text = "/var/lib/corvane/corvane.db cannot be used: SQLite Error 26: 'file is not a database'.";
        // Each panel is switched off again after its turn, so the two never show together.
        foreach (var panel in (SceneObject[])[screen._serverFaultPanel, screen._otherGamePanel])
        {
            panel.IsActive = true;
            App.RunFor(0.1f);
            if (Next(panel.Name)) yield return Take();
            panel.IsActive = false;
        }
        screen._playerName.Object.IsActive = true;
        (screen._playerName.Text, screen._playfabIDText.Text, screen._tipText.Text) =
            ("Welcome back Rover12!", "5F2C81A0", "Roll through danger: for a moment nothing can hit you.");
        (screen._stateText.Text, screen._tipText.Object.IsActive, screen._fill.Value, screen.highlightArea.Size) = ("Joining...", true, 0.7f, new(1430, 260));
        App.RunFor(0.5f);
        if (Next("joining")) yield return Take();

        // The profile is in place before the event is raised, so listeners can already read it.
        PlayfabManager.PlayerProfile = new("5F2C81A0", null);
        PlayfabManager.Instance.E_GetPlayerProfileSuccess.Raise();
        App.RunFor(0.6f);
        screen._playerNameInputField.Text = "BouncyRocket27";
        screen.NameIsValid();
        if (Next("name")) yield return Take();

        PlayfabManager.LoginFailed.Raise(Server.Contract.ErrorCode.AccountBanned);
        App.RunFor(0.5f);
        if (Next("banned")) yield return Take();
        screen._bannedOverlay.IsActive = false;
        PlayfabManager.Instance.E_IncorrectAppVersion.Raise();
        App.RunFor(0.5f);
        if (Next("update")) yield return Take();
    }

    internal static Picture Take()
    {
        var view = App.Cameras.Main;
        // The camera takes the canvas size, so world and interface fit the same picture. With
        // cameras off the list stays empty, and only the atmosphere lies behind the canvas, which
        // is drawn last.
        view.ScreenSize = App.Canvas.ScreenSize;
        var list = new DrawList();
        if (App.Cameras.IsOn) App.Visuals.Gather(list, view);
        var picture = new Picture((int)view.ScreenSize.X, (int)view.ScreenSize.Y);
        picture.Draw(list, view, App.Atmosphere);
        picture.DrawCanvas();
        return picture;
    }
}
