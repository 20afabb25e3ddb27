using System.Globalization;
using Corvane.Engine.Desktop;

var launch = LaunchOptions.Read(args);
Start();
Window.Open(launch.Size.Width, launch.Size.Height, "Corvane");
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
    if (launch.View is not null) options = options with { DataFolder = Path.Combine(options.DataFolder, "views") };
    App.Start(launch.Data is { } folder ? options with { DataFolder = folder } : options);
}

void Play()
{
    App.Scenes.Add(StartPanelController.BuildFirstPicture());
    Window.ShowCanvas();

    WorldLayers.Define();
    App.Load(typeof(HeroUnit).Assembly);

    TriedAbilities.Ids = launch.Abilities;
    _SCRIPTS.Quest.QuestManager.Tried = launch.Quest;
    PlayfabManager.ServerAddress = launch.Server ?? PlayfabManager.ServerAddress;
    if (launch.Picture is { } picture) Window.EndWithPicture(picture, launch.Seconds);
    TrainingStart.Guest = launch.Enemy;
    (RiftStart.Operation, RiftStart.Room) = (launch.Operation, launch.Room);
    if (launch is { View: not null, Scene: not null }) ExampleServer.StandIn();
    App.Scenes.Load(launch.Scene ?? "Launcher");
    if (launch.View is { } view) App.Scenes.Add(new SceneObject("View Start", new ViewStart(view)) { IsKept = true });
    Window.Run();
}
