namespace Corvane.Engine;

/// <summary>
/// A window on content that is larger than it. A finger or the wheel moves the content; a drag that begins on a button inside becomes the view's, and the
/// button is not clicked.
/// </summary>
public sealed class ScrollView : Element
{
    const float Friction = 4;
    const float Pull = 12;
    const float WheelStep = 120;

    Vector2 velocity;
    Vector2 last;
    Finger? holder;

    public ScrollView() => (TakesTouch, ClipsChildren) = (true, true);

    /// <summary>What is scrolled: the first child, unless another is set.</summary>
    public Element? Content
    {
        get => field.OrNone() ?? (Object.Children.Length > 0 ? Object.Children[0].Element : null);
        set;
    }

    public bool IsVertical { get; set; } = true;
    public bool IsHorizontal { get; set; }

    /// <summary>Goes on gliding after the finger has left.</summary>
    public bool HasInertia { get; set; } = true;

    /// <summary>Shows how much there is and where one is; invisible without a colour.</summary>
    public Color Thumb { get; set => Repaint(ref field, value); } = Color.White.WithAlpha(0.25f);

    /// <summary>Raised whenever the content has moved.</summary>
    public event Action? Scrolled;

    /// <summary>How far the content is scrolled, in parts of the way: 0 is its beginning, 1 its end.</summary>
    public Vector2 Progress
    {
        get
        {
            var way = Way;
            return new Vector2(way.X > 0 ? Offset.X / way.X : 0, way.Y > 0 ? Offset.Y / way.Y : 0);
        }
        set => MoveTo(value * Way);
    }

    /// <summary>How far the content is scrolled, in units.</summary>
    public Vector2 Offset =>
        Content is { } content ? content.Spot.Pivot * content.ActualSize - (content.Spot.From + (content.Spot.To - content.Spot.From) * content.Spot.Pivot)
            * ActualSize - content.Position : default;

    /// <summary>How far the content can be scrolled.</summary>
    public Vector2 Way => Content is { } content ? Vector2.Max(content.ActualSize - ActualSize, default) : default;

    /// <summary>Stops the glide and sets how far the content is scrolled.</summary>
    public void MoveTo(Vector2 offset)
    {
        velocity = default;
        Move(Vector2.Clamp(offset, default, Way) - Offset);
    }

    /// <summary>Brings an element of the content into the middle, as far as the content reaches.</summary>
    public void Centre(Element element) => MoveTo(Offset + FromPixels(element.MiddlePixel) - ActualSize / 2);

    /// <summary>Whether all of an element is in sight.</summary>
    internal bool Shows(Element element)
    {
        var (view, area) = (CanvasArea, element.CanvasArea);
        return view.Nearest(area.Start) == area.Start && view.Nearest(area.End) == area.End;
    }

    internal bool Accepts(Vector2 moved) => MathF.Abs(moved.X) > MathF.Abs(moved.Y) ? IsHorizontal : IsVertical;

    internal void Wheel(float steps) => MoveTo(Offset - (IsVertical ? Vector2.UnitY : Vector2.UnitX) * steps * WheelStep);

    protected override void OnTouchDown(Finger finger) => velocity = default;

    protected override void OnDrag(Finger finger)
    {
        if (holder is null) (holder, last) = (finger, finger.PressedAt);
        if (holder != finger) return;
        var moved = (last - finger.Position) / App.Canvas.Scale * new Vector2(IsHorizontal ? 1 : 0, IsVertical ? 1 : 0);
        last = finger.Position;
        // Beyond its end the content follows at half the way.
        var beyond = Offset - Vector2.Clamp(Offset, default, Way);
        if (beyond.X * moved.X > 0) moved.X /= 2;
        if (beyond.Y * moved.Y > 0) moved.Y /= 2;
        Move(moved);
        velocity = Vector2.Lerp(velocity, moved / MathF.Max(App.Time.RealDelta, 0.001f), 0.5f);
    }

    protected override void OnDragEnd(Finger finger)
    {
        if (holder != finger) return;
        holder = null;
        if (!HasInertia) velocity = default;
    }

    protected override void OnFrame()
    {
        if (holder is not null) return;
        var beyond = Offset - Vector2.Clamp(Offset, default, Way);
        if (velocity == default && beyond.LengthSquared() < 0.01f) return;
        var seconds = App.Time.RealDelta;
        if (beyond != default) velocity *= MathF.Exp(-Pull * seconds);
        Move(velocity * seconds - beyond * (1 - MathF.Exp(-Pull * seconds)));
        velocity *= MathF.Exp(-Friction * seconds);
        if (velocity.LengthSquared() < 25) velocity = default;
    }

    protected internal override void PaintOver(Painter painter, Rect area)
    {
        if (!IsVertical || Way.Y <= 0 || Thumb.A <= 0) return;
        var height = MathF.Max(40, area.Height * area.Height / (area.Height + Way.Y));
        var top = (area.Height - height) * Math.Clamp(Offset.Y / Way.Y, 0, 1);
        painter.Box(new Rect(area.Width - 8, top, 6, height), 3, Thumb);
    }

    void Move(Vector2 way)
    {
        if (way == default || Content is not { } content) return;
        content.Position -= way;
        Scrolled.Raise();
    }
}
