/// <summary>A bar at an edge of the screen.</summary>
public sealed class UIBarVisual : Component
{
    public void Set(bool enabled, float value, bool setHeight)
    {
        var bar = Get<Element>()!;
        bar.IsHidden = !enabled;
        bar.Size = setHeight ? new Vector2(0, value) : new Vector2(value, 0);
    }
}
