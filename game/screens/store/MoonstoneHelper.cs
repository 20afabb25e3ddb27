/*
 * Defines the box that PurchaseHelper.Setup opens, in place of an offer, when moonstones are what
 * the player is short of. It has no tile and no price; its main button leads on to the loot bot
 * view.
 */
using Corvane.UI;

/// <summary>Tells where moonstones come from, since nobody sells them.</summary>
static class MoonstoneHelper
{
    static readonly ViewPart Part = new(() => Screens.Box(new UIPanel(), 900,
        Parts.Row(new SceneObject("stone", new ImageBox { Image = DataStore.VirtualCurrencyLookup[CurrencyManager.MOONSTONES_ID]?.icon, Size = new(220) }),
            Parts.Column(Parts.Words(nameof(viewName.moonstoneHelperView), Style.Heading, weight: TypeWeight.Bold),
                Parts.Words("WhereMoonstonesComeFrom", color: Style.Quiet, wraps: true)).Wide()),
        Parts.Pair(Parts.Back(),
            Parts.Button(nameof(viewName.lootBotView), new ChangeView { changeToView = viewName.lootBotView }.PurchaseHelperShopButton, isMain: true))),
        viewName.moonstoneHelperView);
}
