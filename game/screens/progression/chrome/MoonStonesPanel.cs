/*
 * Supplies CurrencyPanel with the moonstone balance and its event; as it is not lively and has no
 * quest sound, the number simply changes.
 */
using Corvane.UI;

/// <summary>The player's moonstones.</summary>
public sealed class MoonStonesPanel() : CurrencyPanel(Icons.Moon, Style.Frozen)
{
    protected override string Amount => Write(CurrencyManager.Instance.LocalMoonStones);
    protected override bool IsLively => false;

    protected override void Listen(CurrencyManager balances) => balances.E_moonStonesAdjusted += UpdateDisplay;
    protected override void StopListening(CurrencyManager balances) => balances.E_moonStonesAdjusted -= UpdateDisplay;
}
