/*
 * Supplies CurrencyPanel with the gem balance and its event. The number changes without a jump,
 * yet a completed quest still makes the whole sign jump and sound.
 */
using Corvane.UI;

/// <summary>The player's gems.</summary>
public sealed class GemPanel() : CurrencyPanel(Icons.Gem, Style.Epic)
{
    protected override string Amount => Write(CurrencyManager.Instance.LocalGems);
    protected override bool IsLively => false;
    protected override SoundManager.REWARD_SOUNDS? QuestSound => SoundManager.REWARD_SOUNDS.DM;

    protected override void Listen(CurrencyManager balances) => balances.E_gemsAdjusted += UpdateDisplay;
    protected override void StopListening(CurrencyManager balances) => balances.E_gemsAdjusted -= UpdateDisplay;
}
