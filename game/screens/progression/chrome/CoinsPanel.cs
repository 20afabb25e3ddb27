/*
 * Supplies CurrencyPanel with the coin balance and the event that rewrites it; a completed quest
 * also makes the sign jump and plays the coin sound while it is shown.
 */
using Corvane.UI;

/// <summary>The player's coins.</summary>
public sealed class CoinsPanel() : CurrencyPanel(Icons.Coin, Style.Legendary)
{
    protected override string Amount => Write(CurrencyManager.Instance.LocalCoins);
    protected override SoundManager.REWARD_SOUNDS? QuestSound => SoundManager.REWARD_SOUNDS.COINS;

    protected override void Listen(CurrencyManager balances) => balances.E_coinsAdjusted += UpdateDisplay;
    protected override void StopListening(CurrencyManager balances) => balances.E_coinsAdjusted -= UpdateDisplay;
}
