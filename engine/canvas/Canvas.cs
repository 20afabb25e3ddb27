namespace Corvane.Engine;

/// <summary>
/// The screen's elements: laid out on a reference size, drawn over the world, touched by fingers. The first unit is at the top left, and y goes down.
/// Only what has changed is laid out again, and a canvas that did not change is not drawn anew.
/// </summary>
public sealed class Canvas
{
    readonly List<Element> roots = [];

    internal Canvas() => Painter = new Painter(Masks);

    /// <summary>The size that screens are designed for.</summary>
    public Vector2 ReferenceSize { get; set => Rescale(ref field, value); } = new(2220, 1080);

    /// <summary>Between following the screen's width (0) and its height (1).</summary>
    public float HeightWeight { get; set => Rescale(ref field, value); } = 0.5f;

    /// <summary>The window in pixels.</summary>
    public Vector2 ScreenSize { get; set => Rescale(ref field, value); } = new(1280, 720);

    /// <summary>The part of the screen in pixels that no notch covers.</summary>
    public Rect SafeArea { get => field.Width > 0 ? field : new Rect(default, ScreenSize); set => Rescale(ref field, value); }

    /// <summary>Pixels in a unit.</summary>
    public float Scale
    {
        get
        {
            var each = ScreenSize / ReferenceSize;
            return MathF.Max(0.01f, MathF.Pow(each.X, 1 - HeightWeight) * MathF.Pow(each.Y, HeightWeight));
        }
    }

    /// <summary>The whole screen in units.</summary>
    public Vector2 Size => ScreenSize / Scale;

    /// <summary>Raised when the screen, its safe area or the scale has changed.</summary>
    public event Action? Resized;

    /// <summary>The text field that keys are typed into.</summary>
    public TextField? Focus
    {
        get => field is { IsShown: true } ? field : null;
        internal set
        {
            field?.Repaint();
            field = value;
            field?.Repaint();
        }
    }

    /// <summary>What there is to draw, as it was last painted.</summary>
    public Painter Painter { get; }

    public MaskAtlas Masks { get; } = new();

    /// <summary>Rises with each new painting.</summary>
    public int Version { get; private set; }

    internal bool NeedsLayout { get; set; }
    internal bool NeedsPaint { get; set; } = true;

    /// <summary>Lays out what has changed, at once. Reading an element's rectangle does the same.</summary>
    public void Layout()
    {
        if (!NeedsLayout) return;
        NeedsLayout = false;
        foreach (var root in roots) root.LayOut();
    }

    /// <summary>Draws the elements anew if anything about them has changed.</summary>
    public void Paint()
    {
        Layout();
        if (!NeedsPaint) return;
        NeedsPaint = false;
        Version++;
        var clearings = Masks.Clearings;
        PaintAll();
        // The atlas ran full on the way and lost the masks of what was painted first.
        if (clearings != Masks.Clearings) PaintAll();
    }

    /// <summary>The frontmost element below a pixel that takes touches.</summary>
    public Element? Under(Vector2 pixel, bool isMouse = false)
    {
        Layout();
        for (var i = roots.Count - 1; i >= 0; i--)
            if (Under(roots[i], pixel / Scale, isMouse) is { } found) return found;
        return null;
    }

    internal void Add(Element root)
    {
        if (roots.Contains(root)) return;
        roots.Add(root);
        Sort();
    }

    internal void Remove(Element root)
    {
        if (roots.Remove(root)) NeedsPaint = true;
    }

    internal void Sort()
    {
        // Few roots, mostly in order: moving each to its place keeps those of one order as they came.
        for (var i = 1; i < roots.Count; i++)
            for (var k = i; k > 0 && roots[k - 1].Order > roots[k].Order; k--) (roots[k - 1], roots[k]) = (roots[k], roots[k - 1]);
        NeedsPaint = true;
    }

    void PaintAll()
    {
        Painter.Begin(Scale);
        foreach (var root in roots) Paint(root, Matrix3x2.CreateScale(Scale), 1);
    }

    void Paint(Element element, Matrix3x2 toPixels, float opacity)
    {
        opacity *= element.FullOpacity;
        if (element.IsHidden || opacity <= 0 || !element.Object.IsActiveInScene) return;
        toPixels = element.ToParent * toPixels;
        var outerClips = Painter.ClipCount;
        if (element.Mask is { IsGone: false } mask)
        {
            Painter.Enter(mask.ToCanvas * Matrix3x2.CreateScale(Scale), opacity);
            Painter.Clip(mask.Laid, mask.ClipCorner);
        }
        Painter.Enter(toPixels, opacity);
        if (element.IsOn) element.Paint(Painter, element.Laid);
        var clips = Painter.ClipCount;
        if (element.ClipsChildren) Painter.Clip(element.Laid, element.ClipCorner);
        foreach (var child in element.Object.Children)
            if (child.Element is { } below) Paint(below, toPixels, opacity);
        Painter.Unclip(clips);
        Painter.Enter(toPixels, opacity);
        if (element.IsOn) element.PaintOver(Painter, element.Laid);
        Painter.Unclip(outerClips);
    }

    static Element? Under(Element element, Vector2 point, bool isMouse)
    {
        if (element.IsHidden || element.IsOutOfView || !element.IsTouchable || !element.Object.IsActiveInScene
            || !Matrix3x2.Invert(element.ToParent, out var back)) return null;
        point = Vector2.Transform(point, back);
        var isInside = element.Laid.Contains(point);
        if (element.ClipsChildren && !isInside) return null;
        var children = element.Object.Children;
        for (var i = children.Length - 1; i >= 0; i--)
            if (children[i].Element is { } child && Under(child, point, isMouse) is { } found) return found;
        return isInside && element.TakesTouch && element.IsOn && !(isMouse && element.IsForFingers) ? element : null;
    }

    void Rescale<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        foreach (var root in roots) root.Relayout();
        NeedsPaint = true;
        Resized.Raise();
    }
}
