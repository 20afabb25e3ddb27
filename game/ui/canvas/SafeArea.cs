/// <summary>
/// Fits the element beside it to the part of the screen that no notch covers, and to a band of 16:9 for views that ask for it.
/// Its own changes are announced; the view manager then adjusts the canvas and refreshes it once more, quietly.
/// </summary>
public sealed class SafeArea : Component
{
    const float BandHeight = 9 / 16f;

    /// <summary>The area in pixels, as the device last told it.</summary>
    public static Rect LastSafeArea { get; private set; }

    /// <summary>The size of the fitted element, in units of the canvas.</summary>
    public static Vector2 LastAbsolutePixelSafeArea { get; private set; }

    public static event Action? SafeAreaAdjusted;

    public bool conformX = true;

    Vector2 lastScreen;

    public static bool NeedsLeftRightBars => LastSafeArea.Width < App.Canvas.ScreenSize.X;

    public void ManualRefresh() => ApplySafeArea(App.Canvas.SafeArea, isManualRefresh: true);

    public void ApplySafeArea(Rect r, bool isManualRefresh)
    {
        LastSafeArea = r;
        var screen = lastScreen = App.Canvas.ScreenSize;
        var (x, width) = conformX ? (r.Start.X, r.Width) : (0, screen.X);
        var isBand = ViewManager.instance.OrNone()?.NeedsTopBottomBars(ViewManager.checkingViewName) == true;
        var height = isBand ? width * BandHeight : screen.Y;
        var y = (screen.Y - height) / 2;
        if (!isManualRefresh) SafeAreaAdjusted.Raise();
        if (screen.X < 1 || screen.Y < 1) return;

        var element = Get<Element>()!;
        if (x >= 0 && y >= 0) element.Spot = new Spot(new Vector2(x, y) / screen, new Vector2(x + width, y + height) / screen, new Vector2(0.5f));
        LastAbsolutePixelSafeArea = element.ActualSize;
    }

    protected override void OnCreated()
    {
        App.Canvas.Resized += Follow;
        ApplySafeArea(App.Canvas.SafeArea, isManualRefresh: false);
    }

    protected override void OnDestroyed() => App.Canvas.Resized -= Follow;

    /// <summary>The canvas is resized by a new scale too, which changes nothing here.</summary>
    void Follow()
    {
        if (lastScreen != App.Canvas.ScreenSize || LastSafeArea != App.Canvas.SafeArea) ApplySafeArea(App.Canvas.SafeArea, isManualRefresh: false);
    }
}
