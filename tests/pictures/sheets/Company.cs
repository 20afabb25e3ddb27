using Corvane.Engine.Desktop;
using Corvane.Server.Contract;

namespace Corvane.Pictures;

/// <summary>Other players: friends, and those whom one fights.</summary>
sealed class Company : Sheet
{
    static readonly (string Name, string[] Tags)[] friends =
    [
        ("Marabou", ["confirmed", "ONLINE"]), ("Rustbucket", ["confirmed", "ONLINE", PvPManager.RequesterTag]), ("QuietOtter", ["confirmed"]),
        ("Lanternfish7", ["confirmed", "ONLINE"]), ("Pebble", ["confirmed"]), ("OddSocks", ["confirmed"]),
        ("Thistle", ["requester"]), ("BoldTeapot", ["requester"]), ("Umbrella9", ["requestee"]),
    ];

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            FriendsManager.friendList = [.. friends.Select((friend, i) => new Friend($"{i}", friend.Name, [.. friend.Tags]))];
            foreach (var view in (viewName[])[viewName.arenaEntryView, viewName.PvPMenuView])
            {
                Player.Open(view);
                if (Next(view.ToString())) yield return Player.Look();
            }
            var duels = new SceneObject("Duels", new PvPManager());
            App.Scenes.Add(duels);
            App.RunFor(0.1f);
            Player.Open(viewName.socialView);
            App.RunFor(1);
            if (Next("friends")) yield return Player.Look();
            App.Scenes.FindAll<SocialPanel>()[0].Object.GetBelow<TabMenu>()!.tabButtons[1].OnButtonPressed(changeContent: true);
            App.RunFor(1);
            if (Next("requests")) yield return Player.Look();

            Player.Open(viewName.mainView);
            var (you, rival) = (PhotonManager.localPlayerManager!, Stranger());
            PvPManager.player1 = you;
            PvPManager.player2 = rival;
            (PvPManager.player1Lives, PvPManager.player2Lives) = (3, 2);
            rival.StandUpAsOpponent();
            PvPIntroPanel.Instance.StartIntro(you, rival);
            App.RunFor(2.6f);
            if (Next("duel intro")) yield return Player.Look();
            App.Scenes.FindAll<PvPHUD>()[0].OnMatchInitalised(you, rival);
            Player.Open(viewName.PvPView);
            if (Next("duel")) yield return Player.Look();
            App.Scenes.FindAll<PvPEndPanel>()[0].OnMatchComplete(new(you, rival, 2, 0));
            App.RunFor(1);
            if (Next("victory")) yield return Player.Look();
            duels.Destroy();
            rival.Object.Destroy();
        }
    }

    static PhotonPlayerManager Stranger()
    {
        var stranger = PhotonPlayerManager.Template.Create<PhotonPlayerManager>(HeroManager.localHero!.Place.Position + new Vector3(8, 0, 4),
            Quaternion.Identity);
        stranger.photonPlayer = new RealtimePlayer(isLocal: false) { Nickname = "Rustbucket", UserId = "1" };
        stranger.photonPlayer.Merge(new Dictionary<string, object?> { ["l"] = 7, ["a"] = new CurrentAbilities("ship_1").ToJson() });
        return stranger;
    }
}
