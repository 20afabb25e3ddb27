/*
 * Sets up a running interface for the tests that derive from it and gives them helpers to open
 * views, tap and check what is shown. The constructor puts the managers in place, builds the
 * canvas and ends in the main view. Open and Tap also run the app for a moment, so a test can
 * assert as soon as they return.
 */
using Corvane.UI;

namespace Corvane.Tests;

/// <summary>The hero of this device with a bag, a stash and the screens that show them, tapped as a player does.</summary>
public abstract class ItemScreenTest : HeroTest
{
    protected const string Rifle = "rifle_copper_hornet", Helmet = "helmet_tin_bonnet", Arms = "arms_rag_wraps", Legendary = "rifle_kingfishers_due";

    protected ItemScreenTest()
    {
        Put("player", default, new PlayerManager());
        Put("bag", default, new InventoryManager(), new StashManager());
        App.Canvas.ScreenSize = new Vector2(1600, 720);
        App.Scenes.Add(GameCanvas.Template.Build());
        App.RunFrame(1 / 60f);
        Views.ChangeView(viewName.mainView, addCurrentToStack: false);
        App.RunFor(0.5f);
    }

    protected static ViewManager Views => ViewManager.instance;
    protected static List<EquippableItem> Bag => InventoryManager.Instance.bag;
    protected static List<EquippableItem> Stash => StashManager.Instance.bag;

    protected static EquippableItem Make(string id, int level = 1)
    {
        var item = new EquippableItem(DataStore.EquippableLookup[id]!, level);
        // A fresh id for each item keeps two of the same kind and level apart.
        item.CustomItemData.PlayFabInstanceId = $"{Guid.NewGuid():N}";
        return item;
    }

    protected static EquippableItem Find(string id, int level = 1)
    {
        var item = Make(id, level);
        Bag.Add(item);
        return item;
    }

    protected static void Open(viewName view)
    {
        Views.ChangeView(view);
        App.RunFor(0.8f);
    }

    protected static void Tap(Component on)
    {
        // The touch is aimed at a pixel of the screen, so the element must be laid out and in
        // view.
        App.Touches.Press(on.Get<Element>()!.MiddlePixel).Lift();
        App.RunFor(0.3f);
    }

    protected static bool IsShown(Component part) => part.Object.IsActiveInScene && part.Get<Element>()!.IsShown;

    /// <summary>Whether a button in view can be pressed; what is not there cannot.</summary>
    protected static bool CanPress(CVButton button) => IsShown(button) && button.IsInteractive;
}
