using Corvane.UI;

/// <summary>The player's trophies. It can be folded away.</summary>
public sealed class TrophiesPanel() : CurrencyPanel(Icons.Trophy, Style.Warm)
{
    const float FoldTime = 0.2f;

    public Vector2 openSize = new(0, 60), closedSize;

    protected override string Amount => Write(CurrencyManager.Instance.LocalTrophies);

    public void Show() => Fold(openSize);
    public void Hide() => Fold(closedSize);

    protected override void Listen(CurrencyManager balances) => balances.E_trohpiesAdjusted += UpdateDisplay;
    protected override void StopListening(CurrencyManager balances) => balances.E_trohpiesAdjusted -= UpdateDisplay;

    void Fold(Vector2 size) => Get<Element>()!.SizeTo(size, FoldTime).Ease(Ease.OutBack).RealTime();
}
