/*
 * Plays one fixed story on each of three screen shapes and takes five pictures of it: a fight, a
 * pile of messages, a confirmation, the crafting view and the inventory. The world layers, the
 * game assembly and the data store are set up once, before the first scene loads. Each step builds
 * on what the last one left on the screen, so the order and the waiting times between them decide
 * what a picture shows.
 */
using System.Reflection;
using Corvane.Engine.Desktop;
using Corvane.UI;

namespace Corvane.Pictures;

/// <summary>The views over play, moment by moment, on screens of three shapes: a phone, a common screen and a tablet.</summary>
sealed class Views : Sheet
{
    static readonly (int Width, int Height)[] shapes = [(1600, 720), (1600, 900), (1200, 900)];

    public override IEnumerable<Picture> Draw()
    {
        WorldLayers.Define();
        App.Load(Assembly.Load("Corvane"));
        DataStore.Initialise();
        foreach (var (width, height) in shapes)
        {
            (App.Canvas.ScreenSize, App.Cameras.Main.ScreenSize) = (new Vector2(width, height), new Vector2(width, height));
            // Canvas and camera have the new size before the scene loads, so the views are laid
            // out for this shape from the start.
            App.Scenes.Load("Training");
            App.RunFor(1);
            Fight();
            yield return Take();

            AlertModule.Instance.Show("Wave 3 cleared");
            ViewManager.instance.ShowNotificationPopup(notificationViewName.inventoryFull);
            ViewManager.instance.ShowSmallConfirmationPopup("Duel?", "Juniper wants to fight you");
            CurrencyManager.SE_AddedLootCoins.Raise(DataStore.VirtualCurrencyLookup.itemDataList[0], 15);
            // The messages above are 2.4 s old in the picture, the error alert just 0.3 s.
            App.RunFor(2.1f);
            AlertModule.Instance.Show("No room for another vehicle here", AlertType.ERROR);
            App.RunFor(0.3f);
            yield return Take();

            // Clears what is left of the popups, so that the confirmation stands alone in its
            // picture.
            foreach (var popup in App.Scenes.FindAll<Popup>()) popup.Object.Destroy();
            App.RunFor(2);
            ConfirmationPopup.Instance.Open(CVLocalization.GetTranslation("EndOperation"), () => { });
            App.RunFor(0.5f);
            yield return Take();
            Open(viewName.craftingView);
            yield return Take();
            WidgetPanel.Put();
            Open(viewName.inventoryView);
            yield return Take();
            // Takes the canvas away and lets one frame pass before the next shape loads the scene
            // again.
            MasterCanvas.Instance.Object.Destroy();
            App.RunFrame(1 / 60f);
        }
    }

    /// <summary>Hits of every kind on targets around the hero.</summary>
    static void Fight()
    {
        // The scene must hold at least three targets, since places and hits use the indexes 0 to
        // 2.
        var targets = App.Scenes.FindAll<TrainingTarget>();
        Vector3[] places = [new(9, 0, 3), new(-3, 0, 12), new(4, 0, -9)];
        for (var i = 0; i < places.Length; i++) targets[i].Place.Position = places[i];
        // One frame passes between the move and the hits, so that the targets are in their new
        // places when they are struck.
        App.RunFrame(1 / 60f);
        (int Target, Damage Hit)[] hits =
        [
            (0, new(84, DamageTarget.ENEMY)), (0, new(212, DamageTarget.ENEMY, crit: true)), (0, new(61, DamageTarget.ENEMY)),
            (1, new(348, DamageTarget.ENEMY, luckyHit: true)), (1, new(97, DamageTarget.ENEMY)), (2, new(1840, DamageTarget.ENEMY)),
        ];
        foreach (var (target, hit) in hits) targets[target].TakeDamage(hit);
        targets[0].E_Targetted.Raise(true);
        NotifLayer.ShowNotif("Sunbreaker", NotifLayer.NotifType.ITEM, Style.Legendary, App.Scenes.Find("Crate")!.Get<Collider>()!, new Vector3(0, 4, 0));
        App.RunFor(0.45f);
    }

    static void Open(viewName view)
    {
        ViewManager.instance.ClearViewStack();
        ViewManager.instance.ChangeView(view);
        App.RunFor(1);
    }

    static Picture Take()
    {
        var view = App.Cameras.Main;
        var list = new DrawList();
        // With the cameras off the list stays empty, and the picture shows the canvas without the
        // world. The canvas is drawn last, so it covers the world.
        if (App.Cameras.IsOn) App.Visuals.Gather(list, view);
        var picture = new Picture((int)view.ScreenSize.X, (int)view.ScreenSize.Y);
        picture.Draw(list, view, App.Atmosphere);
        picture.DrawCanvas();
        return picture;
    }
}
