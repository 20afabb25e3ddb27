/*
 * Turns boxes, shadows, icons, letters and pictures of models into quads of four vertices, and
 * into batches that say which runs of quads share a picture. Begin empties the lists, then Enter
 * sets the transform and opacity that the drawing calls after it use. Those calls work in pixels
 * at resting size, mostly fetch a mask from the atlas, and end in Quad, which transforms the
 * corners, cuts them along the clips and counts the result into a batch. Clips are a stack in
 * screen space, so they outlast Enter and must be taken off with Unclip.
 */
using System.Runtime.InteropServices;

namespace Corvane.Engine;

/// <summary>
/// Draws for elements: boxes, letters, icons and pictures, in the units of the element that is being drawn. Everything becomes quads over one atlas.
/// </summary>
public sealed class Painter
{
    readonly MaskAtlas atlas;
    readonly List<CanvasVertex> vertices = [];
    readonly List<CanvasBatch> batches = [];
    readonly List<HalfPlane> clips = [];
    readonly TextBlock line = new();
    /// <summary>
    /// Takes resting pixels, which are units times Scale, to the screen. Points in units must be
    /// multiplied by Scale first, as ToScreen does.
    /// </summary>
    Matrix3x2 toScreen;
    float opacity;
    /// <summary>
    /// True while toScreen only moves things. Only then does rounding to whole pixels make sense.
    /// </summary>
    bool isUpright;

    internal Painter(MaskAtlas atlas) => this.atlas = atlas;

    /// <summary>
    /// A view into the list's own memory: read it after the drawing is done, since adding vertices
    /// may move them elsewhere.
    /// </summary>
    public ReadOnlySpan<CanvasVertex> Vertices => CollectionsMarshal.AsSpan(vertices);
    public ReadOnlySpan<CanvasBatch> Batches => CollectionsMarshal.AsSpan(batches);

    /// <summary>Pixels in a unit of the canvas.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>Whether every mask is drawn pixel for pixel, since nothing is turned or scaled.</summary>
    public bool IsExact { get; private set; }

    internal int ClipCount => clips.Count;

    internal void Begin(float scale)
    {
        Scale = scale;
        // Holds until a visible quad is drawn while isUpright is false, and then stays false up to
        // the next Begin.
        IsExact = true;
        vertices.Clear();
        batches.Clear();
        clips.Clear();
    }

    /// <summary>Goes to an element: from now on its own units count.</summary>
    internal void Enter(in Matrix3x2 toPixels, float opacity)
    {
        this.opacity = opacity;
        // Shapes are made at their resting size. Unless the element is turned or scaled they are put on whole pixels.
        toScreen = Matrix3x2.CreateScale(1 / Scale) * toPixels;
        // With a Scale of 2, an element at rest has 2 in toPixels, and the half taken out above
        // brings M11 and M22 to 1. The translation is not tested, because Whole and Glyph allow
        // for it.
        isUpright = MathF.Abs(toScreen.M11 - 1) < 1e-4f && MathF.Abs(toScreen.M22 - 1) < 1e-4f && MathF.Abs(toScreen.M12) < 1e-4f
            && MathF.Abs(toScreen.M21) < 1e-4f;
    }

    internal void Clip(Rect area, float corner = 0)
    {
        // Without width or height some of the corners below coincide and give an edge no
        // direction, so an empty area gets a half plane of its own.
        if (area.Width <= 0 || area.Height <= 0) clips.Add(HalfPlane.Nowhere);
        var (a, b) = (ToScreen(area.Start), ToScreen(new Vector2(area.End.X, area.Start.Y)));
        var (c, d) = (ToScreen(area.End), ToScreen(new Vector2(area.Start.X, area.End.Y)));
        // The corners go clockwise on a screen whose y points down, so the inside lies to the
        // right of each edge.
        clips.Add(HalfPlane.RightOf(a, b));
        clips.Add(HalfPlane.RightOf(b, c));
        clips.Add(HalfPlane.RightOf(c, d));
        clips.Add(HalfPlane.RightOf(d, a));
        // A corner cannot exceed half the shorter side: in an area of 100 by 20, a corner of 30
        // becomes 10.
        corner = MathF.Min(corner, MathF.Min(area.Width, area.Height) / 2);
        if (corner > 0) ClipCorners(area.Shrink(corner), corner);
    }

    /// <summary>Lays straight cuts around each corner; a border on top makes them smooth.</summary>
    void ClipCorners(Rect middles, float radius)
    {
        const int Cuts = 24;
        for (var i = 0; i < Cuts; i++)
        {
            // The half step puts the cuts at 7.5, 22.5 degrees and so on. None falls on an axis,
            // so the signs below give each corner exactly six of them.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / Cuts);
            var middle = new Vector2(cos > 0 ? middles.End.X : middles.Start.X, sin > 0 ? middles.End.Y : middles.Start.Y);
            var edge = middle + new Vector2(cos, sin) * radius;
            // The second point lies along the tangent, in the same clockwise sense as the edges in
            // Clip, which keeps the inside on the right.
            clips.Add(HalfPlane.RightOf(ToScreen(edge), ToScreen(edge + new Vector2(-sin, cos) * radius)));
        }
    }

    /// <summary>
    /// Takes off the newest clips until count remain; count is what ClipCount was before they were
    /// added.
    /// </summary>
    internal void Unclip(int count) => clips.RemoveRange(count, clips.Count - count);

    /// <summary>A filled box with round corners, its colour running from top to bottom.</summary>
    public void Box(Rect area, float corner, Color top, Color bottom) => Box(area, corner, 0, top, bottom);

    public void Box(Rect area, float corner, Color color) => Box(area, corner, 0, color, color);

    /// <summary>The line around a box, inside its edge.</summary>
    public void Frame(Rect area, float corner, float width, Color color) => Box(area, corner, MathF.Max(1, MathF.Round(width * Scale)), color, color);

    /// <summary>The soft shadow or glow of a box; it reaches out by the blur.</summary>
    public void Shadow(Rect area, float corner, float blur, Color color)
    {
        if (color.A <= 0 || blur <= 0) return;
        var (start, end) = Pixels(area);
        blur = MathF.Max(1, MathF.Round(blur * Scale));
        var reach = new Vector2(blur + 1);
        // The radius is limited as in Box, so that shadow and box keep the same shape.
        var radius = MathF.Min(corner * Scale, MathF.Min(end.X - start.X, end.Y - start.Y) / 2);
        Slices(atlas.Shadow(Step(radius), blur), start - reach, end + reach, color, color);
    }

    /// <summary>Shows only a part of what is drawn in <paramref name="draw"/>: see <see cref="FillKind"/>.</summary>
    internal void Filled(Rect area, FillKind kind, float fill, Action<Painter, Rect> draw)
    {
        fill = Math.Clamp(fill, 0, 1);
        if (fill == 0) return;
        // A full fill is drawn without clips, which spares its quads the cutting.
        if (fill == 1) { draw(this, area); return; }
        var count = clips.Count;
        if (kind == FillKind.Turn)
        {
            // A sector wider than half a turn is drawn as two.
            var degrees = fill * 360;
            // Two half planes together can only enclose up to half a turn. A fill of 0.75 is 270
            // degrees: the first pass shows 0 to 180, the second 180 to 270, and draw runs twice.
            Sector(area, 0, MathF.Min(degrees, 180));
            draw(this, area);
            Unclip(count);
            if (degrees <= 180) return;
            Sector(area, 180, degrees - 180);
        }
        else if (kind == FillKind.Right) Clip(area with { Size = area.Size * new Vector2(fill, 1) });
        else Clip(new Rect(area.Start + new Vector2(0, area.Height * (1 - fill)), area.Size * new Vector2(1, fill)));
        // The whole area is passed even now, so the content keeps its size and place and only the
        // clips hide a part of it.
        draw(this, area);
        Unclip(count);
    }

    internal void Icon(Icon icon, Rect area, Color color)
    {
        var (start, end) = Pixels(area);
        var size = (int)MathF.Min(end.X - start.X, end.Y - start.Y);
        if (size <= 0 || color.A <= 0) return;
        // Larger icons use the largest mask, stretched by the factor given to Quad below.
        var mask = atlas.Icon(icon, Math.Min(size, MaskAtlas.LargestIcon));
        // Centres the square. In 20 by 17 pixels the size is 17 and the corner moves 1.5 to the
        // right, which is why Whole rounds it afterwards.
        var corner = start + (end - start - new Vector2(size)) / 2;
        Quad(Whole(corner), mask, color, MathF.Max(1, size / (float)MaskAtlas.LargestIcon));
    }

    /// <summary>One letter with its base line at a point; with an outline it is that much fatter on all sides.</summary>
    internal void Glyph(TypeWeight weight, ushort glyph, float size, Vector2 at, Color color, float outline = 0)
    {
        at *= Scale;
        var quarter = 0;
        if (isUpright)
        {
            at += toScreen.Translation;
            // Letters keep their place to a quarter of a pixel, so that spacing stays even. An x
            // of 10.37 becomes 10.25: the quad goes to 10 and the mask is the one for quarter 1.
            var x = MathF.Floor(at.X * 4 + 0.5f) / 4;
            quarter = (int)((x - MathF.Floor(x)) * 4);
            // The translation is taken off again because Quad applies toScreen, which adds it
            // back.
            at = new Vector2(MathF.Floor(x), MathF.Round(at.Y)) - toScreen.Translation;
        }
        var mask = atlas.Glyph(weight, glyph, size * Scale, quarter, (int)MathF.Ceiling(outline * Scale));
        if (mask.Size.X > 0) Quad(at, mask, color);
    }

    /// <summary>A plain line of text with its top left corner at a point.</summary>
    public void Text(string text, float size, TypeWeight weight, Vector2 start, Color color)
    {
        // The endless width prevents wrapping, though a line feed still starts a new line. Without
        // tags a '<' is drawn as it stands.
        line.Lay(text, new TextStyle(size, weight, null, false), float.PositiveInfinity, hasTags: false, 1);
        foreach (ref readonly var glyph in line.Glyphs) Glyph(weight, glyph.Glyph, size, start + glyph.At, color);
    }

    internal void Model(ModelImage model, Rect area, Color color)
    {
        var (start, end) = Pixels(area);
        var packed = Pack(color);
        // Taken from the resting size and not from the rounded corners, so turning, scaling or
        // moving the element does not change the size asked of the picture.
        var size = area.Size * Scale;
        Quad(start, end, default, Vector2.One, packed, packed, model, new Vector2(MathF.Ceiling(size.X), MathF.Ceiling(size.Y)));
    }

    /// <summary>A straight line with round ends.</summary>
    public void Line(Vector2 from, Vector2 to, float width, Color color)
    {
        var (kept, wasUpright) = (toScreen, isUpright);
        var way = to - from;
        // Applied from left to right: the x axis is turned onto the line, moved to its start in
        // pixels, and then placed like the element.
        toScreen = Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation(from * Scale) * toScreen;
        // Keeps Pixels from rounding in the turned space, and marks the frame as not exact even
        // for a level line.
        isUpright = false;
        Box(new Rect(-width / 2, -width / 2, way.Length() + width, width), width / 2, color);
        (toScreen, isUpright) = (kept, wasUpright);
    }

    void Box(Rect area, float corner, float border, Color top, Color bottom)
    {
        if (top.A <= 0 && bottom.A <= 0) return;
        var (start, end) = Pixels(area);
        var least = MathF.Min(end.X - start.X, end.Y - start.Y);
        if (least <= 0) return;
        var radius = MathF.Min(corner * Scale, least / 2);
        // A plain upright box needs no soft edge, so both mask corners are one point of the atlas.
        // All others take a mask, with a pixel more on each side.
        if (radius < 0.5f && border == 0 && isUpright) Quad(start, end, MaskAtlas.Full, MaskAtlas.Full, Pack(top), Pack(bottom));
        else Slices(atlas.Box(Step(radius), MathF.Min(border, least / 2)), start - Vector2.One, end + Vector2.One, top, bottom);
    }

    /// <summary>Draws a mask whose corners keep their size while its middle pixel is stretched.</summary>
    void Slices(Mask mask, Vector2 start, Vector2 end, Color top, Color bottom)
    {
        // A mask 9 pixels wide has corners of 4.5, so both inner mask edges meet at the centre of
        // its middle pixel and only that is stretched. In a target smaller than the mask the
        // corners shrink, and the middle slice vanishes.
        var corner = Vector2.Min(mask.Size / 2, (end - start) / 2);
        Span<float> x = [start.X, start.X + corner.X, end.X - corner.X, end.X];
        Span<float> y = [start.Y, start.Y + corner.Y, end.Y - corner.Y, end.Y];
        Span<float> u = [mask.Start.X, mask.Start.X + corner.X, mask.Start.X + mask.Size.X - corner.X, mask.Start.X + mask.Size.X];
        Span<float> v = [mask.Start.Y, mask.Start.Y + corner.Y, mask.Start.Y + mask.Size.Y - corner.Y, mask.Start.Y + mask.Size.Y];
        Span<uint> colors = [Pack(top), 0, 0, Pack(bottom)];
        // The inner rows take the colour due at their height, so the run from top to bottom stays
        // even although the slices differ in height.
        for (var i = 1; i < 3; i++) colors[i] = top == bottom ? colors[0] : Pack(Color.Lerp(top, bottom, (y[i] - start.Y) / (end.Y - start.Y)));
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                if (x[column + 1] <= x[column] || y[row + 1] <= y[row]) continue;
                Quad(new Vector2(x[column], y[row]), new Vector2(x[column + 1], y[row + 1]),
                    new Vector2(u[column], v[row]) / MaskAtlas.Size, new Vector2(u[column + 1], v[row + 1]) / MaskAtlas.Size, colors[row], colors[row + 1]);
            }
    }

    void Quad(Vector2 origin, Mask mask, Color color, float stretch = 1)
    {
        var packed = Pack(color);
        var start = origin + mask.Offset * stretch;
        Quad(start, start + mask.Size * stretch, mask.Start / MaskAtlas.Size, (mask.Start + mask.Size) / MaskAtlas.Size, packed, packed);
    }

    void Quad(Vector2 start, Vector2 end, Vector2 maskStart, Vector2 maskEnd, uint top, uint bottom, ModelImage? model = null, Vector2 pictureSize = default)
    {
        // Alpha is the highest byte. Leaving here when both ends are clear also keeps unseen quads
        // from changing IsExact.
        if ((top | bottom) >> 24 == 0) return;
        IsExact &= isUpright;
        var first = vertices.Count;
        // The corners go around the quad in order, which Cut relies on when it walks from one to
        // the next.
        vertices.Add(new CanvasVertex(Vector2.Transform(start, toScreen), maskStart, top));
        vertices.Add(new CanvasVertex(Vector2.Transform(new Vector2(end.X, start.Y), toScreen), new Vector2(maskEnd.X, maskStart.Y), top));
        vertices.Add(new CanvasVertex(Vector2.Transform(end, toScreen), maskEnd, bottom));
        vertices.Add(new CanvasVertex(Vector2.Transform(new Vector2(start.X, end.Y), toScreen), new Vector2(maskStart.X, maskEnd.Y), bottom));
        if (clips.Count > 0) ClipQuad(first);
        Count((vertices.Count - first) / 4, model, pictureSize);
    }

    void Count(int quads, ModelImage? model, Vector2 pictureSize)
    {
        if (quads == 0) return;
        // Only the newest batch may grow, since joining an older one would change what is drawn
        // over what.
        if (batches.Count > 0 && batches[^1] is var last && last.Model == model && last.PictureSize == pictureSize)
            batches[^1] = last with { Quads = last.Quads + quads };
        else batches.Add(new CanvasBatch(vertices.Count / 4 - quads, quads, model, pictureSize));
    }

    /// <summary>Cuts the newest quad along the edges of what may be seen. What remains is stored as quads again.</summary>
    void ClipQuad(int first)
    {
        // A straight cut adds at most one corner to a convex shape, so four and one for each clip
        // are enough.
        Span<CanvasVertex> shape = stackalloc CanvasVertex[4 + clips.Count];
        Span<CanvasVertex> rest = stackalloc CanvasVertex[4 + clips.Count];
        var count = 4;
        CollectionsMarshal.AsSpan(vertices)[first..].CopyTo(shape);
        var isCut = false;
        foreach (var clip in clips)
        {
            var inside = 0;
            foreach (var corner in shape[..count])
                if (clip.Side(corner.Position) >= 0) inside++;
            if (inside == count) continue;
            isCut = true;
            count = Cut(shape[..count], clip, rest);
            rest[..count].CopyTo(shape);
            if (count == 0) break;
        }
        if (!isCut) return;
        vertices.RemoveRange(first, 4);
        // Spreads the shape from its first corner, two triangles to a quad. Five corners give
        // 0,1,2,3 and 0,3,4,4, where the repeated corner makes an empty triangle. Fewer than three
        // leave nothing.
        for (var i = 1; i < count - 1; i += 2)
        {
            vertices.Add(shape[0]);
            vertices.Add(shape[i]);
            vertices.Add(shape[i + 1]);
            vertices.Add(shape[Math.Min(i + 2, count - 1)]);
        }
    }

    /// <summary>
    /// Keeps the corners on the inner side and adds one wherever an edge crosses the line.
    /// </summary>
    static int Cut(ReadOnlySpan<CanvasVertex> shape, HalfPlane clip, Span<CanvasVertex> rest)
    {
        var count = 0;
        for (var i = 0; i < shape.Length; i++)
        {
            var (from, to) = (shape[i], shape[(i + 1) % shape.Length]);
            var (before, after) = (clip.Side(from.Position), clip.Side(to.Position));
            if (before >= 0) rest[count++] = from;
            if (before >= 0 == after >= 0) continue;
            // Sides of 3 and -1 give 0.75 of the way. The signs differ here, so the divisor is
            // never zero.
            var part = before / (before - after);
            rest[count++] = new CanvasVertex(Vector2.Lerp(from.Position, to.Position, part), Vector2.Lerp(from.Mask, to.Mask, part),
                Mix(from.Color, to.Color, part));
        }
        return count;
    }

    /// <summary>
    /// Angles run clockwise from the top, and degrees may be 180 at most. The second edge points
    /// towards the middle, so that the sector lies to its right too.
    /// </summary>
    void Sector(Rect area, float from, float degrees)
    {
        var middle = ToScreen(area.Middle);
        clips.Add(HalfPlane.RightOf(middle, ToScreen(area.Middle + Way(from))));
        clips.Add(HalfPlane.RightOf(ToScreen(area.Middle + Way(from + degrees)), middle));

        static Vector2 Way(float degrees)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            return new Vector2(sin, -cos) * 100;
        }
    }

    Vector2 ToScreen(Vector2 point) => Vector2.Transform(point * Scale, toScreen);

    (Vector2 Start, Vector2 End) Pixels(Rect area) => (Whole(area.Start * Scale), Whole(area.End * Scale));

    /// <summary>
    /// Rounds where the pixel lands on the screen, then goes back: with a translation of 0.3, 5
    /// becomes 4.7. Pixels rounds edges and not sizes, so boxes that share an edge still meet.
    /// </summary>
    Vector2 Whole(Vector2 pixel)
    {
        if (!isUpright) return pixel;
        var at = pixel + toScreen.Translation;
        return new Vector2(MathF.Floor(at.X + 0.5f), MathF.Floor(at.Y + 0.5f)) - toScreen.Translation;
    }

    /// <summary>Radii in steps of half a pixel, so that a growing box does not fill the atlas.</summary>
    static float Step(float radius) => MathF.Floor(radius * 2) / 2;

    uint Pack(Color color)
    {
        // Opacity acts on alpha alone. The clamp keeps each part within its byte, and the added
        // half rounds where the cast would cut off.
        var value = Vector4.Clamp(color.ToVector() * new Vector4(1, 1, 1, opacity), Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return (uint)value.X | (uint)value.Y << 8 | (uint)value.Z << 16 | (uint)value.W << 24;
    }

    /// <summary>
    /// Blends byte by byte, since blending the packed number would carry from one channel into the
    /// next.
    /// </summary>
    static uint Mix(uint from, uint to, float part)
    {
        if (from == to) return from;
        uint mixed = 0;
        for (var shift = 0; shift < 32; shift += 8)
        {
            float a = from >> shift & 255, b = to >> shift & 255;
            mixed |= (uint)(a + (b - a) * part + 0.5f) << shift;
        }
        return mixed;
    }
}
