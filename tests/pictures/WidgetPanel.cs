using Corvane.UI;

namespace Corvane.Pictures;

/// <summary>A screen with all the small parts that screens are made of.</summary>
sealed class WidgetPanel : UIPanel
{
    readonly SceneObject list = Parts.Column();
    readonly Stepper amount = new(), pages = new() { IsForPages = true };
    readonly TimeDelayUI timer = new();

    /// <summary>Puts it in the place of the inventory, and a countdown into it.</summary>
    public static void Put()
    {
        var panel = new WidgetPanel();
        var built = panel.Build();
        ViewManager.instance.overallSafeAreaParent!.With(built);
        var view = ViewManager.instance.views.Find(view => view.name == viewName.inventoryView)!;
        view.elements.Clear();
        view.elements.Add(built.Get<ViewElement>()!);
        ViewManager.instance.restrictPerView.Add(view.name);
        App.RunFrame(1 / 60f);
        panel.timer.timeDelayRef = new TimeDelay { totalSeconds = 60, remainingSeconds = 15 };
    }

    SceneObject Build() => UI.Screens.Full(viewName.inventoryView, this,
        Parts.Tabs(("shopView", Icons.Coin, Shop()), ("questView", Icons.Star, Parts.Scroll(list)), ("petView", null, Parts.Column())),
        Parts.Row(Parts.Button("Accept", () => { }, isMain: true, icon: Icons.Check), Parts.Button("Decline", () => { }), Parts.Link("socialView", viewName.socialView, icon: Icons.Hand)));

    SceneObject Shop() => Parts.Column(
        Parts.Words("popup_no_inventory_space", Style.Heading), Parts.Words("EndOperation", color: Style.Quiet, wraps: true),
        amount.Build(), pages.Build(), timer.Build());

    protected override void OnPanelOpen()
    {
        base.OnPanelOpen();
        amount.SetRange(1, 10);
        pages.SetRange(1, 5);
        pages.Set(3);
        list.Fill(["newsView", "settingsView"], term => Parts.Words(term));
    }
}
