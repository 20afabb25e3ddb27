using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Every view that has a screen of its own, on every shape of screen.</summary>
sealed class EveryView : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            foreach (var view in ViewManager.instance.views)
            {
                if (view.elements.Count == 0) continue;
                if (!Next(view.name.ToString())) continue;
                Player.Open(view.name);
                yield return Player.Look();
            }
        }
    }
}
