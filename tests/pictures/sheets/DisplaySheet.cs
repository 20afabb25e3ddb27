/*
 * Stages one crowded moment after another on each screen and yields a picture where Next agrees.
 * The staging runs whether or not its picture is wanted, because later pictures build on what
 * earlier steps left behind. Fight sets up hits around the hero; then come notices, a question and
 * two full views.
 */
using Corvane.Engine.Desktop;
using Corvane.UI;

namespace Corvane.Pictures;

/// <summary>What a fight, messages, questions and a full screen look like.</summary>
sealed class DisplaySheet : Sheet
{
    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var screen in Player.Screens)
        {
            Player.Begin(screen);
            Fight();
            if (Next("fight")) yield return Player.Look();

            AlertModule.Instance.Show("Wave 3 cleared");
            ViewManager.instance.ShowNotificationPopup(notificationViewName.inventoryFull);
            ViewManager.instance.ShowSmallConfirmationPopup("Duel?", "Juniper wants to fight you");
            CurrencyManager.SE_AddedLootCoins.Raise(DataStore.VirtualCurrencyLookup.itemDataList[0], 15);
            App.RunFor(2.1f);
            // Comes 2.1 seconds after the other notices, so the picture shows them at 2.4 seconds
            // and this one at 0.3.
            AlertModule.Instance.Show("No room for another vehicle here", AlertType.ERROR);
            App.RunFor(0.3f);
            if (Next("notices")) yield return Player.Look();

            // Clears the popups so that none of them shares the picture with the question.
            foreach (var popup in App.Scenes.FindAll<Popup>()) popup.Object.Destroy();
            App.RunFor(2);
            ConfirmationPopup.Instance.Open(CVLocalization.GetTranslation("EndOperation"), () => { });
            App.RunFor(0.5f);
            if (Next("question")) yield return Player.Look();
            Player.Open(viewName.craftingView);
            if (Next("plain view")) yield return Player.Look();
            WidgetPanel.Put();
            Player.Open(viewName.inventoryView);
            if (Next("widgets")) yield return Player.Look();
        }
    }

    /// <summary>Hits of every kind on targets around the hero.</summary>
    static void Fight()
    {
        var targets = App.Scenes.FindAll<TrainingTarget>();
        Vector3[] places = [new(9, 0, 3), new(-3, 0, 12), new(4, 0, -9)];
        // Each place takes the target of the same index, so the scene must hold at least three
        // targets.
        for (var i = 0; i < places.Length; i++) targets[i].Place.Position = places[i];
        App.RunFrame(1 / 60f);
        (int Target, Damage Hit)[] hits =
        [
            (0, new(84, DamageTarget.ENEMY)), (0, new(212, DamageTarget.ENEMY, crit: true)), (0, new(61, DamageTarget.ENEMY)),
            (1, new(348, DamageTarget.ENEMY, luckyHit: true)), (1, new(97, DamageTarget.ENEMY)), (2, new(1840, DamageTarget.ENEMY)),
        ];
        // No frame runs between the hits, so target 0 takes 84, 212 and 61 in the same moment.
        foreach (var (target, hit) in hits) targets[target].TakeDamage(hit);
        targets[0].E_Targetted.Raise(true);
        NotifLayer.ShowNotif("Sunbreaker", NotifLayer.NotifType.ITEM, Style.Legendary, App.Scenes.Find("Crate")!.Get<Collider>()!, new Vector3(0, 4, 0));
        App.RunFor(0.45f);
    }
}
