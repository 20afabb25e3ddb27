/*
 * Adds a recharge bar to the energy sign. The number follows two events of CurrencyManager, while
 * the bar is refreshed by a timer in OnFrame, and only while energy is below its maximum.
 */
using Corvane.UI;

/// <summary>The player's energy, and below it how much of the next point has come back.</summary>
public sealed class EnergyPanel() : CurrencyPanel(StatIcons.Energy, Style.Accent)
{
    public readonly Bar rechargeFill = new() { Spot = Spot.BottomEdge, Position = new(0, -7), Size = new(-52, 5), IsFree = true, Color = Style.Accent,
        Ground = Style.Line };

    /// <summary>Real seconds from look to look.</summary>
    public float updateFrequency = 2;

    float updateTimer;

    protected override string Amount => $"{Write(CurrencyManager.Instance.LocalEnergy)}/{CurrencyManager.ENERGY_MAX}";

    public override SceneObject Build() => base.Build().With(new SceneObject("recharge", rechargeFill));

    protected override void OnFrame()
    {
        if (CurrencyManager.Instance.OrNone() is not { Energy: < (int)CurrencyManager.ENERGY_MAX }) return;
        // Counts real time, so the pace of the bar does not hang on game time.
        updateTimer += App.Time.RealDelta;
        if (updateTimer < updateFrequency) return;
        updateTimer = 0;
        // Turns the time left into the part done: with a quarter of the recharge time left, the
        // bar stands at 0.75.
        rechargeFill.Value = 1 - CurrencyManager.secondsToRecharge / CurrencyManager.ENERGY_RECHARGE_SECONDS;
    }

    /// <summary>
    /// Whatever is added here needs its counterpart in StopListening, or the manager would keep
    /// calling a destroyed panel.
    /// </summary>
    protected override void Listen(CurrencyManager balances)
    {
        balances.E_energyAdjusted += UpdateDisplay;
        balances.E_setEnergyRechargeTime += UpdateDisplay;
    }

    protected override void StopListening(CurrencyManager balances)
    {
        balances.E_energyAdjusted -= UpdateDisplay;
        balances.E_setEnergyRechargeTime -= UpdateDisplay;
    }
}
