using System.Runtime.InteropServices;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Turns the test of depth around, for what is to be seen only where it is covered. The window library has no call for it, so it is taken from the system's.
/// </summary>
static unsafe class DepthTest
{
    const uint NotFarther = 0x0203;
    const uint Farther = 0x0204;

    static readonly delegate* unmanaged<uint, void> set = Find();

    /// <summary>False where the system hides the call: then nothing can be drawn that way.</summary>
    public static bool TryBeginCovered()
    {
        if (set is not null) set(Farther);
        return set is not null;
    }

    public static void EndCovered() => set(NotFarther);

    static delegate* unmanaged<uint, void> Find()
    {
        var name = OperatingSystem.IsWindows() ? "opengl32.dll" : OperatingSystem.IsMacOS()
            ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";
        return NativeLibrary.TryLoad(name, out var library) && NativeLibrary.TryGetExport(library, "glDepthFunc", out var address)
            ? (delegate* unmanaged<uint, void>)address : null;
    }
}
