using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Those who want to be friends, and those who were asked.</summary>
sealed class Company : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.BeginInMiddle(screen);
            Player.Open(viewName.socialView);
            foreach (var tab in App.Scenes.FindAll<SocialPanel>()[0].Object.GetBelow<TabMenu>()!.tabButtons.Skip(1))
            {
                tab.OnButtonPressed(changeContent: true);
                App.RunFor(1);
                if (Next(tab.Object.Name)) yield return Player.Look();
            }
        }
    }
}
