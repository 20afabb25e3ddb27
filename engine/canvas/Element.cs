namespace Corvane.Engine;

/// <summary>
/// A rectangle of the canvas; what it draws is up to its kind. Elements follow their objects: a child lies on its parent, the order of siblings is the order of
/// layout and drawing.
/// Units are those of the canvas, y goes down, angles turn clockwise. The object's own <see cref="Place"/> moves, turns and scales the element away from where
/// the layout put it.
/// </summary>
public class Element : Component
{
    Vector2 size;
    Vector2 pivotPoint;
    float showing = 1;
    bool isStale = true;

    /// <summary>Where the element holds on to its parent.</summary>
    public Spot Spot { get; set => Relayout(ref field, value); } = Spot.Middle;

    /// <summary>From the spot of the parent to the element's pivot. In a <see cref="Flow"/> the flow decides instead.</summary>
    public Vector2 Position { get; set => Relayout(ref field, value); }

    /// <summary>The element's size, or what it has beyond the part of the parent between its two spots.</summary>
    public Vector2 Size { get; set => Relayout(ref field, value); }

    /// <summary>How the children are arranged; without it each has its own spot.</summary>
    public Flow? Flow { get; set => Relayout(ref field, value); }

    /// <summary>As wide as the content.</summary>
    public bool FitsWidth { get; set => Relayout(ref field, value); }

    /// <summary>As high as the content.</summary>
    public bool FitsHeight { get; set => Relayout(ref field, value); }

    /// <summary>The element's share of the room that is left over in a row or column.</summary>
    public float Share { get; set => Relayout(ref field, value); }

    /// <summary>Stands where its own spot says, also below a parent that arranges its children.</summary>
    public bool IsFree { get; set => Relayout(ref field, value); }

    /// <summary>Draws nothing and takes no touch, and neither does anything below; all of it lives on and keeps its room.</summary>
    public bool IsHidden
    {
        get;
        set
        {
            if (field == value) return;
            Repaint();
            field = value;
            Repaint();
        }
    }

    /// <summary>For this element and all below it.</summary>
    public float Opacity { get; set => Repaint(ref field, value); } = 1;

    /// <summary>What lies below is seen and touched only inside this element.</summary>
    public bool ClipsChildren { get; set => Repaint(ref field, value); }

    /// <summary>This element and all below it are seen only inside that one, wherever it stands.</summary>
    public Element? Mask { get; set => Repaint(ref field, value); }

    /// <summary>Stops fingers, so that they reach nothing behind.</summary>
    public bool TakesTouch { get; set; }

    /// <summary>Switched off, neither this element nor anything below takes touches.</summary>
    public bool IsTouchable { get; set; } = true;

    /// <summary>Left alone by the mouse: a place for thumbs that would otherwise cover the world.</summary>
    public bool IsForFingers { get; set; }

    /// <summary>Among elements without a parent, the higher one lies in front.</summary>
    public int Order
    {
        get;
        set
        {
            field = value;
            App.Canvas.Sort();
        }
    }

    public Element? Parent => Object.Parent?.Element;

    /// <summary>The size that the layout gave.</summary>
    public Vector2 ActualSize
    {
        get
        {
            LayOut();
            return size;
        }
    }

    /// <summary>The element's rectangle in its own units.</summary>
    public Rect Area => new(default, ActualSize);

    /// <summary>The rectangle around the element on the canvas, in units from the top left of the screen.</summary>
    public Rect CanvasArea
    {
        get
        {
            var (area, toCanvas) = (Area, ToCanvas);
            var (a, b) = (Vector2.Transform(area.Start, toCanvas), Vector2.Transform(area.End, toCanvas));
            var (c, d) = (Vector2.Transform(new Vector2(area.End.X, 0), toCanvas), Vector2.Transform(new Vector2(0, area.End.Y), toCanvas));
            var start = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
            return new Rect(start, Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)) - start);
        }
    }

    /// <summary>Leads from the element's own units to those of the canvas.</summary>
    public Matrix3x2 ToCanvas
    {
        get
        {
            LayOut();
            var matrix = ToParent;
            for (var at = Parent; at is not null; at = at.Parent) matrix *= at.ToParent;
            return matrix;
        }
    }

    /// <summary>Whether this element and all above it are active and not hidden.</summary>
    public bool IsShown
    {
        get
        {
            if (IsGone || !Object.IsActiveInScene) return false;
            for (var at = this; at is not null; at = at.Parent)
                if (at.IsHidden) return false;
            return true;
        }
    }

    /// <summary>What an in or out animation adds to the element's own look.</summary>
    internal (Vector2 Offset, float Scale) Entry { get; private set; } = (default, 1);

    /// <summary>The rectangle as it was last laid out.</summary>
    internal Rect Laid => new(default, size);

    /// <summary>Follows a point that the camera does not show.</summary>
    public bool IsOutOfView { get; internal set => Repaint(ref field, value); }

    internal float FullOpacity => IsOutOfView ? 0 : Opacity * showing;

    internal Matrix3x2 ToParent
    {
        get
        {
            var (offset, turn, scale) = (Object.Place.LocalPosition, Object.Place.LocalRotation, Object.Place.LocalScale);
            var matrix = Matrix3x2.CreateTranslation(-size * Spot.Pivot);
            if (scale != Vector3.One || Entry.Scale != 1) matrix *= Matrix3x2.CreateScale(scale.X * Entry.Scale, scale.Y * Entry.Scale);
            if (!turn.IsIdentity)
            {
                var (x, y) = (Vector3.Transform(Vector3.UnitX, turn), Vector3.Transform(Vector3.UnitY, turn));
                matrix *= new Matrix3x2(x.X, x.Y, y.X, y.Y, 0, 0);
            }
            return matrix * Matrix3x2.CreateTranslation(pivotPoint + new Vector2(offset.X, offset.Y) + Entry.Offset);
        }
    }

    /// <summary>Turns a point of the screen in pixels into one of this element.</summary>
    public Vector2 FromPixels(Vector2 pixel) =>
        Matrix3x2.Invert(ToCanvas, out var back) ? Vector2.Transform(pixel / App.Canvas.Scale, back) : default;

    /// <summary>The pixel of the screen at a point of this element.</summary>
    public Vector2 ToPixels(Vector2 point) => Vector2.Transform(point, ToCanvas) * App.Canvas.Scale;

    /// <summary>The pixel in the element's middle.</summary>
    public Vector2 MiddlePixel => ToPixels(ActualSize / 2);

    /// <summary>Draws the element itself, before its children. The painter works in the element's own units.</summary>
    protected internal virtual void Paint(Painter painter, Rect area) { }

    /// <summary>Draws what belongs to the element but lies over its children.</summary>
    protected internal virtual void PaintOver(Painter painter, Rect area) { }

    /// <summary>How round the corners are that <see cref="ClipsChildren"/> cuts off.</summary>
    protected internal virtual float ClipCorner => 0;

    /// <summary>The width of what the element holds.</summary>
    protected virtual float ContentWidth => Flow?.WidthOf(this) ?? Size.X;

    /// <summary>The height of what the element holds, in a width.</summary>
    protected virtual float ContentHeight(float width) => Flow?.HeightOf(this, width) ?? Size.Y;

    /// <summary>Sets something that changes the look alone.</summary>
    protected void Repaint<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Repaint();
    }

    /// <summary>Sets something that may move elements.</summary>
    protected void Relayout<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Relayout();
    }

    /// <summary>Asks for drawing. What cannot be seen costs nothing.</summary>
    public void Repaint()
    {
        if (HasObject && !App.Canvas.NeedsPaint && IsShown) App.Canvas.NeedsPaint = true;
    }

    protected internal void Relayout()
    {
        isStale = true;
        if (!HasObject) return;
        // Whatever lies above a stale element is stale too, so the way up ends at the first that is.
        for (var at = Parent; at is { isStale: false }; at = at.Parent) at.isStale = true;
        App.Canvas.NeedsLayout = true;
        Repaint();
    }

    internal override void EnterWorld()
    {
        if (Parent is null) App.Canvas.Add(this);
        Relayout();
    }

    internal override void LeaveWorld()
    {
        // A component that is only switched off leaves its children where they are.
        if (Object.IsActiveInScene && !IsGone) App.Canvas.NeedsPaint = true;
        else App.Canvas.Remove(this);
        Parent?.Relayout();
    }

    /// <summary>The object stands under another parent now.</summary>
    internal void ChangeParent()
    {
        App.Canvas.Remove(this);
        if (IsOn && Parent is null) App.Canvas.Add(this);
        Relayout();
    }

    internal void ShowEntry(Vector2 offset, float scale, float opacity)
    {
        Entry = (offset, scale);
        showing = opacity;
        Repaint();
    }

    internal float WantedWidth => FitsWidth ? ContentWidth : Size.X;

    internal float WantedHeight(float width) => FitsHeight ? ContentHeight(width) : Size.Y;

    /// <summary>Lays out the whole tree that this element belongs to, if anything in it has changed.</summary>
    internal void LayOut()
    {
        if (!HasObject) return;
        var root = this;
        while (root.Parent is { } parent) root = parent;
        if (root.isStale) root.PlaceIn(App.Canvas.Size);
    }

    /// <summary>Takes the place that the element's own spot gives it in a parent of a size.</summary>
    internal void PlaceIn(Vector2 parent)
    {
        var room = (Spot.To - Spot.From) * parent + Size;
        if (FitsWidth) room.X = ContentWidth;
        if (FitsHeight) room.Y = ContentHeight(room.X);
        Take(Vector2.Lerp(Spot.From, Spot.To, Spot.Pivot) * parent + Position, room);
    }

    /// <summary>Takes a rectangle of the parent, and arranges the children if anything about them may have changed.</summary>
    internal void Take(Vector2 pivot, Vector2 room)
    {
        if (pivotPoint != pivot)
        {
            pivotPoint = pivot;
            Repaint();
        }
        if (size != room)
        {
            size = room;
            isStale = true;
            Repaint();
        }
        if (!isStale) return;
        isStale = false;
        Flow?.Arrange(this);
        foreach (var child in Object.Children)
            if (child is { IsActive: true, Element: { } element } && (Flow is null || element.IsFree)) element.PlaceIn(size);
    }
}
