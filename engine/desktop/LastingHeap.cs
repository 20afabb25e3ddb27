using System.Runtime.InteropServices;

namespace Corvane.Engine.Desktop;

/// <summary>
/// The software rasteriser takes and frees memory for each instance that it draws. Where the C library hands every freed page back to the system at once,
/// that alone costs ten times the drawing, so it is told to keep them.
/// </summary>
static class LastingHeap
{
    const int TrimThreshold = -1;
    const int MapThreshold = -3;
    const int Kept = 256 << 20;

    public static unsafe void Keep()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libc.so.6", out var library)
            || !NativeLibrary.TryGetExport(library, "mallopt", out var address)) return;
        var set = (delegate* unmanaged<int, int, int>)address;
        set(TrimThreshold, Kept);
        set(MapThreshold, Kept);
    }
}
