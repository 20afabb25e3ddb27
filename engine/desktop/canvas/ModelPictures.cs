using System.Diagnostics;
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// The pictures of models that the canvas shows. Still ones are taken once, and kept until they have not been seen for a while.
/// A screen that opens with many of them gets them over some frames, so that it does not stand still.
/// </summary>
sealed class ModelPictures(WorldRenderer world) : IDisposable
{
    const int KeptFrames = 600;
    static readonly TimeSpan timeInFrame = TimeSpan.FromMilliseconds(8);

    /// <summary>A model in one size. What is shown small and large has two of them.</summary>
    sealed class Picture(Vector2 size)
    {
        public readonly Vector2 Size = size;
        public Texture2D Texture;
        public long SeenAt, TakenAt;
    }

    readonly Dictionary<ModelImage, List<Picture>> pictures = [];
    readonly List<ModelImage> unseen = [];
    readonly DrawList list = new();
    long frame;
    long began;

    /// <summary>However slow the machine is, every frame brings one new picture.</summary>
    bool hasNewPicture;

    /// <summary>Whether those on the canvas would look the same in the next frame: none is live or still to be taken.</summary>
    public bool AreStill { get; private set; }

    /// <summary>Takes the pictures that are wanted now and are new, resized or live: all of them, or as many as there is time for.</summary>
    public void Take(ReadOnlySpan<CanvasBatch> batches, bool takesAll)
    {
        frame++;
        (hasNewPicture, AreStill) = (false, true);
        began = Stopwatch.GetTimestamp();
        foreach (var batch in batches)
            if (batch.Model is { } model) Take(model, batch.PictureSize, takesAll);
        if (frame % KeptFrames == 0) Forget();
    }

    /// <summary>Notes where pictures are seen that were taken just now.</summary>
    public void NoteNew(Painter painter, CanvasChanges changes)
    {
        foreach (var batch in painter.Batches)
            if (batch.Model is { } model && Find(pictures[model], batch.PictureSize).TakenAt == frame)
                changes.Add(painter.Vertices.Slice(batch.FirstQuad * 4, batch.Quads * 4));
    }

    /// <summary>The picture of a model, in another size while this one is still to be taken; 0 when there is none yet.</summary>
    public uint Of(ModelImage model, Vector2 size)
    {
        var found = 0u;
        foreach (var picture in pictures[model])
        {
            if (picture.Texture.Id == 0) continue;
            found = picture.Texture.Id;
            if (picture.Size == size) break;
        }
        return found;
    }

    public void Dispose()
    {
        foreach (var (model, sizes) in pictures) Drop(model, sizes, long.MaxValue);
        pictures.Clear();
    }

    void Take(ModelImage model, Vector2 size, bool isUrgent)
    {
        if (!pictures.TryGetValue(model, out var sizes)) pictures[model] = sizes = [];
        var picture = Find(sizes, size);
        if (picture.SeenAt == frame) return;
        picture.SeenAt = frame;
        if (picture.Texture.Id != 0 && !model.IsLive) return;
        var isLate = !isUrgent && !model.IsLive && hasNewPicture && Stopwatch.GetElapsedTime(began) >= timeInFrame;
        AreStill &= !isLate && !model.IsLive;
        if (isLate) return;
        hasNewPicture |= !model.IsLive;
        picture.Texture = Draw(model, size);
        picture.TakenAt = frame;
        // A window that is being resized would leave one behind for every size on the way.
        Drop(model, sizes, frame - 1);
    }

    static Picture Find(List<Picture> sizes, Vector2 size)
    {
        foreach (var picture in sizes)
            if (picture.Size == size) return picture;
        sizes.Add(new Picture(size));
        return sizes[^1];
    }

    Texture2D Draw(ModelImage model, Vector2 size)
    {
        list.Clear();
        model.Draw(list);
        var drawn = world.DrawStudio(list, model.Look(list, size), Math.Max(1, (int)size.X), Math.Max(1, (int)size.Y), staysFine: model.IsLive);
        if (model.IsLive) return drawn;
        // The studio takes its picture back; one that stays is a copy.
        var copy = Raylib.LoadImageFromTexture(drawn);
        var kept = Raylib.LoadTextureFromImage(copy);
        Raylib.SetTextureFilter(kept, TextureFilter.Bilinear);
        Raylib.UnloadImage(copy);
        return kept;
    }

    void Forget()
    {
        unseen.Clear();
        foreach (var (model, sizes) in pictures)
        {
            Drop(model, sizes, frame - KeptFrames);
            if (sizes.Count == 0) unseen.Add(model);
        }
        foreach (var model in unseen) pictures.Remove(model);
    }

    /// <summary>Gives back those that were last seen before a frame.</summary>
    static void Drop(ModelImage model, List<Picture> sizes, long seenBefore)
    {
        for (var i = sizes.Count - 1; i >= 0; i--)
        {
            if (sizes[i].SeenAt >= seenBefore) continue;
            // The studio takes the live ones back.
            if (!model.IsLive && sizes[i].Texture.Id != 0) Raylib.UnloadTexture(sizes[i].Texture);
            sizes.RemoveAt(i);
        }
    }
}
