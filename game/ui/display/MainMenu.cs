using static Corvane.viewName;

namespace Corvane.UI;

/// <summary>The ways from free play into the screens. More of them stand in the full menu.</summary>
static class MainMenu
{
    const float Size = 92;

    static readonly ViewPart Buttons = new(() => Screens.Display(new FullMenuButton(), Spot.TopRight, new(-36, 24), new(3 * Size + 2 * 20, Size), null,
        Open(inventoryView, Icons.Bag, Key.I, 2),
        Open(questView, Icons.Quests, Key.J, 1).With(new CustomUINotification(badges => badges.HasQuestNotification).Build()),
        FullMenu().With(new CustomUINotification(badges => badges.IsMenuMarked).Build())), mainView);

    /// <summary>The button in the corner, in the hub as in a run: it leads to the settings and to the way out.</summary>
    public static SceneObject FullMenu() => Open(fullMenuView, Icons.Menu, Key.Escape, 0);

    /// <summary>A button in a place counted from the corner.</summary>
    public static SceneObject Open(viewName view, Icon icon, Key key, int place)
    {
        var button = Parts.Round(view.ToString(), icon, Spot.Right, new(-Size / 2 - place * (Size + 20), 0), Size, new KeyTouch { Key = key });
        button.Add(new ChangeView { changeToView = view });
        button.Add(new UIInteractionSoundPlayer());
        return button;
    }
}
