using System.Reflection;

namespace Corvane.Engine;

/// <summary>
/// The running program: its parts, and the order of a frame. There is one at a time; <see cref="Start"/> begins a fresh one,
/// so that tests play the same scenes without a window, as fast as the machine can.
/// </summary>
public static class App
{
    static App() => Start(new AppOptions());

    public static AppOptions Options { get; private set; } = null!;
    public static Clock Time { get; private set; } = null!;
    public static Layers Layers { get; private set; } = null!;
    public static Chance Chance { get; private set; } = null!;
    public static Templates Templates { get; private set; } = null!;
    public static Definitions Definitions { get; private set; } = null!;
    public static Preferences Preferences { get; private set; } = null!;
    public static Reminders Reminders { get; private set; } = null!;
    public static Texts Texts { get; private set; } = null!;
    public static Scenes Scenes { get; private set; } = null!;
    public static Routines Routines { get; private set; } = null!;
    public static Tweens Tweens { get; private set; } = null!;
    public static Mailbox Mailbox { get; private set; } = null!;
    public static Physics Physics { get; private set; } = null!;
    public static WalkableGround Ground { get; private set; } = null!;
    public static Animators Animators { get; private set; } = null!;
    public static Cameras Cameras { get; private set; } = null!;
    public static Visuals Visuals { get; private set; } = null!;
    public static Atmosphere Atmosphere { get; private set; } = null!;
    public static Display Display { get; private set; } = null!;
    public static Canvas Canvas { get; private set; } = null!;
    public static Touches Touches { get; private set; } = null!;
    public static Sound Sound { get; private set; } = null!;
    internal static Hooks Hooks { get; private set; } = null!;
    internal static Destruction Destruction { get; private set; } = null!;

    /// <summary>Draws the finished frame; nothing without a window.</summary>
    public static Action? Drawing { get; set; }

    /// <summary>Opens an address in the player's browser; nothing without a window.</summary>
    public static Action<string>? Browsing { get; set; }

    /// <summary>Lets the desktop show a notification of a channel, with a title and a text; nothing without a window.</summary>
    public static Action<string, string, string>? Notifying { get; set; }

    /// <summary>Raised when the window is hidden (true) and when it is back (false).</summary>
    public static event Action<bool>? Paused;

    public static bool IsQuitting { get; private set; }

    /// <summary>The program ends only to begin again, in the same window.</summary>
    public static bool IsStartingAnew { get; private set; }

    /// <summary>Raised once, before the program ends.</summary>
    public static event Action? Quitting;

    public static void Start(AppOptions options)
    {
        Scenes?.Close();
        Options = options;
        (Drawing, Browsing, Notifying) = (null, null, null);
        Paused = null;
        Quitting = null;
        IsQuitting = IsStartingAnew = false;
        Time = new Clock(!options.HasWindow, options.StartsAt);
        Layers = new Layers();
        Chance = new Chance(options.Seed);
        Templates = new Templates();
        Definitions = new Definitions();
        Preferences = new Preferences(options.DataFolder);
        Reminders = new Reminders(Preferences);
        Texts = new Texts();
        Hooks = new Hooks();
        Destruction = new Destruction();
        Scenes = new Scenes();
        Routines = new Routines(Time);
        Tweens = new Tweens();
        Mailbox = new Mailbox { WaitsForAnswers = !options.HasWindow };
        Physics = new Physics();
        Ground = new WalkableGround();
        Animators = new Animators();
        Cameras = new Cameras();
        Visuals = new Visuals();
        Atmosphere = new Atmosphere();
        Display = new Display();
        Canvas = new Canvas();
        Touches = new Touches();
        Sound = new Sound();
    }

    /// <summary>
    /// Finds what the game's code declares, and reads its content. A wrong file stops the start: the error names every fault of every file.
    /// </summary>
    public static void Load(Assembly game)
    {
        Templates.Collect(game);
        Scenes.Collect(game);
        Sound.Collect(game);
        var files = new ContentFiles(Options.ContentFolder);
        new DefinitionFiles(files, Definitions, Texts, game).Read();
        Texts.Read(files);
        files.ThrowIfWrong();
    }

    /// <summary>One frame. This is the order that everything in the game may rely on.</summary>
    public static void RunFrame(float seconds)
    {
        Time.Advance(seconds);
        Touches.Dispatch();
        Mailbox.Deliver();
        Scenes.RunLoads();
        while (Time.TakeStep())
        {
            Hooks.RunStart();
            Hooks.RunStep();
            Physics.Step(Time.Step);
            Routines.RunAfterStep();
        }
        Hooks.RunStart();
        Hooks.RunFrame();
        Tweens.Advance(Time);
        Routines.RunFrame();
        Ground.Advance(Time);
        Animators.Advance(Time);
        Cameras.Follow(Time);
        Visuals.Look(Cameras.Main);
        Hooks.RunLateFrame();
        Canvas.Layout();
        Sound.Advance(Time);
        Draw();
        Routines.RunEndOfFrame();
        Destruction.Run();
    }

    /// <summary>Runs frames of a fixed length for some real seconds of the game.</summary>
    public static void RunFor(float seconds, float frame = 1 / 60f)
    {
        for (var count = (int)MathF.Round(seconds / frame); count > 0; count--) RunFrame(frame);
    }

    static void Draw()
    {
        if (Drawing is null) return;
        Physics.ShowBetweenSteps(Time.StepShare);
        Drawing();
        Physics.ShowSteps();
    }

    public static void Pause(bool isPaused) => Paused.Raise(isPaused);

    /// <summary>Ends the program after this frame. Answers that are still to come, to a last save, are waited for a moment.</summary>
    public static void Quit()
    {
        if (IsQuitting) return;
        IsQuitting = true;
        Quitting.Raise();
    }

    /// <summary>Ends the program as <see cref="Quit"/> does, and lets it begin with nothing of what it knows now.</summary>
    public static void StartAnew()
    {
        IsStartingAnew = true;
        Quit();
    }
}
