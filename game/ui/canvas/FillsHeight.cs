/// <summary>Lets a screen reach over the bars above and below its band, so that a narrow window shows more of it and no edge.</summary>
public sealed class FillsHeight : Component
{
    protected override void OnEnabled() => Fill();
    protected override void OnFrame() => Fill();

    void Fill()
    {
        var beyond = MathF.Max(0, App.Canvas.Size.Y - SafeArea.LastAbsolutePixelSafeArea.Y);
        if (Get<Element>() is { } element && element.Size.Y != beyond) element.Size = new(element.Size.X, beyond);
    }
}
