/*
 * Supplies CurrencyPanel with the trophy balance and adds folding: Show and Hide both run through
 * Fold, which animates the size of the sign.
 */
using Corvane.UI;

/// <summary>The player's trophies. It can be folded away.</summary>
public sealed class TrophiesPanel() : CurrencyPanel(Icons.Trophy, Style.Warm)
{
    const float FoldTime = 0.2f;

    public Vector2 openSize = new(0, 60), closedSize;

    protected override string Amount => Write(CurrencyManager.Instance.LocalTrophies);

    public override SceneObject Build()
    {
        var pill = base.Build();
        // Keeps the icon and the number from sticking out while the pill is smaller than they are.
        pill.Get<Panel>()!.ClipsChildren = true;
        return pill;
    }

    public void Show()
    {
        // Hide ends by switching the object off, so it has to be switched on again before it
        // unfolds.
        Object.IsActive = true;
        Fold(openSize);
    }

    /// <summary>Folded, it leaves its room to the others.</summary>
    public void Hide() => Fold(closedSize).Then(() => Object.IsActive = false);

    protected override void Listen(CurrencyManager balances) => balances.E_trohpiesAdjusted += UpdateDisplay;
    protected override void StopListening(CurrencyManager balances) => balances.E_trohpiesAdjusted -= UpdateDisplay;

    Tween Fold(Vector2 size)
    {
        // Stops a fold still under way, so that two tweens don't pull at the same size.
        Get<Element>()!.StopTweens();
        return Get<Element>()!.SizeTo(size, FoldTime).Ease(Ease.OutBack).RealTime();
    }
}
