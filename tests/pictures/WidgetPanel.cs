/*
 * Builds a panel of common interface parts and shows it where the inventory would be. Put makes
 * the panel, hangs it under the safe area and makes it the only element of the inventory view.
 * Build lays out lists, steppers and timer, which are kept in fields because OnPanelOpen fills the
 * lists and sets the steppers later, and Put starts the timer.
 */
using Corvane.UI;

namespace Corvane.Pictures;

/// <summary>A screen with all the parts that screens are made of.</summary>
sealed class WidgetPanel : UIPanel
{
    readonly SceneObject items = new("items", new Element { Flow = new Grid { Cell = new(148), Gap = 16, Padding = new(6) } });
    readonly SceneObject news = Parts.Column();
    readonly Stepper amount = new(), pages = new() { IsForPages = true };
    readonly TimeDelayUI timer = new();

    /// <summary>Puts it in the place of the inventory, and a countdown into it.</summary>
    public static void Put()
    {
        // Put keeps the panel itself as well as the object built from it, since the timer is
        // reached through the panel at the end.
        var panel = new WidgetPanel();
        var built = panel.Build();
        ViewManager.instance.overallSafeAreaParent!.With(built);
        var view = ViewManager.instance.views.Find(view => view.name == viewName.inventoryView)!;
        // Only the view's list is emptied. The objects that were in it are not destroyed here.
        view.elements.Clear();
        view.elements.Add(built.Get<ViewElement>()!);
        ViewManager.instance.restrictPerView.Add(view.name);
        App.RunFrame(1 / 60f);
        // 15 of 60 seconds remain, so the countdown is seen with a quarter left.
        panel.timer.timeDelayRef = new TimeDelay { totalSeconds = 60, remainingSeconds = 15 };
    }

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        amount.SetRange(1, 10);
        // The range comes first, so that page 3 is chosen within 1 to 5.
        pages.SetRange(1, 5);
        pages.Set(3);
        // At most 40 tiles are made, fewer if the table holds fewer. They all show the same count
        // and do nothing when pressed.
        items.Fill(DataStore.EquippableLookup.itemDataList.Take(40), item => Parts.Tile(item.icon, item.rarityData.color, "12", () => { }));
        news.Fill(["newsView", "settingsView"], term => Parts.Card(Parts.Words(term)));
    }

    /// <summary>
    /// Places the fields' objects into the layout while the lists are still empty. The third tab
    /// has no icon and an empty column, which shows both of these cases.
    /// </summary>
    SceneObject Build() => Screens.Full(viewName.inventoryView, this,
        new SceneObject("halves", new Element { Share = 1, Flow = new Row { Gap = 32, Across = Align.Stretch } }).With(
        Parts.Tabs(("inventoryView", Icons.Bag, Parts.Scroll(items)), ("newsView", Icons.Star, Parts.Scroll(news)), ("petView", null, Parts.Column())),
        new SceneObject("side", new Element { Size = new(620, 0), Flow = new Column { Gap = 20 } }).With(
            Parts.Card(
                Parts.Words("itemDetailView", Style.Heading, Style.Legendary, TypeWeight.Bold),
                Parts.Words("popup_no_inventory_space", Style.Small, Style.Quiet, wraps: true),
                Parts.Measure("abilityView", 0.8f, Style.Danger), Parts.Measure("arenaView", 0.45f, Style.Rare),
                Parts.Row(Parts.Pill(Icons.Coin, Parts.Text("12,480"), Style.Legendary), Parts.Pill(Icons.Gem, Parts.Text("365"), Style.Epic)),
                amount.Build(), pages.Build(), timer.Build()),
            Parts.Pair(Parts.Button("Decline", () => { }), Parts.Button("Accept", () => { }, isMain: true, icon: Icons.Check)))));
}
