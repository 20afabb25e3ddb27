using System.Diagnostics;
using System.Runtime.InteropServices;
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

    record struct Taken(Texture2D Texture, Vector2 Size, long SeenAt);

    readonly Dictionary<ModelImage, Taken> pictures = [];
    readonly List<ModelImage> unseen = [];
    readonly DrawList list = new();
    long frame;
    long began;

    /// <summary>However slow the machine is, every frame brings one new picture.</summary>
    bool hasNewPicture;

    /// <summary>Takes the pictures that are wanted now and are new, resized or live: all of them, or as many as there is time for.</summary>
    public void Take(ReadOnlySpan<CanvasBatch> batches, bool takesAll)
    {
        frame++;
        hasNewPicture = false;
        began = Stopwatch.GetTimestamp();
        foreach (var batch in batches)
            if (batch.Model is { } model) Take(model, takesAll);
        if (frame % KeptFrames == 0) Forget();
    }

    /// <summary>The picture of a model; 0 while it is still to be taken.</summary>
    public uint Of(ModelImage model) => pictures[model].Texture.Id;

    public void Dispose()
    {
        foreach (var (model, taken) in pictures) Unload(model, taken);
        pictures.Clear();
    }

    void Take(ModelImage model, bool isUrgent)
    {
        ref var taken = ref CollectionsMarshal.GetValueRefOrAddDefault(pictures, model, out _);
        if (taken.SeenAt == frame) return;
        var isOld = model.IsLive || taken.Texture.Id == 0 || taken.Size != model.Size;
        if (isOld && (isUrgent || model.IsLive || !hasNewPicture || Stopwatch.GetElapsedTime(began) < timeInFrame))
        {
            hasNewPicture |= !model.IsLive;
            Unload(model, taken);
            taken = new Taken(Draw(model), model.Size, frame);
        }
        taken.SeenAt = frame;
    }

    Texture2D Draw(ModelImage model)
    {
        list.Clear();
        model.Draw(list);
        var drawn = world.DrawStudio(list, model.Look(list), Math.Max(1, (int)model.Size.X), Math.Max(1, (int)model.Size.Y));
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
        foreach (var (model, taken) in pictures)
            if (taken.SeenAt + KeptFrames < frame) unseen.Add(model);
        foreach (var model in unseen)
        {
            Unload(model, pictures[model]);
            pictures.Remove(model);
        }
    }

    static void Unload(ModelImage model, Taken taken)
    {
        if (!model.IsLive && taken.Texture.Id != 0) Raylib.UnloadTexture(taken.Texture);
    }
}
