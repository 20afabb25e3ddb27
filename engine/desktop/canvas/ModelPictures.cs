using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>The pictures of models that the canvas shows. Still ones are taken once and kept for as long as they are seen now and then.</summary>
sealed class ModelPictures(WorldRenderer world) : IDisposable
{
    public void Take(ReadOnlySpan<CanvasBatch> batches) { _ = world; }
    public uint Of(ModelImage model) => Rlgl.GetTextureIdDefault();
    public void Dispose() { }
}
