using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Draws the canvas: one texture, one buffer of quads, and a call for each model picture among them. A canvas that did not change is drawn again as it lies in
/// graphics memory.
/// </summary>
public sealed class CanvasRenderer : IDisposable
{
    /// <summary>As many quads as two-byte numbers can count the corners of.</summary>
    const int QuadsInCall = 16384;

    readonly ShaderProgram shapes = new("canvas.vert", "canvas.frag", "#define MODEL 0");
    readonly ShaderProgram models = new("canvas.vert", "canvas.frag", "#define MODEL 1");
    readonly StreamBuffer<CanvasVertex> vertices = new();
    readonly ModelPictures pictures;
    readonly uint array = Rlgl.LoadVertexArray();
    readonly uint corners;
    readonly uint atlas;
    Canvas? drawn;
    int version;

    public unsafe CanvasRenderer(WorldRenderer world)
    {
        pictures = new ModelPictures(world);
        Rlgl.EnableVertexArray(array);
        var order = new ushort[QuadsInCall * 6];
        for (var i = 0; i < order.Length; i++) order[i] = (ushort)(i / 6 * 4 + (i % 6) switch { 0 or 3 => 0, 1 => 1, 2 or 4 => 2, _ => 3 });
        fixed (ushort* start = order) corners = Rlgl.LoadVertexBufferElement(start, order.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();

        atlas = Rlgl.LoadTexture(null, MaskAtlas.Size, MaskAtlas.Size, PixelFormat.UncompressedGrayscale, 1);
    }

    /// <summary>Whether the canvas, and all models on it, look as they did when it was last drawn.</summary>
    public bool IsStill
    {
        get
        {
            App.Canvas.Paint();
            return App.Canvas == drawn && App.Canvas.Version == version && pictures.AreStill;
        }
    }

    /// <summary>
    /// Draws over what is there, in a picture of this many pixels. A picture for a file has all its models at once, the window gets them as time allows.
    /// </summary>
    public void Draw(int width, int height, bool isForFile = false)
    {
        Prepare(width, height, isForFile);
        Paint();
    }

    public void Dispose()
    {
        pictures.Dispose();
        vertices.Dispose();
        shapes.Dispose();
        models.Dispose();
        Rlgl.UnloadTexture(atlas);
        Rlgl.UnloadVertexBuffer(corners);
        Rlgl.UnloadVertexArray(array);
    }

    /// <summary>Brings all that is to be painted into graphics memory.</summary>
    internal void Prepare(int width, int height, bool isForFile)
    {
        var canvas = App.Canvas;
        canvas.ScreenSize = new Vector2(width, height);
        canvas.Paint();
        pictures.Take(canvas.Painter.Batches, isForFile);
        Upload(canvas);
    }

    /// <summary>Notes where models look new since they were prepared.</summary>
    internal void NoteNewModels(CanvasChanges changes) => pictures.NoteNew(App.Canvas.Painter, changes);

    /// <summary>Paints what was prepared into the picture in use.</summary>
    internal void Paint()
    {
        if (App.Canvas.Painter.Vertices.Length == 0) return;
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.EnableVertexArray(array);
        Rlgl.EnableVertexBuffer(vertices.Id);
        Rlgl.EnableVertexBufferElement(corners);
        foreach (var batch in App.Canvas.Painter.Batches) Draw(batch, App.Canvas.ScreenSize);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableTexture();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    unsafe void Draw(CanvasBatch batch, Vector2 screen)
    {
        var texture = batch.Model is null ? atlas : pictures.Of(batch.Model, batch.PictureSize);
        if (texture == 0) return;
        var shader = batch.Model is null ? shapes : models;
        shader.Use();
        shader.Set("screen", screen);
        shader.SetTexture("picture", 0, texture);
        for (var done = 0; done < batch.Quads; done += QuadsInCall)
        {
            var start = (batch.FirstQuad + done) * 4 * sizeof(CanvasVertex);
            SetAttribute(0, 2, Rlgl.FLOAT, start);
            SetAttribute(1, 2, Rlgl.FLOAT, start + sizeof(Vector2));
            SetAttribute(2, 4, Rlgl.UNSIGNED_BYTE, start + 2 * sizeof(Vector2));
            Rlgl.DrawVertexArrayElements(0, Math.Min(QuadsInCall, batch.Quads - done) * 6, null);
        }
    }

    static unsafe void SetAttribute(uint index, int count, int type, int start)
    {
        Rlgl.EnableVertexAttribute(index);
        Rlgl.SetVertexAttribute(index, count, type, type == Rlgl.UNSIGNED_BYTE, sizeof(CanvasVertex), start);
    }

    unsafe void Upload(Canvas canvas)
    {
        if (canvas != drawn || canvas.Version != version)
        {
            vertices.Clear();
            canvas.Painter.Vertices.CopyTo(vertices.Take(canvas.Painter.Vertices.Length));
            vertices.Upload();
        }
        var (first, end) = canvas == drawn ? canvas.Masks.Changed : (0, MaskAtlas.Size);
        (drawn, version) = (canvas, canvas.Version);
        // Blending four pixels of the atlas into one costs the software rasteriser half of the drawing, and shows only on what is turned or scaled.
        var filter = canvas.Painter.IsExact ? Rlgl.TEXTURE_FILTER_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR;
        Rlgl.TextureParameters(atlas, Rlgl.TEXTURE_MIN_FILTER, filter);
        Rlgl.TextureParameters(atlas, Rlgl.TEXTURE_MAG_FILTER, filter);
        canvas.Masks.MarkRead();
        if (first == end) return;
        fixed (byte* row = &canvas.Masks.Pixels[first * MaskAtlas.Size])
            Rlgl.UpdateTexture(atlas, 0, first, MaskAtlas.Size, end - first, PixelFormat.UncompressedGrayscale, row);
    }
}
