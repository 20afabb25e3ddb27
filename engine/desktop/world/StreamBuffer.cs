using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>Graphics memory that is written anew for each picture, and the array that it is filled from. Both grow and are kept.</summary>
sealed class StreamBuffer<T> : IDisposable where T : unmanaged
{
    T[] items = new T[256];
    int uploaded;

    public int Count { get; private set; }
    public uint Id { get; private set; }

    /// <summary>Room for more items, to be written before the next call.</summary>
    public Span<T> Take(int count)
    {
        if (Count + count > items.Length) Array.Resize(ref items, Math.Max(items.Length * 2, Count + count));
        var taken = items.AsSpan(Count, count);
        Count += count;
        return taken;
    }

    /// <summary>What has been written since there were so many.</summary>
    public Span<T> From(int count) => items.AsSpan(count, Count - count);

    public void Clear() => Count = 0;

    public unsafe void Upload()
    {
        if (Count == 0) return;
        fixed (T* start = items)
        {
            if (Count > uploaded)
            {
                Dispose();
                uploaded = items.Length;
                Id = Rlgl.LoadVertexBuffer(start, uploaded * sizeof(T), true);
            }
            else Rlgl.UpdateVertexBuffer(Id, start, Count * sizeof(T), 0);
        }
    }

    /// <summary>Feeds so many numbers of each item to a field of the shader. The buffer must be the one in use.</summary>
    public unsafe void SetField(uint field, int size, int offset)
    {
        Rlgl.EnableVertexAttribute(field);
        Rlgl.SetVertexAttribute(field, size, Rlgl.FLOAT, false, sizeof(T), offset);
    }

    public void Dispose()
    {
        if (Id != 0) Rlgl.UnloadVertexBuffer(Id);
        Id = 0;
    }
}
