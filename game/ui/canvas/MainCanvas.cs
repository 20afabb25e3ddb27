/// <summary>The whole screen, and the bars that frame the views where they do not fill it.</summary>
public sealed class MainCanvas : Component
{
    public static MainCanvas Instance { get; private set; } = null!;

    public UIBarVisual topBar = new(), bottomBar = new(), leftBar = new(), rightBar = new();

    public void SetTopBottomBars(bool enabled, float height)
    {
        topBar.Set(enabled, height, setHeight: true);
        bottomBar.Set(enabled, height, setHeight: true);
    }

    public void SetLeftRightBars(bool enabled, float width)
    {
        leftBar.Set(enabled, width, setHeight: false);
        rightBar.Set(enabled, width, setHeight: false);
    }

    protected override void OnCreated() => Instance = this;
}
