namespace Corvane;

// How large a view is drawn, and what frames it on screens of other shapes.
public sealed partial class ViewManager
{
    /// <summary>On wider screens than the second the scale follows the height alone, which the views would run out of otherwise.</summary>
    const float NarrowRatio = 1.5f, WideRatio = 2.25f;

    /// <summary>The view that the canvas is adjusted for; the safe area asks.</summary>
    public static viewName checkingViewName;

    /// <summary>The views that stand in a band of 16:9 on narrow screens.</summary>
    public HashSet<viewName> restrictPerView = [];

    /// <summary>The size that views are laid out for, and the one within the band.</summary>
    public Vector2 referenceResolution = new(2220, 1080), fourByThreeMinResolution = new(1920, 1080);

    /// <summary>
    /// How much the scale follows the screen's height instead of its width: as a rule, within the band, and for the display over play on screens below
    /// <see cref="hudScaleRatioThreshold"/>.
    /// </summary>
    public float referenceMatchValue = 0.5f, fourByThreeMatchValue = 0, referenceGamePlayMatchValue = 0.25f;

    public float hudScaleRatioThreshold = 1.7f;

    /// <summary>What keeps the views clear of notches.</summary>
    public SafeArea? safeArea;

    public static float CurrentRatio => App.Canvas.ScreenSize.X / App.Canvas.ScreenSize.Y;
    public static bool belowFourByThree => CurrentRatio < NarrowRatio;

    public bool NeedsTopBottomBars(viewName viewName) => belowFourByThree && restrictPerView.Contains(viewName);

    public void AdjustCanvas()
    {
        if (CurrentView is not null) AdjustCanvas(CurrentView.name);
    }

    public void AdjustCanvas(viewName newView)
    {
        checkingViewName = newView;
        AdjustCanvas(NeedsTopBottomBars(newView), SafeArea.NeedsLeftRightBars);
    }

    void AdjustCanvas(bool needsTopBottomBars, bool needsLeftRightBars)
    {
        var canvas = App.Canvas;
        canvas.ReferenceSize = needsTopBottomBars ? fourByThreeMinResolution : referenceResolution;
        canvas.HeightWeight = CurrentRatio < hudScaleRatioThreshold && CurrentView is { name: viewName.mainView or viewName.riftView }
            ? referenceGamePlayMatchValue
            : CurrentRatio > WideRatio ? 1 : needsTopBottomBars ? fourByThreeMatchValue : referenceMatchValue;
        if (MainCanvas.Instance.OrNone() is not { } main) return;
        main.SetTopBottomBars(needsTopBottomBars, (canvas.Size.Y - referenceResolution.Y) / 2);
        safeArea?.ManualRefresh();
        main.SetLeftRightBars(needsLeftRightBars, (canvas.Size.X - SafeArea.LastAbsolutePixelSafeArea.X) / 2);
    }
}
