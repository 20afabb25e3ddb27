using System.Diagnostics;
using System.Runtime.InteropServices;
using Microsoft.Win32;
using Raylib_cs;

namespace Corvane.Engine.Desktop;

/// <summary>The window: runs the frames of the program until it is closed.</summary>
public static class Window
{
    /// <summary>After a pause the game goes on where it was, as if no time had passed.</summary>
    const float LongestFrame = 0.25f;

    /// <summary>The rest is for the title of the window and the bars of the system.</summary>
    const float LargestPartOfScreen = 0.85f;

    /// <summary>A still picture is drawn again after so long, in case that the system has lost it.</summary>
    static readonly TimeSpan longestStill = TimeSpan.FromSeconds(0.5);

    /// <summary>A page is left alone when nobody has touched it for so long. What a touch has set off is over by then.</summary>
    static readonly TimeSpan calmAfter = TimeSpan.FromSeconds(4);

    /// <summary>On a page that is left alone, what little moves is shown so often.</summary>
    static readonly TimeSpan calmPace = TimeSpan.FromMilliseconds(50);

    /// <summary>Less often would be a row of pictures.</summary>
    static readonly TimeSpan slowestPace = TimeSpan.FromMilliseconds(125);

    /// <summary>Where things fly over more than this part of a page, they fly as smoothly as the machine can easily show.</summary>
    const float LargestCalmPart = 0.25f;

    /// <summary>The part of a processor that a page which is left alone may take. Without a graphics card there is much to do for a picture.</summary>
    const double CalmWork = 0.7;

    static readonly TimeSpan longestGoodbye = TimeSpan.FromSeconds(2), restStep = TimeSpan.FromMilliseconds(100);
    static readonly DrawList list = new();
    static readonly Fineness fineness = new();
    static readonly ManualResetEventSlim hasSaved = new();
    static volatile bool isAskedToEnd, hasLostTerminal;
    static string? pictureFile;
    static double pictureAt;
    static int frameRate;
    static long frameStart;
    static long drawnAt;
    static TimeSpan drawingWork;
    static PictureQuality? rehearsed;

    public static WorldRenderer World { get; private set; } = null!;
    public static CanvasRenderer Canvas { get; private set; } = null!;
    static KeptPage Page { get; set; } = null!;

    /// <summary>Opens the window. A hidden one serves to make pictures.</summary>
    public static void Open(int width, int height, string title, bool isHidden = false, bool growsWithScreen = false)
    {
        LastingHeap.Keep();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(isHidden ? ConfigFlags.HiddenWindow : ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        // Elsewhere the system chooses the screen only when it shows the window.
        if (growsWithScreen && OperatingSystem.IsWindows()) Raylib.SetConfigFlags(ConfigFlags.HiddenWindow);
        MissingGraphics.Watch(() => Raylib.InitWindow(width, height, title), hasPlayer: !isHidden && pictureFile is null);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(640, 360);
        World = new WorldRenderer();
        Canvas = new CanvasRenderer(World);
        Page = new KeptPage(Canvas);
        if (growsWithScreen) GrowWithScreen();
    }

    /// <summary>
    /// On a fine screen the window grows as the system's own do, as far as there is room. A Mac counts in larger points by itself. Where the window would be
    /// larger than the screen, it shrinks.
    /// </summary>
    static void GrowWithScreen()
    {
        var monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var size = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var room = LargestPartOfScreen * screen / size;
        var scale = MathF.Min(Raylib.GetWindowScaleDPI().X, MathF.Min(room.X, room.Y));
        if (scale > 1 && !OperatingSystem.IsMacOS() || size.X > screen.X || size.Y > screen.Y)
        {
            size *= scale;
            var corner = Raylib.GetMonitorPosition(monitor) + (screen - size) / 2;
            Raylib.SetWindowState(ConfigFlags.HiddenWindow);
            Raylib.SetWindowSize((int)size.X, (int)size.Y);
            Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        }
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        // What is drawn has the new size only from the second picture on.
        ShowCanvas();
    }

    static bool ShouldClose => isAskedToEnd || hasLostTerminal || Raylib.WindowShouldClose();

    /// <summary>Runs frames until the window is closed or the program quits. A program that starts anew goes on in the same window.</summary>
    public static void Run()
    {
        (App.Drawing, App.Browsing, App.Notifying) = (Draw, Desktop.Browse, Desktop.Notify);
        SoundCard.Open();
        hasSaved.Reset();
        using var fromTerminal = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var fromSystem = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var fromClosedTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, EndWithTerminal);
        if (OperatingSystem.IsWindows()) SystemEvents.SessionEnded += EndWithSession;
        frameStart = Stopwatch.GetTimestamp();
        while (!App.IsQuitting)
        {
            RunFrame();
            if (Raylib.IsWindowMinimized()) Rest();
            if (ShouldClose) App.Quit();
        }
        AwaitAnswers();
        hasSaved.Set();
        if (OperatingSystem.IsWindows()) SystemEvents.SessionEnded -= EndWithSession;
        SoundCard.Close();
        if (!App.IsStartingAnew) Close();
    }

    /// <summary>Saves what the window shows after some seconds, and quits.</summary>
    public static void EndWithPicture(string file, float seconds) => (pictureFile, pictureAt) = (file, App.Time.RealNow + seconds);

    public static void Close()
    {
        Page.Dispose();
        Canvas.Dispose();
        World.Dispose();
        Raylib.CloseWindow();
    }

    /// <summary>Shows a list in the window, without the rest of the program.</summary>
    public static void Show(DrawList shown, View view)
    {
        Raylib.BeginDrawing();
        view.ScreenSize = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        World.Draw(shown, view, App.Atmosphere);
        Raylib.EndDrawing();
    }

    /// <summary>Draws the canvas once, so that there is something to see while the program is still loading.</summary>
    public static void ShowCanvas()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Canvas.Draw(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Raylib.EndDrawing();
    }

    /// <summary>Shows the frame that has just run: the world and the canvas. <see cref="Run"/> does so by itself.</summary>
    public static void Draw()
    {
        if (IsPage && CanWait())
        {
            Wait();
            return;
        }
        drawnAt = Stopwatch.GetTimestamp();
        var before = Environment.CpuUsage.TotalTime;
        Raylib.BeginDrawing();
        World.BeginFrame();
        if (IsPage) Page.Draw(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        else DrawAll();
        Raylib.EndDrawing();
        drawingWork = Environment.CpuUsage.TotalTime - before;
    }

    /// <summary>One frame, as long as the time since the last. <see cref="Run"/> does so by itself.</summary>
    public static void RunFrame()
    {
        Follow(App.Display);
        InputReader.Read();
        App.Reminders.GiveDue(!Raylib.IsWindowFocused());
        var seconds = (float)Stopwatch.GetElapsedTime(frameStart).TotalSeconds;
        frameStart = Stopwatch.GetTimestamp();
        App.RunFrame(MathF.Min(seconds, LongestFrame));
    }

    /// <summary>The canvas covers the world. A picture that is kept is drawn as a whole all the same.</summary>
    static bool IsPage => !App.Cameras.IsOn && pictureFile is null;

    static bool CanWait()
    {
        var since = Stopwatch.GetElapsedTime(drawnAt);
        return since < longestStill && (InputReader.SinceLast > calmAfter && since < Pace() || Canvas.IsStill);
    }

    static TimeSpan Pace()
    {
        var easy = drawingWork / CalmWork;
        if (Page.PartInMotion < LargestCalmPart && easy < calmPace) return calmPace;
        return easy < slowestPace ? easy : slowestPace;
    }

    /// <summary>Passes the time of a frame that need not be drawn.</summary>
    static void Wait()
    {
        Raylib.WaitTime(Math.Max(0, 1.0 / Math.Max(frameRate, 30) - Stopwatch.GetElapsedTime(frameStart).TotalSeconds));
        Raylib.PollInputEvents();
    }

    static void Follow(Display display)
    {
        if (Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) != display.IsFullScreen) Raylib.ToggleBorderlessWindowed();
        if (frameRate == display.FrameRate) return;
        frameRate = display.FrameRate;
        Raylib.SetTargetFPS(frameRate);
    }

    /// <summary>Nothing runs while the window is out of sight, but reminders come. The window library would sleep until somebody touches the window.</summary>
    static void Rest()
    {
        SoundCard.Mute(true);
        App.Pause(true);
        while (Raylib.IsWindowMinimized() && !ShouldClose)
        {
            Raylib.PollInputEvents();
            App.Reminders.GiveDue(isPlayerAway: true);
            Thread.Sleep(restStep);
        }
        App.Pause(false);
        SoundCard.Mute(false);
    }

    /// <summary>Ending the program from its terminal, or with the whole machine, is closing the window. Only the second time it is meant at once.</summary>
    static void End(PosixSignalContext signal)
    {
        signal.Cancel = !isAskedToEnd;
        isAskedToEnd = true;
        if (signal.Signal == PosixSignal.SIGTERM) LetSave();
    }

    /// <summary>A terminal that is closed may say so more than once: its shell does, and the system.</summary>
    static void EndWithTerminal(PosixSignalContext signal)
    {
        signal.Cancel = hasLostTerminal = true;
        LetSave();
    }

    /// <summary>Windows sends no signal to a program with a window when the player logs off or shuts down.</summary>
    static void EndWithSession(object sender, SessionEndedEventArgs ended)
    {
        isAskedToEnd = true;
        LetSave();
    }

    /// <summary>On Windows the program is gone as soon as such a signal has been handled.</summary>
    static void LetSave()
    {
        if (OperatingSystem.IsWindows()) hasSaved.Wait(longestGoodbye * 2);
    }

    static void AwaitAnswers()
    {
        var start = Stopwatch.GetTimestamp();
        while (App.Mailbox.IsExpecting && Stopwatch.GetElapsedTime(start) < longestGoodbye) RunFrame();
    }

    static void TakePicture(string file)
    {
        pictureFile = null;
        Rlgl.DrawRenderBatchActive();
        Picture.Save(Raylib.LoadImageFromScreen(), file);
        App.Quit();
    }

    static void DrawAll()
    {
        Page.Forget();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        if (App.Cameras.IsOn) DrawWorld();
        Canvas.Draw(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        if (pictureFile is not null && App.Time.RealNow >= pictureAt) TakePicture(pictureFile);
    }

    static void DrawWorld()
    {
        var view = App.Cameras.Main;
        view.ScreenSize = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        list.Clear();
        App.Visuals.Gather(list, view);
        // A picture that is kept is as fine as can be.
        var finest = WorldRenderer.Finest(App.Display.Quality);
        if (rehearsed != App.Display.Quality)
        {
            World.Rehearse(view, App.Atmosphere, finest);
            rehearsed = App.Display.Quality;
        }
        World.Draw(list, view, App.Atmosphere, pictureFile is null ? fineness.Follow(App.Time.RealDelta, finest, App.Display.FrameRate) : finest);
    }
}
