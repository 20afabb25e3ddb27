/*
 * Adds an invited neighbour to the player list, opens the social view and pictures its tabs after
 * the first, once for each screen. Each tab is pressed and given a second before Next decides, so
 * the tabs advance even when a picture is left out.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Those who want to be friends, those who were asked, and somebody who stands around.</summary>
sealed class Company : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.BeginInMiddle(screen);
            var neighbour = ExampleCompany.Invite();
            PhotonManager.Instance.photonPlayerList.Add(neighbour);
            Player.Open(viewName.socialView);
            foreach (var tab in App.Scenes.FindAll<SocialPanel>()[0].Object.GetBelow<TabMenu>()!.tabButtons.Skip(1))
            {
                tab.OnButtonPressed(changeContent: true);
                App.RunFor(1);
                if (Next(tab.Object.Name)) yield return Player.Look();
            }
            // The next screen invites a neighbour of its own.
            neighbour.Object.Destroy();
        }
    }
}
