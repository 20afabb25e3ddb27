/*
 * Reads the command line once and opens one window, then plays in rounds: Start sets the app up,
 * Play fills it with scenes and runs the window. When Window.Run returns and the app is starting
 * anew, both run again in the same window. They share the launch options, so each round begins
 * with the same ones.
 */
using System.Globalization;
using Corvane.Engine.Desktop;

var launch = LaunchOptions.Read(args);
Start();
var (width, height) = launch.Size ?? (1280, 720);
Window.Open(width, height, "Corvane", growsWithScreen: launch is { Size: null, Picture: null });
Play();
while (App.IsStartingAnew)
{
    Start();
    Play();
}

void Start()
{
    var options = new AppOptions { HasWindow = true, Language = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName };
    options = options with { IsDebugBuild = options.IsDebugBuild || launch.IsForDevelopers };
    // A view gets a subfolder of its own, but a folder given with --data replaces this path whole,
    // without "views".
    if (launch.View is not null) options = options with { DataFolder = Path.Combine(options.DataFolder, "views") };
    App.Start(launch.Data is { } folder ? options with { DataFolder = folder } : options);
    if (launch.Picture is { } picture) Window.EndWithPicture(picture, launch.Seconds);
}

void Play()
{
    App.Scenes.Add(StartPanelController.BuildFirstPicture());
    Window.ShowCanvas();

    WorldLayers.Define();
    App.Load(typeof(HeroUnit).Assembly);

    TriedAbilities.Ids = launch.Abilities;
    _SCRIPTS.Quest.QuestManager.Tried = launch.Quest;
    // Without --server the address keeps the value it already has.
    PlayfabManager.ServerAddress = launch.Server ?? PlayfabManager.ServerAddress;
    TrainingStart.Guest = launch.Enemy;
    (RiftStart.Operation, RiftStart.Room) = (launch.Operation, launch.Room);
    if (launch is { View: not null, Scene: not null }) ExampleServer.StandIn();
    App.Scenes.Load(launch.Scene ?? "Launcher");
    if (launch.View is { } view) App.Scenes.Add(new SceneObject("View Start", new ViewStart(view)) { IsKept = true });
    Window.Run();
}
