using Corvane.UI;

namespace Corvane;

/// <summary>Of the ways into the screens, the tutorial has only the one that it needs, where the player will find it later too.</summary>
static class TutorialDisplay
{
    static readonly ViewPart Bag = new(() => Screens.Display(new UIPanel(), Spot.TopRight, new(-36, 24), new(92, 92), null,
        MainMenu.Open(viewName.inventoryView, Icons.Bag, Key.I, 0)), viewName.TutorialView);
}
