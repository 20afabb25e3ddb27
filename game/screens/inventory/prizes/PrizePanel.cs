using Corvane.UI;

/// <summary>The screen on which the <see cref="PrizeViewController"/> shows what the player has won.</summary>
public sealed class PrizePanel : UIPanel
{
    static readonly ViewPart Part = new(() => new PrizePanel().Build(), viewName.prizeView);

    const float SecondsToLeave = 2;

    public readonly PrizeViewController _prizeViewController = new();

    protected override void OnPanelOpen()
    {
        _prizeViewController.CleanUp();
        base.OnPanelOpen();
    }

    protected override void OnOutAnimationsStart()
    {
        _prizeViewController.CleanUp();
        base.OnOutAnimationsStart();
    }

    /// <summary>Whoever comes back to it from another view finds nothing left in it, and no button.</summary>
    protected override IEnumerator<Wait> UpdateRoutine()
    {
        do yield return Wait.RealSeconds(SecondsToLeave);
        while (_prizeViewController.HasPrizes || ViewManager.IS_IN_TRANSITION);
        ViewManager.instance.GoToPreviousView();
    }

    SceneObject Build()
    {
        disableMainCamera = hasUpdateRoutine = true;
        // Over the box that an offer was bought in, which stays for the next one.
        var ground = new Panel { Spot = Spot.All, Order = 3, Color = Color.Lerp(Style.Ground, Style.Line, 0.7f), LowerColor = Style.Ground };
        return new SceneObject("prizeView", ground, new ViewElement { In = Entrance.Fade with { Seconds = 0.2f } }, this).With(_prizeViewController.Build());
    }
}
