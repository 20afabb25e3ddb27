using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Other players: friends, and those whom one fights.</summary>
sealed class Company : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        ExampleServer.StandIn();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            ExampleAccount.Fill();
            foreach (var view in (viewName[])[viewName.arenaEntryView, viewName.PvPMenuView])
            {
                Player.Open(view);
                if (Next(view.ToString())) yield return Player.Look();
            }
            Player.Open(viewName.socialView);
            App.RunFor(1);
            if (Next("friends")) yield return Player.Look();
            App.Scenes.FindAll<SocialPanel>()[0].Object.GetBelow<TabMenu>()!.tabButtons[1].OnButtonPressed(changeContent: true);
            App.RunFor(1);
            if (Next("requests")) yield return Player.Look();

            Player.Open(viewName.mainView);
            var (you, rival) = (PhotonManager.localPlayerManager!, ExampleCompany.Invite());
            PvPManager.player1 = you;
            PvPManager.player2 = rival;
            (PvPManager.player1Lives, PvPManager.player2Lives) = (3, 2);
            PvPIntroPanel.Instance.StartIntro(you, rival);
            App.RunFor(2.6f);
            if (Next("duel intro")) yield return Player.Look();
            App.Scenes.FindAll<PvPHUD>()[0].OnMatchInitalised(you, rival);
            Player.Open(viewName.PvPView);
            if (Next("duel")) yield return Player.Look();
            App.Scenes.FindAll<PvPEndPanel>()[0].OnMatchComplete(new(you, rival, 2, 0));
            App.RunFor(1);
            if (Next("victory")) yield return Player.Look();
            rival.Object.Destroy();
        }
    }
}
