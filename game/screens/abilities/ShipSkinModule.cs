/*
 * Shows one skin with either a buy button and its price or a button to equip it. Build wires the
 * two buttons, and Setup then fills in the texts, stores the callbacks and picks the button by
 * ownership. A click passes the skin and this module to the callback, so that the screen can later
 * call EnableSwapping, EnableBuying or DisableButtons on the same card. Those three go through
 * Offer, which sets both buttons together.
 */
using Corvane.UI;

/// <summary>
/// Another look for the hero's class: to be bought, and to be put on by whoever owns it. What either means is up to the screen that shows it.
/// </summary>
public sealed class ShipSkinModule : Component
{
    /// <summary>Everybody owns the looks that begin a class.</summary>
    const string Default = "default";

    public readonly Label titleLabel = Parts.Text("", weight: TypeWeight.Bold), _priceLabel = Parts.Text("", color: Style.Ground, weight: TypeWeight.Bold);
    public readonly Label descriptionLabel = new() { TypeSize = Style.Small, Color = Style.Quiet, Wraps = true, FitsHeight = true, Across = Align.Start };
    public readonly ImageBox icon = new() { Size = new(110) };
    public readonly CVButton buyButton = new() { disableAfterClick = false, enableOnShow = false },
        swapButton = new() { disableAfterClick = false, enableOnShow = false };

    /// <summary>
    /// Set by Setup, which must run before a click is handled.
    /// </summary>
    SkinData _data = null!;

    public event Action<SkinData, ShipSkinModule>? E_BuySkinClicked, E_SwapSkinClicked;

    public SceneObject Build()
    {
        buyButton.Clicked.Bind(OnBuyClicked);
        swapButton.Clicked.Bind(OnSwapClicked);
        _priceLabel.FitsWidth = true;
        var ground = new Panel { Size = new(0, 140), Corner = Style.Corner, Color = Style.Line.WithAlpha(0.5f), TakesTouch = false,
            Flow = new Row { Gap = 20, Padding = new(16, 0) } };
        return new SceneObject("skin", ground, this).With(
            new SceneObject("icon", icon), Parts.Column(new SceneObject("title", titleLabel), new SceneObject("description", descriptionLabel)).Wide(),
            Parts.MainButton(buyButton, new SceneObject("price", _priceLabel)),
            Parts.MainButton(swapButton, Parts.Words("Equip", color: Style.Ground, weight: TypeWeight.Bold)));
    }

    /// <summary>
    /// The callbacks are assigned, not added, so a second Setup replaces the earlier ones and one
    /// click does not reach them twice.
    /// </summary>
    public void Setup(SkinData data, Action<SkinData, ShipSkinModule> buyCallback, Action<SkinData, ShipSkinModule> swapCallback)
    {
        (_data, E_BuySkinClicked, E_SwapSkinClicked) = (data, buyCallback, swapCallback);
        (titleLabel.Text, descriptionLabel.Text, icon.Image) =
            (CVLocalization.GetTranslation(data.displayName), CVLocalization.GetTranslation(data.description), data.icon);
        // Either test is enough: a server ID that contains "default" counts as owned without a
        // look at the inventory; any other needs an item with exactly that ID.
        var isOwned = data.serverID.Contains(Default) || PlayfabManager.InventoryItems.Exists(item => item.ItemId == data.serverID);
        // N0 groups the digits and drops decimals by the current culture: 1500 reads 1,500 in
        // English.
        _priceLabel.Text = isOwned ? "" : data.price.ToString("N0");
        if (isOwned) EnableSwapping();
        else EnableBuying();
    }

    public void EnableSwapping() => Offer(canBuy: false, canSwap: true);
    public void EnableBuying() => Offer(canBuy: true, canSwap: false);
    public void DisableButtons() => Offer(canBuy: false, canSwap: false);

    /// <summary>Nothing is bought twice: the screen offers it again if the purchase fails.</summary>
    public void OnBuyClicked()
    {
        E_BuySkinClicked.Raise(_data, this);
        DisableButtons();
    }

    public void OnSwapClicked() => E_SwapSkinClicked.Raise(_data, this);

    /// <summary>
    /// Usable and visible change together, so a button that is not offered is both switched off and
    /// hidden.
    /// </summary>
    void Offer(bool canBuy, bool canSwap)
    {
        foreach (var (button, isOffered) in (ReadOnlySpan<(CVButton, bool)>)[(buyButton, canBuy), (swapButton, canSwap)])
        {
            button.Switch(isOffered);
            button.Object.IsActive = isOffered;
        }
    }
}
