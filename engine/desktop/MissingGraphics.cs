using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>
/// Says that this machine has no OpenGL that can draw the program, and ends it. The window library only notes that and then crashes, and on Windows, where no
/// console stands beside the window, nothing at all would be seen.
/// </summary>
static unsafe partial class MissingGraphics
{
    const string Advice = "No window can be opened that draws with OpenGL 3.3. A newer driver for the graphics card may help.";
    const uint ErrorSign = 0x10;

    /// <summary>With one of these in what it notes, the window library gives up: the OpenGL of a system by its name, or anything else.</summary>
    static readonly string[] failures = ["WGL: ", "GLX: ", "NSGL: ", "Failed to initialize"];

    static bool hasPlayer;
    static string notes = "";

    /// <summary>Opens the window. Only with a player before it there is somebody who can close a message.</summary>
    public static void Watch(Action open, bool hasPlayer)
    {
        MissingGraphics.hasPlayer = hasPlayer;
        Raylib.SetTraceLogCallback(&Hear);
        open();
        Raylib.SetTraceLogCallback(null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* format, sbyte* values)
    {
        var note = Logging.GetLogMessage((IntPtr)format, (IntPtr)values);
        Log.Warning(note);
        notes += $"\n\n{note}";
        if (!Array.Exists(failures, note.Contains)) return;
        Log.Error(Advice);
        if (OperatingSystem.IsWindows() && hasPlayer) MessageBox(0, Advice + notes, AppDomain.CurrentDomain.FriendlyName, ErrorSign);
        Environment.Exit(1);
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint kind);
}
